/*
 * Draws a value as a QR code or as a CODE128 barcode. `KitBarcode` picks the component and makes
 * the value a string, so the two components below handle neither null nor numbers. Each encodes
 * the value to ones and zeros and turns those into two paths: first the paper, then the dark parts
 * on top of it. The encoding is memoized, so a new colour or size doesn't repeat it.
 */
import {useMemo} from 'react'
import {useWindowDimensions, View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'
import {getComponentLocale} from '@/kit/locale'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {Vector} from '@/platform/vector'
import {drawPaper, drawRow, encodeBars, encodeQR} from './encode'
import {styles as sheet} from './style'

interface KitBarcodeProps {
  type?: 'qrcode' | 'barcode'
  /** While the value is empty, the code's place stays free. */
  value?: string | number | null
  bgColor?: string
  fgColor?: string
  wrapperStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>

  // Props of QR codes
  size?: number
  logo?: ImageProps['source']
  logoSize?: number
  logoBackgroundColor?: string
  logoMargin?: number
  logoBorderRadius?: number

  // Props of barcodes, which are always CODE128
  /** The width of the narrowest bar. It shrinks if the code would be wider than the screen or `maxWidth`. */
  width?: number
  /**
   * This can only make the code narrower. Without it, just the window sets a limit.
   */
  maxWidth?: number
  height?: number
  displayValue?: boolean
  /** Shows below the bars in place of the value. */
  text?: string
  textStyle?: StyleProp<TextStyle>
}

type CodeProps = KitBarcodeProps & {value: string}

export function KitBarcode({type = 'qrcode', value, ...props}: KitBarcodeProps) {
  const Code = type === 'qrcode' ? QRCode : Bars
  // Only null and undefined become empty, so the number 0 is drawn as '0'.
  return <Code {...props} value={String(value ?? '')} />
}

function QRCode({value, size = 128, bgColor = '#fff', fgColor = '#000', logo, wrapperStyle, ...props}: CodeProps) {
  // By default the logo takes a fifth of the side. For 128 that is 25.6, and with a margin of 2
  // all round its background is 29.6 wide.
  const {logoSize = size / 5, logoBackgroundColor = bgColor, logoMargin = 2, logoBorderRadius = 0} = props
  const texts = getComponentLocale({}, 'Barcode')
  const styles = themed(sheet, props.styles)
  const hasLogo = !!logo
  // A logo hides part of the code, so the rest needs a stronger error correction.
  const rows = useMemo(() => (value ? encodeQR(value, hasLogo ? 'H' : 'M') : []), [value, hasLogo])
  // The view box counts modules, so the drawing scales to `size` without new paths: 25 modules at
  // 128 are 5.12 wide each. The paper starts one module outside the view box, and only shows there
  // because the overflow is visible.
  return (
    <View testID="barcode-qrcode" accessible role="img" aria-label={texts.qrcode} style={wrapperStyle}>
      <View style={{width: size, height: size, backgroundColor: bgColor}}>
        {!!rows.length && (
          <Vector
            viewBox={`0 0 ${rows.length} ${rows.length}`}
            paths={[
              // A wider edge would cover the text above the code.
              {d: drawPaper(rows.length, rows.length, {beside: 1, above: 1}), fill: bgColor},
              {d: rows.map((row, top) => drawRow(row, {top})).join(''), fill: fgColor},
            ]}
            style={{width: size, height: size, overflow: 'visible'}}
          />
        )}
        {hasLogo && (
          <View style={styles.logoLayer}>
            <View style={{padding: logoMargin, borderRadius: logoBorderRadius, backgroundColor: logoBackgroundColor}}>
              <Image source={logo} style={{width: logoSize, height: logoSize, borderRadius: logoBorderRadius}} />
            </View>
          </View>
        )}
      </View>
    </View>
  )
}

/**
 * The part of the window's width that the bars leave free, 24 on each side of a centred code.
 */
const ROOM_BESIDE = 48

function Bars({value, width = 2, height = 100, bgColor = '#fff', fgColor = '#000', ...props}: CodeProps) {
  const {maxWidth = Infinity, displayValue = true, text, textStyle, wrapperStyle} = props
  const texts = getComponentLocale({}, 'Barcode')
  const styles = themed(sheet, props.styles)
  // A value that CODE128 can't hold gives no bars, just like an empty one, but its text still
  // shows below.
  const bars = useMemo(() => (value ? encodeBars(value) : ''), [value])
  const {width: windowWidth} = useWindowDimensions()
  // In a window 375 wide there is room for 327. A code of 101 modules keeps the width 2, while one
  // of 300 shrinks to 1.09.
  const barWidth = Math.min(width, Math.min(windowWidth - ROOM_BESIDE, maxWidth) / bars.length)
  // Without bars the division above gives Infinity, the bars keep their `width`, and the full
  // width is 0. In a window narrower than `ROOM_BESIDE` it gives -Infinity instead, and times 0
  // that is NaN, which `|| 0` catches.
  const fullWidth = barWidth * bars.length || 0
  // The paper reaches ten bar widths past the code on both sides, outside the view box. With bars
  // of 2 that is 20, which still fits into the 24 left free.
  return (
    <View testID="barcode-barcode" style={[styles.frame, wrapperStyle]}>
      <View accessible role="img" aria-label={texts.barcode} style={{minHeight: height, backgroundColor: bgColor}}>
        <Vector
          viewBox={`0 0 ${fullWidth} ${height}`}
          paths={[
            {d: drawPaper(fullWidth, height, {beside: 10 * barWidth}), fill: bgColor},
            {d: drawRow(bars, {width: barWidth, height}), fill: fgColor},
          ]}
          style={{width: fullWidth, height, overflow: 'visible'}}
        />
      </View>
      {displayValue && (
        <Text testID="barcode-value" style={[styles.value, {color: fgColor}, textStyle]}>
          {text || value}
        </Text>
      )}
    </View>
  )
}
