// Reads of the odds service that give records ready for a screen, one function for each question.
export { initEventData, type EventDataAgent } from './client'
export * from './events'
export * from './lines'
export * from './details'
