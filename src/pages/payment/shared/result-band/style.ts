/*
 * Lays out the result band and its buttons. `band` carries the unpaid look; `paid` follows it in
 * the style list and replaces just the background.
 */
import {createStyle} from '@/utils/style'

/**
 * The band pads itself by the safe inset, since no header above does. `flexShrink` lets long text
 * wrap beside the icon.
 */
export const styles = createStyle({
  band: {paddingTop: '$safeTopInset', paddingBottom: 24, backgroundColor: '$tagYellowBg'},
  paid: {backgroundColor: '$primaryTint'},
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 8,
    paddingHorizontal: '$pageMargin',
  },
  statusText: {flexShrink: 1, fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center'},
  note: {
    marginTop: 8,
    paddingHorizontal: '$pageMargin',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$colorText',
    fontVariant: ['tabular-nums'],
  },
  ways: {flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 20, paddingHorizontal: '$pageMargin'},
  way: {minWidth: 120},
})
