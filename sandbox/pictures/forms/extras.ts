/*
 * Draws what has no ordinary package: a service, a gift card, a membership and a wrapped gift. The
 * entries paint a shadow, then the object, then its label on top. Both kinds of card share one
 * helper and differ in colours and face.
 */
import {GOLD, INK, STEEL, WHITE} from '../colours'
import {plainLabel} from '../labels'
import {at, circle, edged, faint, icon, line, rect} from '../shapes'
import {shadow, type Draw} from './parts'

/**
 * Both curves start and end at x, y, so the two loops meet in a knot there.
 */
const bow = (x: number, y: number, fill: string) => line(`M${x} ${y}c-70-6-50-76 0 0 50-76 70-6 0 0`, fill, 11)

/**
 * The face is drawn inside the front card's group, so its places count from that card's middle and
 * it turns along.
 */
const card = (fill: string, behind: string, face: string[]) =>
  at(200, 204, [rect(-146, -96, 292, 192, behind, 20)], {turn: 7}) +
  at(200, 212, [rect(-156, -100, 312, 200, fill, 20), ...face], {turn: -5})

export const extras = {
  service: (pack) => [
    shadow(pack, 230),
    rect(82, 66, 236, 276, pack.strong, 20),
    rect(96, 84, 208, 244, WHITE, 10),
    rect(156, 52, 88, 40, STEEL, 12),
    circle(200, 148, 44, pack.tint),
    icon('stethoscope', 200, 148, 60, pack.strong),
    plainLabel(pack, [98, 198, 204, 124], pack.deep),
  ],
  'gift-card': (pack) => [
    shadow(pack, 270),
    card('#D9484B', GOLD, [
      rect(88, -100, 20, 200, GOLD),
      bow(98, -24, GOLD),
      plainLabel(pack, [-142, -68, 190, 140], WHITE, 'start'),
    ]),
  ],
  membership: (pack) => [
    shadow(pack, 270),
    card(INK, GOLD, [
      faint(0.12, circle(82, 24, 66, GOLD)),
      icon('crown', 82, 22, 88, GOLD),
      plainLabel(pack, [-142, -68, 168, 140], GOLD, 'start'),
    ]),
  ],
  gift: (pack) => [
    shadow(pack, 250),
    bow(200, 124, GOLD),
    rect(80, 160, 240, 182, pack.strong, 8),
    rect(66, 124, 268, 48, pack.deep, 8),
    rect(184, 124, 32, 218, GOLD),
    edged(rect(104, 198, 192, 118, WHITE, 10)),
    plainLabel(pack, [104, 200, 192, 114], pack.deep),
  ],
} satisfies Record<string, Draw>
