// Loads what `import()` names. In the browser all that lazy pages share is one file, which the start does without: the
// build only names it in the page (see build.ts), and the first page that needs it fetches it beside its own.
const load = require('expo/internal/async-require-module')

const shared = process.env.EXPO_OS === 'web' && globalThis.document?.getElementById('shared')

function loadPage(id, paths, name) {
  if (!shared || shared.dataset.alone.split(' ').includes(paths?.[id])) return load(id, paths, name)
  load.prefetch(id, paths, name)
  return globalThis.__loadBundleAsync(shared.href).then(() => load(id, paths, name))
}

module.exports = Object.assign(loadPage, load)
