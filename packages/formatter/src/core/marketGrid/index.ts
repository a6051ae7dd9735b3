export * from './gridRows'
export * from './mergedLines'
export * from './sectionHeader'
