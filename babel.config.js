/**
 * At each change of one document the cloud store's library looks up every document of the listener among those that the
 * server counts in: with thousands of bets that takes longer than all the rest. Both lists are in the same order, so one
 * walk along both finds nearly all; what it doesn't meet is looked up as ever. And where the library still compares
 * paths, it does so letter by letter, also those that all share.
 */
function speedUpCloudStore({ template }) {
  const isSame = template.statement('if (LEFT === RIGHT) return 0')
  // By the short names of the library's builds: `Tl` holds the server's documents, `xl` looks one up, `bl` all.
  const walk = template.statements(`
    const synced = this.Tl.getIterator()
    let next
    const isNext = (key) => {
      let order = -1
      while (order < 0 && (next ??= synced.hasNext() ? synced.getNext() : undefined)) {
        order = this.Tl.comparator(next, key)
        if (order <= 0) next = undefined
      }
      return order === 0
    }`)
  const lookUp = template.expression('!isNext(KEY) && this.xl(KEY)')

  const speedUp = {
    ClassMethod(method, done) {
      const { key, params, body } = method.node
      if (key.name === 'compareSegments') {
        body.body.unshift(isSame({ LEFT: params[0], RIGHT: params[1] }))
        done.add('comparison')
      }
      if (key.name !== 'bl') return
      method.traverse({
        CallExpression(call) {
          if (call.node.callee.property?.name !== 'xl') return
          call.replaceWith(lookUp({ KEY: call.node.arguments[0] }))
          call.skip()
          body.body.unshift(...walk())
          done.add('walk')
        },
      })
    },
  }
  // Before the presets rewrite the classes.
  return {
    visitor: {
      Program(program, { filename }) {
        if (!/@firebase[\\/]firestore[\\/]dist[\\/]common-/.test(filename)) return
        const done = new Set()
        program.traverse(speedUp, done)
        if (done.size < 2) throw new Error(`${filename} is written anew: look up its names for speedUpCloudStore`)
      },
    },
  }
}

module.exports = function (api) {
  const isTest = api.env('test')
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits at `import()`; jest runs plain modules, where it is a `require` that answers later.
    plugins: [speedUpCloudStore, ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : [])],
  }
}
