/*
 * Turns a folder of built files into a request handler. The page is read and given its settings
 * once, when the handler is made, so a changed index.html shows only after a restart; other files
 * are looked up and streamed at each request. The handler returns false for what it leaves to the
 * handlers after it.
 */
import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs'
import { extname, join, resolve, sep } from 'node:path'
import { createGzip } from 'node:zlib'
import type { Handler } from './http'

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
}
const COMPRESSED = new Set(['.js', '.css', '.json', '.svg', '.ttf'])

/** Serves an exported web build; its page tells the app that the services are at the same address. */
export function serveApp(folder: string, settings: Record<string, string | undefined> = {}): Handler {
  const root = resolve(folder)
  const indexFile = join(root, 'index.html')
  if (!existsSync(indexFile)) throw new Error(`There is no exported app in ${root}. Make it with: npm run export:web`)
  // A "</script>" inside a settings text would end the script element early; the escape reads as
  // the same character in JavaScript.
  const told = JSON.stringify({ LOCAL: true, ...settings }).replaceAll('<', '\\u003c')
  // The replacement is a function because a plain text would have patterns such as "$&" in the
  // settings expanded.
  const page = readFileSync(indexFile, 'utf8').replace(
    '<head>',
    () => `<head><script>globalThis.TAVRIX=${told}</script>`,
  )

  return (request, response, url) => {
    if (request.method !== 'GET' && request.method !== 'HEAD') return false
    const path = resolve(join(root, decodeURIComponent(url.pathname)))
    // The separator keeps a sibling folder such as "dist2" from counting as inside "dist".
    const isFile = path.startsWith(root + sep) && existsSync(path) && statSync(path).isFile()
    if (!isFile || path === indexFile) {
      // An address without an extension gets the page, so that the app's own routes open directly;
      // a missing "/logo.png" is passed on instead.
      if (extname(url.pathname) && path !== indexFile) return false
      response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-store' })
      response.end(page)
      return true
    }
    const type = extname(path)
    const compressed = COMPRESSED.has(type) && /\bgzip\b/.test(String(request.headers['accept-encoding']))
    response.writeHead(200, {
      'content-type': TYPES[type] ?? 'application/octet-stream',
      'cache-control': 'max-age=3600',
      ...(compressed ? { 'content-encoding': 'gzip' } : {}),
    })
    const file = createReadStream(path)
    if (compressed) file.pipe(createGzip({ level: 1 })).pipe(response)
    else file.pipe(response)
    return true
  }
}
