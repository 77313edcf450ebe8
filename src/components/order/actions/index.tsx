/*
 * Draws an order's buttons and its "more" menu, and runs the operation that is pressed. `offersOf`
 * decides what is offered, and `run` hands the operation a job with all it may need: the order,
 * ways to refresh and to open a sheet, and checks whether its result is still wanted. A sheet
 * lives beside the bar, not in it, so it outlasts the buttons.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import type {PackageToSign} from '@/api/trade/packages'
import {ActionButtons} from '@/components/common/action-buttons'
import {laterSheet} from '@/components/common/later-sheet'
import {useOutdated} from '@/components/common/paged-list/use-outdated'
import {paymentStateOf} from '@/components/order/payment-state'
import {useUntilChange} from '@/components/order/use-until-change'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {outOfReach} from '@/kit/out-of-reach'
import {Popover} from '@/kit/popover'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStillWanted} from '@/services/navigation'
import {offersOf} from './operations'
import type {Operation} from './operations'
import {styles} from './style'
import type {Sheet, Source} from './types'

/**
 * The sheets are imported separately, so their code isn't part of this module's static imports.
 */
const ActionSheet = laterSheet(() => import('./sheets'))

interface Props {
  order: TradeOrder
  source: Source
  parcel?: PackageToSign
  refreshData: (delayMs?: number) => unknown
}

export function OrderActions({order, source, parcel, refreshData: load}: Props) {
  // Stays undefined until an operation opens a sheet, and nothing is rendered for it before that.
  const [sheet, setSheet] = useState<Sheet>()
  const {key, open, ...frame} = useSheet()
  const openSheet = (next: Sheet) => {
    setSheet(next)
    open()
  }
  const [isOutdated, markOutdated] = useOutdated(order)
  // The order is marked before loading starts, so the old buttons are out of reach while the new
  // state is on its way.
  const refreshData = (delayMs?: number) => {
    markOutdated()
    return load(delayMs)
  }
  const untilChange = useUntilChange(order.displayStatus)
  // `untilChange()` and `createStillWanted()` are called at the press, not at rendering, so they
  // refer to the state and page at that moment. Menu and buttons share this `run`, and with it the
  // guard against sending twice.
  const [run, isBusy] = useSendOnce(({act}: Operation) =>
    act({order, source, parcel, refreshData, openSheet, signal: untilChange(), isStillShown: createStillWanted()}),
  )

  const {buttons, menu} = offersOf(order, source)
  // The sheet must stay open when its operation leaves the order without buttons.
  return (
    <>
      {buttons.length + menu.length > 0 && (
        <View
          style={[styles.bar, source === 'detail' ? styles.inBottomBar : styles.inCard]}
          {...outOfReach(isOutdated)}
        >
          {menu.length > 0 && (
            <Popover
              isShadow
              aria-label={t('common.viewMoreModal.viewMore')}
              animation={false}
              placement={source === 'detail' ? 'top-left' : 'bottom-left'}
              overlay={menu.map((operation) => (
                <Popover.Item
                  key={operation.code}
                  text={t(operation.menuText ?? operation.text)}
                  onPress={() => void run(operation)}
                />
              ))}
            >
              <Text style={styles.more}>{t('common.viewMoreModal.viewMore')}</Text>
            </Popover>
          )}
          <ActionButtons
            isBusy={isBusy || isOutdated}
            isHigh={source === 'detail' && paymentStateOf(order) === 'due'}
            actions={buttons.map((operation) => ({
              text: t(operation.text),
              kind: operation.kind,
              onPress: () => run(operation),
            }))}
          />
        </View>
      )}
      {sheet && <ActionSheet key={key} {...frame} {...{sheet, order, refreshData, untilChange}} />}
    </>
  )
}
