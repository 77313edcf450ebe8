/*
 * Draws a button that opens a drawer of playing speeds. The rate belongs to the parent: a choice
 * goes up through `onChange` and comes back as `rate`, which marks the chosen row and changes the
 * button's text. Only whether the drawer is open is held here.
 */
import {useState} from 'react'
import {Pressable, View} from 'react-native'
import {Drawer} from '@/kit/drawer'
import type {KitTexts} from '@/kit/locale'
import {Portal} from '@/kit/portal'
import {Text} from '@/kit/text'
import {styles} from './style'

const RATES = [0.75, 1, 1.25, 1.5, 2]

/**
 * Whole rates get one decimal: 1 gives `1.0X` and 2 gives `2.0X`, while 1.25 stays `1.25X`.
 */
const labelOf = (rate: number) => `${Number.isInteger(rate) ? rate.toFixed(1) : rate}X`

interface Props {
  texts: KitTexts['Video']
  rate: number
  onChange: (rate: number) => void
}

export function Rates({texts, rate, onChange}: Props) {
  const [isOpen, setOpen] = useState(false)
  // Closes the drawer even if the present rate is chosen again.
  const select = (chosen: number) => {
    onChange(chosen)
    setOpen(false)
  }
  const list = (
    <View role="radiogroup" aria-label={texts.speed} style={styles.siderBar}>
      {RATES.map((one) => (
        <Pressable
          key={one}
          role="radio"
          aria-checked={one === rate}
          style={({pressed}) => [styles.siderPlace, pressed && styles.pressed]}
          onPress={() => select(one)}
        >
          <Text style={one === rate ? styles.selectedSiderItem : styles.siderItem}>
            {labelOf(one) + (one === 1 ? `(${texts.default})` : '')}
          </Text>
        </Pressable>
      ))}
    </View>
  )
  // At rate 1 the button shows the name of the setting, otherwise the rate itself, such as
  // `【1.5X】`. While the drawer is open the button turns transparent but stays mounted.
  return (
    <Portal.Host>
      <Drawer
        visible={isOpen}
        position="right"
        label={texts.speed}
        opacity={0.6}
        sidebar={list}
        sidebarStyle={{width: '35%', backgroundColor: 'transparent'}}
        onClose={setOpen}
      >
        <Pressable
          role="button"
          aria-expanded={isOpen}
          style={({pressed}) => [styles.setting, pressed && styles.pressed, isOpen && {opacity: 0}]}
          onPress={() => setOpen(true)}
        >
          <Text style={styles.settingText}>{`【${rate === 1 ? texts.speed : labelOf(rate)}】`}</Text>
        </Pressable>
      </Drawer>
    </Portal.Host>
  )
}
