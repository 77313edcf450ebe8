/**
 * Tells the app how high the page is, and after each change again. It waits for the pictures, that nothing jumps when they
 * come, but a slow one doesn't hold the text back for long.
 */
export const HEIGHT_SCRIPT = `
(function () {
  if (window.tellsHeight) return
  window.tellsHeight = true
  var page = document.documentElement, observer = new ResizeObserver(report), last
  function report() {
    if (page.offsetHeight === last) return
    last = page.offsetHeight
    window.ReactNativeWebView.postMessage(JSON.stringify({topic: 'rnaw', height: last}))
  }
  function begin() {
    observer.observe(page)
    if (page.offsetWidth) report() // a browser tells no observer while the frame is out of sight
  }
  if (document.readyState === 'complete') return begin()
  addEventListener('load', begin)
  setTimeout(begin, 2000)
})();
`

export function readHeight(message: string): number | undefined {
  try {
    const {topic, height} = JSON.parse(message)
    return topic === 'rnaw' && height >= 0 ? height : undefined
  } catch {
    return undefined // a message of another kind
  }
}

/** Not simply in front: a page is laid out by older rules when anything precedes its doctype. */
export function insertIntoHead(html: string, markup: string) {
  const start = /<head\b[^>]*>/i.exec(html) ?? /<!doctype[^>]*>/i.exec(html)
  const end = start ? start.index + start[0].length : 0
  return html.slice(0, end) + markup + html.slice(end)
}

const NONCE = Math.random().toString(36).slice(2)

/** Lets the app's script run at the start of a document, and those that the document brings along only if they are allowed. */
export function withScript(html: string, script: string, areOthersAllowed: boolean) {
  const rule = `<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${NONCE}'">`
  const safe = script.replace(/<\/script/gi, '<\\/script')
  return insertIntoHead(html, `${areOthersAllowed ? '' : rule}<script nonce="${NONCE}">${safe}</script>`)
}

/** Once the text is there, its pictures perhaps not yet. */
export const whenRead = (script: string) => `addEventListener('DOMContentLoaded', function () {${script}});`
