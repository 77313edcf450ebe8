/** Tells the app how high the page is, now and after each change. */
export const HEIGHT_SCRIPT = `
(function () {
  var page = document.documentElement, last
  function report() {
    if (page.offsetHeight === last) return
    last = page.offsetHeight
    window.ReactNativeWebView.postMessage(JSON.stringify({topic: 'rnaw', height: last}))
  }
  new ResizeObserver(report).observe(page)
  if (page.offsetWidth) report() // a browser tells no observer while the frame is out of sight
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

/** Stops the scripts of a document, save those from the source. */
export const allowScripts = (source: string) =>
  `<meta http-equiv="Content-Security-Policy" content="script-src ${source}">`
