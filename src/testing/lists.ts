import {RecyclerViewManager} from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager'
import {Sight} from '@/components/common/scroller/sight'

// In tests a list draws all of its rows, even those that would be outside of the screen. It asks for the next page only
// when the test scrolls. Otherwise it would do so at once, because jest.setup.js makes all rows low.
const {updateProps} = RecyclerViewManager.prototype
RecyclerViewManager.prototype.updateProps = function (props) {
  updateProps.call(this, {...props, drawDistance: 1_000_000, onEndReachedThreshold: -1})
}

// A `Scroller` draws all of its content too, but reports its parts as far below the screen until the test scrolls.
Object.defineProperty(Sight.prototype, 'reach', {value: Infinity})
Sight.prototype.locate = (_view, tell) => tell(10_000)
