import {useEffect, useState} from 'react'
import type {ReactNode} from 'react'
import {delay} from 'es-toolkit/promise/delay'
import {forceShowGuide} from '@/constants/settings'
import {restorePages, takeSite} from '@/design/engine/store'
import {links} from '@/platform/links'
import {beginStart} from '@/services/common-data'
import {setSiteListener} from '@/services/design-site'
import {changeLanguage} from '@/services/intl'
import {endModes} from '@/services/shopping-mode'
import {keepEarlyLinks} from './early-link'
import {findEndedMall, tellEnded} from './ended-mall'
import type {EndedMall} from './ended-mall'
import {firstPageOf} from './first-page'
import {initialRouteName} from './first-screen'
import {Mall} from './mall'
import type {FirstPage} from './mall'
import {prepareHome} from './pages'
import {PrivacyConsent} from './privacy-consent'
import {Providers} from './providers'
import {initSdksAfterConsent} from './sdks'
import {Splash} from './splash'

async function render(screen: () => ReactNode) {
  setSiteListener(takeSite)
  // The delay lets requests that were just made leave before the screen's modules run.
  const [content] = await Promise.all([delay(0).then(screen), changeLanguage()])
  return <Providers>{content}</Providers>
}

/**
 * How long the first screen waits for Home's data. If a slow phone drew the screen first, that would hold the answers
 * up.
 */
const HOME_PATIENCE_MS = 500

async function enter(page: FirstPage, endedMall?: EndedMall) {
  void endModes()
  void beginStart()
  // A link opens its page without showing the guide first.
  const link = await links.getFirst()
  const first = endedMall && links.isReload() ? 'UserCenter' : link ? 'Main' : page
  const tree = await render(() => <Mall firstPage={first} />)
  if (endedMall) tellEnded(endedMall)
  const isHome = !link || firstPageOf(link) === 'Home'
  const prepared = restorePages().then(() => (isHome ? prepareHome() : undefined))
  await Promise.race([prepared, delay(HOME_PATIENCE_MS)])
  return tree
}

/** Until the person has agreed to the terms, nothing is sent and nothing else is started. */
async function begin(onAgree: () => void) {
  if (/\/gallery\b/.test((await links.getFirst()) ?? '')) {
    const {Gallery} = await import('@/app/gallery')
    if (Gallery) return render(() => <Gallery />) // Release builds have an empty module in place of the gallery.
  }
  const [screen, endedMall] = await Promise.all([initialRouteName(), findEndedMall()])
  if (screen === 'Privacy') return render(() => <PrivacyConsent agreeCallback={onAgree} />)
  await initSdksAfterConsent()
  return enter(screen ?? 'Main', endedMall)
}

export function Start() {
  // Suspense would delay the first screen: React holds it back to keep the fallback from flickering.
  const [screen, setScreen] = useState<ReactNode>(<Splash />)
  const [failure, setFailure] = useState<Error>()

  const show = (next: Promise<ReactNode>) => void next.then(setScreen, setFailure)
  const [first] = useState(() =>
    begin(() => {
      setScreen(<Splash hasPicture />)
      show(enter(forceShowGuide ? 'Guide' : 'Main'))
    }),
  )
  useEffect(() => show(first), [first])
  useEffect(keepEarlyLinks, [])

  if (failure) throw failure
  return screen
}
