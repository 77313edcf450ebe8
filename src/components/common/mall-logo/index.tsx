import {View} from 'react-native'
import {MALL_NAME} from '@/constants/names'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {styles} from './style'

// The same drawing as on the app's icon.
const MARK = [
  {d: 'M9 0h14a9 9 0 0 1 9 9v14a9 9 0 0 1-9 9H9a9 9 0 0 1-9-9V9a9 9 0 0 1 9-9Z', fill: themes.$white},
  {
    d: 'M14 6h4q1.5 0 1.5 1.5v5h5q1.5 0 1.5 1.5v4q0 1.5-1.5 1.5h-5v5q0 1.5-1.5 1.5h-4q-1.5 0-1.5-1.5v-5h-5Q6 19.5 6 18v-4q0-1.5 1.5-1.5h5v-5Q12.5 6 14 6Z',
    fill: themes.$primaryColor,
  },
]

const Mark = () => <Vector viewBox="0 0 32 32" paths={MARK} style={styles.mark} />

/** The shop's logo in white, for coloured backgrounds. */
export const MallLogo = () => (
  <View accessible role="img" aria-label={MALL_NAME} style={[styles.row, styles.logo]}>
    <Mark />
    <View>
      <Text style={styles.name}>{MALL_NAME}</Text>
      <Text style={styles.slogan}>{t('common.home.slogan')}</Text>
    </View>
  </View>
)

/**
 * The title of the online mall, which delivers everywhere. The stores' mall shows the user's position in this place.
 */
export const OnlineMallTitle = () => (
  <View style={[styles.row, styles.online]}>
    <Mark />
    <Text numberOfLines={1} style={styles.title}>
      {t('common.home.headTitle')}
    </Text>
  </View>
)
