export * from './core/constants/constantsIndex'
