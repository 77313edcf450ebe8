/*
 * Pins the bar to the track's upper, lower and left edges, so that the component only has to set
 * its width.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  progressOuter: {backgroundColor: '$progress_outer_background_color'},
  share: {flex: 1},
  fixed: {position: 'absolute', top: 0, right: 0, left: 0},
  noTrack: {backgroundColor: 'transparent'},
  progressBar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    backgroundColor: '$progress_bar_background_color',
  },
})
