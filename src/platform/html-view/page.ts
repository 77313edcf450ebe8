/**
 * A password that only the app's own script knows. Its messages carry it, because on Android frames within a text can
 * send messages to the app too.
 */
const PASSWORD = Math.random().toString(36).slice(2)

interface Report {
  height?: number
  link?: string
}

/**
 * Reports pressed links and the text's height. The first report of the height waits for the pictures, so that nothing
 * jumps when they come, but for two seconds at most. Pictures that fail to load are hidden.
 */
const scriptOf = (picturesUntil: number) => `
(function () {
  // These elements contain the password. A style sheet in the text could guess it from them, letter by letter.
  document.querySelectorAll('script, [http-equiv]').forEach(function (element) { element.remove() })

  // These must be read before the text is there. A frame in the text could have the name "ReactNativeWebView". A picture
  // with the name "querySelectorAll" replaces this function of the document, but not that of the page.
  var app = window.ReactNativeWebView, page = document.documentElement
  function tell(report) {
    var message = JSON.stringify({password: '${PASSWORD}', report: report})
    if (app) app.postMessage(message)
    else parent.postMessage(message, '*')
  }

  document.addEventListener('click', function (event) {
    changes = 0
    var link = event.target.closest('a, area')
    if (link || event.target.closest('svg, [*|href]')) event.preventDefault() // An SVG can hide its links.
    if (link) tell({link: link.getAttribute('data-link') || ''})
  }, true)

  // A middle click and the browser's menu open a link with the login, and without asking the app. So its address moves
  // to another attribute. Animations in an SVG could give the link a new address, so they are removed. In Firefox, each
  // part of a formula can be a link.
  function hideAddresses() {
    page.querySelectorAll('[attributeName*="href"]').forEach(function (animation) { animation.remove() })
    page.querySelectorAll('a, area, math, math *').forEach(function (link) {
      var address = link.getAttribute('href') || link.getAttribute('xlink:href')
      if (!address) return
      link.setAttribute('data-link', address)
      link.setAttribute('href', '#')
    })
  }

  // If the mouse slips during a press, the browser would drag a picture or a link, and the press is lost.
  document.addEventListener('dragstart', function (event) { event.preventDefault() })

  // Nobody can type here. Without any script, the text's styles could tell another site what somebody types.
  document.addEventListener('focusin', function (event) {
    if (event.target.isContentEditable || 'value' in event.target) event.target.blur()
  })

  var picturesUntil = ${picturesUntil} // The app sends larger values while the reader scrolls.
  function loadPictures() {
    // Chrome may read the text before its frame has a size. Then all pictures seem to be at the top.
    if (!page.offsetWidth) return
    page.querySelectorAll('img[data-src]:not([src])').forEach(function (picture) {
      if (picture.getBoundingClientRect().top < picturesUntil) picture.src = picture.getAttribute('data-src')
    })
  }

  // Videos without sound go on, because an animation may have no button that starts it again.
  function silence() {
    page.querySelectorAll('video, audio').forEach(function (media) { if (!media.muted) media.pause() })
  }
  // Frames can't be paused. While another page covers the text, empty ones take their place. Then they load anew.
  function cover(isCovered) {
    if (isCovered) silence()
    page.querySelectorAll('iframe').forEach(function (frame) {
      if (isCovered === !!frame.covered) return
      if (!isCovered) return frame.replaceWith(frame.covered)
      var empty = frame.cloneNode()
      empty.removeAttribute('src')
      empty.removeAttribute('srcdoc')
      empty.covered = frame
      frame.replaceWith(empty)
    })
  }
  // Android's web views play on while the app is in the background.
  document.addEventListener('visibilitychange', function () {
    if (document.hidden && /Android/.test(navigator.userAgent)) silence()
  })

  addEventListener('message', function (event) {
    if (typeof event.data === 'boolean') cover(event.data)
    if (typeof event.data !== 'number') return // Frames within the text can send messages too.
    picturesUntil = event.data
    loadPictures()
  })

  // The window is as high as the text. So a text whose height depends on the window's would grow for ever. It may change
  // ten times, and ten times more after a press, a new picture or another width of the window.
  var observer = typeof ResizeObserver === 'function' && new ResizeObserver(measure), last, width, changes = 0, timer
  function measure() {
    if (window.innerWidth !== width) changes = 0
    width = window.innerWidth
    if (page.offsetHeight === last || changes === 10) return
    changes++
    last = page.offsetHeight
    tell({height: last})
  }
  function begin() {
    clearTimeout(timer)
    if (observer) observer.observe(page)
    else timer = setTimeout(begin, 500) // The web views of Android 7 and 8 may have no ResizeObserver.
    if (page.offsetWidth) measure() // Browsers don't call the observer while the frame is out of sight.
  }
  addEventListener('load', begin)
  document.addEventListener('DOMContentLoaded', function () {
    hideAddresses() // Before, nobody can press a link, because the text has no height yet.
    setTimeout(begin, 2000)
    page.querySelectorAll('img').forEach(function (picture) {
      function hide() {
        changes = 0
        picture.style.display = 'none'
      }
      function show() {
        changes = 0
        picture.removeAttribute('data-src')
        loadPictures()
      }
      if (!picture.hasAttribute('data-src') && picture.complete && !picture.naturalWidth) return hide()
      // Only once, because a picture can load another file whenever the window's height changes.
      picture.addEventListener('error', hide, {once: true})
      picture.addEventListener('load', show, {once: true})
    })
    loadPictures()
  })
})();
`

