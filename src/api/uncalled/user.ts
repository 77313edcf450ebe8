import {get, patch, path, post, put} from '../endpoint'

export const getApiAclAppDetail = get('/api/acl/app/detail')
export const getApiAclAppPaging = get('/api/acl/app/paging')
export const postApiAclAppCreate = post('/api/acl/app/create')
export const postApiAclAppDelete = post('/api/acl/app/delete')
export const postApiAclAppExist = post('/api/acl/app/exist')
export const postApiAclAppUpdate = post('/api/acl/app/update')
export const getApiAclAuthorizeRoleExtendPaging = get('/api/acl/authorize/role/extend/paging', {payloadIn: 'body'})
export const getApiAclAuthorizeRoleFindWithCreateby = get('/api/acl/authorize/role/find-with-createby')
export const getApiAclAuthorizeRoleFindRoleRelationByBiz = get('/api/acl/authorize/role/findRoleRelationByBiz')
export const getApiAclAuthorizeRolePaging = get('/api/acl/authorize/role/paging')
export const getApiAclAuthorizeRolePagingUnauthorized = get('/api/acl/authorize/role/paging/unauthorized')
export const postApiAclAuthorizeRoleAdd = post('/api/acl/authorize/role/add')
export const postApiAclAuthorizeRoleBatchBizNodeDeleteRoleRelations = post(
  '/api/acl/authorize/role/batchBizNodeDeleteRoleRelations',
)
export const postApiAclAuthorizeRoleClearAclUserRoleCache = post('/api/acl/authorize/role/clearAclUserRoleCache')
export const postApiAclAuthorizeRoleCreateRoleRelations = post('/api/acl/authorize/role/createRoleRelations')
export const postApiAclAuthorizeRoleCreateRoleRelationsByRoleId = post(
  '/api/acl/authorize/role/createRoleRelationsByRoleId',
)
export const postApiAclAuthorizeRoleDelete = post('/api/acl/authorize/role/delete')
export const postApiAclAuthorizeRoleDeleteRoleRelations = post('/api/acl/authorize/role/deleteRoleRelations')
export const postApiAclAuthorizeRoleEdit = post('/api/acl/authorize/role/edit')
export const postApiAclAuthorizeRoleUpdateRoleRelations = post('/api/acl/authorize/role/updateRoleRelations')
export const getApiAclClientPermissionAll = get('/api/acl/client/permission/all')
export const postApiAclClientPermissionAll = post('/api/acl/client/permission/all')
export const postApiAclClientPermissionAuth = post('/api/acl/client/permission/auth')
export const postApiAclClientPermissionAuthentication = post('/api/acl/client/permission/authentication')
export const postApiAclClientPermissionDataRuleQuery = post('/api/acl/client/permission/data/rule/query')
export const postApiAclClientPermissionUrlAuth = post('/api/acl/client/permission/url/auth')
export const getApiAclDemoTree = get('/api/acl/demo/tree')
export const getApiAclFeaturePermissionGroupCheck = get('/api/acl/feature/permission/group/check')
export const getApiAclFeaturePermissionGroupDetail = get('/api/acl/feature/permission/group/detail')
export const postApiAclFeaturePermissionGroupCreate = post('/api/acl/feature/permission/group/create')
export const postApiAclFeaturePermissionGroupDelete = post('/api/acl/feature/permission/group/delete')
export const postApiAclFeaturePermissionGroupEdit = post('/api/acl/feature/permission/group/edit')
export const postApiAclFeaturePermissionGroupPermissionCreate = post(
  '/api/acl/feature/permission/group/permission/create',
)
export const getApiAclFeaturePermissionPermissionCheck = get('/api/acl/feature/permission/permission/check')
export const getApiAclFeaturePermissionPermissionDetail = get('/api/acl/feature/permission/permission/detail')
export const postApiAclFeaturePermissionPermissionBatchCreate = post(
  '/api/acl/feature/permission/permission/batch-create',
)
export const postApiAclFeaturePermissionPermissionCreate = post('/api/acl/feature/permission/permission/create')
export const postApiAclFeaturePermissionPermissionDelete = post('/api/acl/feature/permission/permission/delete')
export const postApiAclFeaturePermissionPermissionEdit = post('/api/acl/feature/permission/permission/edit')
export const postApiAclFeaturePermissionPermissionPaging = post('/api/acl/feature/permission/permission/paging')
export const getApiAclFeaturePermissionTree = get('/api/acl/feature/permission/tree')
export const getApiAclFeaturePermissionTreeChecked = get('/api/acl/feature/permission/tree/checked')
export const getApiAclFeaturePermissionTreeCheckedByUser = get('/api/acl/feature/permission/tree/checked-by-user')
export const getApiAclPermissionAuthorizationDetail = get('/api/acl/permission/authorization/detail')
export const postApiAclPermissionCreate = post('/api/acl/permission/create')
export const postApiAclPermissionDelete = post('/api/acl/permission/delete')
export const postApiAclPermissionGrant = post('/api/acl/permission/grant')
export const postApiAclPermissionList = post('/api/acl/permission/list')
export const patchApiAclPermissionUpdate = patch('/api/acl/permission/update')
export const getApiAclProjectCheck = get('/api/acl/project/check')
export const getApiAclProjectDetail = get('/api/acl/project/detail')
export const getApiAclProjectFuzzy = get('/api/acl/project/fuzzy')
export const getApiAclProjectList = get('/api/acl/project/list')
export const getApiAclProjectPaging = get('/api/acl/project/paging')
export const postApiAclProjectCreate = post('/api/acl/project/create')
export const postApiAclProjectDelete = post('/api/acl/project/delete')
export const postApiAclProjectEdit = post('/api/acl/project/edit')
export const getApiAclRoleAll = get('/api/acl/role/all')
export const getApiAclRoleCheck = get('/api/acl/role/check')
export const getApiAclRoleDetail = get('/api/acl/role/detail')
export const getApiAclRoleDetails = get('/api/acl/role/details')
export const getApiAclRoleListRolesByRoleIds = get('/api/acl/role/listRolesByRoleIds')
export const getApiAclRolePaging = get('/api/acl/role/paging')
export const getApiAclRolePagingRole = get('/api/acl/role/pagingRole')
export const getApiAclRolePagingRoleByAffiliations = get('/api/acl/role/pagingRoleByAffiliations')
export const postApiAclRoleCreate = post('/api/acl/role/create')
export const postApiAclRoleDelete = post('/api/acl/role/delete', {payloadIn: 'query'})
export const postApiAclRoleEdit = post('/api/acl/role/edit')
export const getApiAclSynctaskList = get('/api/acl/synctask/list')
export const postApiAclSynctaskCreate = post('/api/acl/synctask/create')
export const postApiAclSynctaskDelete = post('/api/acl/synctask/delete')
export const postApiAclSynctaskEdit = post('/api/acl/synctask/edit')
export const postApiAclSynctaskFind = post('/api/acl/synctask/find')
export const postApiAclSynctaskSync = post('/api/acl/synctask/sync')
export const getApiAclTreeDetail = get('/api/acl/tree/detail')
export const getApiAclTreeList = get('/api/acl/tree/list')
export const getApiAclTreeNodeDetail = get('/api/acl/tree/node/detail')
export const postApiAclTreeNodeEdit = post('/api/acl/tree/node/edit')
export const postApiAclTreeSync = post('/api/acl/tree/sync')
export const getApiAclUserListAddPaging = get('/api/acl/user/list/add/paging')
export const getApiAclUserListTreePaging = get('/api/acl/user/list/tree/paging')
export const postApiAclUserListUserCreate = post('/api/acl/user/list/user/create')
export const postApiAclUserListUserDelete = post('/api/acl/user/list/user/delete')
export const postApiAclUserListUserFind = post('/api/acl/user/list/user/find')
export const postOpenApiAclClientPermissionAuthListPermission = post(
  '/open/api/acl/client/permission/authListPermission',
)
export const postOpenApiAclClientPermissionFindUserAllPermission = post(
  '/open/api/acl/client/permission/findUserAllPermission',
)
export const postOpenApiAclClientPermissionQueryUserAllRole = post('/open/api/acl/client/permission/queryUserAllRole')
export const postOpenApiAclGrantFindRoleAllPermission = post('/open/api/acl/grant/findRoleAllPermission')
export const postOpenApiAclGrantGrantToRole = post('/open/api/acl/grant/grantToRole')
export const postOpenApiAclPermissionCreatePermission = post('/open/api/acl/permission/createPermission')
export const postOpenApiAclPermissionDeletePermissionById = post('/open/api/acl/permission/deletePermissionById')
export const postOpenApiAclPermissionDeletePermissionByKey = post('/open/api/acl/permission/deletePermissionByKey')
export const postOpenApiAclPermissionFindPermission = post('/open/api/acl/permission/findPermission')
export const postOpenApiAclPermissionListPermission = post('/open/api/acl/permission/listPermission')
export const postOpenApiAclPermissionUpdatePermissionById = post('/open/api/acl/permission/updatePermissionById')
export const postOpenApiAclPermissionUpdatePermissionByKey = post('/open/api/acl/permission/updatePermissionByKey')
export type DataAuthorizationDetailInfoValueType = 'ENUM' | 'NUMBER' | 'ORG' | 'STRING'
export type FeaturePermissionTreeInfoType = 'app' | 'group' | 'permission'
export type GrantAuthorizationRequestGrantType = 'ROLE' | 'POSITION' | 'ORG' | 'USER' | 'OBJECT'
export type RoleRealmParamRealmType = 'ORG' | 'POSITION' | 'ORG_DIMENSION' | 'ORG_TYPE'
export type SendNoticeRequestNoticeType = 'SMS' | 'EMAIL'
export type TokenParamTokenType = 'JWT'

