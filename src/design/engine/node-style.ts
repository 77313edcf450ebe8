import type {DimensionValue, ViewStyle} from 'react-native'
import type {NodeStyles} from '@/api/design'
import {lengthOf} from '@/utils/scale'

const LENGTH = /^(margin|padding|(top|right|bottom|left|width|height|fontSize)$)|(Radius|Width|Height)$/
const TRANSFORM = /\b(translate|scale|rotate|skew)([XYZ]|3d)?\(([^)]*)\)/g

const angleOf = (text: string) => lengthOf(text) + (text.includes('rad') ? 'rad' : 'deg')

/** "translate(10px, 20px) rotate(45deg)", as far as a phone can draw it. */
function transformOf(text: string) {
  return [...text.matchAll(TRANSFORM)].flatMap(([, name, axis = '', list]) => {
    const values = list.split(',', 2).map((value) => (name === 'rotate' || name === 'skew' ? angleOf : lengthOf)(value))
    if (name === 'rotate' ? axis === '3d' : axis === 'Z') return []
    if (name === 'rotate' || axis === 'X' || axis === 'Y') return [{[name + axis]: values[0]}]
    if (name === 'scale' && values.length === 1) return [{scale: values[0]}]
    return values.map((value, index) => ({[name + 'XY'[index]]: value}))
  })
}

/** The designer's CSS as the style of a view. The picture behind a container is `backgroundOf`'s. */
export function styleOf(styles?: NodeStyles): ViewStyle {
  const {transform, backgroundImage: _picture, backgroundSize: _size, ...rest} = {...styles}
  const entries = Object.entries(rest).map(([key, value]): [string, unknown] => [
    key,
    typeof value === 'string' && LENGTH.test(key) ? lengthOf(value) : value,
  ])
  const steps = transformOf(String(transform))
  return Object.fromEntries(steps.length ? [...entries, ['transform', steps]] : entries)
}

export function backgroundOf(styles?: NodeStyles): {uri: string; height: DimensionValue} | undefined {
  const uri = /url\(\s*['"]?(.+?)['"]?\s*\)/.exec(String(styles?.backgroundImage))?.[1]
  if (!uri) return undefined
  const [, height = ''] = String(styles?.backgroundSize).trim().split(/\s+/)
  if (height.includes('px')) return {uri, height: lengthOf(height)}
  return {uri, height: `${lengthOf(height) || 100}%`}
}
