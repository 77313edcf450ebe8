import type {Data} from '../records'

/** A code as on a poster in the stores of Shanghai. This address opens it: /activity?scene=season */
export const shareCodes = (): Data['shareCodes'] => ({
  season: {
    sharePath: 'pages/activity/index',
    activityParam: JSON.stringify({sc: 'o2o', path: '/season', dh: 'shanghai.mall.example'}),
  },
})
