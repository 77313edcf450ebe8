import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // To the eye it stands 4 below the text, and ends the block.
  action: {alignSelf: 'flex-start', paddingVertical: 12, paddingRight: 24, marginTop: -8, marginBottom: -12},
  right: {alignSelf: 'flex-end', paddingRight: 0, paddingLeft: 24},
  actionText: {fontSize: 13, lineHeight: 20, color: '$primaryDeep'},
  // What is measured may be longer than the page, which would grow with it.
  behind: {
    position: 'absolute',
    zIndex: -1,
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    opacity: 0,
    pointerEvents: 'none',
  },
})
