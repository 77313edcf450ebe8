/*
 * Offers a button that opens the consultation for the goods of this order.
 */
import {Section} from '@/components/common/section'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useCheckout} from '../context'
import type {CheckoutParams} from '../params'
import {styles} from './style'

/** The way to a doctor, who has to prescribe it first. */
export function ConsultationSection() {
  const {params} = useCheckout()
  return (
    <Section title={t('trade.preorder.consultation.title')}>
      <Text style={styles.note}>{t('trade.preorder.consultation.note')}</Text>
      <Button type="secondary" capsule icon="add-to" onPress={() => openConsultation(params)}>
        {t('trade.preorder.consultation.add')}
      </Button>
    </Section>
  )
}

/**
 * The goods travel as JSON text in a single parameter, and an order without lines gives an empty
 * list. `orderedQty` counts where `tradeQty` is missing or 0: with 0 and 2, the quantity is 2.
 */
function openConsultation({redirect, route}: CheckoutParams) {
  const goods = (redirect.orderLineList ?? []).map(({sku, tradeQty, orderedQty}) => ({
    shopSkuId: sku?.id,
    purchaseQty: tradeQty || orderedQty,
  }))
  NavigationService.navigate('ConsultationInfo', {shopSku: JSON.stringify(goods), alfrom: route.from})
}