export const postApiUserWebAvatarUpload = post('/api/user/web/avatar/upload', {payloadIn: 'formData'})
export const postApiUserWebDestroySendEmailCode = post('/api/user/web/destroy-send-email-code')
export const postApiUserWebDestroySendSmsCode = post('/api/user/web/destroy-send-sms-code')
export const putApiUserWebUserDestroyByEmail = put('/api/user/web/user-destroy-by-email')
export const putApiUserWebUserDestroyByMobile = put('/api/user/web/user-destroy-by-mobile')
export const getApiUserWebUserInfo = get('/api/user/web/user-info')

// The operator's id travels in a header, and for some endpoints in the body too.
const header = ['operatorId']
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
export const postApiUserAdminAvatarUpload = post('/api/user/admin/avatar/upload', {payloadIn: 'formData'})
export const postApiUserAdminBatchCreateUser = post('/api/user/admin/batch-create-user', {
  payloadIn: {body: ['operatorId', 'users'], header},
})
export const postApiUserAdminBatchFreeze = post('/api/user/admin/batchFreeze', {payloadIn: {body: ['ids'], header}})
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
export const postApiUserAdminCreateCommonUser = post('/api/user/admin/create-common-user', {
  payloadIn: {body: [...newUser, 'pk'], header},
})
export const postApiUserAdminCreateUser = post('/api/user/admin/createUser', {
  payloadIn: {body: [...newUser, 'pk'], header},
})
export const getApiUserAdminCurrentUser = get('/api/user/admin/current-user')
export const postApiUserAdminDestroySendEmailCode = post('/api/user/admin/destroy-send-email-code')
export const postApiUserAdminDestroySendSmsCode = post('/api/user/admin/destroy-send-sms-code')
export const postApiUserAdminDisable = post('/api/user/admin/disable', {payloadIn: {body: ['id'], header}})
export const postApiUserAdminEnable = post('/api/user/admin/enable', {payloadIn: {body: ['id'], header}})
export const getApiUserAdminFindByIds = get('/api/user/admin/find-by-ids')
export const getApiUserAdminFindUserById = get('/api/user/admin/findUserById')
export const getApiUserAdminFindUserByMobile = get('/api/user/admin/findUserByMobile')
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
export const putApiUserAdminUserDestroy = put('/api/user/admin/user-destroy', {payloadIn: 'query'})
export const putApiUserAdminUserDestroyByEmail = put('/api/user/admin/user-destroy-by-email')
export const putApiUserAdminUserDestroyByMobile = put('/api/user/admin/user-destroy-by-mobile')
export const getApiUserAdminUserInfo = get('/api/user/admin/user-info')
export const putApiUserAdminUserInfo = put('/api/user/admin/user-info')
export const postApiEventLogAdminListEventTime = post('/api/event-log/admin/list-event-time')
export const postApiEventLogAdminListLastEvent = post('/api/event-log/admin/list-last-event')
export const getApiHomeAdminLoginStyle = get('/api/home/admin/login/style')

