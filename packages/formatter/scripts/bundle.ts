import { join } from 'node:path'
import { buildSync } from 'esbuild'

export const packageFolder = join(__dirname, '..')

const LIBRARY = 'corvane-data-formatter'

// The bundle fills in a `module` that it is handed. Where the loader has none, the result becomes a named module or a
// global.
const head = `(function (root, load) {
  if (typeof module === 'object' && module.exports) return load(module)
  var own = { exports: {} }
  load(own)
  if (typeof define === 'function' && define.amd) define('${LIBRARY}', [], function () { return own.exports })
  else root['${LIBRARY}'] = own.exports
})(typeof globalThis === 'object' ? globalThis : this, function (module) {`

/** One file for each entry, with every library it needs inside, for any kind of loader. */
export const bundle = (entry: string, write = true) =>
  buildSync({
    absWorkingDir: packageFolder,
    entryPoints: [`src/${entry}.ts`],
    outdir: 'dist',
    write,
    bundle: true,
    format: 'cjs',
    target: 'es2019',
    minify: true,
    banner: { js: head },
    footer: { js: '});' },
  })
