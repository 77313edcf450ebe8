import {screen} from '@testing-library/react-native'
import {deviceWidth} from '@/constants/settings'
import {press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

test('areas shrink with the picture, and only those with a link can be pressed', async () => {
  const zone = {left: 187.5, top: 0, width: 187.5, height: 100}
  const areas = [
    {...zone, title: '右边', link: '/items/301/10101'},
    {...zone, left: 0},
  ]
  const __styles = {marginLeft: `${deviceWidth - 361.5}`, marginRight: '1.5px'}
  const {shown} = await openWidget('map', {areas, __styles})
  expect(screen.getByRole('link')).toHaveStyle({left: 180, width: 180, height: 96})
  await press('右边')
  expect(shown().name).toBe('ItemDetail')
})
