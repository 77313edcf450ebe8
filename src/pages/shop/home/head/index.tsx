/*
 * Draws the top of a store's page: logo, name, follow button, labels, coupon texts and the member
 * banner. The store and the coupon texts come from the parent, while the label names, the shopping
 * mode and the membership are read by the components that need them. The only state kept here is
 * whether the second row of labels is open. A press on the coupons is handed back to the parent.
 */
import {memo, useState} from 'react'
import {View} from 'react-native'
import type {ShopDetail} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import {ProductImage} from '@/components/common/product-image'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {labelNames, useShopLabels} from '@/components/shop/labels'
import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useShoppingMode} from '@/services/shopping-mode'
import {FollowButton} from './follow-button'
import {splitLabels} from './labels'
import {MemberBanner} from './member-banner'
import {styles} from './style'

interface Props {
  shop: ShopDetail
  /** Short texts about the store's coupons. While they are undefined, an empty line keeps their place. */
  offers: readonly string[] | undefined
  onOffers: () => void
}

/**
 * The memo compares the props by identity, so it saves work only if the parent keeps the same
 * offers array and the same onOffers function between renders.
 */
export const StoreHead = memo(function StoreHead({shop, offers, onOffers}: Props) {
  // With a customerId in the shopping mode, the name has the whole row and there is no follow
  // button.
  const {customerId} = useShoppingMode()
  // Undefined and empty offers differ: the first reserves the line, the second removes it, so the
  // banner moves up once it is known that there are no coupons.
  return (
    <View style={styles.head}>
      <View style={styles.sign}>
        {!!shop.logo && <ProductImage src={shop.logo} size={44} style={styles.logo} />}
        <View style={styles.names}>
          <View style={styles.nameRow}>
            <Text role="heading" numberOfLines={2} style={styles.name}>
              {shop.name}
            </Text>
            {!customerId && <FollowButton id={shop.id} name={shop.name} isFollowed={shop.isFollowed} />}
          </View>
          <Labels {...shop} />
        </View>
      </View>
      {!offers && <View style={styles.offersPlace} />}
      {!!offers?.length && <Offers offers={offers} onPress={onOffers} />}
      <MemberBanner id={shop.id} merchantId={shop.merchantId} />
    </View>
  )
})

function Labels({shopLabel, businessType, tradeType}: ShopDetail) {
  const {data: names} = useShopLabels()
  const [isOpen, setOpen] = useState(false)
  const isSelfRun = businessType === 'SELF_SUPPORT'
  // The split relies on estimated widths, not on measured ones, so it is known in the first
  // render. It reserves room for the self-run tag, which is drawn before the labels below, and the
  // two must go by the same flag.
  const [first, others] = splitLabels(labelNames(shopLabel, names), isSelfRun, deviceWidth)
  // One element for two places: it ends the first row while the labels are closed and the second
  // row while they are open. If all labels fit, it is false and nothing is drawn.
  const toggle = others.length > 0 && (
    <Touchable style={styles.toggle} onPress={() => setOpen(!isOpen)}>
      <Text style={styles.toggleText}>{t(isOpen ? 'common.replyList.packUp' : 'common.replyList.expand')}</Text>
      <Icon type={isOpen ? 'up' : 'down'} size={12} color={themes.$colorIconBase} />
    </Touchable>
  )
  // Opening adds a row with the remaining labels and leaves the first row as it is, so no label is
  // shown twice. The tradeType and the self-run tag go to the first row only.
  return (
    <>
      <View style={styles.labels}>
        <NameTags
          shop={{tradeType}}
          unshiftTags={isSelfRun ? [{label: t('member.search.proprietaryProducts')}] : []}
          shopLabel={first}
          homeTagStyle={{wrapStyle: styles.label, textStyle: styles.labelText}}
          containerStyle={styles.tags}
        />
        {!isOpen && toggle}
      </View>
      {isOpen && (
        <View style={styles.labels}>
          <NameTags
            shopLabel={others}
            homeTagStyle={{wrapStyle: styles.label, textStyle: styles.labelText}}
            containerStyle={styles.tags}
          />
          {toggle}
        </View>
      )}
    </>
  )
}

/**
 * At most two coupons are shown, however many there are. The whole line is one button, so a press
 * on a ticket also calls onPress and doesn't receive that coupon by itself. The texts have no ids
 * and may repeat, hence the index as key.
 */
const Offers = ({offers, onPress}: {offers: readonly string[]; onPress: () => void}) => (
  <Touchable style={styles.offers} onPress={onPress}>
    <View style={styles.tickets}>
      {offers.slice(0, 2).map((offer, index) => (
        <View key={index} style={styles.ticket}>
          <Text numberOfLines={1} style={styles.ticketText}>
            {offer}
          </Text>
          <Text style={styles.ticketCap}>{t('shop.head.receive')}</Text>
        </View>
      ))}
    </View>
    <View style={styles.rule} />
    <Text style={styles.allOffers}>{t('shop.head.allOffers')}</Text>
    <Icon type="right" size={12} color={themes.$colorIconBase} />
  </Touchable>
)
