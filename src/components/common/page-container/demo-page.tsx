import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {createStyle} from '@/utils/style'

const styles = createStyle({page: {margin: -12, backgroundColor: '$colorBackground'}})

/** For demos: a part of a page, as wide as the gallery. */
export const DemoPage = ({height, children}: PropsWithChildren<{height?: number}>) => (
  <View style={[styles.page, height ? {height} : {paddingBottom: 8}]}>{children}</View>
)
