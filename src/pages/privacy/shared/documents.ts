import {getCommonData} from '@/services/common-data'
import {navigateToArticle} from '@/services/links/navigate-to-article'

// The documents in full are articles.

export const COLLECTED = '个人信息收集清单'
export const SHARED = '个人信息共享清单'
export const SDK = '第三方SDK收集使用信息说明'

export const openCollected = () => navigateToArticle(getCommonData().appConfig.personalInfoListId, COLLECTED)
export const openSdk = () => navigateToArticle(getCommonData().appConfig.sdkListId, SDK)
export const openPolicy = () => navigateToArticle(getCommonData().appConfig.privacyId, '隐私政策')
