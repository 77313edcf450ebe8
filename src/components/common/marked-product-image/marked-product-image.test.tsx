/*
 * Renders items and checks which marks appear and whether the package is blurred. `draw` turns the
 * rendered tree into three flags, which each row compares as a whole.
 */
import {render, screen} from '@testing-library/react-native'
import {MarkedProductImage} from '.'
import type {MarkedProduct} from '.'

const mainImage = 'https://pictures.example.com/a.png'
const itemFootMark = 'https://pictures.example.com/new.png'
const custom = {itemFootMarkType: 'CUSTOMIZE', itemFootMark}

function draw(item: MarkedProduct) {
  render(<MarkedProductImage item={{mainImage, ...item}} showSoldout />)
  // The product's own picture is drawn before the marks, so it is the first. Pictures without an
  // address give undefined here.
  const pictures = screen.getAllByTestId('pureImage').map(({props}) => props.source?.[0]?.uri as string)
  return {
    isBlurred: pictures[0]!.includes('blur'),
    hasCustomMark: pictures.some((uri) => uri?.startsWith(itemFootMark)),
    isSoldOut: screen.queryByLabelText('已售罄') !== null,
  }
}

// In the last row, the prescription mark takes the custom mark's place in the corner.
test.each([
  [{}, {isBlurred: false, hasCustomMark: false, isSoldOut: false}],
  [
    {availableQuantity: 0, ...custom},
    {isBlurred: false, hasCustomMark: true, isSoldOut: true},
  ],
  [
    {availableQuantity: 3, medicineType: '4', ...custom},
    {isBlurred: true, hasCustomMark: false, isSoldOut: false},
  ],
])('the picture of %j has %j', (item, shown) => expect(draw(item)).toEqual(shown))
