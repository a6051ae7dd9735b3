module.exports = function (api) {
  const isTest = api.env('test')
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits at `import()`; jest runs plain modules, where it is a `require` that answers later.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  }
}
