import type { AxiosRequestConfig } from 'axios';
import { apiClient } from '@/http/apiClient';
import { parseBody } from '@/http/parseResponse';
import { referrerHost } from '@/http/referrerHost';
import type { Session } from '@/http/session';
import { GOOGLE_SIGN_IN } from '@/settings/vendors';
import { record, type Schema, text } from '@/utils/schema';

/** The body of every auth response. The calling screen interprets it. */
export interface AuthResponse extends Session {
  success?: boolean;
  /** A one-time code was sent; a sign-up may say so in either field. */
  otp?: boolean;
  sendOtp?: boolean;
  /** A result code, or a message to display. */
  message?: number | string;
  /** User-facing messages sent with a refusal. */
  data?: string;
  msg?: string;
  error?: string;
  url?: string;
}

type Body = Record<string, unknown>;
type Options = Pick<AxiosRequestConfig, 'signal'>;

const HEADERS = { 'X-partner': 'zefwealth', 'Content-Type': 'application/json' };

/** A null must survive, as it clears the stored value. */
const sessionText: Schema<string | null> = (value) => (value === null ? null : text(value));

const parseAuth = parseBody<AuthResponse>(
  record({
    data: text,
    msg: text,
    error: text,
    email: sessionText,
    phone: sessionText,
    name: sessionText,
  }),
);

async function post(path: string, body: Body, options: AxiosRequestConfig = { headers: HEADERS }) {
  return apiClient.post((await referrerHost()) + path, { ...body }, options).then(parseAuth);
}

async function get(path: string) {
  return apiClient.get((await referrerHost()) + path, { headers: HEADERS }).then(parseAuth);
}

/** Sign-up, sign-in and sign-out requests. */
export const authRequests = {
  login: (body: Body, options?: Options) =>
    post('auth/login', body, { headers: HEADERS, ...options }),

  register: (body: Body, options?: Options) =>
    post('auth/register', body, { headers: HEADERS, ...options }),

  resendRegisterOtp: (body: Body) => post('auth/resendOtp', body),

  verifyRegisterOtp: (fields: Record<string, string>) =>
    get(`auth/verify?${new URLSearchParams({ ...fields, login: 'true' })}`),

  getUpdateEmailOtp: () => get('users/v2/userEmailVerify'),

  verifyUpdateEmailOtp: (body: Body) =>
    post('users/userEmailVerify', { ...body, userSwitch: true, source: 'iosApp' }),

  getUpdatePhoneOtp: (body: Body) =>
    post('users/sendOtp', body, { headers: { 'Content-Type': 'application/json' } }),

  verifyUpdatePhoneOtp: (otp: string) => post('users/validateOtp', { otp, source: 'iosApp' }),

  isExistingEmailUser: (body: { email: string }) => post('auth/isExisitingUser', body),

  getUserEmail: ({ switchUser = false } = {}) =>
    get(`users/getUserEmail${switchUser ? '?userSwitch=true' : ''}`),

  updateUserEmail: (body: Body) => post('users/updateUserEmail', body),

  socialEmailVerify: (body: Body) => post('users/v2/userEmailVerify', body),

  submitQuestion: (body: Body) => post('nps/feedback', body, {}),

  /** Fetches the Google profile for an access token. */
  googleEmailVerification: (accessToken: string) =>
    apiClient
      .post(GOOGLE_SIGN_IN.userInfo, undefined, { params: { access_token: accessToken } })
      .then(parseBody(record({ email: text, name: text, family_name: text, given_name: text }))),

  resendLoginOtp: (body: Body) => post('auth/login', body),

  verifyLoginOtp: (body: Body) =>
    post('auth/login', body, { headers: HEADERS, withCredentials: true }),

  updatePassword: (body: Body) => post('users/changePassword', body),

  sendLogout: (body: Body) => post('auth/logout', body, {}),
};
