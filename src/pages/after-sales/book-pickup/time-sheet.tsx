/*
 * Lets the buyer pick the hour of a courier's visit in a bottom sheet. The answer with the working
 * hours goes through daysOf twice, first to see whether there is a time to offer and then to list
 * the days. The parent holds both the choice and the visibility: a picked time goes to onChoose,
 * while the button only calls onClose.
 */
import type {ComponentProps} from 'react'
import type {findPickupHours} from '@/api/trade/courier-pickup'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {DayTimes} from '@/components/common/day-times'
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {hoursOf, pickupDays} from './times'

type Hours = Awaited<ReturnType<typeof findPickupHours>>

interface Props {
  visible: boolean
  onClose: () => void
  hours: ComponentProps<typeof Answered<Hours>>['answer']
  chosen: string | undefined
  onChoose: (bookTime: string) => void
}

/**
 * The clock is read on each call, so hours that have passed drop out on the next render. With
 * hours from 9 to 18 at 17:30, today still offers 17:00 and 18:00.
 */
const daysOf = (answer: Hours) => pickupDays(hoursOf(answer?.msgData), backendNow())

export default function TimeSheet({visible, onClose, hours, chosen, onChoose}: Props) {
  return (
    <BottomSheet
      visible={visible}
      title={t('trade.aftersale.sfdoortodoor.selectVisitingTime')}
      useScrollView={false}
      footerProps={{btnText: t('trade.asApply.submit'), onPress: onClose}}
      onClose={onClose}
    >
      <Answered
        answer={hours}
        isEmpty={(answer) => daysOf(answer).every(({times}) => !times.length)}
        empty={<NoData text={t('trade.afterSales.noPickupTimes')} />}
      >
        {(answer) => <DayTimes days={daysOf(answer)} picked={chosen} onPick={onChoose} />}
      </Answered>
    </BottomSheet>
  )
}
