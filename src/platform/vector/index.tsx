/*
 * Draws the paths in their order, so later ones cover earlier ones.
 */
import Svg, {Path} from 'react-native-svg'
import type {VectorProps} from './types'

export function Vector({paths, ...props}: VectorProps) {
  return (
    <Svg {...props}>
      {paths.map((path, index) => (
        <Path key={index} {...path} />
      ))}
    </Svg>
  )
}
