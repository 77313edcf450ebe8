import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // Above what the page scrolls.
  place: {position: 'absolute', zIndex: 1, right: 0, bottom: 135},
})
