/*
 * Draws one picture whole, cut on all sides, and cut in height alone.
 */
import type {Demos} from '@/kit/demo'
import {CropImage} from '.'

const picture = {source: {uri: '/sandbox/pictures/product/box-101.svg'}, width: 240, height: 240}

export default {
  整张: () => <CropImage {...picture} />,
  一部分: () => <CropImage {...picture} crop={{top: 60, left: 70, width: 100, height: 80}} />,
  // Without a width, all 240 points across stay visible.
  只有高度: () => <CropImage {...picture} crop={{top: 80, height: 60}} />,
} satisfies Demos
