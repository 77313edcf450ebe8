import {links} from '@/platform/links'

/** Does nothing on a device that can't make calls. */
export async function callPhone(phoneNumber: string) {
  const link = `tel:${phoneNumber}`.replace(/\s/g, '') // iPhones before iOS 17 refuse an address with blanks.
  if (await links.canOpen(link)) await links.open(link).catch((error) => console.error('Tel error:', error))
}
