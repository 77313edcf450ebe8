/*
 * Tells the user in a dialog why a picture failed, picking the text by the error's exact message.
 */
import {t} from '@/services/intl'
import {errorModal} from '@/utils/dialogs'

/** `limit` is in megabytes. */
export function onUploadError(error: unknown, limit: number) {
  const reason = (error as {message?: string} | null)?.message
  // Without a message there is no dialog, only a line in the console.
  if (!reason) return console.error(error)
  const texts: Record<string, string | undefined> = {
    'file type does not match': t('common.upload.wrongType'),
    'file size exceeds limit': t('common.upload.tooLarge', {limit}),
  }
  errorModal(t('common.modal.tipTitle'), texts[reason] ?? t('common.helper.uploadFail'), undefined, {isOkFilled: true})
}
