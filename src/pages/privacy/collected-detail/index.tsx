/*
 * Shows one category of personal data: the value that the mall knows, the aim, and the number of
 * uses in a week. The route's `type` is checked against `categories` first, and an unknown one
 * leads to the list. Only a known one mounts `Detail`, which takes its texts from `categories`,
 * the value from the common data and the number from the usage counter.
 */
import {useEffect, useState} from 'react'
import {CommonImage} from '@/components/common/image'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {GENDERS} from '@/constants/member'
import {defaultAvatarUrl} from '@/constants/pictures'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getWeeklyUses} from '@/services/usage-counter'
import {formatBirthday} from '@/utils/birthday'
import {pictureUrl} from '@/utils/picture-url'
import {categories} from '../shared/categories'
import type {Category} from '../shared/categories'
import {styles} from './style'

/**
 * TypeScript merges this into the shared route types. It binds callers in the code only; a link
 * can still bring any text as `type`.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    PersonalInfoDetail: {type: Category}
  }
}

/** The value that the mall currently knows. Undefined for categories that are used but not stored. */
function useContent(type: Category) {
  const {nickname, mobile, avatar, userDetail} = useCommonData().user
  // A missing gender is looked up as -1, while a gender of 0 keeps its own entry because `??`
  // replaces only null and undefined.
  const gender = GENDERS[userDetail?.gender ?? -1]
  const {birthday} = userDetail ?? {}
  switch (type) {
    case 'avatar':
      // The only case that gives an element instead of a text, which `Detail` tells apart by
      // `typeof`. An empty avatar also falls back to the default picture.
      return (
        <CommonImage
          source={{uri: pictureUrl({src: avatar || defaultAvatarUrl, width: 100, height: 100})}}
          style={styles.avatar}
        />
      )
    case 'gender':
      return gender ? t(gender) : ''
    case 'birthday':
      return formatBirthday(birthday)
    case 'nickname':
      // An empty text keeps the section on the page without a value; undefined would remove the
      // section.
      return nickname ?? ''
    case 'mobile':
      return mobile ?? ''
    default:
      return undefined
  }
}

export default function PersonalInfoDetail() {
  const {type} = useRouteParams<'PersonalInfoDetail'>()
  const isKnown = !!type && Object.hasOwn(categories, type)
  // `replace` takes this page out of the history, so going back from the list doesn't return to
  // it.
  useLeaveEmptyPage(!isKnown, () => NavigationService.replace('PersonalInfoList'))
  // `Detail` must not mount with an unknown type, because destructuring `categories[type]` would
  // throw.
  return <PageContainer title={t('user.document.collected')}>{isKnown && <Detail type={type} />}</PageContainer>
}

function Detail({type}: {type: Category}) {
  const {name, aim, scene} = categories[type]
  const content = useContent(type)
  const [uses, setUses] = useState(0)
  // `void` makes the effect return undefined, since React would take a returned promise for a
  // cleanup function. The count reads 0 until the stored uses have been read.
  useEffect(() => void getWeeklyUses(type).then(setUses), [type])

  return (
    <Sections>
      <Text role="heading" style={styles.heading}>
        {t('privacy.detail.title', {name: t(name)})}
      </Text>
      {content !== undefined && (
        <Section title={t('privacy.detail.content')}>
          {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
        </Section>
      )}
      <Section title={t('privacy.detail.aim')}>
        <Text style={styles.text}>{t(aim)}</Text>
      </Section>
      <Section title={t('privacy.detail.uses')} extra={t('privacy.detail.week')}>
        <InfoRow label={t(scene)} value={t('privacy.detail.count', {count: uses})} />
      </Section>
    </Sections>
  )
}
