import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'

const WRITE_DELAY = 200

/** One record kept in a file: read once, written whole shortly after a change. */
interface DataFile<T> {
  readonly stored: T | undefined
  changed(): void
  /** Writes what is still waiting. */
  close(): void
}

export function openDataFile<T>(path: string | undefined, collect: () => T): DataFile<T> {
  if (!path) return { stored: undefined, changed() {}, close() {} }

  let timer: NodeJS.Timeout | undefined
  const write = () => {
    clearTimeout(timer)
    timer = undefined
    mkdirSync(dirname(path), { recursive: true })
    // Renamed into place, so that a crash leaves the old data or the new, never half of it.
    writeFileSync(`${path}.new`, JSON.stringify(collect()), { mode: 0o600 })
    renameSync(`${path}.new`, path)
  }
  return {
    stored: read<T>(path),
    changed() {
      timer ??= setTimeout(write, WRITE_DELAY)
    },
    close() {
      if (timer) write()
    },
  }
}

function read<T>(path: string): T | undefined {
  let text: string
  try {
    text = readFileSync(path, 'utf8')
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined
    throw error
  }
  try {
    return JSON.parse(text) as T
  } catch {
    renameSync(path, `${path}.unreadable`)
    console.warn(`${path} was not readable; it is now ${path}.unreadable, and the services start empty.`)
    return undefined
  }
}
