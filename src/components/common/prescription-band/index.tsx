import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

const sheet = createStyle({
  band: {
    position: 'absolute',
    top: '50%',
    left: 0,
    width: '100%',
    transform: [{translateY: '-50%'}], // The height isn't fixed: on a small picture the text has two lines.
    padding: 3,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: {fontSize: 12, lineHeight: 16, color: '$white', textAlign: 'center'},
})

/** The text across the blurred picture of a prescription medicine. It says why the picture is blurred. */
export const PrescriptionBand = ({styles}: {styles?: StyleProp<ViewStyle>}) => (
  <View style={[sheet.band, styles]}>
    <Text style={sheet.text}>{t('common.product.packageHidden')}</Text>
  </View>
)
