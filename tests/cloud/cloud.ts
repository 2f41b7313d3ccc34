/*
 * Puts the account and sharing calls on window, where tests reach them from inside the page.
 * shareAs registers and signs in before it shares; shareLight and shareMacro take no user, so they
 * rely on a session that is already open.
 */
import { IotManagerController } from '@/services/iot-manager-controller'
import { userChangePassword, userLogin, userLogout, userRegister } from '@/store/cloud/account-client'
import { cloudCompanyId } from '@/store/cloud/servers'
import { currentSession } from '@/store/cloud/session'
import { downloadImageBymd5, getUserBitImageList, shareBitImage } from '@/store/cloud/share-client'
import { buildLightEffectPayload } from '@/store/works/light-payload'
import { pack } from '@/store/packing'
import { showSharedLights } from './SharedLights'

/** Makes an account, and answers what it has then shared. */
async function shareAs(name: string, text: string) {
  const company = cloudCompanyId
  await userRegister(company, name, 'male', `${name}@example.org`, 'secret')
  await userLogin(company, `${name}@example.org`, 'secret')
  // The plain text is not packed as the other two payloads are, so it can be downloaded but is
  // neither a light nor a macro.
  const data = new TextEncoder().encode(text)
  await shareBitImage({ title: text, description: '', width: 1, height: 0, screenType: 'macro', data })
  // The order by date matters, since the first entry is taken for the work just shared.
  const list = await getUserBitImageList({ company, page: 1, per_page: 10, order_by_date: true })
  return list.errCode === 0 ? list.data.data[0].bit_image : undefined
}

const shareLight = (title: string, imageBase64: string) =>
  shareBitImage({
    title,
    description: '',
    width: 1,
    height: 0,
    screenType: 'keyboard_light_png',
    data: pack(buildLightEffectPayload({ framesJson: '[]', imageBase64 })),
  })

const shareMacro = (title: string) =>
  shareBitImage({
    title,
    description: '',
    width: 1,
    height: 0,
    screenType: 'macro',
    data: pack(JSON.stringify({ localId: title, name: title, value: { macro: [] } })),
  })

/** A page that only asks the maker's servers, as the pages with works and accounts do. */
const cloud = {
  shareAs,
  shareLight,
  shareMacro,
  showSharedLights,
  // The manager is not asked for until a test calls this, so pages that do without works do not
  // start it.
  startWorks: () => IotManagerController.getInstance().initialization(),
  userChangePassword,
  userLogin,
  userLogout,
  cloudCompanyId,
  currentSession,
  downloadImageBymd5,
}

declare global {
  interface Window {
    cloud: typeof cloud
  }
}

window.cloud = cloud
