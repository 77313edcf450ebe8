module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Jest can't load modules later by itself.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  }
}
