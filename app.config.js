// Adds to app.json the names of the app, and the settings that depend on the environment for which the phone's build is
// made.
const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')
const tsx = require('tsx/cjs/api')

const {BUILT_FOR, WECHAT_APP_ID, findEnvConfig} = tsx.require('./src/constants/environments.ts', __filename)
const {APP_NAME, MALL_NAME} = tsx.require('./src/constants/names.ts', __filename)
const {mainRoutes, businessRoutes} = tsx.require('./src/constants/routes.ts', __filename)

// Android opens the app for addresses that begin like this. The list leaves out articles: the consent screen shows the
// privacy terms, which are articles, in the phone's browser, and Android would lead from there back to the app. Android
// can't exclude addresses, so all others are listed.
const patterns = ['open', ...Object.values({...mainRoutes, ...businessRoutes})]
const beginnings = new Set(patterns.map((pattern) => `/${pattern.split('/').find(Boolean)}`))
const linkedPaths = [...beginnings].filter((beginning) => !'/article/'.startsWith(beginning))

/**
 * WeChat's kit starts on iPhones only if the app's id at WeChat is one of the schemes that open the app. Don't name the
 * id in `infoPlist`: Expo would then leave out the schemes of app.json.
 */
const withWechat = (config) => ({...config, ios: {...config.ios, scheme: WECHAT_APP_ID}})

/** Links to the mall's web site open the app. */
const withLinks = (config, host) => ({
  ...config,
  ios: {...config.ios, associatedDomains: [`applinks:${host}`]},
  android: {
    ...config.android,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{scheme: 'https', host}, ...linkedPaths.map((pathPrefix) => ({pathPrefix}))],
      },
    ],
  },
})

/** Allows plain http, for the sandbox on a computer in the same network. On iOS this needs no setting. */
const withPlainHttp = (config) =>
  withAndroidManifest(config, (android) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).$['android:usesCleartextTraffic'] = 'true'
    return android
  })

/** On Android the map is Google's, which needs a key. */
const withMap = (config) => ({
  ...config,
  plugins: [
    ...config.plugins,
    ['react-native-maps', {androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY}],
  ],
})

/**
 * The questions in which an iPhone asks for permissions are in app.json: the Chinese ones directly, the English ones
 * under "locales". Chinese needs a file of its own too, or Chinese iPhones would show the English questions.
 */
const withChinese = (config) => {
  const chinese = {ios: {CFBundleDisplayName: APP_NAME}}
  return {...config, locales: {...config.locales, 'zh-Hans': chinese, 'zh-Hant': chinese}}
}

module.exports = ({config}) => {
  const environment = findEnvConfig(BUILT_FOR)
  // Without this check, a misspelt "staging" would build an app that talks to the real shop.
  if (!environment) throw new Error(`EXPO_PUBLIC_ENVIRONMENT names no environment: ${BUILT_FOR}`)
  const {protocol, hostname} = new URL(environment.url)
  const named = {...withWechat(withChinese(config)), name: APP_NAME, web: {...config.web, name: MALL_NAME}}
  return withMap(protocol === 'https:' ? withLinks(named, hostname) : withPlainHttp(named))
}
