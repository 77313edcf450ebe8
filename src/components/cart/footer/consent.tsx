/*
 * Puts the steps of a consultation into a modal dialog and adds fixed warnings to them. Closing
 * the dialog counts as cancelling, since both end in `onCancel`.
 */
import {View} from 'react-native'
import {ProcessDescription} from '@/components/pharmacy/process-description'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  visible: boolean
  params: ConsultationParams
  onOk: () => void
  onCancel: () => void
}

/**
 * Each text is also the key of its row, so no two may be equal. The numbers are part of the texts
 * and must be adapted when the order changes.
 */
const warnings = [
  '1、请您再次确认用过该药品且无不良反应，如未用过请勿购买；',
  '2、应严格按原处方和《药品说明书》使用（严格对照用法用量、不良反应、禁忌、注意事项和药物相互作用）；',
  '3、用药期间如有不适，请立即停药并及时到当地医院就诊。',
]

/** Before a consultation: its steps, and what the buyer must know. */
export const Consent = ({visible, ...props}: Props) => (
  <Modal visible={visible} style={styles.consent} onClose={props.onCancel}>
    <ProcessDescription
      {...props}
      titleStyle={styles.consentTitle}
      descChildren={() => (
        <View style={styles.warnings}>
          {warnings.map((warning) => (
            <Text key={warning} style={styles.warning}>
              {warning}
            </Text>
          ))}
        </View>
      )}
    />
  </Modal>
)
