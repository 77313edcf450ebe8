/*
 * Checks which text the dialog shows for each upload error. A reason it doesn't know, such as
 * "gateway closed", gets the general text.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {onUploadError} from './on-upload-error'

test.each([
  ['file type does not match', '上传图片类型错误'],
  ['file size exceeds limit', '图片应小于10M,请重新上传'],
  ['upload failed', '上传失败'],
  ['gateway closed', '上传失败'],
])('the error "%s" is shown as %s', (reason, text) => {
  render(<Portal.Host />)
  act(() => onUploadError(new Error(reason), 10))
  expect(screen.getByText(text)).toBeTruthy()
})
