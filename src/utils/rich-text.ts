import {deviceWidth} from '@/constants/settings'
import {pictureUrl} from './picture-url'

const MARGINS = 24

/** Replaces each picture's tag with what `draw` returns for its address and the quotation mark around it. */
export const replacePictures = (html: string, draw: (src: string, quote: string) => string) =>
  // Two steps, because a single pattern for tag and address would take minutes for some texts.
  html.replace(/<img\s[^>]*>?/gi, (tag) => {
    const [, quote, src] = /\ssrc=(["'])(.*?)\1/i.exec(tag) ?? []
    return quote && src !== undefined ? draw(src, quote) : tag
  })

/** Makes an article fit a web view: its pictures as wide as the screen, or as `imgWidth`, less the margins. */
export function formatHtmlString(html?: string | null, {imgWidth = 0} = {}) {
  const width = (imgWidth || deviceWidth) - MARGINS
  return replacePictures((html ?? '').replaceAll('<br/>', ''), (src, quote) => {
    const url = pictureUrl({src, width})
    return `<img style="max-width: 100%;width: ${width}px;" src=${quote}${url}${quote}>`
  })
}
