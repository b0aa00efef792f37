import { ref } from 'vue'

/** Counts how often the phone was back online. Failed pictures are loaded again each time. */
export const networkReturns = ref(0)

const isLost = ({ complete, naturalWidth }: HTMLImageElement) => complete && !naturalWidth

addEventListener('online', () => {
  networkReturns.value++
  for (const picture of document.querySelectorAll('img'))
    if (isLost(picture)) picture.src = picture.getAttribute('src') ?? ''
})
