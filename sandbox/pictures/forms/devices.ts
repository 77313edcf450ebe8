/*
 * Draws health devices without their packaging. Each entry is a function that paints one device
 * from the pack's colours, wrapped by unpacked, which adds the shadow before it and a sign after
 * it. Devices with a screen call display, which splits the screen into rows and leaves the text to
 * printLine. The shapes don't depend on the seed, so two packs of one kind differ in colours and
 * sign but not in outline.
 */
import {INK, SHADE, STEEL, WHITE} from '../colours'
import {shelfSign} from '../labels'
import {printLine} from '../print'
import {at, circle, edged, faint, line, oval, path, rect, times, type Area} from '../shapes'
import {shadow, type Draw} from './parts'

/**
 * Returns a new Draw around the given one. The shadow goes first to lie underneath, at 290 instead
 * of the default height. An empty name is falsy, so the list then ends with an empty string and no
 * sign is drawn.
 */
const unpacked =
  (draw: Draw): Draw =>
  (pack) => [shadow(pack, 220, 290), ...draw(pack), pack.name && shelfSign(pack)]

/**
 * Paints a dark screen with one row of text for each reading. Without readings the map has nothing
 * to visit and the screen stays blank.
 */
function display([x, y, width, height]: Area, ...readings: string[]) {
  // The 12 is the margin, 6 above and 6 below. A screen 112 high with two readings gives rows of
  // (112 - 12) / 2 = 50, so at y 106 they start at 112 and 162.
  const row = (height - 12) / readings.length
  // The text keeps 8 free at either side of the screen. map supplies the index, which moves each
  // row down by one row height.
  const print = (text: string, index: number) =>
    printLine(text, [x + 8, y + 6 + index * row, width - 16, row], {fill: '#BFF5E8', font: 48})
  return rect(x, y, width, height, INK, 12) + readings.map(print).join('')
}

/**
 * Places are fixed on the 400 square, and the monitor's housing, for instance, ends at 84 + 206 =
 * 290, right where unpacked puts the shadow. Hoses come before the housing that hides their ends:
 * the monitor's stops at x 178, behind a housing that begins at 172. Moving a housing therefore
 * means checking the parts tucked behind it. The readings are constants and don't come from the
 * pack. The nebuliser's four slits stand 18 apart, at x 88, 106, 124 and 142.
 */
