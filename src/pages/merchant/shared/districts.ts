import type {DistrictEntry} from '@/utils/address'
import {readJson} from '@/utils/json'

/** From the province down. None, if the text says nothing. */
export const readDistricts = (address: string | null | undefined) => readJson<Partial<DistrictEntry>[]>(address, [])
