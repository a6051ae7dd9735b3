// Small parts that the home tabs share.
export { GoThisWeekOrToday } from './GoThisWeekOrToday'
export { Report } from './Report'
export { Selector } from './Selector'
export { TableHeader } from './TableHeader'
export { Username } from '../modals/Username'
