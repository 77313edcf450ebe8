/*
 * Draws the button at the end of a long tab bar and, while it is open, a panel with one chip for
 * each tab. Only the open state lives here. The selection comes in as `current`, and a choice goes
 * out through `onSelect`.
 */
import {useState} from 'react'
import {Pressable, View} from 'react-native'
import {Chips} from '@/kit/chips'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import type {styles as sheet} from './style'
import type {TabItem} from './tab-button'

interface AllTabsProps {
  tabs: readonly TabItem[]
  current: number
  onSelect: (index: number) => void
  styles: typeof sheet
}

export function AllTabs({tabs, current, onSelect, styles}: AllTabsProps) {
  const [isOpen, setOpen] = useState(false)
  const {all} = getComponentLocale({}, 'Tabs')
  // Both elements are placed absolutely within the parent that also holds the bar, so the panel's
  // `top: '100%'` puts it right below the bar.
  return (
    <>
      <Pressable
        testID="tabs-all"
        role="button"
        aria-label={all}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.iconWrap}
      >
        {({pressed}) => (
          <KitIcon
            name={isOpen ? 'up' : 'down'}
            size={20}
            color="#6E6E6E"
            style={pressed ? styles.pressed : undefined}
          />
        )}
      </Pressable>
      {isOpen && (
        <View style={styles.dropModal}>
          {tabs.map((tab, index) => (
            <View key={index} style={styles.chipWrap}>
              <Chips
                size="large"
                selected={index === current}
                onChange={(isSelected) => {
                  // A chip that reports `false` was already selected, so the list closes and the
                  // selection stays.
                  if (isSelected) onSelect(index)
                  setOpen(false)
                }}
                style={index !== current && styles.chip}
                textStyle={index !== current && styles.chipText}
              >
                {tab.title}
              </Chips>
            </View>
          ))}
        </View>
      )}
    </>
  )
}
