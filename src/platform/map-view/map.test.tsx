import {fireEvent, render, screen} from '@testing-library/react-native'
import {View} from 'react-native'
import PhoneMap from './map'

/**
 * Jest moves `jest.mock` above the imports, and lets its factory use an outer variable only if the
 * name begins with "mock".
 */
const mockCommands = {fitToCoordinates: jest.fn(), showCallout: jest.fn()}
jest.mock('react-native-maps', () => {
  const {useImperativeHandle} = jest.requireActual('react')
  const {Pressable} = jest.requireActual('react-native')
  const Part = ({ref, ...props}: {ref: object}) => {
    useImperativeHandle(ref, () => mockCommands)
    return <Pressable {...props} />
  }
  return {__esModule: true, default: Part, Marker: Part}
})

const HERE = {latitude: 31.2, longitude: 121.5}
const STORE = {latitude: 31.3, longitude: 121.4}

test('the map gets only the places of markers, and opens a bubble once its marker is drawn', () => {
  jest.useFakeTimers()
  const {fitToCoordinates, showCallout} = mockCommands
  const markers = [
    {id: 'here', ...HERE, picture: <View />},
    {id: 1, title: '云和店', hasBubble: true, ...STORE},
  ]
  render(<PhoneMap center={HERE} markers={markers} fitTo={markers} />)
  fireEvent(screen.getByTestId('map'), 'mapReady')
  expect(fitToCoordinates.mock.lastCall[0]).toEqual([HERE, STORE])
  expect(showCallout).not.toHaveBeenCalled()
  // The bubble waits for a timer that starts once the map is ready.
  jest.runAllTimers()
  expect(showCallout).toHaveBeenCalledTimes(1)
})
