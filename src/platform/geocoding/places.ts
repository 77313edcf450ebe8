/*
 * Builds the list of places once, when the module loads, and sorts points by distance. Houses are
 * given as offsets in metres from their place, and `place` turns these into coordinates.
 * `nearestFirst` goes the other way, from degrees to metres, with the same two scales.
 */
import type {Poi} from './types'

// In the browser China consists of these six places. Their streets are real, the names on the houses are invented.

export const METRES_A_DEGREE = 111_320

/**
 * Metres in one degree of longitude, which shrinks away from the equator. At latitude 31.195861
 * the cosine is about 0.855, so a degree is about 95.2 km instead of 111.3 km.
 */
export const lengthOfDegree = (latitude: number) => METRES_A_DEGREE * Math.cos((latitude * Math.PI) / 180)

/**
 * Offsets are signed: negative values lie south or west of the place.
 */
type House = [name: string, address: string, metresNorth: number, metresEast: number]

function place<Spot extends {latitude: number; longitude: number; adCode: string}>(spot: Spot, houses: House[]) {
  // For example, 180 north and 90 east of the first place add about 0.001617 to the latitude and
  // 0.000945 to the longitude. The id contains the index, so another order of the houses changes
  // their ids.
  const pois = houses.map(([name, address, north, east], index): Poi => ({
    id: `${spot.adCode}-${index}`,
    uid: '',
    name,
    address,
    latitude: spot.latitude + north / METRES_A_DEGREE,
    longitude: spot.longitude + east / lengthOfDegree(spot.latitude),
    adcode: spot.adCode,
  }))
  return {...spot, country: '中国', pois}
}

/**
 * Each `adCode` occurs once, which keeps the ids of the houses unique. Two places share the city
 * 上海市, so a search by city has to look through both.
 */
export const places = [
  place(
    {
      latitude: 31.195861,
      longitude: 121.479216,
      province: '上海市',
      city: '上海市',
      cityCode: '021',
      district: '黄浦区',
      adCode: '310101',
      townCode: '310101020000',
      street: '瞿溪路',
      number: '1077号',
    },
    [
      ['梧桐里小区', '瞿溪路1077弄', 0, 0],
      ['云和大厦', '局门路436号', 180, 90],
      ['南塘公寓', '蒙自路169弄', 260, -310],
      ['清风公园', '龙华东路800号', -420, 60],
      ['安澜中心', '打浦路88号', 120, -640],
      ['和晏广场', '徐家汇路618号', 790, -150],
    ],
  ),
  place(
    {
      latitude: 31.228612,
      longitude: 121.522514,
      province: '上海市',
      city: '上海市',
      cityCode: '021',
      district: '浦东新区',
      adCode: '310115',
      townCode: '310115005000',
      street: '浦电路',
      number: '57号',
    },
    [
      ['望潮大厦', '浦电路57号', 0, 0],
      ['东岸花园', '东方路877弄', -210, 150],
      ['星河里小区', '潍坊路130弄', 340, -80],
      ['听涛商务楼', '世纪大道1196号', 460, 390],
    ],
  ),
  place(
    {
      latitude: 39.996312,
      longitude: 116.480631,
      province: '北京市',
      city: '北京市',
      cityCode: '010',
      district: '朝阳区',
      adCode: '110105',
      townCode: '110105026000',
      street: '阜通东大街',
      number: '6号',
    },
    [
      ['银杏大厦', '阜通东大街6号', 0, 0],
      ['槐荫小区', '望京西园四区', 380, -240],
      ['晴川公寓', '广顺北大街33号', 520, -410],
      ['松月公园', '望京街10号', -290, 130],
    ],
  ),
  place(
    {
      latitude: 23.119286,
      longitude: 113.329314,
      province: '广东省',
      city: '广州市',
      cityCode: '020',
      district: '天河区',
      adCode: '440106',
      townCode: '440106013000',
      street: '华夏路',
      number: '28号',
    },
    [
      ['木棉大厦', '华夏路28号', 0, 0],
      ['珠水花园', '花城大道66号', -170, 220],
      ['榕树里小区', '冼村路11号', 240, 310],
      ['云帆中心', '金穗路62号', 410, -90],
    ],
  ),
  place(
    {
      latitude: 30.286634,
      longitude: 120.123057,
      province: '浙江省',
      city: '杭州市',
      cityCode: '0571',
      district: '西湖区',
      adCode: '330106',
      townCode: '330106004000',
      street: '文三路',
      number: '398号',
    },
    [
      ['听荷大厦', '文三路398号', 0, 0],
      ['翠竹苑', '学院路77号', 260, 180],
      ['桂雨公寓', '文一路115号', 690, -120],
      ['石桥书院', '古翠路80号', -130, -350],
    ],
  ),
  place(
    {
      latitude: 30.549018,
      longitude: 114.345026,
      province: '湖北省',
      city: '武汉市',
      cityCode: '027',
      district: '武昌区',
      adCode: '420106',
      townCode: '420106011000',
      street: '洪山路',
      number: '64号',
    },
    [
      ['江晴大厦', '洪山路64号', 0, 0],
      ['楚荷花园', '东湖路155号', 310, 420],
      ['樱园小区', '八一路9号', -380, -60],
      ['长林中心', '中北路166号', 640, -270],
    ],
  ),
]

export type Place = (typeof places)[number]

/**
 * Works on a flat plane, which is precise enough within a city. The scale for longitude is taken
 * at the given latitude, not at each spot's.
 */
export function nearestFirst<Spot extends {latitude: number; longitude: number}>(
  spots: Spot[],
  latitude: number,
  longitude: number,
) {
  const distance = (spot: Spot) =>
    Math.hypot((spot.latitude - latitude) * METRES_A_DEGREE, (spot.longitude - longitude) * lengthOfDegree(latitude))
  // `toSorted` returns a copy. Sorting in place would reorder the `pois` that all callers share.
  return spots.toSorted((a, b) => distance(a) - distance(b))
}
