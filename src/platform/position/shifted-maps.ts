import type {Spot} from '../map-view/types'

// Maps of mainland China show every place some hundred metres away from its GPS position. The stores' positions and the
// map service follow these maps. Only the phone's own position and its geocoder use GPS.

/** The south, west, north and east of places outside of the mainland. gcoord would shift them too. */
const NOT_SHIFTED = [
  [22.13, 113.83, 22.43, 114.45], // Hong Kong
  [22.43, 113.96, 22.51, 114.45],
  [22.1, 113.55, 22.17, 113.62], // Macao
  [22.17, 113.535, 22.214, 113.62],
  [21.5, 119.95, 25.4, 122.5], // Taiwan
  [20, 124.3, 39.7, 138], // Korea and Japan
  [0, 72, 18, 110], // South-East Asia
  [18, 72, 21.1, 107.9],
  [0, 117, 20, 128],
] as const

const isShifted = ({latitude, longitude}: Spot) =>
  !NOT_SHIFTED.some(
    ([south, west, north, east]) => latitude > south && latitude < north && longitude > west && longitude < east,
  )

async function convert({latitude, longitude}: Spot, from: 'WGS84' | 'GCJ02', to: 'WGS84' | 'GCJ02'): Promise<Spot> {
  if (!isShifted({latitude, longitude})) return {latitude, longitude}
  const {default: gcoord} = await import('gcoord')
  const [east, north] = gcoord.transform([longitude, latitude], gcoord[from], gcoord[to])
  return {latitude: north, longitude: east}
}

export const gpsToMap = (spot: Spot) => convert(spot, 'WGS84', 'GCJ02')
export const mapToGps = (spot: Spot) => convert(spot, 'GCJ02', 'WGS84')
