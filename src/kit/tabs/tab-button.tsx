/*
 * Draws one tab: a picture if the bar has images, the title, and a line that marks the selected
 * tab. It holds no state, and is selected when its `page` equals `current`. The kind is the prefix
 * of the style names, so each kind needs its entries in the sheet.
 */
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import type {LayoutChangeEvent, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'
import {Text} from '@/kit/text'
import type {styles as sheet} from './style'

export interface TabItem {
  title?: ReactNode
  /**
   * The picture comes from `source`, or else from `uri`, or else from `url`.
   */
  source?: ImageProps['source']
  uri?: string
  url?: string
}

export interface TabInfo<Tab> {
  tab: Tab
  /**
   * The tab's own index, counted from 0.
   */
  page: number
  current: number
  onPress: () => void
  /** For the outer element of the tab. The bar needs the layout to scroll the tab to its middle. */
  onLayout: (event: LayoutChangeEvent) => void
}

export interface TabButtonLook {
  /**
   * On unless it is `false`. A segmented control has no line in either case.
   */
  showActiveLine?: boolean
  /**
   * The style of the selected tab comes after this one. A background given here therefore gives
   * way on a selected vertical or segmented tab.
   */
  tabStyle?: StyleProp<ViewStyle>
  /**
   * This applies to every title. On the selected one, the sheet's active style and then
   * `tabActiveTextStyle` override it.
   */
  tabTextStyle?: StyleProp<TextStyle>
  /** The text's colour is also that of the border around the selected picture. */
  tabActiveTextStyle?: StyleProp<TextStyle>
  tabLineStyle?: StyleProp<ViewStyle>
}

/** Horizontal, vertical or segmented. */
export type Kind = 'h' | 'v' | 's'

interface TabButtonProps extends TabButtonLook, TabInfo<TabItem> {
  kind: Kind
  hasImages: boolean
  /**
   * Set for a horizontal bar of more than five tabs. Such a tab doesn't grow, and has a margin in
   * place of the usual side padding.
   */
  isOneOfMany: boolean
  /**
   * Rounds the right corners of the last segment. The first is known by `page === 0`.
   */
  isLast: boolean
  styles: typeof sheet
}

export function TabButton({tab, page, current, kind, hasImages, styles, ...props}: TabButtonProps) {
  const {isOneOfMany, isLast, showActiveLine = true, tabStyle, tabTextStyle, tabActiveTextStyle} = props
  const isActive = page === current
  // The style may be a nested array, so it is flattened before its colour can be read. Without a
  // colour, the picture's border keeps that of the sheet.
  const activeColor = StyleSheet.flatten(tabActiveTextStyle)?.color
  return (
    <Pressable
      testID="tabs-touchable"
      role="tab"
      aria-selected={isActive}
      onPress={props.onPress}
      onLayout={props.onLayout}
      style={({pressed}) => [styles[`${kind}_tab`], isOneOfMany && styles.oneOfMany, pressed && styles.pressed]}
    >
      <View
        style={[
          styles[`${kind}_tabContainer`],
          hasImages && styles.imageTabContainer,
          isOneOfMany && (hasImages ? styles.moreTabImageContainer : styles.moreTabContainer),
          kind === 's' && page === 0 && styles.firstTabContainer,
          kind === 's' && isLast && styles.lastTabContainer,
          tabStyle,
          isActive && styles[`${kind}_activeTabContainer`],
        ]}
      >
        {hasImages && (
          <Image
            source={tab.source ?? {uri: tab.uri ?? tab.url}}
            resizeMode="cover"
            style={[styles.tabImage, isActive && [styles.activeImage, !!activeColor && {borderColor: activeColor}]]}
          />
        )}
        <Text
          testID="tabs-text"
          numberOfLines={kind === 'h' ? 1 : 2}
          style={[
            styles.tabText,
            kind === 's' && styles.tabSegText,
            hasImages && styles.tabImageText,
            tabTextStyle,
            isActive && [styles[`${kind}_activeTabText`], tabActiveTextStyle],
          ]}
        >
          {tab.title}
        </Text>
        {isActive && showActiveLine && kind !== 's' && (
          <View style={styles[`${kind}_lineWrap`]}>
            <View testID="tabs-line" style={[styles[`${kind}_tabBarLine`], props.tabLineStyle]} />
          </View>
        )}
      </View>
    </Pressable>
  )
}
