import {paletteOf, WHITE} from './colours'
import {forms, type Form} from './forms'
import type {Pack} from './labels'
import {circle, faint, rect, type Drawing} from './shapes'

export interface PicturedProduct {
  form: Form
  /** The id decides the pack's colours, proportions and design. */
  id: number
  name: string
  /** The text on the pack: "0.3g×24粒". */
  size: string
}

export function productPicture(product: PicturedProduct): Drawing {
  const ground = rect(0, 0, 400, 400, packOf(product).tint) + faint(0.45, circle(200, 200, 172, WHITE))
  return {width: 400, height: 400, content: ground + cutOut(product)}
}

/** The product without a background, on a square of 400. */
export const cutOut = (product: PicturedProduct) => forms[product.form](packOf(product)).join('')

function packOf({id, name, size}: PicturedProduct): Pack {
  // The hundreds count too. Otherwise the first products of all categories would look alike.
  const seed = id + Math.floor(id / 100)
  return {...paletteOf(seed), name, size, seed}
}
