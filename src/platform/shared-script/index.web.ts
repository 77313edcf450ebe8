import type {LoadSharedFor, LoadSharedWhenIdle, SetNextPage} from './types'
import {withTimeLimit} from './time-limit'

// The build puts the code that lazy pages share into one script, `__common`. The start works without it, so the page
// only names it in a `meta` tag (see scripts/build.ts). The development server has no such script.

/**
 * Expo's function that downloads a file for `import()`. It runs each file only once. After a failure the next call
 * loads the file again.
 */
declare let __loadBundleAsync: (file: string) => Promise<void>

const tag = document.querySelector<HTMLMetaElement>('meta[name="shared-script"]')

// The development server builds a file when it is asked for, which may take longer than the limit.
if (tag) __loadBundleAsync = withTimeLimit(__loadBundleAsync)

export const loadSharedFor: LoadSharedFor = (file = '') =>
  tag && !tag.dataset.alone?.split(' ').includes(file) ? __loadBundleAsync(tag.content) : undefined

let loadNextPage: Parameters<SetNextPage>[0] = async () => {}

export const setNextPage: SetNextPage = (load) => {
  loadNextPage = load
}

export const loadSharedWhenIdle: LoadSharedWhenIdle = () => {
  if (!tag) return
  // A failure can be ignored here, because the first page that needs the script loads it again.
  const load = () =>
    void __loadBundleAsync(tag.content)
      .then(loadNextPage)
      .catch(() => {})
  if (typeof requestIdleCallback === 'function') requestIdleCallback(load)
  else setTimeout(load, 300) // Safari has no `requestIdleCallback`.
}
