import {RequestError} from '@/api/request'
import {SERVICE_MAP} from '@/components/share/posters'
import {showFailure} from '@/services/failures'
import {t} from '@/services/intl'

export interface SharedItem {
  title?: string | undefined
  price?: number | string | null | undefined
  /** Given only if the price is reduced. */
  originalPrc?: number | string | undefined
  /** The link for the posters' QR codes. It isn't used if the mini program has a code of its own. */
  qrUrl: string
}

interface Request {
  item: SharedItem
  sunCodeUrl: string | null | undefined
  pictures: string[]
  hasNoCode?: boolean
}

export async function drawPosters({item, sunCodeUrl, pictures, hasNoCode = false}: Request) {
  const {title, price, originalPrc, qrUrl} = item
  const answer = await SERVICE_MAP.item({
    title,
    price: price ?? undefined,
    originalPrc,
    images: pictures,
    qrUrl: hasNoCode ? '' : sunCodeUrl || qrUrl,
    isSunCode: !!sunCodeUrl,
    hideQrUrl: hasNoCode,
  })
  const posters = Array.isArray(answer) ? answer : []
  if (!pictures.every((_, index) => posters[index])) {
    const error = new RequestError('posterMissing', t('distribution.share.posterMissing'))
    showFailure(error)
    throw error
  }
  return posters
}
