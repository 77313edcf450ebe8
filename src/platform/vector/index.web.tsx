// @ts-expect-error: the library comes without types
import {unstable_createElement as createElement} from 'react-native-web'
import type {VectorProps} from './types'

// The browser draws SVG by itself. The library for phones would add 17 kB (gzip) to the start.

export function Vector({paths, style, ...props}: VectorProps) {
  return createElement('svg', {
    ...props,
    style: [{flexShrink: 0}, style],
    'aria-hidden': true,
    children: paths.map((path, index) => <path key={index} {...path} />),
  })
}
