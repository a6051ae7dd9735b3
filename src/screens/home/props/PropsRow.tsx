import { StyleSheet, View } from 'react-native'
import { PlayerPropsCard } from '@/ui/designSystem/PlayerPropsCard'
import { fs } from '@/ui/responsiveSize'
import { AllGameProps } from './AllGameProps'
import { GenericRow, OptionItem } from './GenericRow'
import type { PropsItem } from './rows'
import { TeamBand } from './TeamBand'
import type { PropsCallbacks } from './useCallbacks'

type PropsRowProps = PropsCallbacks & {
  item: Exclude<PropsItem, { kind: 'league' }>
  index: number
  /** Whether a market's screen is that of the market itself and not of its game. */
  isFuture: boolean
}

/** One row of the list or of its search. */
export function PropsRow(props: PropsRowProps) {
  const { item, index, isFuture, onPressEvent, onPressPlayer, onPressFutureOption } = props
  const { eid } = item
  switch (item.kind) {
    case 'game':
      return <AllGameProps event={item.event} onPress={() => onPressEvent(eid)} />
    case 'team':
      return <TeamBand {...item.team} isFirst={index === 0} />
    case 'player': {
      const { pid, name, lastName, jerseyNumber, positionName, marketCounter, isHighestPriority, image } = item.player
      return (
        <View style={styles.player}>
          <PlayerPropsCard
            title={[name, lastName].filter(Boolean).join(' ')}
            subtitle={[jerseyNumber, positionName].filter(Boolean).join(' ')}
            props={marketCounter}
            isHighestPriority={isHighestPriority}
            image={image}
            onPress={() => pid && onPressPlayer(eid, pid)}
          />
        </View>
      )
    }
    case 'market': {
      const { id, header, options, isCompetition } = item.row
      const group = { title: header.title, options: options.map((one) => ({ id: one.id, name: one.name ?? '' })) }
      const onPress = () => (isFuture ? onPressFutureOption(eid, id, group) : onPressEvent(eid))
      return <GenericRow header={header} options={options} isCompetition={isCompetition} onPress={onPress} />
    }
    case 'option': {
      const { option, group, isLast } = item
      const onPress = () => onPressFutureOption(eid, option.id, group)
      return <OptionItem option={option} isLast={isLast} onPress={onPress} />
    }
  }
}

const styles = StyleSheet.create({ player: { paddingHorizontal: fs(16), paddingBottom: fs(8) } })
