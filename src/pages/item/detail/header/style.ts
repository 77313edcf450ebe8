import {createStyle} from '@/utils/style'

/** The tabs cover this much of the scrolled page. */
export const TABS_HEIGHT = 32
/** Presses just below the tabs count too, because the tabs are lower than a thumb is wide. */
const REACH = 12

export const styles = createStyle({
  strip: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    height: TABS_HEIGHT,
    flexDirection: 'row',
    backgroundColor: '$white',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.06)',
  },
  tab: {flex: 1, paddingBottom: REACH, marginBottom: -REACH, alignItems: 'center', justifyContent: 'center'},
  tabText: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},
  activeTabText: {fontWeight: 'bold', color: '$primaryDeep'},
})
