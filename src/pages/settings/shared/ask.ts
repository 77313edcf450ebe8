/*
 * Asks a question under the usual dialog title, with a filled button to agree.
 */
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'

export const ask = (question: string, onOk: () => void, okText: string) =>
  showConfirmDialog(t('common.modal.tipTitle'), question, onOk, {okText, isOkFilled: true})
