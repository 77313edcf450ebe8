import {useEffect} from 'react'
import {NavigationService} from '@/services/navigation'

/**
 * WeChat's own browser comes back to this address after a login. The app signs in with WeChat in another way, so a link
 * only opens the login page.
 */
export default function WechatLogin() {
  useEffect(() => NavigationService.replace('Login'), [])
  return null
}
