module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  const web = {worklets: false, reanimated: false}
  // Tests get the phone's settings, because jest doesn't name an engine.
  const phone = {unstable_transformProfile: 'hermes-stable'}
  return {
    presets: [['babel-preset-expo', isWeb ? web : phone]],
    // Phones need a second copy of each animation as a text. A browser would load it for nothing.
    plugins: isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : [],
    // Jest doesn't support `import()` by itself.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  }
}
