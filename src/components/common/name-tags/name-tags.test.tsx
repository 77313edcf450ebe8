/*
 * Checks the order of the tags and that nothing remains without them.
 */
import {render, screen} from '@testing-library/react-native'
import {NameTags} from '.'

test('the tags come in this order: medicine, shop, campaigns, others', () => {
  render(
    <NameTags
      shopLabel={['自营']}
      promotionList={[
        {playType: 'COUPON', playTags: '满99减20'},
        {playType: 'FULL_OFF', playTags: '9折'},
        {playType: 'PRESELL'},
      ]}
      unshiftTags={[{label: '处方药'}]}
      appendTags={[{label: '24小时'}]}
    />,
  )
  // The coupon gives two texts, its fixed word and its own. "PRESELL" has no text, so it must be
  // missing.
  const texts = screen.getAllByText(/./).map(({props}) => props.children)
  expect(texts).toEqual(['处方药', '自营', '券', '满99减20', '9折', '24小时'])
})

// Not even the row may remain, as it has a fixed height.
test('nothing is drawn if there are no tags', () => {
  render(<NameTags shop={{tradeType: 'NORMAL'}} promotionList={[{playType: 'PRESELL'}]} />)
  expect(screen.toJSON()).toBeNull()
})
