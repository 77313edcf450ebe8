/*
 * Draws one line of the cart: a tick, the goods and the actions behind a swipe. `CartLineRow`
 * decides by validity and `isReward` which of these a line gets. Its parts are split by what makes
 * them change: `Tick` reads the ticked ids from `CheckedContext`, while `Product` is memoized on
 * the line itself. Every press is reported to the parent with the line's id, and the parent sends
 * back new props.
 */
import {createContext, memo, use} from 'react'
import {View} from 'react-native'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import type {CartLine} from '@/api/trade/cart'
import {CampaignTag} from '@/components/cart/campaign-tag'
import {ProductName} from '@/components/common/product-name'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {openPack} from '@/components/product/card-parts/open-item'
import {Checkbox} from '@/kit/checkbox'
import {Outdated} from '@/kit/outdated'
import {SwipeAction} from '@/kit/swipe-row'
import {Tag} from '@/kit/tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useShoppingMode} from '@/services/shopping-mode'
import {Choices} from './choices'
import {getInvalidTip, isReward, cartLineNameOf} from './labels'
import {Picture} from './picture'
import {Price} from './price'
import {getPromotionInfo, isForMembers} from './promotions'
import {limitOf, quantityOf} from './quantity'
import {QuantityField} from './quantity-field'
import {styles} from './style'

/**
 * Only `line` and the callbacks are required. An omitted flag counts as false and an omitted
 * `type` as valid.
 */
interface Props {
  line: CartLine
  type?: 'valid' | 'invalid'
  /** While editing, a tick selects lines to delete or to move to the favourites. */
  isEdit?: boolean
  /**
   * The last line of a shop has no divider below it.
   */
  isLastInShop?: boolean
  /**
   * Changes the divider's style, so it has no effect on a line that is also the last in its shop.
   */
  isLastInCampaign?: boolean
  /** The staff's malls have no favourites. */
  isInternal?: boolean
  showLiving?: boolean
  /** The line is about to go or to become another one. */
  isHeld?: boolean | undefined
  /**
   * The parent holds this state, so that opening one line can close another.
   */
  isSwipedOpen?: boolean
  onSwipeOpen: (id: number) => void
  onCheck: (id: number, checked: boolean) => void
  onDelete: (id: number) => void
  onMove: (id: number) => void
}

/**
 * `memo` helps only if the parent passes the same callbacks each time. That is why they take an id
 * and aren't bound to a line.
 */
export const CartLineRow = memo(function CartLineRow({line, type = 'valid', ...props}: Props) {
  const {isHeld = false, isLastInShop = false, isLastInCampaign = false, isInternal = false} = props
  const {customerId} = useShoppingMode()
  const {id} = line
  const isValid = type !== 'invalid'
  const isRewardLine = isReward(line)

  // An invalid reward doesn't get the look of a given one.
  const look = [styles.line, isValid && isRewardLine && styles.given, isLastInShop && styles.lastInShop]
  // Built before the swipe row because a reward returns it bare. A valid line gets the tick, an
  // invalid one a label in its place, and a valid reward leaves the space empty so that the
  // pictures stay aligned.
  const content = (
    <Outdated isOutdated={isHeld} style={look}>
      <View style={styles.tick}>
        {!isValid && (
          <Tag viewStyle={styles.expired} textStyle={styles.expiredText}>
            {t('trade.cart.table.expiredLabel')}
          </Tag>
        )}
        {isValid && !isRewardLine && <Tick line={line} {...props} />}
      </View>
      <Product line={line} isValid={isValid} showLiving={!!props.showLiving} />
      {!isLastInShop && <View style={[styles.divider, isLastInCampaign && styles.campaignEnd]} />}
    </Outdated>
  )
  // A campaign has added the line, so the buyer gets no action to delete or move it.
  if (isRewardLine) return content

  const move = {
    text: t('trade.cart.favoriteBtn'),
    style: styles.move,
    textStyle: styles.button,
    onPress: () => props.onMove(id),
  }
  const remove = {
    text: t('trade.cart.footer.deleteBtn'),
    style: styles.delete,
    textStyle: styles.button,
    onPress: () => props.onDelete(id),
  }
  // A held line can't be swiped, since it is about to change. The move to the favourites is left
  // out for the internal mall and also when there is a `customerId`.
  return (
    <SwipeAction
      autoClose
      disabled={isHeld}
      name={cartLineNameOf(line)}
      close={!props.isSwipedOpen}
      right={isInternal || customerId ? [remove] : [move, remove]}
      style={isLastInShop && styles.lastInShop}
      onOpen={() => props.onSwipeOpen(id)}
    >
      {content}
    </SwipeAction>
  )
})

