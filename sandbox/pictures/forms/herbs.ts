/*
 * Draws herbs on the shared square of 400, either as a bag with a bowl in front or as a bowl sold
 * by weight. Both ask `heap` for a mound that suits the product's name, and draw the bowl after it
 * to cover its lower edge. The parts are listed from back to front, since later SVG elements cover
 * earlier ones.
 */
import {AMBER, KRAFT, WHITE} from '../colours'
import {pick, plainLabel} from '../labels'
import {at, circle, element, faint, line, oval, path, rect, times, type Area} from '../shapes'
import {shadow, type Draw} from './parts'

/**
 * Each cut is drawn around the origin, so that `heap` can turn a piece in place.
 */
const cuts = {
  slice: oval(0, 0, 24, 15, '') + oval(0, 0, 11, 6, ''),
  seed: oval(-9, -5, 11, 7, '') + oval(10, 4, 11, 7, '') + oval(-7, 9, 10, 7, ''),
  berry: oval(-6, -7, 17, 8, '') + oval(6, 8, 17, 8, ''),
  cube: rect(-15, -15, 30, 30, '', 4),
  strip: path('M-28 8q26-34 56-8l-8 12q-20-16-40 6z', ''),
  flower: circle(0, 0, 17, '') + circle(0, 0, 7, ''),
}

type Look = [cut: keyof typeof cuts, fill: string, edge: string]

/** Shoppers know herbs by sight, so these have their natural colours instead of a palette. */
const looks: Record<string, Look> = {
  枸杞: ['berry', '#DB4630', '#A62C1C'],
  菊: ['flower', '#F5D862', '#C9A227'],
  陈皮: ['strip', '#CE7330', '#8A4518'],
  茯苓: ['cube', '#FBF7EE', '#CDC0A8'],
  薏苡仁: ['seed', '#F8F0DC', '#C4A97A'],
  麦冬: ['berry', '#EFD9A0', '#BE9F58'],
  决明子: ['seed', '#7A5A2E', '#4A3316'],
  金银花: ['strip', '#C9D48A', '#8A9A48'],
  酸枣仁: ['seed', '#A5492E', '#692817'],
}
const ROOT: Look = ['slice', '#F1DDB0', '#B98F52']

function heap(name: string) {
  // The first key that the name contains wins, so the order of `looks` counts if a name holds two
  // herbs. Other names get slices of root.
  const [cut, fill, stroke] = Object.entries(looks).find(([herb]) => name.includes(herb))?.[1] ?? ROOT
  // Row 0 has pieces at x -16 and 16, row 3 has five from -64 to 64. The turns look random but are
  // fixed: row 1, column 2 gives 7 * 47 % 120 - 60 = 29 degrees.
  const piece = (row: number, column: number) =>
    element('use', {
      'xlink:href': '#h',
      transform: `translate(${column * 32 - (row + 1) * 16} ${row * 18 - 64})rotate(${(((row * 5 + column) * 47) % 120) - 60})`,
    })
  // The pieces refer to the id `h`, so a picture can hold only one heap.
  return (
    path('M-88 0q88-128 176 0z', stroke) +
    element('defs', {}, element('g', {id: 'h', fill, stroke, 'stroke-width': 2}, cuts[cut])) +
    times(4, (row) => times(row + 2, (column) => piece(row, column)))
  )
}

export const herbs = {
  'herb-bag': (pack) => {
    // The sides are 340 - `top` long, so the bag stands on the floor at any height.
    const top = pick(pack, [64, 84, 74])
    const sticker: Area = [72, top + 44, 156, 124]
    return [
      shadow(pack, 310),
      path(
        `M46 ${top}h208q-12 140-4 ${340 - top}q-100 12-200 0q8-120-4 ${top - 340}z`,
        pack.seed % 2 ? KRAFT : pack.deep,
      ),
      faint(0.25, line(`M58 ${top + 20}h184`, '#000', 3)),
      rect(...sticker, '#FFF8E9', 8),
      plainLabel(pack, sticker, pack.deep),
      at(
        272,
        318,
        [heap(pack.name), path('M-100-4h200q-14 42-62 42h-76q-48 0-62-42z', WHITE), line('M-98-3h196', pack.strong, 6)],
        {scale: 0.92},
      ),
    ]
  },
  /** Loose herbs that are sold by weight. */
  herbs: (pack) => {
    const [fill, rim] = pick(pack, [
      [pack.deep, pack.strong],
      [AMBER, KRAFT],
      [WHITE, pack.strong],
    ])
    return [
      shadow(pack, 200),
      at(200, 212, [heap(pack.name)], {scale: 1.6}),
      path('M44 212h312q-10 100-84 130h-144q-74-30-84-130z', fill),
      line('M46 212h308', rim, 12),
      plainLabel(pack, [110, 226, 180, 104], fill === WHITE ? pack.deep : WHITE),
    ]
  },
} satisfies Record<string, Draw>
