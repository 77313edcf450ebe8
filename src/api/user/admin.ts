/*
 * Binds the administration endpoints for users, and a few for events and the login style, to the
 * shared request helpers. An endpoint with a fixed path is bound once, when the module loads.
 * Where an id belongs in the path, the export is a function that builds the path at call time.
 * Without `payloadIn` the placement of the payload is left to the helper; with it, an entry names
 * one place for the whole payload or lists the field names for each place. Two lists at the top
 * are shared, so a change to one reaches several endpoints.
 */
import {get, path, post, put} from '../endpoint'

// Who does it is told in a header, and by some endpoints in the body too.
const header = ['operatorId']
/**
 * Body fields shared by the three endpoints that create a single user; two of them add `pk`. A
 * name added or removed here changes all three requests. `operatorId` stands in this list and in
 * `header`, so these endpoints are told of the operator twice. The batch endpoint doesn't use the
 * list: its body has only `operatorId` and `users`.
 */
const newUser = [
  'avatar',
  'channel',
  'channelType',
  'confirm',
  'email',
  'enable',
  'expireAt',
  'mobile',
  'newPassword',
  'nickname',
  'oldPassword',
  'operatorId',
  'password',
  'prefix',
  'source',
  'sourceType',
  'tag',
  'userDetail',
  'username',
]

/**
 * The payload goes out as form data, in which a picture file can travel beside plain fields.
 */
export const postApiUserAdminAvatarUpload = post('/api/user/admin/avatar/upload', {payloadIn: 'formData'})
export const postApiUserAdminBatchCreateUser = post('/api/user/admin/batch-create-user', {
  payloadIn: {body: ['operatorId', 'users'], header},
})
/**
 * Takes several `ids` in one request, while `putApiUserAdminFreezeById` takes a single id in its
 * path. The operator is listed for the header alone.
 */
export const postApiUserAdminBatchFreeze = post('/api/user/admin/batchFreeze', {payloadIn: {body: ['ids'], header}})
/**
 * The list is written out because it differs from `newUser` in both directions: it adds `extra`
 * and `lastLoginAt`, and it leaves out `enable`, `confirm` and the three password fields. A
 * profile field that should be accepted both on creation and on a later change has to be added in
 * both places.
 */
export const postApiUserAdminChangeFullInfo = post('/api/user/admin/change-full-info', {
  payloadIn: {
    body: [
      'avatar',
      'channel',
      'channelType',
      'email',
      'expireAt',
      'extra',
      'lastLoginAt',
      'mobile',
      'nickname',
      'operatorId',
      'prefix',
      'source',
      'sourceType',
      'tag',
      'userDetail',
      'username',
    ],
    header,
  },
})
export const postApiUserAdminCheckCaptcha = post('/api/user/admin/check-captcha')
export const getApiUserAdminCheckPwdExpired = get('/api/user/admin/check-pwd-expired', {payloadIn: 'body'})
export const postApiUserAdminCreate = post('/api/user/admin/create', {payloadIn: {body: newUser, header}})
/**
 * The spread makes a new array, so `pk` doesn't leak into `newUser` or into the plain create
 * endpoint.
 */
export const postApiUserAdminCreateCommonUser = post('/api/user/admin/create-common-user', {
  payloadIn: {body: [...newUser, 'pk'], header},
})
export const postApiUserAdminCreateUser = post('/api/user/admin/createUser', {
  payloadIn: {body: [...newUser, 'pk'], header},
})
export const getApiUserAdminCurrentUser = get('/api/user/admin/current-user')
export const postApiUserAdminDestroySendEmailCode = post('/api/user/admin/destroy-send-email-code')
export const postApiUserAdminDestroySendSmsCode = post('/api/user/admin/destroy-send-sms-code')
/**
 * The body carries just the `id` of the user concerned; `operatorId` is listed for the header, so
 * the two ids can't be mixed up.
 */
export const postApiUserAdminDisable = post('/api/user/admin/disable', {payloadIn: {body: ['id'], header}})
export const postApiUserAdminEnable = post('/api/user/admin/enable', {payloadIn: {body: ['id'], header}})
export const getApiUserAdminFindByIds = get('/api/user/admin/find-by-ids')
export const getApiUserAdminFindUserById = get('/api/user/admin/findUserById')
export const getApiUserAdminFindUserByMobile = get('/api/user/admin/findUserByMobile')
/**
 * The id is used twice: `{id: 7}` gives the path `/api/user/admin/freeze/7`, and the same payload
 * is also handed over for the headers. The path differs from user to user, so this can't be bound
 * once at load like its neighbours.
 */
export const putApiUserAdminFreezeById = (payload: {id: number}) =>
  put(path`/api/user/admin/freeze/${payload.id}`, {payload, payloadIn: 'header'})
