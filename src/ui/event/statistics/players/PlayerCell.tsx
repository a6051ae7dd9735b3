import type { Maybe } from 'corvane-data-formatter/wire'
import { StyleSheet } from 'react-native'
import { POSITIONS_BY_SPID } from '@/rules'
import { PlainView } from '@/ui/kit/PlainView'
import { PlayerHeadshot } from '@/ui/kit/PlayerHeadshot'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { TablePlayer } from './playerTable'
import type { PlayerNaming } from './playerTables'

const NO_BREAK = '\u00A0'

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
        {jersey ? <Text color="gray">{`${jersey}${NO_BREAK}-${NO_BREAK}`}</Text> : null}
        {useShortNames ? shortName.replaceAll(' ', NO_BREAK) : name}
      </Text>
      {positionText ? <Text color="gray">{positionText}</Text> : null}
    </PlainView>
  )
}

const styles = StyleSheet.create({
  cell: { maxWidth: fs(145) },
  name: { maxWidth: fs(138) },
  line: {
    maxWidth: fs(145),
    paddingVertical: fs(10),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: fs(3),
  },
})
