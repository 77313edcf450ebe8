/*
 * Asks the backend to draw the poster for each kind of share. An entry takes what it needs from
 * the same share info, renames the fields for its endpoint and returns the endpoint's promise,
 * which can resolve to null. Errors aren't caught here, so they reach the caller.
 */
import {
  getShareDisPersonImage,
  getShareDisShopImage,
  getShareItemImage,
  getShareItemImageMini,
} from '@/api/share-posters'
import type {SharePoster} from '@/api/share-posters'
import {lanmuLogo} from '@/constants/pictures'
import {withHttps} from '@/platform/own-endpoints'
import {pictureUrl, sharedPictureUrl} from '@/utils/picture-url'
import {CURRENCY, formatPrice} from '@/utils/price'
import type {ShareInfo, ShareKind} from './vocabulary'

/**
 * A missing or empty image is returned as it is, without building an address. The callers turn
 * undefined into an empty string.
 */
const pictureOf = (image: string | undefined, width: number) =>
  image && sharedPictureUrl({src: image, resize: {width}, format: 'jpg', imageslim: true})

/** The backend prints this text as it is, after the currency. */
const amountOf = (price: ShareInfo['price']) =>
  price === undefined ? undefined : formatPrice({price, isPrefix: false})

type PosterService = (info: ShareInfo) => Promise<SharePoster | null>

/** The endpoints expect some fields to be missing instead of empty. */
export const SERVICE_MAP: Record<ShareKind, PosterService> = {
  // Spreading a falsy value adds no key, which is how the optional fields stay out. A
  // `deletePrice` of the number 0 is left out too, while a `price` of 0 is sent, since `amountOf`
  // leaves out only undefined.
  origin: ({price, image, title, qrUrl, currency, isSunCode, deletePrice}) =>
    getShareItemImage({
      price: amountOf(price),
      imageUrl: pictureOf(image, 350) ?? '',
      itemName: title,
      qrUrl,
      currency,
      ...(isSunCode && {isSunCode}),
      ...(deletePrice && {deletePrice: amountOf(deletePrice)}),
    }),

  // The currency falls back to the default here, also when it is empty, and `images` is a list
  // even if there are none.
  item: ({price, image, title, qrUrl, currency, images = [], isSunCode, originalPrc, hideQrUrl}) =>
    getShareItemImageMini({
      price: amountOf(price),
      imageUrl: pictureOf(image, 350) ?? '',
      itemName: title,
      qrUrl,
      currency: currency || CURRENCY,
      images,
      isSunCode,
      ...(originalPrc && {originalPrc: amountOf(originalPrc)}),
      ...(hideQrUrl && {hideQrUrl}),
    }),

  // Both prices go out as they came, without `amountOf`. The flags become real booleans, so a
  // missing one is sent as false.
  shop: ({image, price, originalPrc, title, shareBrowserUrl, content, qrUrl, isSunCode, isPerson, from}) =>
    getShareDisShopImage({
      imageUrl: pictureOf(image || lanmuLogo, 400) ?? '',
      price,
      originalPrc,
      shopName: title,
      shareBrowserUrl,
      shopContent: content,
      qrUrl,
      isSunCode: !!isSunCode,
      isPerson: !!isPerson,
      from,
    }),

  // Has no logo to fall back on, and sets `isSunCode` whatever the share info says.
  person: ({image, title, content, qrUrl}) =>
    getShareDisPersonImage({
      imageUrl: pictureUrl({src: withHttps(image), width: 350, mode: 'pad', color: 'FFFFFF'}),
      shopName: title,
      shopContent: content,
      qrUrl,
      isSunCode: true,
    }),
}
