/** Only the app's own script knows it. On Android, frames within a text can send the app messages too. */
const WORD = Math.random().toString(36).slice(2)

/** What the page of a text tells the app. */
export interface Report {
  /** Its height, at first and after each change. */
  height?: number
  /** The address of a link that was pressed, as the text has it. */
  link?: string
}

/**
 * Tells which links are pressed, and the height. That waits for the pictures, so that nothing jumps when they come. But a
 * slow one doesn't hold the text back for long, and one that doesn't come leaves no hole.
 */
const SCRIPT = `
(function () {
  // These elements hold the word, and a style sheet in the text could guess it from them, letter by letter.
  document.querySelectorAll('script, [http-equiv]').forEach(function (element) { element.remove() })

  var app = window.ReactNativeWebView // a frame of the text's can have that name too, but comes later
  function tell(report) {
    var message = JSON.stringify({word: '${WORD}', report: report})
    if (app) app.postMessage(message)
    else parent.postMessage(message, '*')
  }

  document.addEventListener('click', function (event) {
    var link = event.target.closest('a, area')
    if (link || event.target.closest('svg, [*|href]')) event.preventDefault() // a drawing can hide its links
    if (link) tell({link: link.getAttribute('href') || link.getAttribute('xlink:href') || ''})
  }, true)

  var page = document.documentElement, observer = new ResizeObserver(measure), last
  function measure() {
    if (page.offsetHeight === last) return
    last = page.offsetHeight
    tell({height: last})
  }
  function begin() {
    observer.observe(page)
    if (page.offsetWidth) measure() // a browser tells no observer while the frame is out of sight
  }
  addEventListener('load', begin)
  document.addEventListener('DOMContentLoaded', function () {
    setTimeout(begin, 2000)
    Array.from(document.images).forEach(function (picture) {
      function hide() { picture.style.display = 'none' }
      if (picture.complete && !picture.naturalWidth) hide()
      else picture.addEventListener('error', hide)
    })
  })
})();
`

/** What is too wide for the phone is scrolled sideways: a table by itself, anything else with the whole text. */
const SHEET = `
html {height: auto !important; overflow: hidden; -webkit-text-size-adjust: 100%}
body {margin: 0; padding: 0; overflow-x: auto; font: 15px/1.7 system-ui, sans-serif; color: #222; overflow-wrap: break-word}
body > :first-child {margin-top: 0}
body > :last-child {margin-bottom: 0}
h1 {font-size: 20px}
h2 {font-size: 17px}
h3 {font-size: 15px}
img {display: block; width: 100%; height: auto}
video, iframe {max-width: 100%; border: 0}
table {display: block; max-width: 100%; overflow-x: auto}
`

/** The window is as high as the text: what takes a share of its height would grow for ever. */
const boundHeights = (html: string) => html.replace(/([:\s(][\d.]+)[dls]?vh\b/gi, '$1vw')

/**
 * A `meta` could open another page by itself, and a `template` hide its links from the script. A frame, such as a
 * video, keeps to its own place: of two attributes with one name the first counts.
 */
const tame = (html: string) =>
  html
    .replace(/<(meta|template)(?=[\s/>])/gi, '<wbr')
    .replace(/<iframe(?=[\s/>])/gi, '$& sandbox="allow-scripts allow-same-origin"')

const RULES = `script-src 'nonce-${WORD}'; object-src 'none'; base-uri 'none'; form-action 'none'`

/**
 * The page of a text, such as "<p>…</p>". Anybody may have written that: it runs no script but the app's, and no other
 * page can take its place.
 */
export const pageOf = (text: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no">
<meta http-equiv="Content-Security-Policy" content="${RULES}">
<style>${SHEET}</style>
<script nonce="${WORD}">${SCRIPT}</script>
</head>
<body>${tame(boundHeights(text))}</body>
</html>`

/** Nothing, if another page has sent the message. */
export function readReport(message: unknown): Report {
  try {
    const {word, report} = JSON.parse(String(message))
    return word === WORD ? report : {}
  } catch {
    return {}
  }
}
