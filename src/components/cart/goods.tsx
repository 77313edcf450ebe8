/*
 * Turns the cart's answer and the changes still under way into one flat list of rows, and draws it
 * with the footer below. `listCart` derives rows, valid lines and ticks. The rows then pass
 * through `useSameRows` and the ticks through a store, so that a change reaches only the
 * components it concerns. Presses come back through `useChanges`, while the open line and the
 * platform section are kept here and fed into the next `listCart`.
 */
import {memo, useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {View} from 'react-native'
import {createStore} from 'zustand/vanilla'
import type {CalculatedCart} from '@/api/trade/cart'
import {Scroller} from '@/components/common/scroller'
import {FlowList} from '@/components/common/scroller/flow-list'
import {RecommendItems} from '@/components/product/recommend-items'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {HeldView} from '@/kit/sending'
import {wantedBy} from './queue'
import {useCart, useCartActions, useChangesSince} from './context'
import {CartFooter} from './footer'
import {CartLineRow, CheckedContext} from './line'
import {listCart} from './list'
import type {CartRow} from './list'
import {CampaignRow} from './rows/campaign-row'
import {CartEmpty} from './rows/cart-empty'
import {PlatformCampaigns} from './rows/platform-campaigns'
import {ShopRow} from './rows/shop-row'
import {styles} from './style'
import {InvalidHeader, Toolbar} from './toolbar'
import {useChanges, useEditing} from './use-changes'

const ROW_HEIGHT = 120
/**
 * One shared object keeps the identity of `cart` stable while there is no answer. A fresh `{}` in
 * each render would make the `useMemo` below run every time.
 */
const NOTHING: CalculatedCart = {}

export const Goods = memo(function Goods({isInternal}: {isInternal: boolean}) {
  const answer = useCart()
  const {cart = NOTHING} = answer
  const changes = useChangesSince(answer)
  const editing = useEditing()
  // This state can't live in the rows, because a row that is scrolled away is unmounted.
  const [openId, setOpenId] = useState<number>()
  const [isPlatformOpen, setPlatformOpen] = useState(false)
  const {ticked} = editing
  // `wantedBy(changes)` lets the list show what the buyer has asked for before the server has
  // answered.
  const {valid, invalid, ...list} = useMemo(
    () => listCart(cart, {wanted: wantedBy(changes), ticked, openId, isPlatformOpen, isInternal}),
    [cart, changes, ticked, openId, isPlatformOpen, isInternal],
  )
  const rows = useSameRows(list.rows)
  // Ticks take a separate way from the rows: as props they would draw whole lines again.
  const checked = useAsStore(list.checked)
  const presses = useChanges({valid, invalid}, editing)
  const {checkLine, checkShop, deleteLine, moveLine, clearInvalid} = presses

  // `Rows` is memoized, so this function must keep its identity between renders. The two state
  // setters are stable by React's guarantee and therefore aren't listed as dependencies.
  const renderRow = useCallback(
    (row: CartRow) => {
      switch (row.kind) {
        case 'platform':
          return <PlatformCampaigns {...row.props} onToggle={setPlatformOpen} />
        case 'shop':
          return <ShopRow {...row.props} onCheck={checkShop} />
        case 'campaign':
          return <CampaignRow {...row.props} />
        case 'invalidHeader':
          return <InvalidHeader {...row.props} onClear={clearInvalid} />
        case 'line':
          return (
            <CartLineRow
              {...row.props}
              onSwipeOpen={setOpenId}
              onCheck={checkLine}
              onDelete={deleteLine}
              onMove={moveLine}
            />
          )
      }
    },
    [checkLine, checkShop, deleteLine, moveLine, clearInvalid],
  )

  // Only rows of the kind `line` count, so a cart that is left with headings or campaigns is shown
  // as empty.
  const isEmpty = !rows.some(({kind}) => kind === 'line')
  // Without a line there is nothing left to select, so editing ends during the render. The check
  // for `ticked` keeps this from running again once editing is over.
  if (isEmpty && ticked) editing.toggle()
  const toggleEditing = usePersistFn(() => {
    setOpenId(undefined) // An open line is pushed aside, and its checkbox with it.
    editing.toggle()
  })
  // The footer gets only the valid lines. As long as one change is pending it is told that its
  // total is outdated.
  return (
    <CheckedContext value={checked}>
      <Rows
        rows={isEmpty ? undefined : rows}
        renderRow={renderRow}
        isEdit={!!ticked}
        isInternal={isInternal}
        onEdit={toggleEditing}
      />
      {!isEmpty && (
        <CartFooter
          lines={valid}
          total={cart.total}
          isOutdated={changes.length > 0}
          ticked={ticked}
          isInternal={isInternal}
          onCheckAll={presses.checkAll}
          onDelete={presses.deleteTicked}
          onMove={presses.moveTicked}
        />
      )}
    </CheckedContext>
  )
})

interface RowsProps {
  isInternal: boolean
  /** `undefined` if the cart is empty. */
  rows: CartRow[] | undefined
  renderRow: (row: CartRow) => ReactNode
  isEdit: boolean
  onEdit: () => void
}

/** Everything that scrolls. */
const Rows = memo(function Rows({rows, renderRow, isEdit, isInternal, onEdit}: RowsProps) {
  const {reload} = useCartActions()
  const {url} = useCurrentRoute()
  // Memoized so that the recommendations get the same object until the address of the page
  // changes.
  const exposeProps = useMemo(
    () => ({Um_Key_ComponentType: '推荐板块', Um_Key_ElementInfo: '相关推荐', Um_Key_Url: url}),
    [url],
  )
  // Without rows the toolbar gets no `onEdit`, and `CartEmpty` takes the place of the list. The
  // recommendations are left out for the internal mall, and otherwise they reload the cart when
  // something is added.
  return (
    <Scroller style={styles.scroller}>
      <HeldView collapsable={false}>
        <Toolbar isEdit={isEdit} onEdit={rows && onEdit} isInternal={isInternal} />
        <View style={styles.goods}>
          {rows ? <FlowList data={rows} rowHeight={ROW_HEIGHT} renderRow={renderRow} /> : <CartEmpty />}
        </View>
      </HeldView>
      {!isInternal && (
        <RecommendItems isExpose nativeID="page-cart-cart-detail" exposeProps={exposeProps} onAdded={reload} />
      )}
    </Scroller>
  )
})

/** Components that read a part of the store are drawn again only if that part changes. */
function useAsStore<Value>(value: Value) {
  // The initializer runs once, so the store stays the same object for the life of the component.
  // Later values arrive through the effect below.
  const [store] = useState(() => createStore(() => value))
  // A layout effect runs before the screen is painted, so readers don't show an old value for a
  // frame. `true` replaces the state: a merge would turn the array of ids into a plain object.
  useLayoutEffect(() => store.setState(value, true), [store, value])
  return store
}

/** Reuses the last rows where nothing has changed, and their array if that holds for all, so that less is drawn again. */
function useSameRows(rows: CartRow[]) {
  const last = useRef<CartRow[]>([])
  const same = useMemo(() => {
    // Rows are matched by key and not by position. If the second of the rows a, b, c goes, a and c
    // are still found and keep their objects.
    const known = new Map(last.current.map((row) => [row.key, row]))
    const now = rows.map((row) => replaceEqualDeep(known.get(row.key), row) as CartRow)
    // The new array may hold nothing but reused rows and would still count as a change for `Rows`,
    // so the old array is returned when both are equal.
    return isEqual(now, last.current) ? last.current : now
  }, [rows])
  // Written after the commit, so that a render which React throws away doesn't become the basis of
  // the next comparison. `void` keeps the effect from returning the array as its cleanup.
  useEffect(() => void (last.current = same), [same])
  return same
}
