// The texts that kit components carry themselves, one table a component.

export const zhCN = {
  Address: {
    setAsDefaultText: '设为默认',
    editText: '编辑',
    deleteText: '删除',
    defaultText: '默认地址',
  },
  AddressPicker: {
    defaultProvinceTitle: '请选择省份',
    defaultCityTitle: '请选择城市',
    defaultRegionTitle: '请选择县/区',
    defaultStreetTitle: '请选择街道',
    title: '请选择',
  },
  Clipboard: {copied: '内容已复制'},
  DatePicker: {year: '年', month: '月', day: '日', hour: '时', minute: '分', extra: '请选择'},
  Form: {placeholder: '请输入'},
  InputItem: {placeholder: '请输入'},
  Loading: {busy: '加载中'},
  Modal: {cancel: '取消', confirm: '确定', close: '关闭'},
  Overlay: {dismiss: '收起弹层'},
  Picker: {cancel: '取消', confirm: '确定'},
  SearchBar: {cancel: 'Cancel'},
  Upload: {
    choose: '请选择',
    cancel: '取消',
    photograph: '拍照',
    photoalbum: '相册',
    fail: '权限获取失败',
    prompt: '为了正常使用图片功能，请开始相机及相册访问权限',
    setting: '前往设置',
  },
  Video: {speed: '倍速', default: '默认'},
}

/**
 * Without `as const` the values have the type `string`, so a translation is free in its wording
 * but bound to the same keys. A key added above therefore has to be added to the English table as
 * well, and it also becomes a text that callers can replace through a component's `locale` prop.
 */
export type KitTexts = typeof zhCN
