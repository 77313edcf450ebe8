/*
 * Tests how the cart's tree is flattened into rows, on small trees built by `line`, `campaign` and
 * `shop`. Several tests compare the text that `outline` makes of the rows, so one expectation
 * covers their order, their keys and the flags that are true. Others look at the collected lines
 * directly. Changes that the cart doesn't hold yet go through the real `wantedBy` first.
 */
import type {CalculatedCart, CartCampaignNode, CartLineNode, CartShopNode} from '@/api/trade/cart'
import {wantedBy} from './queue'
import {listCart} from './list'

/**
 * Lines with an odd id are selected, so 1, 3 and 5 are ticked in the cart.
 */
const cartLine = (id: number) => ({id, skuQty: 1, shopId: 1, shopSkuId: id, isSelected: id % 2 === 1})
const line = (id: number): CartLineNode => ({type: 'LINE', cartLine: cartLine(id)})
const campaign = (...ids: number[]): CartCampaignNode => ({
  type: 'CAMPAIGN',
  cartCampaign: {id: 813},
  children: ids.map((id) => ({cartLine: cartLine(id)})),
})
const shop = (id: number, ...children: NonNullable<CartShopNode['children']>): CartShopNode => ({
  type: 'SHOP',
  shop: {id, name: `店${id}`},
  totalLineCnt: 3,
  selectedLineCnt: 2,
  children,
})

const cart: CalculatedCart = {
  group: {
    totalLineCnt: 5,
    hitPlatformCampaignList: [{id: 803}],
    children: [
      {type: 'VALID', children: [shop(1, line(1), campaign(2, 3))]},
      {type: 'INVALID', children: [line(4), line(5)]},
      {type: 'OTHER'},
    ],
  },
}

/** Each row as its key and the names of its props that are true. A ticked line is also "checked". */
function outline(...args: Parameters<typeof listCart>) {
  const {rows, checked} = listCart(...args)
  return rows.map((row) => {
    const isChecked = row.kind === 'line' && checked.includes(row.props.line.id)
    const props = Object.entries({...(isChecked && {checked: true}), ...row.props})
    // Only props that are exactly true are named, so false flags and data such as `line` stay out
    // of the text.
    return [row.key, ...props.flatMap(([name, value]) => (value === true ? name : []))].join(' ')
  })
}

test('the cart’s tree becomes one list of rows', () => {
  expect(outline(cart)).toEqual([
    'platform',
    'valid shop 1',
    'line 1 checked showLiving',
    'valid campaign 813 1',
    'line 2',
    'line 3 checked isLastInShop isLastInCampaign',
    'invalid',
    'line 4 showLiving',
    'line 5 checked isLastInShop showLiving',
  ])
  const {valid, invalid} = listCart(cart)
  const cartShop = {id: 1, name: '店1'}
  expect(valid).toEqual([1, 2, 3].map((id) => ({...cartLine(id), cartShop})))
  expect(invalid.map(({id}) => id)).toEqual([4, 5])
})

test('while editing, the checkboxes show what is ticked for editing, not for the checkout', () => {
  const rows = (...ids: number[]) => outline(cart, {ticked: new Set(ids), openId: 2, isInternal: true}).slice(1, 6)
  expect(rows(2)).toEqual([
    'valid shop 1',
    'line 1 isEdit isInternal showLiving',
    'valid campaign 813 1',
    'line 2 checked isEdit isSwipedOpen',
    'line 3 isEdit isLastInShop isLastInCampaign',
  ])
  // The shop's box needs all three of its lines; the unknown id 99 must not matter.
  expect(rows(1, 2, 3, 99)[0]).toBe('valid shop 1 checked')
})

test('lines show what the buyer wants of them, before the cart holds it', () => {
  const disabled = {type: 'LINE', cartLine: {...cartLine(6), isEnabled: false}} as const
  const children = [{type: 'VALID' as const, children: [shop(1, line(1), line(2), line(3), disabled)]}]
  const changes = [
    {lines: [1, 2, 6].map((id) => ({id, isSelected: id !== 1}))},
    {lines: [{id: 2, skuQty: 5}]},
    {lines: [{id: 3, becomes: 'nothing' as const}]},
  ]
  const wanted = wantedBy(changes.map((change) => ({...change, send: async () => true})))
  const {rows, valid} = listCart({group: {children}}, {wanted})
  expect(valid).toMatchObject([
    {id: 1, isSelected: false, skuQty: 1},
    {id: 2, isSelected: true, skuQty: 5},
    {id: 6, isSelected: false},
  ])
  expect(rows[3]).toMatchObject({key: 'line 3', props: {isHeld: true}})
})

test('the platform’s campaigns are hidden if nothing in the cart can be bought', () => {
  const {children = [], ...group} = cart.group!
  expect(outline({group: {...group, children: children!.slice(1)}})[0]).toBe('invalid')
  expect(outline({})).toEqual([])
})

test('lines and campaigns without their data are left out, and the rest is shown', () => {
  // The campaign has no data of its own, so it gets no row, but its one complete line does.
  const half: Partial<CartCampaignNode> = {type: 'CAMPAIGN', children: [{cartLine: cartLine(2)}, {} as CartLineNode]}
  const nodes = [{type: 'LINE'}, half] as CartShopNode['children']
  const children = [{type: 'VALID' as const, children: [shop(1, ...nodes!)]}]
  expect(outline({group: {children}})).toEqual(['valid shop 1', 'line 2 isLastInShop isLastInCampaign'])
})
