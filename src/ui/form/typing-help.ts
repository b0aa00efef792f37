/** Keeps phones from correcting names, addresses and codes like words. Fields for free text have no `autocomplete`. */
export const typingHelp = (autocomplete: unknown) =>
  autocomplete ? { autocorrect: 'off', autocapitalize: /name$/.test(String(autocomplete)) ? 'words' : undefined } : {}
