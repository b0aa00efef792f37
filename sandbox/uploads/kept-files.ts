/** What people upload, in memory until the sandbox ends. */
const files = new Map<string, File>()
const addresses: string[] = []

export const store = '/sandbox/store'

/** Gives the identifier by which later commands name the file, and the address that shows it. */
export const keepFile = (file: File, origin: string, name = `files/${files.size + 1}-${file.name}`) => {
  files.set(name, file)
  const url = `${origin}${store}/${encodeURI(name)}`
  return { id: addresses.push(url), url }
}

export const keptFile = (name: string) => files.get(name)

/** Where the picture or video of an identifier is shown from. */
export const resourceAddress = (id: string | number) => addresses[Number(id) - 1]
