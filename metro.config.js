const path = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Settings are written into the code, and what was made with other settings must not come from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())
config.transformer.asyncRequireModulePath = require.resolve('./scripts/async-require')

config.resolver.assetExts.push('wasm') // the browser's barcode decoder

// A module runs when something of it is first used: much of what the app loads waits for a press. The navigator's run
// together, while the start waits for the backend.
const AT_ONCE = /@react-navigation|src.app.(mall|navigator)/
const blockList = new Proxy({}, {has: (_, file) => AT_ONCE.test(file)})
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: {blockList}},
})

// The benchmark starts something else in the app's place (see scripts/build.ts).
const app = process.env.APP && path.resolve(process.env.APP)
if (app) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === '@/app' ? app : name, platform)
}

module.exports = config
