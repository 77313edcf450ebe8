/*
 * Plays the pages of the shop's mini program that a link can open in WeChat. `question` unpacks
 * the link and picks a live room, a partner's service, a pharmacy's message or a plain screen. The
 * choices carry routes of the shop as their values, so `answer` can follow one without reading the
 * link again.
 */
import type {Question} from '@/platform/ask-person'
import type {Locale} from '@/services/intl/types'
import {search} from '../trade/search'
import {liveRoom} from '../views/live-room'
import type {AppCall, OtherApp} from './types'

/** The keys are the values of `thirdId`. */
const partners: Record<string, Record<Locale, string> | undefined> = {
  1: {'zh-CN': '特病专区', 'en-US': 'Special diseases'},
  2: {'zh-CN': '医保电子凭证', 'en-US': 'Insurance e-card'},
  3: {'zh-CN': '健康社区', 'en-US': 'Health community'},
  4: {'zh-CN': '健康档案', 'en-US': 'Health record'},
  5: {'zh-CN': '福利中心', 'en-US': 'Benefits'},
  8: {'zh-CN': '体态自测', 'en-US': 'Posture test'},
  9: {'zh-CN': '肠道自测', 'en-US': 'Bowel test'},
  12: {'zh-CN': '男性健康自测', 'en-US': "Men's health test"},
}

const partnerTexts: Record<Locale, {app: string; service: string; text: string}> = {
  'zh-CN': {app: '微信', service: '合作服务', text: '这是商城小程序里的合作服务，关闭即返回商城'},
  'en-US': {
    app: 'WeChat',
    service: 'Partner service',
    text: "A partner's service in the mall's mini program. Close it to come back",
  },
}

/**
 * A partner that isn't in the list still gets a screen, under the general name for a service.
 */
function partnerScreen(thirdId: string, locale: Locale): Question {
  const {app, service, text} = partnerTexts[locale]
  return {title: `${app} · ${partners[thirdId]?.[locale] ?? service}`, text, choices: []}
}

const miniProgram = (name: string, text: string, choices: Question['choices'] = []): Question => ({
  title: `微信 · ${name}`,
  text,
  choices,
})

function liveRoomScreen({data, now}: AppCall<unknown>, outNo?: string) {
  // `outNo` comes from the view that the app gets, not from the record, so the view is built for
  // each room until one fits.
  const room = Object.values(data.liveRooms).find((one) => liveRoom(one, now).outNo === outNo)
  if (!room) return miniProgram('直播', '没有找到这个直播间')
  // Any status other than these two counts as being live.
  const states: Record<string, string | undefined> = {
    WAITING: '直播还没有开始',
    COMPLETED: room.closeReplay ? '直播已经结束' : '正在播放回放',
  }
  // A room stores only ids of varieties. The search finds the goods of the public mall that belong
  // to them.
  const goods = search(data, {varietyIds: room.productIds}, 'public')
  return miniProgram(
    room.name,
    `${room.anchorName}，${states[liveRoom(room, now).status ?? ''] ?? '正在直播'}`,
    goods.map(({shop, shopItem, product}) => ({
      value: `/items/${shop.id}/${shopItem.id}`,
      label: `去看 ${product.name}`,
    })),
  )
}

/**
 * A missing query gives an empty object. If a name occurs twice, its last value wins.
 */
const parse = (query = ''): Record<string, string | undefined> => Object.fromEntries(new URLSearchParams(query))

/**
 * Plays WeChat. A link can open a page of the shop's mini program there, as those of `/api/distribute/shop/scheme` do.
 */
export const weixin: OtherApp<{url: string}> = {
  question(call) {
    // The link is nested: its `query` is itself a query, whose `route` may have one of its own.
    // Each level must be encoded inside the one above, because `split('?')[1]` drops whatever
    // follows a second bare question mark.
    const {path, query} = parse(call.payload.url.split('?')[1])
    const {roomId, thirdId = '', route = ''} = parse(query)
    switch (path) {
      case 'package/pages/live-list/index':
        return liveRoomScreen(call, roomId)
      case 'package/pages/integrate-third-home':
        return partnerScreen(thirdId, call.locale)
      case 'pages/webview': {
        const {phone = ''} = parse(route.split('?')[1])
        // Only the last four digits are shown. Without a phone number, the text has a gap instead
        // of failing.
        return miniProgram('岚穆驿站', `尾号 ${phone.slice(-4)} 的药品都已送达`)
      }
      default:
        return {title: '微信', text: '可以在这里使用微信支付', choices: []}
    }
  },
  // Only a value that begins with a slash is a route. Closing WeChat gives the result `null`,
  // which isn't an error.
  answer: (_, reply) => (reply?.choice.startsWith('/') ? {link: reply.choice} : {result: null}),
}
