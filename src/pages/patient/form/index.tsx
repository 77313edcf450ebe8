/*
 * Opens the patient form for a new or a saved patient and decides where the user goes afterwards.
 * The `id` chooses the form, and `type` only the title. With `params` the page is a step before a
 * consultation and leads on to it; without them it goes back. A saved patient is loaded first, and
 * both cases share the same callbacks.
 */
import type {ComponentProps} from 'react'
import {queryPatientApi} from '@/api/basic/patient'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {PatientForm} from './patient-form'

export default function PatientPage() {
  const {type = 'add', id, params} = useRouteParams<'PatientEdit'>({id: 'number', params: 'object'})

  /** Whoever is added during a consultation is its patient, also if the buyer goes back before this page closes. */
  const choose = (askedFor: ConsultationParams['askedFor']) =>
    !id && NavigationService.handDown('ConsultationInfo', {askedFor})

  function onSaved(askedFor: ConsultationParams['askedFor']) {
    if (!params) return NavigationService.goBack()
    // Buyers without a patient come here before a consultation, and go on with it afterwards.
    NavigationService.replace('ConsultationInfo', {...params, askedFor})
  }

  // For a number that belongs to a patient on the list. Replacing the page keeps the add form out
  // of the way back, and `params` go along so that the consultation can still follow.
  function onKnown(known: number) {
    choose({id: known})
    NavigationService.replace('PatientEdit', {type: 'edit', id: known, params})
  }

  const leave = {
    onSend: choose,
    onSaved,
    onKnown,
    onRemoved: () => NavigationService.goBack(),
  }

  return (
    <PageContainer title={t(type === 'add' ? 'patient.form.add' : 'patient.form.edit')}>
      {id ? <SavedPatient id={id} {...leave} /> : <PatientForm {...leave} />}
    </PageContainer>
  )
}

function SavedPatient({id, ...leave}: {id: number} & Omit<ComponentProps<typeof PatientForm>, 'patient'>) {
  const answer = useAnswer(queryPatientApi, {id}, {once: true})
  return <Answered answer={answer}>{(patient) => <PatientForm patient={patient} {...leave} />}</Answered>
}