export const getApiClientAdminByClientIdInfo = ({clientId}: {clientId: string}) =>
  get(path`/api/client/admin/${clientId}/info`)
export const getApiClientAdminClients = get('/api/client/admin/clients')
export const postApiClientAdminCreate = post('/api/client/admin/create')
export const postApiClientAdminDestroy = post('/api/client/admin/destroy')
export const postApiClientAdminSecretAuth = post('/api/client/admin/secret/auth')
export const postApiClientAdminSecretUpdate = post('/api/client/admin/secret/update')
export const postApiClientAdminUpdate = post('/api/client/admin/update')

const body = ['condition', 'frontendContext', 'queryValues', 'result', 'search']
export const postApiPellmarContainerTreeLoad = post('/api/pellmar/container/tree/load', {
  payloadIn: {query: ['dataActionKey', 'modelKey', 'parentField', 'parentId'], body},
})
export const postApiPellmarContainerTreeLoadIds = post('/api/pellmar/container/tree/load/ids', {
  payloadIn: {query: ['dataActionKey', 'ids', 'modelKey', 'parentField'], body},
})
export const postApiPellmarContainerTreeReverseBuild = post('/api/pellmar/container/tree/reverse-build', {
  payloadIn: {query: ['dataActionKey', 'modelKey', 'parentField', 'recordParentId'], body},
})
export const postApiPellmarContainerTreeReverseBuildPath = post('/api/pellmar/container/tree/reverse-build-path', {
  payloadIn: {query: ['dataActionKey', 'id', 'limit', 'modelKey', 'parentField'], body},
})
export const postApiPellmarContainerTreeSearch = post('/api/pellmar/container/tree/search', {
  payloadIn: {query: ['dataActionKey', 'leafOnly', 'modelKey', 'parentField', 'searchText'], body},
})

