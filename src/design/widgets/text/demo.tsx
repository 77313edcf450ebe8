/*
 * Shows the text widget as a bold title, a paragraph, and a centred link on a coloured ground.
 * Without content, it shows its grey hint.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import DesignText from '.'

const show = (settings: object) => () => <DesignText {...demoProps(settings)} />

export default {
  标题: show({content: '附近的人都在买', fontWeight: 700}),
  段落: show({content: '测量前静坐五分钟，袖带与心脏同高；早晚各测一次，记下读数。', fontSize: 14, lineHeight: 1.6}),
  '居中，有底色和链接': show({
    content: '查看全部活动',
    link: '/season',
    textAlign: 'center',
    lineHeight: 2,
    color: '#fff',
    backgroundColor: '#31B7AA',
  }),
  没有文字: show({}),
} satisfies Demos
