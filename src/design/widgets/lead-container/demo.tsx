/*
 * Shows the tabs with the operator's colours and with the default ones.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import LeadContainer from '.'
import type {Settings} from '.'

/**
 * The last tab has texts long enough to test the cut to one line. The demo without colours takes
 * only the first three tabs.
 */
const category = [
  {name: '精选', subName: '为你推荐'},
  {name: '健康读物', subName: '药师科普'},
  {name: '换季', subName: '常备好药'},
  {name: '很长很长的名字', subName: '很长很长的副标题'},
]
const colours = {nameChosenColor: '#31B7AA', subNameChosenColor: '#FFFFFF', chosenBackground: '#31B7AA'}

export default {
  运营选的颜色: () => <LeadContainer {...demoProps<Settings>({category, ...colours, chosenRadius: '4'})} />,
  没有选颜色: () => <LeadContainer {...demoProps<Settings>({category: category.slice(0, 3)})} />,
} satisfies Demos
