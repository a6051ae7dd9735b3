import { fs } from '@/ui/responsiveSize'

export const TITLE_HEIGHT = fs(60)
export const HEADER_TITLE = fs(100)
