/*
 * Draws bottles, jars, pots, tins and tubes, standing on a common FLOOR or lying above a shadow.
 * The entries choose sizes and colours for a pack and return shapes in painting order. Those with
 * a plain bottle shape leave shadow, outline, label and shading to body and add their own neck,
 * cap or nozzle; jar, tin and tube build their outlines themselves. Sizes are mostly written
 * relative to width and top, so one drawing serves several proportions.
 */
import {AMBER, GOLD, INK, SHADE, STEEL, WHITE} from '../colours'
import {label, pick, plainLabel, type Pack} from '../labels'
import {at, circle, edged, faint, line, oval, path, rect, type Area} from '../shapes'
import {cap, FLOOR, roundness, shadow, tablet, type Draw} from './parts'

interface Body {
  width: number
  top: number
  /**
   * Both the height and the reach of the rounded upper corners; the label starts right below them.
   */
  shoulder: number
  fill: string
}

/**
 * With width 184, top 118 and shoulder 36, the left wall stands at x 108 and the label starts at y
 * 154. The label ends at FLOOR - 20, above the rounded base, which reaches FLOOR + 2. The shading
 * comes last so that it lies over the label as well.
 */
function body(pack: Pack, {width, top, shoulder, fill}: Body) {
  const x = 200 - width / 2
  const wrap: Area = [x, top + shoulder, width, FLOOR - 20 - top - shoulder]
  const outline = `M${x} ${top + shoulder}q0 ${-shoulder} ${shoulder} ${-shoulder}H${x + width - shoulder}q${shoulder} 0 ${shoulder} ${shoulder}V${FLOOR - 16}q0 18-18 18H${x + 18}q-18 0-18-18z`
  return shadow(pack, width) + edged(path(outline, fill)) + label(pack, wrap) + roundness(wrap)
}

const softgel = (x: number, y: number, turn: number) =>
  at(x, y, [oval(0, 0, 24, 14, '#EBA62F'), line('M-12-4q8-5 18-3', '#FCE6AE', 4)], {turn})

