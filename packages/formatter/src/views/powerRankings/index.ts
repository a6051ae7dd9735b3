export * from './powerRankings'
