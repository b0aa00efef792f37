/** Uploaded files, kept in memory. */
const files = new Map<string, File>()
const resources: { url: string; video: boolean }[] = []

export const store = '/sandbox/store'

/** Returns the ID that later commands use for the file, and its URL. */
export const keepFile = (file: File, origin: string, name = `files/${files.size + 1}-${file.name}`) => {
  files.set(name, file)
  const url = `${origin}${store}/${encodeURI(name)}`
  return { id: resources.push({ url, video: file.type.startsWith('video/') }), url }
}

export const keptFile = (name: string) => files.get(name)

/** The picture or video with this ID. */
export const resource = (id: string | number) => resources[Number(id) - 1]
