/*
 * Picks the route to start on: consent goes before the guide, the guide before the advertisement,
 * and undefined means none applies.
 */
import {findAdvertisement} from '@/services/advertisement'
import {getFirstSteps} from '@/services/consent'

export async function initialRouteName() {
  const {needsConsent, needsGuide, knowsVersion} = await getFirstSteps()
  if (needsConsent) return 'Privacy'
  if (needsGuide) return 'Guide'
  return knowsVersion && (await findAdvertisement()) ? 'Advertisement' : undefined
}
