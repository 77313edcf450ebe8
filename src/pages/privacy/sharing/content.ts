// Legal texts aren't translated.

/** The first row holds the column titles. */
export const partners = [
  ['合作方类型', '信息类型', '使用目的', '使用场景', '提供方式', '隐私政策'],
  ['商家', '订单的收货人姓名、收货地址、联系电话', '完成商品交付', '每次下单后', '后台传输', '见隐私政策'],
  [
    '广告、分析等授权合作伙伴或服务商',
    '无法直接识别您身份的匿名化数据：加密的广告标识、曝光、点击等行为数据',
    '广告投放、效果分析与用户服务',
    '广告及其他委托处理的场景',
    '接口传输',
    '见隐私政策',
  ],
]

/** This cell opens the document. */
export const SDK_DOCUMENT = '第三方SDK收集使用信息说明'

export const sdks = [
  ['合作方类型', '使用目的', '提供方式', '提供信息及第三方隐私政策'],
  ['第三方SDK', '嵌入合作方的SDK，保障App稳定运行并实现相关功能', 'SDK本机采集', SDK_DOCUMENT],
]

export const LEAD = '我们仅在获得您的同意，或法律法规允许共享的情况下，向第三方提供您的个人信息。'
export const MERCHANTS = '注：商家包括在商城销售商品或提供服务的关联公司。'
