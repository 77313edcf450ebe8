import {createStyle} from '@/utils/style'

export const styles = createStyle({
  filled: {color: '#fff', backgroundColor: '$primaryColor'},
  main: {color: '$primaryColor', backgroundColor: 'transparent'},
  mainOnWhite: {color: '$primaryColor', backgroundColor: '#fff'},
  plain: {color: '#333', backgroundColor: 'transparent'},
  quiet: {color: '$colorTextNote'},
})
