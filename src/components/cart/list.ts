import type {ComponentProps} from 'react'
import type {CalculatedCart, CartCampaignNode, CartLine, CartSection, CartShopNode} from '@/api/trade/cart'
import {CART_GROUP_TYPE} from '@/constants/cart'
import type {LineChange} from './queue'
import type {CartLineRow} from './line'
import type {CampaignRow} from './rows/campaign-row'
import type {PlatformCampaigns} from './rows/platform-campaigns'
import type {ShopRow} from './rows/shop-row'
import {boxOf} from './selection'
import type {CartGoods} from './types'

type Type = 'valid' | 'invalid'

/** The props of a row's component without its functions, which are the same for all rows. */
type Given<Component extends typeof CartLineRow | typeof ShopRow | typeof CampaignRow | typeof PlatformCampaigns> =
  Omit<ComponentProps<Component>, `on${string}`>

export type CartRow = {key: string} & (
  | {kind: 'platform'; props: Given<typeof PlatformCampaigns>}
  | {kind: 'shop'; props: Given<typeof ShopRow>}
  | {kind: 'campaign'; props: Given<typeof CampaignRow>}
  | {kind: 'line'; props: Given<typeof CartLineRow>}
  | {kind: 'invalidHeader'; props: {isAlone: boolean}}
)

interface ScreenState {
  /** What the buyer wants of lines, although the cart doesn't hold it yet. */
  wanted?: ReadonlyMap<number, LineChange>
  /** The lines that are ticked for editing. `undefined` means that the cart isn't being edited. */
  ticked?: ReadonlySet<number>
  /** The line that shows its swipe buttons. */
  openId?: number
  isPlatformOpen?: boolean
  isInternal?: boolean
}

/**
 * Flattens the cart's tree into the rows of one list, and collects the lines that aren't being deleted. `checked` holds
 * the ids of all ticked lines. Nodes without a line or campaign are left out, so that the rest can still be bought.
 */
export function listCart({group}: CalculatedCart, screen: ScreenState = {}) {
  const {wanted, ticked, openId, isPlatformOpen: isOpen = false, isInternal = false} = screen
  const goods: Record<Type, CartGoods[]> = {valid: [], invalid: []}
  const checked: number[] = []

  function asWanted(line: CartLine): CartLine {
    const own = wanted?.get(line.id)
    if (!own) return line
    const {isSelected = line.isSelected, skuQty = line.skuQty} = own
    // A tick on a shop is also sent for lines that can't be ticked.
    return {...line, skuQty, isSelected: line.isEnabled === false ? line.isSelected : isSelected}
  }
  const stays = ({id}: CartLine) => wanted?.get(id)?.becomes !== 'nothing'
  const linesIn = ({children}: CartCampaignNode) =>
    (children ?? []).flatMap(({cartLine}) => (cartLine ? asWanted(cartLine) : []))

  function lineRow({isSelected, ...line}: CartLine, type: Type, place: Partial<Given<typeof CartLineRow>>): CartRow {
    if (ticked ? ticked.has(line.id) : isSelected) checked.push(line.id)
    const props = {
      line,
      type,
      isEdit: !!ticked,
      isHeld: !!wanted?.get(line.id)?.becomes,
      isSwipedOpen: line.id === openId,
      isLastInShop: false,
      ...place,
    }
    return {key: `line ${line.id}`, kind: 'line', props}
  }

  const outsideCampaigns = {isInternal, showLiving: true}

  function campaignRows(node: CartCampaignNode, type: Type, isLast: boolean, shopId?: number): CartRow[] {
    const {cartCampaign: campaign, campaignSelectedQuantity, giftLineInfoList: giftLines} = node
    const lines = linesIn(node)
    const props = {campaign, selectedQuantity: campaignSelectedQuantity ?? undefined, giftLines, shopId}
    const rows = lines.map((line, index) => {
      const isLastInCampaign = index === lines.length - 1
      return lineRow(line, type, {isLastInCampaign, isLastInShop: isLast && isLastInCampaign})
    })
    return campaign ? [{key: `${type} campaign ${campaign.id} ${shopId}`, kind: 'campaign', props}, ...rows] : rows
  }

  function shopRows(node: CartShopNode, type: Type): CartRow[] {
    const {shop: cartShop, shopCouponList: coupons, children} = node
    const own: CartGoods[] = []
    const rows = (children ?? []).flatMap((child, index, {length}) => {
      const isLast = index === length - 1
      if (child.type === CART_GROUP_TYPE.line) {
        if (!child.cartLine) return []
        const line = asWanted(child.cartLine)
        own.push({...line, cartShop})
        return lineRow(line, type, {...outsideCampaigns, isLastInShop: isLast})
      }
      if (child.type !== CART_GROUP_TYPE.activity) return []
      own.push(...linesIn(child).map((line) => ({...line, cartShop})))
      return campaignRows(child, type, isLast, cartShop?.id)
    })
    goods[type].push(...own)

    const props = {shop: cartShop, coupons, type, ...boxOf(own.filter(stays), ticked)}
    return [{key: `${type} shop ${cartShop?.id}`, kind: 'shop', props}, ...rows]
  }

  function sectionRows({children}: CartSection, type: Type): CartRow[] {
    if (!children?.length) return []
    const rows = children.flatMap((child, index) => {
      if (child.type === CART_GROUP_TYPE.shop) return shopRows(child, type)
      if (child.type !== CART_GROUP_TYPE.line || type === 'valid' || !child.cartLine) return []
      goods.invalid.push(child.cartLine)
      return lineRow(child.cartLine, type, {...outsideCampaigns, isLastInShop: index === children.length - 1})
    })
    if (type === 'invalid') {
      const isAlone = rows[0]?.kind !== 'line' // A shop's row begins a card of its own, so the header needs one too.
      return [{key: 'invalid', kind: 'invalidHeader', props: {isAlone}}, ...rows]
    }
    const campaigns = group?.hitPlatformCampaignList
    return campaigns?.length ? [{key: 'platform', kind: 'platform', props: {campaigns, isOpen}}, ...rows] : rows
  }

  const rows = (group?.children ?? []).flatMap((node) => {
    if (node.type === CART_GROUP_TYPE.valid) return sectionRows(node, 'valid')
    return node.type === CART_GROUP_TYPE.invalid ? sectionRows(node, 'invalid') : []
  })
  return {rows, checked, valid: goods.valid.filter(stays), invalid: goods.invalid.filter(stays)}
}
