/** What is read of a record, by name. Nothing further is said where a value is read whole; "*" stands for every name. */
export interface Shape {
  [name: string]: Shape | undefined
}

/** One way of sending a command. */
export interface Way {
  method: 'GET' | 'POST'
  body: 'form' | 'json' | 'files'
  /** It goes as the small app that shares the hotels' service. */
  small: boolean
  fields: { name: string; optional: boolean; never: boolean; values?: string[] }[]
}

export interface Command {
  /** Its answers need not say whether it succeeded. */
  withoutStatus: boolean
  ways: Way[]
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

const readField = (word: string): Way['fields'][number] => {
  const [, name = '', mark, values] = /^([^?!=]+)([?!]?)(?:=(.*))?$/.exec(word)!
  return { name: withoutPlaces(name), optional: mark === '?', never: mark === '!', values: values?.split('|') }
}

/** Rows of a list are alike. */
export const withoutPlaces = (name: string) => name.replace(/\[\d+\]/g, '[]')

const readWay = (words: string[]): Way => {
  const has = (mark: string) => words.includes(mark)
  return {
    method: has('GET') ? 'GET' : 'POST',
    body: has('JSON') ? 'json' : has('FILES') ? 'files' : 'form',
    small: has('SMALL'),
    fields: words.filter(word => !['GET', 'JSON', 'FILES', 'SMALL'].includes(word)).map(readField),
  }
}

export const readCommand = (text: string): Command => {
  const [head = '', ...lines] = text.split(/\n {2}(?! )/)
  const parts = lines.map(line => line.trim().split(/\s+/))
  const read = parts.find(([kind]) => kind === 'read')
  return {
    withoutStatus: head.endsWith('without status'),
    ways: parts.filter(([kind]) => kind === 'sent').map(([, ...words]) => readWay(words)),
    read: read && readShape(read.slice(1)),
  }
}
