/*
 * Shows what is being shared and lets the person send it, fail, or step into the shoes of the one
 * who receives it. `linkIn` finds where the shared thing leads: a poster is scanned, a card's page
 * is translated into a route of the shop, and a web page has its own address. `question` and
 * `answer` both ask `linkIn`, so opening is offered only where it can work.
 */
import type {ShareContent} from '@/platform/social/types'
import type {Locale} from '@/services/intl/types'
import {scan} from '../pictures'
import type {OtherApp} from './types'

interface Texts {
  titles: Record<string, string | undefined>
  kinds: Record<NonNullable<ShareContent['shareType']>, string>
  send: string
  open: string
  fail: string
}

const texts: Record<Locale, Texts> = {
  'zh-CN': {
    titles: {wechat: '微信 · 发送给朋友', wechat_circle: '微信 · 发表到朋友圈', sina: '新浪微博 · 发微博'},
    kinds: {image: '', miniProgram: '小程序卡片', webpage: '网页链接'},
    send: '发送',
    open: '作为收到的人打开',
    fail: '发送失败',
  },
  'en-US': {
    titles: {wechat: 'WeChat · Send to a friend', wechat_circle: 'WeChat · Post to Moments', sina: 'Weibo · Post'},
    kinds: {image: '', miniProgram: 'Mini program card', webpage: 'Link'},
    send: 'Send',
    open: 'Open it as the one who gets it',
    fail: 'Let it fail',
  },
}

/**
 * Turns "package/pages/item-detail/index?shopId=3&shopItemId=8&from=a&tag=" into
 * "/items/3/8?from=a". The ids move into the path, and parameters without a value are dropped. An
 * unlisted page gives `undefined`, so the card can't be opened. A new kind of card needs a case
 * here.
 */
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

/** Plays an app through which something is shared, and the friend who then opens the card or scans the poster. */
export const share: OtherApp<ShareContent> = {
  question({payload, locale}) {
    const {channel, shareType = 'webpage', image, title, content} = payload
    const {titles, kinds, send, open, fail} = texts[locale]
    return {
      title: titles[channel] ?? channel,
      picture: image,
      text: [kinds[shareType], title, content].filter(Boolean).join('\n'),
      choices: [
        {value: 'send', label: send},
        ...(linkIn(payload) ? [{value: 'open', label: open}] : []),
        {value: 'fail', label: fail},
      ],
    }
  },
  answer({payload}, reply) {
    const link = linkIn(payload)
    // Without a link, a reply of "open" falls through and counts as failed.
    if (reply?.choice === 'open' && link) return {link}
    if (reply?.choice === 'send') return {result: {success: true}}
    return {error: reply ? 'failed' : 'cancelled'}
  },
}
