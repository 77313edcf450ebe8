import type {MessageId} from '@/locales/zh-cn'

/** Orders store the Chinese key, whatever language the buyer reads. */
export const EPIDEMIC_EMPLOYEES = {
  集中隔离点和居家隔离服务管理人员: 'epidemicRegister.industry.isolation',
  非高危职业: 'epidemicRegister.industry.lowRisk',
  进口冷链: 'epidemicRegister.industry.coldChain',
  口岸检疫: 'epidemicRegister.industry.border',
  公共交通: 'epidemicRegister.industry.publicTransport',
  生鲜市场: 'epidemicRegister.industry.freshMarket',
  船舶引航: 'epidemicRegister.industry.pilotage',
  物流运输: 'epidemicRegister.industry.logistics',
  航空空勤: 'epidemicRegister.industry.aviation',
  家政护理: 'epidemicRegister.industry.household',
  保安保洁: 'epidemicRegister.industry.security',
  旅馆酒店: 'epidemicRegister.industry.hotel',
  维修装修: 'epidemicRegister.industry.renovation',
  个体经营: 'epidemicRegister.industry.selfEmployed',
  出国工作学习: 'epidemicRegister.industry.overseas',
  教育培训: 'epidemicRegister.industry.education',
  环卫绿化: 'epidemicRegister.industry.cleaning',
  养老院: 'epidemicRegister.industry.nursingHome',
  儿童福利院: 'epidemicRegister.industry.childrensHome',
  救助管理机构: 'epidemicRegister.industry.rescue',
  其它: 'epidemicRegister.industry.other',
} satisfies Record<string, MessageId>
