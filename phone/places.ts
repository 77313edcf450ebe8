// Compares the places of a page's texts with those in the browser, which e2e/every-route has saved.
import {existsSync, readFileSync} from 'node:fs'
import path from 'node:path'
import {PLACES} from '../e2e/every-route/places'
import type {Place} from '../e2e/every-route/places'
import {isUpToDate} from './build'
import type {Seen} from './engine/types'
import {isText, listShown, scrollsSideways, textOf} from './screen'
import type {Shown} from './screen'

/** Two places may differ by this many points. The width of letters is only estimated, so lines may break elsewhere. */
const LEEWAY = 24
const isOther = (one: number, other: number) =>
  Math.abs(one - other) > LEEWAY && Math.max(one, other) > 1.4 * Math.min(one, other)

/** Whether two texts share neither their left edge nor their middle nor their right edge. */
const isElsewhere = (one: Place, other: Place) =>
  [0, 0.5, 1].every((part) => Math.abs(one.x + part * one.width - other.x - part * other.width) > LEEWAY)

function compare(place: Place, other: Place) {
  const say = (ours: number, what: string, theirs: number) => `${Math.round(ours)} ${what}, not ${Math.round(theirs)}`
  if (isOther(place.height, other.height)) return say(place.height, 'high', other.height)
  if (isOther(place.width, other.width)) return say(place.width, 'wide', other.width)
  if (isElsewhere(place, other)) return say(place.x, 'from the left', other.x)
  return undefined
}

/** Clocks and carousels show something else a moment later, so they aren't compared. */
const isSteady = ({node, around}: Shown) => !/^[\d:]+$/.test(textOf(node)) && !around.some(scrollsSideways)

/** The screen must be as wide as the browser's was, and in the same language. */
export function findMoved(tree: Seen[], name: string) {
  const file = path.join(PLACES, `${name}.json`)
  if (!existsSync(file) || !isUpToDate(file)) return []
  const isThere = ({text, width}: Place) => text.trim() && width
  const browser = (JSON.parse(readFileSync(file, 'utf8')) as Place[]).filter(isThere)
  const phone = [...listShown(tree)]
    .filter((one) => isText(one.node) && isSteady(one))
    .map(({node}) => ({text: textOf(node), ...node.box}))
    .filter(isThere)
  return phone.flatMap((place) => {
    const same = (places: Place[]) => places.filter(({text}) => text === place.text)
    const [ours, theirs] = [same(phone), same(browser)]
    if (!theirs.length || ours.length !== theirs.length) return []
    // If a text is on the page several times, any of them may match: in the browser, a page's bars come before its
    // content.
    const differences = theirs.map((other) => compare(place, other))
    return differences.every(Boolean) ? [`"${place.text}" stands elsewhere than in the browser: ${differences[0]}`] : []
  })
}
