import {sumBy} from 'es-toolkit'
import type {CalculationRequest} from '@/api/trade/checkout'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {GiftCard} from '../records/trade'
import type {User} from '../records/users'
import {balanceOf, cardsOf, isUsable, pointsOf} from './balances'
import {leftOf, type CartEntry} from './cart'
import {hasFixedPrice, takesGiftCards} from './goods'
import {balanceOfSeller} from './selling'

export interface Deductions {
  beans: {usable: number; used: number; worth: Fen}
  /** Points count only in the points mall, and come from the seller's card. `worth` is what they take off the price. */
  points: {balance: number; needed: number; worth: Fen}
  cards: {card: GiftCard; amount: Fen}[]
  commission: {balance: Fen; used: Fen}
  /** The amount that has to be paid now, in money. */
  due: Fen
}

interface Bill {
  entries: CartEntry[]
  /** The price with freight and tax. For a presale, this is only the deposit or the balance. */
  payable: Fen
  isDeposit: boolean
  isPointsMall: boolean
}

export const BEANS_A_YUAN = 10
export const POINTS_A_YUAN = 10

/** Beans, points, gift cards and commission pay in this order, each for what the others have left. */
export function deductionsOf(
  data: Data,
  user: User,
  request: CalculationRequest,
  {entries, payable, isDeposit, isPointsMall}: Bill,
  now: number,
): Deductions {
  const isPlain = !isDeposit && !isPointsMall
  const wants = request.enablePointDeduction !== false
  const beans = beansFor(isPlain ? entries : [], payable, pointsOf(user, 'beans'), wants)
  // The points mall sells one item at a time, so there is only one seller.
  const points = pointsFor(
    isPointsMall ? entries : [],
    payable,
    pointsOf(user, 'points', entries.at(0)?.goods.shop.merchantId),
    wants,
  )
  let rest = payable - beans.worth - points.worth

  // Gift cards pay for freight and tax too, but not for memberships and other gift cards.
  const unpayable = sumBy(
    entries.filter(({goods}) => !takesGiftCards(goods.product)),
    leftOf,
  )
  const cards = cardsOf(data, user)
    .filter((card) => isPlain && isUsable(card, now) && isChosen(card, request))
    .map((card) => {
      const amount = Math.min(balanceOf(card), Math.max(0, rest - unpayable))
      rest -= amount
      return {card, amount}
    })
  const balance = balanceOfSeller(data, user)
  const commission = {balance, used: request.useCommission && !isDeposit ? Math.min(balance, rest) : 0}
  return {beans, points, cards, commission, due: rest - commission.used}
}

function beansFor(entries: CartEntry[], payable: Fen, balance: number, wants: boolean): Deductions['beans'] {
  const reducible = entries.filter(({goods}) => !hasFixedPrice(goods.product))
  const yuan = Math.min(
    Math.floor(balance / BEANS_A_YUAN),
    Math.floor(Math.min(payable, sumBy(reducible, leftOf)) / 100),
  )
  const usable = yuan * BEANS_A_YUAN
  return {usable, ...(wants ? {used: usable, worth: yuan * 100} : {used: 0, worth: 0})}
}

/** Some goods cost points. For others, points can pay a part of the price. */
function pointsFor(entries: CartEntry[], payable: Fen, balance: number, wants: boolean): Deductions['points'] {
  const needed = sumBy(entries, ({points}) => points)
  const isOptional = !needed && entries.some(({goods}) => goods.shopSku.pointPrice?.type === 'POINT_TURN_CASH')
  if (!isOptional || !wants) return {balance, needed, worth: 0}
  const yuan = Math.min(Math.floor(balance / POINTS_A_YUAN), Math.floor(payable / 100))
  return {balance, needed: yuan * POINTS_A_YUAN, worth: yuan * 100}
}

const isChosen = ({id}: GiftCard, {benefitParams = []}: CalculationRequest) =>
  benefitParams.some(({benefitId, benefitType}) => benefitType === 'SHOPPING_CARD' && Number(benefitId) === id)
