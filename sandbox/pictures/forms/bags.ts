/*
 * Draws goods in soft or unusual packs, from pouches and wipes to a first-aid case. Each entry
 * turns a pack into a list of shapes that are painted in order, so later shapes hide the joins of
 * earlier ones. The soft pack's drawing is shared with the wipes, which add a tissue behind it and
 * a lid in front. The satisfies clause checks the table against Draw and still keeps its exact
 * keys.
 */
import {KRAFT, SHADE, STEEL, WHITE} from '../colours'
import {label, pick, plainLabel} from '../labels'
import {at, circle, cross, edged, faint, line, oval, path, rect, times, type Area} from '../shapes'
import {FLOOR, leaf, shadow, type Draw} from './parts'

const softPack: Draw = (pack) => [
  shadow(pack, 300, 326),
  path('M34 152l30 8v144l-30 8zm332 0-30 8v144l30 8z', pack.strong),
  edged(rect(56, 132, 288, 194, WHITE, 34)),
  label(pack, [56, 160, 288, 138]),
]

export const bags = {
  pouch: (pack) => {
    const [width, top] = pick(pack, [
      [216, 68],
      [244, 92],
      [200, 60],
    ])
    const x = 200 - width / 2
    // The outline's steps sideways cancel out, width + 16 - 6 - width - 4 - 6 = 0, so it ends
    // where it began. Odd seeds give kraft paper, even ones the strong colour.
    return [
      shadow(pack, width),
      path(
        `M${x - 8} ${top}h${width + 16}q-14 140-6 ${FLOOR - top}q${-width / 2} 14 ${-width - 4} 0q8-120-6 ${top - FLOOR}z`,
        pack.seed % 2 ? KRAFT : pack.strong,
      ),
      faint(0.2, line(`M${x + 4} ${top + 20}h${width - 8}m0 8H${x + 4}`, '#000', 2)),
      rect(x + 18, top + 52, width - 36, 142, WHITE, 12),
      plainLabel(pack, [x + 18, top + 56, width - 36, 136], pack.deep),
      leaf(200, FLOOR - 14, -68, pack.tint),
      leaf(200, FLOOR - 14, 68, pack.tint),
    ]
  },
  'soft-pack': softPack,
  // The lid comes last because it hides both the tissue's lower end at y 122 and the pack's top
  // edge at 132.
  wipes: (pack) => [
    edged(path('M172 122q-4-40-26-52 46 8 62-10 14 22 46 22-20 14-22 40z', WHITE)),
    ...softPack(pack),
    rect(136, 116, 128, 26, pack.strong, 12),
  ],
  bar: (pack) => {
    // Eight teeth, each 14 high, make 112 and lead from -56 to 56. The right side climbs by the
    // same amount, so the outline closes.
    const crimp = times(8, () => 'l-8 7 8 7')
    const wrapper = [
      path(`M-156-56${crimp}h312${times(8, () => 'l8-7-8-7')}z`, pack.deep),
      label(pack, [-132, -58, 264, 116]),
    ]
    return [
      shadow(pack, 260),
      at(200, 182, wrapper, {turn: -10}),
      at(
        220,
        306,
        [
          rect(-110, -26, 220, 52, '#6E4226', 10),
          line('M-88 14l20-28m18 28 20-28m18 28 20-28m18 28 20-28m18 28 20-28', KRAFT, 5),
        ],
        {turn: -4},
      ),
    ]
  },
  bowl: (pack) => [
    shadow(pack, 190),
    edged(path('M76 180q4-44 46-48 22-42 66-30 44-20 72 18 56 0 64 60z', WHITE)),
    line('M136 150l10-4m40-16 10 3m36 14 10-4m32 12 9 5m-96 0 10-2', STEEL, 4),
    path('M58 182h284q-6 120-70 158h-144q-64-38-70-158z', pack.strong),
    rect(48, 172, 304, 18, pack.deep, 9),
    plainLabel(pack, [106, 200, 188, 120], WHITE),
  ],
  'first-aid': (pack) => [
    shadow(pack, 290),
    line('M154 124v-22q0-18 18-18h56q18 0 18 18v22', '#8E2A2A', 14),
    rect(52, 120, 296, 222, '#DB4A44', 30),
    line('M56 152h288m-40 0v22', '#8E2A2A', 5),
    cross(200, 198, 60, WHITE),
    plainLabel(pack, [90, 234, 220, 96], WHITE),
  ],
  'gel-pack': (pack) => {
    // Measured from the middle of the gel pack, because the sticker is turned together with it.
    const sticker: Area = [-104, -62, 208, 124]
    const gel = [
      edged(rect(-152, -108, 304, 216, SHADE, 34)),
      rect(-140, -96, 280, 192, '#4FA3E3', 28),
      faint(0.45, oval(-88, -76, 32, 7, WHITE), circle(116, 70, 9, WHITE), circle(98, 82, 5, WHITE)),
    ]
    return [shadow(pack, 270), at(200, 216, [...gel, plainLabel(pack, sticker, WHITE)], {turn: -7})]
  },
} satisfies Record<string, Draw>
