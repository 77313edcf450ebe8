/*
 * Shows the product row with a quantity, with two attributes added, and without a quantity, which
 * leaves that place empty.
 */
import type {Demos} from '@/kit/demo'
import {EvaluatedProduct} from '.'

const sku = {name: '布洛芬缓释胶囊 0.3g×20粒', image: '/sandbox/pictures/product/box-101.svg', salePrc: 18.9}

export default {
  一般: () => <EvaluatedProduct sku={sku} quantity={2} />,
  有规格: () => <EvaluatedProduct sku={{...sku, attributes: [{attrVal: '20粒'}, {attrVal: '成人装'}]}} quantity={2} />,
  没有数量: () => <EvaluatedProduct sku={sku} />,
} satisfies Demos
