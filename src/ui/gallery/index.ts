export { Gallery } from './Gallery'
export { Specimen, Specimens } from './Specimen'
