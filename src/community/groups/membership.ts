import { ref } from 'vue'
import { openPage } from '@/phone/pages'
import { communityPages } from '../pages'
import { forCommunityMember } from '../for-member'
import type { Group } from './service'

/** Incremented when the member joins or leaves a group, to reload the lists of groups. */
export const membershipChanges = ref(0)

export const openGroup = ({ circles_id }: Pick<Group, 'circles_id'>) =>
  forCommunityMember(() => openPage(communityPages.groupHome, { circles_id }))
