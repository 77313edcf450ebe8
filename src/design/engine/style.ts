/*
 * Lays out a design page and its notices. `PageView` fills its space with `filling`, or takes
 * `growing` inside an outer scroller, which sets no height of its own to fill.
 */
import {createStyle} from '@/utils/style'

/**
 * The 68 of `oldRoom` is the 44 of `oldRetry` plus the 12 under `old` and 12 more above.
 */
export const styles = createStyle({
  filling: {flex: 1},
  growing: {flexGrow: 1},
  background: {position: 'absolute', top: 0, left: 0, width: '100%'},
  serviceError: {padding: '$pageMargin', fontSize: 12, color: '$colorTextSecondary', textAlign: 'center'},
  loading: {flexGrow: 1, minHeight: 120, justifyContent: 'center'},
  more: {height: 56, alignItems: 'center', justifyContent: 'center'},
  old: {pointerEvents: 'box-none', position: 'absolute', right: 12, bottom: 12, left: 12, alignItems: 'center'},
  // With this space below it, the last widget can be scrolled clear of `OldContent`.
  oldRoom: {height: 68},
  oldPill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  oldText: {flexShrink: 1, fontSize: 13, lineHeight: 18, color: '$white'},
  oldRetry: {height: 44, justifyContent: 'center', paddingHorizontal: 16},
  oldRetryText: {fontSize: 13, lineHeight: 18, fontWeight: '500', color: '$white'},
})
