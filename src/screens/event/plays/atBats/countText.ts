/*
 * Words the outs, balls and strikes of an at-bat from their text values.
 */
import type { BaseballPlay } from './formatBaseBallPlays'

/**
 * Only a filled number other than 1 takes the plural: "2" gives "2 Outs", "1" gives "1 Out".
 */
const countOf = (number: string, one: string): string =>
  `${number} ${number !== '' && Number(number) !== 1 ? `${one}s` : one}`

/** The count after an at-bat: "1 Out, 0 Balls, 2 Strikes". */
export const getCountText = ({ outs, balls, strikes }: Pick<BaseballPlay, 'outs' | 'balls' | 'strikes'>): string =>
  `${countOf(outs, 'Out')}, ${countOf(balls, 'Ball')}, ${countOf(strikes, 'Strike')}`
