/*
 * Draws a pill-shaped button that asks in a dialog before it opens the scanner page. The variant
 * picks the pill's height, its font size and the dialog's title from one table, and `from` travels
 * on to the scanner as a route parameter.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

const TOUCH_HEIGHT = 44

const variants = {
  home: {height: 24, fontSize: 12, title: 'common.scan.ask.homeTitle'},
  market: {height: 28, fontSize: 12, title: 'common.scan.ask.title'},
  category: {height: 36, fontSize: 14, title: 'common.scan.ask.title'},
} as const

interface Props {
  variant?: keyof typeof variants
  /** The staff mall in which the scanned product is searched. */
  from?: 'internal' | 'customerMarket'
}

export function ScanButton({variant = 'category', from}: Props) {
  const {height, fontSize, title} = variants[variant]
  // The padding enlarges the touch area to 44 points and the equal negative margin gives the space
  // back, so the row stays as high as the pill: for `market`, (44 - 28) / 2 = 8 above and below.
  const reach = (TOUCH_HEIGHT - height) / 2
  const ask = () =>
    showConfirmDialog(
      t(title),
      t('common.scan.ask.text'),
      () => NavigationService.navigate('ScanPage', from && {from}),
      {okText: t('common.scan.ask.go')},
    )
  return (
    <Touchable style={{paddingVertical: reach, marginVertical: -reach}} onPress={ask}>
      <View style={[styles.pill, {height}]}>
        <Icon type="scancode" size={16} color={themes.$white} />
        <Text numberOfLines={1} style={[styles.text, {fontSize}]}>
          {t('common.scan.findMedicine')}
        </Text>
      </View>
    </Touchable>
  )
}
