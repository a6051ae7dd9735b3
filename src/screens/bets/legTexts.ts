import { getFormattedBet, type FormattedBet } from 'corvane-data-formatter'

type Input = Omit<Parameters<typeof getFormattedBet>[0], 'isCustomBet'>

/** The texts of one leg of the user's own bets. */
export function getLegTexts(input: Input): FormattedBet {
  const texts = getFormattedBet({ ...input, isCustomBet: true })
  const { isProps, marketTypeName } = input.line as { isProps?: boolean; marketTypeName?: string }
  if (!input.event.ic || isProps || !marketTypeName) return texts
  // "2026-2027 Season" alone doesn't tell what the team has to win.
  return {
    ...texts,
    eventMatchup: `${texts.eventMatchup} ${marketTypeName}`,
    eventDescription: `${texts.eventDescription} ${marketTypeName}`,
  }
}
