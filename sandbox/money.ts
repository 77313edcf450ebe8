import {sum} from 'es-toolkit'

/** Records and rules count in whole fen, so that sums come out even. Only views and requests speak of yuan. */
export type Fen = number

export const toFen = (yuan: number): Fen => Math.round(yuan * 100)

export const toYuan = (amount: Fen) => amount / 100

/** With both decimals. */
export const priceText = (amount: Fen) => toYuan(amount).toFixed(2)

/** In proportion to the weights, none of which gets more than itself. Together the shares come out even. */
export function shareOut(amount: Fen, weights: Fen[]) {
  let rest = amount
  let restWeight = sum(weights)
  return weights.map((weight): Fen => {
    const share = restWeight && Math.floor((rest * weight) / restWeight)
    rest -= share
    restWeight -= weight
    return share
  })
}

export const percentOf = (amount: Fen, percent: number): Fen => Math.round((amount * percent) / 100)
