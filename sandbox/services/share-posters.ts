import {picture} from '../pictures'
import type {Call, Service} from '../service'

/** Some pages send a plain number, others a text with its currency. */
const priceOf = (sent = '') => sent.replace(/^\d/, '¥$&')

/** `qrUrl` is the picture of a code if `isSunCode` is set, otherwise the address that a code should open. */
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
  'GET /api/mirb/dis-item-share/generate': (call) =>
    // Commas join the addresses, and can also stand within one.
    (call.query.images || call.query.imageUrl).split(/,(?=http|\/)/).map((image) => draw(call, image)),
}
