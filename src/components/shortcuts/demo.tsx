/*
 * Shows the shortcut buttons in groups, each on a background or page that suits it.
 */
import {View} from 'react-native'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {CartButton} from './cart-button'
import {LiveImageFloat} from './live-image-float'
import {LocationButton} from './location-button'
import {MoreButton} from './more-button'
import {ScanButton} from './scan-button'
import {ServiceButton} from './service-button'

export default {
  扫码: () => (
    <View style={{gap: 20, alignItems: 'flex-start'}}>
      <ScanButton variant="home" />
      <ScanButton variant="market" />
      <ScanButton />
    </View>
  ),
  // The "home" variant is white and needs a dark ground. Its bubble ends about 41 below the
  // button's top, and the next button starts at 20 + 32 = 52.
  定位: () => (
    <View style={{gap: 32, padding: 12, backgroundColor: '#31B7AA'}}>
      <LocationButton variant="home" />
      <LocationButton variant="market" />
    </View>
  ),
  // The card starts at 350 and ends at 534, so this height leaves room to drag it.
  悬浮按钮: () => (
    <DemoPage height={790}>
      <LiveImageFloat outNo="1" />
    </DemoPage>
  ),
  页头按钮: () => (
    <View style={{flexDirection: 'row'}}>
      <CartButton />
      <ServiceButton />
      <MoreButton />
    </View>
  ),
} satisfies Demos
