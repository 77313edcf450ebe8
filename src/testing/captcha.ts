/*
 * Gets a test past the picture captcha by reading the five letters from the picture's address,
 * then requests and enters the SMS code.
 */
import {screen} from '@testing-library/react-native'
import {SMS_CODE} from '../../sandbox/sample/accounts'
import {fill, press} from './person'

export async function copyLetters() {
  const [picture] = screen.getByLabelText('换一张图片').findAll(({props}) => props.source?.uri)
  const [, letters] = /\/captcha\/(\w{5})/.exec(picture.props.source.uri)!
  await fill(/^图[片形]验证码$/, letters)
}

export async function proveNumber() {
  await copyLetters()
  await press('获取验证码')
  await fill('短信验证码', SMS_CODE)
}
