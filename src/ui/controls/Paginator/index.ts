export { Paginator } from './Paginator'
