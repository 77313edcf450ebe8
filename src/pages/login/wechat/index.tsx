import {useEffect} from 'react'
import {NavigationService} from '@/services/navigation'

/** Where WeChat's own browser comes back to after a login. Links lead here too; the app has its own way to WeChat. */
export default function WechatLogin() {
  useEffect(() => NavigationService.replace('Login'), [])
  return null
}
