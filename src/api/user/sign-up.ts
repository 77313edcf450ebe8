/*
 * Binds the sign-up endpoints to the request helpers. E-mail and text message have matching sets
 * of three: one sends a code, and two register with it. A change to one set usually concerns its
 * twin.
 */
import {get, post} from '../endpoint'

/**
 * The only GET here; the others are POST requests.
 */
export const getApiUserWebSignUpCheckExistByIdentifier = get('/api/user/web/sign-up/check-exist-by-identifier')
export const postApiUserWebSignUpRegisterByEmailCode = post('/api/user/web/sign-up/register-by-email-code')
export const postApiUserWebSignUpRegisterByEmailCodeVerify = post('/api/user/web/sign-up/register-by-email-code-verify')
export const postApiUserWebSignUpRegisterBySmsCode = post('/api/user/web/sign-up/register-by-sms-code')
export const postApiUserWebSignUpRegisterBySmsCodeVerify = post('/api/user/web/sign-up/register-by-sms-code-verify')
export const postApiUserWebSignUpRegisterSendEmailCode = post('/api/user/web/sign-up/register-send-email-code')
export const postApiUserWebSignUpRegisterSendSmsCode = post('/api/user/web/sign-up/register-send-sms-code')
export const postApiUserWebSignUpSignUpByCodeVerify = post('/api/user/web/sign-up/sign-up-by-code-verify')
