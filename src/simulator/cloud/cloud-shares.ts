/*
 * Keeps the shared items and answers requests to list, search, like, report, delete and upload
 * them. answer() picks a route by its path; listing routes go through list(), which filters, sorts
 * and cuts out one page, while likes and reports go through change(). add() takes an upload as a
 * form, and payloadOf() gives the stored bytes back by their MD5. All of them use the same data
 * object, and saving it is up to the caller.
 */
import { createHash } from 'node:crypto'
import { accountOf, type CloudAccount, type CloudData, type CloudItem } from './cloud-data'

interface Answer {
  code: number
  data?: unknown
  err_message?: string
}

interface Query {
  /**
   * Either the text itself or an object around it; userOf() accepts both.
   */
  session?: string | { session?: string; company: string }
  company?: string
  page?: number
  per_page?: number
  order_by_date?: boolean
  screen_type?: string | string[]
  widths?: number[]
  key_word?: string
  bit_image_id?: number
  md5?: string
  score?: number
  report_bit_image?: { bit_image_id: number; report_type: string; description: string }
}

const sessionEnded: Answer = { code: 1, err_message: 'session invalid' }
const alreadyShared: Answer = { code: 2, err_message: 'the item has been shared' }
const notFound: Answer = { code: 3, err_message: 'not found' }
const done: Answer = { code: 0 }

const isPicture = (kind: string) => ['PNG', 'GIF'].includes(kind)

/** "undefined" stands for pictures of every kind. In the web editions a company follows the kind. */
function isOfKind({ screen_type }: CloudItem, wanted = ''): boolean {
  // An item "GIF:a" fits the wish "undefined:a", as GIF is a picture and the companies agree, but
  // not "GIF:b". An empty wish fits every item, and a wish without a company ignores the item's.
  const [[kind, company], [wantedKind, wantedCompany]] = [screen_type, wanted].map(text => text.split(':'))
  const isAsked = wantedKind === 'undefined' ? isPicture(kind) : !wantedKind || kind === wantedKind
  return isAsked && (!wantedCompany || company === wantedCompany)
}

/**
 * With the scores 1, -1 and 1 this gives 2, and recordOf() counts the remaining 3 - 2 = 1 as a
 * dislike.
 */
const popularity = ({ scores }: CloudItem) => Object.values(scores).filter(score => score === 1).length

function recordOf(data: CloudData, item: CloudItem, viewer?: CloudAccount) {
  // The payload and the reports stay out of the record, and the user's id gives way to a name.
  const { userId, createdAt, downloads, scores, payload: _payload, reports: _reports, ...fields } = item
  return {
    bit_image: { ...fields, create_at: { secs_since_epoch: createdAt }, download_times: downloads },
    like_count: popularity(item),
    dislike_count: Object.values(scores).length - popularity(item),
    my_score: (viewer && scores[viewer.id]) ?? null,
    user_name: data.accounts.find(({ id }) => id === userId)?.name,
  }
}

