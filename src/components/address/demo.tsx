/*
 * Shows a form for a new address in three variants: empty, with errors as inline text, and filled
 * in. The button in the bottom bar submits through the form's handle, and the form passes its
 * values to `save` as `onFinish`. `save` signs in to the sandbox, posts the address, reports
 * success and empties the form, in this order. The region field is drawn by `Region`, which wraps
 * the address picker.
 */
import {useRef} from 'react'
import {postApiBasicAddressSave} from '@/api/basic/address'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section, Sections} from '@/components/common/section'
import {DEFAULT_ADDRESS} from '@/constants/address'
import {DETAIL_ADDRESS_REG, MOBILE_NUMBER_REG, USER_NAME_REG} from '@/constants/patterns'
import {useSendOnce} from '@/hooks/use-send-once'
import type {RegionSelection} from '@/kit/address-picker'
import type {Demos} from '@/kit/demo'
import {FormBuilder} from '@/kit/form-builder'
import type {FieldDeclaration, FormBuilderProps, FormHandle} from '@/kit/form-builder'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {getReceiveLocation} from '@/utils/address'
import {createStyle} from '@/utils/style'
import {AddressCommonPicker} from './address-common-picker'

/**
 * The form's values. Each key must equal the `name` of a field in `getFields`, or that field's
 * input won't arrive in `save`.
 */
interface Address {
  receiverName: string
  receiverPhone: string
  districtList: RegionSelection
  detail: string
}

/**
 * Keeps what follows the prefix, so `trade.address.receiver` becomes `receiver`. The type
 * parameter is needed although no caller sets it: a condition is applied to each member of a union
 * only through a parameter. Tested directly, `MessageId` as a whole wouldn't match and the result
 * would be `never`.
 */
type TextName<Id = MessageId> = Id extends `trade.address.${infer Name}` ? Name : never

const text = (name: TextName) => t(`trade.address.${name}`)

/**
 * Keeps no value of its own: it shows `value` and hands the picker's choice to `onChange`. A
 * missing street is joined as an empty text, so province, city and region would end in a blank
 * without `trim`.
 */
function Region({value, onChange}: {value?: RegionSelection; onChange: (region: RegionSelection) => void}) {
  const placeholder = text('pleaseChooseArea')
  const {province, city, region, street} = value ?? {}
  return (
    <AddressCommonPicker
      title={placeholder}
      initAddress={value}
      handleOk={onChange}
      style={styles.region}
      childWrapStyle={styles.trigger}
    >
      <Text style={[styles.regionText, !value && styles.placeholder]}>
        {value ? [province, city, region, street].join(' ').trim() : placeholder}
      </Text>
      <KitIcon name="right" size={16} color="#C2C2C2" />
    </AddressCommonPicker>
  )
}

/**
 * A function and not a constant, so that the texts are looked up when the form renders and not
 * once when the module loads.
 */
const getFields = (): FieldDeclaration[] => [
  {
    name: 'receiverName',
    label: text('receiver'),
    rules: [
      {required: true, message: text('pleaseInputReceiverName')},
      {pattern: USER_NAME_REG, message: text('pleaseInputTheRightReceiverName')},
    ],
    fieldProps: {placeholder: text('placeholder.name')},
  },
  {
    name: 'receiverPhone',
    label: text('phoneNum'),
    rules: [
      {required: true, message: text('pleaseEnterContactInformation')},
      {pattern: MOBILE_NUMBER_REG, message: text('pleaseEnterTheRightContactInformation')},
    ],
    fieldProps: {placeholder: text('placeholder.phoneNum'), keyboardType: 'number-pad', maxLength: 11},
  },
  {
    name: 'districtList',
    label: text('region'),
    element: Region,
    rules: [
      {required: true, message: text('pleaseChooseArea')},
      {
        // An absent value passes here because the `required` rule above already reports it;
        // otherwise two messages would apply to one empty field. A choice that stops at the city
        // is rejected, while one without a street is accepted.
        validator: (_, way?: RegionSelection) => (!way || way.region ? Promise.resolve() : Promise.reject()),
        message: text('pleaseChooseCompleteArea'),
      },
    ],
  },
  {
    name: 'detail',
    label: text('detailAddress'),
    rules: [
      {required: true, message: text('pleaseEnterDetailedAddress')},
      {pattern: DETAIL_ADDRESS_REG, message: text('detailedAddressCharacterLimit')},
    ],
    fieldProps: {inline: false, rows: 2, count: 120},
  },
]

/** A whole form: regions come from the backend, and the address goes there. */
const form = (props: FormBuilderProps<Address>) =>
  function AddressForm() {
    // The handle is null again once the form is unmounted. `save` gets to it only after its
    // requests, when the demo may have been left, hence the `?.` there.
    const ref = useRef<FormHandle<Address>>(null)

    // `districtList` is taken out of the values because the request gets the fields that
    // `getReceiveLocation` makes of it instead. If posting throws, neither the message nor the
    // reset is reached, so what was typed stays in the form.
    const [save, isSaving] = useSendOnce(async ({districtList, ...address}: Address) => {
      // A failed sign-in is swallowed, so the address is posted in either case.
      await fetch('/sandbox/sign-in', {method: 'POST'}).catch(() => {}) // the gallery has no login page
      await postApiBasicAddressSave({
        ...address,
        ...getReceiveLocation(districtList, 4),
        isDefault: false,
        type: 'O2O',
      })
      Toast.info(text('createSuccessful'))
      ref.current?.resetFields()
    })
    // The variant's props are spread after `ref` and `onFinish`, so a variant that sets `onFinish`
    // replaces `save`.
    return (
      <DemoPage height={400}>
        <Sections>
          <Section flush>
            <FormBuilder ref={ref} onFinish={save} {...props}>
              <FormBuilder.Fields fields={getFields()} />
            </FormBuilder>
          </Section>
        </Sections>
        <BottomBar>
          <BarButton loading={isSaving} disabled={isSaving} onPress={() => ref.current!.submitFields()}>
            {text('save')}
          </BarButton>
        </BottomBar>
      </DemoPage>
    )
  }

const styles = createStyle({
  region: {alignSelf: 'stretch'},
  trigger: {flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, paddingLeft: 12, paddingVertical: 4},
  regionText: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'right'},
  placeholder: {color: '#C2C2C2'},
})

/**
 * The region is an object as the picker takes it, not a text, because `initialValues` go to the
 * fields as they are.
 */
const filled: Address = {
  receiverName: '欧阳明月',
  receiverPhone: '19900001234',
  districtList: DEFAULT_ADDRESS,
  detail: '康源路 478 号和悦广场 A 座 1202 室',
}

/**
 * Each call of `form` makes a component type of its own. The calls belong here at module level:
 * made during a render, they would give a new type each time, and React would mount the form again
 * and lose its input.
 */
export default {
  新建地址: form({}),
  错误在输入框下: form({errorNoticeType: 'inline-text'}),
  已填写: form({initialValues: filled}),
} satisfies Demos
