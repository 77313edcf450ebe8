import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {social} from '@/platform/social'
import type {ShareContent} from '@/platform/social/types'
import {t} from '@/services/intl'

/** Hands the content to another app, and shows the result. `app` is that app's name. */
export async function send(content: ShareContent, app: string): Promise<'taken' | 'failed' | 'missing'> {
  try {
    const {success} = await social.share(content)
    Toast.info(t(success ? 'trade.itemDetail.shareSuccess' : 'trade.itemDetail.sharingFailure'))
    return 'taken'
  } catch (error) {
    const isMissing = error instanceof PlatformError && error.reason === 'unavailable'
    Toast.info(isMissing ? t('distribution.shareSheet.notInstalled', {app}) : t('trade.itemDetail.sharingFailure'))
    return isMissing ? 'missing' : 'failed'
  }
}
