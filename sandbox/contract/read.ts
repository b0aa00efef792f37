/** The fields read of a record. Undefined means the whole value, and "*" any name. */
export interface Shape {
  [name: string]: Shape | undefined
}

export interface ValidRequest {
  method: 'GET' | 'POST'
  body: 'form' | 'json' | 'files'
  /** Sent with the header of the mini program. */
  small: boolean
  fields: { name: string; optional: boolean; never: boolean; values?: string[] }[]
}

export interface Command {
  requests: ValidRequest[]
  read?: Shape
}

const readShape = (words: string[]) => {
  const shape: Shape = {}
  for (let word = words.shift(); word && word !== '}'; word = words.shift()) {
    const inner = words[0] === '{' && words.shift()
    shape[word] = inner ? readShape(words) : undefined
  }
  return shape
}

const readField = (word: string): ValidRequest['fields'][number] => {
  const [, name = '', mark, values] = /^([^?!=]+)([?!]?)(?:=(.*))?$/.exec(word)!
  return { name: withoutIndexes(name), optional: mark === '?', never: mark === '!', values: values?.split('|') }
}

/** "players[0][name]" becomes "players[][name]", as the rows of a list have the same fields. */
export const withoutIndexes = (name: string) => name.replace(/\[\d+\]/g, '[]')

const readValidRequest = (words: string[]): ValidRequest => {
  const has = (mark: string) => words.includes(mark)
  return {
    method: has('GET') ? 'GET' : 'POST',
    body: has('JSON') ? 'json' : has('FILES') ? 'files' : 'form',
    small: has('SMALL'),
    fields: words.filter(word => !['GET', 'JSON', 'FILES', 'SMALL'].includes(word)).map(readField),
  }
}

export const readCommand = (text: string): Command => {
  const [, ...lines] = text.split(/\n {2}(?! )/)
  const parts = lines.map(line => line.trim().split(/\s+/))
  const read = parts.find(([kind]) => kind === 'read')
  return {
    requests: parts.filter(([kind]) => kind === 'sent').map(([, ...words]) => readValidRequest(words)),
    read: read && readShape(read.slice(1)),
  }
}
