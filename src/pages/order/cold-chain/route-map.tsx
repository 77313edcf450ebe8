/*
 * Draws the map in a web view whose address is built from the receipt, and calls the geocoder next
 * to it.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {getGeoCoder} from '@/api/trade/cold-chain'
import type {ColdChainReceipt} from '@/api/trade/cold-chain'
import {AppWebView} from '@/components/web/app-web-view'
import {useEnv} from '@/services/environment'
import {routeMapAddress} from './route-map-address'
import {styles} from './style'

/** Another site draws the route and its temperatures. It gets them in its address. */
export function RouteMap({receipt}: {receipt: ColdChainReceipt}) {
  const {sites} = useEnv()
  // The time is taken once, when the map is mounted. Taken at each render, it would change the
  // address every time.
  const [openedAt] = useState(Date.now)

  useEffect(() => {
    // A failure is ignored, so the map does not depend on this call.
    getGeoCoder(sites.geocoder).catch(() => {})
  }, [sites, receipt])

  return (
    <View style={styles.map}>
      <AppWebView isPartner source={{uri: routeMapAddress(sites.routeMap, receipt, openedAt)}} />
    </View>
  )
}
