/*
 * Draws a page with the way from one place to another, both taken from the query. The distance is
 * an estimate from the straight line, and the times follow from it. The map is a fixed drawing
 * that looks the same for every route, except that the line and the starting point appear only
 * when the start is known.
 */
import type {Context} from 'hono'
import {html} from 'hono/html'
import {kilometresBetween} from '../trade/delivery'

/**
 * The keys are the labels on the page, in this order.
 */
const KM_AN_HOUR = {步行: 4.5, 骑行: 13, 驾车: 28}
/** The way through the streets is longer than the straight line. */
const DETOUR = 1.3

/** Reads "longitude,latitude,name". The coordinates are empty if the app doesn't know where the phone is. */
function placeOf(text = '') {
  // The rest goes to the name, so a name may contain commas: "121.5,31.2,A,B" gives the name
  // "A,B".
  const [lon, lat, ...name] = text.split(',')
  // Empty text becomes 0 and other words become NaN, and both leave the position undefined.
  return {name: name.join(','), position: Number(lon) && Number(lat) ? {lon: Number(lon), lat: Number(lat)} : undefined}
}

export function navigationPage(c: Context) {
  const [from, to] = [placeOf(c.req.query('from')), placeOf(c.req.query('to'))]
  // The destination needs coordinates, but the start may lack them.
  if (!to.position) return c.text('没有找到目的地', 404)
  const km = from.position && kilometresBetween(from.position, to.position) * DETOUR
  // For 3 km in a straight line, the way is 3.9 km, which takes 52 minutes on foot, 18 by bicycle
  // and 8 by car. Very short ways still take one minute. The 0 only stands in when the start is
  // unknown, and then the list isn't shown.
  const ways = Object.entries(KM_AN_HOUR).map(
    ([way, speed]) => html`<li>${way}<b>${Math.max(1, Math.round(((km ?? 0) / speed) * 60))} 分钟</b></li>`,
  )
  // The template compares with undefined because a distance of 0 is a known one and must still
  // show its route.
  return c.html(
    html`<!doctype html>
      <html lang="zh-CN">
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>路线规划</title>
        <style>
          body {
            max-width: 480px;
            margin: 0 auto;
            font:
              15px/1.5 system-ui,
              sans-serif;
            color: #222;
          }
          svg {
            display: block;
            background: #eef1ec;
          }
          main {
            padding: 4px 16px;
          }
          small,
          li {
            color: #6e6e6e;
          }
          small {
            margin-right: 12px;
          }
          ul {
            display: flex;
            gap: 8px;
            padding: 0;
          }
          li {
            flex: 1;
            padding: 10px 0;
            border-radius: 8px;
            background: #f7f7f7;
            list-style: none;
            text-align: center;
          }
          b {
            display: block;
            color: #222;
          }
        </style>
        <svg viewBox="0 0 375 300" role="img" aria-label="示意地图">
          <path d="M200 20h86v66h-86zM14 112h56v76H14z" fill="#cfe8c8" />
          <path d="M375 190c-60 20-70 70-130 110h130z" fill="#c5e1f5" />
          <path d="M0 100h375M0 200h320M84 0v300M186 0v300M300 0v230" stroke="#fff" stroke-width="14" />
          ${
            km !== undefined &&
            html`<path
                d="M84 250v-50h102V100h114V70"
                fill="none"
                stroke="#31b7aa"
                stroke-width="7"
                stroke-linejoin="round"
              />
              <circle cx="84" cy="250" r="9" fill="#4c8de0" stroke="#fff" stroke-width="3" />`
          }
          <path d="M300 74c-26-30-14-46 0-46s26 16 0 46z" fill="#e72420" />
          <circle cx="300" cy="44" r="5" fill="#fff" />
          <text x="10" y="290" font-size="11" fill="#6e6e6e">示意地图</text>
        </svg>
        <main>
          <p><small>起点</small>${from.position ? from.name || '我的位置' : '未获取到您的位置'}</p>
          <p><small>终点</small>${to.name}</p>
          ${
            km !== undefined &&
            html`<p><small>全程</small>约 ${km.toFixed(1)} 公里</p>
              <ul>
                ${ways}
              </ul>`
          }
        </main>
      </html>`,
  )
}
