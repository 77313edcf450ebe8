/*
 * Styles of the rows in the message center and of the lines between them.
 */
import {createStyle} from '@/utils/style'

/**
 * `rule` starts at 72, which is the row's padding of 12, the icon's 48 and the gap of 12, so the
 * line begins under the texts. Change these together.
 */
export const styles = createStyle({
  rule: {height: 1, marginLeft: 72, marginRight: 12, backgroundColor: '$colorBorder'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  icon: {width: 48, height: 48, borderRadius: 24},
  texts: {flex: 1, gap: 4},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '500', color: '$colorText'},
  time: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  text: {flex: 1, fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '$primaryDeep',
  },
  count: {fontSize: 12, lineHeight: 16, color: '$white', fontVariant: ['tabular-nums']},
})
