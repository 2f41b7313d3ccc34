/*
 * Answers account requests from plain data, which it changes in place and leaves to the caller to
 * save. The returned function hands a path to the open handlers, or, once the session cookie has
 * led to an account of the right company, to the signed-in ones. Login stores a session in the
 * data, while codes for forgotten passwords live in memory and end with the process.
 */
import { randomInt, randomUUID, scryptSync } from 'node:crypto'
import { accountOf, type CloudAccount, type CloudData } from './cloud-data'

type Fields = Record<string, string>

interface Answer {
  errCode: number
  /** A text, or one for each field that is wrong. */
  errMsg?: string | Record<string, string>
  data?: object
}

/**
 * A session is kept under its whole "name=id" text, so the pair found in the cookie header can be
 * looked up as it stands.
 */
const SESSION_NAME = 'djsessionTest'

const refuse = (errMsg: string): Answer => ({ errCode: 1, errMsg })
const done: Answer = { errCode: 0 }

const hash = (password: string, salt: string) => scryptSync(password, salt, 32).toString('hex')

function setPassword(account: CloudAccount, password: string): void {
  // A new salt for each change gives even an unchanged password another hash.
  account.salt = randomUUID()
  account.secret = hash(password, account.salt)
}

/**
 * Takes the hash and the salt out before an account is sent to the client.
 */
const publicFields = ({ secret: _secret, salt: _salt, ...account }: CloudAccount) => account

/** The account server. `tell` stands for the mail that brings a code to a user who forgot the password. */
export function accountServer(data: CloudData, tell: (text: string) => void) {
  const codes = new Map<string, string>()
  // The same email can belong to several accounts, one for each company.
  const find = ({ email, company }: Fields) =>
    data.accounts.find(account => account.email === email && account.company === company)

  const open: Record<string, (fields: Fields) => Answer> = {
    '/register'(fields) {
      const { userName, gender, email, password, company } = fields
      if (![userName, email, password, company].every(Boolean)) return refuse('invalid request body')
      // Accepts 6 to 25 characters without a space. The message is an object here, as it names the
      // wrong field.
      if (!/^[^ ]{6,25}$/.test(password)) return { errCode: 1, errMsg: { password: 'invalid length' } }
      if (find(fields)) return refuse('the mailbox has been registered')
      // Unlike emails, user names are unique across all companies.
      if (data.accounts.some(({ name }) => name === userName)) return refuse('the user name has been registered')
      // The counter is shared with the shared items, so an id is never used for both.
      const account = { id: ++data.lastId, name: userName, gender, email, company, secret: '', salt: '' }
      setPassword(account, password)
      data.accounts.push(account)
      return done
    },
    '/login'(fields) {
      const account = find(fields)
      // An unknown account and a wrong password get the same answer.
      if (!account || hash(fields.password, account.salt) !== account.secret) {
        return refuse('the user name or password is incorrect')
      }
      const session = `${SESSION_NAME}=${randomUUID()}`
      data.sessions[session] = account.id
      return { errCode: 0, data: { user: publicFields(account), session } }
    },
    '/req_find_password_verify_code'(fields) {
      if (!find(fields)) return refuse('user not found')
      // The upper bound is exclusive, so a code runs from 100000 to 999999 and has six digits.
      const code = `${randomInt(100_000, 1_000_000)}`
      // A newer request replaces the earlier code for that email.
      codes.set(fields.email, code)
      tell(`The code for a new password of ${fields.email} is ${code}`)
      return done
    },
    '/find_password'(fields) {
      const account = find(fields)
      if (!account || !fields.password || codes.get(fields.email) !== fields.verifyCode) {
        return refuse('verification failed')
      }
      // Each code sets one password; using it again fails.
      codes.delete(fields.email)
      setPassword(account, fields.password)
      return done
    },
  }

  const signedIn: Record<string, (account: CloudAccount, session: string, fields: Fields) => Answer> = {
    '/get_web_sess': (_, session) => ({ errCode: 0, data: { sess: `${session}; Path=/; HttpOnly` } }),
    '/logout'(_, session) {
      delete data.sessions[session]
      return done
    },
    '/change_password'(account, _, { oldPassword, newPassword }) {
      if (hash(oldPassword, account.salt) !== account.secret) return refuse('the old password is incorrect')
      setPassword(account, newPassword)
      return done
    },
  }

  return (path: string, fields: Fields, cookies = ''): Answer => {
    if (path in open) return open[path](fields)
    if (!(path in signedIn)) return refuse('invalid request body')
    const session = cookies.split('; ').find(cookie => cookie.startsWith(SESSION_NAME))
    if (!session) return refuse('session missing')
    const account = accountOf(data, session)
    if (!account) return refuse('session invalid')
    // A valid session still counts only for the company that its account was registered with.
    return account.company === fields.company
      ? signedIn[path](account, session, fields)
      : refuse('session company mismatch')
  }
}
