/*
 * Answers requests for static pictures with SVGs that are drawn on the spot. A path is reduced to
 * a name, the name picks a function from a table, and the resulting `Drawing` goes through `svg`,
 * which applies the size or blur from the query. Names that the table lacks lead to a 404.
 */
import {Hono} from 'hono'
import {AMBER, GOLD, paletteOfHue, STEEL, WHITE} from './colours'
import {printLine} from './print'
import {circle, cross, element, faint, icon, path, rect, type Drawing} from './shapes'
import {svg} from './svg'

/** Pictures that the app's own code names, by their path below "/static-images" without the ending. */
const drawings: Record<string, () => Drawing> = {
  lanmulogo: logo,
  'contact/defaultAvtar': personWithoutPicture,
  cardGift2: cardGift,
  item: itemWithoutPicture,
  'Ebao/info-icon': () => sign('identification-card', '#A9C4FF'),
  'Ebao/medical-logo': () => sign('first-aid-kit', '#1B65B9'),
  'Ebao/success-icon': () => sign('check-circle', teal.strong),
  'Ebao/error-icon': () => sign('x-circle', '#E5484D'),
}

export function drawStaticImage(path: string) {
  // The `g` flag is needed to remove both the prefix and the ending:
  // "/static-images/Ebao/info-icon.png" becomes "Ebao/info-icon".
  const name = path.replace(/^\/static-images\/|\.\w+$/g, '')
  // Without the check for own keys, a name such as "constructor" would find an inherited function
  // and call it.
  return Object.hasOwn(drawings, name) ? drawings[name]!() : undefined
}

/** Stands in for the host of these pictures. All are SVGs, which browsers accept even if the address ends in ".png". */
export const staticImages = new Hono()
  // This file on the same host tells whether iPhones may show certain features.
  .get('/checkIOS.json', (c) => c.json({canShow: true}))
  .get('/*', (c) => {
    const drawing = drawStaticImage(c.req.path)
    if (!drawing) return c.notFound()
    return c.body(svg(drawing, c.req.query('x-oss-process')), 200, {
      'Content-Type': 'image/svg+xml',
      'Cache-Control': 'public, max-age=3600',
    })
  })

/**
 * The table above uses `teal` and `sign` only inside arrow functions, which run after the module
 * has loaded. Read directly in the table, they would throw, since a `const` can't be used before
 * its line has run.
 */
const teal = paletteOfHue('teal')

function logo(): Drawing {
  const content =
    rect(0, 0, 200, 200, teal.strong, 44) + rect(24, 24, 152, 152, WHITE, 42) + cross(100, 100, 90, teal.strong)
  return {width: 200, height: 200, content}
}

function personWithoutPicture(): Drawing {
  // The icon's box reaches from 42 to 222, so its lowest 22 units lie below the picture's edge.
  return {width: 200, height: 200, content: rect(0, 0, 200, 200, '#EDF1F4') + icon('user', 100, 132, 180, STEEL)}
}

function itemWithoutPicture(): Drawing {
  return {width: 200, height: 200, content: rect(0, 0, 200, 200, '#EDF1F4') + icon('image', 100, 132, 90, STEEL)}
}

const sign = (name: string, colour: string): Drawing => ({
  width: 200,
  height: 200,
  content: icon(name, 100, 100, 200, colour),
})

/**
 * The zeros are strings because `element` leaves out the number 0. Without `x2="0"`, SVG's default
 * of 100% would make a `turned` gradient run diagonally instead of straight down.
 */
const gradient = (id: string, from: string, to: string, turned = false) =>
  element(
    'linearGradient',
    {id, x1: '0', x2: turned ? '0' : '1', y2: '1'},
    `<stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>`,
  )

/**
 * Parts are painted in their order here. The card reaches down to 278, and the front of the
 * envelope must come after it to hide its lower corners. The ids have to match the `url(#…)`
 * references.
 */
function cardGift(): Drawing {
  const parts = [
    gradient('card', '#FFF3D2', GOLD),
    gradient('envelope', '#3CC4B6', teal.deep, true),
    gradient('button', '#FFE9AE', '#F5C462', true),
    // The back of the envelope, and the card in it.
    path('M38 176q0-12 10-18L190 66q10-7 20 0l142 92q10 6 10 18v120H38z', teal.deep),
    rect(66, 28, 268, 250, 'url(#card)', 16),
    element('g', {'clip-path': 'url(#edge)'}, faint(0.16, circle(330, 60, 84, AMBER), circle(84, 226, 70, WHITE))),
    `<clipPath id="edge">${rect(66, 28, 268, 250, WHITE, 16)}</clipPath>`,
    icon('crown-simple', 102, 62, 34, AMBER),
    element('text', {x: 126, y: 69, 'font-size': 19, fill: AMBER}, '松果湾药房'),
    printLine('送你一张会员卡', [82, 88, 236, 40], {fill: AMBER, font: 32}),
    element(
      'g',
      {'font-weight': 400},
      printLine('积分抵现 · 专享优惠 · 生日好礼', [82, 132, 236, 22], {fill: AMBER, font: 15}),
    ),
    // The front of the envelope.
    path('M38 178l152 84q10 6 20 0l152-84v172q0 22-22 22H60q-22 0-22-22z', 'url(#envelope)'),
    rect(108, 296, 184, 48, 'url(#button)', 24),
    printLine('免费领取', [108, 296, 184, 48], {fill: AMBER, font: 21}),
  ]
  return {width: 400, height: 400, content: parts.join('')}
}
