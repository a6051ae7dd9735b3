import { useState } from 'react'

import { AM_FOOTBALL, BASEBALL, BASKETBALL, FIGHTING, FOOTBALL, HOCKEY, TENNIS } from '@/rules'

import { LineBox } from '../controls/LineBox'
import { Specimen, Specimens } from '../gallery/Specimen'
import { InjuryDetailModal } from './injuryDetail/InjuryDetailModal'
import { NoInjuriesImage } from './NoInjuriesImage'

export const title = 'Injuries'

const SPORTS = { FOOTBALL, BASEBALL, AM_FOOTBALL, BASKETBALL, HOCKEY, TENNIS, FIGHTING }

const PLAYER = {
  pid: 1,
  playerName: 'Bartholomew',
  playerLastName: 'Featherstonehaugh',
  playerStatus: 'Questionable',
  statusColor: 'geebung',
  isHighestPriority: true,
  shortReturnDate: 'Sep 28, 2026',
  teamName: 'Willowmont',
  positionName: 'Wide Receiver',
}

function Detail() {
  const [player, setPlayer] = useState<Partial<typeof PLAYER>>({})
  return (
    <Specimens title="InjuryDetailModal">
      <LineBox text="Open" color="blueRibbon" onPress={() => setPlayer(PLAYER)} />
      <InjuryDetailModal spid={AM_FOOTBALL} seid={1} player={player} onClose={() => setPlayer({})} />
    </Specimens>
  )
}

export const render = () => (
  <>
    <Detail />
    <Specimens title="NoInjuriesImage">
      {Object.entries(SPORTS).map(([label, spid]) => (
        <Specimen key={label} label={label} wide>
          <NoInjuriesImage spid={spid} height={180} />
        </Specimen>
      ))}
    </Specimens>
  </>
)
