/*
 * Builds the row of buttons below a demand's card. The demand's status, sale channel and pictures
 * decide which buttons appear, through the predicates in `status`, while `from` hides the order
 * button in the customers' mall and is passed on to a new consultation. Several buttons can show
 * at once, in the order of the list.
 */
import {View} from 'react-native'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {openDemandCheckout} from '@/services/checkout/demand'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {consultAgain, explainRefusal} from './new-consultation'
import {canConsultAgain, isReady, isUsed} from './status'
import {styles} from './style'
import {useOrderOpener} from './use-order-opener'

/** The staff mall that shows the list of demands. */
export type DemandHost = 'internal' | 'customerMarket'

export function Actions({demand, from}: {demand: PrescriptionDemand; from?: DemandHost | undefined}) {
  const {id, status, baseData} = demand
  // The hook runs for every demand, even one without an order button, because React needs the same
  // hooks in each render.
  const [openOrder, isOpening] = useOrderOpener(id)

  const view = () => NavigationService.push('PrescriptionView', {id})
  const buy = () => openDemandCheckout(demand)

  // Each entry is either a button or a falsy value, which the filter drops. A `WAITING_ORDER`
  // demand with one picture gives "view" and "buy".
  const buttons = [
    !!baseData?.preScImageListByObs?.length && (
      <Action key="view" text={t('prescription.action.view')} onPress={view} />
    ),
    isReady(demand) && <Action key="buy" type="primary" text={t('prescription.action.buy')} onPress={buy} />,
    canConsultAgain(demand) && (
      <Action key="again" text={t('consultation.again')} onPress={() => consultAgain(demand, from)} />
    ),
    status === 'AUDIT_REJECT' && (
      <Action key="refusal" text={t('prescription.action.refusal')} onPress={() => explainRefusal(demand, from)} />
    ),
    // Staff can't open a customer's order.
    isUsed(demand) && from !== 'customerMarket' && (
      <Action key="order" text={t('trade.payResult.lookOrder')} loading={isOpening} onPress={openOrder} />
    ),
  ].filter(Boolean)
  // Without buttons this gives `false`, so React draws no empty row.
  return buttons.length > 0 && <View style={styles.actions}>{buttons}</View>
}

/**
 * `look` carries only `type` and `loading`. The handler gets no press event, and `void` drops the
 * promise it may return.
 */
const Action = ({
  text,
  onPress,
  ...look
}: Pick<ButtonProps, 'type' | 'loading'> & {text: string; onPress: () => unknown}) => (
  <Button
    size="small"
    capsule
    {...look}
    style={styles.button}
    textStyle={styles.buttonText}
    onPress={() => void onPress()}
  >
    {text}
  </Button>
)
