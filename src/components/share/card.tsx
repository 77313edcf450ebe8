/*
 * Chooses the preview for what is shared: a poster alone, the item's own card, or a carousel with
 * the poster and the card for the mini program. The caller owns the mode. A swipe only reports the
 * new one through `onModeChange`, and the caption changes once it comes back as a prop.
 */
import {useWindowDimensions, View} from 'react-native'
import {Carousel} from '@/kit/carousel'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import type {ShareMode} from './content'
import {ImageTextCard} from './image-text-card'
import {ItemCard} from './item-card'
import {PosterCard} from './poster-card'
import type {Poster} from './poster-card'
import {CARD, styles} from './style'
import {SHARE_REWARD} from './vocabulary'
import type {ShareKind, ShareProps} from './vocabulary'

interface Props extends Omit<ShareProps, 'type'> {
  type: ShareKind
  poster: Poster
  mode: ShareMode
  onModeChange: (mode: ShareMode) => void
}

const POSTER_ALONE = ['distributionShop', 'itemDetail']
/**
 * The order must match the carousel's children, since the index of a slide picks the mode: 0 is
 * the poster, 1 the card.
 */
const modes: ShareMode[] = ['poster', 'imageText']

export function ShareCard({type, shareInfo, options, from = '', poster, mode, onModeChange}: Props) {
  // If `CARD.below` were 200 and `CARD.height` 500, a window of 600 would give (600 - 200) / 500 =
  // 0.8. A window of 800 would give 1.2, which `Math.min` holds at 1.
  const {height} = useWindowDimensions()
  // On short phones the preview shrinks, so that all of it can be seen.
  const fitted = {transform: [{scale: Math.min(1, (height - CARD.below) / CARD.height)}]}

  // Comes before the check of the type, so these pages get the poster alone whatever is shared.
  if (POSTER_ALONE.includes(from)) return <PosterCard poster={poster} isAlone style={fitted} />
  if (type === 'origin') return <ItemCard {...{shareInfo, poster}} />
  return (
    <View style={[styles.choice, fitted]}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {type === 'item' ? drawEarnings({...options}) : t(titles[type])}
        </Text>
        {type === 'item' && <Text style={styles.hint}>{t('distribution.shareSheet.commissionHint')}</Text>}
      </View>
      <Carousel
        style={{height: CARD.cardHeight}}
        itemWidth={CARD.cardWidth}
        afterChange={(index) => onModeChange(modes[index]!)}
      >
        <PosterCard poster={poster} />
        <ImageTextCard {...{shareInfo, type}} />
      </Carousel>
      <Text style={styles.caption}>
        {t(mode === 'poster' ? 'distribution.shareSheet.poster' : 'distribution.shareSheet.imageText')}
      </Text>
    </View>
  )
}

/**
 * Needs an entry for each kind other than 'origin', which returns earlier, and 'item', whose
 * heading shows the earnings.
 */
const titles = {
  shop: 'distribution.shareSheet.chooseWay',
  person: 'distribution.shareSheet.chooseInvitation',
} satisfies Record<string, MessageId>

function drawEarnings({disType, disItemPrice = ''}: NonNullable<ShareProps['options']>) {
  // All three texts are built before `disType` picks one. A type that isn't in the map leaves the
  // reward without text.
  const rewards: Record<string, string | undefined> = {
    [SHARE_REWARD.price]: formatPrice({price: disItemPrice}),
    [SHARE_REWARD.coupon]: t('distribution.common.coupon'),
    [SHARE_REWARD.integral]: t('itemDetail.distribution.order.point', {v: disItemPrice}),
  }
  // Goes into the message as an element, so each translation decides where the styled reward
  // stands in its sentence.
  const reward = <Text style={styles.reward}>{rewards[disType ?? '']}</Text>
  return t('distribution.shareSheet.earn', {reward})
}
