/*
 * Draws the outline of the item page from placeholder blocks: a square picture as wide as the
 * device, a head, three cards of bars, and a bottom bar with three entries and two buttons. It
 * takes no props and reads no item data, so it can be shown before there is an answer.
 */
import {View} from 'react-native'
import {BottomBar} from '@/components/common/bottom-bar'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {Skeleton, SkeletonBlock as Block} from '@/components/common/skeleton'
import {deviceWidth} from '@/constants/settings'
import {SearchBar} from '../../header/search-bar'
import {styles} from './style'

/** The buyer can already go back or search. */
export const ItemSkeleton = () => (
  <>
    <SearchBar>
      <View style={styles.actions}>
        <Block round width={24} height={24} />
        <Block round width={24} height={24} />
      </View>
    </SearchBar>
    <Skeleton>
      <ProductImage size={deviceWidth} />
      <View style={styles.head}>
        <Block width="32%" height={24} />
        <Block width="56%" style={styles.name} />
        <Block width="24%" />
        <Block width="40%" />
      </View>
      <Bars />
      <Bars />
      <Bars />
    </Skeleton>
    <BottomBar>
      <View style={styles.entries}>
        <Block width={32} height={32} />
        <Block width={32} height={32} />
        <Block width={32} height={32} />
      </View>
      <Block round height={44} style={[styles.button, styles.addCart]} />
      <Block round height={44} style={[styles.button, styles.buyNow]} />
    </BottomBar>
  </>
)

/**
 * The widths double as keys and must differ from each other. `ItemSkeleton` may use this constant
 * before its definition, because it reads it only when drawn, after the module has run.
 */
const Bars = () => (
  <Section>
    {(['64%', '76%', '48%'] as const).map((width) => (
      <View key={width} style={styles.bar}>
        <Block width={48} />
        <Block width={width} />
      </View>
    ))}
  </Section>
)
