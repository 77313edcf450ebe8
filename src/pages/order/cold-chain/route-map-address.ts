import type {ColdChainReceipt} from '@/api/trade/cold-chain'

/** These end a value or change it. The site takes all others as they are. */
const escape = (value: string) => value.replace(/[%&#+]/g, (sign) => encodeURIComponent(sign))

export function routeMapAddress(site: string, receipt: ColdChainReceipt, now: number) {
  const {track, startAddressShort, endAddressShort, endAddress, startAddress} = receipt
  const samples = (track ?? []).map(({temp, createdAt}) => ({temp, createdAt}))
  const values = {
    track: JSON.stringify(samples),
    startAddressShort,
    endAddressShort,
    endAddress,
    startAddress,
    time: now,
  }
  const query = Object.entries(values).map(([key, value]) => `${key}=${escape(String(value ?? ''))}`)
  return `${site}/mapEchat?${query.join('&')}`
}
