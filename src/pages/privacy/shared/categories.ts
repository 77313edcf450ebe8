const ofProfile = {scene: '修改个人资料时', aim: '在您修改个人资料时收集，用于完善您在商城的注册信息。'}

/** What the app keeps or uses of a person on the phone. The keys are those under which the uses are counted. */
export const categories = {
  avatar: {name: '头像', ...ofProfile},
  nickname: {name: '昵称', ...ofProfile},
  birthday: {name: '出生时间', ...ofProfile},
  gender: {name: '性别', ...ofProfile},
  mobile: {name: '手机号', ...ofProfile},
  useImage: {
    name: '图片/视频',
    scene: '上传图片时',
    aim: '经您授权后，收集您为发布内容和评价而上传的图片与视频，并在订单评价中展示。',
  },
  usePosition: {
    name: '位置信息',
    scene: '自动定位时',
    aim: '经您授权定位后，在您使用App期间收集位置信息，为您匹配当地的页面、商品和服务。',
  },
  phoneState: {name: '设备信息', scene: '识别设备时', aim: '保障您的账号安全与服务安全。'},
}

export type Category = keyof typeof categories
