/** Names the statistic rows of one group and one statistic. */
export interface StatGroupSelector {
  grp: string
  stat: string
}
