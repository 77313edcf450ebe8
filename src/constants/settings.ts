import {system} from '@/platform/system'
import {APP_NAME, MALL_NAME} from './names'

// Sizes of the screen as they were when the app started. What must follow a turned or unfolded phone reads the window.
export const {width: deviceWidth, height: deviceHeight} = system.getWindowSize()

/** Kept free at the top and bottom of a page. */
export const SafeTopInset = system.statusBarHeight
export const SafeBottomInset = 0

/** Asks for consent again on every new version. */
export const forceShowPrivacy = true
export const forceShowGuide = false

/** What the law wants at the foot of some pages. */
export const LEGAL_LINES = {
  copyright: [`© 2019–2026 ${APP_NAME}`],
  licences: [
    `本平台由${APP_NAME}运营`,
    '沪公网安备 31010000000000号',
    '沪ICP备00000000号',
    '互联网药品信息服务资格证书 (沪)-经营性-0000-0000',
    '增值电信业务经营许可证 沪B2-00000000',
  ],
}

/** What the map app is told about who has called it. */
export const MAP_APP_CALLER = {android: APP_NAME, ios: MALL_NAME}

/** Of goods sold by weight. */
export const WEIGHT_DECIMAL_PLACES = 3

export const UPLOAD_URL = '/api/mirb/files/upload'
/** In megabytes. */
export const UPLOAD_LIMIT_SIZE = 5
