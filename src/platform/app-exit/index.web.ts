import {askPerson} from '../ask-person'
import type {ExitApp} from './types'

export const exitApp: ExitApp = async () => {
  await askPerson({title: '应用已退出', choices: [{value: 'open', label: '重新打开'}]})
  window.location.assign('/')
}
