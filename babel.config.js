module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  const web = {worklets: false, reanimated: false}
  const phone = {unstable_transformProfile: 'hermes-stable'} // tests too: jest doesn't say which engine it stands for
  return {
    presets: [['babel-preset-expo', isWeb ? web : phone]],
    // Phones get each animation once more as a text, which a browser would load in vain.
    plugins: isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : [],
    // Jest can't load modules later by itself.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  }
}
