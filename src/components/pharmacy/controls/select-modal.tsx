/*
 * Lets a form's user choose from one of the health lists. `SelectModal` draws the row and keeps no
 * choice of its own, while `HealthSheet` holds the ticks until its button is pressed. The choice
 * then goes through `onChange` to the form, which passes it back as `value`.
 */
import {useState} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Opener} from '@/components/common/form-section/opener'
import {TickRow} from '@/components/common/tick-sheet/tick-row'
import {useSheet} from '@/hooks/use-sheet'
import {t} from '@/services/intl'
import {healthLists, nameOf, tick} from './health-lists'
import type {HealthList} from './health-lists'

interface Props {
  type: HealthList
  /** What the form holds: it is always what shows. */
  value?: readonly string[] | null
  onChange?: (options: string[]) => void
  'aria-label'?: string
}

/** A form's control for what a patient has, or has had. */
export function SelectModal({type, value, onChange, ...names}: Props) {
  // A form without an answer passes null or undefined, which counts as nothing chosen.
  const chosen = value ?? []
  // The sheet is mounted only once `key` is above 0, and a changed key discards the ticks of the
  // sheet before.
  const {key, open, ...sheet} = useSheet()
  return (
    <>
      <Opener
        {...names}
        chosen={chosen.map(nameOf)}
        placeholder={t('prescription.health.pleaseChoose')}
        onPress={open}
      />
      {key > 0 && <HealthSheet key={key} {...sheet} {...{type, chosen}} onChoose={(options) => onChange?.(options)} />}
    </>
  )
}

interface SheetProps {
  type: HealthList
  chosen: readonly string[]
  onChoose: (options: string[]) => void
  visible: boolean
  onClose: () => void
}

function HealthSheet({type, chosen, onChoose, ...sheet}: SheetProps) {
  // A copy taken on mounting, so ticks don't touch the form's list.
  const [ticked, setTicked] = useState(() => [...chosen])
  const {title, options} = healthLists[type]
  // Hands over the whole list, not just the changes, and then closes the sheet.
  const choose = () => {
    onChoose(ticked)
    sheet.onClose()
  }
  return (
    <BottomSheet {...sheet} title={t(title)} footerProps={{btnText: t('prescription.health.choose'), onPress: choose}}>
      {options.map((option) => (
        <TickRow key={option} isTicked={ticked.includes(option)} onPress={() => setTicked(tick(ticked, option))}>
          {nameOf(option)}
        </TickRow>
      ))}
    </BottomSheet>
  )
}
