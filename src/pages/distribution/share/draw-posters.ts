import {RequestError} from '@/api/request'
import {SERVICE_MAP} from '@/components/share/posters'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'

export interface SharedItem {
  title?: string | undefined
  price?: number | string | null | undefined
  /** Only with a lower price. */
  originalPrc?: number | string | undefined
  /** The link that the posters' codes carry, unless the mini program has one. */
  qrUrl: string
}

interface Request {
  item: SharedItem
  /** The picture of the mini program's code. */
  sunCodeUrl: string | null | undefined
  pictures: string[]
  hasNoCode?: boolean
}

/** The item's poster with each of the pictures, in their order. */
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
    const message = t('distribution.share.posterMissing')
    Toast.info(message)
    throw new RequestError('posterMissing', message)
  }
  return posters
}
