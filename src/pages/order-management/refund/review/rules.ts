import {uniqBy} from 'es-toolkit/array/uniqBy'
import {pick} from 'es-toolkit/object/pick'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {CheckedPiece, Lot, ReviewedThing, ReviewInfo, Thing} from '@/api/order-management/goods'
import type {MessageId} from '@/locales/zh-cn'

export interface Goods {
  thing: Thing
  pieces: CheckedPiece[]
}

export function groupThings(things: Thing[]) {
  const goods = new Map<string | null | undefined, Goods>()
  for (const thing of things) {
    const piece = {lotIdModel: {}, traceCode: ''}
    const same = goods.get(thing.posCode)
    if (same) same.pieces.push(piece)
    else goods.set(thing.posCode, {thing, pieces: [piece]})
  }
  return [...goods.values()]
}

const goodsLike = ({posCode}: Thing, goods: Goods[]) => goods.find(({thing}) => thing.posCode === posCode)

/** The names of the goods of which there are more or fewer now. */
export function changedSince(old: Goods[], now: Goods[]) {
  const amountIn = (goods: Goods[], thing: Thing) => {
    const same = goodsLike(thing, goods)
    return [same?.pieces.length, same?.thing.dealQty]
  }
  return uniqBy([...old, ...now], ({thing}) => thing.posCode)
    .filter(({thing}) => !isEqual(amountIn(old, thing), amountIn(now, thing)))
    .map(({thing}) => thing.itemName ?? thing.thingName ?? '')
}

/** The goods as they are now, with the batches and codes that staff have entered before. */
export const keepEntered = (old: Goods[], now: Goods[]) =>
  now.map(({thing, pieces}) => ({
    thing,
    pieces: pieces.map((piece, index) => goodsLike(thing, old)?.pieces[index] ?? piece),
  }))

const bare = (text: string) => text.replace(/\s/g, '')

const TRACE_CODE = /^[689]\d{19}$/
const CHINESE = /[\u4E00-\u9FA5]/
const LINK = /https?:\/\//i

/** Goods with `whiteList` can have these in place of a trace code. */
const [ZEROS, NINES] = ['0'.repeat(20), '9'.repeat(20)]

export function isComplete({hasTraceCode, whiteList}: Thing, {lotIdModel, traceCode}: CheckedPiece) {
  if (!lotIdModel.id) return false
  if (!hasTraceCode) return true
  const code = bare(traceCode)
  if (!code) return !!whiteList
  return (!!whiteList || TRACE_CODE.test(code)) && !CHINESE.test(code) && !LINK.test(code)
}

interface Fault {
  text: MessageId
  /** The number of the piece, counted from 1 through all goods. */
  row: number
  /** The number of a later piece with the same code. */
  other?: number
}

export function findFault(goods: Goods[]): Fault | undefined {
  const rows = goods.flatMap(({thing, pieces}) =>
    pieces.map(({lotIdModel, traceCode}) => ({...thing, hasLot: !!lotIdModel.id, code: bare(traceCode)})),
  )
  for (const [index, {hasLot, hasTraceCode, whiteList, code}] of rows.entries()) {
    const row = index + 1
    if (!hasLot) return {text: 'orderManagement.review.fault.lot', row}
    if (!code) {
      if (hasTraceCode && !whiteList) return {text: 'orderManagement.review.fault.missing', row}
      continue
    }
    if (!whiteList && code.length !== 20) return {text: 'orderManagement.review.fault.length', row}
    if (!whiteList && !TRACE_CODE.test(code)) return {text: 'orderManagement.review.fault.form', row}
    if (CHINESE.test(code)) return {text: 'orderManagement.review.fault.chinese', row}
    if (LINK.test(code)) return {text: 'orderManagement.review.fault.link', row}
    const other = rows.findIndex(
      (later, at) => at > index && later.code === code && !(later.whiteList && [ZEROS, NINES].includes(code)),
    )
    if (other > 0) return {text: 'orderManagement.review.fault.twice', row, other: other + 1}
  }
  return undefined
}

/** The request has one record for each piece. */
export function reviewOf(info: ReviewInfo, goods: Goods[]) {
  const thingsToCharge = goods.flatMap(({thing, pieces}, id): ReviewedThing[] => {
    const shown: ReviewedThing = {
      ...pick(thing, ['itemName', 'skuOMSCode', 'skuPlatformCode', 'dealQty', 'thingName', 'upc', 'posCode', 'price']),
      ...pick(thing, ['imageUrl', 'yfyl', 'hasTraceCode', 'whiteList']),
      id,
      bizBarcode: thing.material?.bizBarcode,
      unitPrice: thing.originPrice?.value,
      allotOrderId: info.allotOrderId,
      detailInfo: pieces,
    }
    return pieces.map(({traceCode, ...piece}) => ({...shown, ...piece, ...codeOf(thing, bare(traceCode))}))
  })
  return {...info, thingsToCharge}
}

function codeOf({whiteList}: Thing, traceCode: string): Partial<ReviewedThing> {
  if (!whiteList || (traceCode && traceCode !== ZEROS && traceCode !== NINES)) return {traceCode}
  return {actualHasTraceCode: traceCode === ZEROS ? 0 : 9}
}

/** Marks the pieces whose codes the backend has refused. Each line of its message begins with such a code. */
export function markSold(goods: Goods[], message: string) {
  const sold = message.split(/\r?\n/).map((line) => bare(line.slice(0, Math.max(0, line.indexOf(':')))))
  const isSold = ({traceCode}: CheckedPiece) => !!bare(traceCode) && sold.includes(bare(traceCode))
  return goods.map(({thing, pieces}) => ({
    thing,
    pieces: pieces.map((piece) => ({...piece, isRepeatOrderTraceCode: isSold(piece)})),
  }))
}

/** The id of a batch whose number was typed. */
export const TYPED = 10_000

/**
 * A typed batch number takes precedence over the chosen batch. If there is no valid one, returns a text that says why.
 */
export function readLot(typed: string, chosen: Lot | undefined): Lot | MessageId {
  const lotId = bare(typed)
  if (!lotId) return chosen ?? 'orderManagement.review.lotMissing'
  return /^[A-Za-z0-9]+$/.test(typed) ? {id: TYPED, lotId, lotCount: 1} : 'orderManagement.review.lotInvalid'
}
