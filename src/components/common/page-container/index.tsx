import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {Header} from '@/components/common/header'
import type {HeaderProps} from '@/components/common/header'
import {WhileSending} from '@/kit/sending'
import {tidy} from '@/kit/text/tidy'
import {BarsFirst} from '@/platform/bars'
import {usePageTitle} from '@/platform/page-title'
import {usePageViewTracking} from './page-view'
import {SafeAreaView} from './safe-area-view'
import type {SafeAreaViewProps} from './safe-area-view'

type Props = PropsWithChildren<
  HeaderProps & {
    /** The page's name in the analytics, if its title isn't a string. */
    trackTitle?: string
    /** The title of the browser's window, if the page's title isn't a string and `trackTitle` isn't meant for users. */
    name?: string
    forceInset?: SafeAreaViewProps['forceInset']
    style?: StyleProp<ViewStyle>
    safeAreaViewProps?: SafeAreaViewProps
  }
>

/** The frame of every page. It has a header if there is a title, also an empty one, or content at the header's sides. */
export function PageContainer({trackTitle, name, forceInset, style, safeAreaViewProps, children, ...header}: Props) {
  const {title, leftContent, rightContent} = header
  const titleText = typeof title === 'string' ? title : ''
  usePageViewTracking(trackTitle ?? titleText)
  usePageTitle(tidy(name || titleText.trim() || trackTitle || '', 1))
  return (
    <SafeAreaView forceInset={forceInset} style={style} {...safeAreaViewProps}>
      {!!(title || title === '' || leftContent || rightContent) && <Header {...header} />}
      <BarsFirst>
        <WhileSending>{children}</WhileSending>
      </BarsFirst>
    </SafeAreaView>
  )
}
