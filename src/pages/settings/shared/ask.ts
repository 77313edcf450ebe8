import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'

/** Asks before something is done that can't be undone at once. */
export const ask = (question: string, onOk: () => void) =>
  showConfirmDialog(t('user.appSetting.hint'), question, onOk, {activeOk: true})
