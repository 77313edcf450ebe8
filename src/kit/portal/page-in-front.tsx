import {NavigationContext, NavigationRouteContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent, useLayoutEffect, useState} from 'react'
import type {ContextType, PropsWithChildren} from 'react'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {backKey} from '@/platform/back-key'
import {useIsScreenShown} from './use-is-screen-shown'

interface Page {
  key: string
  navigation: NonNullable<ContextType<typeof NavigationContext>>
}

const openPages = createStore<readonly Page[]>(() => [])

/**
 * Every page calls this. Layers that a plain function opens then belong to the page in front, and the browser's Back
 * button closes them before it leaves the page.
 */
export function useLayersOfPage() {
  const navigation = use(NavigationContext)!
  const {key} = use(NavigationRouteContext)!
  useLayoutEffect(() => {
    const page = {key, navigation}
    openPages.setState((pages) => [...pages, page], true)
    return () => openPages.setState((pages) => pages.filter((other) => other !== page), true)
  }, [key, navigation])
  useEffect(() => backKey.guard(navigation), [navigation])
}

type Props = PropsWithChildren<{
  onHide: (isHidden: boolean) => void
  onLost: () => void
}>

/**
 * Gives a layer to the page that is in front when the layer is first drawn. So a dialog may be opened right before the
 * step to another page, or right after it.
 */
export function OfPageInFront({onHide, onLost, children}: Props) {
  const pages = useStore(openPages)
  const [known, setOwner] = useState<Page>()
  const owner = known ?? pages.find(({navigation}) => navigation.isFocused())
  if (owner !== known) setOwner(owner)

  const isLost = !!owner && !pages.some(({key}) => key === owner.key)
  const reportLost = useEffectEvent(onLost)
  useEffect(() => {
    if (isLost) reportLost()
  }, [isLost])
  if (isLost) return null
  return (
    <NavigationContext value={owner?.navigation}>
      <Watch onHide={onHide} />
      {children}
    </NavigationContext>
  )
}

function Watch({onHide}: Pick<Props, 'onHide'>) {
  const isHidden = !useIsScreenShown()
  const hide = useEffectEvent(onHide)
  useLayoutEffect(() => hide(isHidden), [isHidden])
  return null
}
