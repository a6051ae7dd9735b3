export * from './atsStandings'
