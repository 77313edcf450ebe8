import type {ColdChainReceipt} from '@/api/trade/cold-chain'

/** Encodes only the signs that would end or change a value in the address. The site accepts all others unencoded. */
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
