/*
 * Loads a saved work by its id and shows the picture found in it, with a pending state until then.
 */
import { useEffect, useState } from 'react'
import { WorkPicture } from '@/kit/WorkPicture'
import { getString } from '@/languages/strings'
import { lightPictureIn } from '@/store/works/light-payload'
import { getItem, type WorksItem } from '@/store/works-store'

async function pictureOf({ id, screen_type }: WorksItem): Promise<string | undefined> {
  // A work that isn't found gives undefined, not an error.
  const data = (await getItem(id, 'light'))?.data
  return data && lightPictureIn(data, screen_type)
}

/** The picture of a saved light effect, which is unpacked only while it is shown. */
export function LightPicture({ work, onClick }: { work: WorksItem; onClick: () => void }) {
  // 'pending' means still loading, while undefined means loaded without a picture.
  const [src, setSrc] = useState<string | undefined | 'pending'>('pending')
  useEffect(() => {
    void pictureOf(work).then(setSrc)
  }, [work.id])
  const isPending = src === 'pending'
  return (
    <WorkPicture src={isPending ? undefined : src} isPending={isPending} alt={getString('预览')} onClick={onClick} />
  )
}
