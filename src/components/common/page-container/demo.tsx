/*
 * Shows the page frame in three forms: with a header, without one, and with a white strip at its
 * lower edge.
 */
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {NavigationContainer} from '@react-navigation/native'
import {NoData} from '@/components/common/no-data'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {PageContainer} from '.'

// A page needs a navigator, and the gallery is outside of the app's own.
const demo = (props: ComponentProps<typeof PageContainer>) => () => (
  <View style={{height: 220}}>
    <NavigationContainer documentTitle={{enabled: false}}>
      <PageContainer onLeftClick={() => Toast.info('返回')} {...props}>
        <NoData size="small" />
      </PageContainer>
    </NavigationContainer>
  </View>
)

/**
 * Without a title or side content, the second page draws no header. The last needs `noBottom:
 * false`, as `bottomColor` alone draws nothing.
 */
export default {
  有标题: demo({title: '浏览足迹'}),
  没有页眉: demo({}),
  白色的下边: demo({title: '商品详情', safeAreaViewProps: {noBottom: false, bottomColor: '#fff'}}),
} satisfies Demos
