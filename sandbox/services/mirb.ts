import {Bare, fail, type Call, type Service} from '../service'
import {keepUpload} from '../uploads'

/** The one answer without an envelope: addresses in the order of the files, under names that mean nothing. */
function storeFiles({body}: Call<{file?: File | string | (File | string)[]}>) {
  const files = [body.file ?? []].flat().filter((file) => typeof file !== 'string')
  if (!files.length) fail('file.empty', '请选择要上传的文件')
  return new Bare(Object.fromEntries(files.map((file, index) => [`file${index}`, keepUpload(file)])))
}

export const mirb: Service = {
  'GET /api/mirb/app/config': ({data}) => data.appConfig,
  'POST /api/mirb/files/upload': storeFiles,
}
