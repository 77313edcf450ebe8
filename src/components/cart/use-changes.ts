/*
 * Turns presses in the cart into changes of its lines: ticking, deleting, moving to the favorites
 * and clearing invalid goods. `useEditing` holds the ticks for editing, and `useChanges` reads
 * them to decide what a checkbox means. While editing, a tick stays on the device. Otherwise it
 * goes through the cart's `change`, together with the request to send. Deleting and moving first
 * ask the buyer.
 */
import {useState} from 'react'
import {
  postApiTradeCartBatchDelete,
  postApiTradeCartMoveToFavorite,
  postApiTradeCartUpdateSelectedStatus,
} from '@/api/trade/cart'
import {nameGoods} from '@/components/order/order-name'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {t} from '@/services/intl'
import {errorModal, showConfirmDialog} from '@/utils/dialogs'
import {useCartActions} from './context'
import {linesOf, linesToEdit, tick} from './selection'
import type {TickTarget} from './selection'
import type {CartGoods} from './types'

/** The lines that are ticked to be deleted or moved. `ticked` is `undefined` while the cart isn't being edited. */
export function useEditing() {
  // An empty set means editing with nothing ticked, so test for `undefined`, not for size.
  const [ticked, setTicked] = useState<ReadonlySet<number>>()
  return {
    ticked,
    // Editing starts with an empty set each time, so earlier ticks don't come back.
    toggle: () => setTicked((now) => (now ? undefined : new Set())),
    tick: (ids: number[], isTicked: boolean) =>
      setTicked((now) => {
        // The ids are taken out first and added again if ticked. From {1, 2}, ticking [2, 3] gives
        // {1, 2, 3}, and unticking them gives {1}.
        const others = [...(now ?? [])].filter((id) => !ids.includes(id))
        // It must be a new set, because React skips an update that returns the same object.
        return new Set(isTicked ? [...others, ...ids] : others)
      }),
  }
}

interface Lines {
  valid: CartGoods[]
  invalid: CartGoods[]
}

/** These functions never change, so they cause no row to be drawn again. */
export function useChanges({valid, invalid}: Lines, editing: ReturnType<typeof useEditing>) {
  const {change} = useCartActions()

  const select = (lines: {id: number; isSelected: boolean}[]) =>
    change({
      name: 'ticks',
      lines,
      // The body is built from the lines that `change` passes in, not from those given to
      // `select`.
      request: (common, cartLines) => postApiTradeCartUpdateSelectedStatus({...common, cartLines}),
    })

  function check(target: TickTarget, isChecked: boolean) {
    if (editing.ticked) {
      // Gifts may get into the set here. That does no harm, because `boxOf` ignores them and
      // `linesToEdit` leaves them out.
      const ids = linesOf(valid, target).map(({id}) => id)
      return editing.tick(ids, isChecked)
    }
    const {changes, others} = tick(valid, target, isChecked)
    if (!others) select(changes)
    else if (target === 'all') {
      // If all lines are pressed there is no one store to prefer, so the buyer is only told, and
      // nothing changes.
      errorModal(t('common.modal.tipTitle'), t('trade.cart.oneStore.tell'), undefined, {
        okText: t('trade.groupSkill.submit'),
      })
    } else {
      // On agreement, both the ticks and the unticks go in one change. On refusal nothing is sent,
      // so the earlier store stays ticked.
      showConfirmDialog(
        t('common.modal.tipTitle'),
        t('trade.cart.oneStore.ask'),
        () => select([...changes, ...others]),
        {
          okText: t('trade.cart.oneStore.change'),
          cancelText: t('trade.order.thinkAgain'),
        },
      )
    }
  }

  /** Names the goods that a question is about. */
  function describe(ids: number[]) {
    // Both lists are searched, since invalid goods can be deleted too.
    const lines = [...valid, ...invalid].filter(({id}) => ids.includes(id))
    return nameGoods(
      lines.map(({item, sku, skuQty}) => ({
        shopSku: {...sku, skuName: item?.itemName, businessType: item?.businessType},
        tradeQty: skuQty,
      })),
    )
  }

  // Moving and deleting look the same to the cart, as the lines disappear. Only the endpoint
  // differs.
  const takeOut = (ids: number[], send: typeof postApiTradeCartMoveToFavorite | typeof postApiTradeCartBatchDelete) =>
    change({
      lines: ids.map((id) => ({id, becomes: 'nothing'}) as const),
      request: (common, lines) => send({...common, cartLineIds: lines.map(({id}) => id)}),
    })

  function askToDelete(ids: number[], texts: 'deleteModal' | 'clearModal' = 'deleteModal') {
    // With nothing ticked, or nothing invalid, no question appears.
    if (!ids.length) return
    showConfirmDialog(
      t(`trade.cart.${texts}.title`),
      t(`trade.cart.${texts}.desc`),
      () => takeOut(ids, postApiTradeCartBatchDelete),
      {
        about: describe(ids),
        okText: t('common.action.delete'),
        isOkFilled: true,
      },
    )
  }

  function askToMove(ids: number[]) {
    if (!ids.length) return
    showConfirmDialog(
      t('trade.cart.favoriteModal.title'),
      t('trade.cart.favoriteModal.desc'),
      () => takeOut(ids, postApiTradeCartMoveToFavorite),
      {about: describe(ids), isOkFilled: true},
    )
  }

  // This runs at the press, so it also finds exchange goods whose whole store is ticked. Outside
  // editing the set is empty, and so is the result.
  const idsToEdit = () => linesToEdit(valid, editing.ticked ?? new Set()).map(({id}) => id)

  return {
    checkLine: usePersistFn((lineId: number, isChecked: boolean) => check({lineId}, isChecked)),
    checkShop: usePersistFn((shopId: number, isChecked: boolean) => check({shopId}, isChecked)),
    checkAll: usePersistFn((isChecked: boolean) => check('all', isChecked)),
    deleteLine: usePersistFn((id: number) => askToDelete([id])),
    moveLine: usePersistFn((id: number) => askToMove([id])),
    deleteTicked: usePersistFn(() => askToDelete(idsToEdit())),
    moveTicked: usePersistFn(() => askToMove(idsToEdit())),
    clearInvalid: usePersistFn(() =>
      askToDelete(
        invalid.map(({id}) => id),
        'clearModal',
      ),
    ),
  }
}
