import { ref } from 'vue'

/** Counts how often the phone was back online. Failed photos of members are loaded again each time. */
export const networkReturns = ref(0)

/** Marks pictures that failed, for `kit.css`: it hides the browser's icon for them. */
const mark = ({ target, type }: Event) => {
  if (target instanceof HTMLImageElement) target.toggleAttribute('data-lost', type === 'error')
}

/** These events don't bubble, so they are captured. */
export const followPictures = () => {
  document.addEventListener('error', mark, true)
  document.addEventListener('load', mark, true)
  addEventListener('online', () => {
    networkReturns.value++
    for (const picture of document.querySelectorAll<HTMLImageElement>('img[data-lost]'))
      picture.src = picture.getAttribute('src') ?? ''
  })
}
