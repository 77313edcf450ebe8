/*
 * Draws the white panel with a member card's codes, or `MissingCard` in their place while there is
 * no card number. The contents scroll if the panel is low, while the wavy edge stays at the
 * bottom, outside the scroll view. Buttons that open another page navigate first and then call
 * `onLeave`, with which a dialog around the panel can close itself.
 */
import {ScrollView, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {KitBarcode} from '@/kit/barcode'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {MissingCard} from './missing-card'
import {styles} from './style'

interface Props {
  cardNo?: string
  storeName?: string
  /** Called when a button opens another page. */
  onLeave?: () => void
  /**
   * Applied after the panel's own style. A `maxHeight` caps the height of 520: in a window 600
   * high, the dialog passes 600 - 128 = 472.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * An empty `cardNo` counts as missing too, so `Codes` can rely on having a value to encode.
 */
export const MemberCodePanel = ({cardNo, storeName, onLeave, style}: Props) => (
  <View style={[styles.panel, style]}>
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      {cardNo ? <Codes {...{cardNo, storeName, onLeave}} /> : <MissingCard onLeave={onLeave} />}
    </ScrollView>
    <View style={styles.strip}>
      <Vector viewBox="0 0 310 15" paths={BORDER} style={styles.border} />
    </View>
  </View>
)

/**
 * Both codes hold the same card number, one as a barcode and one in the default type of
 * `KitBarcode`.
 */
function Codes({cardNo, storeName, onLeave}: Props & {cardNo: string}) {
  const payByInsurance = () => {
    NavigationService.navigate('IntegrateThirdHome', {thirdId: 2, from: 'UserCenter'})
    // Without this, the dialog would still be open when the user comes back.
    onLeave?.()
  }
  return (
    <View style={styles.codes}>
      <View style={styles.names}>
        <Text numberOfLines={3} style={styles.title}>
          {storeName || t('trade.order.none')}
        </Text>
        <Text style={styles.number}>{cardNo}</Text>
      </View>
      <KitBarcode type="barcode" value={cardNo} width={1.7} maxWidth={270} />
      <KitBarcode value={cardNo} size={150} />
      <Button type="primary" style={styles.pay} onPress={payByInsurance}>
        <PayLabel />
      </Button>
    </View>
  )
}

const PayLabel = () => (
  <View style={styles.payLabel}>
    <Icon type="yibaozhifu" size="xs" color={themes.$white} />
    <Text style={styles.payText}>{t('member.code.payByInsurance')}</Text>
  </View>
)

/** The panel's lower edge is wavy, like that of a receipt. */
const BORDER = [
  {d: 'M0 9q15.5-9 31 0t31 0 31 0 31 0 31 0 31 0 31 0 31 0 31 0 31 0V15H0Z', fill: themes.$primaryTint},
  {d: 'M0 12q15.5 6 31 0t31 0 31 0 31 0 31 0 31 0 31 0 31 0 31 0 31 0V15H0Z', fill: themes.$primaryColor},
]
