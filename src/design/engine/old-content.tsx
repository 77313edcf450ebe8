import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/** Lies over the lower edge of an old page whose new version couldn't be loaded. */
export function OldContent({onRetry}: {onRetry: () => void}) {
  return (
    <View style={styles.old}>
      <View role="alert" style={styles.oldPill}>
        <Text style={styles.oldText}>{t('common.loadFailed.old')}</Text>
        <Touchable style={styles.oldRetry} onPress={onRetry}>
          <Text style={styles.oldRetryText}>{t('common.loadFailed.retry')}</Text>
        </Touchable>
      </View>
    </View>
  )
}
