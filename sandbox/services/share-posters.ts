import {picture} from '../pictures'
import type {Call, Service} from '../service'

/** Some pages send an amount, others write it out. */
const priceOf = (sent = '') => sent.replace(/^\d/, '¥$&')

/** A code that is a picture already stays one. */
const codeOf = ({qrUrl, isSunCode, hideQrUrl}: Record<string, string>) =>
  !qrUrl || hideQrUrl ? undefined : isSunCode === 'true' ? qrUrl : picture.qrCode(qrUrl)

const draw = ({query}: Call<unknown>, subject = query.imageUrl) =>
  picture.sharePoster({
    title: query.itemName ?? query.shopName ?? '',
    text: query.shopContent,
    price: priceOf(query.price),
    oldPrice: priceOf(query.originalPrc ?? query.deletePrice),
    subject,
    code: codeOf(query),
  })

const drawOne = (call: Call<unknown>) => ({url: draw(call)})

export const sharePosters: Service = {
  'GET /api/mirb/item-share/generate': drawOne,
  'GET /api/mirb/dis-shop-share/generate': drawOne,
  'GET /api/mirb/dis-person-share/generate': drawOne,
  /** One for each picture. */
  'GET /api/mirb/dis-item-share/generate': (call) =>
    // Their addresses can hold commas too.
    (call.query.images || call.query.imageUrl).split(/,(?=http|\/)/).map((image) => draw(call, image)),
}
