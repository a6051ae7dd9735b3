// A phone's own word on its network would need a module of its own, and says nothing of our servers.
export { onConnectionBack, reportConnection } from './reports'
