import {RecyclerViewManager} from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager'
import {Sight} from '@/components/common/scroller/sight'

// A list draws every row that it has: else a test would find a row gone that is merely out of sight. And it asks for the
// next page when the test scrolls, not because the rows that jest makes up are low.
const {updateProps} = RecyclerViewManager.prototype
RecyclerViewManager.prototype.updateProps = function (props) {
  updateProps.call(this, {...props, drawDistance: 1_000_000, onEndReachedThreshold: -1})
}

// The same for what stands in a `Scroller`: all of it is within reach, but far below the screen until the test scrolls.
Object.defineProperty(Sight.prototype, 'reach', {value: Infinity})
Sight.prototype.locate = (_view, tell) => tell(10_000)
