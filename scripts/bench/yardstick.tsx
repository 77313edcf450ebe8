import {NavigationContainer} from '@react-navigation/native'
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {IntlProvider, useIntl} from 'react-intl'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {create} from 'zustand'

// What the app is measured against: the libraries that it starts with, and one amount.

const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()
const queryClient = new QueryClient()
const useAmount = create(() => 12.5)

const Screen = () => <Text>{useIntl().formatNumber(useAmount())}</Text>

const Main = () => (
  <Tabs.Navigator screenOptions={{headerShown: false}}>
    <Tabs.Screen name="First" component={Screen} />
    <Tabs.Screen name="Second" component={Screen} />
  </Tabs.Navigator>
)

export default function Yardstick() {
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <IntlProvider locale="zh-CN">
          <NavigationContainer>
            <Stack.Navigator screenOptions={{headerShown: false}}>
              <Stack.Screen name="Main" component={Main} />
            </Stack.Navigator>
          </NavigationContainer>
        </IntlProvider>
      </QueryClientProvider>
    </SafeAreaProvider>
  )
}
