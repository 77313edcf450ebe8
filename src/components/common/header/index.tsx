import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import type {IconProps} from '@/components/common/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {HeaderButton} from './header-button'
import {styles} from './style'

export interface HeaderProps {
  title?: ReactNode
  /** If this is set, a title that isn't a string is shown as it is, without a `Text` around it. */
  titleType?: unknown
  titleStyle?: StyleProp<TextStyle>
  /** Replaces the back button. `null` removes it. */
  leftContent?: ReactNode
  leftIconName?: IconProps['type']
  leftIconStyle?: StyleProp<TextStyle>
  onLeftClick?: () => void
  rightContent?: ReactNode
  headerStyle?: StyleProp<ViewStyle>
  headerLeftStyle?: StyleProp<ViewStyle>
}

export function Header({title, titleType, leftContent, rightContent, ...props}: HeaderProps) {
  const back = (
    <HeaderButton
      icon={props.leftIconName ?? 'left'}
      label={t('common.modal.backBtn')}
      style={props.leftIconStyle}
      onPress={props.onLeftClick ?? NavigationService.pop}
    />
  )
  const hasTitle = typeof title === 'string' ? !!title.trim() : !!title
  return (
    <View style={[styles.header, props.headerStyle]}>
      <View style={styles.title}>
        {titleType && typeof title !== 'string'
          ? title
          : hasTitle && (
              <Text role="heading" numberOfLines={1} style={[styles.titleText, props.titleStyle]}>
                {title}
              </Text>
            )}
      </View>
      <View style={[styles.side, styles.left, props.headerLeftStyle]}>
        {leftContent === undefined ? back : leftContent}
      </View>
      {!!rightContent && <View style={[styles.side, styles.right]}>{rightContent}</View>}
    </View>
  )
}
