import {memo, useCallback, useEffect, useMemo, useRef, useState} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'
import {View} from 'react-native'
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
import {CartLineRow} from './line'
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
const NOTHING: CalculatedCart = {}

interface Props {
  isInternal: boolean
  onShop?: (() => void) | undefined
}

export const Goods = memo(function Goods({isInternal, onShop}: Props) {
  const {reload} = useCartActions()
  const answer = useCart()
  const {cart = NOTHING} = answer
  const changes = useChangesSince(answer)
  const editing = useEditing()
  // This state can't live in the rows, because a row that is scrolled away is unmounted.
  const [openId, setOpenId] = useState<number>()
  const [isPlatformOpen, setPlatformOpen] = useState(false)
  const {ticked} = editing
  const {valid, invalid, ...list} = useMemo(
    () => listCart(cart, {wanted: wantedBy(changes), ticked, openId, isPlatformOpen, isInternal}),
    [cart, changes, ticked, openId, isPlatformOpen, isInternal],
  )
  const rows = useSameRows(list.rows)
  const presses = useChanges({valid, invalid}, editing)
  const {checkLine, checkShop, deleteLine, moveLine, clearInvalid} = presses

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

  const {url} = useCurrentRoute()
  const exposeProps = useMemo(
    () => ({Um_Key_ComponentType: '推荐板块', Um_Key_ElementInfo: '相关推荐', Um_Key_Url: url}),
    [url],
  )

  const isEmpty = !rows.some(({kind}) => kind === 'line')
  if (isEmpty && ticked) editing.toggle()
  const toggleEditing = usePersistFn(() => {
    setOpenId(undefined) // An open line is pushed aside, and its checkbox with it.
    editing.toggle()
  })
  return (
    <>
      <Scroller style={styles.scroller}>
        <HeldView collapsable={false}>
          <Toolbar isEdit={!!ticked} onEdit={isEmpty ? undefined : toggleEditing} isInternal={isInternal} />
          <View style={styles.goods}>
            {isEmpty ? (
              <CartEmpty onShop={onShop} />
            ) : (
              <FlowList data={rows} rowHeight={ROW_HEIGHT} renderRow={renderRow} />
            )}
          </View>
        </HeldView>
        {!isInternal && (
          <RecommendItems isExpose nativeID="page-cart-cart-detail" exposeProps={exposeProps} onAdded={reload} />
        )}
      </Scroller>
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
    </>
  )
})

/** Reuses the last row objects where nothing has changed, so that these rows aren't drawn again. */
function useSameRows(rows: CartRow[]) {
  const last = useRef(new Map<string, CartRow>())
  const same = useMemo(() => rows.map((row) => replaceEqualDeep(last.current.get(row.key), row) as CartRow), [rows])
  useEffect(() => {
    last.current = new Map(same.map((row) => [row.key, row]))
  }, [same])
  return same
}
