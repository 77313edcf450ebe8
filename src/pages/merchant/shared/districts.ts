import type {DistrictEntry} from '@/utils/address'
import {readJson} from '@/utils/json'

/** The province comes first. The list is empty if the text can't be read. */
export const readDistricts = (address: string | null | undefined) => readJson<Partial<DistrictEntry>[]>(address, [])
