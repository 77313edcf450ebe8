/*
 * Shows the route of a delivery with the temperatures measured on the way, all of it taken from
 * the query. The track arrives as JSON text, is read into samples and drawn as a line chart, or
 * replaced by a short note if there are none. The map above it is a fixed drawing.
 */
import type {Context} from 'hono'
import {html} from 'hono/html'
import {phonePage} from './page'

/**
 * These are units of the chart's own view box, which the styles stretch to the width of the page.
 */
const WIDTH = 335
const HEIGHT = 170
/** The chart's range in degrees. The goods must stay between `low` and `high`. */
const SCALE = {bottom: 1, low: 2, high: 8, top: 9}

/**
 * The y axis of an SVG points down, so warmer means smaller: 9 gives 0, 8 gives 21.25, 2 gives
 * 148.75 and 1 gives 170. Temperatures beyond the scale fall outside this range.
 */
const heightOf = (temp: number) => HEIGHT - ((temp - SCALE.bottom) / (SCALE.top - SCALE.bottom)) * HEIGHT

function readTrack(text = '[]') {
  try {
    const track: {temp?: unknown; createdAt?: unknown}[] = JSON.parse(text)
    // Cuts hours and minutes out of an ISO time: "2024-03-05T08:30:00" gives "08:30". A missing
    // time gives empty text.
    return track.map(({temp, createdAt}) => ({temp: Number(temp), time: String(createdAt ?? '').slice(11, 16)}))
  } catch {
    // Also reached when the JSON is valid but no array, since `map` then throws inside the `try`.
    return []
  }
}

function chart(track: ReturnType<typeof readTrack>) {
  // Samples are spaced evenly by their place in the list, not by their time: three of them stand
  // at 0, 168 and 335. The `Math.max` keeps a single sample from dividing 0 by 0.
  const points = track.map(({temp}, place) => [
    Math.round((place / Math.max(1, track.length - 1)) * WIDTH),
    Math.round(heightOf(temp)),
  ])
  // The view box leaves 2 units around the chart for the line and dots at its edge, and 18 more
  // below for the first and last time. Joining the points turns each pair into "x,y", as a
  // polyline expects.
  return html`<svg viewBox="-2 -2 ${WIDTH + 4} ${HEIGHT + 22}" role="img" aria-label="温度记录">
    <rect
      y="${heightOf(SCALE.high)}"
      width="${WIDTH}"
      height="${heightOf(SCALE.low) - heightOf(SCALE.high)}"
      fill="#e0f3f1"
    />
    <text x="4" y="${heightOf(SCALE.high) + 14}" class="note">8℃</text>
    <text x="4" y="${heightOf(SCALE.low) - 5}" class="note">2℃</text>
    <polyline points="${points.join(' ')}" fill="none" stroke="#17897e" stroke-width="2.5" />
    ${points.map(([x, y]) => html`<circle cx="${x}" cy="${y}" r="3" fill="#17897e" />`)}
    <text y="${HEIGHT + 16}" class="note">${track.at(0)?.time}</text>
    <text x="${WIDTH}" y="${HEIGHT + 16}" text-anchor="end" class="note">${track.at(-1)?.time}</text>
  </svg>`
}

/**
 * The colours passed in match the two circles on the map, so the dots serve as its legend.
 */
const place = (colour: string, name = '', address = '') =>
  html`<p><i style="background: ${colour}"></i><b>${name}</b><small>${address}</small></p>`

export function routeMapPage(c: Context) {
  const {track, startAddressShort, startAddress, endAddressShort, endAddress} = c.req.query()
  const samples = readTrack(track)
  return c.html(
    phonePage(
      '配送轨迹',
      html`<style>
          body {
            padding: 0;
            font-size: 14px;
            background: #fff;
          }
          svg {
            display: block;
            width: 100%;
          }
          main {
            padding: 16px 20px;
          }
          h2 {
            margin: 20px 0 10px;
            font-size: 15px;
          }
          p {
            position: relative;
            margin: 0 0 12px;
            padding-left: 20px;
          }
          i {
            position: absolute;
            top: 7px;
            left: 0;
            width: 10px;
            height: 10px;
            border-radius: 5px;
          }
          b,
          small {
            display: block;
          }
          small,
          .note {
            color: #6e6e6e;
            font-size: 12px;
            fill: #6e6e6e;
          }
        </style>
        <svg viewBox="0 0 375 300" role="img" aria-label="示意地图" style="background: #eef1ec">
          <path d="M30 16h86v66H30zM240 130h96v60h-96z" fill="#cfe8c8" />
          <path d="M0 220c60 10 90 40 120 80H0z" fill="#c5e1f5" />
          <path d="M0 100h375M0 210h375M140 0v300M220 0v300M350 0v300" stroke="#fff" stroke-width="14" />
          <path
            d="M60 100h80v110h80V40"
            fill="none"
            stroke="#31b7aa"
            stroke-width="7"
            stroke-linejoin="round"
            stroke-linecap="round"
          />
          <circle cx="60" cy="100" r="9" fill="#4c8de0" stroke="#fff" stroke-width="3" />
          <circle cx="220" cy="40" r="9" fill="#e72420" stroke="#fff" stroke-width="3" />
          <text x="10" y="290" class="note">示意地图</text>
        </svg>
        <main>
          ${place('#4c8de0', startAddressShort, startAddress)} ${place('#e72420', endAddressShort, endAddress)}
          <h2>途中温度</h2>
          ${samples.length ? chart(samples) : html`<small>没有温度记录</small>`}
        </main>`,
    ),
  )
}
