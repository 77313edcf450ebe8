/*
 * Shows a banner that finds its own height, and one that keeps its given height because it never
 * loads.
 */
import type {Demos} from '@/kit/demo'
import {AutoHeightImage} from '.'

export default {
  横幅: () => (
    <AutoHeightImage
      source={{uri: '/sandbox/pictures/banner/%E5%81%A5%E5%BA%B7%E5%BF%83%E7%94%9F%E6%B4%BB.svg'}}
      width={280}
    />
  ),
  没有加载成功: () => <AutoHeightImage source={{uri: '/sandbox/pictures/banner/missing'}} width={280} height={120} />,
} satisfies Demos
