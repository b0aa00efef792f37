import { nativePlatform } from './native'
import { chooseFrom } from './notices'
import { simulated } from './simulated'

/** A photo or video that the user took or chose. `url` is for showing it. */
export interface Picked {
  file: File
  url: string
}

/** Labels of the two options. */
interface Sources {
  album: string
  camera: string
}

interface Wanted {
  type: 'image/*' | 'video/*'
  upTo: number
}

/**
 * Opens the system's camera or album by a file input, so Android needs no permission and iOS asks for it by itself. The
 * input stays in the document until the user has chosen, or it might be garbage-collected.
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

/** iOS shows its own choice of album and camera. */
const ask = async (wanted: Wanted, { album, camera }: Sources) => {
  if (nativePlatform === 'ios') return askSystem(wanted, false)
  const chosen = await chooseFrom([album, camera])
  return chosen < 0 ? [] : askSystem(wanted, chosen === 1)
}

const pick = async (wanted: Wanted, sources: Sources): Promise<Picked[]> => {
  const files = simulated.files ?? (await ask(wanted, sources))
  return files.slice(0, wanted.upTo).map(file => ({ file, url: URL.createObjectURL(file) }))
}

/** Empty if the user cancels. */
export const pickPictures = (upTo: number, sources: Sources) => pick({ type: 'image/*', upTo }, sources)
export const pickVideo = async (sources: Sources) => (await pick({ type: 'video/*', upTo: 1 }, sources))[0]
