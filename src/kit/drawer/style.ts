import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  layer: {alignItems: 'flex-start'},
  right: {alignItems: 'flex-end'},
  sidebar: {
    width: '$drawer_sidebar_default_width',
    height: '$drawer_sidebar_default_height',
    backgroundColor: '$drawer_sidebar_background_color',
  },
})
