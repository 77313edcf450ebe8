/**
 * Whose a text is, and so how long the phone keeps it:
 * - phone: for good.
 * - person: until they sign out or somebody else signs in. An expired login ends nothing.
 * - run: the same, but no longer than the app runs.
 */
export type Keeper = 'phone' | 'person' | 'run'

/**
 * All that the app keeps on the phone. A key without a row here doesn't compile. They stand together because a person is
 * forgotten also by an app that hasn't loaded the pages which wrote them.
 */
export const keepers = {
  advertisement: 'phone',
  agreePrivacy: 'phone',
  appUpdateCancelVersion: 'phone',
  countryCode: 'phone',
  'designPage.trial': 'phone',
  FILE_MANAGER_STORAGE_KEY: 'phone',
  finishGuide: 'phone',
  language: 'phone',
  merchantId: 'phone', // who serves the phone's place
  rejectLocationPermission: 'phone',
  'standIn.adCode': 'phone',
  'standIn.permission.camera': 'phone',
  'standIn.permission.location': 'phone',
  'standIn.permission.storage': 'phone',
  authorized_from: 'phone', // the login empties it, and must know whose it was when somebody else signs in

  lastUserId: 'person',
  '@liveSearchHistory': 'person',
  'distribution-order-search-his': 'person',
  primary_search_history: 'person',
  address: 'person',
  addressObj: 'person',
  MemberCardStatus: 'person',
  'designPage.bbc': 'person', // another user may be shown other ones
  'designPage.o2o': 'person',
  'designPage.scope': 'person',
  employeeInternal: 'person',
  isGeneralEmployee: 'person',
  userMerchantId: 'person',
  // How often the app has used what it knows of somebody.
  birthday: 'person',
  gender: 'person',
  mobile: 'person',
  nickname: 'person',
  useImage: 'person',
  usePosition: 'person',
  // A payment by insurance outlasts the app, which phones end while the buyer is at the insurer.
  errMsg: 'person',
  from: 'person',
  mtOrdId: 'person',
  platformOrd: 'person',
  YYBOrderId: 'person',

  __itemModalSource: 'run',
  customerOrder: 'run',
  integralMall: 'run',
  internal: 'run',
  previousRouteName: 'run',
  switchLocation: 'run',
  THIRD_PAGE_KEY: 'run',
} satisfies Record<string, Keeper>

/** These stay, too: which versions were opened, and the shopping list of each user. */
type Numbered = `version${string}isEnter` | `${'hasAddedShoppingList' | 'shoppingListTotalCount'}_${number}`

export type StoredKey = keyof typeof keepers | Numbered

export const keysOf = (...whose: Keeper[]) =>
  (Object.keys(keepers) as (keyof typeof keepers)[]).filter((key) => whose.includes(keepers[key]))
