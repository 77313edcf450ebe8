// What forms accept. Each pattern is tested against the whole text.

/** A mainland number without spaces, plus sign or country code. */
export const MOBILE_NUMBER_REG = /^1[3-9]\d{9}$/
export const MOBILE_SMS_REG = /^\d{6}$/
export const IMG_CAPTCHA_REG = /^\w{5}$/
export const TAX_NUMBER_REG = /^[0-9A-Z]{15,20}$/

// Names have letters and ideographs of any script, and between them "·", blanks, hyphens and apostrophes. What was typed
// goes through `toName` first.

/** The name of who receives a parcel. It may have digits. */
export const USER_NAME_REG = /^(?=.{2,25}$)[\p{L}\p{M}\d_]+([·'’ -]+[\p{L}\p{M}\d_]+)*$/u
/** A name as it stands on an identity card. */
export const REAL_USER_NAME_REG = /^(?=.{2,25}$)[\p{L}\p{M}]+([·'’ -]+[\p{L}\p{M}]+)*$/u

/** Of who asks for a medicine: from ten years on. */
export const AGE_REG = /^[1-9]\d{1,2}$/
export const DETAIL_ADDRESS_REG = /^[\s\S]{1,120}$/

/** A capital, a small letter and a mark. The forms check the length themselves. */
export const PASSWORD_REG =
  /^(?=.*[A-Z])(?=.*[a-z])(?=.*[`·！……（）——+《》？“：「」】【、￥!,@#$%^&*?_\\><~;:=[\]{}()+/.|-])[A-Za-z\d`·！……（）——+《》？“：「」】【、￥!,@#$%^&*?_\\><~;:=[\]{}()+/.|-]/

/** 18 characters, or the 15 of old cards. Neither the check digit nor the length of the month is verified. */
export const ID_CARD_REG =
  /(^[1-9]\d{5}(18|19|([23]\d))\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}[0-9Xx]$)|(^[1-9]\d{5}\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}$)/

/** The 18 characters alone: the first 15 of them may read as an old card's number. */
export const NEW_ID_CARD_REG = new RegExp(`^(?=.{18}$)(?:${ID_CARD_REG.source})`)

export const HTML_TAG_REG = /<[^>]+>/gi

/** The page of a shop that the operator laid out; the first group is the shop's id. */
export const SHOP_DESIGN_PAGE_REG = /^\/shops\/(\d+)/
