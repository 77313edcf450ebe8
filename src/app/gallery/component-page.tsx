/*
 * Shows one component of the gallery under a header with a back button and a language switch. In a
 * browser the component stands in frames, either one for each width or a single one whose width
 * can be chosen. Elsewhere its states are drawn directly in the page.
 */
import {useLayoutEffect, useState} from 'react'
import {Pressable, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {system} from '@/platform/system'
import type {Locale} from '@/services/intl'
import type {Component} from './demos'
import {Frame} from './frame'
import {LANGUAGES} from './place'
import {States} from './states'
import {styles} from './style'
import {Switch} from './switch'

const WIDTHS = [320, 375, 430]
/**
 * The three frames take 320 + 375 + 430 = 1125 of these 1200, which leaves 75 for the space around
 * them.
 */
const ROOM_FOR_ALL = 1200

interface Props {
  component: Component
  onBack: () => void
}

export function ComponentPage({component, onBack}: Props) {
  const {top} = useSafeAreaInsets()
  const [language, setLanguage] = useState<Locale>('zh-CN')
  const [width, setWidth] = useState(375)
  // This follows the window's size, so widening it from 1199 to 1200 replaces the single frame and
  // its switch with all three frames. The chosen width is kept for when the window shrinks again.
  const hasRoomForAll = useWindowDimensions().width >= ROOM_FOR_ALL
  useWholeWindow()
  return (
    <>
      <View style={[styles.header, {paddingTop: top + 8}]}>
        <Pressable role="button" aria-label="返回" style={styles.back} onPress={onBack}>
          <KitIcon name="left" />
        </Pressable>
        <Text style={styles.title} role="heading" numberOfLines={1}>
          {component.name}
        </Text>
        <Switch label="语言" options={LANGUAGES} value={language} onChange={setLanguage} />
        {system.isBrowser && !hasRoomForAll && (
          <Switch label="宽度" options={WIDTHS.map((one) => [one, `${one}`])} value={width} onChange={setWidth} />
        )}
      </View>
      {system.isBrowser ? (
        <View style={styles.frames}>
          {(hasRoomForAll ? WIDTHS : [width]).map((one) => (
            <Frame key={one} component={component.name} language={language} width={one} showsWidth={hasRoomForAll} />
          ))}
        </View>
      ) : (
        <States component={component} language={language} />
      )}
    </>
  )
}

/**
 * On a wide window the app stands in a frame of a phone's size. Three phones need more room, so the frame grows to the
 * whole window.
 */
function useWholeWindow() {
  // A layout effect runs before the browser paints, so the page isn't seen at the phone's size
  // first.
  useLayoutEffect(() => {
    const frame = system.isBrowser && (window.frameElement as HTMLElement | null)
    // Outside a browser, or in a window that no frame holds, there is nothing to resize.
    if (!frame) return
    frame.style.cssText = 'width: 100%; height: 100%; border: 0; border-radius: 0'
    // Emptying the inline style lets the frame's own style rules apply again.
    return () => void (frame.style.cssText = '')
  }, [])
}
