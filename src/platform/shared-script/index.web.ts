// All that lazy pages share is one file, `__common`. The start does without it: the page only names it (see
// scripts/build.ts). While developing there is no such file.

/** Expo's loader. It runs a file once, and forgets one that failed. */
declare const __loadBundleAsync: (file: string) => Promise<void>

const tag = document.querySelector<HTMLMetaElement>('meta[name="shared-script"]')

/** Nothing for a file that can run without it. */
export function loadSharedFor(file = '') {
  return tag && !tag.dataset.alone?.split(' ').includes(file) ? __loadBundleAsync(tag.content) : undefined
}

export function loadSharedWhenIdle() {
  if (!tag) return
  // Nobody waits for it yet. After a failure the first page that needs it tries again.
  const load = () => void __loadBundleAsync(tag.content).catch(() => {})
  if (typeof requestIdleCallback === 'function') requestIdleCallback(load)
  else setTimeout(load, 300) // Safari doesn't tell when it is idle
}
