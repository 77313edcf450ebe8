import {fail, type Service} from '../service'

export const member: Service = {
  'POST /api/member/web/profile/get': ({user}) => user.member,
  'POST /api/member/web/profile/aggMemberInfo': ({user, merchantId}) =>
    merchantId ? user.member : fail('member.merchant.empty', '商家为空'),
}
