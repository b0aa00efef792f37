const ends = /<br\s*\/?>|<\/(p|div|li|h\d)>/gi

/** What markup says, without its shape: its lines alone stay apart. Nothing in it runs. */
export const textOf = (markup?: string | null) =>
  new DOMParser().parseFromString((markup ?? '').replace(ends, '$&\n'), 'text/html').body.textContent.trimEnd()
