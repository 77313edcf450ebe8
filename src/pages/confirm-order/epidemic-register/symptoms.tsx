/*
 * Offers the symptoms as checkboxes for a form field whose value is a single string. The string is
 * split for display, and each change hands a newly joined one to the form, which holds the only
 * state. The Chinese keys are the stored values, whatever language the labels have.
 */
import {View} from 'react-native'
import {without} from 'es-toolkit/array/without'
import {tick} from '@/components/pharmacy/controls/health-lists'
import {Checkbox} from '@/kit/checkbox'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

const symptoms = {
  发热: 'epidemicRegister.symptom.fever',
  咳嗽: 'epidemicRegister.symptom.cough',
  胸闷: 'epidemicRegister.symptom.chestTightness',
  无: 'prescription.health.option.none',
} satisfies Record<string, MessageId>

interface Props {
  /** The ticked symptoms, joined by commas. */
  value?: string | null
  onChange?: (value: string) => void
  'aria-label'?: string
}

export function Symptoms({value, onChange, 'aria-label': label}: Props) {
  // Splitting an empty string would give a list with one empty entry, which would then be joined
  // into the next value.
  const ticked = value ? value.split(',') : []
  return (
    <View role="group" aria-label={label} style={styles.symptoms}>
      {Object.entries(symptoms).map(([symptom, name]) => (
        <Checkbox
          key={symptom}
          checked={ticked.includes(symptom)}
          style={styles.symptom}
          onChange={(isOn) => onChange?.((isOn ? tick(ticked, symptom) : without(ticked, symptom)).join())}
        >
          {t(name)}
        </Checkbox>
      ))}
    </View>
  )
}
