import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {social} from '@/platform/social'
import type {ShareContent} from '@/platform/social/types'
import {t} from '@/services/intl'

/**
 * Hands the content to another app, and shows the result. `app` is that app's name. With "unknown" the person has come
 * back, but the other app has reported nothing.
 */
export async function send(content: ShareContent, app: string): Promise<'taken' | 'failed' | 'missing' | 'unknown'> {
  try {
    const {success} = await social.share(content)
    Toast.info(t(success ? 'trade.itemDetail.shareSuccess' : 'trade.itemDetail.sharingFailure'))
    return 'taken'
  } catch (error) {
    const reason = error instanceof PlatformError ? error.reason : 'failed'
    if (reason === 'cancelled') return 'unknown'
    const isMissing = reason === 'unavailable'
    Toast.info(isMissing ? t('distribution.shareSheet.notInstalled', {app}) : t('trade.itemDetail.sharingFailure'))
    return isMissing ? 'missing' : 'failed'
  }
}
