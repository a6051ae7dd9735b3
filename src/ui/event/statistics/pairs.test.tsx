import { render, screen } from '@testing-library/react'
import { TitleWithParticipants } from '@/ui/kit/TitleWithParticipants'
import { toTitledSide } from './statisticsSections'

test('a pair has its short name, and the badge that it has everywhere else', () => {
  const participant = ['Ann Lee', 'Eva Moss'].map((name) => ({ name, shortname: '', teamRanking: null }))
  const pair = { participant, shortName: 'A. Lee / E. Mos', isDoubles: true }
  const others = { partid: 1, isHome: true, abbreviatedName: '', image: '' }
  render(<TitleWithParticipants participants={[toTitledSide({ ...pair, ...others })]} />)
  expect(screen.getByText('A. Lee / E. Mos')).toBeTruthy()
  expect(screen.getByText('LM')).toBeTruthy()
})
