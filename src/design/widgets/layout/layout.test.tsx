/*
 * Renders the mosaic directly, without the design engine, and reads the sizes from the styles of
 * its pictures.
 */
import {render, screen} from '@testing-library/react-native'
import {demoProps} from '@/design/blocks/demo-props'
import {scaleSize} from '@/utils/scale'
import DesignLayout from '.'

const linked = (title: string) => ({title, link: '/season'})
/**
 * The outer proportion "1:2" has two shares, so the third band is one too many and its link must
 * not appear among the rows.
 */
const children = [
  {proportion: '1:3', images: [linked('一'), linked('二')]},
  {images: [{title: '没有链接'}]},
  {images: [linked('多余')]},
]
const show = (structure: string) =>
  render(<DesignLayout {...demoProps({structure, height: 300, data: {proportion: '1:2', children}})} />)

test('there are as many rows as shares, and a picture without a link can’t be pressed', () => {
  show('x')
  expect(screen.getAllByRole('link').map(({props}) => props.accessibilityLabel)).toEqual(['一', '二'])
  expect(screen.getByLabelText('二')).toHaveStyle({flex: 3})
})

// The shares 1:3 give the second picture three quarters of the scaled height.
test('a column’s pictures share its height', () => {
  show('y')
  expect(screen.getByLabelText('二')).toHaveStyle({height: scaleSize(300) * 0.75})
})
