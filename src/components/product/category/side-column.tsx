/*
 * Draws a scrolling column of categories in which the selected one looks joined to the area on its
 * right. The parent owns the selection: a press hands over the whole category, but the choice
 * comes back as an index.
 */
import {useRef} from 'react'
import {ScrollView, View} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {range} from 'es-toolkit/math/range'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {ENTRY_HEIGHT, sideStyle as styles} from './style'

interface Props<Category> {
  categories: Category[]
  /**
   * An index into `categories`, not an id. With -1, no entry is highlighted and the column stays
   * at its top.
   */
  selected: number
  onSelect: (category: Category) => void
}

export function SideColumn<Category extends {id: number; name: string}>({
  categories,
  selected,
  onSelect,
}: Props<Category>) {
  // The scroll runs when the content size changes, because before the entries are laid out there
  // is nothing to scroll. Index 10 scrolls to (10 - 4) * 50 = 300, which leaves four entries above
  // it, and indexes up to 4 stay at the top. Entries have a fixed height, so a press doesn't make
  // the column jump.
  const view = useRef<ScrollViewInstance>(null)
  // A link may select a category far down the list.
  const showSelected = () => view.current?.scrollTo({y: Math.max(0, selected - 4) * ENTRY_HEIGHT, animated: false})
  return (
    <View style={styles.column}>
      <ScrollView
        ref={view}
        role="tablist"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onContentSizeChange={showSelected}
      >
        {categories.map((category, index) => (
          <Touchable
            key={category.id}
            role="tab"
            aria-selected={index === selected}
            style={[styles.entry, index === selected && styles.selectedEntry]}
            onPress={() => onSelect(category)}
          >
            <Text numberOfLines={1} style={[styles.name, index === selected && styles.selectedName]}>
              {category.name}
            </Text>
            {index === selected && <Joints />}
          </Touchable>
        ))}
      </ScrollView>
    </View>
  )
}

/** The rounded corners that join the selected category to the products beside it. */
const Joints = () => (
  <>
    <View style={[styles.joint, styles.above]}>
      <View style={[styles.cover, styles.coverAbove]} />
    </View>
    <View style={[styles.joint, styles.below]}>
      <View style={[styles.cover, styles.coverBelow]} />
    </View>
  </>
)

export const SideColumnSkeleton = () => (
  <View style={styles.column}>
    {range(3).map((place) => (
      <View key={place} style={styles.entry}>
        <SkeletonBlock width={56} />
      </View>
    ))}
  </View>
)
