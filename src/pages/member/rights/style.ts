/*
 * Styles for the strip of rights, the panel below it and their skeletons.
 */
import {createStyle} from '@/utils/style'

/**
 * The carousel needs the size as plain numbers. The strip and the tile's skeleton use them too, so
 * loading doesn't shift the layout.
 */
export const TILE = {width: 75, height: 80}

/**
 * Shared by the panel and its skeleton, so both take the same place.
 */
const panel = {marginTop: 16, marginHorizontal: '$pageMargin', borderRadius: '$radius_common'} as const

/**
 * The tip is a square of 14, turned by 45 degrees and raised by 7, half its height, so that one
 * corner points up at the strip. It sets no left or right, and the panel's alignItems centres it.
 */
export const styles = createStyle({
  strip: {height: TILE.height},
  tile: {
    flex: 1,
    marginHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: '$radius_common',
    backgroundColor: 'rgba(255,255,255,.12)',
  },
  icon: {width: 24, height: 24},
  name: {maxWidth: '100%', paddingHorizontal: 2, fontSize: 12, lineHeight: 18, color: '$vipColor'},

  panel: {...panel, alignItems: 'center', gap: 12, padding: 20, backgroundColor: '$white'},
  tip: {
    position: 'absolute',
    top: -7,
    width: 14,
    height: 14,
    transform: [{rotate: '45deg'}],
    backgroundColor: '$white',
  },
  heading: {maxWidth: '100%'},
  underline: {position: 'absolute', right: 0, bottom: 2, left: 0, height: 8, backgroundColor: 'rgba(235,203,139,.6)'},
  title: {paddingHorizontal: 4, fontSize: 17, lineHeight: 24, fontWeight: '600', color: '$colorText'},
  text: {maxWidth: '100%', fontSize: 14, lineHeight: 22, textAlign: 'center', color: '$colorTextSecondary'},

  tileSkeleton: {width: TILE.width, height: TILE.height, alignSelf: 'center', opacity: 0.3},
  panelSkeleton: {...panel, height: 110},
})
