/*
 * Lists the titles of the stored works, or an empty list while `allPicsInDb` is not there.
 */
import { useStoreReference } from '@/kit/render-hooks'

/** The saved light effects. */
export function MyLightWorks() {
  const works = useStoreReference(store => store.allPicsInDb)
  return (
    <ul>
      {works?.map(({ id, title }) => (
        <li key={id}>{title}</li>
      ))}
    </ul>
  )
}
