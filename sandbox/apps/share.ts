import type {ShareContent} from '@/platform/social/types'
import {scan} from '../pictures'
import type {OtherApp} from './types'

const titles: Record<string, string | undefined> = {
  wechat: '微信 · 发送给朋友',
  wechat_circle: '微信 · 发表到朋友圈',
  sina: '新浪微博 · 发微博',
}

/** The app's address for a page of the mini program. */
function addressOf(page = '') {
  const [path, search] = page.split('?')
  const {shopId, shopItemId, articleId, ...query} = Object.fromEntries(new URLSearchParams(search))
  const given = new URLSearchParams(Object.entries(query).filter(([, value]) => value))
  switch (path) {
    case 'pages/activity/index':
      return `/activity?${given}`
    case 'package/pages/item-detail/index':
      return `/items/${shopId}/${shopItemId}?${given}`
    case 'package/pages/article-product/index':
      return `/article-product/${articleId}?${given}`
    case 'package/pages/distribution-apply/index':
      return `/distribution/apply?${given}`
  }
}

function linkIn({shareType, path, image, url}: ShareContent) {
  if (shareType === 'image') return scan(image)
  return shareType === 'miniProgram' ? addressOf(path) : url
}

const kinds = {image: '', miniProgram: '小程序卡片', webpage: '网页链接'}

/** Passes on what it is given. Its receiver presses the card, or scans the poster. */
export const share: OtherApp<ShareContent> = {
  question({payload}) {
    const {channel, shareType = 'webpage', image, title, content} = payload
    return {
      title: titles[channel] ?? channel,
      picture: image,
      text: [kinds[shareType], title, content].filter(Boolean).join('\n'),
      choices: [
        {value: 'send', label: '发送'},
        ...(linkIn(payload) ? [{value: 'open', label: '作为收到的人打开'}] : []),
        {value: 'fail', label: '发送失败'},
      ],
    }
  },
  answer({payload}, reply) {
    const link = linkIn(payload)
    if (reply?.choice === 'open' && link) return {link}
    if (reply?.choice === 'send') return {result: {success: true}}
    return {error: reply ? 'failed' : 'cancelled'}
  },
}
