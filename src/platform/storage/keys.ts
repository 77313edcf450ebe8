/**
 * How long the phone keeps a stored text:
 * - phone: for good.
 * - person: until the person signs out or somebody else signs in. An expired login removes nothing.
 * - run: like "person", but only until the app ends.
 */
export type Keeper = 'phone' | 'person' | 'run'

/**
 * The keys stand together because what belongs to a person must be removed even if the pages that stored it haven't
 * been loaded.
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
  merchantId: 'phone', // The merchant that serves the phone's area.
  rejectLocationPermission: 'phone',
  'standIn.adCode': 'phone',
  'standIn.permission.camera': 'phone',
  'standIn.permission.location': 'phone',
  'standIn.permission.storage': 'phone',
  // The login empties this itself. After somebody else has signed in, it still has to know whose page this was.
  authorized_from: 'phone',
  userBeforeLink: 'phone', // This still counts after a link has signed somebody else in.

  lastUserId: 'person',
  '@liveSearchHistory': 'person',
  'distribution-order-search-his': 'person',
  primary_search_history: 'person',
  address: 'person',
  addressObj: 'person',
  MemberCardStatus: 'person',
  'designPage.bbc': 'person', // Another user may see other pages.
  'designPage.o2o': 'person',
  'designPage.scope': 'person',
  employeeInternal: 'person',
  isGeneralEmployee: 'person',
  unansweredOrders: 'person',
  unansweredRefunds: 'person',
  unansweredRequests: 'person',
  userMerchantId: 'person',
  // These count how often the app has used what it knows about the person.
  birthday: 'person',
  gender: 'person',
  mobile: 'person',
  nickname: 'person',
  useImage: 'person',
  usePosition: 'person',
  // These belong to a payment by insurance. They must survive the app's end, because phones may end the app while the
  // buyer is in the insurer's app.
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

/** These keys are kept for good too. They hold which versions were opened, and each user's shopping list. */
type Numbered = `version${string}isEnter` | `${'hasAddedShoppingList' | 'shoppingListTotalCount'}_${number}`

export type StoredKey = keyof typeof keepers | Numbered

export const keysOf = (...whose: Keeper[]) =>
  (Object.keys(keepers) as (keyof typeof keepers)[]).filter((key) => whose.includes(keepers[key]))
