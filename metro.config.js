const path = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

config.transformer.asyncRequireModulePath = require.resolve('./scripts/async-require')

config.resolver.assetExts.push('wasm') // The browser's barcode decoder is a ".wasm" file.

// A module runs when something of it is first used, because much of the app's code waits for a press. The navigator's
// modules are an exception in the browser: they run together at the start, while the app waits for the backend. On a
// phone this would only delay Home, which usually shows its last page at once.
const AT_ONCE = /@react-navigation|src.app.(mall|navigator)/
const blockList = new Proxy({}, {has: (_, file) => AT_ONCE.test(file)})
config.transformer.getTransformOptions = async (_, {platform}) => ({
  transform: {experimentalImportSupport: true, inlineRequires: platform !== 'web' || {blockList}},
})

// The app's own modules get odd numbers and those of libraries even ones. scripts/build.ts tells them apart by that.
const OWN = path.join(__dirname, 'src', path.sep)
const {createModuleIdFactory} = config.serializer
config.serializer.createModuleIdFactory = () => {
  const numberOf = createModuleIdFactory()
  return (file) => 2 * numberOf(file) + Number(file.startsWith(OWN))
}

// The benchmark builds another component in the app's place (see scripts/build.ts).
const app = process.env.APP && path.resolve(process.env.APP)

// Releases leave the gallery out: an empty module replaces the import in app/start. Only that exact name is replaced,
// because the kit has a `./gallery` of its own, for pictures. The choice isn't made in the code, so that all builds can
// share the cache.
const isRelease = !process.env.GALLERY

// `Animated` would bring react-native-web's own lists into the browser's start, although nothing uses them.
const ANIMATED_LISTS = /\/Animated(Flat|Section)List$/

config.resolver.resolveRequest = (context, name, platform) => {
  const resolve = (request) => context.resolveRequest(context, request, platform)
  if (app && name === '@/app') return resolve(app)
  if (isRelease && name === '@/app/gallery') return {type: 'empty'}
  if (platform === 'web' && ANIMATED_LISTS.test(name)) return {type: 'empty'}
  return resolve(name)
}

module.exports = config
