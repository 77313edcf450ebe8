/*
 * Edits the logo, name and description of the distributor's shop. Saving checks the fields, loads
 * the shop again, puts this form's changes on top of the newest state and sends the result. After
 * the success message has had its time, the page closes, unless the distributor has already moved
 * on.
 */
import {useRef} from 'react'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import {getApiDistributeShopDetail, putApiDistributeShopUpdate} from '@/api/distribute/shop'
import type {DistributionShop} from '@/api/distribute/shop'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {pictureField} from '@/components/common/form-section/picture'
import {atMost, placeholder, required} from '@/components/common/form-section/rules'
import {Sections} from '@/components/common/section'
import {useOwnChanges} from '@/hooks/use-own-changes'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FieldDeclaration, FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {LogoField} from './logo-field'

interface Values {
  logo?: string
  name?: string
  desc?: string
}

/**
 * Sets both how long the message stays and how long the page waits before it goes back.
 */
const TOAST_SECONDS = 2

/**
 * `unstored` is shared with the picture field, which refuses to submit while a chosen logo isn't
 * stored. The row belongs to `LogoField` itself, hence `ownsRow`.
 */
const getFields = (unstored: {current: boolean}): FieldDeclaration<Values>[] => [
  pictureField(unstored, {
    name: 'logo',
    label: t('distribution.shopEdit.shopAvatar'),
    element: LogoField,
    ownsRow: true,
  }),
  {
    name: 'name',
    label: t('distribution.shopEdit.shopName'),
    fieldProps: placeholder('distribution.shopEdit.noShopName'),
    rules: [required('distribution.shopEdit.shopNameRequire'), atMost(10, 'distribution.shopEdit.shopNameLimit')],
  },
  {
    name: 'desc',
    label: t('distribution.shopEdit.shopDesc'),
    fieldProps: placeholder('distribution.shopEdit.noShopDesc'),
    rules: [atMost(20, 'distribution.shopEdit.noShopDesc')],
  },
]

export function ShopForm({saved}: {saved: DistributionShop}) {
  const {id, logo, name, desc} = saved
  const form = useRef<FormHandle<Values>>(null)
  // A ref and not state: it is needed when the form is submitted, and changing it needn't render
  // anything.
  const unstored = useRef(false)

  const addOwnChanges = useOwnChanges<Values>()
  // The send lasts until the wait at its end is over, so further presses during the message don't
  // save again.
  const [save, isSaving, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    // There are no `values` if a field breaks its rules.
    if (!values) return
    await changing('ownShop', async () => {
      // Must be loaded before the update, because `saved` may be out of date. If the name was
      // changed on another phone and only the description here, `newest` supplies the name and
      // `values` the description.
      const newest = await forSamePerson(getApiDistributeShopDetail(undefined, meanwhile))
      // `values` lacks a field that was emptied, and the backend keeps what is missing. So an emptied description is sent
      // as an empty text.
      await putApiDistributeShopUpdate({id, ...addOwnChanges({desc: '', ...values}, {opened: saved, newest})})
    })
    Toast.info(t('distribution.shopEdit.success'), TOAST_SECONDS)
    // Waits for the message first and then tells whether the page is still shown; without the
    // check, `goBack` could close a page opened meanwhile.
    if (await isStillShown(TOAST_SECONDS * 1000)) NavigationService.goBack()
  })

  return (
    <>
      <Sections>
        <FormSection<Values> ref={form} fields={getFields(unstored)} initialValues={{logo, name, desc}} />
      </Sections>
      <BottomBar>
        <BarButton loading={isSaving} onPress={save}>
          {t('distribution.shopEdit.ok')}
        </BarButton>
      </BottomBar>
    </>
  )
}
