/*
 * Loads a prescription demand by its id and hands it to the render function of the page around it.
 * A skeleton fills the wait, and if there is no demand, a notice offers the way to the list.
 */
import type {ReactNode} from 'react'
import {getInnerPurchaseDetail} from '@/api/item/purchase'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

async function getDemand(id: number | undefined) {
  // A missing id or 0 sends no request and gives null. An answer without an order gives undefined,
  // so both cases end in the same notice.
  return id ? (await getInnerPurchaseDetail({purchaseOrderId: id}))?.purchaseOrder : null
}

interface Props {
  id: number | undefined
  /**
   * Runs only with a loaded demand, so pages need no check for a missing one.
   */
  children: (demand: PrescriptionDemand) => ReactNode
}

/**
 * Loads the demand whenever the page shows: meanwhile a pharmacist may have approved it, or its medicines may have been
 * bought.
 */
export function AskedDemand({id, children}: Props) {
  const answer = useAnswer(getDemand, id, {isLive: true})
  return (
    <Answered answer={answer} empty={<NoDemand />} skeleton={<Skeleton kind="detail" />}>
      {children}
    </Answered>
  )
}

const NoDemand = () => (
  <NoData
    actions={[{text: t('prescription.list.title'), onPress: () => NavigationService.navigate('PrescriptionList')}]}
  />
)
