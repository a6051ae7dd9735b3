// Every name of the view builders for the package's own use; what the outside may use is listed in src/exports.
export * from './lineUpdates'
export * from './marketDetail'
export * from './propsGrid'
export * from './lineHistory'
export * from './betCard'
export * from './picks'
