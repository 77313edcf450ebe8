import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs'
import {aliasRoutes, mainRoutes} from '@/constants/routes'
import type {RouteName} from '@/constants/routes'
import {themes} from '@/constants/themes'
import {icons} from '@/images/tab'
import {Vector} from '@/platform/vector'
import {getCommonData} from '@/services/common-data'
import {defineMessages, FormattedMessage} from '@/services/intl'
import type {MessageDescriptor} from '@/services/intl'
import {rememberReturn} from '@/services/login'
import {createScreen} from './screen'
import {styles} from './style'

const titles = defineMessages({
  home: {id: 'member.basic.homePage', defaultMessage: '首页'},
  market: {id: 'member.basic.market', defaultMessage: '送药上门'},
  vipCode: {id: 'member.basic.vipCode', defaultMessage: '会员码'},
  cart: {id: 'member.basic.shopCart', defaultMessage: '购物车'},
  account: {id: 'member.basic.my', defaultMessage: '我的'},
})

interface Tab {
  title: MessageDescriptor
  icon: keyof typeof icons
  chosenIcon?: keyof typeof icons
  /** Pressing it without a login leads to the login page first. */
  needsUser?: boolean
}

const mainTabs: Record<keyof typeof mainRoutes, Tab> = {
  Home: {title: titles.home, icon: 'home'},
  Market: {title: titles.market, icon: 'market'},
  VipCode: {title: titles.vipCode, icon: 'vipcode', needsUser: true},
  TabCart: {title: titles.cart, icon: 'cart', needsUser: true},
  UserCenter: {title: titles.account, icon: 'account', needsUser: true},
}

const aliasTabs: Record<keyof typeof aliasRoutes, Tab> = {
  AliasHome: {title: titles.home, icon: 'alias-home', chosenIcon: 'alias-home-fill'},
  AliasMarket: {title: titles.market, icon: 'alias-market', chosenIcon: 'alias-market-fill'},
  AliasTabCart: {title: titles.cart, icon: 'alias-cart', chosenIcon: 'alias-cart-fill', needsUser: true},
  AliasUserCenter: {title: titles.account, icon: 'alias-account', chosenIcon: 'alias-account-fill', needsUser: true},
}

const optionsOf = ({title, icon, chosenIcon = icon}: Tab): BottomTabNavigationOptions => ({
  tabBarIcon: ({focused, size}) => (
    <Vector viewBox="0 0 1024 1024" paths={icons[focused ? chosenIcon : icon]} style={{width: size, height: size}} />
  ),
  tabBarLabel: ({color, position}) => (
    <FormattedMessage
      {...title}
      numberOfLines={1}
      style={[styles.tabLabel, position === 'beside-icon' && styles.tabLabelBeside, {color}]}
    />
  ),
})

const screenOptions: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarActiveTintColor: '#e8110d',
  tabBarInactiveTintColor: themes.$colorTextNote,
  tabBarStyle: styles.tabBar,
  tabBarIconStyle: styles.tabIcon,
}

function createTabs<Name extends RouteName>(tabs: Record<Name, Tab>, initialParams?: object) {
  const Tabs = createBottomTabNavigator()
  const screens = (Object.entries(tabs) as [Name, Tab][]).map(([name, tab]) => (
    <Tabs.Screen
      key={name}
      name={name}
      component={createScreen(name)}
      options={optionsOf(tab)}
      initialParams={initialParams}
      listeners={({navigation}) => ({
        async tabPress(event) {
          if (!tab.needsUser || getCommonData().user?.id) return
          event.preventDefault()
          // Nobody stays on a member's code: it is shown over the other tabs.
          await rememberReturn(name === 'VipCode' ? 'Home' : name)
          navigation.navigate('Auth', {screen: 'Login'})
        },
      })}
    />
  ))
  return () => <Tabs.Navigator screenOptions={screenOptions}>{screens}</Tabs.Navigator>
}

export const MainTab = createTabs(mainTabs)
/** The tabs of one business type. */
export const AliasMainTab = createTabs(aliasTabs, {businessType: 'o2o'})
