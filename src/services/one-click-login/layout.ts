import {deviceHeight, deviceWidth} from '@/constants/settings'
import type {CustomView} from '@/platform/one-click-login/types'
import {system} from '@/platform/system'
import {t} from '@/services/intl'

// The carrier's page has its own unit of length.
const width = deviceWidth / system.pixelRatio + 0.5
const height = deviceHeight / system.pixelRatio + 0.5

/** An opaque colour as a signed number, which the carrier's page expects. */
const colour = (hex: string) => parseInt(`ff${hex.slice(1)}`, 16) | 0

const white = colour('#ffffff')
const black = colour('#000000')

/** The design of the carrier's login page. Its pictures are part of the phone's build. */
export const getLayout = (privacyUrl = '', agreementUrl = '') => ({
  statusBarHidden: false,
  statusBarMode: 'white',

  navHidden: false,
  navColor: white,
  navReturnHidden: false,
  navReturnImage: 'back_close',
  navReturnX: 3,
  navReturnY: 3,
  navReturnW: 9,
  navReturnH: 9,

  logoHidden: true,
  numberSize: 26,
  numberColor: colour('#222222'),
  numberY: height * 0.1,
  sloganHidden: false,
  sloganTextSize: 16,
  sloganTextColor: colour('#adadad'),
  sloganY: height * 0.15,

  loginBtnText: t('user.login.oneClick'),
  loginBtnTextSize: 20,
  loginBtnTextColor: white,
  loginBtnImageSelector: 'phone_login_btn_selector',
  loginBtnOffsetY: height * 0.3,
  loginBtnWidth: width - 16,
  loginBtnHeight: 15,

  privacyNameAndUrlBeanList: [
    {name: t('common.privacy.UserAgreement'), url: agreementUrl, beforeName: t('user.login.oneClick.beforeAgreement')},
    {name: t('common.privacy.privacy'), url: privacyUrl, beforeName: t('user.login.oneClick.beforePolicy')},
  ],
  privacyText: [t('user.login.oneClick.agree'), t('user.login.oneClick.thenLogIn')],
  privacyColor: [black, colour('#2eb6aa')],
  privacyTextSize: 15,
  privacyTextGravityMode: 'left',
  privacyBookSymbolEnable: false,
  privacyOffsetX: 6,
  privacyTopOffsetY: height * 0.3 + 18,
  privacyCheckboxHidden: false,
  privacyCheckEnable: false, // People must tick the consent themselves.
  privacyCheckedImage: 'phone_login_checked',
  privacyUncheckedImage: 'phone_login_unchecked',
  privacyCheckboxSize: 18,
  unAgreePrivacyHintToast: true,

  privacyWebNavColor: black,
  privacyWebNavTitleSize: 16,
  privacyWebNavTitleColor: white,
})

/** This button leads back to the other ways of logging in. */
export const customViews: CustomView[] = [
  {
    customViewName: 'OtherLoginCustomView',
    customViewPoint: [deviceWidth / 2 - 80, deviceHeight - 100, 160, 30],
  },
]
