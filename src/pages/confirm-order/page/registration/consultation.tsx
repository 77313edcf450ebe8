/*
 * Shows the steps for buying prescription medicines and a button that leads to the consultation
 * form. `hasPrescription` decides whether anything appears at all. Once the slot has `baseData`,
 * only the section with the button goes, while the steps stay.
 */
import {Section} from '@/components/common/section'
import {ProcessDescription} from '@/components/pharmacy/process-description'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useCheckout} from '../context'
import type {CheckoutParams} from '../params'
import {useSlot} from '../slot'
import {Spot} from '../spot'
import {hasPrescription} from './prescription'
import {styles} from './style'

/** Explains how to buy prescription medicines. If no doctor has prescribed them yet, it leads to one. */
export function Consultation() {
  const {params} = useCheckout()
  const slot = useSlot()
  if (!hasPrescription(params, slot)) return null
  return (
    <>
      <Section flush>
        <ProcessDescription isShowAction={false} />
      </Section>
      {!slot.baseData && (
        <Section title={t('trade.preorder.consultation.title')}>
          <Spot message="trade.preorder.error.prescriptionRequired">
            <Text style={styles.note}>{t('trade.preorder.consultation.note')}</Text>
          </Spot>
          <Button type="secondary" capsule icon="add-to" onPress={() => openConsultation(params)}>
            {t('trade.preorder.consultation.add')}
          </Button>
        </Section>
      )}
    </>
  )
}

/**
 * Takes the goods from the lines that the checkout was opened with, not from the backend's last
 * answer. Without lines the form gets an empty list.
 */
function openConsultation({input, route}: CheckoutParams) {
  // A `tradeQty` of 0 counts as missing because of `||`: with 0 and an `orderedQty` of 2, the form
  // gets 2.
  const goods = (input.orderLineList ?? []).map(({sku, tradeQty, orderedQty}) => ({
    shopSkuId: sku?.id,
    purchaseQty: tradeQty || orderedQty,
  }))
  NavigationService.navigate('ConsultationInfo', {shopSku: JSON.stringify(goods), alfrom: route.from})
}
