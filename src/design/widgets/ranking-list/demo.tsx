/*
 * Shows the ranking list with the app's own badges and with the operator's.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import RankingList from '.'

/**
 * The number in VARIETY0 and VARIETY1 is a tab's index. The third title has no goods set for it.
 */
const settings = {
  showTitle: true,
  titleText: '热销榜',
  bgColor: '#fff',
  rankTab: '家庭常备,家用仪器,空的',
  VARIETY0: '101,501,505,801,706',
  VARIETY1: '701,703',
}
const icon = {src: '/sandbox/pictures/product/box-101.svg'}
/**
 * All four are set, since one missing picture would bring the app's badges back.
 */
const ownBadges = {rankingIconOne: icon, rankingIconTwo: icon, rankingIconThree: icon, rankingIconFour: icon}

export default {
  一般: () => <RankingList {...demoProps(settings)} />,
  自己的名次图: () => (
    <RankingList {...demoProps({...settings, ...ownBadges, colorTab: '#F57F17', VARIETY0: '101,501'})} />
  ),
} satisfies Demos
