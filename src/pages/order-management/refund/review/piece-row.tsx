/*
 * Shows one piece as two lines, its batch and its trace code, and reports what staff do without
 * keeping any state. Pressing the batch asks the card to open its sheet. Typing and scanning both
 * end in `onCode`, so the card treats a scanned code just like a typed one.
 */
import {View} from 'react-native'
import type {CheckedPiece, Thing} from '@/api/order-management/goods'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text, TextInput} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  thing: Thing
  piece: CheckedPiece
  /**
   * Gets the whole new text of the field, so a scan replaces what was typed before.
   */
  onCode: (code: string) => void
  onLotPress: () => void
}

const star = <Text style={styles.star}>*</Text>

export function PieceRow({thing: {hasTraceCode, whiteList}, piece, onCode, onLotPress}: Props) {
  // A new piece has `{}` for its batch, so `lotId` is undefined and the row shows the prompt in
  // the placeholder colour.
  const {lotIdModel, traceCode, isRepeatOrderTraceCode} = piece
  // `whiteList` is asked first, because such goods may have `hasTraceCode` as well and still take
  // codes of any form.
  const hint = whiteList
    ? 'orderManagement.review.anyCode'
    : hasTraceCode
      ? 'orderManagement.review.enterCode'
      : 'orderManagement.review.noCode'
  // The scan page hands its result back through `backFun`, and nothing changes here if that is not
  // called.
  const scan = () =>
    NavigationService.navigate('ScanPage', {from: 'omsrefund', backFun: ({barcode}) => onCode(barcode)})
  return (
    <View>
      <Touchable style={styles.row} onPress={onLotPress}>
        <Text style={styles.label}>
          {t('orderManagement.review.lot')}
          {star}
        </Text>
        <Text numberOfLines={1} style={[styles.lot, !lotIdModel.lotId && styles.placeholder]}>
          {lotIdModel.lotId || t('orderManagement.review.chooseLot')}
        </Text>
        <Icon type="down" size={14} style={styles.foldIcon} />
      </Touchable>
      <View style={styles.codeRow}>
        <Text style={styles.label}>
          {t('orderManagement.review.traceCode')}
          {hasTraceCode && star}
        </Text>
        <View style={styles.code}>
          <TextInput
            aria-label={t('orderManagement.review.traceCode')}
            placeholder={t(hint)}
            value={traceCode}
            onChangeText={onCode}
            autoCapitalize="none"
            autoCorrect={false}
            style={styles.field}
          />
          <Touchable style={styles.scan} onPress={scan}>
            <Icon type="qr-code" size={16} style={styles.scanIcon} />
            <Text style={styles.scanText}>{t('orderManagement.review.scan')}</Text>
          </Touchable>
        </View>
      </View>
      {hasTraceCode && isRepeatOrderTraceCode && <Text style={styles.sold}>{t('orderManagement.review.sold')}</Text>}
    </View>
  )
}
