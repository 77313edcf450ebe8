/*
 * Supplies the search words and the pop-ups, both for the mall as a whole and for single
 * merchants. An entry without a `merchantId` belongs to no particular merchant.
 */
import type {PopUp, SearchWord} from '../records/marketing'
import {popUpPicture} from './pages/parts'

/** The first word is the one in the empty search field. */
const words = (keys: string, merchantId?: number) =>
  keys.split(' ').map((key, index): SearchWord => ({type: index ? 'HOT_WORD' : 'PREPOSITION', key, merchantId}))

/**
 * Each call of `words` starts its own list, so there are three `PREPOSITION` words here, one for
 * each scope. The same word may occur in several lists.
 */
export const hotWords = () => [
  ...words('维生素C 血压计 滴眼液 益生菌 退烧药 钙片 鱼油 护手霜 枸杞'),
  ...words('退烧药 布洛芬 感冒 口罩 血压计 滴眼液 益生菌', 31),
  ...words('感冒 口罩 退烧药 维生素C 血压计', 32),
]

export const popUps = (): PopUp[] => [
  {
    id: 751,
    site: 'HOME_PAGE',
    popTimes: 'ONCE_A_DAY',
    photoInfoPOS: [
      popUpPicture(['teal', '换季安心购 家庭常备好物，低至六折 立即抢购', 501, 1205, 305], '/season'),
      popUpPicture(['blue', '药师小课堂 家里的药，怎么放才安心 去看看', 502, 1107, 1002], '/health'),
    ],
  },
  {
    id: 752,
    site: 'MERCHANT_HOME_PAGE',
    merchantId: 31,
    popTimes: 'ONCE',
    photoInfoPOS: [
      popUpPicture(['orange', '温补好时节 头茬枸杞两人团，七折开团 去拼团', 601, 604, 602], '/items/301/10601'),
    ],
  },
]
