// The icons in the headers of Home and Market. They are part of the app's start, while the shop's other icons load
// later.

export const home = {
  genuine: 'seal-check/fill',
  pharmacist: 'first-aid-kit/fill',
  discreet: 'package/fill',
  licence: 'certificate/fill',
  courier: 'moped/fill',
}
