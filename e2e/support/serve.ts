/*
 * Serves the build in `dist/test` and keeps its address, unless `ADDRESS` is set.
 */
import {serveBuild} from '../../scripts/serve'

export default async function () {
  process.env.ADDRESS ??= await serveBuild('dist/test')
}
