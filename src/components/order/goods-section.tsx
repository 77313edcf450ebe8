import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'

/** The first card of a page on which buyers change an order or an after-sale. It tells them which one, by its goods. */
export const GoodsSection = ({name}: {name: string}) => (
  <Section>
    <InfoRow label={t('shop.basic.item')} value={name} />
  </Section>
)