/**
 * Content that is too wide for the phone scrolls sideways: a table by itself, anything else together with the whole
 * text.
 */
const SHEET = `
html {height: auto !important; overflow: hidden; -webkit-text-size-adjust: 100%}
body {margin: 0; padding: 0; overflow-x: auto; font: 15px/1.7 system-ui, sans-serif; color: #222; overflow-wrap: break-word}
body > :first-child {margin-top: 0}
body > :last-child {margin-bottom: 0}
h1 {font-size: 20px}
h2 {font-size: 17px}
h3 {font-size: 15px}
img {display: block; width: 100%; height: auto; -webkit-user-drag: none}
img[data-src] {min-height: 60vw; background: #f5f5f5}
video, iframe {max-width: 100%; border: 0}
table {display: block; max-width: 100%; overflow-x: auto}
`

/**
 * The window is as high as the text. So an element whose height is a share of the window's would make both grow. It gets
 * a share of the width.
 */
const boundHeights = (html: string) => html.replace(/([:\s(][\d.]+)(?:[dls]?v|cq)(?:h|b|min|max)\b/gi, '$1vw')

/**
 * Replaces tags that could do harm. A `meta` could open another page, and a `template` could hide its links from the
 * script. A field with the name "remove" replaces this function of its form, so that the script would fail. A frame, such
 * as a video, may only change its own content: if the text gives it a `sandbox` attribute too, the first one counts. In a
 * user's text, a frame could pass for the mall's own login.
 */
const tame = (html: string, isByUser: boolean) =>
  html
    .replace(/<(meta|template)(?=[\s/>])/gi, '<wbr')
    .replace(/<(\/?)form(?=[\s/>])/gi, '<$1div')
    .replace(/<iframe(?=[\s/>])/gi, isByUser ? '<wbr' : '$& sandbox="allow-scripts allow-same-origin"')

const holdPictures = (html: string) => html.replace(/<img\s[^>]*/gi, (tag) => tag.replace(/(\s)src=/i, '$1data-src='))

/**
 * A base for texts without an address of their own, as on phones. It gives "//a.example/b.mp4" its "https:", and leads
 * "/api/c" nowhere.
 */
export const NOWHERE = 'https://nowhere.invalid'

interface Options {
  base?: string
  /** How far down pictures load at first. Without it, all of them do. */
  picturesUntil?: number | undefined
  isByUser?: boolean | undefined
  policy?: string
}

const RULES = `script-src 'nonce-${PASSWORD}'; object-src 'none'; base-uri ${NOWHERE}; form-action 'none'`

/**
 * The whole page for a piece of HTML such as "<p>…</p>". Anybody may have written that HTML, so the page runs no script
 * but the app's, and no other page can take its place.
 */
export const pageOf = (
  text: string,
  {base = '', picturesUntil = Infinity, isByUser = false, policy = ''}: Options = {},
) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no">
<meta name="format-detection" content="telephone=no">
<meta http-equiv="Content-Security-Policy" content="${RULES}; ${isByUser ? "frame-src 'none'" : ''}; ${policy}">
${base && `<base href="${base}">`}
<style>${SHEET}</style>
<script nonce="${PASSWORD}">${scriptOf(picturesUntil)}</script>
</head>
<body>${tame(boundHeights(picturesUntil === Infinity ? text : holdPictures(text)), isByUser)}</body>
</html>`

export function readReport(message: unknown): Report {
  try {
    const {password, report} = JSON.parse(String(message))
    return password === PASSWORD ? report : {}
  } catch {
    return {}
  }
}
