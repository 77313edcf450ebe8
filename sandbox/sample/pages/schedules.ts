import {picture} from '../../pictures'
import type {LaunchSchedule, Recommendation} from '../../records/design'
import {banner, toCategory, type Motif} from './parts'

const slide = (motif: Motif, linkUrl: string) => ({imageUrl: banner(375, 140, motif).src, linkUrl})

const news = (content: string, linkUrl: string) => ({
  content,
  linkUrl,
  iconUrl: picture.entrance('megaphone', 'teal'),
  iconImgWidth: 20,
  iconImgHeight: 20,
  iconImgMarginLeft: 12,
  iconImgMarginRight: 8,
})

export const launchSchedules = (): LaunchSchedule[] => [
  {
    id: 701,
    imageList: [
      slide(['teal', '急用药，送上门 附近门店发货，最快一小时 马上选药', 305, 1205, 703], toCategory(1)),
      slide(['rose', '皮肤护理节 跨店满99减10 去凑单', 901, 303, 305], toCategory(3)),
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
]

export const recommendations = (): Recommendation[] => [
  {id: 601, productIds: [501, 507, 901, 1407, 701, 304, 604, 1002, 1203, 407]},
]
