/*
 * Styles for the pictures and the video of an item, where the layers drawn on top are positioned
 * absolutely and so take no room in the layout.
 */
import {createStyle} from '@/utils/style'

/**
 * progress has a height but no width, so its length has to come from elsewhere.
 */
export const styles = createStyle({
  box: {backgroundColor: '$white'},
  mark: {position: 'absolute', top: 8, left: 8, width: 64, height: 64},
  place: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 10,
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 20,
    color: '$white',
    fontVariant: ['tabular-nums'],
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
    overflow: 'hidden',
  },

  video: {backgroundColor: '#000'},
  cover: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  centre: {alignItems: 'center', justifyContent: 'center'},
  progress: {position: 'absolute', bottom: 0, left: 0, height: 2, backgroundColor: '$primaryColor'},
})
