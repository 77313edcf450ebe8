/*
 * Builds a small app from a stack that holds two tabs and one further page. At the start each
 * library does a little real work: the amount comes out of a store and passes through the message
 * formatter before it shows. The benchmark finds its targets by the names used here, "Open",
 * "Next" and "Second", so a change to one must be made there too.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {IntlMessageFormat} from 'intl-messageformat'
import {Pressable, Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {create} from 'zustand'

// The app is compared with this page, which contains only the libraries of the start, one amount and a second page to
// open.

const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()
/**
 * Lets `Screen` navigate without props. It works once `NavigationContainer` has taken it as its
 * `ref`.
 */
const navigation = createNavigationContainerRef<{Next: undefined}>()
const queryClient = new QueryClient()
const useAmount = create(() => 12.5)

const Screen = () => (
  <Pressable role="button" aria-label="Open" onPress={() => navigation.navigate('Next')}>
    <Text>{new IntlMessageFormat('¥{amount}', 'zh-CN').format({amount: useAmount()})}</Text>
  </Pressable>
)

/**
 * The benchmark waits for this heading after pressing "Open", so it mustn't be on the page
 * earlier.
 */
const Next = () => <Text role="heading">Next</Text>

const Main = () => (
  <Tabs.Navigator screenOptions={{headerShown: false}}>
    <Tabs.Screen name="First" component={Screen} />
    <Tabs.Screen name="Second" component={Screen} />
  </Tabs.Navigator>
)

export function App() {
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{headerShown: false}}>
            <Stack.Screen name="Main" component={Main} />
            <Stack.Screen name="Next" component={Next} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </SafeAreaProvider>
  )
}
