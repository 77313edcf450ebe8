export const CHANNEL_TYPE = {
  h5: 'H5',
  wechat_applet: 'WECHAT_APPLET',
  alipay_applet: 'ALIPAY_APPLET',
  cloud_flash_applet: 'CLOUD_FLASH_PAYMENT_APPLET',
  app: 'APP',
} as const

export const DEVICE_TYPE = {h5: 'H5', ios: 'IOS', android: 'ANDROID', wechat: 'WECHAT'} as const

/** The kind of app in which an order was made. */
export const TOUCH_POINT_TYPE = {pc: 'PC', h5: 'H5', wxmp: 'WX-APP', android: 'Android', ios: 'IOS'} as const

export const ORDER_CHANNEL_B2C = 'B2C'
