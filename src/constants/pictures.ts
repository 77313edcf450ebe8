import {staticHost as host} from './static-host'

// Pictures that shares and messages name too, so they have addresses of their own.

export const lanmuLogo = `${host}/static-images/lanmulogo.png`
export const defaultAvtarUrl = `${host}/static-images/contact/defaultAvtar.jpg`
/** A free membership card. */
export const cardGift = `${host}/static-images/cardGift2.png`
/** What is shared of an item that has no picture. */
export const defaultItemImage = `${host}/static-images/item.png?x-oss-process=image/resize,m_pad,w_750,h_750,color_FFFFFF`
