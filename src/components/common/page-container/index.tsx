import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {Header} from '@/components/common/header'
import type {HeaderProps} from '@/components/common/header'
import {usePageViewTracking} from './page-view'
import {SafeAreaView} from './safe-area-view'
import type {SafeAreaViewProps} from './safe-area-view'
import {WhileSending} from './sending'

type Props = PropsWithChildren<
  HeaderProps & {
    /** What the page is called where visits are counted, if the title is no text. */
    trackTitle?: string
    forceInset?: SafeAreaViewProps['forceInset']
    style?: StyleProp<ViewStyle>
    safeAreaViewProps?: SafeAreaViewProps
  }
>

/** The frame of every page. Without a title and without content at the sides it has no header. */
export function PageContainer({trackTitle, forceInset, style, safeAreaViewProps, children, ...header}: Props) {
  const {title, leftContent, rightContent} = header
  usePageViewTracking(trackTitle ?? (typeof title === 'string' ? title : ''))
  return (
    <SafeAreaView forceInset={forceInset} style={style} {...safeAreaViewProps}>
      {!!(title || leftContent || rightContent) && <Header {...header} />}
      <WhileSending>{children}</WhileSending>
    </SafeAreaView>
  )
}
