import type {Data} from '../records'

/** As if printed on a poster in the Shanghai stores: /activity?scene=season */
export const shareCodes = (): Data['shareCodes'] => ({
  season: {
    sharePath: 'pages/activity/index',
    activityParam: JSON.stringify({sc: 'o2o', path: '/season', dh: 'shanghai.mall.example'}),
  },
})
