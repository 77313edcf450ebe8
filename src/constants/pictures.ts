import {STATIC_HOST} from './environments'

// Shares and messages refer to these pictures too, so the pictures have addresses of their own.

export const lanmuLogo = `${STATIC_HOST}/static-images/lanmulogo.png`
export const defaultAvatarUrl = `${STATIC_HOST}/static-images/contact/defaultAvtar.jpg`
/** The picture for a free membership card. */
export const cardGift = `${STATIC_HOST}/static-images/cardGift2.png`
export const defaultItemImage = `${STATIC_HOST}/static-images/item.png?x-oss-process=image/resize,m_pad,w_750,h_750,color_FFFFFF`
