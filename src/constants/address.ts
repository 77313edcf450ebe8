// The shopper's place until the app knows a better one: Huangpu in Shanghai.

export const DEFAULT_LOCATION = {longitude: 121.479216, latitude: 31.195861}

export const DEFAULT_ADDRESS_COMPONENT = {adcode: '310101', province: '上海市', city: '上海市', district: '黄浦区'}

export const DEFAULT_DISTRICTS = ['310000', '310100', '310101', '310101020000']

export const DEFAULT_ADDRESS = {
  provinceId: 310000,
  cityId: 310100,
  regionId: 310101,
  streetId: 310101020000,
  provinceCode: 'CODE310000',
  cityCode: 'CODE310100',
  regionCode: 'CODE310101',
  streetCode: 'CODE310101020000',
  province: '上海市',
  city: '上海市',
  region: '黄浦区',
  street: '五里桥街道',
}

/** The region that the shopper last chose in the address form. */
export const ADDRESS_STORAGE_KEY = 'addressObj'

export const ADDRESS_TYPE_OPTIONS = {O2O: 'o2o', BBC: 'bbc'} as const
