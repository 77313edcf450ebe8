/** Tells whether the browser has begun to close or to reload the page since this call. */
export function watchPageEnd() {
  let hasBegun = false
  const begin = () => void (hasBegun = true)
  window.addEventListener('beforeunload', begin)
  return {
    hasBegun: () => hasBegun,
    /** Some browsers don't keep a page for Back while somebody listens. */
    stop: () => window.removeEventListener('beforeunload', begin),
  }
}
