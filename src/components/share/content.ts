/*
 * Builds what is handed to a share channel from the share info and the chosen mode. A poster goes
 * out as an image with the QR code's address, and the other mode as a mini program card with a
 * page to open. Both start from the same channel, title and picture of width 400.
 */
import {MINI_PROGRAM} from '@/constants/environments'
import {lanmuLogo} from '@/constants/pictures'
import type {ShareContent} from '@/platform/social/types'
import {pictureUrl, sharedPictureUrl} from '@/utils/picture-url'
import type {ShareInfo} from './vocabulary'

/** "imageText" is a card that opens the mini program. */
export type ShareMode = 'poster' | 'imageText'

interface Options {
  mode: ShareMode
  posterUrl: string
  channel: string
  isProduction: boolean
}

const DEFAULT_PAGE = 'package/pages/distribution-apply/index'

export function contentOf(info: ShareInfo, {mode, posterUrl, channel, isProduction}: Options): ShareContent {
  const {title, content, image, qrUrl = '', url = '', wxPath} = info
  // `||` also catches an empty string, so the logo stands in for a poster that hasn't been drawn.
  const picture = (mode === 'poster' ? posterUrl : image) || lanmuLogo
  const shared = {
    channel,
    title,
    image: sharedPictureUrl({src: picture, resize: {width: 400}}),
  }
  // Weibo gets an empty address in both modes.
  const link = (address: string) => (channel === 'sina' ? '' : address)
  if (mode === 'poster') {
    return {
      ...shared,
      shareType: 'image',
      content: content ?? '',
      url: link(qrUrl),
      shrinkImage: pictureUrl({src: image, width: 20, height: 20}),
    }
  }
  return {
    ...shared,
    shareType: 'miniProgram',
    content,
    url: link(url),
    userName: MINI_PROGRAM,
    path: wxPath || DEFAULT_PAGE,
    miniprogramType: isProduction ? 0 : 2,
  }
}
