/*
 * Opens the legal documents by their article ids. Each id is read from the common data at the
 * moment of the press, so a configuration that arrives after the import still counts.
 */
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'

// The full documents are articles of the shop's operator.

export const openCollected = () =>
  navigateToArticle(getCommonData().appConfig.personalInfoListId, t('user.document.collected'))
export const openSdk = () => navigateToArticle(getCommonData().appConfig.sdkListId, t('user.document.sdk'))
export const openPolicy = () => navigateToArticle(getCommonData().appConfig.privacyId, t('common.privacy.privacy'))
