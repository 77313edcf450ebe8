// Patterns for the fields of forms. Each is tested against the whole text.

/** A number in mainland China, without spaces, plus sign or country code. */
export const MOBILE_NUMBER_REG = /^1[3-9]\d{9}$/
export const MOBILE_SMS_REG = /^\d{6}$/
export const IMG_CAPTCHA_REG = /^\w{5}$/
export const TAX_NUMBER_REG = /^[0-9A-Z]{15,20}$/

// Names have letters and ideographs of any script, and between them "·", blanks, hyphens and apostrophes. `toName`
// first tidies what was typed.

/** The name of a parcel's recipient. It may have digits. */
export const USER_NAME_REG = /^(?=.{2,25}$)[\p{L}\p{M}\d_]+([·'’ -]+[\p{L}\p{M}\d_]+)*$/u
/** A name as it stands on an identity card. */
export const REAL_USER_NAME_REG = /^(?=.{2,25}$)[\p{L}\p{M}]+([·'’ -]+[\p{L}\p{M}]+)*$/u

/** The age of a buyer who registers for a medicine, from ten years on. */
export const AGE_REG = /^[1-9]\d{1,2}$/
export const DETAIL_ADDRESS_REG = /^[\s\S]{1,120}$/

/** A password needs a capital letter, a small letter and a mark. The forms check its length themselves. */
export const PASSWORD_REG =
  /^(?=.*[A-Z])(?=.*[a-z])(?=.*[`·！……（）——+《》？“：「」】【、￥!,@#$%^&*?_\\><~;:=[\]{}()+/.|-])[A-Za-z\d`·！……（）——+《》？“：「」】【、￥!,@#$%^&*?_\\><~;:=[\]{}()+/.|-]/

/** 18 characters, or the 15 of old cards. Neither the check digit nor the length of the month is verified. */
export const ID_CARD_REG =
  /(^[1-9]\d{5}(18|19|([23]\d))\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}[0-9Xx]$)|(^[1-9]\d{5}\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}$)/

/**
 * Only the 18 characters of today's cards. The length is checked first, because the first 15 characters may read as an
 * old card's number.
 */
export const NEW_ID_CARD_REG = new RegExp(`^(?=.{18}$)(?:${ID_CARD_REG.source})`)

export const HTML_TAG_REG = /<[^<>]+>/g

export const SHOP_DESIGN_PAGE_REG = /^\/shops\/(\d+)/
