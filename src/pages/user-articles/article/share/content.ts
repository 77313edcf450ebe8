import {MINI_PROGRAM} from '@/constants/environments'
import type {ShareContent} from '@/platform/social/types'
import {pictureUrl, sharedPictureUrl} from '@/utils/picture-url'

interface Sharer {
  userId?: number | undefined
  distributorId?: number | undefined
}

export interface SharedArticle extends ReturnType<typeof linksTo> {
  title: string
  image: string
  /** Chooses the release of the mini program that opens the article. */
  miniprogramType: number
}

/**
 * The addresses of a shared article. They name the person who shares it, to credit them with purchases that start
 * there.
 */
export function linksTo(articleId: number | string, {userId, distributorId}: Sharer, site: string) {
  const sharer = `uid=${userId ?? ''}&did=${distributorId ?? ''}`
  return {
    url: `${site}/article-product/${articleId}?${sharer}`,
    wxPath: `package/pages/article-product/index?articleId=${articleId}&${sharer}`,
  }
}

/**
 * The content that another app gets. Friends on WeChat get a card of the mini program, everybody else one of the web
 * page.
 */
export function linkFor(channel: string, {title, image, url, wxPath, miniprogramType}: SharedArticle): ShareContent {
  const link = {channel, title, url, image: sharedPictureUrl({src: image, resize: {width: 400}})}
  if (channel === 'wechat') {
    return {...link, shareType: 'miniProgram', userName: MINI_PROGRAM, path: wxPath, miniprogramType}
  }
  return {
    ...link,
    content: '',
    shrinkImage: pictureUrl({src: image, width: 20, height: 20}),
    ...(channel === 'wechat_circle' && {shareType: 'webpage'}),
  }
}
