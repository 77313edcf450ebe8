/*
 * Pins the prescription mark to its parent's upper right corner. `styles` comes last and can
 * override the position.
 */
import {Mark} from '@/components/common/mark'
import type {ImageProps} from '@/kit/image'

export const PrescriptionTag = ({styles}: {styles?: ImageProps['style']}) => (
  <Mark
    name="prescription"
    style={[{position: 'absolute', top: 2, right: 2, width: 46, height: 24, zIndex: 10}, styles]}
  />
)
