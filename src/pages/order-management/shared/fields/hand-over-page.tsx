import {useRef} from 'react'
import type {RefObject} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {delay} from 'es-toolkit/promise/delay'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSections} from '@/components/common/form-section'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {asOfNow} from '@/hooks/as-of-now'
import {askToCheck} from '@/hooks/pending-changes'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FieldDeclaration, FormHandle} from '@/kit/form-builder'
import {DOUBLE_TAP_MS, useSettled} from '@/kit/use-settled'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {destinationOf} from '../facts'
import {useOrderFromDesk} from '../find-order'
import type {DeskPlace} from '../find-order'
import {findUnchanged} from '../newest-order'
import {NoOrder} from '../no-order'
import {OrderSection} from '../order-section'
import type {DeskRecord} from '../search-desk'
import {sendOperation} from '../send-operation'

interface Props<Values> {
  title: string
  /** 0 if the link names no order. */
  orderId: DeskRecord['id']
  place: DeskPlace
  /** The desk's operation that has opened this page. */
  operation: string
  form: RefObject<FormHandle<Values> | null>
  /** One card for each list of fields. An empty list gets none. */
  fields: FieldDeclaration<NoInfer<Values>>[][]
  send: (values: Values) => Promise<unknown>
}

/** A form with which the staff hand an order to whoever delivers it. */
export function HandOverPage<Values>({title, orderId, place, operation, form, fields, send}: Props<Values>) {
  const order = useOrderFromDesk(orderId, place, operation)
  // A rider can be called without filling in anything, so a double tap on the button that opens this page would do it.
  const hasSettled = useSettled(true)
  // Backends may encrypt an address anew each time. So it is compared only until the staff have been shown another one.
  const hasNewAddress = useRef(false)
  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    const record = order?.data
    if (order && !record) {
      // The staff must see first which order they hand over.
      if ((await order.refetch()) && (await isStillShown())) await askToCheck(t('common.request.pageChanged'))
      return
    }
    const {values} = await form.current!.submitFields()
    if (!values) return
    const handOver = asOfNow(() => send(values)) // The staff may leave the page during the next request.
    if (order && record && !(await findUnchanged(record, place, operation, !hasNewAddress.current))) {
      const shown = await order.refetch()
      if (shown && !isEqual(destinationOf(shown), destinationOf(record))) hasNewAddress.current = true
      return delay(DOUBLE_TAP_MS) // The second tap of a double tap must not hand over what nobody has checked.
    }
    await sendOperation({code: operation, record, place}, handOver, 'trade.afterSales.submitted')
    if (await isStillShown(2000)) NavigationService.goBack()
  })
  return (
    <PageContainer title={title}>
      {orderId && order?.data !== null ? (
        <>
          <Sections>
            <OrderSection order={order} isHandedOver />
            <FormSections<Values> ref={form} cards={fields.map((card) => ({fields: card}))} />
          </Sections>
          <BottomBar>
            <BarButton disabled={!hasSettled} aria-busy={!hasSettled} loading={isBusy} onPress={submit}>
              {t('member.comment.submit')}
            </BarButton>
          </BottomBar>
        </>
      ) : (
        <NoOrder />
      )}
    </PageContainer>
  )
}
