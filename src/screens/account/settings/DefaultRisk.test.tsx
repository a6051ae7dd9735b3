import { fireEvent, render, screen } from '@testing-library/react'
import { RISK_TEXT_BOX } from '@/ui/testIds'
import { DefaultRisk } from './DefaultRisk'

test('an amount is saved also when the screen goes before the field has lost the focus', () => {
  const onSetDefaultRisk = jest.fn()
  const props = { isFocus: true, setIsFocus: jest.fn(), defaultRisk: '7', onSetDefaultRisk }
  const { unmount } = render(<DefaultRisk {...props} />)
  fireEvent.change(screen.getByTestId(RISK_TEXT_BOX), { target: { value: '1250' } })
  unmount()
  expect(onSetDefaultRisk.mock.calls).toEqual([['1250']])
})
