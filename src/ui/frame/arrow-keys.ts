const steps: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }

/**
 * Arrow keys move the focus between tabs or options. They only select where the group says so, as many options open the
 * next page at once.
 */
export const followArrows = (host: HTMLElement) => {
  host.addEventListener('keydown', event => {
    const step = steps[event.key]
    const item = (event.target as Element).closest('[role=radio], [role=tab]')
    const group = item?.closest<HTMLElement>('[role=radiogroup], [role=tablist]')
    if (!step || !group) return
    event.preventDefault()
    const items = [...group.querySelectorAll<HTMLElement>(`[role=${item!.role}]:not(:disabled)`)]
    const next = items.at((items.indexOf(item as HTMLElement) + step) % items.length)!
    next.focus()
    if ('arrowsChoose' in group.dataset) next.click()
  })
}
