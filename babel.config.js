module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', isWeb ? {worklets: false, reanimated: false} : {}]],
    // Phones get each animation once more as a text, which a browser would load in vain.
    plugins: isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : [],
    // Jest can't load modules later by itself.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  }
}
