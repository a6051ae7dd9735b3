// What the view builders offer to the outside. Add one export line for each builder file.
export {
  getUpdatedLines,
  optionsTableLinesUpdater,
  optionsTableLinesUpdaterV2,
  updateLines,
  type LinesByEntry,
  type LinesByEvent,
} from '../views/lineUpdates'