export const postApiUserWebEmailBind = post('/api/user/web/email/bind')
export const postApiUserWebEmailBindSendEmailCode = post('/api/user/web/email/bind/send-email-code')
export const postApiUserWebEmailReset = post('/api/user/web/email/reset')
export const postApiUserWebEmailResetCheckEmailCode = post('/api/user/web/email/reset/check-email-code')
export const postApiUserWebEmailResetSendEmail = post('/api/user/web/email/reset/send-email')
export const postApiUserWebEmailResetSendEmailNoCaptcha = post('/api/user/web/email/reset/send-email-no-captcha')
export const postApiUserWebEmailUnbind = post('/api/user/web/email/unbind')
export const postApiUserWebEmailUnbindSendEmailCode = post('/api/user/web/email/unbind/send-email-code')
export const postApiUserWebEmailVerifyCheckEmailCode = post('/api/user/web/email/verify/check-email-code')
export const postApiUserWebEmailVerifySendEmail = post('/api/user/web/email/verify/send-email')

export const postApiUserWebCheckCaptcha = post('/api/user/web/check-captcha')
export const getApiUserWebGetTenantCaptcha = get('/api/user/web/get-tenant-captcha')
export const postApiUserWebGuestGuestEncryped = post('/api/user/web/guest/guest-encryped')
export const getApiUserWebGuestLoginByEncryped = get('/api/user/web/guest/login-by-encryped')
export const getApiUserWebGuestSignCaptchaChallenge = get('/api/user/web/guest/sign-captcha-challenge')
export const postApiUserWebGuestSignUpByGuest = post('/api/user/web/guest/sign-up-by-guest')
export const postApiUserWebLoginEmail = post('/api/user/web/login/email')
export const postApiUserWebLoginIdentify = post('/api/user/web/login/identify')
export const postApiUserWebLoginIdentifyVerify = post('/api/user/web/login/identify-verify')
export const postApiUserWebLoginLoginByEmailCode = post('/api/user/web/login/login-by-email-code')
export const postApiUserWebLoginLoginByEmailCodeAfterVerify = post(
  '/api/user/web/login/login-by-email-code-after-verify',
)
export const postApiUserWebLoginLoginSendEmailCode = post('/api/user/web/login/login-send-email-code')
export const postApiUserWebLoginMobile = post('/api/user/web/login/mobile')
export const getApiUserWebLoginRedirectUrl = get('/api/user/web/login/redirect-url')
export const postApiUserWebLoginUsername = post('/api/user/web/login/username')
export const getApiUserWebSamlSsoCallback = get('/api/user/web/saml/sso/callback')
export const postApiUserWebSamlSsoCallback = post('/api/user/web/saml/sso/callback', {payloadIn: 'query'})
export const getApiUserWebSamlSsoLogin = get('/api/user/web/saml/sso/login')
export const postApiUserWebToken = post('/api/user/web/token')
export const getApiUserWebPellmarLogin = get('/api/user/web/pellmar/login')
export const getApiUserWebPellmarLogout = get('/api/user/web/pellmar/logout')

