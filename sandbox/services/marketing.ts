import type {MarketingActivity} from '@/api/basic/marketing'
import type {HotWordQuery} from '@/api/item/search'
import type {PopUp} from '../records/marketing'
import {byId, page, type Call, type Service} from '../service'
import {DAY} from '../time'

const PAUSES: Record<PopUp['popTimes'], number> = {EVERY_TIMES: 0, ONCE_A_DAY: DAY, ONCE: Infinity}

/** A merchant without words of its own has the platform's. */
function findWords({data, body, merchantId}: Call<HotWordQuery>) {
  const wordsOf = (owner?: number) => data.hotWords.filter((word) => word.merchantId === owner)
  const own = body.ownerType === 'PLATFORM' ? [] : wordsOf(merchantId)
  const words = (own.length ? own : wordsOf()).map(({type, key}) => ({type, key}))
  return page(words, body)
}

export const marketing: Service = {
  'POST /api/item/search/hot-word': findWords,
  'GET /api/basic/play-up/get': ({data, query, account, now}): MarketingActivity[] =>
    data.popUps
      .filter(({site, merchantId}) => site === query.site && (!merchantId || merchantId === Number(query.merchantId)))
      .filter(({popTimes, shownAt}) => now - (shownAt?.[account.profile.id] ?? -Infinity) >= PAUSES[popTimes])
      .map(({id, popTimes, photoInfoPOS}) => ({id, popTimes, photoInfoPOS})),
  'GET /api/basic/play-up/count'({data, query, account, now}) {
    const popUp = byId(data.popUps, query.id)
    popUp.shownAt = {...popUp.shownAt, [account.profile.id]: now}
    return true
  },
}
