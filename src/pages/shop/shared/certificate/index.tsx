/*
 * Shows a titled section with an optional code and a list of pictures that enlarge on a press. The
 * address of the enlarged picture is the only state, and while it is empty no viewer is open.
 */
import {useState} from 'react'
import {AutoHeightImage} from '@/components/common/auto-height-image'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'
import {ImageViewer} from '@/kit/image-viewer'
import {t} from '@/services/intl'

interface Props {
  name: string | null | undefined
  code: string | null | undefined
  /** Addresses of watermarked pictures. */
  pictures: readonly string[]
}

const PADDING = 12
/**
 * Takes the page margin and the padding off both sides. With a margin of 12, for example, the
 * pictures are 2 × (12 + 12) = 48 narrower than the device.
 */
const WIDTH = deviceWidth - 2 * (themes.$pageMargin + PADDING)

export function Certificate({name, code, pictures}: Props) {
  const [viewed, setViewed] = useState('')
  return (
    <Section title={name}>
      {!!code && <InfoRow label={t('shop.licences.code')} value={code} />}
      {pictures.map((url) => (
        <Touchable key={url} aria-label={t('shop.licences.enlarge', {name})} onPress={() => setViewed(url)}>
          <AutoHeightImage source={{uri: url}} width={WIDTH} height={200} />
        </Touchable>
      ))}
      {!!viewed && <ImageViewer data={[{url: viewed}]} onClose={() => setViewed('')} />}
    </Section>
  )
}
