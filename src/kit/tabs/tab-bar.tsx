/*
 * Lays out the tabs in a scroll view and keeps the selected one near the middle. The tabs and the
 * bar report their layouts, which are kept in refs because they only matter for scrolling.
 * Selection isn't stored here: a press goes to `onSelect`, and the bar scrolls once `current` has
 * changed.
 */
import {Fragment, useEffect, useRef} from 'react'
import type {ReactNode} from 'react'
import {ScrollView, View} from 'react-native'
import type {LayoutRectangle, ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle} from 'react-native'
import type {styles as sheet} from './style'
import {TabButton} from './tab-button'
import type {Kind, TabButtonLook, TabInfo, TabItem} from './tab-button'

export interface TabBarLook<Tab> extends TabButtonLook {
  isCenter?: boolean
  hasAnimated?: boolean
  underline?: boolean
  onPressCurrent?: () => void
  /**
   * This replaces the whole tab, so what it returns has to use the `onPress` and `onLayout` it is
   * given. Without the layout, the bar can't scroll to that tab.
   */
  renderTab?: (info: TabInfo<Tab>) => ReactNode
  tabsBarWrapStyle?: StyleProp<ViewStyle>
  tabsBarStyle?: StyleProp<ViewStyle>
  tabBarScrollViewProps?: ScrollViewProps
}

interface TabBarProps<Tab> extends TabBarLook<Tab> {
  tabs: readonly Tab[]
  kind: Kind
  hasImages: boolean
  hasButton: boolean
  /**
   * Only a vertical bar uses this, both as its style and as the length in which a tab is centred.
   */
  height: number
  current: number
  onSelect: (index: number) => void
  styles: typeof sheet
}

/**
 * Returns the offset that puts a tab's middle at the bar's middle. A tab of 60 at 300 in a bar of
 * 375 gives 330 - 187.5 = 142.5. A tab near the start would give a negative offset, which becomes
 * 0.
 */
export const getCentre = (start: number, length: number, barLength: number) =>
  Math.max(0, start + length / 2 - barLength / 2)

export function TabBar<Tab extends TabItem>({tabs, kind, height, current, styles, ...props}: TabBarProps<Tab>) {
  const {hasImages, hasButton, onSelect, isCenter = true, hasAnimated: animated = false, underline, renderTab} = props
  const {tabsBarWrapStyle, tabsBarStyle, tabBarScrollViewProps, ...look} = props
  const isSide = kind === 'v'
  // Up to five tabs share the width. More keep their own widths and line up from the start.
  const hasManyTabs = kind === 'h' && tabs.length > 5

  const bar = useRef<ScrollViewInstance>(null)
  const barWidth = useRef(0)
  const layouts = useRef<LayoutRectangle[]>([])
  const centre = () => {
    const tab = layouts.current[current]
    // The layouts arrive in no fixed order. Each handler tries again, and the call that finds both
    // measured does the scrolling.
    if (!isCenter || !tab || !barWidth.current) return
    const offset = isSide
      ? {y: getCentre(tab.y, tab.height, height)}
      : {x: getCentre(tab.x, tab.width, barWidth.current)}
    bar.current?.scrollTo({...offset, animated})
  }
  useEffect(centre, [current])

  const getInfo = (tab: Tab, page: number): TabInfo<Tab> => ({
    tab,
    page,
    current,
    onPress() {
      // The effect on `current` centres the new tab, so nothing scrolls if the owner refuses the
      // change.
      if (page !== current) return onSelect(page)
      centre()
      props.onPressCurrent?.()
    },
    onLayout: ({nativeEvent}) => {
      layouts.current[page] = nativeEvent.layout
      // The other tabs' layouts are only stored, ready for when one of them is selected.
      if (page === current) centre()
    },
  })

  return (
    <ScrollView
      {...tabBarScrollViewProps}
      ref={bar}
      testID="tabs-wrapper"
      horizontal={!isSide}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles[`${kind}_tabBarContent`]}
      style={[styles[`${kind}_tabBarContainer`], isSide && {height}, tabsBarWrapStyle, underline && styles.underline]}
      onLayout={({nativeEvent}) => {
        barWidth.current = nativeEvent.layout.width
        centre()
      }}
    >
      <View
        testID="tabs-container"
        role="tablist"
        style={[
          styles[`${kind}_tabBarContentContainer`],
          hasManyTabs && styles.many,
          hasButton && styles.besideButton,
          tabsBarStyle,
        ]}
      >
        {tabs.map((tab, page) => {
          const info = getInfo(tab, page)
          // The fragment carries the key, so `renderTab` needn't set one.
          if (renderTab) return <Fragment key={page}>{renderTab(info)}</Fragment>
          const isLast = page === tabs.length - 1
          return (
            <TabButton
              key={page}
              {...look}
              {...info}
              {...{kind, hasImages, isLast, styles}}
              isOneOfMany={hasManyTabs}
            />
          )
        })}
      </View>
    </ScrollView>
  )
}
