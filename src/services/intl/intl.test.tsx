/*
 * Checks which language is chosen, that the app and the kit redraw in it, and how values are put
 * into texts. The chosen language is state shared by the module, so tests that read texts set it
 * through `start` first. Storage and the phone's languages are reset before each test.
 */
import {Fragment} from 'react'
import {act, render, screen} from '@testing-library/react-native'
import {getComponentLocale} from '@/kit/locale'
import {Text} from '@/kit/text'
import {messages as english} from '@/locales/en-us'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {changeLanguage, getCurrentLocale, KitLanguage, LANGUAGE_PACKAGES_MAP, saveLocale, t, useLocale} from '.'

// Jest can't run `import()`.
const loadEnglish = jest.spyOn(LANGUAGE_PACKAGES_MAP, 'en-US')
loadEnglish.mockResolvedValue({locale: 'en-US', fenwa: 'en-us', messages: english})

const phoneLocales = jest.spyOn(system, 'getLocales')

beforeEach(async () => {
  phoneLocales.mockReturnValue(['zh-CN'])
  await storage.remove('language')
})

// A given language goes before the saved one, and that before the phone's. In the phone's list the
// first Chinese or English entry decides, with Cantonese counted as Chinese: French and then
// English gives English. French alone falls back to Chinese.
test.each([
  {phone: ['en-GB'], locale: 'en-US'},
  {phone: ['en-CN', 'zh-Hans-CN'], locale: 'en-US'},
  {phone: ['zh-Hant-TW', 'en-US'], locale: 'zh-CN'},
  {phone: ['yue-Hant-HK', 'en-HK'], locale: 'zh-CN'},
  {phone: ['fr-FR', 'en'], locale: 'en-US'},
  {phone: ['fr-FR'], locale: 'zh-CN'},
  {saved: 'zh-CN', phone: ['en-AU'], locale: 'zh-CN'},
  {saved: 'zh-TW', phone: ['en-US'], locale: 'zh-CN'},
  {preferred: 'en-US', saved: 'zh-CN', phone: ['zh-CN'], locale: 'en-US'},
])('a phone in $phone, with $saved saved and $preferred given: $locale', async ({preferred, saved, phone, locale}) => {
  phoneLocales.mockReturnValue(phone)
  await saveLocale(saved)
  expect(await getCurrentLocale(preferred)).toBe(locale)
})

/**
 * Shows three kinds of text: a plain one, one with an element as its value, and one of the kit's
 * own.
 */
function Page() {
  return (
    <Fragment key={useLocale()}>
      <Text>{t('trade.cart.footer.totalLabel')}</Text>
      <Text>{t('common.sms.countDown', {count: <Text>59</Text>})}</Text>
      <Text>{getComponentLocale({}, 'Modal').cancel}</Text>
    </Fragment>
  )
}

async function start() {
  await changeLanguage()
  render(<Page />, {wrapper: KitLanguage})
}

const choose = (tag: string) =>
  act(async () => {
    await saveLocale(tag)
    await changeLanguage()
  })

test('the app and the kit change their language while the app runs', async () => {
  await start()
  for (const text of ['合计', '59s后重新发送', '取消']) expect(screen.getByText(text)).toBeOnTheScreen()

  await choose('en-US')
  for (const text of ['Total', 'Resend in 59s', 'Cancel']) expect(screen.getByText(text)).toBeOnTheScreen()

  // Stands for another start of the app. The phone is still set to Chinese, so English can only
  // come from what was saved.
  await start()
  expect(screen.getByText('Total')).toBeOnTheScreen()

  await choose('')
  expect(screen.getByText('合计')).toBeOnTheScreen()
})

test('a language that arrives late does not replace the one chosen after it', async () => {
  await start()
  let arrive = () => {}
  // A promise runs its function at once, so `arrive` is already the real one after this line.
  const loaded = new Promise<void>((resolve) => (arrive = resolve))
  loadEnglish.mockReturnValueOnce(loaded.then(() => ({locale: 'en-US', fenwa: 'en-us', messages: english})))
  await act(async () => {
    // Not awaited, because it hangs until `arrive` is called. The Chinese choice raises the
    // counter meanwhile, so when English comes its own number is no longer the latest and it is
    // dropped.
    const slow = changeLanguage('en-US')
    await changeLanguage('zh-CN')
    arrive()
    await slow
  })
  expect(screen.getByText('合计')).toBeOnTheScreen()
})

test('a text with a forgotten value is reported, but still shown', async () => {
  await start()
  const report = jest.spyOn(console, 'error').mockImplementationOnce(() => {})
  // The placeholder stays in the text as it is.
  expect(t('common.sms.countDown', {})).toBe('{count}s后重新发送')
  expect(report).toHaveBeenCalledTimes(1)
})

test("texts contain the shop's name, with other values or without", () => {
  expect(t('customer.service.title')).toBe('岚穆健康商城智能客服')
  expect(t('common.privacy.updated.text', {agreement: '《协议》', policy: '《政策》'})).toContain(
    '岚穆健康商城最新版《协议》',
  )
})

test('a name that is written from right to left does not turn the sentence around', () => {
  expect(t('common.sms.countDown', {count: '\u202Eאב\u2067'})).toBe('\u2068אב\u2067\u2069\u2069s后重新发送')
})
