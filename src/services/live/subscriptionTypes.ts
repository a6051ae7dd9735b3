import type { ConsensusRecord, EventRecord, LineRecord, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'

export const SUBSCRIPTION_TYPE = {
  EVENT: 'event',
  SCORES: 'scores',
  LINES: 'lines',
  BEST_LINES: 'bestLines',
  LIVE_LINES: 'liveLines',
  STATISTICS: 'statistics',
  EVENT_ROSTER: 'eventRoster',
} as const

type SubscriptionType = (typeof SUBSCRIPTION_TYPE)[keyof typeof SUBSCRIPTION_TYPE]

/** The statistics that lists of games show. */
export const LIST_STATISTICS = ['qvLeaguePage', 'txScoreboard']

export interface EventRosterRow {
  erid: number
  pid?: number
  sequence?: number
  [field: string]: unknown
}

/**
 * Live rows by update name. Each name of the subscription is there, with an empty list when nothing came for it.
 *
 * The service pushes one message per row, named like the update; only "bestLines" carries a list. After a join it
 * answers with the rows that the sent max sequences lack.
 */
export interface LiveUpdateBatch {
  events?: EventRecord[]
  scores?: ScoreRecord[]
  currentLines?: LineRecord[]
  consensus?: ConsensusRecord[]
  liveLines?: LineRecord[]
  bestLines?: LineRecord[]
  statisticsV2?: StatisticRow[]
  eventRoster?: EventRosterRow[]
}

export type UpdateName = keyof LiveUpdateBatch

/** What a subscription type joins, as the live service is told. */
export interface SubscriptionConfig {
  /** The parts of a channel, in order. */
  keys: string[]
  subscriptions: UpdateName[]
  /** Update names whose messages hold a list. */
  deepSubscriptions?: UpdateName[]
}

/**
 * Channels by subscription type. A type with an empty list keeps the whole subscription from joining, which screens use
 * to stay silent.
 */
export type SubscriptionRequest = { [Type in SubscriptionType]?: string[] }

const CONFIGS: Record<SubscriptionType, SubscriptionConfig> = {
  event: { keys: ['eid'], subscriptions: ['events'] },
  scores: { keys: ['eid'], subscriptions: ['scores'] },
  lines: { keys: ['eid', 'mtid'], subscriptions: ['consensus', 'liveLines', 'currentLines'] },
  liveLines: { keys: ['eid', 'mtid'], subscriptions: ['consensus', 'liveLines'] },
  bestLines: { keys: ['cid'], subscriptions: ['bestLines'], deepSubscriptions: ['bestLines'] },
  statistics: { keys: ['eid', 'stgnam'], subscriptions: ['statisticsV2'] },
  eventRoster: { keys: ['eid'], subscriptions: ['eventRoster'] },
}

export const getSubscriptionConfig = (type: string): SubscriptionConfig | undefined =>
  Object.hasOwn(CONFIGS, type) ? CONFIGS[type as SubscriptionType] : undefined
