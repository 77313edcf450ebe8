import {Mark} from '@/components/common/mark'
import type {ImageProps} from '@/kit/image'

/** Marks products that medical insurance pays for. */
export const InsuranceTag = ({styles}: {styles?: ImageProps['style']}) => (
  <Mark name="medicalInsurance" style={[{width: 38, height: 22, marginTop: 6, marginRight: 5, zIndex: 2}, styles]} />
)
