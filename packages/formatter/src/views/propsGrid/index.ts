export * from './propsGrid'
export * from './playerProps'
