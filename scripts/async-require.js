// The bundler turns each `import()` into a call of this function. It is Expo's own loader, but in the browser it first
// waits for the script that lazy pages share. A module that ran without that script would stay broken until the next
// start.
const load = require('expo/internal/async-require-module')
const {loadSharedFor} = require('../src/platform/shared-script')

function loadLater(id, paths, name) {
  const shared = loadSharedFor(paths?.[id])
  if (!shared) return load(id, paths, name)
  load.prefetch(id, paths, name)
  return shared.then(() => load(id, paths, name))
}

module.exports = Object.assign(loadLater, load)
