/*
 * Draws the tag in both states, for the demo pages.
 */
import type {Demos} from '@/kit/demo'
import {RealNameTag} from '.'

export default {
  已实名: () => <RealNameTag patient={{realVerified: '1'}} />,
  未实名: () => <RealNameTag patient={{realVerified: '0'}} />,
} satisfies Demos
