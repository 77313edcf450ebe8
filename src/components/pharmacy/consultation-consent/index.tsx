import {View} from 'react-native'
import {ProcessDescription} from '@/components/pharmacy/process-description'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** Of the consultation. Without them it is closed. */
  params: ConsultationParams | undefined
  onOk: () => void
  onCancel: () => void
}

const warnings = [
  'trade.prescription.consent.1',
  'trade.prescription.consent.2',
  'trade.prescription.consent.3',
] as const

/** Before a consultation: its steps, and what the buyer must know. */
export const ConsultationConsent = (props: Props) => (
  <Modal visible={!!props.params} style={styles.box} onClose={props.onCancel}>
    <ProcessDescription
      {...props}
      titleStyle={styles.title}
      descChildren={() => (
        <View style={styles.warnings}>
          {warnings.map((warning) => (
            <Text key={warning} style={styles.warning}>
              {t(warning)}
            </Text>
          ))}
        </View>
      )}
    />
  </Modal>
)
