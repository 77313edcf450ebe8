import type {PropsWithChildren, ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import {useNavigation} from '@react-navigation/native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {PageContainer} from '@/components/common/page-container'
import {themes} from '@/constants/themes'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {Bar, BarsFirst} from '@/platform/bars'
import {t} from '@/services/intl'
import {forgetPresses} from '@/services/navigation'
import {styles} from './style'

export interface MallTab {
  icon: IconType
  label: MessageId
  /** Without a title the page has no header, and its content begins at the screen's upper edge. */
  title?: MessageId
  /** The page's name in the statistics, if it has no title. Visits without any name aren't counted. */
  trackTitle?: MessageId
  /** Stands at the right end of the header. */
  rightContent?: ReactNode
}

type Props = PropsWithChildren<{
  tabs: readonly MallTab[]
  /** The index of the selected tab, whose content are the children. */
  tab: number
  onChoose: (tab: number) => void
}>

export function StaffMall({tabs, tab, onChoose, children}: Props) {
  const {label, title, trackTitle = title, rightContent} = tabs[tab]!
  const {bottom} = useSafeAreaInsets()
  return (
    <PageContainer
      title={title && t(title)}
      trackTitle={trackTitle && t(trackTitle)}
      name={t(title ?? label)}
      rightContent={rightContent}
      forceInset={{bottom: 'never'}}
    >
      {/* A tab's own bar, such as that of the cart, stays in the tab. */}
      <View style={styles.body}>
        <BarsFirst>{children}</BarsFirst>
      </View>
      <Bar role="tablist" style={[styles.bar, {paddingBottom: bottom}]}>
        {tabs.map((one, index) => (
          <Pressable
            key={one.label}
            role="tab"
            aria-selected={index === tab}
            style={({pressed}) => [styles.tab, pressed && styles.pressed]}
            onPress={() => {
              forgetPresses()
              onChoose(index)
            }}
          >
            <Icon type={one.icon} size={24} color={index === tab ? themes.$primaryFill : themes.$colorIconAssist} />
            <Text numberOfLines={1} style={[styles.label, index === tab && styles.chosen]}>
              {t(one.label)}
            </Text>
          </Pressable>
        ))}
      </Bar>
    </PageContainer>
  )
}

/**
 * The index of the selected tab. It stands in the page's address, so that links can choose it, a reload keeps it, and
 * others can see which tab is open.
 */
export function useMallTab(tabs: readonly MallTab[]) {
  const index = Number(useRouteParams().tabIndex)
  const page = useNavigation()
  return [tabs[index] ? index : 0, (tabIndex: number) => page.setParams({tabIndex})] as const
}
