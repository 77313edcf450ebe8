/*
 * Draws the steps of the process as one row of texts with an arrow between neighbours, where
 * `index > 0` keeps an arrow from standing before the first.
 */
import {Fragment} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {steps} from '@/components/pharmacy/process-description/steps'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * The highlight sits on index 0 by `!index`, not on a measured progress.
 */
export const NextSteps = () => (
  <View style={styles.way}>
    {steps.map((step, index) => (
      <Fragment key={step}>
        {index > 0 && <Icon type="right" size={10} color={themes.$colorIconAssist} />}
        <Text numberOfLines={1} style={[styles.step, !index && styles.currentStep]}>
          {t(`trade.prescription.step.${step}`)}
        </Text>
      </Fragment>
    ))}
  </View>
)
