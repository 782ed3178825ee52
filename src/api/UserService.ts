import { isOwnHost } from '@/http/ownHosts';
import { storedSession } from '@/http/session';
import { identifyCurrentUserState } from './identifyCurrentUserState';
import { getKivoEasyUrl } from './kivoJump';
import { downloadUserDoc, uploadUserDoc } from './userDocuments';
import { getUserKycDetails } from './userKycDetails';
import { userRequests } from './userRequests';

/** The user's details, documents and checkpoints, and what can be checked of them. */
export const UserService = {
  ...userRequests,
  uploadUserDoc,
  downloadUserDoc,
  getKivoEasyUrl,
  getUserKycDetails,
  identifyCurrentUserState,

  /** Adds the user's token to an address of ours that has a query. */
  async getRedirectUrl(url: string): Promise<string> {
    const token = (await storedSession())?.token;
    return token && isOwnHost(url) ? `${url}&token=${token}` : url;
  },
};
