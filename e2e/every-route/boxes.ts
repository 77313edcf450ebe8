// The machine may have no Chinese font, and then its browser draws Chinese texts much narrower than a phone does. So the
// checks draw each Chinese character as a box of the right width. The font `boxes.ttf` holds nothing but this box.
import {readFileSync} from 'node:fs'
import path from 'node:path'
import type {Page} from '@playwright/test'

const box = readFileSync(path.join(__dirname, 'boxes.ttf'), 'base64')

export const drawBoxes = (page: Page) =>
  page.addInitScript((font) => {
    // `kit/text` names this font for characters that the system's own font lacks.
    const face = new FontFace('Noto Sans CJK SC', `url(data:font/ttf;base64,${font})`, {
      unicodeRange: 'U+2E80-9FFF, U+FF00-FFEF',
    })
    document.fonts.add(face)
    void face.load()
  }, box)
