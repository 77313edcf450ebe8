import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The padding makes the button easy to hit. The margins take most of it back, so that the word stands 4 points below
  // the text.
  action: {alignSelf: 'flex-start', paddingVertical: 12, paddingRight: 24, marginTop: -8, marginBottom: -12},
  right: {alignSelf: 'flex-end', paddingRight: 0, paddingLeft: 24},
  actionText: {fontSize: 13, lineHeight: 20, color: '$primaryDeep'},
  // This hidden copy of the text is only measured. It may be longer than the page, and must not stretch it.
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
