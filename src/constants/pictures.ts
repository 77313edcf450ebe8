// Pictures that shares and messages name too, so they have addresses of their own. The host is a setting of the build;
// an empty one means the server that sent the page.
const host = process.env.EXPO_PUBLIC_IMAGE_HOST ?? 'https://images.example.com'

export const lanmuLogo = `${host}/static-images/lanmulogo.png`
export const defaultAvtarUrl = `${host}/static-images/contact/defaultAvtar.jpg`
/** A free membership card. */
export const cardGift = `${host}/static-images/cardGift2.png`
