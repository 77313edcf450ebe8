import {links} from '@/platform/links'

export const callPhone = (phoneNumber: string) =>
  links.open(`tel:${phoneNumber}`).catch((error) => console.error('Tel error:', error))
