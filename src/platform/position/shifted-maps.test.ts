/*
 * Checks both directions of the conversion with the same pairs: mainland places move, and the
 * others must come back unchanged.
 */
import {gpsToMap, mapToGps} from './shifted-maps'

// Shenzhen's latitude of 22.535 is just north of the Hong Kong box that ends at 22.51, so it must
// still be shifted.
test.each([
  {place: 'Beijing', gps: [39.906217, 116.391276], map: [39.907618, 116.397517]},
  {place: 'Shenzhen, at the border', gps: [22.535, 114.12], map: [22.532308, 114.125097]},
  {place: 'Hong Kong', gps: [22.32, 114.17], map: [22.32, 114.17]},
  {place: 'Taipei', gps: [25.03, 121.56], map: [25.03, 121.56]},
  {place: 'Seoul', gps: [37.56, 126.98], map: [37.56, 126.98]},
  {place: 'Singapore', gps: [1.35, 103.82], map: [1.35, 103.82]},
])('$place at $gps stands at $map on the map', async ({gps, map}) => {
  const at = ([latitude, longitude]: number[]) => ({latitude: latitude!, longitude: longitude!})
  // Five digits allow a difference of 0.000005 degrees, about half a metre.
  const near = ([latitude, longitude]: number[]) => ({
    latitude: expect.closeTo(latitude!, 5),
    longitude: expect.closeTo(longitude!, 5),
  })
  expect(await gpsToMap(at(gps))).toEqual(near(map))
  expect(await mapToGps(at(map))).toEqual(near(gps))
})