/** The ids of the ticked lines. The rows don't get them as props, so a tick draws only its checkbox again. */
export const CheckedContext = createContext(createStore<readonly number[]>(() => []))

function Tick({line, isEdit = false, onCheck}: Pick<Props, 'line' | 'isEdit' | 'onCheck'>) {
  return (
    <Checkbox
      aria-label={cartLineNameOf(line)}
      checked={useStore(use(CheckedContext), (ids) => ids.includes(line.id))}
      disabled={!isEdit && line.isEnabled === false}
      onChange={(next) => onCheck(line.id, next)}
    />
  )
}

interface ProductProps {
  line: CartLine
  isValid: boolean
  showLiving: boolean
}

/**
 * Takes neither the tick nor the editing mode, so both leave it untouched as long as `line` is the
 * same object.
 */
const Product = memo(function Product({line, isValid, showLiving}: ProductProps) {
  const {item} = line
  // Without an `item` a press does nothing.
  const open = () => item && openPack({id: line.shopSkuId, shopId: line.shop?.id, shopItemId: item.id})
  return (
    <>
      <Picture line={line} isValid={isValid} showLiving={showLiving} onPress={open} />
      <View style={styles.facts}>
        <Touchable role="link" style={styles.nameReach} onPress={open}>
          <ProductName name={item?.itemName ?? ''} style={[styles.name, !isValid && styles.invalidName]} />
        </Touchable>
        <NameTags medicine={item} businessType={item?.businessType} />
        <Choices line={line} isValid={isValid} />
        {isValid && <Amounts line={line} />}
        {!isValid && <Reason line={line} />}
      </View>
    </>
  )
})

/**
 * The price, the quantity and the platform's campaign, for valid lines only. A reward shows its
 * quantity as plain text because the buyer can't change it.
 */
function Amounts({line}: {line: CartLine}) {
  // The shop's promotion goes first when the price for members is decided, and the platform's
  // counts only if there is none. The selected promotion may be of a kind without `playTags`,
  // hence the check with `in` below.
  const {selectedShopPromo, selectedPlatformPromo: ofPlatform} = getPromotionInfo(line)
  // With a limit of 5, an ordinary line shows the tip from a quantity of 5, a reward only from 6.
  const limit = limitOf(line)
  return (
    <>
      {ofPlatform && 'playTags' in ofPlatform && !!ofPlatform.playTags && (
        <View style={styles.platform}>
          <CampaignTag>{ofPlatform.playTags}</CampaignTag>
          <Text numberOfLines={1} style={styles.platformText}>
            {ofPlatform.playDescription}
          </Text>
        </View>
      )}
      <View style={styles.amounts}>
        <Price line={line} isForMembers={isForMembers(selectedShopPromo ?? ofPlatform)} />
        {isReward(line) ? (
          <Text style={styles.rewardQuantity}>× {quantityOf(line)}</Text>
        ) : (
          <QuantityField line={line} />
        )}
      </View>
      {/* For a reward the limit shows only when it is exceeded. Otherwise it also tells why "+" is disabled. */}
      {(isReward(line) ? quantityOf(line) > limit : quantityOf(line) >= limit) && (
        <Text style={styles.limit}>{t('trade.cart.table.beyondMaxAmountTip', {quantity: limit})}</Text>
      )}
    </>
  )
}

/**
 * A missing type and `NONE` both give no message, and then the component returns `false`, which
 * React draws as nothing.
 */
function Reason({line}: {line: CartLine}) {
  const reason = getInvalidTip(line.invalidType)
  return !!reason && <Text style={styles.reason}>{t(reason)}</Text>
}
