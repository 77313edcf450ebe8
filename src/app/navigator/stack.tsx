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

/** Opened `from` another page, these are a sheet over it. */
const SHEETS = ['InvoiceList']

export const isSheet = ({name, params}: {name: string; params?: object | undefined}) =>
  SHEETS.includes(name) && !!params && 'from' in params && !!params.from

/** A push opens a new page, even for a record that is open already. By itself the router would bring that page to the top. */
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
 * The native stack, except that the page below a sheet stays as it is. The phone knows of no sheet: as a screen of its
 * own, an iPhone would lay it above all that the app draws in its `Portal.Host`, dialogs, toasts and the sheet's panel
 * among them.
 */
export const createStack: typeof createNativeStackNavigator = createNavigatorFactory(StackWithSheets)
