/*
 * Shows an order's facts and prescription pictures, takes a pass or a refusal, and sends it to one
 * of two endpoints by the kind of record. A paper record has a form in place of the goods list,
 * and its values join the decision in one request. Submitting keeps a fixed order: the decision,
 * the form, the request, and last the step back to the page before.
 */
import {useRef, useState} from 'react'
import {auditOfflinePrescription, auditPrescription} from '@/api/order-management/orders'
import type {OfflineAudit} from '@/api/order-management/orders'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {Section, Sections} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {Spots} from '@/kit/keyboard-scroll-view/spots'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Facts, keyFactsOf} from '@/pages/order-management/shared/facts'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {GoodsLines} from '@/pages/order-management/shared/goods-lines'
import {linesOf} from '@/pages/order-management/shared/lines'
import {Pictures} from '@/pages/order-management/shared/pictures'
import type {DeskOrder, DeskParcel, DeskPaper} from '@/pages/order-management/shared/search-desk'
import {sendOperation} from '@/pages/order-management/shared/send-operation'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Decision} from './decision'
import {getPaperFields} from './paper-fields'
import type {Paper} from './paper-fields'
import {styles} from './style'

interface Props {
  order: DeskOrder | DeskParcel | DeskPaper
  place: DeskPlace
}

/** Audits the prescription of an order, or one on paper, whose data the staff confirm too. */
export function PrescriptionAudit({order, place}: Props) {
  // Undefined until the staff choose, so that a refusal (false) isn't taken for no answer.
  const [isApproved, decide] = useState<boolean>()
  // Filled for a paper record alone, as no other kind renders the form.
  const form = useRef<FormHandle<Paper>>(null)
  const [spots] = useState(() => new Spots<'decision'>())
  const isOnPaper = order.kind === 'paper'

  const audit = (code: string, send: () => Promise<unknown>) =>
    sendOperation({code, record: order, place}, send, 'orderManagement.audit.done')
  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    // Compared with undefined, because a plain falsy test would stop a refusal too.
    if (isApproved === undefined) {
      spots.show('decision')
      return Toast.info(t('orderManagement.audit.chooseResult'))
    }
    if (isOnPaper) {
      // The form is on screen whenever isOnPaper is true, hence the assertion. Without values
      // nothing is sent and the page stays open.
      const {values} = await form.current!.submitFields()
      if (!values) return
      // The two endpoints word the decision differently: here true becomes PASS and false REFUSE,
      // while the other branch sends the boolean itself.
      const paper: OfflineAudit = {
        ...values,
        prescriptionOMSCode: place.prescriptionOMSCode ?? '',
        prescriptionStatusDict: 'WAIT_AUDIT',
        channel: order.channel ?? order.channelBO,
        prescriptionImage: order.prescriptionImage,
        auditOperationTypeDict: isApproved ? 'PASS' : 'REFUSE',
      }
      await audit('AUDIT_OFFLINE_PRESCRIPTION', () => auditOfflinePrescription(paper))
    } else {
      const answer = {fulfilmentOrderId: order.id, auditResult: isApproved, shopId: order.shop?.id}
      await audit('AUDIT_PRESCRIPTION_ORDER', () => auditPrescription(answer))
    }
    // The staff may have left during the request, and going back then would close some other page.
    if (await isStillShown()) NavigationService.goBack()
  })

  return (
    <>
      <Sections ref={spots.scroller}>
        <Section>
          <Facts facts={keyFactsOf(order)} />
          {!isOnPaper && <GoodsLines lines={linesOf(order)} />}
        </Section>
        <Section title={t('orderManagement.audit.prescription')}>
          <Prescription urls={[order.prescriptionImage || []].flat()} />
        </Section>
        {isOnPaper && <FormSection<Paper> ref={form} initialValues={order} fields={getPaperFields()} />}
        <Decision ref={spots.at('decision')} isApproved={isApproved} onDecide={decide} />
      </Sections>
      <BottomBar>
        <BarButton loading={isBusy} onPress={submit}>
          {t('member.comment.submit')}
        </BarButton>
      </BottomBar>
    </>
  )
}

/**
 * The caller flattens the image first: a single url gives a list of one, and no image gives an
 * empty list, for which just the count of 0 shows.
 */
const Prescription = ({urls}: {urls: string[]}) => (
  <>
    {urls.length > 0 && <Pictures urls={urls} size={72} />}
    <Text style={styles.count}>{t('orderManagement.audit.pictures', {count: urls.length})}</Text>
  </>
)