export const postApiUserWebMobileBind = post('/api/user/web/mobile/bind')
export const postApiUserWebMobileBindSendSmsCode = post('/api/user/web/mobile/bind/send-sms-code')
export const postApiUserWebMobileResetSendSmsNoCaptcha = post('/api/user/web/mobile/reset/send-sms-no-captcha')
export const postApiUserWebMobileUnbind = post('/api/user/web/mobile/unbind')
export const postApiUserWebMobileUnbindSendSmsCode = post('/api/user/web/mobile/unbind/send-sms-code')
export const postApiUserWebMobileVerifyCheckSmsCode = post('/api/user/web/mobile/verify/check-sms-code')
export const postApiUserWebMobileVerifySendSms = post('/api/user/web/mobile/verify/send-sms')

export const getApiUserWebCheckPwdExpired = get('/api/user/web/check-pwd-expired', {payloadIn: 'body'})
export const postApiUserWebPasswordResetByEmail = post('/api/user/web/password/reset-by-email')
export const postApiUserWebPasswordResetBySms = post('/api/user/web/password/reset-by-sms')
export const postApiUserWebPasswordResetByVerifyToken = post('/api/user/web/password/reset-by-verify-token')
export const postApiUserWebPasswordResetEmailCodeVerify = post('/api/user/web/password/reset-email-code-verify')
export const postApiUserWebPasswordResetPassword = post('/api/user/web/password/reset-password')
export const postApiUserWebPasswordSendEmail = post('/api/user/web/password/send-email')

export const getApiUserWebQrcodeGetQrCode = get('/api/user/web/qrcode/get-qr-code')
export const getApiUserWebQrcodeQuireQrCodeState = get('/api/user/web/qrcode/quire-qr-code-state')

