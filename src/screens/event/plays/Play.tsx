/*
 * Draws one entry of a play-by-play list: title, clock, subtitle and description on the left, the
 * score on the right. Scores come in two shapes, and toScoreColumns brings both to one list of
 * titled columns before anything is drawn. The sport decides the card's width and whether clock
 * marks are cut from the description; missing parts are mostly left out.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import type { ReactElement } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AM_FOOTBALL, BASEBALL } from '@/rules'
import { ParticipantLogo } from '@/ui/components'
import type { ParticipantName } from '@/ui/kit/participantNames'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { ScoreColumn } from './ScoreColumn'

type BaseballScores = { awayScore: string; homeScore: string }
type TeamScores = readonly { title: string; score: string }[]

type PlayProps = {
  title?: string
  clock?: string
  subtitle?: string
  imageurl?: string
  /** Gives the initials that stand for a missing logo. */
  name?: ParticipantName
  isHome?: boolean
  description?: string
  /**
   * Puts the label "Scoring Play: " before the description. Without a description the label isn't
   * drawn either.
   */
  isScoringPlay?: boolean
  /**
   * Baseball gets the wider card and American football has its descriptions shortened. Without a
   * sport, the narrow card and the full description are used.
   */
  spid?: Maybe<number>
  /** In baseball the two sides' runs; elsewhere one entry for each team, the away team's first. */
  scores?: BaseballScores | TeamScores
  /** In baseball, the away team's first. */
  shortNamesParticipants?: readonly string[]
  /** A play within an open drive. */
  isItem?: boolean
  /** Stands under the scores. */
  ExtraInfo?: ReactElement
  /**
   * Applies to the column of texts only, not to the whole card or the scores.
   */
  styleRecentPlays?: StyleProp<ViewStyle>
}

/**
 * Matches a clock in parentheses and the space after it; digits may be missing on either side of
 * the colon. Splitting at it and taking the last piece turns "(12:34) Pass complete" into "Pass
 * complete". A text without such a mark stays whole.
 */
const CLOCK_MARK = /\(\d*:\d*\)\s/g

/** A football description repeats the clock before the text of the play. */
const cutClockMarks = (description: string): string => description.split(CLOCK_MARK).at(-1) ?? ''

/**
 * Raises only the first character of each word and leaves the rest: "end of 1st" becomes "End Of
 * 1st".
 */
const capitalizeWords = (text: string): string => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase())

function toScoreColumns({ scores, shortNamesParticipants = [] }: PlayProps): TeamScores {
  if (!scores) return []
  // The shape of the scores decides here, not the sport: a list has no homeScore and is returned
  // as it came.
  if (!('homeScore' in scores)) return scores
  // The names are matched by place, so their order matters. A missing one leaves its column with
  // an empty title, but the score still shows.
  const [away = '', home = ''] = shortNamesParticipants
  return [
    { title: away, score: scores.awayScore },
    { title: home, score: scores.homeScore },
  ]
}

/** One play, drive or at-bat with the score after it. */
export function Play(props: PlayProps) {
  // A play within a drive shows no logo even when it has an image. The name is used only for that
  // logo, so it has no effect without an image URL.
  const { title = '', clock, subtitle, imageurl, name, isHome, spid, isItem = false, ExtraInfo } = props
  const { description, isScoringPlay, styleRecentPlays } = props
  const columns = toScoreColumns(props)
  return (
    <View style={[spid === BASEBALL ? styles.wide : styles.card, isItem && styles.item]}>
      <View style={[styles.texts, styleRecentPlays]}>
        <View style={styles.header}>
          {!isItem && imageurl && (
            <View style={styles.logo}>
              <ParticipantLogo image={imageurl} participant={name} isHome={isHome} />
            </View>
          )}
          <View style={styles.heading}>
            <Text bold size={14}>
              {`${capitalizeWords(title)}  `}
              <Text color="charcole">{clock}</Text>
            </Text>
            {subtitle ? (
              <Text color="charcole" style={styles.subtitle}>
                {subtitle}
              </Text>
            ) : null}
          </View>
        </View>
        {description ? (
          <View style={styles.body}>
            {isScoringPlay && (
              <Text bold size={10}>
                {'Scoring Play: '}
              </Text>
            )}
            <Text color="charcole">{spid === AM_FOOTBALL ? cutClockMarks(description) : description}</Text>
          </View>
        ) : null}
      </View>
      <View style={styles.results}>
        <View style={styles.scores}>
          {columns.map((column, index) => (
            <ScoreColumn key={index} {...column} />
          ))}
        </View>
        {ExtraInfo}
      </View>
    </View>
  )
}

/**
 * Kept apart from the style sheet so that the wide card can spread it and replace the width alone:
 * it leaves 35 units of the screen free instead of 55.
 */
const card = { flexDirection: 'row', width: wp(100) - fs(55) } as const

const styles = StyleSheet.create({
  card,
  wide: { ...card, width: wp(100) - fs(35) },
  item: { borderTopWidth: fs(1), borderTopColor: palette.seaShell, paddingTop: fs(23), paddingBottom: fs(13) },
  texts: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center' },
  body: { marginTop: fs(16) },
  heading: { flex: 1, marginRight: fs(8) },
  logo: { marginRight: fs(8) },
  subtitle: { marginTop: fs(2) },
  results: { alignItems: 'center' },
  scores: { flexDirection: 'row' },
})
