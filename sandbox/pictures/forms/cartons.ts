/*
 * Draws cartons together with what is inside them, such as foils, vials, plasters or tea bags.
 * Apart from the plain box, an entry starts with upright or lying, which paint shadow and carton
 * and leave a known area free, and then places its contents over that. Contents are drawn around a
 * local origin and then moved and turned by at, which lets one small function paint several
 * copies. Where the seed is odd or even, blister, capsules and sachet switch to another
 * arrangement.
 */
import {AMBER, KRAFT, SHADE, STEEL, WHITE} from '../colours'
import {pick, type Pack} from '../labels'
import {at, circle, cross, edged, faint, line, oval, path, rect, times} from '../shapes'
import {cap, capsule, carton, FLOOR, leaf, shadow, tablet, type Draw} from './parts'

/** A tall carton at the left. The space at the right is free for its contents. */
function upright(pack: Pack) {
  // The right edge stays at 250 whatever the size: width 196 starts at 250 - 196 = 54. Contents
  // can therefore keep fixed places, and the shadow is wide enough to run on beneath them.
  const [width, height] = pick(pack, [
    [196, 236],
    [212, 200],
    [182, 250],
  ])
  return shadow(pack, 310) + carton(pack, 250 - width, width, height)
}

/** A wide carton at the back. The floor in front is free for its contents. */
function lying(pack: Pack) {
  const [width, height] = pick(pack, [
    [280, 160],
    [256, 168],
    [296, 152],
  ])
  // The shift turns FLOOR into y 256. Shadow and carton have to share the group, or they would
  // come apart.
  return at(0, 256 - FLOOR, [shadow(pack, width + 24), carton(pack, 188 - width / 2, width, height)])
}

/**
 * The callback gets places measured from the middle of the foil. Index 5 is odd, so x is 21, and 5
 * >> 1 = 2 gives y 2 * 38 - 57 = 19.
 */
const foil = (x: number, y: number, turn: number, cell: (x: number, y: number) => string) =>
  at(
    x,
    y,
    [
      edged(rect(-46, -82, 92, 164, SHADE, 10)),
      times(8, (index) => cell(index % 2 ? 21 : -21, (index >> 1) * 38 - 57)),
    ],
    {turn},
  )