export const getApiUserWebSignUpCheckExistByIdentifier = get('/api/user/web/sign-up/check-exist-by-identifier')
export const postApiUserWebSignUpRegisterByEmailCode = post('/api/user/web/sign-up/register-by-email-code')
export const postApiUserWebSignUpRegisterByEmailCodeVerify = post('/api/user/web/sign-up/register-by-email-code-verify')
export const postApiUserWebSignUpRegisterBySmsCode = post('/api/user/web/sign-up/register-by-sms-code')
export const postApiUserWebSignUpRegisterBySmsCodeVerify = post('/api/user/web/sign-up/register-by-sms-code-verify')
export const postApiUserWebSignUpRegisterSendEmailCode = post('/api/user/web/sign-up/register-send-email-code')
export const postApiUserWebSignUpRegisterSendSmsCode = post('/api/user/web/sign-up/register-send-sms-code')
export const postApiUserWebSignUpSignUpByCodeVerify = post('/api/user/web/sign-up/sign-up-by-code-verify')

export const postApiUserWebThirdPartAppEpWeChatLogin = post('/api/user/web/third-part/app/ep-we-chat/login')
export const postApiUserWebThirdPartAppEpWechatAppBind = post('/api/user/web/third-part/app/ep-wechat-app/bind')
export const postApiUserWebThirdPartAppEpWeChatAppLogin = post('/api/user/web/third-part/app/ep-we-chat-app/login')
export const postApiUserWebThirdPartAppEpWechatAppParsingPhone = post(
  '/api/user/web/third-part/app/ep-wechat-app/parsing/phone',
)
export const postApiUserWebThirdPartAppFacebookLogin = post('/api/user/web/third-part/app/facebook/login')
export const postApiUserWebThirdPartAppGoogleLogin = post('/api/user/web/third-part/app/google/login')
export const postApiUserWebThirdPartAppWxAppBind = post('/api/user/web/third-part/app/wx-app/bind')
export const postApiUserWebThirdPartAppWxAppLogin = post('/api/user/web/third-part/app/wx-app/login')
export const postApiUserWebThirdPartAppWxAppParsingPhone = post('/api/user/web/third-part/app/wx-app/parsing/phone')
export const postApiUserWebThirdPartAuthApple = post('/api/user/web/third-part/auth/apple')
export const getApiUserWebThirdPartAuthByThirdPartType = (payload: {thirdPartType: string}) =>
  get(path`/api/user/web/third-part/auth/${payload.thirdPartType}`, {payload})
export const getApiUserWebThirdPartAuthNewByThirdPartType = (payload: {thirdPartType: string}) =>
  get(path`/api/user/web/third-part/auth-new/${payload.thirdPartType}`, {payload})
export const getApiUserWebThirdPartAuthorization = get('/api/user/web/third-part/authorization')
export const postApiUserWebThirdPartAuthorization = post('/api/user/web/third-part/authorization')
export const postApiUserWebThirdPartBindEmailByEmailCode = post('/api/user/web/third-part/bind/email-by-email-code')
export const postApiUserWebThirdPartBindEmailSendEmailCode = post('/api/user/web/third-part/bind/email-send-email-code')
export const postApiUserWebThirdPartBindIdentify = post('/api/user/web/third-part/bind/identify')
export const getApiUserWebThirdPartBindCurrentUser = get('/api/user/web/third-part/bind-current-user')
export const postApiUserWebThirdPartBindCurrentUser = post('/api/user/web/third-part/bind-current-user')
export const getApiUserWebThirdPartListBoundInfo = get('/api/user/web/third-part/list-bound-info')
export const postApiUserWebThirdPartOauth1AppTwitterLogin = post('/api/user/web/third-part/oauth1/app/twitter/login')
export const getApiUserWebThirdPartOauth1AuthByThirdPartType = (payload: {thirdPartType: string}) =>
  get(path`/api/user/web/third-part/oauth1/auth/${payload.thirdPartType}`, {payload})
export const getApiUserWebThirdPartOauth1Authorization = get('/api/user/web/third-part/oauth1/authorization')
export const postApiUserWebThirdPartQrcodeAuthorization = post('/api/user/web/third-part/qrcode/authorization')
export const postApiUserWebThirdPartQrcodeBindCurrentUser = post('/api/user/web/third-part/qrcode/bind-current-user')
