import {contentOf} from '@/components/share/content'
import type {ShareInfo} from '@/components/share/vocabulary'
import {lanmuLogo} from '@/constants/pictures'
import type {ShareContent} from '@/platform/social/types'
import {cdnPath, formatImgOssPath, huaweiObsPictureFormate} from '@/utils/picture-url'

interface Sharer {
  userId?: number | undefined
  distributorId?: number | undefined
}

/** Where a shared article opens. What is bought from there is credited to who has shared it. */
export function linksTo(articleId: number | string, {userId, distributorId}: Sharer, site: string) {
  const sharer = `uid=${userId ?? ''}&did=${distributorId ?? ''}`
  return {
    url: `${site}/article-product/${articleId}?${sharer}`,
    wxPath: `package/pages/article-product/index?articleId=${articleId}&${sharer}`,
  }
}

/** What another app is handed: for WeChat's friends a card of the mini program, else one of the web page. */
export function linkFor(channel: string, info: ShareInfo, isProduction: boolean): ShareContent {
  if (channel === 'wechat') return contentOf(info, {mode: 'imageText', posterUrl: '', channel, isProduction})
  const {title, content = '', url = ''} = info
  const image = formatImgOssPath(info.image || lanmuLogo)
  return {
    channel,
    title,
    content,
    url,
    image: huaweiObsPictureFormate({src: image, resize: {width: 400}}),
    shrinkImage: cdnPath({src: image, width: 20, height: 20}),
    ...(channel === 'wechat_circle' && {shareType: 'webpage'}),
  }
}
