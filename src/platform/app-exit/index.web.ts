/*
 * Shows a dialog with a single choice and, once it is answered, loads the site's root address
 * anew.
 */
import {askPerson} from '../ask-person'
import {say} from '../page-language/index.web'
import type {ExitApp} from './types'

export const exitApp: ExitApp = async () => {
  await askPerson({
    title: say('standIn.appEnded'),
    choices: [{value: 'open', label: say('standIn.appEnded.open')}],
  })
  window.location.assign('/')
}
