import { ref } from 'vue'

export const discoverChanges = ref(0)
/** Reloads the community tab's posts, for example after a post in a group. */
export const refreshDiscover = () => {
  discoverChanges.value++
}
