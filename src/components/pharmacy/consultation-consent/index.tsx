/*
 * Asks the user to accept some warnings before the consultation's page opens. The caller opens the
 * dialog by setting `params` and has to clear them in `onClose`. Agreeing closes the dialog and
 * then navigates with the same parameters, while cancelling only closes it.
 */
import {View} from 'react-native'
import {ProcessDescription} from '@/components/pharmacy/process-description'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  /** The parameters of the consultation's page. The dialog is open while they are set. */
  params: ConsultationParams | undefined
  /** The cart has gifts or exchange purchases, which aren't ordered with the medicines. */
  leavesOutRewards?: boolean
  onClose: () => void
}

/**
 * These are ids, not texts. They are translated on each render, and `as const` keeps their literal
 * types for `t`.
 */
const warnings = [
  'trade.prescription.consent.1',
  'trade.prescription.consent.2',
  'trade.prescription.consent.3',
] as const

export function ConsultationConsent({params, leavesOutRewards, onClose}: Props) {
  // `params` belongs to the render that made this function, so they are still there after
  // `onClose` has made the caller clear them.
  const goOn = () => {
    onClose()
    if (params) NavigationService.navigate('ConsultationInfo', params)
  }
  return (
    <Modal visible={!!params} title={t('trade.prescription.title')} style={styles.box} onClose={onClose}>
      <ProcessDescription
        params={params}
        titleStyle={styles.title}
        descChildren={() => (
          <View style={styles.warnings}>
            {warnings.map((warning) => (
              <Text key={warning} style={styles.warning}>
                {t(warning)}
              </Text>
            ))}
            {leavesOutRewards && <Text style={styles.warning}>{t('trade.prescription.consent.rewards')}</Text>}
          </View>
        )}
        onOk={goOn}
        onCancel={onClose}
      />
    </Modal>
  )
}
