/*
 * Draws the coloured head of the page about a sent application. The audit status picks an entry of
 * faces, which supplies the icon, texts and gradient. Callers have to pass a status through
 * hasFace first, since Banner accepts only statuses that have an entry.
 */
import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {SETTLE_APPLY_STATUS} from '@/constants/merchant-apply'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

interface Face {
  icon?: IconType
  title: MessageId
  tip: MessageId
  colours: [string, string]
}

const {audit, hasAudited, auditFail} = SETTLE_APPLY_STATUS

/**
 * With satisfies each entry is checked as a Face while the exact keys survive, and Status is
 * derived from them. A new status therefore needs only a new entry here.
 */
const faces = {
  [audit]: {
    title: 'merchant.apply.info.audit',
    tip: 'merchant.apply.info.auditTip',
    colours: ['#CE480C', '#B95C00'],
  },
  [hasAudited]: {
    icon: 'finish',
    title: 'merchant.apply.info.hasAudited',
    tip: 'merchant.apply.info.hasAuditedTip',
    colours: [themes.$linearStart, themes.$linearEnd],
  },
  [auditFail]: {
    icon: 'shut',
    title: 'merchant.apply.info.auditFail',
    tip: 'merchant.apply.info.auditFailTip',
    colours: ['#C42D05', '#DB350A'],
  },
} satisfies Record<string, Face>

type Status = keyof typeof faces

/**
 * Object.hasOwn ignores inherited names such as "toString", which the in operator would accept. An
 * unknown status such as "LOST" gives false.
 */
export const hasFace = (status: string | null | undefined): status is Status => Object.hasOwn(faces, status ?? '')

export function Banner({status, reason}: {status: Status; reason?: string | null}) {
  // The annotation makes icon optional on all faces; without it the entry that has no icon would
  // not allow this destructuring.
  const {icon, title, tip, colours}: Face = faces[status]
  return (
    <GradientWrapper start={colours[0]} end={colours[1]} style={styles.banner}>
      <View style={styles.heading}>
        {icon && <Icon type={icon} size={20} color={themes.$white} />}
        <Text role="heading" style={styles.status}>
          {t(title)}
        </Text>
      </View>
      <Text style={styles.tip}>{t(tip, {rejectReason: reason ?? ''})}</Text>
    </GradientWrapper>
  )
}
