import type { Maybe } from 'corvane-data-formatter/wire'
import { StyleSheet } from 'react-native'
import { POSITIONS_BY_SPID } from '@/rules'
import { PlainView } from '@/ui/kit/PlainView'
import { PlayerHeadshot } from '@/ui/kit/PlayerHeadshot'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { TablePlayer } from './playerTable'
import type { PlayerNaming } from './playerTables'

type PlayerCellProps = PlayerNaming & { player: TablePlayer; spid: Maybe<number> }

/** Who it is: with a picture, or in one line with the jersey's number. */
export function PlayerCell({ player, spid, withHeadshot, useShortNames, useAbbreviatePosition }: PlayerCellProps) {
  const { name, shortName, image, jersey, position } = player
  const positionText = useAbbreviatePosition ? position : POSITIONS_BY_SPID[spid ?? 0]?.[position ?? '']
  if (withHeadshot) {
    return (
      <PlainView style={styles.cell}>
        <PlayerHeadshot
          name={name}
          nameStyle={styles.name}
          image={image}
          imageSize={30}
          jersey={jersey}
          position={positionText}
        />
      </PlainView>
    )
  }
  return (
    <PlainView style={styles.line}>
      <Text size={14}>
        {jersey ? <Text color="gray">{`${jersey}\u00A0- `}</Text> : null}
        {useShortNames ? shortName : name}
        {positionText ? <Text color="gray">{` ${positionText.replaceAll(' ', '\u00A0')}`}</Text> : null}
      </Text>
    </PlainView>
  )
}

const styles = StyleSheet.create({
  cell: { maxWidth: fs(145) },
  name: { maxWidth: fs(138) },
  line: { maxWidth: fs(145), paddingVertical: fs(10) },
})
