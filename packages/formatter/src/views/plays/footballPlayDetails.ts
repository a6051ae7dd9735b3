/*
 * Lists the plays of a football game under the drive they belong to, with the texts and the team
 * image for each. The shared splitter separates team rows from play rows and evens out college
 * names; the rest are grouped twice, by `entrid` for the drive and by `idty` for the play. Titles
 * and subtitles are worked out from a reader over the rows of one play.
 */
import mapValues from 'lodash/mapValues'
import sortBy from 'lodash/sortBy'
import { groupByPath } from '../../core/collections'
import { isLiveStatus } from '../../core/eventStatus'
import { validateArguments } from '../../core/validation'
import { list, record, recordArguments } from '../../core/schema'
import type { Maybe, ParticipantRecord, StatisticRow } from '../../wire'
import { makeStatReader, splitFootballRows, type FootballPlaysArguments } from './footballRows'
import { getFootballPlaySubtitle, getFootballPlayTitle, isPeriodEnd } from './footballTitles'

export interface FootballPlayDetail {
  imageurl: Maybe<string>
  participantName: Maybe<string>
  /**
   * Blank when the play has no `id` row. The sorting doesn't depend on it, as it uses the group
   * key.
   */
  idty: string
  title: string
  time: string
  description: string
  subtitle: string
}

/**
 * The title and subtitle helpers read the names on the right, so college rows must be renamed
 * before they get there.
 */
const NCAAF_PLAY_STAT_NAMES = { yard_line: 'yardline', summary: 'alt-description' }

function buildPlayDetail(
  rows: readonly StatisticRow[],
  findTeam: (alias: string) => ParticipantRecord | undefined,
  isCollege: boolean,
): FootballPlayDetail {
  const read = makeStatReader(rows)
  const source = findTeam(read('alias'))?.source
  // The title of a period end is already its description, so repeating it below would show the
  // text twice.
  const isEnd = isPeriodEnd(read)
  return {
    imageurl: source?.imageurl,
    participantName: source?.nam || source?.sn,
    idty: rows.find(({ stat }) => stat === 'id')?.idty ?? '',
    title: getFootballPlayTitle(read, isCollege),
    time: read('clock'),
    description: isEnd ? '' : read('alt-description'),
    subtitle: isEnd ? '' : getFootballPlaySubtitle(read),
  }
}

/** The plays of each drive, by the drive's id; those of a live game run newest first. */
export const formatFootballPlayDetails = validateArguments(
  recordArguments({ event: record().required(), rawStatistics: list([record()]).required() }),
)((args: FootballPlaysArguments): Record<string, FootballPlayDetail[]> => {
  const { playRows, findTeam, isCollege } = splitFootballRows(args, NCAAF_PLAY_STAT_NAMES)
  // The factor turns the numeric sort round: plays 3 and 5 of a live game sort as -3 and -5, which
  // puts 5 first.
  const direction = isLiveStatus(args.event.es) ? -1 : 1
  return mapValues(groupByPath(playRows, ['entrid', 'idty']), (rowsByPlay) =>
    sortBy(Object.entries(rowsByPlay), ([idty]) => direction * Number(idty)).map(([, rows]) =>
      buildPlayDetail(rows, findTeam, isCollege),
    ),
  )
})
