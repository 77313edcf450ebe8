import type {Service} from '../service'

export const member: Service = {
  'POST /api/member/web/profile/get': ({user}) => user.member,
}
