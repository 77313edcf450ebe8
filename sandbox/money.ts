import {sum} from 'es-toolkit'

/** Amounts are stored and worked out in whole fen, so that sums are exact. Only requests and answers use yuan. */
export type Fen = number

export const toFen = (yuan: number): Fen => Math.round(yuan * 100)

export const toYuan = (amount: Fen) => amount / 100

export const priceText = (amount: Fen) => toYuan(amount).toFixed(2)

/**
 * Splits an amount in proportion to the weights. The shares add up to it exactly. None exceeds its weight, unless the
 * amount exceeds the sum of the weights.
 */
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
