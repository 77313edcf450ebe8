// Saves where the texts of each page stand in the browser. The phone's pages are compared with that (see
// phone/places.ts).
import {mkdirSync, writeFileSync} from 'node:fs'
import path from 'node:path'
import type {Page} from '@playwright/test'

export const PLACES = 'dist/places'

export interface Place {
  text: string
  x: number
  y: number
  width: number
  height: number
}

/** This function runs in the browser, so it can't use anything outside itself. */
function readPlaces() {
  const TEXT = '[class*="css-text"], [dir="auto"]'
  return [...document.querySelectorAll(TEXT)]
    .filter((element) => !element.parentElement!.closest(TEXT) && !element.matches('input, textarea'))
    .filter((element) => element.checkVisibility({visibilityProperty: true, opacityProperty: true}))
    .map((element) => {
      const {x, y, width, height} = element.getBoundingClientRect()
      return {text: element.textContent!, x, y, width, height}
    })
}

export async function savePlaces(page: Page, name: string) {
  const places: Place[] = await page.evaluate(readPlaces)
  mkdirSync(PLACES, {recursive: true})
  writeFileSync(path.join(PLACES, `${name}.json`), JSON.stringify(places))
}
