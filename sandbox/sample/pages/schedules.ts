/*
 * Supplies contents that widgets refer to by id: announcement(703) in market.ts names the last
 * schedule, and idsStr '601' in topics.ts names the recommendation. An id changed here must be
 * changed there too.
 */
import type {LaunchSchedule, Recommendation} from '../../records/design'
import {banner, news, toCategory, type Motif} from './parts'

/**
 * Unlike slide in parts.ts, this keeps only the picture's src and puts the link beside it.
 */
const slide = (motif: Motif, linkUrl: string) => ({imageUrl: banner(375, 140, motif).src, linkUrl})

export const launchSchedules = (): LaunchSchedule[] => [
  {
    id: 701,
    imageList: [
      slide(['teal', '急用药到家 最快一小时送达 马上选药', 102, 305], toCategory(1)),
      slide(['rose', '皮肤护理节 跨店满99减10 去凑单', 304, 305], toCategory(3)),
    ],
  },
  {
    id: 702,
    newsList: [
      news('门店订单满49元免配送费', '/stores'),
      news('换季常备好物低至六折', '/season'),
      news('药师教你在家测血压', '/health'),
    ],
  },
  {
    id: 703,
    newsList: [news('满20元起送，满49元免配送费', '/stores'), news('母婴护理两件8.5折', toCategory(9))],
  },
]

export const recommendations = (): Recommendation[] => [
  {id: 601, productIds: [501, 507, 901, 1407, 701, 304, 604, 1002, 1203, 407]},
]
