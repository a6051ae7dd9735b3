export const BASEBALL_POSITIONS: Readonly<Record<string, string>> = {
  P: 'Pitcher',
  RF: 'Right Fielder',
  '2B': 'Second Baseman',
  '3B': 'Third Baseman',
  '1B': 'First Baseman',
  C: 'Catcher',
  LF: 'Left Fielder',
  SS: 'Shortstop',
  CF: 'Center Fielder',
}

// The rows of a finished game that name its pitchers of record.
const GAME_GROUP = 'player-game-boxscore-game'
export const WINNING_PITCHER = { stat: 'win', grp: GAME_GROUP, idty: 'pitching-win' }
export const LOSING_PITCHER = { stat: 'loss', grp: GAME_GROUP, idty: 'pitching-loss' }
export const SAVING_PITCHER = { stat: 'save', grp: GAME_GROUP, idty: 'pitching-save' }
