import { $t } from '@/locales'
import type { Hole, OfficialPictures } from '../service'

/** Pictures, or the covers of videos, under one title. */
export interface AlbumBlock {
  name: string
  title: string
  count?: number
  pictures: string[]
  /** The videos behind the covers. */
  videos?: string[]
}

/** The videos, then the pictures by label, or those without a label if there are no others. */
export const officialBlocks = ({ video_list, labels, image_list }: OfficialPictures): AlbumBlock[] => {
  const videos = {
    name: 'select1',
    title: $t('ALBUM_TEXT4'),
    count: video_list.length,
    pictures: video_list.map(video => video.image_url),
    videos: video_list.map(video => video.video_url),
  }
  const labelled = labels.map(({ label_id, label_name, nums, image_list: pictures }) => ({
    name: `photo${label_id}`,
    title: label_name,
    count: Number(nums) || pictures.length,
    pictures,
  }))
  const others = {
    name: 'orther1',
    title: $t('ALBUM_TEXT5'),
    count: image_list.length,
    pictures: image_list.map(({ images_url }) => images_url),
  }
  return [videos, ...(labelled.length ? labelled : [others])].filter(({ pictures }) => pictures.length)
}

export const holeBlocks = ({
  ball_path_thumbnail,
  ball_path_video,
  design_image_list,
  real_image_list,
}: Hole): AlbumBlock[] =>
  [
    {
      name: 'video',
      title: $t('ALBUM_TEXT4'),
      pictures: ball_path_thumbnail ? [ball_path_thumbnail] : [],
      videos: [ball_path_video],
    },
    { name: 'design', title: $t('ALBUM_TEXT6'), pictures: design_image_list },
    { name: 'real', title: $t('ALBUM_TEXT7'), pictures: real_image_list },
  ].filter(({ pictures }) => pictures.length)
