import {LogBox, StatusBar} from 'react-native'
import '@/utils/style' // first of all, so that the kit is never drawn in its own colours
import {setAsker} from '@/platform/ask-person'
import {keyboard} from '@/platform/keyboard'
import {dragWithMouse} from '@/platform/mouse-drag'
import {keepSplash} from '@/platform/splash'
import {system} from '@/platform/system'
import {SessionManage} from '@/services/analytics'
import {unauthorized} from '@/services/login'
import {ErrorBoundary} from './error-boundary'
import {initRequests} from './request-hooks'
import {Start} from './start'

LogBox.ignoreAllLogs()
keepSplash()
dragWithMouse()
keyboard.listen()
void initRequests({onAnswer: () => SessionManage.updateSessionId(), onUnauthorized: unauthorized})
if (system.isBrowser) setAsker(async (...args) => (await import('./stand-ins')).ask(...args))

export function App() {
  return (
    <>
      {/* Headers are white. What covers the screen in a dark colour draws a status bar of its own, which wins meanwhile. */}
      <StatusBar barStyle="dark-content" />
      <ErrorBoundary>
        <Start />
      </ErrorBoundary>
    </>
  )
}
