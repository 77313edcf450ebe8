import {isHiddenFromAccessibility, screen} from '@testing-library/react-native'
import type {ReactTestInstance} from 'react-test-renderer'

const isText = (view: ReactTestInstance | null): boolean => String(view?.type) === 'Text'
const isInText = ({parent}: ReactTestInstance): boolean => !!parent && (isText(parent) || isInText(parent))
const read = (view: ReactTestInstance): string =>
  view.children.map((child) => (typeof child === 'string' ? child : read(child))).join('')

/** All texts on the screen in their order, such as "运费 | ¥5.00 | 运费优惠 | -¥2.00". */
export function textsOnScreen() {
  // Many texts share their ancestors. With this, each is asked only once whether it is hidden.
  const cache = new WeakMap<ReactTestInstance, boolean>()
  return screen.UNSAFE_root.findAll(
    (view) => isText(view) && !isInText(view) && !isHiddenFromAccessibility(view, {cache}),
  )
    .map(read)
    .join(' | ')
}
