/*
 * Collects a person, one to ten medicines and a reason in separate sections, and sends them as one
 * request. Each section keeps its own values behind a ref, and the state holds just a key and a
 * ref for each medicine. On submit the sections are read one after another and joined, and
 * `registerOnce` gets the result together with the means to look for a request that was already
 * made. The page closes only once the request is known to be registered.
 */
import {createRef, useRef, useState} from 'react'
import type {RefObject} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {isPlainObject} from 'es-toolkit/predicate/isPlainObject'
import {needRegisterRequest, queryNeedRegisterRequest} from '@/api/trade/drug-demand'
import type {DemandRegistration, MedicineNeed, NeededMedicine} from '@/api/trade/drug-demand'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {OtherPapers} from '@/components/common/form-section/other-papers'
import {HeaderButton} from '@/components/common/header/header-button'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useCreateOnce} from '@/hooks/use-create-once'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getAge, getGender} from '@/utils/identity-card'
import {otherFields, personFields} from './fields'
import type {Other, Person} from './fields'
import {MedicineCard} from './medicine-card'
import {styles} from './style'

const MOST_MEDICINES = 10

let count = 0
/**
 * The counter lives outside the component, so a removed card's key isn't given out again. A reused
 * key could make React keep the old card's state for a new one.
 */
const newMedicine = () => ({key: ++count, form: createRef<FormHandle<NeededMedicine>>()})

/** Undefined if a field is invalid. The form then shows what is wrong. */
const read = async <Values,>(form: RefObject<FormHandle<Values> | null>) => (await form.current?.submitFields())?.values

/**
 * The order is kept, so the same medicines in another order don't count as equal.
 */
const namesOf = (medicines: Partial<NeededMedicine>[] | null | undefined) => medicines?.map((one) => one.medicineName)

/**
 * Looks at one page of ten requests for the same person who registers. An empty answer gives
 * undefined.
 */
const getLatest = async ({registerId}: MedicineNeed) =>
  (await queryNeedRegisterRequest({registerId, pageNo: 1, pageSize: 10}))?.data

/** The list of requests doesn't say for whom the medicines are, so only the medicines are compared. */
const isSame = (one: DemandRegistration, {medicineRegisterFrontTOList}: MedicineNeed) =>
  isEqual(namesOf(one.medicineRegisterFrontVOList), namesOf(medicineRegisterFrontTOList))

/** A request can't be changed. So after a correction, a new one is sent beside it. */
const isOther = () => true

/** Tells whether the backend has registered the request. An empty answer doesn't tell, so the backend is asked. */
async function register(need: MedicineNeed, findMade: () => Promise<unknown>) {
  const answer = await needRegisterRequest(need)
  if (answer === undefined || answer === null) return findMade()
  // An object counts by what it holds: `{data: 5}` gives 5, while `{success: true, data: null}`
  // without an id gives undefined, which the form treats as a failure. Anything else stands for
  // itself, so `false` is a failure too.
  return isPlainObject(answer) ? (answer.data ?? answer.id) : answer
}

/** The user asks the shop for medicines that are out of stock. */
export default function NeedRegister() {
  const {merchantInfo} = useCommonData()
  // The shopper isn't necessarily the user who is logged in: staff can fill in the form for a
  // customer.
  const registerId = shopperIdOf(useCommonData())
  const person = useRef<FormHandle<Person>>(null)
  const other = useRef<FormHandle<Other>>(null)
  // Passed as a function, so the first card is made once and not on each draw.
  const [medicines, setMedicines] = useState(() => [newMedicine()])
  useMerchantLookup()

  const fillFrom = (idNumber: string) => {
    // The two arrays are the results for a man and a woman, in the form the choice field needs. As
    // long as the number gives no sex, the fields keep what they have.
    const sex = getGender(idNumber, ['男'], ['女'])
    // Sets both fields together. A number that gives a sex but no age, like an old one of 15
    // digits, thus clears an age that was typed before.
    if (sex) person.current!.setFieldsValue({sex, age: getAge(idNumber)})
  }

  const registerOnce = useCreateOnce(getLatest, isSame, isOther)
  const [submit, isSubmitting, isStillShown] = useSendOnce(async () => {
    // Added medicines are checked last, so that the user first completes the fields above them.
    const [first, ...added] = medicines
    // Each section is read only if the one before it was valid, so the user sees one error at a
    // time.
    const personValues = await read(person)
    // There is a first medicine at all times, because its card gets no function to remove it.
    const medicine = personValues && (await read(first!.form))
    const otherValues = medicine && (await read(other))
    if (!personValues || !medicine || !otherValues) return
    const needed = [medicine]
    // Read in turn and not in parallel, for the same reason as above. One invalid card ends the
    // whole submit before anything is sent.
    for (const {form} of added) {
      const another = await read(form)
      if (!another) return
      needed.push(another)
    }

    // The choices become single values here: `['男']` is sent as '男'. Their rules require a choice,
    // so the first item exists.
    const typed = {
      ...personValues,
      sex: personValues.sex[0]!,
      ...otherValues,
      outStockReason: otherValues.outStockReason[0]!,
      registerId,
      medicineRegisterFrontTOList: needed,
    }
    // The shop's name is sent but kept out of `typed`, so what `registerOnce` is given depends on
    // the form and the shopper alone.
    const need = {...typed, areaB2cShopName: merchantInfo.name}
    const answer = await registerOnce((_, findMade) => register(need, findMade), typed)
    // The form stays open with its values, so the user can try again.
    if (!answer) return Toast.fail(t('needRegister.failed'))
    Toast.success(t('needRegister.done'))
    // The user may have left while the request was under way. Going back then would close a
    // different page.
    if (await isStillShown()) NavigationService.goBack()
  })

  // A card is removed by its key, because its index shifts when an earlier card goes. The titles
  // do follow the index: once the second of three is removed, the third is titled 2.
  return (
    <PageContainer
      title={t('needRegister.title')}
      rightContent={
        <HeaderButton label={t('needRegister.history')} onPress={() => NavigationService.push('PreNeedRegister')} />
      }
    >
      <Sections>
        <FormSection<Person> ref={person} title={t('needRegister.person')} fields={personFields(fillFrom)} />
        <OtherPapers />
        {medicines.map(({key, form}, index) => (
          <MedicineCard
            key={key}
            ref={form}
            number={index + 1}
            onRemove={index ? () => setMedicines((now) => now.filter((one) => one.key !== key)) : undefined}
          />
        ))}
        {medicines.length < MOST_MEDICINES && (
          <Button
            type="secondary"
            capsule
            style={styles.add}
            onPress={() => setMedicines((now) => [...now, newMedicine()])}
          >
            {t('needRegister.add')}
          </Button>
        )}
        <FormSection<Other> ref={other} title={t('needRegister.other')} fields={otherFields()} />
      </Sections>
      <BottomBar>
        <BarButton loading={isSubmitting} onPress={submit}>
          {t('needRegister.submit')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
