// What the bundler makes of `import()`: Expo's own loader, which in the browser first waits for the file that lazy pages
// share. A module that ran without it would stay broken until the next start.
const load = require('expo/internal/async-require-module')
const {loadSharedFor} = require('../src/platform/shared-script')

function loadLater(id, paths, name) {
  const shared = loadSharedFor(paths?.[id])
  if (!shared) return load(id, paths, name)
  load.prefetch(id, paths, name)
  return shared.then(() => load(id, paths, name))
}

module.exports = Object.assign(loadLater, load)
