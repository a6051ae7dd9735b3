export * from './customBets'
export * from './syncedBets'
export * from './formattedBet'
export * from './formattedParlay'