export const bottles = {
  /** A bottle for tablets. */
  bottle: (pack) => {
    const [width, top, lid] = pick(pack, [
      [184, 118, 124],
      [204, 138, 156],
      [170, 104, 136],
    ])
    const [fill, lidFill] = pick(pack, [
      [WHITE, pack.strong],
      [AMBER, WHITE],
      [pack.deep, GOLD],
      [WHITE, WHITE],
    ])
    // The neck is 20 narrower than the lid and is painted first, so lid and body cover its ends.
    // It takes the body's colour, except that a white body gets a shaded neck. Names that mention
    // soft capsules or gummies show softgels beside the bottle, other names tablets.
    return [
      rect(210 - lid / 2, top - 14, lid - 20, 16, fill === WHITE ? SHADE : fill),
      cap(200, top - 54, lid, 44, lidFill),
      body(pack, {width, top, shoulder: 36, fill}),
      /软胶囊|软糖/.test(pack.name)
        ? softgel(326, 336, -24) + softgel(290, 354, 6)
        : tablet(326, 332, 30) + tablet(296, 352, -20),
    ]
  },
  /** A bottle for liquids. */
  flask: (pack) => {
    const [width, top] = pick(pack, [
      [164, 124],
      [184, 136],
      [152, 116],
    ])
    const fill = pack.seed % 2 ? pack.strong : pack.deep
    return [
      rect(176, top - 34, 48, 38, fill),
      body(pack, {width, top, shoulder: 56, fill}),
      cap(200, top - 72, 72, 48, WHITE),
      faint(0.5, line(`M${218 - width / 2} ${top + 44}q4-24 28-28`, WHITE, 7)),
    ]
  },
  pump: (pack) => {
    const [width, top] = pick(pack, [
      [164, 128],
      [188, 148],
      [152, 122],
    ])
    return [
      edged(rect(192, top - 62, 16, 36, WHITE)),
      line(`M216 ${top - 66}h-58q-12 0-16 12`, pack.strong, 16),
      cap(200, top - 32, 64, 34, pack.strong),
      body(pack, {width, top, shoulder: 40, fill: WHITE}),
    ]
  },
  spray: (pack) => {
    const [width, top] = pick(pack, [
      [140, 120],
      [152, 132],
      [132, 112],
    ])
    // In the line's path, the second pair of numbers after an m is drawn as a stroke. That gives
    // three rays which fan out from x 236.
    return [
      edged(rect(180, top - 62, 40, 38, WHITE, 8)),
      circle(210, top - 48, 4, INK),
      line(`M236 ${top - 48}h56m-56-10 48-18m-48 38 48 18`, pack.strong, 4),
      rect(166, top - 28, 68, 30, pack.strong, 6),
      body(pack, {width, top, shoulder: 36, fill: pack.seed % 2 ? STEEL : WHITE}),
    ]
  },
  /** A glass jar for honey and pastes. */
  jar: (pack) => {
    const [width, top] = pick(pack, [
      [232, 136],
      [208, 116],
      [248, 152],
    ])
    // Keeps 26 free at either side of the glass, so width 232 gives x 110 and width 180. The
    // contents sit 8 inside the glass and start 16 below its top.
    const sticker: Area = [226 - width / 2, top + 44, width - 52, FLOOR - top - 68]
    return [
      shadow(pack, width),
      rect(224 - width / 2, top - 14, width - 48, 20, SHADE),
      edged(rect(200 - width / 2, top, width, FLOOR + 2 - top, '#F4F8F9', 40)),
      rect(
        208 - width / 2,
        top + 16,
        width - 16,
        FLOOR - 24 - top,
        pack.name.includes('蜜') ? '#EBA62F' : '#6E3420',
        34,
      ),
      cap(200, top - 46, width - 28, 38, pack.seed % 2 ? GOLD : pack.deep),
      rect(...sticker, '#FFF8E9', 12),
      plainLabel(pack, sticker, pack.deep),
    ]
  },
  /** A low and wide pot for creams. */
  pot: (pack) => [
    body(pack, {width: 250, top: 186, shoulder: 14, fill: WHITE}),
    rect(88, 176, 224, 12, GOLD),
    rect(72, 116, 256, 62, pack.strong, 16),
    faint(0.4, line('M96 134h70', WHITE, 7)),
  ],
  tin: (pack) => {
    const [width, top] = pick(pack, [
      [216, 104],
      [184, 84],
      [244, 140],
    ])
    const x = 200 - width / 2
    const metal = pack.seed % 2 ? GOLD : STEEL
    // The rim is painted later and is 31 high, so it overlaps the label's upper edge by 1 and no
    // gap shows.
    const wrap: Area = [x, top + 30, width, FLOOR - 42 - top]
    return [
      shadow(pack, width, FLOOR + 4),
      oval(200, FLOOR - 6, width / 2 + 3, 16, metal),
      rect(x - 3, FLOOR - 14, width + 6, 9, metal),
      label(pack, wrap),
      roundness(wrap),
      rect(x - 5, top, width + 10, 31, metal, 3),
      oval(200, top, width / 2 + 5, 18, metal),
      faint(0.55, oval(200, top, width / 2 - 8, 12, WHITE)),
    ]
  },
  /** The print runs along the tube, so the tube is drawn lying and then turned. */
  tube: (pack) => {
    // Half the thickness of the tube. At 58 the walls run straight from x -124 to 92 and then
    // narrow to 26 at x 124. The label covers just the straight part, and the cap is painted over
    // the narrow end.
    const half = pick(pack, [58, 66, 62, 56])
    const tube = [
      edged(
        path(`M-160 ${-half - 6}l36 6h216l32 ${half - 26}v52l-32 ${half - 26}h-216l-36 6z`, WHITE),
        rect(-172, -half - 7, 16, half * 2 + 14, SHADE, 3),
      ),
      label(pack, [-124, -half, 216, half * 2]),
      at(166, 0, [cap(0, 0, 70, 44, pack.strong)], {turn: 90}),
    ]
    return [shadow(pack, 250), at(202, 228, tube, {turn: pick(pack, [-22, 16, -10])})]
  },
} satisfies Record<string, Draw>
