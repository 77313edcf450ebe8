/** What is too wide for the phone is scrolled sideways: a table by itself, anything else with the whole text. */
const SHEET = `
html {overflow: hidden; -webkit-text-size-adjust: 100%}
body {margin: 0; padding: 0; overflow-x: auto; font: 15px/1.7 system-ui, sans-serif; color: #222; overflow-wrap: break-word}
body > :first-child {margin-top: 0}
body > :last-child {margin-bottom: 0}
h1 {font-size: 20px}
h2 {font-size: 17px}
h3 {font-size: 15px}
img {display: block; width: 100%; height: auto}
video, iframe {max-width: 100%}
table {display: block; max-width: 100%; overflow-x: auto}
`

/** The window is as high as the text: what takes a share of its height would grow for ever. */
const boundHeights = (html: string) => html.replace(/([:\s(][\d.]+)[dls]?vh\b/gi, '$1vw')

export const pageOf = (fragment: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no">
<style>${SHEET}</style>
</head>
<body>${boundHeights(fragment)}</body>
</html>`

/** A picture that doesn't come leaves no hole. */
export const HIDE_BROKEN_PICTURES = `
Array.from(document.images).forEach(function (picture) {
  function hide() { picture.style.display = 'none' }
  if (picture.complete && !picture.naturalWidth) hide()
  else picture.addEventListener('error', hide)
});
`
