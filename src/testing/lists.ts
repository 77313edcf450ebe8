import {RecyclerViewManager} from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager'

// A list draws every row that it has: else a test would find a row gone that is merely out of sight. And it asks for the
// next page when the test scrolls, not because the rows that jest makes up are low.
const {updateProps} = RecyclerViewManager.prototype
RecyclerViewManager.prototype.updateProps = function (props) {
  updateProps.call(this, {...props, drawDistance: 1_000_000, onEndReachedThreshold: -1})
}
