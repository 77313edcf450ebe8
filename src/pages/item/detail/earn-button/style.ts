import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The button lies above the scrolled page.
  place: {position: 'absolute', zIndex: 1, right: 0, bottom: 135},
})
