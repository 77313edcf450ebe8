/*
 * Prepares the platform and the requests once, while the module loads, and exports the component
 * that draws the app. The calls stand outside App so that they come before its first draw and
 * aren't repeated when it is mounted again.
 */
import {LogBox} from 'react-native'
import '@/utils/style' // This import must come first, or components of the kit would be drawn in the kit's own colours.
import {setAsker} from '@/platform/ask-person'
import {keyboard} from '@/platform/keyboard'
import {dragWithMouse} from '@/platform/mouse-drag'
import {refuseScrolls} from '@/platform/own-swipes'
import {keepSplash} from '@/platform/splash'
import {FirstStatusBar} from '@/platform/status-bar'
import {system} from '@/platform/system'
import {analyticsSession} from '@/services/analytics'
import {handleUnauthorized} from '@/services/login'
import {ErrorBoundary} from './error-boundary'
import {initRequests} from './request-hooks'
import {ask} from './stand-ins'
import {Start} from './start'

LogBox.ignoreAllLogs()
keepSplash()
dragWithMouse()
refuseScrolls()
keyboard.listen()
void initRequests({onAnswer: () => analyticsSession.updateSessionId(), onUnauthorized: handleUnauthorized})
if (system.isBrowser) setAsker(ask)

/**
 * The boundary gets no onHome, since navigation may not exist yet. The status bar stays outside it
 * and so remains when Start fails.
 */
export function App() {
  return (
    <>
      <FirstStatusBar />
      <ErrorBoundary>
        <Start />
      </ErrorBoundary>
    </>
  )
}
