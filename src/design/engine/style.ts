import {createStyle} from '@/utils/style'

export const styles = createStyle({
  filling: {flex: 1},
  growing: {flexGrow: 1},
  background: {position: 'absolute', top: 0, left: 0, width: '100%'},
  serviceError: {padding: '$pageMargin', fontSize: 12, color: '$colorTextSecondary', textAlign: 'center'},
  loading: {flexGrow: 1, minHeight: 120, justifyContent: 'center'},
  more: {height: 56, alignItems: 'center', justifyContent: 'center'},
})
