import {useImperativeHandle, useState} from 'react'
import type {Ref, RefObject} from 'react'
import {deviceWidth} from '@/constants/settings'
import {ItemHeader} from '../../header'
import {STRIP} from '../../header/style'
import {TabStrip} from '../../header/tab-strip'
import type {ItemTab} from '../../header/tab-strip'
import {tabAt} from './tabs'
import type {Heights} from './tabs'

interface Props {
  /** Told how far the page has scrolled. */
  ref: Ref<(offset: number) => void>
  heights: RefObject<Heights>
  onTab: (tab: ItemTab) => void
}

/** The header, and the tabs with the one of what is in sight. While the page scrolls, this alone is drawn anew. */
export function FollowedHeader({ref, heights, onTab}: Props) {
  const [showTab, setShowTab] = useState(false)
  const [activeTab, setActiveTab] = useState<ItemTab>('item')
  useImperativeHandle(
    ref,
    () => (offset) => {
      setShowTab(offset + STRIP >= deviceWidth / 2)
      setActiveTab(tabAt(offset, heights.current))
    },
    [heights],
  )
  return (
    <>
      <ItemHeader />
      {showTab && <TabStrip {...{activeTab, onTab}} />}
    </>
  )
}
