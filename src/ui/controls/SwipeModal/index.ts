export { useCheckPoints, usePanelResponder } from './hooks'
export { SwipeModal } from './SwipeModal'
