import {postApiWechatURLScheme} from '@/api/distribute/sharing'
import {getCommonData} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'

interface Visit {
  thirdId: number
  from: string
}

interface Service {
  /** Only members of the merchant can use the service. */
  isForMembers?: true
  findLink: (visit: Visit) => Promise<string | null>
}

/** The mall's mini program has a page that opens the partner's service. */
const inMiniProgram = ({thirdId, from}: Visit) =>
  postApiWechatURLScheme({
    path: 'package/pages/integrate-third-home',
    query: `from=${encodeURIComponent(from)}&thirdId=${thirdId}`,
    ver: 1,
  })

function deliveriesOfPostStation() {
  const page = `/user/internetHospitalDelivery/List?phone=${getCommonData().user.mobile ?? ''}`
  return postApiWechatURLScheme({path: 'pages/webview', query: `route=${encodeURIComponent(page)}`, ver: 0})
}

const selfTestForWomen = async () => (await getEnvAsync()).sites.selfTest

/** The keys are the `thirdId` of links. */
export const services: Record<number, Service | undefined> = {
  /** Special diseases. */
  1: {isForMembers: true, findLink: inMiniProgram},
  /** Electronic medical insurance. */
  2: {findLink: inMiniProgram},
  /** Health community. */
  3: {isForMembers: true, findLink: inMiniProgram},
  /** Health record. */
  4: {isForMembers: true, findLink: inMiniProgram},
  /** Welfare. */
  5: {isForMembers: true, findLink: inMiniProgram},
  /** Post station: deliveries of the internet hospital. */
  6: {isForMembers: true, findLink: deliveriesOfPostStation},
  /** WeChat Pay. */
  7: {isForMembers: true, findLink: async () => 'weixin://'},
  /** Self-test: posture. */
  8: {isForMembers: true, findLink: inMiniProgram},
  /** Self-test: intestine. */
  9: {findLink: inMiniProgram},
  /** Self-test: women. */
  11: {findLink: selfTestForWomen},
  /** Self-test: men. */
  12: {findLink: inMiniProgram},
}
