import { ref } from 'vue'

export const discoverStale = ref(0)
/** For whoever has changed what everybody posts, in a group for example: the community tab asks for it anew. */
export const renewDiscover = () => {
  discoverStale.value++
}
