import {use, useEffect} from 'react'
import {useNavigation} from '@react-navigation/native'
import {postApiTradeOrderCreate, postApiTradeOrderUpdatePresale} from '@/api/trade/checkout'
import {checkPurchaseLimit} from '@/components/product/purchase-list/quality-limit'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useReadAgain} from '@/hooks/use-read-again'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {loadWhenIdle} from '@/platform/shared-script'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, createStillShown} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {isAnswered} from '../context'
import type {Checkout} from '../context'
import {getSlot} from '../slot'
import {SpotsContext} from '../spot'
import {isHint, isTimeOver, missingIn, needsVerifiedName, purchaseLimitOf} from './checks'
import {withNewestRecords} from './newest-records'
import {payBalance, placeOrder} from './place-order'
import {balanceRequestOf, createRequestOf} from './request'

export function useSubmitOrder(checkout: Checkout) {
  const {answer, params, contract, orders, reload, whilePlacing} = checkout
  const screen = useNavigation()
  const mode = useShoppingMode()
  const spots = use(SpotsContext)
  /** Questions to the buyer are part of the same press, so nobody can leave or order again until they are answered. */
  const [run, isPlacing] = useSendOnce((step: () => Promise<unknown>) => whilePlacing(step))
  // Until a page's file has loaded, nothing would tell a buyer who goes back that there is an order.
  const nextPage = contract.needPayAmt ? 'Cashier' : 'Checkout'
  useEffect(() => loadWhenIdle(nextPage), [nextPage])
  // The delivery time on the screen may be over by then. Once the order is placed, the cashier is in front.
  useReadAgain(() => screen.isFocused() && reload(), true)

  // The buyer may have to confirm a warning first. `usePersistFn` then places the order as it is by then.
  const submit = usePersistFn(() => {
    const slot = getSlot()
    if (!isAnswered(checkout, slot)) return undefined
    if (isTimeOver({answer, slot, params})) return reload() // The answer brings another time, and the buyer is told.
    const missing = missingIn({answer, slot, params})
    if (missing) {
      spots.show(missing)
      return (isHint(missing) ? Toast.info : Toast.fail)(t(missing))
    }
    const {referralSource} = getCommonData()
    const place = () =>
      withNewestRecords(slot, params, (choices) => {
        if (params.isBalance) {
          const balance = balanceRequestOf(answer, choices, params)
          return payBalance(checkout, mode, () =>
            postApiTradeOrderUpdatePresale(balance, {changes: `balance ${balance.id}`}),
          )
        }
        const order = createRequestOf(answer, choices, params, referralSource)
        return placeOrder(checkout, mode, () => postApiTradeOrderCreate(order))
      })
    if (contract.certificateId || !needsVerifiedName(checkout)) return run(place)
    // Customs need the buyer's verified name. That page replaces the checkout, so the order is placed from there, unless
    // the buyer has left it before the name is saved. If the order fails, the checkout opens again.
    const afterCreate = () =>
      run(async () => {
        if (!(await isStillShown())) return
        await place().finally(async () => {
          if (await isStillShown()) NavigationService.replace('PreOrder', params.route)
        })
      })
    NavigationService.replace('CreateCertification', {afterCreate})
    const isStillShown = createStillShown() // Only now is the page for the name in front.
  })

  /** Checks first whether the goods may be sold without a warning. Those of a balance were sold with the deposit. */
  function begin() {
    if (params.isBalance || checkPurchaseLimit(purchaseLimitOf(orders), submit)) submit()
  }
  return [begin, isPlacing] as const
}
