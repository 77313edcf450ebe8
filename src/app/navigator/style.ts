/*
 * Holds the look of the loading page, the sheets and the tab bar. The wide, pressed and chosen
 * variants contain only what differs, so they must come after their base style.
 */
import {createStyle} from '@/utils/style'

/**
 * With `box-none`, a sheet's full-size layer takes no touches itself, but its children do.
 */
export const styles = createStyle({
  page: {flex: 1, backgroundColor: '$colorBackground'},
  sheet: {pointerEvents: 'box-none', position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  tabBar: {flexDirection: 'row', backgroundColor: '$white', borderTopWidth: 1, borderTopColor: '$colorBorder'},
  tab: {flex: 1, height: 49, alignItems: 'center', justifyContent: 'center', gap: 2},
  wideTab: {flexDirection: 'row', gap: 8},
  pressedTab: {opacity: 0.5},
  tabIcon: {width: 24, height: 24},
  tabLabel: {fontSize: 11, lineHeight: 14, textAlign: 'center', color: '$colorTextSecondary'},
  wideTabLabel: {fontSize: 13, lineHeight: 18},
  chosenTabLabel: {color: '#e8110d'},
})
