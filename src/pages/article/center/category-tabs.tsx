/*
 * Draws the first level of categories as a row of equally wide tabs, as many as the window's width
 * allows. The number is worked out again on each render, so it follows a turned or resized window.
 * The menu repeats the categories that already have a tab, and is drawn only when some didn't get
 * one. No selection is kept here: a press in either place hands the whole category to onChange,
 * and the highlight moves once the parent passes a new selectedId.
 */
import {Pressable, useWindowDimensions, View} from 'react-native'
import type {ArticleCategory} from '@/api/item/article'
import {Icon} from '@/components/common/icon'
import {Popover} from '@/kit/popover'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {countTabs} from './count-tabs'
import {MENU_ROW, MOST_MENU_HEIGHT, styles} from './style'

interface Props {
  categories: ArticleCategory[]
  selectedId: number
  onChange: (category: ArticleCategory) => void
}

/** Tabs for the first level of categories. If they don't all fit, a menu beside the tabs holds all of them. */
export function CategoryTabs({categories, selectedId, onChange}: Props) {
  const {width} = useWindowDimensions()
  // With 7 categories and a width of 375, floor(375 / 80) = 4 places are too few, so the menu's 72
  // come off first and floor(303 / 80) = 3 tabs remain.
  const tabs = categories.slice(0, countTabs(categories.length, width))
  // True when no visible tab is the selected one. The menu's label then takes the highlight, so
  // the user still sees where the selection is.
  const isInMenu = tabs.every(({id}) => id !== selectedId)
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map((category) => {
        const isSelected = category.id === selectedId
        return (
          <Pressable
            key={category.id}
            role="tab"
            aria-selected={isSelected}
            style={({pressed}) => [styles.tab, pressed && styles.pressed]}
            onPress={() => onChange(category)}
          >
            <Text numberOfLines={1} style={[styles.tabText, isSelected && styles.selectedTab]}>
              {category.name}
            </Text>
            {isSelected && <View style={styles.line} />}
          </Pressable>
        )
      })}
      {tabs.length < categories.length && (
        <Popover
          isShadow
          aria-label={t('common.viewMoreModal.viewMore')}
          placement="bottom-right"
          animation={false}
          scrollHeight={Math.min(MOST_MENU_HEIGHT, categories.length * MENU_ROW)}
          overlay={categories.map((category) => (
            <Popover.Item key={category.id} itemStyle={styles.menuRow} onPress={() => onChange(category)}>
              <Text numberOfLines={2} style={[styles.menuText, category.id === selectedId && styles.selectedText]}>
                {category.name}
              </Text>
            </Popover.Item>
          ))}
        >
          <View style={styles.more}>
            <Text style={[styles.tabText, isInMenu && styles.selectedText]}>{t('common.viewMoreModal.viewMore')}</Text>
            <Icon type="down" size={12} style={isInMenu ? styles.selectedText : styles.tabText} />
          </View>
        </Popover>
      )}
    </View>
  )
}
