import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import type {BottomTabBarProps, BottomTabNavigationOptions, BottomTabScreenProps} from '@react-navigation/bottom-tabs'
import {CommonActions} from '@react-navigation/native'
import type {ParamListBase} from '@react-navigation/native'
import {memo, useState} from 'react'
import {Pressable, useWindowDimensions} from 'react-native'
import type {ViewStyle} from 'react-native'
import {useMemberCode} from '@/components/member/member-code-modal/use-member-code'
import type {aliasRoutes, mainRoutes, RouteName} from '@/constants/routes'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {icons} from '@/images/tab'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {Bar, BarsFirst} from '@/platform/bars'
import {markUnderWay} from '@/platform/under-way'
import {Vector} from '@/platform/vector'
import {getCommonData} from '@/services/common-data'
import {t, useLocale} from '@/services/intl'
import {isUserKnown, loginIntercept} from '@/services/login'
import {createStillWanted} from '@/services/navigation'
import {recordOf} from './records'
import {createScreen} from './screen'
import {styles} from './style'

interface Tab {
  title: MessageId
  icon: keyof typeof icons
  chosenIcon?: keyof typeof icons
  needsUser?: boolean
}

const mainTabs: Record<keyof typeof mainRoutes, Tab> = {
  Home: {title: 'member.basic.homePage', icon: 'home'},
  Market: {title: 'member.basic.market', icon: 'market'},
  VipCode: {title: 'member.basic.vipCode', icon: 'vipcode', needsUser: true},
  TabCart: {title: 'member.basic.shopCart', icon: 'cart', needsUser: true},
  UserCenter: {title: 'member.basic.my', icon: 'account', needsUser: true},
}

const aliasTabs: Record<keyof typeof aliasRoutes, Tab> = {
  AliasHome: {title: 'member.basic.homePage', icon: 'alias-home', chosenIcon: 'alias-home-fill'},
  AliasMarket: {title: 'member.basic.market', icon: 'alias-market', chosenIcon: 'alias-market-fill'},
  AliasTabCart: {title: 'member.basic.shopCart', icon: 'alias-cart', chosenIcon: 'alias-cart-fill', needsUser: true},
  AliasUserCenter: {title: 'member.basic.my', icon: 'alias-account', chosenIcon: 'alias-account-fill', needsUser: true},
}

const WIDE = 768 // On a window of this width, labels fit beside their icons.

interface ButtonProps {
  tab: Tab
  index: number
  isChosen: boolean
  isWide: boolean
  onOpen: (index: number) => void
}

const TabButton = memo(function TabButton({tab, index, isChosen, isWide, onOpen}: ButtonProps) {
  const {title, icon, chosenIcon = icon} = tab
  return (
    <Pressable
      role="tab"
      aria-selected={isChosen}
      style={({pressed}) => [styles.tab, isWide && styles.wideTab, pressed && styles.pressedTab]}
      onPress={() => onOpen(index)}
    >
      <Vector viewBox="0 0 1024 1024" paths={icons[isChosen ? chosenIcon : icon]} style={styles.tabIcon} />
      <Text
        numberOfLines={1}
        style={[styles.tabLabel, isWide && styles.wideTabLabel, isChosen && styles.chosenTabLabel]}
      >
        {t(title)}
      </Text>
    </Pressable>
  )
})

function TabBar({tabs, state, navigation, insets}: BottomTabBarProps & {tabs: Record<string, Tab>}) {
  const isWide = useWindowDimensions().width >= WIDE

  // The member code has no page of its own. It is a dialog over the other tabs.
  const {openMemberCode, closeMemberCode, memberCode} = useMemberCode()
  /** The last press on a tab for members, with the tab in front, while it isn't known who is signed in. */
  const [asking, setAsking] = useState<{on: number}>()

  // If several tabs are pressed before that is known, only the last one opens.
  const onOpen = usePersistFn(async (index: number) => {
    const {name, params} = state.routes[index]!
    const isCode = name === 'VipCode'
    const {user, isStarting} = getCommonData()
    const isStillWanted = createStillWanted()
    closeMemberCode() // The dialog's file may still be loading.
    const press = tabs[name]!.needsUser && !user.id && (isCode || !isStarting) ? {on: state.index} : undefined
    setAsking(press)
    if (press) {
      const isKnown = await markUnderWay(isUserKnown)
      setAsking((last) => (last === press ? undefined : last))
      if (!isKnown || !(await isStillWanted()) || !(await loginIntercept(isCode ? 'Home' : (name as RouteName)))) return
    }
    if (isCode) openMemberCode()
    // The parameters must be passed on. Without them the tab would forget the business type that a link gave it.
    else if (index !== state.index) {
      navigation.dispatch({...CommonActions.navigate(name, params), target: state.key})
      // During the start the tab opens for everybody. Guests are led to the login as soon as the app knows that they
      // are guests.
      if (tabs[name]!.needsUser && !user.id) void loginIntercept()
    }
  })

  return (
    <>
      <Bar key={useLocale()} role="tablist" style={[styles.tabBar, {paddingBottom: insets.bottom}]}>
        {state.routes.map(({key, name}, index) => (
          <TabButton key={key} tab={tabs[name]!} isChosen={index === state.index} {...{index, isWide, onOpen}} />
        ))}
      </Bar>
      <Loading toast visible={asking?.on === state.index} />
      {memberCode}
    </>
  )
}

// Only for the browser, which would otherwise lay out and paint the whole tab anew when another one is chosen.
const resting = {contentVisibility: 'hidden'} as ViewStyle

function screenOptions({route, navigation}: BottomTabScreenProps<ParamListBase>): BottomTabNavigationOptions {
  const {routes, index} = navigation.getState()
  const isChosen = routes[index]!.key === route.key // `useIsFocused` would be false while a sheet lies over the tab.
  return {headerShown: false, sceneStyle: !isChosen && resting}
}

function createTabs<Name extends keyof typeof mainRoutes | keyof typeof aliasRoutes>(
  tabs: Record<Name, Tab>,
  initialParams?: object,
) {
  const Tabs = createBottomTabNavigator()
  const screens = (Object.keys(tabs) as Name[]).map((name) => (
    <Tabs.Screen
      key={name}
      name={name}
      getId={recordOf(name, initialParams)}
      component={createScreen(name)}
      initialParams={initialParams}
    />
  ))
  const drawBar = (props: BottomTabBarProps) => <TabBar tabs={tabs} {...props} />
  return () => (
    <BarsFirst>
      <Tabs.Navigator screenOptions={screenOptions} tabBar={drawBar}>
        {screens}
      </Tabs.Navigator>
    </BarsFirst>
  )
}

export const MainTab = createTabs(mainTabs)
/** The tabs of the mall for local stores. */
export const AliasMainTab = createTabs(aliasTabs, {businessType: 'o2o'})
