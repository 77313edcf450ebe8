import type {LoadSharedFor, LoadSharedWhenIdle, SetNextPage} from './types'
import {withTimeLimit} from './time-limit'

// All that lazy pages share is one file, `__common`. The start does without it: the page only names it (see
// scripts/build.ts). While developing there is no such file.

/** What every `import()` fetches its file with. Expo's runs a file once, and forgets one that failed. */
declare let __loadBundleAsync: (file: string) => Promise<void>

const tag = document.querySelector<HTMLMetaElement>('meta[name="shared-script"]')

// Not while developing, where a file is made when it is asked for and may take its time.
if (tag) __loadBundleAsync = withTimeLimit(__loadBundleAsync)

export const loadSharedFor: LoadSharedFor = (file = '') =>
  tag && !tag.dataset.alone?.split(' ').includes(file) ? __loadBundleAsync(tag.content) : undefined

let loadNextPage: Parameters<SetNextPage>[0] = async () => {}

export const setNextPage: SetNextPage = (load) => {
  loadNextPage = load
}

export const loadSharedWhenIdle: LoadSharedWhenIdle = () => {
  if (!tag) return
  // Nobody waits for it yet. After a failure the first page that needs it tries again.
  const load = () =>
    void __loadBundleAsync(tag.content)
      .then(loadNextPage)
      .catch(() => {})
  if (typeof requestIdleCallback === 'function') requestIdleCallback(load)
  else setTimeout(load, 300) // Safari doesn't tell when it is idle
}
