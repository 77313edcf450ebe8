import {createNavigatorFactory, StackRouter, useNavigationBuilder} from '@react-navigation/native'
import type {
  ParamListBase,
  StackActionHelpers,
  StackNavigationState,
  StackRouterOptions,
} from '@react-navigation/native'
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack'
import {View} from 'react-native'
import {StackView} from '@/platform/stack-view'
import {styles} from './style'

/** These pages are a sheet over the page below if they are opened with the parameter `from`. */
const SHEETS = ['InvoiceList']

export const isSheet = ({name, params}: {name: string; params?: object | undefined}) =>
  SHEETS.includes(name) && !!params && 'from' in params && !!params.from

/** A push always opens a new page. By default the router would bring the page with the same record to the top. */
function createRouter(options: StackRouterOptions) {
  const router = StackRouter(options)
  const {getStateForAction} = router
  router.getStateForAction = (state, action, config) =>
    getStateForAction(state, action, action.type === 'PUSH' ? {...config, routeGetIdList: {}} : config)
  return router
}

function StackWithSheets(props: NativeStackNavigatorProps) {
  const {state, descriptors, render, ...others} = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(createRouter, props)
  const [first, ...above] = state.routes
  const routes = [first!, ...above.filter((route) => !isSheet(route))]
  return render(
    <>
      <StackView {...others} descriptors={descriptors} state={{...state, routes, index: routes.length - 1}} />
      {above.filter(isSheet).map(({key}) => (
        <View key={key} style={styles.sheet}>
          {descriptors[key]!.render()}
        </View>
      ))}
    </>,
  )
}

/**
 * React Navigation's native stack, except that the page below a sheet stays in sight. Sheets aren't screens of the
 * phone: an iPhone would put such a screen above everything in the app's `Portal.Host`, that is above dialogs, toasts
 * and the sheet's own panel.
 */
export const createStack: typeof createNativeStackNavigator = createNavigatorFactory(StackWithSheets)
