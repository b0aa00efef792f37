const lineEnds = /<br\s*\/?>|<\/(p|div|li|h\d)>/gi

/** The text of markup, with its line breaks. Scripts in it do not run. */
export const textOf = (markup?: string | null) =>
  new DOMParser().parseFromString((markup ?? '').replace(lineEnds, '$&\n'), 'text/html').body.textContent.trimEnd()
