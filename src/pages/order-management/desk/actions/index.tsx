/*
 * Shows the operations that an order offers and runs the one that is pressed. `offersOf` splits
 * them into buttons and a menu, and both lead to `run`, which calls the operation's `act` with a
 * job built from the order, its place and the callbacks here. Operations that send something come
 * back through `change`, which marks the card as outdated and reloads the desk. The bar counts as
 * outdated while an operation runs, while a request is sent, and after a change until fresh data
 * arrives.
 */
import {useState} from 'react'
import {ActionButtons} from '@/components/common/action-buttons'
import {useOutdated} from '@/components/common/paged-list/use-outdated'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {chooseAction} from '@/kit/action-sheet'
import {ImageViewer} from '@/kit/image-viewer'
import {Loading} from '@/kit/loading'
import {Outdated} from '@/kit/outdated'
import {Text} from '@/kit/text'
import {sendOperation} from '@/pages/order-management/shared/send-operation'
import {t} from '@/services/intl'
import {offersOf} from './operations'
import type {Operation} from './operations'
import {deskPlaceOf} from './order-at-desk'
import type {OrderAtDesk} from './order-at-desk'
import type {ReasonQuestion} from './reason-sheet'
import {styles} from './style'
import type {Change} from './types'
import {useNewest} from './use-newest'
import {usePickUpCheck} from './use-pick-up-check'

interface Props extends OrderAtDesk {
  /**
   * Called after a successful change, and by `useNewest` when it finds that the record has
   * changed.
   */
  refreshData: () => void
  /** Opens the `ReasonSheet`. It isn't part of the card, so that it stays open when the order leaves the list. */
  askReason: (question: ReasonQuestion) => void
}

/** The operations that staff can do with an order: at most three buttons, and a menu for the rest. */
export function OrderActions({refreshData, askReason, ...place}: Props) {
  const {order} = place
  const [isPrescriptionShown, showPrescription] = useState(false)
  const [isOutdated, markOutdated] = useOutdated(order)
  // Needed besides `isBusy`: the reason sheet and the pick-up prompt call `change` later, when the
  // `run` that opened them may have ended.
  const [isSending, setSending] = useState(false)
  const deskPlace = deskPlaceOf(place)
  // If sending fails, the card is neither marked nor reloaded, and the error reaches the caller,
  // which can then keep its sheet or prompt open. The flag is cleared in both cases.
  const change: Change = async (code, send, done) => {
    setSending(true)
    try {
      await sendOperation({code, record: order, place: deskPlace}, send, done)
      markOutdated()
      refreshData()
    } finally {
      setSending(false)
    }
  }
  const [findNewest, isAsking] = useNewest(order, deskPlace, refreshData)
  const askPickUpCode = usePickUpCheck({change, findNewest})
  const job = {
    ...place,
    change,
    findNewest,
    // The sheet gets the newest record, not the one on the card. Paper prescriptions are ruled out
    // because `ReasonQuestion` doesn't accept them.
    async askReason() {
      const newest = await findNewest()
      if (newest && newest.kind !== 'paper' && (await isStillShown())) askReason({order: newest, change})
    },
    askPickUpCode,
    // The inner call is the state setter from above, not this property.
    showPrescription: () => showPrescription(true),
  }
  const [run, isBusy, isStillShown] = useSendOnce(async ({act}: Operation) => {
    // `isStillShown` is added only here, because it comes from the same `useSendOnce` call that
    // takes this function.
    await act({...job, isStillShown})
    // The operation continues on another page. The list is loaded again on the return.
    if (!(await isStillShown())) markOutdated()
  })
  const mustWait = isBusy || isSending || isOutdated

  const {buttons, menu} = offersOf(order)
  async function openMenu() {
    const chosen = await chooseAction({
      title: t('orderManagement.action.more'),
      actions: Object.fromEntries(menu.map(({text}) => [text, t(text)])),
      cancel: t('common.modal.closeBtn'),
    })
    // The message ids are the keys of the sheet's actions, so the chosen key leads back to its
    // operation. An answer that matches no id runs nothing.
    const operation = menu.find(({text}) => text === chosen)
    if (operation) await run(operation)
  }

  // Accepts one picture, a list or none: `'a'` gives `['a']`, `['a', 'b']` stays as it is, and
  // null gives `[]`.
  const pictures = [order.prescriptionImage || []].flat()
  return (
    <>
      {buttons.length + menu.length > 0 && (
        <Outdated isOutdated={mustWait} style={styles.bar}>
          {menu.length > 0 && (
            <Touchable style={styles.more} onPress={openMenu}>
              <Text style={styles.moreText}>{t('common.viewMoreModal.viewMore')}</Text>
            </Touchable>
          )}
          <ActionButtons
            actions={buttons.map((operation) => ({
              text: t(operation.text),
              kind: operation.kind,
              onPress: () => run(operation),
            }))}
          />
        </Outdated>
      )}
      <Loading toast visible={isAsking} />
      {isPrescriptionShown && (
        <ImageViewer data={pictures.map((url) => ({url}))} onClose={() => showPrescription(false)} />
      )}
    </>
  )
}
