/*
 * Builds the sample delivery addresses and invoice titles of a user. Each address spreads in the
 * result of `at`, which finds a named house in the geocoding places and turns it into a list of
 * regions and a location. The house names used here must therefore exist there too. Both exports
 * are functions, so each call makes new records.
 */
import {places} from '@/platform/geocoding/places'
import type {User} from '../records/users'
import {mobiles} from './accounts'

function at(name: string) {
  // The first place that has a house of this name wins. An unknown name leaves `place` undefined,
  // and the next line throws.
  const place = places.find(({pois}) => pois.some((house) => house.name === name))!
  const {latitude, longitude} = place.pois.find((house) => house.name === name)!
  const {province, city, district, adCode} = place
  // The codes of the province and the city are cut from the district's, in the order of
  // `districtList`: 310115 gives 310000, 310100 and 310115.
  const codes = [`${adCode.slice(0, 2)}0000`, `${adCode.slice(0, 4)}00`, adCode]
  return {
    poi: name,
    districtList: [province, city, district].map((region, index) => ({
      id: Number(codes[index]),
      code: `CODE${codes[index]}`,
      name: region,
      level: index + 1,
    })),
    location: {lat: latitude, lon: longitude},
  }
}

/**
 * Fields written after the spread win over those from `at`, which is how the last address loses
 * its location.
 */
export const addresses = (): User['addresses'] => [
  {
    id: 501,
    receiverName: '林小满',
    receiverPhone: mobiles.shopper,
    ...at('望潮大厦'),
    detail: '18层前台',
    isDefault: false,
    type: 'O2O',
  },
  {
    id: 502,
    receiverName: '林小满',
    receiverPhone: mobiles.shopper,
    ...at('梧桐里小区'),
    detail: '3号楼602室',
    isDefault: true,
    type: 'O2O',
  },
  {
    id: 503,
    receiverName: '林知秋',
    receiverPhone: '19900003421',
    ...at('槐荫小区'),
    detail: '12号楼2单元501室',
    isDefault: false,
    type: 'O2O',
  },
  {
    id: 504,
    receiverName: '沈素云',
    receiverPhone: '19900007716',
    ...at('晴川公寓'),
    location: undefined, // This address was saved without a place on the map.
    detail: 'B座1107室',
    isDefault: false,
    type: 'O2O',
  },
]

export const invoiceTitles = (): User['invoiceTitles'] => [
  {id: 601, titleType: 'PERSONAL', title: '林小满', invoiceType: 'GENERAL', isDefault: true},
  {
    id: 602,
    titleType: 'COMPANY',
    company: '上海望潮文化传播有限公司',
    taxpayerCode: '91310115MA1K4X7Q2T',
    regAddress: '上海市浦东新区浦电路 57 号 18 层',
    regPhone: '021-50990012',
    invoiceType: 'GENERAL',
    isDefault: false,
  },
]
