export { BottomSheet } from './bottomSheet'
export { StackMenuSheet, type MenuChoice, type MenuEntry } from './stackMenu'
