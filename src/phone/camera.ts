import { nativePlatform } from './native'
import { chooseFrom } from './notices'
import { simulated } from './simulated'

/** A picture or video that the person took or chose: `file` can be uploaded, `url` shows it. */
export interface Picked {
  file: File
  url: string
}

/** What the two rows of the choice say. */
export interface Sources {
  album: string
  camera: string
}

interface Wanted {
  type: 'image/*' | 'video/*'
  upTo: number
}

/**
 * The web view asks the phone's own camera and album, which therefore need no permission on Android; on iOS the system
 * asks. A place in the page keeps the field alive until it has its answer.
 */
const askSystem = ({ type, upTo }: Wanted, camera: boolean) =>
  new Promise<File[]>(resolve => {
    const field = document.createElement('input')
    const answer = () => {
      field.remove()
      resolve([...(field.files ?? [])])
    }
    Object.assign(field, {
      type: 'file',
      accept: type,
      multiple: upTo > 1 && !camera,
      hidden: true,
      onchange: answer,
      oncancel: answer,
    })
    if (camera) field.capture = 'environment'
    document.body.append(field)
    field.click()
  })

/** iOS offers the album and the camera by itself. */
const ask = async (wanted: Wanted, { album, camera }: Sources) => {
  if (nativePlatform === 'ios') return askSystem(wanted, false)
  const chosen = await chooseFrom([album, camera])
  return chosen < 0 ? [] : askSystem(wanted, chosen === 1)
}

const pick = async (wanted: Wanted, sources: Sources): Promise<Picked[]> => {
  const files = simulated.files ?? (await ask(wanted, sources))
  return files.slice(0, wanted.upTo).map(file => ({ file, url: URL.createObjectURL(file) }))
}

/** Nothing in the list when the person thinks better of it. */
export const pickPictures = (upTo: number, sources: Sources) => pick({ type: 'image/*', upTo }, sources)
export const pickVideo = async (sources: Sources) => (await pick({ type: 'video/*', upTo: 1 }, sources))[0]
