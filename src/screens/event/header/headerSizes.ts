import { fs } from '@/ui/responsiveSize'

// Apart from the headers, because the pages below them need the heights too.
export const TITLE_HEIGHT = fs(45)
export const HEADER_HEIGHT = fs(156)
