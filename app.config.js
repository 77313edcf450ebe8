// Adds to app.json the names, and what follows from the environment that a phone's build is for.
const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')
const tsx = require('tsx/cjs/api')

const {BUILT_FOR, findEnvConfig} = tsx.require('./src/constants/environments.ts', __filename)
const {APP_NAME, MALL_NAME} = tsx.require('./src/constants/names.ts', __filename)
const {mainRoutes, businessRoutes} = tsx.require('./src/constants/routes.ts', __filename)

// The consent screen opens the agreements, which are articles, in the phone's browser. Android would hand them straight
// back to an app that claims the whole site, and it knows no "all but": so the app names the beginnings of its addresses.
const patterns = ['open', ...Object.values({...mainRoutes, ...businessRoutes})]
const beginnings = new Set(patterns.map((pattern) => `/${pattern.split('/').find(Boolean)}`))
const linkedPaths = [...beginnings].filter((beginning) => !'/article/'.startsWith(beginning))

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

/** For the sandbox on a computer in the same network. iOS allows that by itself. */
const withPlainHttp = (config) =>
  withAndroidManifest(config, (android) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).$['android:usesCleartextTraffic'] = 'true'
    return android
  })

/** On Android the map is Google's, and wants a key. */
const withMap = (config) => ({
  ...config,
  plugins: [
    ...config.plugins,
    ['react-native-maps', {androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY}],
  ],
})

/**
 * What iPhones ask in the app's name is Chinese, and on English phones English: see "locales" in app.json. Chinese phones
 * would get the English questions too if Chinese had no file at all.
 */
const withChinese = (config) => {
  const chinese = {ios: {CFBundleDisplayName: APP_NAME}}
  return {...config, locales: {...config.locales, 'zh-Hans': chinese, 'zh-Hant': chinese}}
}

module.exports = ({config}) => {
  const environment = findEnvConfig(BUILT_FOR)
  // A misspelt "staging" must not make an app that talks to the real shop.
  if (!environment) throw new Error(`EXPO_PUBLIC_ENVIRONMENT names no environment: ${BUILT_FOR}`)
  const {protocol, hostname} = new URL(environment.url)
  const named = {...withChinese(config), name: APP_NAME, web: {...config.web, name: MALL_NAME}}
  return withMap(protocol === 'https:' ? withLinks(named, hostname) : withPlainHttp(named))
}
