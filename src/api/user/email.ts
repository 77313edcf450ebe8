/*
 * Binds the e-mail endpoints for a signed-in user's binding, reset, unbinding and verification.
 * Sending a code and using it are separate requests, and nothing here keeps their order, so the
 * caller has to.
 */
import {post} from '../endpoint'

export const postApiUserWebEmailBind = post('/api/user/web/email/bind')
export const postApiUserWebEmailBindSendEmailCode = post('/api/user/web/email/bind/send-email-code')
export const postApiUserWebEmailReset = post('/api/user/web/email/reset')
export const postApiUserWebEmailResetCheckEmailCode = post('/api/user/web/email/reset/check-email-code')
export const postApiUserWebEmailResetSendEmail = post('/api/user/web/email/reset/send-email')
/**
 * The variant without a captcha has its own path, so callers choose it by export, not by a flag.
 */
export const postApiUserWebEmailResetSendEmailNoCaptcha = post('/api/user/web/email/reset/send-email-no-captcha')
export const postApiUserWebEmailUnbind = post('/api/user/web/email/unbind')
export const postApiUserWebEmailUnbindSendEmailCode = post('/api/user/web/email/unbind/send-email-code')
export const postApiUserWebEmailVerifyCheckEmailCode = post('/api/user/web/email/verify/check-email-code')
export const postApiUserWebEmailVerifySendEmail = post('/api/user/web/email/verify/send-email')
