import {system} from '@/platform/system'
import {APP_NAME, MALL_NAME} from './names'

// The screen's size when the app started. For a phone that is turned or unfolded, read the window's size instead.
export const {width: deviceWidth, height: deviceHeight} = system.getWindowSize()

export const SafeBottomInset = 0

/** Every new version of the app asks for the privacy consent again. */
export const forceShowPrivacy = true
export const forceShowGuide = false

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

export const MAP_APP_CALLER = {android: APP_NAME, ios: MALL_NAME}

export const WEIGHT_DECIMAL_PLACES = 3

export const UPLOAD_URL = '/api/mirb/files/upload'
/** In megabytes. */
export const UPLOAD_LIMIT_SIZE = 5
