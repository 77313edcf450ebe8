import {FONT} from './print'
import type {Drawing} from './shapes'

// Without `geometricPrecision`, browsers load the fonts again for each size at which the picture is shown.
const PRINT = `font-family="${FONT}" font-weight="700" text-rendering="geometricPrecision"`

/** The longest edge in pixels, even if a larger picture is asked for. */
const LARGEST = 4096

/**
 * Writes a drawing in the size that the address asks for, as a picture storage does:
 * `image/resize,w_300,h_240,m_pad,color_FFFFFF`, `image/blur,…`.
 */
export function svg({width, height, content}: Drawing, process = '') {
  const asked = (name: string) =>
    Math.min(Number(process.match(new RegExp(`\\b${name}_(\\d+)`))?.[1]), LARGEST) || Infinity
  const fits = Math.min(asked('w') / width, asked('h') / height)
  const scale = Number.isFinite(fits) ? fits : 1
  // With `m_pad`, the picture keeps its proportions, and a colour fills the rest of the asked size.
  const padded = process.includes('m_pad') && Number.isFinite(asked('w') + asked('h'))
  const [w, h] = padded ? [asked('w') / scale, asked('h') / scale] : [width, height]
  const [x, y] = [(width - w) / 2, (height - h) / 2]
  const colour = process.match(/color_([\dA-Fa-f]{6})/)?.[1] ?? 'FFFFFF'
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(w * scale)}" height="${Math.round(h * scale)}" viewBox="${x} ${y} ${w} ${h}" ` +
    // The picture is stretched to fill its place, as a photograph is. Otherwise it would have transparent edges.
    `preserveAspectRatio="none" xmlns:xlink="http://www.w3.org/1999/xlink" ${content.includes('<text') ? PRINT : ''}>` +
    (padded ? `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="#${colour}"/>` : '') +
    `${process.includes('blur,') ? blurred(content) : content}</svg>`
  )
}

// The second step keeps the edges from becoming transparent.
export const blurred = (content: string) =>
  '<filter id="b" x="0" y="0" width="1" height="1"><feGaussianBlur stdDeviation="14"/>' +
  `<feComponentTransfer><feFuncA type="linear" slope="9"/></feComponentTransfer></filter><g filter="url(#b)">${content}</g>`
