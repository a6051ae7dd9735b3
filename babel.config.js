/**
 * The cloud store's library looks up all documents of a listener at each change, and compares every letter of the path
 * that they share: most of the time that a change costs with thousands of bets.
 */
function comparePathsFaster({ template }) {
  const isSame = template.statement('if (LEFT === RIGHT) return 0')
  const speedUp = {
    ClassMethod({ node: { key, params, body } }) {
      if (key.name === 'compareSegments') body.body.unshift(isSame({ LEFT: params[0], RIGHT: params[1] }))
    },
  }
  // Before the presets rewrite the classes.
  return {
    visitor: {
      Program(program, { filename }) {
        if (/@firebase[\\/]firestore[\\/]/.test(filename)) program.traverse(speedUp)
      },
    },
  }
}

module.exports = function (api) {
  const isTest = api.env('test')
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits at `import()`; jest runs plain modules, where it is a `require` that answers later.
    plugins: [comparePathsFaster, ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : [])],
  }
}
