import {Children} from 'react'
import type {PropsWithChildren} from 'react'
import {Keyboard, View} from 'react-native'
import type {ScrollViewProps, StyleProp, ViewStyle} from 'react-native'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {AllTabs} from './all-tabs'
import {Pages, SwipeablePages} from './pages'
import {styles as sheet} from './style'
import {TabBar} from './tab-bar'
import type {TabBarLook} from './tab-bar'
import type {TabInfo, TabItem} from './tab-button'
import {useSelection} from './use-selection'

export type {TabInfo, TabItem}

type TabsProps<Tab> = PropsWithChildren<
  TabBarLook<Tab> & {
    /** Plain titles, titles below pictures, or a control of up to five parts. */
    type?: 'tabs' | 'image' | 'segmentation'
    tabs?: readonly Tab[]
    /** This also selects a tab that loads later. */
    initialPage?: number
    /** If this is given, `onChange` has to change it. */
    page?: number
    onChange?: (index: number, tab: Tab) => void
    /** Only plain tabs can be vertical. */
    direction?: 'horizontal' | 'vertical'
    /** The height of vertical tabs and their pages. */
    height?: number
    swipeable?: boolean
    /** More than ten plain tabs get a button that lists them all, unless this is false. */
    hasAllTabs?: boolean
    style?: StyleProp<ViewStyle>
    contentScrollViewProps?: ScrollViewProps
    styles?: StyleOverrides<typeof sheet>
  }
>

/** The children are the pages, one for each tab. */
export function Tabs<Tab extends TabItem>({type = 'tabs', tabs: given = [], height = 200, ...props}: TabsProps<Tab>) {
  const {initialPage = 0, page, onChange, direction, swipeable, children, contentScrollViewProps, ...look} = props
  const styles = themed(sheet, props.styles)
  const isSide = type === 'tabs' && direction === 'vertical'
  const tabs = type === 'segmentation' ? given.slice(0, 5) : given
  const pages = Children.toArray(children).slice(0, tabs.length)
  const hasButton = type === 'tabs' && !isSide && tabs.length > 10 && props.hasAllTabs !== false

  const [current, setCurrent] = useSelection(tabs.length, initialPage, page)
  const select = (index: number) => {
    const tab = tabs[index]
    if (!tab || index === current) return
    Keyboard.dismiss() // Otherwise an iPhone keeps the keyboard of a field that the new tab hides.
    setCurrent(index)
    onChange?.(index, tab)
  }

  const content = {pages, current, styles, height: isSide ? height : undefined}
  return (
    <View style={[isSide ? styles.rowLayout : styles.columnLayout, hasButton && styles.raised, props.style]}>
      <View style={hasButton && styles.raised}>
        <TabBar
          {...look}
          {...{tabs, height, hasButton, current, styles}}
          kind={isSide ? 'v' : type === 'segmentation' ? 's' : 'h'}
          hasImages={type === 'image'}
          onSelect={select}
        />
        {hasButton && <AllTabs {...{tabs, current, styles}} onSelect={select} />}
      </View>
      {swipeable ? (
        <SwipeablePages {...content} onSwipe={select} scrollViewProps={contentScrollViewProps} />
      ) : (
        <Pages {...content} />
      )}
    </View>
  )
}
