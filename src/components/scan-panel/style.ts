import {createStyle} from '@/utils/style'

export const WINDOW = 250
export const LINE_HEIGHT = 2

export const styles = createStyle({
  camera: {flex: 1, backgroundColor: '#000', overflow: 'hidden'},
  dark: {backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  // This space shrinks on short phones, so that the buttons stay on the screen.
  above: {flexShrink: 1, height: 100},
  row: {flexDirection: 'row'},
  beside: {flex: 1},
  window: {width: WINDOW, height: WINDOW},
  corner: {position: 'absolute', width: 40, height: 40, borderColor: '$color_primary'},
  topLeft: {top: 0, left: 0, borderTopWidth: 2, borderLeftWidth: 2},
  topRight: {top: 0, right: 0, borderTopWidth: 2, borderRightWidth: 2},
  bottomLeft: {bottom: 0, left: 0, borderBottomWidth: 2, borderLeftWidth: 2},
  bottomRight: {bottom: 0, right: 0, borderBottomWidth: 2, borderRightWidth: 2},
  line: {height: LINE_HEIGHT, backgroundColor: '$color_primary'},
  settings: {minWidth: 120, height: 40, margin: 'auto', paddingVertical: 0},
  // In the browser, the scanner has a button of its own at the lower edge.
  below: {flex: 1, alignItems: 'center', minHeight: 200, paddingBottom: 80, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  // There is always room for two lines, because some hints need them.
  hint: {
    minHeight: 56,
    paddingHorizontal: 32,
    paddingTop: 16,
    fontSize: 14,
    lineHeight: 20,
    color: '$white',
    textAlign: 'center',
  },
  gap: {flexShrink: 1, height: 90},
  tools: {flexDirection: 'row', justifyContent: 'space-between', width: WINDOW},
  tool: {width: 56, height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 28},
  torch: {width: 30, height: 30},
  lit: {backgroundColor: '#E5E5E5'},
  pressed: {opacity: 0.6},
  disabled: {opacity: 0.3},
})
