import {useImperativeHandle, useState} from 'react'
import type {Ref, RefObject} from 'react'
import {deviceWidth} from '@/constants/settings'
import {TABS_HEIGHT} from '../../header/style'
import {TabStrip} from '../../header/tab-strip'
import type {ItemTab} from '../../header/tab-strip'
import {tabAt} from './tabs'
import type {Heights} from './tabs'

interface Props {
  /** Call this with the offset to which the page has scrolled. */
  ref: Ref<(offset: number) => void>
  heights: RefObject<Heights>
  onTab: (tab: ItemTab) => void
}

/** The tabs below the header. While the page scrolls, only this component is redrawn. */
export function FollowedTabs({ref, heights, onTab}: Props) {
  const [showTab, setShowTab] = useState(false)
  const [activeTab, setActiveTab] = useState<ItemTab>('item')
  useImperativeHandle(
    ref,
    () => (offset) => {
      setShowTab(offset + TABS_HEIGHT >= deviceWidth / 2)
      setActiveTab(tabAt(offset, heights.current))
    },
    [heights],
  )
  return showTab && <TabStrip {...{activeTab, onTab}} />
}
