import { ref } from 'vue'
import { openPage } from '@/phone/pages'
import { communityPages } from '../pages'
import { forCommunityMember } from '../posts/replies'
import type { Group } from './service'

/** Counts what members join and leave: lists of groups that show below ask anew. */
export const membershipChanges = ref(0)

export const openGroup = ({ circles_id }: Pick<Group, 'circles_id'>) =>
  forCommunityMember(() => openPage(communityPages.groupHome, { circles_id }))
