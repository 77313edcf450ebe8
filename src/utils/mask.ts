type Text = string | null | undefined

/** "310101199002301234" → "310101******234" */
export const maskIdNumber = (idNumber: Text) => (idNumber ?? '').replace(/^(.{6}).{1,9}/, '$1******')

/** "王小明" → "王*明" */
export function maskRealName(name: Text) {
  const [first = '', ...rest] = name ?? ''
  if (rest.length < 2) return rest.length ? `${first}*` : first
  return first + '*'.repeat(rest.length - 1) + rest.at(-1)
}

/** "13800001234" → "138****1234", also within a text */
export const maskMobile = <Value extends Text>(mobile: Value) =>
  mobile && mobile.replace(/(\d{3})\d*(\d{4})/, '$1****$2')

/** "13800001234" → "*******1234" */
export const maskAllButLastFour = (phone: Text) => (phone ?? '').replace(/^\d*(\d{4})/, '*******$1')

/** "林间的一只小鹿" → "林****小鹿", so that evaluations don't tell who has written them. The backend may have masked it. */
export function maskEvaluator(name: Text) {
  const [...letters] = name ?? '' // An emoji counts as one letter, though its length is 2.
  const {length} = letters
  if (!length) return ''
  const kept = Math.floor((length - 4) / 2)
  if (length > 5) return `${letters.slice(0, kept).join('')}****${letters.slice(kept + 4).join('')}`
  const last = letters.at(-1)
  return `${letters[0]}****${length > 1 && last !== '*' ? last : ''}`
}

/** "王小明" → "王***", which also hides the length of the name. */
export const maskForDistributors = (name: Text) => (name ? `${[...name][0]}***` : '')
