/*
 * Lets the user choose a category from a strip of tabs, or from a panel that unfolds over the
 * strip and the content below it. The parent owns the selection: both ways report an index through
 * `onSelect`, and the highlight moves only when `selected` comes back changed. The one state kept
 * here is whether the panel is open. Both places draw the same chip, in a strip form and a grid
 * form.
 */
import {useState} from 'react'
import type {ReactNode} from 'react'
import {Pressable, ScrollView, View} from 'react-native'
import type {GestureResponderEvent, LayoutChangeEvent} from 'react-native'
import {Icon} from '@/components/common/icon'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Tabs} from '@/kit/tabs'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {chipStyle as styles} from './style'

interface Props {
  names: string[]
  /**
   * An index into `names`, like the argument of `onSelect`.
   */
  selected: number
  onSelect: (index: number) => void
  /**
   * The content below the strip. It stays mounted while the panel is open, so it keeps its state.
   */
  children: ReactNode
}

/** A row of categories, and a panel that shows them all at once. It fills its parent. */
export function CategoryChips({names, selected, onSelect, children}: Props) {
  // While this is true, the strip and the content are hidden from screen readers, which leaves
  // them only the panel. With fewer than two names there is no toggle to open it.
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <View style={styles.fill}>
      <View style={styles.fill} aria-hidden={isOpen}>
        <View style={styles.row}>
          <Tabs
            hasAnimated
            hasAllTabs={false}
            tabs={names.map((title) => ({title}))}
            page={selected}
            onChange={(index) => onSelect(index)}
            style={styles.fill}
            tabsBarStyle={styles.strip}
            renderTab={({tab, page, current, ...cell}) => (
              <Chip name={tab.title} isSelected={page === current} {...cell} />
            )}
          />
          {names.length > 1 && (
            <Touchable aria-label={t('design.category.all')} style={styles.toggle} onPress={() => setOpen(true)}>
              <Icon type="down" size={15} color={themes.$colorIconAssist} />
            </Touchable>
          )}
        </View>
        {children}
      </View>

      {isOpen && (
        <View style={styles.layer} onTouchMove={keepToItself}>
          <Pressable testID="category-mask" accessible={false} tabIndex={-1} style={styles.mask} onPress={close} />
          <View style={styles.panel}>
            <View style={styles.row}>
              <Text style={styles.title}>{t('design.category.all')}</Text>
              <Touchable aria-label={t('design.category.fold')} style={styles.toggle} onPress={close}>
                <Icon type="up" size={15} color={themes.$colorIconAssist} />
              </Touchable>
            </View>
            <ScrollView role="tablist" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.grid}>
              {names.map((name, index) => (
                <Chip
                  key={index}
                  isInGrid
                  name={name}
                  isSelected={index === selected}
                  onPress={() => {
                    // A press on the selected chip only closes the panel. With `selected` at 2,
                    // index 2 just closes it, while index 4 calls `onSelect(4)` first.
                    if (index !== selected) onSelect(index)
                    close()
                  }}
                />
              ))}
            </ScrollView>
          </View>
        </View>
      )}
    </View>
  )
}

// Scrolling in the panel must not also pull the page around it.
const keepToItself = (event: GestureResponderEvent) => event.stopPropagation()

interface ChipProps {
  name: string
  isSelected: boolean
  isInGrid?: boolean
  onPress: () => void
  /**
   * In the strip, the handlers arrive in what `Tabs` passes as `cell`, so `Chip` must hand them on
   * to its outermost element.
   */
  onLayout?: (event: LayoutChangeEvent) => void
}

const Chip = ({name, isSelected, isInGrid, ...props}: ChipProps) => (
  <Touchable role="tab" aria-selected={isSelected} style={isInGrid ? styles.gridCell : styles.cell} {...props}>
    <View style={[styles.chip, isInGrid && styles.gridChip, isSelected && styles.selectedChip]}>
      <Text numberOfLines={2} style={[styles.name, isSelected && styles.selectedName]}>
        {name}
      </Text>
    </View>
  </Touchable>
)

/**
 * Uses the row style of the real strip, so the content below doesn't shift when the names arrive.
 */
export const CategoryChipsSkeleton = () => (
  <View style={[styles.row, styles.greyRow]}>
    <SkeletonBlock round width={64} height={30} />
    <SkeletonBlock round width={64} height={30} />
  </View>
)
