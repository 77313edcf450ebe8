import {getApiBasicUserCertificationList} from '@/api/basic/certification'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useMembersOnly} from '@/hooks/use-members-only'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {PersonForm} from './person-form'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** No names or numbers: an address is stored, and reported with each visit. */
    CreateCertification: {
      /** Whom to change. Without it, somebody new is certified. */
      id?: number
      /** What comes next, in place of a way back. */
      afterCreate?: () => unknown
    }
  }
}

/** Certifies that somebody is who they say, or changes who that is. */
export default function CertificationForm() {
  const {id, afterCreate} = useRouteParams<'CreateCertification'>({id: 'number', afterCreate: 'object'})
  useMembersOnly()
  const people = useAnswer(id ? getApiBasicUserCertificationList : null, {id: id ?? 0}, {once: true})
  return (
    <PageContainer title={t('user.userSetting.userCertification')}>
      {id ? (
        <Answered answer={people} empty={<PersonForm id={id} />}>
          {([person]) => <PersonForm id={id} person={person} />}
        </Answered>
      ) : (
        <PersonForm afterCreate={afterCreate} />
      )}
    </PageContainer>
  )
}
