const steps: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }

/** Arrow keys lead from one tab or choice to the next. They choose nothing: many choices go on to the next page at once. */
export const followArrows = (host: HTMLElement) => {
  host.addEventListener('keydown', event => {
    const step = steps[event.key]
    const part = (event.target as Element).closest('[role=radio], [role=tab]')
    const group = part?.closest('[role=radiogroup], [role=tablist]')
    if (!step || !group) return
    event.preventDefault()
    const parts = [...group.querySelectorAll<HTMLElement>(`[role=${part!.role}]:not(:disabled)`)]
    parts.at((parts.indexOf(part as HTMLElement) + step) % parts.length)!.focus()
  })
}
