import {useState} from 'react'
import {View} from 'react-native'
import {ActionButtons} from '@/components/common/action-buttons'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {chooseAction} from '@/kit/action-sheet'
import {ImageViewer} from '@/kit/image-viewer'
import {outOfReach} from '@/kit/out-of-reach'
import {Text} from '@/kit/text'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import {t} from '@/services/intl'
import {offersOf} from './operations'
import type {Operation} from './operations'
import type {OrderAtDesk} from './order-at-desk'
import {ReasonSheet} from './reason-sheet'
import {styles} from './style'
import {usePickUpCheck} from './use-pick-up-check'

interface Props extends OrderAtDesk {
  refreshData: () => void
  /** The newest rows couldn't be loaded. */
  isError: boolean
}

/** The operations that staff can do with an order: at most three buttons, and a menu for the rest. */
export function OrderActions({refreshData, isError, ...place}: Props) {
  const {order} = place
  const {key, open, ...sheet} = useSheet()
  const [isPrescriptionShown, showPrescription] = useState(false)
  // After an operation, this order shows its old buttons until the list has loaded again, so they are disabled
  // meanwhile. If the list fails to load, they are enabled again: the backend refuses an operation that is already
  // done.
  const [outdated, setOutdated] = useState<DeskRecord>()
  async function change(request: Promise<unknown>) {
    setOutdated(order)
    await request.finally(refreshData)
  }
  const askPickUpCode = usePickUpCheck(place, change)
  const job = {...place, change, askReason: open, askPickUpCode, showPrescription: () => showPrescription(true)}
  const [run, isBusy, isStillShown] = useSendOnce(async ({act}: Operation) => {
    await act(job)
    // The operation continues on another page. The list is loaded again on the return.
    if (!(await isStillShown())) setOutdated(order)
  })
  const mustWait = isBusy || (outdated === order && !isError)

  const {buttons, menu} = offersOf(order)
  async function openMenu() {
    const chosen = await chooseAction({
      title: t('orderManagement.action.more'),
      actions: Object.fromEntries(menu.map(({text}) => [text, t(text)])),
      cancel: t('common.modal.closeBtn'),
    })
    const operation = menu.find(({text}) => text === chosen)
    if (operation) await run(operation)
  }

  const pictures = [order.prescriptionImage || []].flat()
  return (
    <>
      {buttons.length + menu.length > 0 && (
        <View style={[styles.bar, mustWait && styles.busy]} {...outOfReach(mustWait)}>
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
        </View>
      )}
      {key > 0 && order.kind !== 'paper' && (
        <ReasonSheet key={key} {...sheet} {...place} order={order} change={change} />
      )}
      {isPrescriptionShown && (
        <ImageViewer data={pictures.map((url) => ({url}))} onClose={() => showPrescription(false)} />
      )}
    </>
  )
}
