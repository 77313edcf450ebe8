/*
 * Builds the image sources of four PNG pictures in one folder of the static host.
 */
import {STATIC_HOST} from '@/constants/environments'

const pictureOf = (name: string) => ({uri: `${STATIC_HOST}/static-images/Ebao/${name}.png`})

export const pictures = {
  info: pictureOf('info-icon'),
  logo: pictureOf('medical-logo'),
  success: pictureOf('success-icon'),
  error: pictureOf('error-icon'),
}
