/*
 * Draws one old member card with its store, its dates and its points, and lets the user bind it.
 * The parent passes in the card and the `onBind` callback. The component itself sends nothing: a
 * press goes through `useSendOnce` to `onBind`, and the state of that call comes back as the
 * button's busy look. A card that is already bound shows a note where the button would be.
 */
import {View} from 'react-native'
import type {OldCard} from '@/api/member/card'
import {InfoRow} from '@/components/common/info-row'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {lanmuLogo} from '@/constants/pictures'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {bindStyles as styles} from './style'

interface Props {
  card: OldCard
  /**
   * The number of the card that is already bound. If the card itself has no number, the button
   * stays: two missing numbers must not count as a match.
   */
  boundCardNo?: string | undefined
  /** The store where the new card would be opened. Its name shows if the old card has none. */
  storeName?: string | undefined
  /**
   * The button stays busy until this promise settles. It doesn't keep the user from binding two cards at once: the
   * caller does, with `useSendOnce`.
   */
  onBind: (card: OldCard) => unknown
}

/**
 * A number is formatted as a day, and a text is cut at its first space: "2021-03-04 10:20:30"
 * gives "2021-03-04". A missing time gives a dash.
 */
const dayOf = (time: OldCard['openCardTime']) =>
  typeof time === 'number' ? formatDate(time, 'day') : (time ?? '-').split(' ')[0]

export function BindCard({card, boundCardNo, storeName, onBind}: Props) {
  // Each card has its own `isBusy`, so in a list only the pressed button looks busy.
  const [bind, isBusy] = useSendOnce(() => onBind(card))
  const {cardNo, merchantName} = card
  return (
    <Section>
      <View style={styles.head}>
        <ProductImage src={card.storePic || lanmuLogo} size={44} style={styles.picture} />
        <View style={styles.names}>
          <Text numberOfLines={2} style={styles.merchant}>
            {merchantName || '-'}
          </Text>
          <Text style={styles.number}>{cardNo || '-'}</Text>
        </View>
        {!!cardNo && cardNo === boundCardNo ? (
          <Text style={styles.bound}>{t('member.bindCard.isBound')}</Text>
        ) : (
          <Button
            type="primary"
            size="small"
            capsule
            loading={isBusy}
            style={styles.button}
            onPress={() => void bind()}
          >
            {t('member.bindCard.bind')}
          </Button>
        )}
      </View>
      <InfoRow label={t('member.bindCard.store')} value={card.storeName || storeName || merchantName || '-'} />
      <InfoRow label={t('member.bindCard.openedAt')} value={dayOf(card.openCardTime)} />
      <InfoRow
        label={t('member.bindCard.lastUsed')}
        value={dayOf(card.lastConsumptionTime) || t('member.bindCard.neverUsed')}
      />
      <InfoRow label={t('member.bindCard.points')} value={card.integral || 0} />
    </Section>
  )
}