export const devices = {
  /** A blood pressure monitor. */
  monitor: unpacked(({strong, deep}) => [
    rect(44, 104, 124, 150, deep, 20),
    oval(106, 106, 60, 17, INK),
    rect(44, 164, 124, 34, strong),
    line('M96 254c0 44 52 34 82 8', STEEL, 8),
    edged(rect(172, 84, 180, 206, WHITE, 32)),
    display([194, 106, 136, 112], '118', '76'),
    rect(226, 238, 72, 32, strong, 16),
    circle(204, 254, 9, STEEL),
    circle(320, 254, 9, STEEL),
  ]),
  'glucose-meter': unpacked(({strong, deep}) => [
    edged(rect(152, 44, 24, 56, WHITE)),
    rect(158, 44, 12, 14, '#DB4A44'),
    rect(88, 84, 152, 206, strong, 52),
    display([110, 116, 108, 92], '5.6'),
    circle(164, 246, 19, WHITE),
    at(
      286,
      290,
      [
        edged(rect(-17, -170, 34, 170, WHITE, 15)),
        path('M-17-150l8-44h18l8 44z', deep),
        rect(-7, -110, 14, 36, strong, 7),
      ],
      {turn: 8},
    ),
  ]),
  thermometer: unpacked(({strong, deep}) => [
    path('M122 80l-48 16v56l48 16z', strong),
    rect(64, 100, 14, 48, deep, 5),
    rect(178, 176, 32, 40, strong, 12),
    edged(path('M116 68h148q52 0 52 56 0 40-30 56l18 86q4 24-22 24h-38q-20 0-24-20l-24-90h-80z', WHITE)),
    display([164, 92, 124, 64], '36.5°'),
    circle(252, 208, 13, strong),
    line('M248 246h24m-20 16h24', STEEL, 4),
  ]),
  oximeter: unpacked(({strong, deep}) => [
    at(
      200,
      188,
      [
        rect(-122, 8, 244, 82, deep, 40),
        oval(-108, 34, 14, 20, INK),
        edged(rect(-130, -88, 260, 122, WHITE, 54)),
        rect(-112, -74, 224, 94, strong, 44),
        display([-84, -62, 132, 70], '98%'),
        circle(78, -27, 15, WHITE),
      ],
      {turn: -8},
    ),
  ]),
  nebuliser: unpacked(({strong, tint}) => [
    line('M226 250c50 50 84 30 84-30', STEEL, 7),
    line('M96 150q0-34 30-34h46q30 0 30 34', strong, 14),
    edged(rect(52, 144, 194, 146, WHITE, 40)),
    line(
      times(4, (slit) => `M${88 + slit * 18} 188v58`),
      STEEL,
      7,
    ),
    circle(198, 217, 22, strong),
    rect(290, 166, 40, 60, strong, 12),
    edged(path('M310 70q18 0 44 72 4 30-44 30t-44-30q26-72 44-72z', WHITE)),
    circle(310, 140, 16, tint),
  ]),
  /** An oxygen concentrator. */
  concentrator: unpacked(({strong, deep}) => [
    circle(136, 282, 13, INK),
    circle(244, 282, 13, INK),
    edged(rect(104, 52, 172, 228, WHITE, 30)),
    rect(156, 66, 68, 12, STEEL, 6),
    display([126, 94, 128, 66], '93%'),
    circle(190, 190, 15, strong),
    line('M136 226h108m-108 16h108m-108 16h108', STEEL, 5),
    line('M300 160c0-70 50-50 44 30s-10 80-34 88', STEEL, 5),
    rect(277, 170, 46, 76, strong, 12),
    rect(277, 156, 46, 20, deep, 5),
  ]),
  /** A device that rinses teeth or the nose. */
  irrigator: unpacked(({strong, deep}) => [
    line('M200 108V62q0-18 18-22', STEEL, 10),
    line('M238 40h0m20 4h0m18 10h0', strong, 9),
    rect(182, 94, 36, 20, deep, 5),
    edged(path('M160 132q0-24 24-24h32q24 0 24 24l8 92h-96z', WHITE)),
    path('M152 222h96l3 50q0 18-18 18h-66q-18 0-18-18z', strong),
    faint(0.5, line('M168 238v34', WHITE, 7)),
    circle(200, 148, 15, strong),
    line('M200 180h0m0 18h0', STEEL, 8),
  ]),
  massager: unpacked(({strong, deep}) => [
    rect(100, 112, 60, 20, STEEL),
    circle(84, 122, 36, INK),
    path('M210 150h68l14 118q2 22-20 22h-26q-20 0-22-20z', INK),
    rect(140, 78, 190, 88, deep, 42),
    circle(250, 122, 30, strong),
    circle(250, 122, 14, WHITE),
    line('M238 216h32m-30 18h32m-30 18h32', STEEL, 3),
  ]),
  'knee-brace': unpacked(({strong}) => [
    path('M120 64h160q-22 110-18 224h-124q4-114-18-224z', '#465561'),
    oval(200, 64, 80, 14, INK),
    line('M132 100q68 18 136 0M142 260q58 14 116 0', strong, 13),
    oval(200, 186, 42, 48, strong),
    oval(200, 186, 22, 27, INK),
  ]),
  'back-belt': unpacked(({strong}) => [
    oval(200, 128, 150, 42, INK),
    path('M50 128q150 62 300 0v106q-150 96-300 0z', '#465561'),
    line('M104 160v86m192-86v86', STEEL, 8),
    line('M58 186q142 70 284 0', strong, 28),
    rect(160, 186, 80, 68, SHADE, 12),
    line('M180 208h40m-40 22h40', STEEL, 5),
  ]),
} satisfies Record<string, Draw>
