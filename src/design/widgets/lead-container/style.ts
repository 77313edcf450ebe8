/*
 * Styles for a row of tabs, each with a top part above a pill.
 */
import {createStyle} from '@/utils/style'

/**
 * As high as the line of a name, so a tab keeps its height with either. The last tab's border is
 * transparent rather than absent, which keeps its width.
 */
export const picture = {width: 40, height: 30}

export const styles = createStyle({
  row: {height: 72, flexDirection: 'row', backgroundColor: '$white'},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6},
  top: {alignSelf: 'stretch', alignItems: 'center', borderRightWidth: 1, borderColor: '$colorBorder'},
  last: {borderColor: 'transparent'},
  name: {fontSize: 14, lineHeight: 30, fontWeight: 'bold'},
  pill: {maxWidth: '100%', height: 18, justifyContent: 'center', paddingHorizontal: 6, borderRadius: 9},
  subName: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  chosen: {color: '$primaryDeep'},
})
