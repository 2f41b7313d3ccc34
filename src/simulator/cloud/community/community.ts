/*
 * Fills the stored data with made-up members and their works, once for each community. Likes,
 * downloads and ages are computed from the position of a work, so they follow the same pattern
 * each time. The whole data is loaded, extended and saved, so this has to finish before a cloud
 * server loads the same storage: the server would later write its older copy over it.
 */
import { createHash } from 'node:crypto'
import { gatedCompanies } from '@/device/catalog/edition'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { type CloudItem, loadCloudData } from '../cloud-data'
import type { SimulatedFlash } from '../../devices/simulated-device'
import { madeUpWorks } from './works'

const users = [
  'Ada',
  'Bruno',
  '小雨',
  'Chen',
  'Dana',
  'Emil',
  '阿北',
  'Frida',
  'Gustav',
  'The keyboard collector from the north',
]

/** Works are made for the kinds of keyboards and screens that `npm start` has. */
const keyboards = ['kv5088_qj001_qv645_1m_8k', 'kv5088_qj026_qv305_3m_8k']
const screens: [number, number][] = [
  [220, 128],
  [128, 128],
  [160, 80],
]

const DAY = 24 * 60 * 60

/** Lets the community of an edition begin with works of made-up users. Nobody knows their passwords. */
export async function foundCommunity(storage: SimulatedFlash, edition: string, isDesktop: boolean): Promise<void> {
  const data = loadCloudData(storage)
  // The web editions share one server, where each marks its own.
  const isShared = !isDesktop && !gatedCompanies.includes(edition)
  // A shared edition "abc" gets the company "zyt-web" and kinds such as "GIF:abc"; any other
  // edition is its own company and needs no mark.
  const [company, mark] = isShared ? ['zyt-web', `:${edition}`] : [edition, '']
  if (data.communities?.includes(company + mark)) return
  const members = users.map(name => {
    const id = ++data.lastId
    data.accounts.push({ id, name, gender: 'male', email: `${id}@made-up.example`, company, secret: '', salt: '' })
    return id
  })
  // Both names must be in the catalog; a missing one throws here, before anything is saved.
  const ids = keyboards.map(name => fullDeviceCatalog.find(entry => entry.name === name)!.id)
  // Ages grow faster than the distance from the end: the last work is 72 minutes old, the fourth
  // from the end 8 times that.
  const now = Math.floor(Date.now() / 1000)
  const works = await madeUpWorks(ids, screens)
  const items = works.map(({ kind, payload, ...work }, i): CloudItem => {
    // Work 0 is liked by nine of the ten members, work 8 by one.
    const likes = members.filter((_, member) => (i * 7 + member * 3) % 11 > i % 9)
    // One member in ten dislikes each work. Dislikes are written after the likes below, so they
    // win where a member has both.
    const dislikes = members.filter((_, member) => (i + member) % 10 === 0)
    return {
      ...work,
      id: ++data.lastId,
      userId: members[i % members.length],
      md5: createHash('md5').update(payload).digest('hex'),
      screen_type: kind + mark,
      company,
      createdAt: now - Math.floor((works.length - i) ** 1.5 * (DAY / 20)),
      downloads: (i * 37) % 211,
      scores: Object.fromEntries([...likes.map(id => [id, 1]), ...dislikes.map(id => [id, -1])]),
      reports: [],
      payload: Buffer.from(payload).toString('base64'),
    }
  })
  data.items.push(...items)
  data.communities = [...(data.communities ?? []), company + mark]
  storage.save(JSON.stringify(data))
}
