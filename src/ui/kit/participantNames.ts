/** A participant's name, or the members of a pair. */
export type ParticipantName = string | readonly { name?: string | null }[] | null

/** The text that initials are taken from: of a pair, the members' second names. */
export function toNameForInitials(participant?: ParticipantName): string | null | undefined {
  if (typeof participant === 'string' || !participant) return participant
  return participant.map(({ name }) => name?.split(' ')[1] ?? '').join(' ')
}
