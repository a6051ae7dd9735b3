/** Names the statistic rows of one group and one statistic. */
export type StatGroupSelector = {
  grp: string
  stat: string
}
