/*
 * Shows the grid of entrances with several pages, a background colour, a background picture and a
 * missing icon.
 */
import {demoIcons} from '@/design/blocks/demo-pictures'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import {Lead} from '.'

const show = (settings: object) => () => <Lead {...demoProps(settings)} />

/**
 * The demo icons carry their target as `link`, but an entrance reads it from `href`.
 */
const leads = demoIcons.map(({link, ...entrance}) => ({...entrance, href: link}))

export default {
  两页: show({leads}),
  '一行四个，有底色': show({leads, row: 4, col: 1, bgSelBtn: 'bgColor', bgColor: '#E0F3F1', textColor: '#1A7A71'}),
  有背景图: show({leads, margin: 8, bgSelBtn: 'bgImg', bgImg: {src: '/sandbox/pictures/member-card/2.svg'}}),
  图标缺失: show({leads: [{title: '没有图标'}, ...leads.slice(0, 4)], col: 1}),
} satisfies Demos
