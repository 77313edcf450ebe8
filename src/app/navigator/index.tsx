/*
 * Builds the app's tree of screens: the tabs, the login as a stack of its own, and the business
 * pages. The screens are made once from the route tables, and Navigator only decides whether the
 * login belongs to the tree. Business pages are wrapped in a key from the login service, so that a
 * new key mounts them afresh.
 */
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'
import {Fragment, useMemo} from 'react'
import type {ReactElement} from 'react'
import {authRoutes, businessRoutes} from '@/constants/routes'
import type {PageName} from '@/constants/routes'
import {useCommonData} from '@/services/common-data'
import {handleLoginClose, usePagesKey} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {recordOf} from './records'
import {createScreen} from './screen'
import {createStack} from './stack'
import {AliasMainTab, MainTab} from './tabs'

const Root = createStack()
const Login = createStack()

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  animationTypeForReplace: 'push',
  // From iOS 26 on, a page would otherwise close by a swipe anywhere on it, also while somebody drags a picture.
  fullScreenGestureEnabled: false,
}

const screenListeners = {
  transitionEnd: ({target, data}: {target?: string; data: {closing: boolean}}) => {
    // The event also comes for a page that is closing, and that one must not be noted as in sight.
    if (!data.closing) NavigationService.noteInSight(target)
  },
}

/**
 * The stack is a parameter because a Screen must belong to the navigator that holds it.
 */
const screensOf = <Name extends PageName>(routes: Record<Name, string>, {Screen}: typeof Root) =>
  (Object.keys(routes) as Name[]).map((name) => (
    <Screen key={name} name={name} getId={recordOf(name)} component={createScreen(name)} />
  ))

/**
 * These lists are made outside the components. Calling createScreen during a draw could give React
 * a new type each time, and open pages would lose their state.
 */
const businessScreens = screensOf(businessRoutes, Root)
const loginScreens = screensOf(authRoutes, Login)

const AuthNavigator = () => <Login.Navigator screenOptions={screenOptions}>{loginScreens}</Login.Navigator>

/**
 * The hook is called here and not in Navigator, so a new key gets through although the navigator's
 * tree is memoized.
 */
const ForUser = ({children}: {children: ReactElement}) => <Fragment key={usePagesKey()}>{children}</Fragment>

export function Navigator() {
  const {user, routeController} = useCommonData()
  // A person without an id has the login in the tree. With an id it is there only while showAuth
  // is set, for example to log in again.
  const hasLogin = !user?.id || !!routeController?.showAuth
  // Common data changes often for other reasons, and only a change of hasLogin should build the
  // tree again.
  return useMemo(
    () => (
      <Root.Navigator screenOptions={screenOptions} screenListeners={screenListeners}>
        <Root.Screen name="Main" component={MainTab} />
        <Root.Screen name="AliasMain" component={AliasMainTab} />
        {hasLogin && <Root.Screen name="Auth" component={AuthNavigator} listeners={{beforeRemove: handleLoginClose}} />}
        <Root.Group screenLayout={({children}) => <ForUser>{children}</ForUser>}>{businessScreens}</Root.Group>
      </Root.Navigator>
    ),
    [hasLogin],
  )
}
