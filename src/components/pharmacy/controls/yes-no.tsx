import {View} from 'react-native'
import {Radio} from '@/kit/radio'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** 1: yes. 0: no. */
  value?: number | null
  onChange?: (answer: number) => void
  'aria-label'?: string
}

/** A form's control for a question. The kit's group of radios wouldn't follow the form's value. */
export const YesNo = ({value, onChange, 'aria-label': label}: Props) => (
  <View role="radiogroup" aria-label={label} style={styles.answers}>
    {[1, 0].map((answer) => (
      <Radio key={answer} position="left" value={answer} checked={value === answer} onChange={onChange}>
        {t(answer ? 'common.action.yes' : 'common.action.no')}
      </Radio>
    ))}
  </View>
)
