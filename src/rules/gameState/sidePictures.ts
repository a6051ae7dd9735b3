/**
 * Small pictures that mark a side of a live event, by their names in the picture set. Names, not components: the rules
 * run without the phone toolkit.
 */
export type SidePicture =
  | 'S'
  | 'RZ'
  | 'FG'
  | 'TD'
  | 'XP'
  | 'TwoPC'
  | 'MissFG'
  | 'MissXP'
  | 'Fail2PC'
  | 'PP'
  | 'FootballLive'
  | 'BaseballLive'
  | 'TennisLive'
