import {NavigationRouteContext, useRoute} from '@react-navigation/native'
import {act, render, screen, within} from '@testing-library/react-native'
import {View} from 'react-native'
import {getComponentLocale, LocaleProvider} from '@/kit/locale'
import {Text} from '@/kit/text'
import {Portal} from '.'

test('what is opened while no host is mounted shows in the next one, in the order of opening', () => {
  const keys = ['一', '二'].map((text) => Portal.add(<Text>{text}</Text>))
  const drawn = () => screen.getAllByText(/./, {includeHiddenElements: true}).map((text) => text.props.children)
  const app = render(<Portal.Host>{null}</Portal.Host>)
  expect(drawn()).toEqual(['一', '二'])
  app.unmount()

  render(<Portal.Host>{null}</Portal.Host>)
  act(() => Portal.update(keys[0]!, <Text>新的一</Text>))
  expect(drawn()).toEqual(['新的一', '二'])
  act(() => keys.forEach(Portal.remove))
  act(() => Portal.update(keys[0]!, <Text>太晚了</Text>))
  expect(screen.queryByText(/./)).toBeNull()
})

test('a host inside the app keeps its layers', () => {
  render(
    <Portal.Host>
      <View testID="video">
        <Portal.Host>
          <Portal>
            <Text>倍速</Text>
          </Portal>
        </Portal.Host>
      </View>
    </Portal.Host>,
  )
  expect(within(screen.getByTestId('video')).getByText('倍速')).toBeTruthy()
})

test('a layer knows the page that opened it, and speaks its language', () => {
  const Title = () => <Text>{`${useRoute().name} ${getComponentLocale({}, 'Modal').cancel}`}</Text>
  render(
    <Portal.Host>
      <NavigationRouteContext value={{key: '1', name: 'ItemDetail'}}>
        <LocaleProvider locale="en-us">
          <Portal>
            <Title />
          </Portal>
        </LocaleProvider>
      </NavigationRouteContext>
    </Portal.Host>,
  )
  expect(screen.getByText('ItemDetail Cancel')).toBeTruthy()
})
