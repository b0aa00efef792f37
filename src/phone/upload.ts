import { defaultTimeout, readBody, type HttpAnswer } from './http'
import { isNative } from './native'
import { stripMetadata } from './metadata/strip-metadata'
import { requireNetwork } from './simulated'

export interface Upload {
  url: string
  /** Sent in this order, before the file. */
  fields: Record<string, string>
  file: File
  /** The form field's name for the file. */
  part?: string
  /** Milliseconds without progress until it fails; defaults to a minute. */
  timeout?: number
  /** Called with the sent part, from 0 to 1. */
  progress?: (part: number) => void
}

type Form = Required<Omit<Upload, 'progress'>> & Pick<Upload, 'progress'>

const sendFromWebView = ({ url, fields, file, part, timeout, progress }: Form) =>
  new Promise<HttpAnswer>((resolve, reject) => {
    requireNetwork()
    const form = new FormData()
    for (const [name, value] of Object.entries(fields)) form.append(name, value)
    form.append(part, file)

    const request = new XMLHttpRequest()
    let limit: ReturnType<typeof setTimeout>
    const restartTimeout = () => {
      clearTimeout(limit)
      limit = setTimeout(() => request.abort(), timeout)
    }
    request.upload.onprogress = ({ loaded, total }) => {
      restartTimeout()
      progress?.(loaded / total)
    }
    request.onload = () => resolve({ statusCode: request.status, data: readBody(request.responseText), header: {} })
    request.onerror = request.onabort = () => reject(new Error(`No answer from ${url}`))
    request.onloadend = () => clearTimeout(limit)
    request.open('POST', url)
    request.send(form)
    restartTimeout()
  })

const readBase64 = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '')
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })

const sendFromPhone = async ({ url, fields, file, part, timeout }: Form): Promise<HttpAnswer> => {
  const { CapacitorHttp } = await import('@capacitor/core')
  const { status, data, headers } = await CapacitorHttp.request({
    url,
    method: 'POST',
    headers: { 'content-type': 'multipart/form-data' },
    dataType: 'formData',
    data: [
      ...Object.entries(fields).map(([key, value]) => ({ type: 'string', key, value })),
      { type: 'base64File', key: part, value: await readBase64(file), fileName: file.name, contentType: file.type },
    ],
    connectTimeout: timeout,
    readTimeout: timeout,
    responseType: 'text',
  })
  return { statusCode: status, data: typeof data === 'string' ? readBody(data) : data, header: headers }
}

/**
 * In bytes. The native side gets the file as one text, which needs too much memory for a long video. Larger files are
 * sent from the web view, whose origin the receiver must allow.
 */
const maxNativeSize = 24 * 1024 * 1024

/** Sends a form with a file. Resolves to any response, whatever its status; rejects only without one. */
export const upload = async ({ url, part = 'file', timeout = defaultTimeout, ...rest }: Upload) => {
  const file = await stripMetadata(rest.file)
  const form = { ...rest, url: new URL(url, location.href).href, part, timeout, file }
  return isNative && form.file.size <= maxNativeSize ? sendFromPhone(form) : sendFromWebView(form)
}
