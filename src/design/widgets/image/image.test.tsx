/*
 * Opens the image widget with a setting of null and checks that its picture is still drawn.
 */
import {screen} from '@testing-library/react-native'
import {openWidget} from '@/testing/open-widget'

test('a setting of null counts as missing', async () => {
  // The cast hides the null from the type checker.
  const unset = {__styles: null} as {}
  await openWidget('image', {...unset, image: {src: '//a.example/a.png'}})
  expect(screen.UNSAFE_root.findAll(({props}) => /a\.png/.test(props.source?.uri))).not.toHaveLength(0)
})
