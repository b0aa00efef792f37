import { ref } from 'vue'

/** How often the network has come back. What pictures it kept away is asked for again each time. */
export const networkReturns = ref(0)

const isLost = ({ complete, naturalWidth }: HTMLImageElement) => complete && !naturalWidth

addEventListener('online', () => {
  networkReturns.value++
  for (const picture of document.querySelectorAll('img'))
    if (isLost(picture)) picture.src = picture.getAttribute('src') ?? ''
})
