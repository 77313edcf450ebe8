/*
 * Shows the slides side by side, each as large as the window, with a button on the last one that
 * leads into the shop. The version is remembered as soon as the guide appears, the guide itself
 * only at that button. `finish` waits for the storage before it resets the navigation to `Main`.
 * If storing fails, the error is logged and the guide stays open for another press.
 */
import {useEffect, useRef} from 'react'
import {Pressable, ScrollView, useWindowDimensions, View} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {CommonImageBackground} from '@/components/common/image'
import {Flex} from '@/kit/flex'
import {Text} from '@/kit/text'
import {usePageTitle} from '@/platform/page-title'
import {rememberGuide, rememberVersion} from '@/services/consent'
import {t} from '@/services/intl'
import {NavigationService, createStillShown} from '@/services/navigation'
import {styles} from './style'

/**
 * `text` is also the React key and tells which dot is the current one, so no two slides may share
 * it.
 */
const slides = [
  {text: 'common.guide.firstCat', picture: require('@/images/guide/first.webp')},
  {text: 'common.guide.secondCat', picture: require('@/images/guide/second.webp')},
] as const

async function finish() {
  // Created before the wait, so that it can tell afterwards whether the user has left in the
  // meantime.
  const isStillShown = createStillShown()
  await rememberGuide()
  // If a link has opened the guide, `Main` lies below it already. A reset leaves only one of them.
  if (await isStillShown()) NavigationService.reset({routes: [{name: 'Main'}]})
}

export default function Guide() {
  // The hook follows a rotated or resized window, and the slides keep filling it. Paging relies on
  // that width.
  const {width, height} = useWindowDimensions()
  const pager = useRef<ScrollViewInstance>(null)

  usePageTitle(t('common.guide.title'))
  // Runs once per mount. `void` keeps the promise from being returned, as React expects a cleanup
  // function there.
  useEffect(() => void rememberVersion(), [])

  return (
    <ScrollView ref={pager} horizontal pagingEnabled bounces={false} showsHorizontalScrollIndicator={false}>
      {slides.map(({text, picture}, index) => {
        const isLast = index === slides.length - 1
        // In a window 390 wide, a press on the first slide scrolls to 390, where the second
        // begins.
        const showNext = () => pager.current?.scrollTo({x: width * (index + 1)})
        return (
          // A mouse can't swipe, so a press also shows the next slide.
          <Flex
            key={text}
            direction="column"
            align="stretch"
            style={{width, height}}
            onPress={isLast ? undefined : showNext}
          >
            <CommonImageBackground source={picture} style={styles.slide}>
              <Text style={styles.text}>{t(text)}</Text>
              <View style={styles.dots}>
                {slides.map(({text: id}) => (
                  <View key={id} style={[styles.dot, id === text && styles.current]} />
                ))}
              </View>
            </CommonImageBackground>
            {isLast && (
              <Pressable
                role="button"
                style={({pressed}) => [styles.finish, pressed && styles.pressed]}
                onPress={() => finish().catch(console.error)}
              >
                <View style={styles.finishShape}>
                  <Text style={styles.finishText}>{t('common.guide.complete')}</Text>
                </View>
              </Pressable>
            )}
          </Flex>
        )
      })}
    </ScrollView>
  )
}
