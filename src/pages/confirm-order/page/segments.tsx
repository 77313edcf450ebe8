import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'

interface Props<Type> {
  tabs: readonly {title: string; type: Type}[]
  /** The type of the selected tab. It may be undefined, so that no tab is selected. */
  active: Type | undefined
  onChange: (type: Type) => void
  style?: StyleProp<ViewStyle>
}

/** Equal tabs on a rounded bar. The kit's tabs can't be used here, since they always select one. */
export const Segments = <Type extends string>({tabs, active, onChange, style}: Props<Type>) => (
  <View role="tablist" style={[styles.bar, style]}>
    {tabs.map(({title, type}) => {
      const isActive = type === active
      return (
        <Touchable
          key={type}
          role="tab"
          aria-selected={isActive}
          style={styles.reach}
          onPress={() => !isActive && onChange(type)}
        >
          <View style={[styles.tab, isActive && styles.activeTab]}>
            <Text numberOfLines={2} style={[styles.title, isActive && styles.activeTitle]}>
              {title}
            </Text>
          </View>
        </Touchable>
      )
    })}
  </View>
)

const styles = createStyle({
  bar: {flexDirection: 'row', padding: 3, borderRadius: '$radius_common', backgroundColor: '$btnBackground'},
  reach: {flex: 1, paddingVertical: 4, marginVertical: -4},
  tab: {flex: 1, minHeight: 36, justifyContent: 'center', paddingHorizontal: 2, borderRadius: 6},
  activeTab: {backgroundColor: '$white'},
  title: {fontSize: 13, lineHeight: 17, fontWeight: '500', color: '$colorTextSecondary', textAlign: 'center'},
  activeTitle: {color: '$colorText'},
})
