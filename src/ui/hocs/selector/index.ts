export { getHeightDefault, type SelectorOption } from './options'
export { Selector } from './Selector'
export { SelectorWithArrow } from './SelectorWithArrow'
export { withSelector, type SelectorButtonProps, type SelectorProps, type SelectorRowProps } from './withSelector'
