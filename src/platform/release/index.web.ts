import {withTimeout} from 'es-toolkit/promise/withTimeout'
import type {Release} from './types'

const PATIENCE_MS = 5000

let isOutdated = false

/** Their names change with each release. */
const scriptsOf = (page: Document) =>
  Array.from(page.querySelectorAll('body > script[src]'), (script) => script.getAttribute('src')).join()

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

  update() {
    if (isOutdated) window.location.reload()
    return isOutdated
  },
}
