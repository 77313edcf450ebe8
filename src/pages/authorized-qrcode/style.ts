import {createStyle} from '@/utils/style'

export const styles = createStyle({
  page: {paddingHorizontal: 12},
  picture: {alignSelf: 'center', width: 80, height: 70, marginTop: 64},
  question: {
    marginTop: 16,
    marginBottom: 72,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '500',
    color: '$colorTextBase',
    textAlign: 'center',
  },
  button: {height: 44, marginTop: 16, paddingVertical: 0, borderRadius: 22},
  confirm: {fontSize: 16, lineHeight: 20, color: '$white'},
  cancel: {fontSize: 16, lineHeight: 20, color: '$colorBtnText'},
})
