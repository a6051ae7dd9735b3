import { owner } from '@/platform/config'

/** The gap shows what is missing. */
export const supplied = (value: string | undefined, name: string) => value || `[${name}]`

export const company = supplied(owner.company, 'company')
