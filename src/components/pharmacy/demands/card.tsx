/*
 * Draws one prescription demand: patient, status, a note if it can be bought, and its medicines.
 * In a list the facts are a link to the demand's page, with the action buttons below them. On that
 * page itself only the facts remain.
 */
import {memo} from 'react'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {CardHeader} from '@/components/order/card/header'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Actions} from './actions'
import type {DemandHost} from './actions'
import {DemandLine} from './line'
import {isReady, statusMap} from './status'
import {colours, styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `from` is the staff mall that has opened the page. */
    PrescriptionDetail: {id: number; from?: DemandHost | undefined}
  }
}

interface Props {
  data: PrescriptionDemand
  /** The staff mall that shows the card. "prescription-detail" is the demand's own page, which has its own buttons. */
  from?: DemandHost | 'prescription-detail' | undefined
}

/**
 * `memo` skips the render while `data` and `from` stay the same references, so a demand that is
 * changed in place wouldn't be drawn anew.
 */
export const PrescriptionCard = memo(function PrescriptionCard({data: demand, from}: Props) {
  const {id, status, baseData, purchaseOrderLineList} = demand
  const patient = baseData?.patientInfo?.name
  // A status that `statusMap` doesn't know gives `undefined`, and the card then shows no status
  // text.
  const label = statusMap[status]
  const facts = (
    <>
      <CardHeader
        title={patient && t('prescription.card.patient', {name: patient})}
        status={<Text style={[styles.status, {color: colours[status]}]}>{label && t(label)}</Text>}
      />
      {isReady(demand) && <Text style={styles.note}>{t('prescription.card.check')}</Text>}
      {purchaseOrderLineList?.map((line) => (
        <DemandLine key={line.id} line={line} />
      ))}
    </>
  )
  // This return also narrows `from` to a `DemandHost` or `undefined`, the only values that the
  // route and `Actions` accept.
  if (from === 'prescription-detail') return <Section>{facts}</Section>
  // The buttons stand outside the link, so that pressing one doesn't count as pressing the card.
  return (
    <Section>
      <Touchable
        role="link"
        style={styles.facade}
        onPress={() => NavigationService.navigate('PrescriptionDetail', {id, from})}
      >
        {facts}
      </Touchable>
      <Actions demand={demand} from={from} />
    </Section>
  )
})
