import {links} from '@/platform/links'

/** On a device without a dialler nothing happens. */
export async function callPhone(phoneNumber: string) {
  const link = `tel:${phoneNumber}`
  if (await links.canOpen(link)) await links.open(link).catch((error) => console.error('Tel error:', error))
}
