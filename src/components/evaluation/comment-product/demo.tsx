/*
 * Passes the product row a quantity, then two attributes as well, and then no quantity at all.
 */
import type {Demos} from '@/kit/demo'
import {CommentProduct} from '.'

const sku = {name: '布洛芬缓释胶囊 0.3g×20粒', image: '/sandbox/pictures/product/box-101.svg', salePrc: 18.9}

export default {
  一般: () => <CommentProduct sku={sku} quantity={2} />,
  有规格: () => <CommentProduct sku={{...sku, attributes: [{attrVal: '20粒'}, {attrVal: '成人装'}]}} quantity={2} />,
  没有数量: () => <CommentProduct sku={sku} />,
} satisfies Demos
