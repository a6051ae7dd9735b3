export { getHeightDefault, type SelectorOption } from './options'
export { Selector } from './Selector'
export { SelectorWithArrow } from './SelectorWithArrow'
export { withSelector, type SelectorButtonProps, type SelectorRowProps } from './withSelector'
