export * from './oddsGrid'
export * from './header'
export * from './marketCards'
