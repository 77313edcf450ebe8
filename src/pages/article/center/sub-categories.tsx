/*
 * Draws the second level of categories as a row of pills that scrolls sideways. The parent owns
 * the selection: a press reports the id, and the pill changes its look when that id comes back as
 * selectedId.
 */
import type {ArticleCategory} from '@/api/item/article'
import {SideScroller} from '@/components/common/side-scroller'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  /**
   * A category may come without subcategories, so the caller has to rule that out first.
   */
  categories: NonNullable<ArticleCategory['subCategories']>
  /**
   * While this is undefined, no pill is selected.
   */
  selectedId: number | undefined
  onChange: (id: number) => void
}

export const SubCategories = ({categories, selectedId, onChange}: Props) => (
  <SideScroller role="tablist" style={styles.pillBar} contentContainerStyle={styles.pills}>
    {categories.map(({id, name}) => {
      const isSelected = id === selectedId
      return (
        <Touchable
          key={id}
          role="tab"
          aria-selected={isSelected}
          style={[styles.pill, isSelected && styles.selectedPill]}
          onPress={() => onChange(id)}
        >
          <Text numberOfLines={1} style={[styles.pillText, isSelected && styles.selectedText]}>
            {name}
          </Text>
        </Touchable>
      )
    })}
  </SideScroller>
)