export const cartons = {
  box: (pack) => {
    const [width, height] = pick(pack, [
      [280, 180],
      [200, 240],
      [240, 216],
    ])
    return [shadow(pack, width + 24), carton(pack, 188 - width / 2, width, height)]
  },
  blister: (pack) => {
    const cell = (x: number, y: number) => circle(x, y, 15, STEEL) + circle(x - 1, y - 1, 12, WHITE)
    // Odd seeds stand the foil beside an upright carton. Even seeds turn it by 83 degrees, nearly
    // on its side, in front of a lying one.
    return pack.seed % 2
      ? [upright(pack), foil(306, 262, 9, cell), tablet(250, 350, 30)]
      : [lying(pack), foil(262, 314, 83, cell), tablet(92, 322, 30), tablet(134, 342, -20)]
  },
  capsules: (pack) => {
    // The path colours the left half: 9 straight, then a half circle of radius 9 that matches the
    // rounded end of the white shape.
    const cell = (x: number, y: number) =>
      rect(x - 18, y - 9, 36, 18, WHITE, 9) + path(`M${x} ${y - 9}h-9a9 9 0 0 0 0 18h9z`, pack.strong)
    return pack.seed % 2
      ? [upright(pack), foil(306, 262, 9, cell), capsule(232, 354, -12, pack.strong)]
      : [lying(pack), foil(262, 314, 83, cell), capsule(88, 318, -30, pack.strong), capsule(130, 346, 12, pack.strong)]
  },
  sachet: (pack) => {
    // Holds 1 or 0 rather than a boolean, and is used just as a condition.
    const isStick = pack.seed % 2
    const [width, height] = isStick ? [38, 176] : [88, 128]
    // The origin is the middle of the lower edge, so a turn swings the top and leaves the foot in
    // place. The seams lie 12 from either end. The band covers 66 to 24 percent of the height, and
    // the cross sits in its middle at 45.
    const sachet = (x: number, turn: number) =>
      at(
        x,
        FLOOR + 8,
        [
          edged(
            rect(-width / 2, -height, width, height, WHITE),
            path(`M${-width / 2} ${12 - height}h${width}m0 ${height - 24}h${-width}`, 'none'),
          ),
          rect(-width / 2, -height * 0.66, width, height * 0.42, pack.strong),
          cross(0, -height * 0.45, 24, WHITE),
        ],
        {turn},
      )
    return [upright(pack), isStick ? sachet(304, 15) + sachet(284, 2) : sachet(304, 12) + sachet(296, -2)]
  },
  vials: (pack) => {
    // Drawn upwards from its foot, so y is where the vial stands. The one with the larger y is
    // painted later and looks nearer.
    const vial = (x: number, y: number) =>
      at(x, y, [
        path('M-11-112h22v14q10 4 10 16v76q0 6-6 6h-30q-6 0-6-6v-76q0-12 10-16z', AMBER),
        rect(-15, -128, 30, 20, pack.strong, 4),
        rect(-21, -68, 42, 46, WHITE),
        cross(0, -45, 20, pack.strong),
      ])
    return [upright(pack), vial(330, 342), vial(282, 352)]
  },
  // The cap spans -142 to -110 and is painted after tip and bottle, because it covers the place
  // where they meet.
  dropper: (pack) => [
    upright(pack),
    at(306, 350, [
      edged(path('M-5-178h10l9 44h-28z', WHITE), rect(-43, -112, 86, 112, WHITE, 22)),
      cap(0, -142, 50, 32, pack.strong),
      rect(-43, -82, 86, 60, pack.strong),
      path('M0-74q14 20 14 28a14 14 0 0 1-28 0q0-8 14-28z', WHITE),
    ]),
  ],
  'nasal-spray': (pack) => [
    upright(pack),
    at(306, 350, [
      edged(
        path('M-7-196q7-8 14 0l8 62h-30z', WHITE),
        rect(-22, -130, 44, 30, SHADE),
        rect(-40, -140, 80, 14, WHITE, 7),
      ),
      rect(-38, -104, 76, 104, AMBER, 16),
      rect(-38, -78, 76, 56, WHITE),
      cross(0, -50, 30, pack.strong),
      line('M0-214v-20m-14 22-10-16m38 16 10-16', pack.strong, 4),
    ]),
  ],
  plaster: (pack) => {
    // Strokes of length 0 show as dots in SVG when the line ends are round. Here they make four
    // air holes on either side of the pad.
    const plaster = (turn: number, fill: string) =>
      at(
        250,
        312,
        [
          rect(-96, -26, 192, 52, fill, 26),
          rect(-28, -19, 56, 38, '#FBEBD7', 6),
          line('M-70-8h0m0 16h0m18 0h0m0-16h0m104 0h0m0 16h0m18 0h0m0-16h0', '#B9834E', 5),
        ],
        {turn},
      )
    return [lying(pack), plaster(16, '#DDA873'), plaster(-14, '#EDC08F')]
  },
  patch: (pack) => [
    upright(pack),
    at(
      304,
      284,
      [
        edged(rect(-54, -66, 108, 132, WHITE, 20)),
        rect(-42, -54, 84, 108, pack.tint, 14),
        faint(0.4, circle(0, 0, 33, pack.strong)),
        circle(0, 0, 20, pack.strong),
      ],
      {turn: 8},
    ),
  ],
  // The ear loops come first, so their ends at x -80 and 80 disappear behind the mask, which
  // reaches out to 86.
  mask: (pack) => [
    lying(pack),
    at(
      220,
      314,
      [
        line('M-80-34c-64-26-64 90 0 64m160-64c64-26 64 90 0 64', STEEL, 4),
        edged(path('M-86-42q86-18 172 0v78q-86 36-172 0z', WHITE)),
        path('M-77-34q77-16 154 0v65q-77 31-154 0z', '#8CCBEE'),
        line('M-66-16q66-6 132 0M-66 2q66 6 132 0M-66 19q66 18 132 0', '#5FA9D6', 3),
      ],
      {turn: -6},
    ),
  ],
  'eye-mask': (pack) => [
    lying(pack),
    at(
      226,
      312,
      [
        line('M-86-14c-46-12-46 44 0 30m172-30c46-12 46 44 0 30', STEEL, 5),
        path('M-56-42h112a42 42 0 0 1 0 84c-30 0-38-20-56-20s-26 20-56 20a42 42 0 0 1 0-84z', pack.deep),
        line('M-72-2q22 22 44 0m56 0q22 22 44 0', WHITE, 5),
      ],
      {turn: -6},
    ),
  ],
  // Two rectangles form the roll. The rounded one shapes the left end, and the square one fills
  // the right side up to x 296, where the oval closes it.
  bandage: (pack) => [
    lying(pack),
    path('M268 354H92l14-30h162z', '#E7C9A2'),
    rect(196, 262, 100, 92, '#F1DBBC', 36),
    rect(236, 262, 60, 92, '#F1DBBC'),
    oval(296, 308, 36, 46, '#FBEFDD'),
    line('M296 308c8-10 14 10 0 14-20 2-18-36 2-34 26 2 24 52-2 52-32 0-34-62-2-66', '#D2AE7F', 3),
  ],
  swabs: (pack) => {
    const swab = (x: number, turn: number) =>
      at(
        x,
        350,
        [edged(rect(-4, -160, 8, 160, WHITE, 4)), rect(-4, -124, 8, 84, AMBER), oval(0, -164, 11, 22, '#C9853F')],
        {turn},
      )
    return [upright(pack), swab(312, 12), swab(298, 4), swab(284, -4)]
  },
  floss: (pack) => {
    // The thread at x 34 runs from -166 to -126, exactly between the ends of the handle's two
    // prongs.
    const flosser = (x: number, turn: number) =>
      at(x, 350, [line('M34-166v40', STEEL, 2), line('M0 0v-150q0-16 16-16h18M0-112q2-14 16-14h18', pack.deep, 8)], {
        turn,
      })
    return [upright(pack), flosser(306, 8), flosser(282, -3)]
  },
  'brush-heads': (pack) => {
    const head = (x: number, y: number) =>
      at(x, y, [
        edged(path('M-15 0l9-150h12l9 150z', WHITE), rect(-16, -196, 32, 58, WHITE, 16)),
        line('M-6-182v30m12-30v30', pack.strong, 7),
        rect(-15, -18, 30, 9, pack.strong),
      ])
    return [upright(pack), head(336, 344), head(294, 352)]
  },
  biscuits: (pack) => {
    const biscuit = (x: number, y: number) =>
      at(x, y, [
        circle(0, 0, 46, '#C98F4A'),
        circle(0, 0, 39, '#E5B472'),
        line('M0 0h0m-20-10h0m40 0h0m-40 22h0m40 0h0m-20 10h0m0-44h0', '#B57A38', 6),
      ])
    return [lying(pack), biscuit(296, 300), biscuit(226, 316)]
  },
  'tea-bag': (pack) => [
    upright(pack),
    at(
      300,
      350,
      [
        line('M0-112c0-50 30-24 36-62', AMBER, 2),
        rect(18, -206, 38, 38, pack.strong, 4),
        edged(path('M-48 0v-88l24-28h48l24 28v88z', '#FFFBF1')),
        path('M-40-8v-42q40-22 80 0v42z', KRAFT),
      ],
      {turn: 4},
    ),
    leaf(244, 358, -72, '#5E9E4B'),
    leaf(244, 358, 84, '#7DB862'),
  ],
} satisfies Record<string, Draw>
