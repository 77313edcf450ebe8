/*
 * Paints one map tile from the bottom up, so the order of the calls decides what covers what:
 * large parks hide the small streets beneath them, and the words come last. All layers share one
 * `View`, made for the town found at the tile's middle.
 */
import {drawBlocks, drawLargeParks, drawRiver} from './land'
import {townAt} from './plan'
import {drawStreets} from './streets'
import {viewOf} from './view'
import type {Tile} from './view'
import {drawWords} from './words'

export function drawTile(context: CanvasRenderingContext2D, tile: Tile) {
  const town = townAt((tile.north + tile.south) / 2, (tile.east + tile.west) / 2)
  const view = viewOf(context, tile, town)
  context.fillStyle = '#F3F1EB'
  context.fillRect(0, 0, tile.size, tile.size)
  drawBlocks(view)
  drawStreets(view, 'street')
  drawLargeParks(view)
  drawRiver(view) // The larger roads are drawn over the river, as bridges.
  drawStreets(view, 'road')
  drawStreets(view, 'expressway')
  drawWords(view)
}
