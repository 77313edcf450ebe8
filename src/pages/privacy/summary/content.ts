/**
 * Holds the text of the privacy summary, keyed by topic. A topic is either one paragraph or a list
 * of titled items, and the page tells the two apart by `typeof`. `satisfies` checks the shape but
 * keeps the literal keys, from which the page builds its cards and the ids of their titles.
 */
type Topic = string | {title: string; content: string}[]

/** A legal text: it stays as it is in every language. */
export const summary = {
  personalInfo: [
    {title: '（1）成为会员与账号管理', content: '会员名、昵称、头像、手机号码'},
    {title: '（2）商品的个性化展示', content: '浏览与展示信息'},
    {title: '（3）下单与订单管理', content: '收货人姓名、收货地址、联系电话、特殊要求'},
    {title: '（4）商品的交付', content: '订单的配送信息与支付信息'},
    {title: '（5）客户服务', content: '沟通与通话记录、账号信息、订单信息、联系方式'},
    {title: '（6）安全保障', content: '设备信息、服务日志、会员信息、交易信息'},
  ],
  storeInfo:
    '　　我们会在您的设备上保存小型数据文件，用来识别您的身份、免去重复填写账号资料的步骤，并帮助判断您的登录状态与账号是否安全。',
  shareInfo:
    '　　为完成交易，必要的信息会在服务提供方之间共享；法律法规或主管部门要求时，我们会依法提供。除此之外，只有在获得您明确同意后才会共享。政策中未列明的接收方，我们会另行告知。',
  sdkInfo:
    '　　只有在您同意或法律允许的情况下，我们才会向他人提供您的信息。App 中嵌入的第三方 SDK 可能会在提供功能时收集信息。',
  customRight: [
    {title: '（1）查阅个人信息', content: '　　您可以在“我的”中的个人资料页面查阅和更正您的信息。'},
    {title: '（2）关闭个性化推荐', content: '　　您可以在“账户设置-隐私”中关闭个性化推荐。'},
    {title: '（3）删除搜索记录', content: '　　您可以在搜索框下方的搜索历史中删除搜索记录。'},
    {title: '（4）行使其他权利', content: '　　您可以按隐私政策中的方式，或通过平台客服行使其他权利。'},
  ],
  childInfo:
    '　　我们非常重视儿童个人信息的保护。未满十四周岁的儿童应在监护人的陪同下阅读隐私政策，并在监护人同意后使用我们的服务。',
} satisfies Record<string, Topic>
