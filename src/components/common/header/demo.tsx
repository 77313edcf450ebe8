/*
 * Shows `Header` with short and long titles, an element as its title, buttons at the side and dark
 * colours.
 */
import {Icon} from '@/components/common/icon'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {Header} from '.'
import type {HeaderProps} from '.'
import {HeaderButton} from './header-button'

/**
 * The arrow shows a toast here, as without `onLeftClick` it would really go back.
 */
const demo = (props: HeaderProps) => () => <Header onLeftClick={() => Toast.info('返回')} {...props} />

const manage = <HeaderButton label="管理" onPress={() => Toast.info('管理')} />

/**
 * `leftContent: null` removes the arrow, whereas leaving the prop out keeps it.
 */
export default {
  标题: demo({title: '我的订单'}),
  很长的标题和按钮: demo({title: '安心大药房（人民广场地铁站二号出口旗舰店）', rightContent: manage}),
  没有返回: demo({
    title: '购物车',
    leftContent: null,
    rightContent: <HeaderButton icon="search" label="搜索" onPress={() => Toast.info('搜索')} />,
  }),
  自己的标题: demo({title: <Icon type="shop" />, leftIconName: 'close'}),
  深色: demo({
    title: '会员中心',
    headerStyle: {backgroundColor: '#23262E'},
    titleStyle: {color: '#fff'},
    leftIconStyle: {color: '#fff'},
  }),
} satisfies Demos