export const getApiUserAdminGetCaptcha = get('/api/user/admin/get-captcha')
export const getApiUserAdminGetTenantCaptcha = get('/api/user/admin/get-tenant-captcha')
export const postApiUserAdminMobileBind = post('/api/user/admin/mobile/bind')
export const postApiUserAdminMobileBindSendSmsCode = post('/api/user/admin/mobile/bind/send-sms-code')
export const getApiUserAdminMobileGetMobileprefixlist = get('/api/user/admin/mobile/get-mobileprefixlist')
export const postApiUserAdminMobileReset = post('/api/user/admin/mobile/reset')
export const postApiUserAdminMobileResetCheckSmsCode = post('/api/user/admin/mobile/reset/check-sms-code')
export const postApiUserAdminMobileResetSendSms = post('/api/user/admin/mobile/reset/send-sms')
export const postApiUserAdminMobileResetSendSmsNoCaptcha = post('/api/user/admin/mobile/reset/send-sms-no-captcha')
export const postApiUserAdminMobileUnbind = post('/api/user/admin/mobile/unbind')
export const postApiUserAdminMobileUnbindSendSmsCode = post('/api/user/admin/mobile/unbind/send-sms-code')
export const postApiUserAdminMobileVerifyCheckSmsCode = post('/api/user/admin/mobile/verify/check-sms-code')
export const postApiUserAdminMobileVerifySendSms = post('/api/user/admin/mobile/verify/send-sms')
export const getApiUserAdminPaging = get('/api/user/admin/paging')
export const getApiUserAdminPagingUids = get('/api/user/admin/paging-uids')
export const putApiUserAdminPasswordChangePassword = put('/api/user/admin/password/change-password')
export const postApiUserAdminPasswordResetByEmail = post('/api/user/admin/password/reset-by-email')
export const postApiUserAdminPasswordResetBySms = post('/api/user/admin/password/reset-by-sms')
export const postApiUserAdminPasswordResetBySmsVerifyToken = post('/api/user/admin/password/reset-by-sms-verify-token')
export const postApiUserAdminPasswordResetByVerifyToken = post('/api/user/admin/password/reset-by-verify-token')
export const postApiUserAdminPasswordResetEmailCodeVerify = post('/api/user/admin/password/reset-email-code-verify')
export const postApiUserAdminPasswordResetPassword = post('/api/user/admin/password/reset-password')
export const postApiUserAdminPasswordResetSmsCodeVerify = post('/api/user/admin/password/reset-sms-code-verify')
export const postApiUserAdminPasswordSendEmail = post('/api/user/admin/password/send-email')
export const postApiUserAdminPasswordSendSms = post('/api/user/admin/password/send-sms')
export const postApiUserAdminQrcodeAuthorize = post('/api/user/admin/qrcode/authorize')
export const postApiUserAdminQrcodeCancelAuthorize = post('/api/user/admin/qrcode/cancel-authorize')
export const getApiUserAdminQrcodeGetQrCode = get('/api/user/admin/qrcode/get-qr-code')
export const getApiUserAdminQrcodeQuireQrCodeState = get('/api/user/admin/qrcode/quire-qr-code-state')
/**
 * Here the `uid` goes into the path and nowhere else, as no payload is passed on.
 */
export const getApiUserAdminQrcodeResolveByUid = ({uid}: {uid: string}) =>
  get(path`/api/user/admin/qrcode/resolve/${uid}`)
export const putApiUserAdminRemoveCacheById = (payload: {id: number}) =>
  put(path`/api/user/admin/remove-cache/${payload.id}`, {payload, payloadIn: 'header'})
export const postApiUserAdminToken = post('/api/user/admin/token')
export const getApiUserAdminPellmarLogin = get('/api/user/admin/pellmar/login')
export const getApiUserAdminPellmarLogout = get('/api/user/admin/pellmar/logout')
export const putApiUserAdminUnfreezeById = (payload: {id: number}) =>
  put(path`/api/user/admin/unfreeze/${payload.id}`, {payload, payloadIn: 'header'})
export const postApiUserAdminUnFreezeByMobile = post('/api/user/admin/unFreeze-by-mobile')
export const postApiUserAdminUnfreezeSendSmsCode = post('/api/user/admin/unfreeze-send-sms-code')
/**
 * This PUT sends its payload in the query string. The two variants below, by e-mail and by mobile
 * number, keep the helper's default place, so the option can't be copied across without changing
 * their requests.
 */
export const putApiUserAdminUserDestroy = put('/api/user/admin/user-destroy', {payloadIn: 'query'})
export const putApiUserAdminUserDestroyByEmail = put('/api/user/admin/user-destroy-by-email')
export const putApiUserAdminUserDestroyByMobile = put('/api/user/admin/user-destroy-by-mobile')
export const getApiUserAdminUserInfo = get('/api/user/admin/user-info')
export const putApiUserAdminUserInfo = put('/api/user/admin/user-info')
/**
 * From here on the paths lie outside `/api/user/admin`, so a rule that goes by that prefix doesn't
 * cover them.
 */
export const postApiEventLogAdminListEventTime = post('/api/event-log/admin/list-event-time')
export const postApiEventLogAdminListLastEvent = post('/api/event-log/admin/list-last-event')
export const getApiHomeAdminLoginStyle = get('/api/home/admin/login/style')
