import {picture} from '../pictures'

const opening = {status: 'OPEN', openTime: '08:00:00', closeTime: '21:30:00'}

/** Two stores that deliver to the neighbourhood, and one that sends parcels. */
export const shops = () =>
  [
    {
      id: 301,
      merchantId: 31,
      name: '松果湾药房（滨江路店）',
      shopType: 'O2O',
      distributeMode: ['RAPID', 'SELF'],
      detailAddress: '滨江路 88 号一层',
      mobile: '19900003001',
      geoLocation: {lat: 31.1991, lon: 121.4835},
    },
    {
      id: 302,
      merchantId: 31,
      name: '松果湾药房（梧桐里店）',
      shopType: 'O2O',
      distributeMode: ['CITY', 'SELF'],
      detailAddress: '梧桐里 16 号',
      mobile: '19900003002',
      geoLocation: {lat: 31.2107, lon: 121.4702},
    },
    {
      id: 303,
      merchantId: 32,
      name: '松果湾健康旗舰店',
      shopType: 'B2C',
      distributeMode: ['EXPRESS'],
      detailAddress: '云栖仓储园 3 号库',
      mobile: '19900003003',
      geoLocation: {lat: 31.1208, lon: 121.3866},
    },
  ].map((shop) => ({...shop, ...opening, logo: picture.shop(shop.id)}))
