import type { ScreenParts } from '@/ui/contexts'

/** What the frames draw for screens of a higher floor. */
export const screenParts: ScreenParts = { EventHeader: () => null }