/** The share server: a payload is one item, whoever shares it. */
export function shareServer(data: CloudData) {
  const userOf = ({ session }: Query) => accountOf(data, typeof session === 'object' ? session.session : session)

  function list(query: Query, isListed: (item: CloudItem) => boolean): Answer {
    // Pages count from 1: page 2 with 10 items each takes the places 10 to 19.
    const { page = 1, per_page = 10, order_by_date } = query
    // Only the first of several kinds counts. More likes come first, and equal ones go by the
    // higher id, meaning the newer item; by date the id alone decides. toSorted() leaves the order
    // of the stored items alone.
    const found = data.items
      .filter(item => isOfKind(item, [query.screen_type ?? ''].flat()[0]) && isListed(item))
      .toSorted((a, b) => (order_by_date ? 0 : popularity(b) - popularity(a)) || b.id - a.id)
    const items = found.slice((page - 1) * per_page, page * per_page).map(item => recordOf(data, item, userOf(query)))
    // totle_count holds pages, not items: 21 items at 10 a page give 3.
    return { code: 0, data: { data: items, totle_count: Math.ceil(found.length / per_page) } }
  }

  const ofCompany = (query: Query) => (item: CloudItem) => item.company === query.company

  function change(query: Query, id: number | undefined, edit: (item: CloudItem, user: CloudAccount) => void): Answer {
    const user = userOf(query)
    const item = data.items.find(other => other.id === id)
    // The session is checked first, so without a valid one the answer doesn't tell whether the
    // item exists.
    if (!user) return sessionEnded
    if (item) edit(item, user)
    return item ? done : notFound
  }

  // Where a route sets a default kind, it stands before the spread, so a kind in the query
  // replaces it.
  const routes: Record<string, (query: Query) => Answer> = {
    // The desktop editions leave out the kind.
    '/list': query => list({ screen_type: 'undefined', ...query }, ofCompany(query)),
    '/list_v2': query => list(query, item => ofCompany(query)(item) && query.widths!.includes(item.width)),
    '/search/search_list': query =>
      list(
        { screen_type: 'undefined', ...query },
        item => ofCompany(query)(item) && `${item.title} ${item.description}`.includes(query.key_word ?? ''),
      ),
    '/user_likes'(query) {
      const user = userOf(query)
      return user ? list(query, ({ scores }) => scores[user.id] === 1) : sessionEnded
    },
    '/user_bit_image_list'(query) {
      const user = userOf(query)
      return user ? list(query, ({ userId }) => userId === user.id) : sessionEnded
    },
    '/like': query =>
      change(query, query.bit_image_id, ({ scores }, { id }) => {
        // A score of 0 takes the user's vote back, so it counts neither as a like nor as a
        // dislike.
        if (query.score) scores[id] = query.score
        else delete scores[id]
      }),
    '/report_bit_image'(query) {
      const { bit_image_id, report_type, description } = query.report_bit_image!
      return change(query, bit_image_id, item => item.reports.push(`${report_type}: ${description}`))
    },
    '/delete_bit_image'(query) {
      const user = userOf(query)
      if (!user) return sessionEnded
      // The id and the owner must both fit, so somebody else's item is reported as not found.
      const at = data.items.findIndex(({ id, userId }) => id === query.bit_image_id && userId === user.id)
      return at < 0 || data.items.splice(at, 1).length === 0 ? notFound : done
    },
    '/add_bit_image_download_count'({ bit_image_id }) {
      // Needs no session, so downloads by anybody count.
      const item = data.items.find(({ id }) => id === bit_image_id)
      if (item) item.downloads++
      return item ? done : notFound
    },
    '/get_image_by_md5'(query) {
      const item = data.items.find(({ md5, company }) => md5 === query.md5 && company === query.company)
      return item ? { code: 0, data: recordOf(data, item).bit_image } : notFound
    },
  }

  async function add(form: FormData): Promise<Answer> {
    const text = (name: string) => String(form.get(name) ?? '')
    const user = accountOf(data, text('session'))
    // The form names its user as text, so account 7 has to send "7" along with its own session.
    if (!user || `${user.id}` !== text('user_id')) return sessionEnded
    const payload = Buffer.from(await (form.get('image') as Blob).arrayBuffer())
    const md5 = createHash('md5').update(payload).digest('hex')
    // The MD5 of the bytes identifies an item across all users and companies, which lets
    // payloadOf() search by it alone.
    if (data.items.some(item => item.md5 === md5)) return alreadyShared
    // The id comes from the counter that accounts use too, and it rises with each upload, which
    // list() relies on for its order.
    data.items.push({
      id: ++data.lastId,
      userId: user.id,
      md5,
      title: text('title'),
      description: text('description'),
      screen_type: text('screen_type'),
      width: Number(text('width')),
      height: Number(text('height')),
      company: text('company'),
      createdAt: Math.floor(Date.now() / 1000),
      downloads: 0,
      scores: {},
      reports: [],
      payload: payload.toString('base64'),
    })
    return { code: 0, data: { md5 } }
  }

  return {
    add,
    answer: (path: string, query: Query): Answer | undefined => routes[path]?.(query),
    payloadOf(md5: string): Buffer | undefined {
      const item = data.items.find(other => other.md5 === md5)
      return item && Buffer.from(item.payload, 'base64')
    },
  }
}
