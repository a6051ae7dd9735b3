// The texts that go over the wire: fields and arguments are the services' own names.
export * from './events'
export * from './lines'
export * from './statistics'
export * from './matchups'
export * from './teams'
export * from './injuries'
export * from './reference'
export * from './product'
