import {View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import type {FrontCategory} from '@/api/item/category'
import {ProductImage} from '@/components/common/product-image'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {Tabs} from '@/kit/tabs'
import {Text} from '@/kit/text'
import {topStyle as styles} from './style'

interface Props {
  categories: FrontCategory[]
  /**
   * A position in `categories`, not an id.
   */
  selected: number
  onSelect: (category: FrontCategory) => void
}

/**
 * `cell` holds whatever else Tabs passes to a tab. It is spread last, so it wins over the props
 * before it.
 */
export const TopRow = ({categories, selected, onSelect}: Props) => (
  <Tabs
    type="image"
    tabs={categories.map(({name, logo}) => ({title: name, uri: logo ?? undefined}))}
    page={selected}
    onChange={(index) => onSelect(categories[index])}
    tabsBarWrapStyle={styles.bar}
    tabsBarStyle={styles.row}
    renderTab={({tab, page, current, ...cell}) => (
      <Touchable role="tab" aria-selected={page === current} style={styles.entry} {...cell}>
        <View style={[styles.ring, page === current && styles.selectedRing]}>
          <ProductImage src={tab.uri} resizeMode="cover" style={styles.logo} />
        </View>
        <View style={[styles.label, page === current && styles.selectedLabel]}>
          <Text numberOfLines={2} style={[styles.name, page === current && styles.selectedName]}>
            {tab.title}
          </Text>
        </View>
      </Touchable>
    )}
  />
)

/**
 * The blocks are as high as the real parts: 50 for the ring, and 18 for a label of one line, which
 * is 16 of text and 1 of padding on each side. Entries that don't fit the width are cut off.
 */
export const TopRowSkeleton = () => (
  <View style={[styles.bar, styles.row, styles.greyRow]}>
    {range(6).map((place) => (
      <View key={place} style={styles.entry}>
        <SkeletonBlock round width={50} height={50} style={styles.grey} />
        <SkeletonBlock round width={52} height={18} style={styles.grey} />
      </View>
    ))}
  </View>
)
