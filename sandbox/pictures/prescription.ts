/*
 * Draws a prescription as a form with a signature and a seal, and keeps the sheets that such
 * pictures are made from. `secretNameOf` stores a sheet under a keyed hash, and `findSheet` gets
 * it back when the address is opened, so an address works only after it was made in the same
 * process. `prescription` then places everything at fixed heights on the page.
 */
import {createHmac, randomBytes} from 'node:crypto'
import {INK, STEEL, WHITE} from './colours'
import {printLine} from './print'
import {at, edged, element, faint, line, path, rect, type Drawing} from './shapes'

export interface Prescription {
  hospital: string
  number: string
  date: string
  patient: string
  /** Sex and age: "女 34岁". */
  person: string
  department: string
  diagnosis: string
  medicines: {name: string; usage: string}[]
  doctor: string
}

/**
 * A restart makes a new secret and empties the map, so older addresses no longer find a sheet.
 */
const secret = randomBytes(32)
const sheets = new Map<string, Prescription>()

/**
 * Returns a name for the picture's address. Nobody can guess it, because the picture opens without a login: Android's
 * picture loader doesn't have the app's cookies.
 */
export function secretNameOf(sheet: Prescription) {
  // The same sheet gets the same name within a process, as long as its keys are in the same order.
  const name = createHmac('sha256', secret).update(JSON.stringify(sheet)).digest('base64url')
  sheets.set(name, sheet)
  return name
}

export const findSheet = (name: string) => sheets.get(name)

const [WIDTH, HEIGHT, MARGIN] = [750, 1060, 56]
const RED = '#CE3B33'
const PEN = '#27468C'

/**
 * `y` is the upper edge of the line's box, not the baseline. Text that is wider than `width` gets
 * smaller instead of wrapping.
 */
const say = (text: string, x: number, y: number, width: number, {font = 24, fill = INK} = {}) =>
  printLine(text, [x, y, width, font * 1.4], {fill, font, align: 'start'})

const rule = (y: number) => line(`M${MARGIN} ${y}H${WIDTH - MARGIN}`, STEEL, 2)

const STAR = 'M0-30L7-10H28L11 3L18 24L0 11L-18 24L-11 3L-28-10H-7z'

/**
 * Each letter is drawn at the top of the ring and then turned around the centre. Four letters are
 * 57.5 degrees apart, from -86.25 to 86.25, and the lower part stays free.
 */
const seal = (name: string) => [
  element('circle', {r: 86, fill: 'none', stroke: RED, 'stroke-width': 5}),
  path(STAR, RED),
  ...[...name].map((letter, index) =>
    at(0, 0, [printLine(letter, [-13, -78, 26, 26], {fill: RED, font: 24})], {
      turn: (index - (name.length - 1) / 2) * (230 / name.length),
    }),
  ),
  printLine('处方专用章', [-50, 40, 100, 24], {fill: RED, font: 18}),
]

const signature = (name: string) =>
  element(
    'g',
    {'font-style': 'italic', transform: 'skewX(-14) rotate(-5)'},
    say(name, 0, -24, 150, {font: 40, fill: PEN}),
  ) + line('M-6 30q60-22 150-16', PEN, 3)

/**
 * Each medicine takes 92, starting at 484, so four fit above the rule at 880.
 */
export function prescription(given: Prescription): Drawing {
  const {hospital, number, date, patient, person, department, diagnosis, medicines, doctor} = given
  const half = WIDTH / 2
  // The seal comes last and is slightly transparent, so that it lies over the print like a stamp.
  const content = [
    rect(0, 0, WIDTH, HEIGHT, WHITE),
    edged(rect(24, 24, WIDTH - 48, HEIGHT - 48, WHITE, 4)),
    printLine(hospital, [MARGIN, 60, WIDTH - 2 * MARGIN, 44], {fill: INK, font: 34}),
    printLine('处 方 笺', [MARGIN, 112, WIDTH - 2 * MARGIN, 40], {fill: INK, font: 28}),
    say(`处方号：${number}`, MARGIN, 180, 400, {font: 20}),
    say(`日期：${date}`, 500, 180, 200, {font: 20}),
    rule(222),
    say(`姓名：${patient}`, MARGIN, 240, 300),
    say(person, half, 240, 300),
    say(`科别：${department}`, MARGIN, 288, 300),
    say(`临床诊断：${diagnosis}`, MARGIN, 336, WIDTH - 2 * MARGIN),
    rule(388),
    say('Rp.', MARGIN, 408, 100, {font: 40}),
    ...medicines.flatMap(({name, usage}, index) => [
      say(`${index + 1}. ${name}`, MARGIN + 24, 484 + index * 92, WIDTH - 2 * MARGIN - 24),
      say(usage, MARGIN + 56, 522 + index * 92, WIDTH - 2 * MARGIN - 56, {font: 20, fill: '#5D6B73'}),
    ]),
    rule(880),
    say('医师：', MARGIN, 908, 100),
    at(MARGIN + 84, 922, [signature(doctor)]),
    say('处方当日有效，以药师审核为准', MARGIN, 970, 400, {font: 18, fill: '#5D6B73'}),
    faint(0.85, at(WIDTH - 170, 880, seal(hospital), {turn: -8})),
  ].join('')
  return {width: WIDTH, height: HEIGHT, content}
}
