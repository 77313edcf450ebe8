import {storage} from '../storage'
import type {OtherTabs} from './types'

function joinPages() {
  try {
    return new BroadcastChannel('pages')
  } catch {
    return undefined // Some browsers that forbid storage forbid this too.
  }
}

// Every page joins this channel. A page in memory can't take a message, so browsers drop it when one comes.
const pages = joinPages()

export const otherTabs: OtherTabs = {
  follow(key, fits) {
    const reload = () => window.location.reload()
    window.addEventListener('storage', ({key: written, newValue}) => {
      if (written === key && !fits(newValue)) reload()
    })

    // Some browsers keep the page all the same. So it comes back invisible, until the stored text is known.
    const {style} = document.documentElement
    window.addEventListener('pagehide', () => (style.opacity = '0'))
    window.addEventListener('pageshow', async () => {
      if (!style.opacity) return // The page has just loaded.
      if (fits(await storage.get(key))) style.opacity = ''
      else reload()
    })
  },
  forgetPages: () => pages?.postMessage('forget'),
}
