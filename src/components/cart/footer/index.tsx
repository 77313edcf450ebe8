/*
 * Draws the bar at the bottom of the cart. While the cart is edited, it offers to delete the
 * ticked lines or to move them to the favourites; otherwise it shows the amounts and the checkout
 * button. The parent owns the lines, the ticks and the total, and hears of presses through
 * callbacks. `useSubmitCart` runs the checkout and supplies the props of the consent dialog, which
 * is drawn beside the bar.
 */
import {memo, useState} from 'react'
import {sumBy} from 'es-toolkit/math/sumBy'
import {View} from 'react-native'
import type {CartTotal} from '@/api/trade/cart'
import {isReward} from '@/components/cart/line/labels'
import {piecesOf} from '@/components/cart/line/quantity'
import {boxOf, linesToEdit} from '@/components/cart/selection'
import type {CartGoods} from '@/components/cart/types'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Money} from '@/components/common/money'
import {Touchable} from '@/components/common/touchable'
import {ConsultationConsent} from '@/components/pharmacy/consultation-consent'
import {themes} from '@/constants/themes'
import {Checkbox} from '@/kit/checkbox'
import {KitIcon} from '@/kit/icon'
import {Outdated} from '@/kit/outdated'
import {HeldView} from '@/kit/sending'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useShoppingMode} from '@/services/shopping-mode'
import {add} from '@/utils/arithmetic'
import {formatPrice} from '@/utils/price'
import {isFromAbroad} from '@/utils/product'
import {PriceDetail} from './price-detail'
import {styles} from './style'
import {useSubmitCart} from './use-submit-cart'

interface Props {
  /** The lines that can be bought. */
  lines: CartGoods[]
  total: CartTotal | null | undefined
  /** The total lacks the last changes. */
  isOutdated: boolean
  /** The lines that are ticked for editing. `undefined` means that the cart isn't being edited. */
  ticked: ReadonlySet<number> | undefined
  /** The staff's malls have no favourites. */
  isInternal?: boolean
  onCheckAll: (checked: boolean) => void
  onDelete: () => void
  onMove: () => void
}

export function CartFooter({lines, total, isOutdated, ticked, isInternal, ...on}: Props) {
  // The hooks must stay above the early return for editing, since React needs the same hooks in
  // the same order each time.
  const {customerId} = useShoppingMode()
  const {submit, isBusy, consent} = useSubmitCart()
  const chosen = lines.filter(({isSelected}) => isSelected)
  // The total's own count is used only while it is up to date. Otherwise the pieces of the
  // selected lines are added up here, so that the button follows a press at once: lines with 2 and
  // 1 pieces give 3. A count of 0 in the total is kept, because `??` replaces only null and
  // undefined, and it disables the button.
  const quantity = (isOutdated ? undefined : total?.selectedItemQty) ?? sumBy(chosen, piecesOf)

  const all = (
    <HeldView collapsable={false}>
      <SelectAll {...boxOf(lines, ticked)} onChange={on.onCheckAll}>
        {t('common.selectFooter.selectAll')}
      </SelectAll>
    </HeldView>
  )
  // An empty set is truthy, so the cart stays in editing when nothing is ticked.
  if (ticked) {
    // Both buttons are disabled until there is a line to edit. The delete button sets its own
    // `style` after the spread, which replaces this one, so it has to repeat `styles.button`; it
    // turns red only when it can be pressed.
    const button = {disabled: !linesToEdit(lines, ticked).length, style: styles.button}
    return (
      <BottomBar summary={all}>
        {!isInternal && !customerId && (
          <BarButton type="secondary" {...button} onPress={on.onMove}>
            {t('trade.cart.favoriteBtn')}
          </BarButton>
        )}
        <BarButton
          type="secondary"
          {...button}
          style={[styles.button, !button.disabled && styles.delete]}
          textStyle={!button.disabled && styles.deleteText}
          onPress={on.onDelete}
        >
          {t('trade.cart.footer.deleteBtn')}
        </BarButton>
      </BottomBar>
    )
  }
  // Passed on as a boolean rather than as the lines, which are a new array each time and would
  // defeat the `memo` of `Amounts`.
  const hasForeignGoods = chosen.some(({item}) => isFromAbroad(item))
  return (
    <>
      <BottomBar
        summary={
          <View style={styles.summary}>
            {all}
            <Outdated isOutdated={isOutdated} style={styles.amounts}>
              <Amounts total={total} hasForeignGoods={hasForeignGoods} />
            </Outdated>
          </View>
        }
      >
        <BarButton style={styles.button} loading={isBusy} disabled={quantity <= 0} onPress={() => submit()}>
          {t('trade.cart.footer.submitBtn', {quantity})}
        </BarButton>
      </BottomBar>
      <ConsultationConsent {...consent} leavesOutRewards={chosen.some(isReward)} />
    </>
  )
}

/**
 * Spares a new drawing only if the parent passes the same `onCheckAll` each time.
 */
const SelectAll = memo(Checkbox)

interface AmountsProps extends Pick<Props, 'total'> {
  hasForeignGoods: boolean
}

const Amounts = memo(function Amounts({total, hasForeignGoods}: AmountsProps) {
  const [isOpen, setOpen] = useState(false)
  // Without a total all amounts are undefined, so the discount is 0 and its text is left out.
  // Goods from abroad then get the text without a sum, as they do when the tax is 0.
  const {totalAmt, totalTariff: tax, shopDiscountAmt, platformDiscountAmt} = total ?? {}
  // The bar shows both discounts as one sum, and the price detail lists them apart.
  const discount = add(shopDiscountAmt ?? 0, platformDiscountAmt ?? 0)
  return (
    <>
      <Touchable style={styles.amount} onPress={() => setOpen(true)}>
        <Text style={styles.total}>
          {t('trade.cart.footer.totalLabel')}: <Money amount={totalAmt} />
        </Text>
        {hasForeignGoods && (
          <Text style={styles.small}>
            {tax ? t('trade.cart.tariffTotal', {tariff: formatPrice({price: tax})}) : t('trade.order.taxIncluded')}
          </Text>
        )}
        <View style={styles.lastLine}>
          {discount > 0 && (
            <Text style={[styles.small, styles.discount]}>
              {t('trade.cart.footer.discountText', {amount: formatPrice({price: discount})})}
            </Text>
          )}
          <View style={styles.more}>
            <Text style={styles.small}>{t('trade.cart.footer.amountDetailLabel')}</Text>
            <KitIcon name="down" size={10} color={themes.$colorTextSecondary} />
          </View>
        </View>
      </Touchable>
      <PriceDetail visible={isOpen} total={total ?? {}} onClose={() => setOpen(false)} />
    </>
  )
})
