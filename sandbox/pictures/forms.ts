/** One strong colour and its pale tint. Every picture of the shop is drawn in one of these pairs. */
export interface Palette {
  strong: string
  tint: string
}

/**
 * The index is a remainder by this list's length, so adding, removing or moving a pair changes the
 * colours of existing seeds. With eight pairs, seed 12 lands on index 4.
 */
export const palettes: Palette[] = [
  {strong: '#31B7AA', tint: '#D8F3F0'},
  {strong: '#4C8DE0', tint: '#DDEBFB'},
  {strong: '#F08A4B', tint: '#FDE9DC'},
  {strong: '#E36B7E', tint: '#FBE1E5'},
  {strong: '#7E78D2', tint: '#E7E5F8'},
  {strong: '#5FB05B', tint: '#E0F2DF'},
  {strong: '#E0AC2B', tint: '#FBF1D3'},
  {strong: '#3FA3C4', tint: '#DAF0F6'},
]

const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`

const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`

const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`

/** The pharmacy's cross, as wide as `size`, around a point. */
const cross = (x: number, y: number, size: number, fill: string) => {
  // Size 30 gives arms 10 wide. Around 130, 254 the outline starts at 125, 239, walks clockwise in
  // steps of 10 and spans x 115 to 145 and y 239 to 269.
  const arm = size / 3
  return path(
    `M${x - arm / 2} ${y - size / 2}h${arm}v${arm}h${arm}v${arm}h${-arm}v${arm}h${-arm}v${-arm}h${-arm}v${-arm}h${arm}z`,
    fill,
  )
}

/** Three short bars that read as print from afar. */
const print = (x: number, y: number, width: number, {tint}: Palette) =>
  [1, 0.72, 0.46].map((part, row) => rect(x, y + row * 15, width * part, 7, 3.5, tint)).join('')

const white = '#FFFFFF'
const shade = '#DCE4E9'

/** What a product looks like, on a square of 400. A category sells one of them. */
export const forms = {
  // Top and side share the slanted edge that goes 22 across and 26 up. The side comes back down to
  // y 304, which is where the front ends, 132 + 172.
  box: (p: Palette) =>
    path('M98 132l22-26h182l-22 26z', shade) +
    path('M280 132l22-26v170l-22 28z', p.strong) +
    rect(98, 132, 182, 172, 4, white) +
    rect(98, 226, 182, 56, 0, p.strong) +
    cross(130, 254, 30, white) +
    print(118, 156, 110, p),
  // Cap, neck and body overlap by a few units, so no gap shows between them.
  bottle: (p: Palette) =>
    rect(152, 84, 96, 44, 10, p.strong) +
    rect(164, 124, 72, 20, 0, shade) +
    rect(128, 138, 144, 174, 26, white) +
    rect(128, 178, 144, 92, 0, p.strong) +
    cross(200, 208, 34, white) +
    rect(164, 238, 72, 7, 3.5, p.tint) +
    rect(178, 251, 44, 7, 3.5, p.tint),
  // The band's slanted sides follow the taper of the tube, which comes in by 24 over a height of
  // 168. If one path changes, the other has to be worked out again.
  tube: (p: Palette) =>
    rect(130, 84, 140, 18, 4, shade) +
    path('M132 102h136l-24 168h-88z', white) +
    path('M139 152h122l-9 62h-104z', p.strong) +
    cross(200, 183, 34, white) +
    rect(172, 228, 56, 7, 3.5, p.tint) +
    rect(182, 242, 36, 7, 3.5, p.tint) +
    rect(164, 270, 72, 40, 8, p.strong),
  // Four columns 48 apart and three rows 40 apart give twelve tablets, from 128, 142 to 272, 222.
  // The group turns as one around the centre of the square.
  blister: (p: Palette) =>
    `<g transform="rotate(-10 200 200)">${rect(104, 116, 192, 178, 18, white)}${rect(104, 248, 192, 30, 0, p.strong)}${[
      0, 1, 2, 3,
    ]
      .flatMap((column) => [0, 1, 2].map((row) => [128 + column * 48, 142 + row * 40]))
      .map(([x, y]) => circle(x, y, 15, p.tint) + circle(x, y, 9, p.strong))
      .join('')}${cross(200, 263, 20, white)}</g>`,
  jar: (p: Palette) =>
    rect(120, 110, 160, 42, 12, p.strong) +
    rect(132, 150, 136, 14, 0, shade) +
    rect(108, 160, 184, 150, 30, white) +
    rect(108, 196, 184, 76, 0, p.tint) +
    circle(200, 234, 30, white) +
    cross(200, 234, 32, p.strong) +
    rect(122, 230, 34, 7, 3.5, p.strong) +
    rect(244, 230, 34, 7, 3.5, p.strong),
  // The trace leaves the line at y 192 and comes back to it, since -24 + 44 - 30 + 10 = 0.
  monitor: (p: Palette) =>
    rect(100, 122, 200, 186, 30, white) +
    rect(122, 144, 156, 92, 14, p.strong) +
    `<path d="M138 192h28l12-24 18 44 14-30 8 10h44" fill="none" stroke="${white}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>` +
    circle(200, 272, 20, p.strong) +
    cross(200, 272, 18, white) +
    rect(128, 268, 36, 8, 4, p.tint) +
    rect(236, 268, 36, 8, 4, p.tint),
  dropper: (p: Palette) =>
    path('M190 66q10 -10 20 0l6 46h-32z', shade) +
    rect(170, 104, 60, 46, 10, p.strong) +
    rect(184, 146, 32, 20, 0, shade) +
    path('M150 196q0 -34 34 -34h32q34 0 34 34v96q0 20 -20 20h-60q-20 0 -20 -20z', white) +
    rect(150, 206, 100, 62, 0, p.strong) +
    path('M200 216q18 22 18 30a18 18 0 0 1-36 0q0-8 18-30z', white) +
    rect(172, 282, 56, 7, 3.5, p.tint),
  // Sixteen slanted edges of 11 add up to 176, the width of the sheet below. In the wave, t
  // mirrors the previous control point, so its two halves join without a kink.
  sachet: (p: Palette) =>
    path('M112 104l11 8 11-8 11 8 11-8 11 8 11-8 11 8 11-8 11 8 11-8 11 8 11-8 11 8 11-8 11 8 11-8v24h-176z', shade) +
    rect(112, 122, 176, 170, 0, white) +
    path('M112 222q44 -34 88 -8t88 -10v88h-176z', p.strong) +
    cross(150, 256, 30, white) +
    print(132, 144, 104, p) +
    rect(112, 290, 176, 20, 2, shade),
}

/**
 * Taken from the keys of the table, so a new entry there is accepted as a form at once.
 */
export type Form = keyof typeof forms
