import {withTimeout} from 'es-toolkit/promise/withTimeout'
import type {Release} from './types'

const PATIENCE_MS = 5000

let isOutdated = false

/**
 * The names of the scripts change with their content. A release may change only the shared script, which the page names
 * in a `meta` tag.
 */
const scriptsOf = (page: Document) =>
  Array.from(
    page.querySelectorAll('body > script[src], meta[name="shared-script"]'),
    (tag) => tag.getAttribute('src') ?? tag.getAttribute('content'),
  ).join()

export const release: Release = {
  async check() {
    try {
      const html = await withTimeout(async () => (await fetch('/', {cache: 'no-store'})).text(), PATIENCE_MS)
      const newest = scriptsOf(new DOMParser().parseFromString(html, 'text/html'))
      isOutdated = !!newest && newest !== scriptsOf(document)
    } catch {
      isOutdated = false // Without a network there is nothing to load.
    }
  },

  isOutdated: () => isOutdated,

  update() {
    if (isOutdated) window.location.reload()
    return isOutdated
  },
}
