// Reads of the odds service that give records ready for a screen, one function for each question.
export * from './events'
export * from './lines'
export * from './details'
