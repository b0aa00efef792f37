/** The page that shows, as it is drawn: the last one that is not on its way out. */
const screen = () => [...document.querySelectorAll('.screen:not([inert])')].at(-1)

export const rectOf = async (selector: string) => screen()?.querySelector(selector)?.getBoundingClientRect()

/** Scrolls the page that shows, at once or in so many milliseconds. */
export const scrollPage = (top: number, duration = 0) => {
  const scroller = screen()?.querySelector('.scroller')
  if (!scroller) return
  const time = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : duration
  const from = scroller.scrollTop
  const begun = performance.now()
  const step = () => {
    const done = time ? Math.min(1, (performance.now() - begun) / time) : 1
    scroller.scrollTop = from + (top - from) * done
    if (done < 1) requestAnimationFrame(step)
  }
  step()
}
