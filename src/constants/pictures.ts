import {STATIC_HOST} from './environments'

// Pictures that shares and messages name too, so they have addresses of their own.

export const lanmuLogo = `${STATIC_HOST}/static-images/lanmulogo.png`
export const defaultAvtarUrl = `${STATIC_HOST}/static-images/contact/defaultAvtar.jpg`
/** A free membership card. */
export const cardGift = `${STATIC_HOST}/static-images/cardGift2.png`
/** What is shared of an item that has no picture. */
export const defaultItemImage = `${STATIC_HOST}/static-images/item.png?x-oss-process=image/resize,m_pad,w_750,h_750,color_FFFFFF`
