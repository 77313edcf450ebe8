import {system} from '@/platform/system'

// Sizes of the screen as they were when the app started. What must follow a turned or unfolded phone reads the window.
export const {width: deviceWidth, height: deviceHeight} = system.getWindowSize()

/** Kept free at the top and bottom of a page. */
export const SafeTopInset = system.statusBarHeight
export const SafeBottomInset = 0

/** Asks for consent again on every new version. */
export const forceShowPrivacy = true
export const forceShowGuide = false

export const PRICE_DECIMAL_PLACES = 2
/** Of goods sold by weight. */
export const WEIGHT_DECIMAL_PLACES = 3

export const UPLOAD_URL = '/api/mirb/files/upload'
/** In megabytes. */
export const UPLOAD_LIMIT_SIZE = 5

export const FORMAT = {
  sDateMD: 'MM/dd',
  sDate: 'yyyy/MM/dd',
  dDate: 'yyyy-MM-dd',
  tDate: 'yyyy.MM.dd',
  hDate: 'yyyy-MM-dd HH',
  mDate: 'yyyy-MM-dd HH:mm',
  cnDate: 'yyyy年MM月dd日',
  cnTime: 'yyyy年MM月dd日 HH:mm:ss',
  timezone: 'Asia/Shanghai',
  time: 'yyyy/MM/dd HH:mm:ss',
  tTime: 'yyyy.MM.dd HH:mm:ss',
  dTime: 'yyyy-MM-dd HH:mm:ss',
}

/** The country of a phone number, until the person chooses another. */
export const DEFAULT_AREA_CODE_MOBILE = {key: 'CN', value: 86}
export const AREA_STORAGE_KEY = 'countryCode'

export const LIVE_SEARCH_HISTORY_STORAGE_KEY = '@liveSearchHistory'

/** Online mall with parcels, or stores nearby. */
export const B2C_BUSINESS_TYPE = {BUSINESS_BBC: 'bbc', BUSINESS_O2O: 'o2o', BUSINESS_MIXED: 'bbc'} as const
export const CURRENT_BUSINESS_TYPE: keyof typeof B2C_BUSINESS_TYPE = 'BUSINESS_O2O'
export const INITIAL_BUSINESS_TYPE = 'o2o'

/** Each area has pages of its own. */
export const ENABLE_BBC_MULTI_DESIGN_SITE = true
export const ENABLE_O2O_MULTI_DESIGN_SITE = true

export const RANKING_DESIGN_PAGE_PREFIX = '/ranking/'
export const DISTRIBUTION_DESIGN_PAGE_PREFIX = '/distribution/'

/** Reaching one of these ends the staff's own mall. */
export const CLEAR_INTERNAL_PAGE = ['Home', 'Market', 'UserCenter', 'Login']
