/*
 * Holds the English texts of the kit components, which `LocaleProvider` hands out for "en-us".
 */
import type {KitTexts} from './zh-cn'

/**
 * The type comes from the Chinese table, so a missing or misspelt key fails the type check.
 * `Modal.cancel` is more than a label: `Alert` compares button texts with it, and a button that
 * reads "Cancel" is pressed by Escape even without the `cancel` flag, unless `escape` is set or a
 * mask press closes the dialog.
 */
export const enUS: KitTexts = {
  Address: {
    setAsDefaultText: 'Set as default',
    editText: 'Edit',
    deleteText: 'Delete',
    defaultText: 'Default address',
  },
  AddressPicker: {
    defaultProvinceTitle: 'Please select province',
    defaultCityTitle: 'Please select city',
    defaultRegionTitle: 'Please select a county/district',
    defaultStreetTitle: 'Please select the street',
    title: 'Please choose',
  },
  Clipboard: {copied: 'Content copied'},
  DatePicker: {year: 'yr', month: 'm', day: 'd', hour: 'hr', minute: 'min', extra: 'Please select'},
  Form: {placeholder: 'Please input'},
  InputItem: {placeholder: 'Please input'},
  Loading: {busy: 'Loading'},
  Modal: {cancel: 'Cancel', confirm: 'Confirm', close: 'Close'},
  Overlay: {dismiss: 'Dismiss'},
  Picker: {cancel: 'Cancel', confirm: 'Confirm'},
  SearchBar: {cancel: 'Cancel'},
  Upload: {
    choose: 'Please choose',
    cancel: 'Cancel',
    photograph: 'Take Photo',
    photoalbum: 'Choose from Album',
    fail: 'Access to failure',
    prompt: 'For normal use image feature, please start the camera and photo album access',
    setting: 'To set up',
  },
  Video: {speed: 'speed', default: 'default'},
}
