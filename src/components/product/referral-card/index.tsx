/*
 * Draws a product card with buttons that add the item to the user's own shop, remove it from
 * there, or share it. The item gives the price and the text of the reward, and the state of the
 * own shop decides whether adding or removing is offered. A press on that button changes the shop,
 * and the new state comes back through the store behind `useIsInOwnShop`, which swaps the button.
 * The link to the item's page and the shared item carry the same distributor id.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {delay} from 'es-toolkit/promise/delay'
import type {FrontItem} from '@/api/item/search'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {Money} from '@/components/common/money'
import {ProductName} from '@/components/common/product-name'
import {Touchable} from '@/components/common/touchable'
import {itemNameOf, productNameOf} from '@/components/product/card-parts/name'
import {openItem} from '@/components/product/card-parts/open-item'
import {shareItem} from '@/components/share/share-item'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Button} from '@/kit/button'
import {useSellerId} from '@/services/distribution'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {useIsStaff} from '@/services/staff-status'
import {offerOf, rewardOf} from './offer'
import {changeOwnShop, useIsInOwnShop} from './own-shop'
import {styles} from './style'

/** "remove" and "add" change the user's own shop. Only the one that makes sense shows. */
type Action = 'remove' | 'add' | 'share'

/**
 * The buttons stand in this order. One of the first two is filtered out below, so two are left by
 * default.
 */
const ALL: readonly Action[] = ['remove', 'add', 'share']

interface Props {
  item: FrontItem
  /** The distributor who earns the commission. By default this is the user. */
  distributorId?: number | undefined
  /** By default distributors have all actions, and other users have none. */
  actions?: readonly Action[]
}

/** A product card for people who sell for a commission. It shows what they earn. Other users see an ordinary card. */
export const ReferralCard = memo(function ReferralCard({item, distributorId, actions}: Props) {
  const {id, shopId} = item
  const sellerId = useSellerId()
  const {url: site} = useEnv()
  // This is empty if the reward type is missing or unknown. The share button is then disabled and
  // says that there is no income.
  const reward = rewardOf(item, useIsStaff())
  const isInShop = useIsInOwnShop(item)
  // One handler serves both buttons, as it asks for the opposite of the present state. If
  // `changeOwnShop` throws, the store isn't written and the wait is skipped.
  const [change, isChanging] = useSendOnce(async () => {
    await changeOwnShop(id, !isInShop)
    await delay(DOUBLE_TAP_MS) // A double tap would undo the change.
  })
  const dId = distributorId ?? sellerId

  // With `lowPrc` 10 and `discountPrice` 8, `offerOf` adds `price` 8 and `originalPrc` 10. The
  // card takes its price from the same function, so both name 8.
  const share = () =>
    shareItem({site, distributorId: dId, shopItemId: id, shopId, title: itemNameOf(item), ...offerOf(item)})

  // An empty list from the caller stays empty and hides the buttons, because `??` replaces only a
  // missing one.
  const offered = actions ?? (sellerId ? ALL : [])
  const shown = offered.filter((action) => action !== (isInShop ? 'add' : 'remove'))
  return (
    <View style={styles.card}>
      <Touchable role="link" style={styles.item} onPress={() => openItem(item, {dId})}>
        <MarkedProductImage item={item} hasSmallMarks style={styles.picture} />
        <View style={styles.words}>
          <ProductName name={productNameOf(item)} size={item.specification} style={styles.name} />
          <Money amount={offerOf(item).price} />
        </View>
      </Touchable>
      {shown.length > 0 && (
        <View style={styles.actions}>
          {shown.map((action) =>
            action === 'share' ? (
              <Button key={action} {...look} type="primary" disabled={!reward} onPress={share}>
                {reward ? t('distribution.common.buttonShare') + reward : t('distribution.common.noIncome')}
              </Button>
            ) : (
              <Button
                key={action}
                {...look}
                loading={isChanging}
                style={[styles.button, styles.change, action === 'add' && styles.add]}
                textStyle={action === 'add' && styles.addText}
                onPress={change}
              >
                {t(action === 'add' ? 'distribution.common.buttonAdd' : 'distribution.common.buttonRemove')}
              </Button>
            ),
          )}
        </View>
      )}
    </View>
  )
})

/**
 * The component reads this when it renders, by which time the module has loaded. A `style` given
 * after the spread replaces the one in here, so the shop button has to name `styles.button` again.
 */
const look = {size: 'small', capsule: true, style: styles.button} as const
