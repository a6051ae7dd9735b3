import { getSubscriptionConfig, type SubscriptionConfig, type SubscriptionRequest } from './subscriptionTypes'

type Part = string | number | null | undefined | false

/** Channel lists by channel key, such as "eid-mtid". */
export type ChannelRecord = Record<string, string[]>

export const getLiveUpdateKey = (first: string | number, second: string | number): string => `${first}-${second}`

/** One channel for each id, or for each id with each suffix; the channels of one id stand together. */
export function createChannels(
  ids: readonly Part[],
  suffixes?: readonly Part[],
  ...further: (readonly Part[])[]
): string[] {
  const kept = ids.filter(Boolean).map(String)
  if (!suffixes) return kept
  const parts = suffixes.filter(Boolean).map(String)
  return createChannels(
    kept.flatMap((id) => parts.map((part) => getLiveUpdateKey(id, part))),
    ...further,
  )
}

/** What "join-event" and "leave-events" tell the service for a request. */
export function toJoin(request: SubscriptionRequest): { rooms: SubscriptionConfig[]; channels: ChannelRecord } {
  const rooms: SubscriptionConfig[] = []
  const channels: ChannelRecord = {}
  for (const [type, list] of Object.entries(request)) {
    const config = getSubscriptionConfig(type)
    if (!config) continue
    rooms.push(config)
    channels[config.keys.join('-')] = list
  }
  return { rooms, channels }
}

export type LogStep = (key: string, step: string, ...extra: unknown[]) => void

const CHANNEL = /^(\w+-\w+|\w+)$/

/** One bad channel or empty list keeps the whole record from being sent. */
export function areValidChannels(key: string, channels: ChannelRecord, log: LogStep): boolean {
  const lists = Object.values(channels)
  const areValid =
    lists.length > 0 && lists.every((list) => list.length > 0 && list.every((text) => CHANNEL.test(text)))
  if (!areValid) log(key, '❌ INVALID CHANNELS SKIPPED', channels)
  return areValid
}
