import type {CallingCode} from '@/api/user/mobile'
import {readJson} from '@/utils/json'

interface Section {
  title: string
  data: CallingCode[]
}

/** Countries without a calling code are left out, but their letter stays in the index. */
export function groupByLetter(json: string | null): Section[] {
  const sections = new Map<string, CallingCode[]>()
  for (const country of readJson<CallingCode[]>(json, [])) {
    const letter = country.countryPinyin?.charAt(0).toUpperCase() ?? ''
    if (!/[A-Z]/.test(letter)) continue
    const data = sections.get(letter) ?? []
    sections.set(letter, data)
    if (country.phoneCode !== '(null)') data.push(country)
  }
  return [...sections].map(([title, data]) => ({title, data})).sort((a, b) => (a.title < b.title ? -1 : 1))
}

/** The index of the section that holds the country. An unknown country gives the last section. */
export function findSection(sections: Section[], key: string) {
  const position = sections.findIndex(({data}) => data.some(({countryCode}) => countryCode === key))
  return position < 0 ? sections.length - 1 : position
}
