import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {useCountChanges} from '@/hooks/use-tell-change'
import {Button} from '@/kit/button'
import {TextOrElement} from '@/kit/text/text-or-element'
import type {MessageId} from '@/locales/zh-cn'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {openGoods} from '@/services/shopping-mode'
import {icons} from './icons'
import {styles} from './style'

/** Each kind has its picture in scripts/icons/no-data.ts. */
export type NoDataKind = keyof typeof icons

const texts: Record<NoDataKind, MessageId> = {
  data: 'design.rankingList.temporarilyNoData',
  addresses: 'trade.address.haveNotAddedAddressInfo',
  articles: 'content.article.noArticle',
  cards: 'common.cardList.noCard',
  cart: 'trade.cart.emptyTip',
  coupons: 'member.coupon.noCoupon',
  favourites: 'member.myCollection.noCollection',
  invoices: 'order.invoice.youHaveNotAddInvoiceInfo',
  messages: 'ugc.content.message.noMessage',
  money: 'member.browserRecord.noRecord',
  orders: 'order.manage.noRelatedOrders',
  parcels: 'trade.order.noPackageInformation',
  people: 'design.rankingList.temporarilyNoData',
  products: 'member.search.emptyItemText',
  reviews: 'common.comment.noComment',
  search: 'common.empty.noResults',
  shops: 'member.search.emptyShopText',
  failed: 'common.loadFailed.text',
  broken: 'common.pageFailed.title',
}

interface Action {
  text: string
  onPress: () => void
}

export type NoDataProps = PropsWithChildren<{
  kind?: NoDataKind
  text?: ReactNode
  hint?: ReactNode
  /** A row of buttons. The last one is filled. */
  actions?: readonly (Action | false | undefined)[]
  /** Adds a button that calls `openGoods`, before the other ones. */
  hasLink?: boolean
  picture?: ReactNode
  /** "small" for a part of a page. */
  size?: 'large' | 'small'
  style?: StyleProp<ViewStyle>
  /** Lets screen readers read the words as soon as they appear. */
  'aria-live'?: 'polite'
}>

/**
 * Shows in the middle of its room that a list or page is empty or has failed. It needs no provider, so it can also
 * replace an app that has crashed.
 */
export function NoData({kind = 'data', text, hint, actions = [], hasLink, size = 'large', ...props}: NoDataProps) {
  useCountChanges(kind !== 'failed')
  const isSmall = size === 'small'
  const ways = [hasLink && {text: t('common.empty.text'), onPress: openGoods}, ...actions].filter((way) => !!way)
  return (
    <View style={[styles.block, isSmall && styles.smallBlock, props.style]}>
      {props.picture ?? (
        <View style={[styles.disc, isSmall && styles.smallDisc]}>
          <Vector viewBox="0 0 1024 1024" paths={icons[kind]} style={isSmall ? styles.smallIcon : styles.icon} />
        </View>
      )}
      <View aria-live={props['aria-live']} style={styles.words}>
        <TextOrElement content={text || t(texts[kind])} style={styles.text} />
        {/* A longer reason from the backend would push the buttons off a small phone. */}
        {!!hint && <TextOrElement content={hint} numberOfLines={4} style={styles.hint} />}
      </View>
      {ways.length > 0 && (
        <View style={styles.actions}>
          {ways.map((way, index) => (
            <Button
              key={way.text}
              capsule
              type={index === ways.length - 1 ? 'primary' : 'secondary'}
              style={styles.button}
              onPress={() => way.onPress()}
            >
              {way.text}
            </Button>
          ))}
        </View>
      )}
      {props.children}
    </View>
  )
}
