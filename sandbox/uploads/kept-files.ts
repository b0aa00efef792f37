/** What people upload, in memory until the sandbox ends. */
const files = new Map<string, File>()
const resources: { url: string; video: boolean }[] = []

export const store = '/sandbox/store'

/** Gives the identifier by which later commands name the file, and the address that shows it. */
export const keepFile = (file: File, origin: string, name = `files/${files.size + 1}-${file.name}`) => {
  files.set(name, file)
  const url = `${origin}${store}/${encodeURI(name)}`
  return { id: resources.push({ url, video: file.type.startsWith('video/') }), url }
}

export const keptFile = (name: string) => files.get(name)

/** The picture or video that an identifier names. */
export const resource = (id: string | number) => resources[Number(id) - 1]
