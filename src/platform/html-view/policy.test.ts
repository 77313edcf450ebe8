/** @jest-environment jsdom */
import {findAll, policyOf} from './policy'

test('the names of a text’s pictures and fields don’t keep it from being read', () => {
  const html = '<img name="querySelectorAll" src="https://a.example/b.png"><form><input name="getAttribute"></form>'
  const page = new DOMParser().parseFromString(html, 'text/html')
  // This is what browsers do with such names, but not jsdom.
  const [picture, form, field] = findAll(page, 'img, form, input')
  Object.defineProperty(page, 'querySelectorAll', {value: picture})
  Object.defineProperty(form, 'getAttribute', {value: field})
  expect(policyOf(page)).toContain('https://a.example')
})
