/** Runs in the page from its first moment on, as `bench`: tells when something was drawn, and what kept the page from it. */
const times = { blocked: 0 }

/** The end of the frame that is being made. A plain message or timer would come behind all else that waits by then. */
const frameEnd = () =>
  new Promise(resolve => {
    requestAnimationFrame(() => scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' }))
  })

/** When the first frame was made in which the selector finds something. */
const drawn = selector =>
  new Promise(resolve => {
    const look = () => {
      if (!document.querySelector(selector)) return
      changes.disconnect()
      resolve(frameEnd())
    }
    const changes = new MutationObserver(look)
    changes.observe(document, { subtree: true, childList: true, attributes: true })
    look()
  })

/** Milliseconds from a tap until each of the selectors finds something. */
const tap = async (target, ...selectors) => {
  const from = performance.now()
  const found = Promise.all(selectors.map(drawn))
  document.querySelector(target).click()
  return (await found).map(time => time - from)
}

/** Marks the time in which a tap moves pages, for whoever counts the frames. */
const tapAndFollow = async (target, selector) => {
  await tap(target, selector)
  performance.mark('pages move')
  const moves = [...document.querySelectorAll('.screen')].flatMap(page => page.getAnimations())
  await Promise.all(moves.map(({ finished }) => finished.catch(() => {})))
  performance.mark('pages stand')
}

/** Bytes of scripts that had come by then, as they travelled. */
const scriptsBefore = time => {
  const sizes = performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= time)
    .map(({ name, encodedBodySize }) => [name, encodedBodySize])
  return [...new Map(sizes).values()].reduce((sum, size) => sum + size, 0)
}

new PerformanceObserver(list => {
  for (const { duration } of list.getEntries()) times.blocked += Math.max(0, duration - 50)
}).observe({ type: 'longtask', buffered: true })

window.bench = { times, drawn, scriptsBefore, tap, tapAndFollow }
