/*
 * Styles for the title cards, the facts on them and the foot of the sheet.
 */
import {createStyle} from '@/utils/style'

/**
 * A long `name` wraps beside `mark`, which keeps its width. Their equal line height puts the mark
 * level with the first line.
 */
export const styles = createStyle({
  card: {padding: 12},
  facts: {gap: 4},
  heading: {flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginBottom: 2},
  name: {flex: 1, minWidth: 0, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  mark: {flexShrink: 0, fontSize: 12, lineHeight: 22, color: '$primaryDeep'},
  fact: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},

  sheetFoot: {borderTopWidth: 1, borderTopColor: '$colorBorder'},
})
