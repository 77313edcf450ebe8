import type {LoadSharedFor, LoadWhenIdle, SetPageFile} from './types'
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

const pageFiles = new Map<string, () => Promise<unknown>>()

export const setPageFile: SetPageFile = (page, load) => void pageFiles.set(page, load)

export const loadWhenIdle: LoadWhenIdle = (nextPage) => {
  if (!tag) return
  // A failure can be ignored here, because the page loads its files again when it opens.
  const load = () =>
    void __loadBundleAsync(tag.content)
      .then(pageFiles.get(nextPage))
      .catch(() => {})
  if (typeof requestIdleCallback === 'function') requestIdleCallback(load)
  else setTimeout(load, 300) // Safari has no `requestIdleCallback`.
}
