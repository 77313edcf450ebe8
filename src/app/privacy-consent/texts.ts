/*
 * Declares the message ids of the consent screen with their Chinese texts. The components pass the
 * same ids to `t` as plain strings, so an id renamed here has to be renamed there too.
 */
import {defineMessages} from '@/services/intl'

/**
 * The screen's test finds buttons by words such as 同意 and 残忍退出, so wording and test change
 * together.
 */
export const texts = defineMessages({
  title: {id: 'common.privacy.userAgreementHit', defaultMessage: '用户协议和隐私政策提示'},
  agreementLink: {id: 'common.privacy.UserAgreementArticle', defaultMessage: '《用户协议》'},
  and: {id: 'common.privacy.and', defaultMessage: '和'},
  privacyLink: {id: 'common.privacy.privacyArticle', defaultMessage: '《隐私政策》'},
  agreement: {id: 'common.privacy.UserAgreement', defaultMessage: '用户协议'},
  privacy: {id: 'common.privacy.privacy', defaultMessage: '隐私政策'},
  refuse: {id: 'common.privacy.notInUse', defaultMessage: '暂不使用'},
  agree: {id: 'common.privacy.agreement', defaultMessage: '同意'},

  refusalTitle: {
    id: 'common.privacy.youNeedToAgreeThenGoOn',
    defaultMessage: '您需要同意本隐私政策和用户协议才能继续使用商城',
  },
  refusal: {
    id: 'common.privacy.youNotAgreeWeCantHelp',
    defaultMessage: '您不同意本隐私政策和用户协议，我们将无法为您提供服务',
  },
  quit: {id: 'common.privacy.quit', defaultMessage: '残忍退出'},
  readAgain: {id: 'common.privacy.lookAgreement', defaultMessage: '查看协议'},
})
