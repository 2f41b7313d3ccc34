import { userChangePassword, userLogin, userLogout, userRegister } from '@/store/cloud/account-client'
import { cloudCompanyId } from '@/store/cloud/servers'
import { currentSession } from '@/store/cloud/session'
import { downloadImageBymd5, getUserBitImageList, shareBitImage } from '@/store/cloud/share-client'

/** A page that only asks the maker's servers, as the pages with works and accounts do. */
const cloud = {
  userChangePassword,
  userLogin,
  userLogout,
  userRegister,
  cloudCompanyId,
  currentSession,
  downloadImageBymd5,
  getUserBitImageList,
  shareBitImage,
}

declare global {
  interface Window {
    cloud: typeof cloud
  }
}

window.cloud = cloud
