// What the headers of Home and Market are drawn with. They come with the start, the shop's other icons only after it.

export const home = {
  genuine: 'seal-check/fill',
  pharmacist: 'first-aid-kit/fill',
  discreet: 'package/fill',
  licence: 'certificate/fill',
  courier: 'moped/fill',
}
