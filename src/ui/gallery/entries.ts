import type { ReactNode } from 'react'

type GalleryEntry = { title: string; render: () => ReactNode }

// Every file named *.gallery.tsx under src/ui is an entry: it exports `title` and `render`.
const files = require.context('..', true, /\.gallery\.tsx$/)

export const entries: GalleryEntry[] = files
  .keys()
  .map((key) => {
    const file = files(key) as GalleryEntry & { default?: GalleryEntry }
    return file.default ?? file
  })
  .sort((one, other) => one.title.localeCompare(other.title))
