/*
 * Holds the options of the health questions and the rules for choosing among them. The stored
 * Chinese text is the value everywhere, in lists, ticks and answers, and it is translated only for
 * display. `tick` changes a selection, while `readOptions` and `findingsOf` take stored answers
 * apart.
 */
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** The backend stores these Chinese texts. Each has an id for its translations. */
const names = {
  无: 'prescription.health.option.none',
  备孕期: 'prescription.health.option.planning',
  妊娠期: 'prescription.health.option.pregnant',
  哺乳期: 'prescription.health.option.breastFeeding',
  青霉素: 'prescription.health.option.penicillin',
  阿司匹林: 'prescription.health.option.aspirin',
  螨尘: 'prescription.health.option.dustMites',
  花粉: 'prescription.health.option.pollen',
  海鲜: 'prescription.health.option.seafood',
  '蛋白质(牛奶鸡蛋) ': 'prescription.health.option.protein', // The stored text ends with a space.
  高血压: 'prescription.health.option.hypertension',
  糖尿病: 'prescription.health.option.diabetes',
  冠心病: 'prescription.health.option.heartDisease',
  乙肝: 'prescription.health.option.hepatitisB',
  支气管炎: 'prescription.health.option.bronchitis',
  慢性阻塞性肺病: 'prescription.health.option.copd',
  荨麻疹: 'prescription.health.option.hives',
  肾功能衰竭: 'prescription.health.option.kidneyFailure',
  精神病: 'prescription.health.option.mentalIllness',
  哮喘: 'prescription.health.option.asthma',
  白血病: 'prescription.health.option.leukaemia',
} satisfies Record<string, MessageId>

/**
 * Lists may contain only keys of `names`, so an option without a translation id doesn't compile.
 */
type Option = keyof typeof names

export type HealthList = 'SPECIAL_LIST' | 'ALLERGY_HISTORY_LIST' | 'SICK_HISTORY_LIST' | 'FAMILY_HISTORY_LIST'

export const healthLists: Record<HealthList, {title: MessageId; options: readonly Option[]}> = {
  SPECIAL_LIST: {title: 'prescription.health.special', options: ['无', '备孕期', '妊娠期', '哺乳期']},
  ALLERGY_HISTORY_LIST: {
    title: 'prescription.health.allergies',
    options: ['无', '青霉素', '阿司匹林', '螨尘', '花粉', '海鲜', '蛋白质(牛奶鸡蛋) '],
  },
  SICK_HISTORY_LIST: {
    title: 'prescription.health.illnesses',
    options: ['无', '高血压', '糖尿病', '冠心病', '乙肝', '支气管炎', '慢性阻塞性肺病', '荨麻疹', '肾功能衰竭'],
  },
  FAMILY_HISTORY_LIST: {
    title: 'prescription.health.family',
    options: ['无', '高血压', '冠心病', '乙肝', '精神病', '哮喘', '白血病'],
  },
}

/** Texts without a translation are shown as they are. */
export const healthOptionNameOf = (option: string) =>
  Object.hasOwn(names, option) ? t(names[option as Option]) : option

/**
 * Empty text gives undefined, since splitting it would give a list with one empty option. The
 * parts aren't trimmed, which keeps the final space that one of the options has.
 */
export const readOptions = (texts: string | null | undefined) => (texts ? texts.split(',') : undefined)

/** What somebody suffers from, without "none" and "normal". */
export const findingsOf = (answer: string | number | null | undefined) =>
  (readOptions(String(answer ?? '')) ?? []).filter((one) => one !== '无' && one !== '0')

/** Switches an option on or off. "None" excludes all others. */
export function tick(ticked: readonly string[], option: string) {
  // A second press on "none" leaves it ticked, so it can only be replaced by another option.
  if (option === '无') return ['无']
  // Drops "none" along with the pressed option. From ['无'], a press on '高血压' leaves nothing here,
  // and the result is ['高血压'].
  const others = ticked.filter((one) => one !== option && one !== '无')
  // A new option goes to the end, so the order is that of the presses. Switching off the last one
  // leaves an empty list, not "none".
  return ticked.includes(option) ? others : [...others, option]
}
