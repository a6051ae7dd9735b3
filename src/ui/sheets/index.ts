export { BottomSheet } from './bottomSheet'
export { StackMenuSheet, type MenuChoice, type MenuEntry, type MenuPage } from './stackMenu'
