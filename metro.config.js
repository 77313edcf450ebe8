const path = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Settings are written into the code, and what was made with other settings must not come from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())
config.transformer.asyncRequireModulePath = require.resolve('./scripts/async-require')

config.resolver.assetExts.push('wasm') // the browser's barcode decoder

// A module runs when something of it is first used: much of what the app loads waits for a press. In the browser the
// navigator's run together, while a first start waits for the backend; a phone mostly has Home's last page to show by then.
const AT_ONCE = /@react-navigation|src.app.(mall|navigator)/
const blockList = new Proxy({}, {has: (_, file) => AT_ONCE.test(file)})
config.transformer.getTransformOptions = async (_, {platform}) => ({
  transform: {experimentalImportSupport: true, inlineRequires: platform !== 'web' || {blockList}},
})

// The app's own modules get odd numbers, those of libraries even ones: scripts/build.ts tells them apart by that.
const OWN = path.join(__dirname, 'src', path.sep)
const {createModuleIdFactory} = config.serializer
config.serializer.createModuleIdFactory = () => {
  const numberOf = createModuleIdFactory()
  return (file) => 2 * numberOf(file) + Number(file.startsWith(OWN))
}

// The benchmark starts something else in the app's place (see scripts/build.ts).
const app = process.env.APP && path.resolve(process.env.APP)

// Releases leave the gallery out, by the name that app/start gives it: the kit has a `./gallery` of its own, for pictures.
// That is no setting of the code, so all builds find the same modules in the cache.
const isRelease = !process.env.GALLERY

// Two things would bring react-native-web's own lists into the browser's start, where nobody uses them: `Animated`,
// which names them, and FlashList's built files, which take the whole of react-native-web.
const ANIMATED_LISTS = /\/Animated(Flat|Section)List$/
const BUILT_FLASH_LIST = /(?<=^@shopify\/flash-list\/)dist(?=\/)/

config.resolver.resolveRequest = (context, name, platform) => {
  const resolve = (request) => context.resolveRequest(context, request, platform)
  if (app && name === '@/app') return resolve(app)
  if (isRelease && name === '@/app/gallery') return {type: 'empty'}
  if (platform !== 'web') return resolve(name)
  return ANIMATED_LISTS.test(name) ? {type: 'empty'} : resolve(name.replace(BUILT_FLASH_LIST, 'src'))
}

module.exports = config
