/** What markup says, without its shape. Nothing in it runs. */
export const textOf = (markup?: string | null) =>
  new DOMParser().parseFromString(markup ?? '', 'text/html').body.textContent
