/*
 * Checks `later` with fake loaders that count their calls or fail once. One load serves every
 * component made from it, and after a failure a press on retry or a newly drawn component starts
 * the next attempt.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Button, View} from 'react-native'
import {later} from '.'

const file = {default: ({name}: {name: string}) => <Button title={name} />}
const failingOnce = () =>
  jest.fn<Promise<typeof file>, []>().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(file)

test('a component shows its placeholder while it loads, and the next one shows at once', async () => {
  const load = jest.fn(async () => file)
  const Map = later(load, {loading: ({name}) => <Button title={`waiting for ${name}`} />})
  expect(load).not.toHaveBeenCalled()
  render(<Map name="first" />)
  expect(screen.getByText('waiting for first')).toBeOnTheScreen()
  await screen.findByText('first')

  // `getByText` doesn't wait, so this passes only if the first render already has the content.
  render(<Map name="second" />)
  expect(screen.getByText('second')).toBeOnTheScreen()
  expect(load).toHaveBeenCalledTimes(1)
})

test('a component that failed to load can be tried again', async () => {
  const Map = later(failingOnce(), {failed: (_, retry) => <Button title="retry" onPress={retry} />})
  render(<Map name="map" />)
  fireEvent.press(await screen.findByText('retry'))
  expect(await screen.findByText('map')).toBeOnTheScreen()
})

test('a component that failed to load shows as soon as another one has loaded the file', async () => {
  const Icon = later(failingOnce(), {failed: () => <Button title="missing" />})
  const draw = (...names: string[]) => (
    <View>
      {names.map((name) => (
        <Icon key={name} name={name} />
      ))}
    </View>
  )
  render(draw('cart'))
  await screen.findByText('missing')
  // Drawing "shop" loads again, because the failure has cleared the attempt. That success reaches
  // all listeners, so "cart" drops its "missing" without a press.
  screen.rerender(draw('cart', 'shop'))
  expect(await screen.findByText('cart')).toBeOnTheScreen()
})
