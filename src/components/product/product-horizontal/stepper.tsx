import {useState} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {Touchable} from '@/components/common/touchable'
import {cardToPress} from '@/components/common/touchable/card'
import {ProductName} from '@/components/common/product-name'
import {lineOf, useHeldQuantity, useOtherPacks, usePurchase} from '@/components/product/purchase-list'
import {canAdd, getRule, stepDown, stepUp, toSellable} from '@/components/product/purchase-list/rule'
import type {PurchaseListEntry} from '@/components/product/purchase-list/stored-list'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {useDebouncedAction} from '@/hooks/use-debounced-action'
import {KitIcon} from '@/kit/icon'
import {KitStepper} from '@/kit/stepper'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** A typed number is checked by the backend only after this time without another key. */
const TYPING_MS = 1000

const styles = createStyle({
  // The row is as wide without the field as with it, so the first press on "+" moves nothing.
  row: {minWidth: 78, height: 25, marginLeft: 'auto', flexDirection: 'row', justifyContent: 'flex-end'},
  stepper: {height: 25, paddingLeft: 0, paddingRight: 24},
  withoutAdd: {paddingRight: 8},
  field: {minWidth: 28, paddingHorizontal: 0},
  reduce: {width: 24, height: 25, alignItems: 'center', justifyContent: 'center'},
  // The area around "−" is higher than its row. What lies outside of this row belongs to the stepper above or below.
  pack: {
    width: '100%',
    height: 44,
    marginTop: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    overflow: 'hidden',
  },
  packName: {flex: 1, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  label: {
    flexShrink: 0,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderColor: '$colorTextRed',
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 14,
    color: '$colorTextRed',
  },
  reach: {position: 'absolute', top: -10, right: -8, paddingVertical: 10, paddingLeft: 12, paddingRight: 8},
  besideField: {paddingLeft: 0},
  add: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '$primaryFill',
  },
  atLimit: {backgroundColor: '$button_primary_disabled_fill'},
})

/** The kit's own "+" is hidden, because the round button below also shows without the field. */
const WITHOUT_ADD = {addButton: {display: 'none'}} as const

interface Props {
  item: FrontItem
}

/** Without a `pack`, this is for the one that the card shows. */
export function PurchaseStepper({item, pack}: Props & {pack?: PurchaseListEntry}) {
  const line = pack ?? lineOf(item)
  const held = useHeldQuantity(line)
  const quantity = held ?? 0
  const purchase = usePurchase(line)
  // The quantity before the buyer began to type. An emptied field is soon stored as 0, but must still take this much.
  const [heldBefore, setHeldBefore] = useState<number>()
  // The typed quantity, until it is checked. Afterwards the field shows the stored one, even if that hasn't changed.
  const [draft, setDraft] = useState<number | string>()
  const rule = getRule(item)

  const checkLater = useDebouncedAction((typed: number) => {
    setDraft(undefined)
    void purchase(() => toSellable(typed, rule))
  }, TYPING_MS)

  const change = (count: number | string) => {
    setDraft(count)
    checkLater(Number(count))
  }
  const add = () => {
    checkLater.flush()
    void purchase((held) => stepUp(held, rule))
  }
  const leave = () => {
    checkLater.flush()
    setHeldBefore(undefined)
  }

  const shown = Number(draft ?? quantity)
  const isAtLimit = stepUp(shown, rule) === shown
  // What the buyer holds can be taken out, whatever it has become. The field then stays, so that nothing below it moves.
  const hasAdd = !pack && canAdd(item)
  const hasField = quantity > 0 || heldBefore !== undefined || !hasAdd
  if (!hasAdd && held === undefined) return null
  return (
    <View style={styles.row}>
      {hasField && (
        <Touchable {...cardToPress}>
          <KitStepper
            aria-label={line.skuName}
            value={draft ?? quantity}
            subValue={(held) => stepDown(held, rule)}
            max={Math.max(hasAdd ? rule.max : 0, quantity, heldBefore ?? 0)}
            decimalPlaces={WEIGHT_DECIMAL_PLACES}
            isDecimal={rule.isWeighed}
            style={[styles.stepper, !hasAdd && styles.withoutAdd]}
            inputStyle={styles.field}
            reduceButtonStyle={styles.reduce}
            styles={WITHOUT_ADD}
            onChange={change}
            onFocus={() => setHeldBefore(quantity)}
            onBlur={leave}
          />
        </Touchable>
      )}
      {hasAdd && (
        // This must never be `disabled`, or presses would reach the card below.
        <Touchable
          aria-label={t('common.product.addToCart', {name: line.skuName})}
          aria-disabled={isAtLimit}
          style={[styles.reach, hasField && styles.besideField]}
          onPress={add}
        >
          <View style={[styles.add, isAtLimit && styles.atLimit]}>
            <KitIcon name="add-to" size={12} color="#fff" />
          </View>
        </Touchable>
      )}
    </View>
  )
}

/** The packs that the buyer holds although the card shows another one. */
export const OtherPacks = ({item}: Props) =>
  useOtherPacks(item).map((pack) => (
    <View key={pack.shopItemId} style={styles.pack}>
      <ProductName name={pack.skuName} lines={1} style={styles.packName} />
      <PurchaseStepper item={item} pack={pack} />
    </View>
  ))

/** Tells the minimum or the limit of a quantity. */
export function QuantityLabel({item}: Props) {
  const quantity = useHeldQuantity(lineOf(item)) ?? 0
  const rule = getRule(item)
  if (rule.min > 1 && quantity < rule.min) return <Label>{t('common.product.soldFrom', {count: rule.min})}</Label>
  if (stepUp(quantity, rule) === quantity) return <Label>{t('common.product.limit', {count: rule.max})}</Label>
  return null
}

const Label = ({children}: {children: ReactNode}) => (
  <Text numberOfLines={1} style={styles.label}>
    {children}
  </Text>
)
