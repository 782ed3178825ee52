import { isOwnHost } from '@/http/ownHosts';
import { storedSession } from '@/http/session';
import { identifyCurrentUserState } from './identifyCurrentUserState';
import { getKivoEasyUrl } from './kivoJump';
import { downloadUserDoc, uploadUserDoc } from './userDocuments';
import { getUserKycDetails } from './userKycDetails';
import { userRequests } from './userRequests';

/** The user's details, documents, KYC checkpoints and validations. */
export const UserService = {
  ...userRequests,
  uploadUserDoc,
  downloadUserDoc,
  getKivoEasyUrl,
  getUserKycDetails,
  identifyCurrentUserState,

  /**
   * Appends the session token if the URL is on one of our hosts. The URL must already have a query.
   */
  async getRedirectUrl(url: string): Promise<string> {
    const token = (await storedSession())?.token;
    return token && isOwnHost(url) ? `${url}&token=${token}` : url;
  },
};
