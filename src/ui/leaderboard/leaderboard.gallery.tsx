import { NavigationContainer } from '@react-navigation/native'

import { Specimens } from '../gallery/Specimen'
import { HomeBoard } from './HomeBoard'
import { LeaderBoard } from './LeaderBoard'
import type { ToRowStyle } from './styles'

export const title = 'Leaderboard'

const light: ToRowStyle = (rank) => ({ text: 'black', background: rank % 2 ? 'white' : 'wildSand' })
const dark: ToRowStyle = (rank) => ({ text: 'white', background: rank % 2 ? 'mineShaft' : 'codGray' })

export function render() {
  return (
    <NavigationContainer>
      <Specimens title="List">
        <LeaderBoard toRowStyle={light} />
      </Specimens>
      <Specimens title="Home board">
        <HomeBoard toRowStyle={dark} />
      </Specimens>
    </NavigationContainer>
  )
}
