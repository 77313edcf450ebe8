/*
 * A sheet of options of which several can be ticked. It works on its own copy of the choice and
 * reports it once, when the button is pressed.
 */
import {useState} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {TickRow} from '@/components/common/tick-sheet/tick-row'
import {t} from '@/services/intl'
import {tick} from './health-lists'

interface Props {
  title: string
  options: readonly {value: string; label: string}[]
  chosen: readonly string[]
  onChoose: (values: string[]) => void
  visible: boolean
  onClose: () => void
}

/** The ticks are applied only by a press on the sheet's button. */
export function OptionSheet({title, options, chosen, onChoose, ...sheet}: Props) {
  // `chosen` is read only on mounting. A caller has to give the sheet a new `key` to start from
  // another choice.
  const [ticked, setTicked] = useState(() => [...chosen])
  // Closing the sheet in any other way drops the ticks.
  const choose = () => {
    onChoose(ticked)
    sheet.onClose()
  }
  return (
    <BottomSheet {...sheet} title={title} footerProps={{btnText: t('prescription.health.choose'), onPress: choose}}>
      {options.map(({value, label}) => (
        <TickRow key={value} isTicked={ticked.includes(value)} onPress={() => setTicked((now) => tick(now, value))}>
          {label}
        </TickRow>
      ))}
    </BottomSheet>
  )
}
