/*
 * Shows lists with settings, arrows, pictures and long texts, keyed by the title of each example.
 * Rows that get `open` can be pressed and answer with a toast; the others are plain views.
 */
import {Switch} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Tag} from '@/kit/tag'
import {Toast} from '@/kit/toast'
import {List} from '.'

/**
 * Used in rows with and without `multipleLine`, to compare how they treat the same text.
 */
const LONG = '布洛芬缓释胶囊 0.3g×24粒 用于缓解轻至中度疼痛，如头痛、关节痛、偏头痛、牙痛、肌肉痛、神经痛、痛经'
const SHOP = '/sandbox/pictures/shop/1.svg'
const PRODUCT = '/sandbox/pictures/product/box-1.svg'
const open = () => void Toast.info('已按下')

export default {
  // The row with the switch has no handler, so presses are left to the switch.
  设置: () => (
    <List renderHeader="账号" renderFooter="退出登录后，购物车中的商品仍会保留">
      <List.Item arrow="horizontal" onPress={open}>
        收货地址
      </List.Item>
      <List.Item arrow="horizontal" extra="未认证" onPress={open}>
        实名认证
      </List.Item>
      <List.Item arrow="empty" extra="3.2.1">
        当前版本
      </List.Item>
      <List.Item extra={<Switch value />}>接收优惠通知</List.Item>
    </List>
  ),
  // The `disabled` row still opens the toast. It only shows no change of colour while pressed.
  箭头: () => (
    <List>
      <List.Item arrow="down" onPress={open}>
        展开
      </List.Item>
      <List.Item arrow="up" arrowIconProps={{size: 20, color: '#31B7AA'}} onPress={open}>
        收起
      </List.Item>
      <List.Item disabled arrow="horizontal" onPress={open}>
        按下时不变色
      </List.Item>
    </List>
  ),
  图片和小字: () => (
    <List>
      <List.Item thumb={SHOP} arrow="horizontal" onPress={open}>
        康源大药房
        <List.Item.Brief>距您 1.2 公里，营业至 22:00，支持医保个人账户支付</List.Item.Brief>
      </List.Item>
      <List.Item thumb={PRODUCT} multipleLine align="top" extra={<Tag viewStyle={{marginLeft: 8}}>自营</Tag>}>
        {LONG}
      </List.Item>
    </List>
  ),
  很长的文字: () => (
    <List>
      <List.Item arrow="horizontal" extra="限二级以上医疗机构" onPress={open}>
        {LONG}
      </List.Item>
      <List.Item wrap multipleLine extra="限二级以上医疗机构" onPress={open}>
        {LONG}
      </List.Item>
    </List>
  ),
} satisfies Demos
