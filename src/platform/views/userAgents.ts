import { platformName } from '../platformName';

const ANDROID = 'Chrome/107.0.0.0 Mobile Safari/537.36';

const onIos = (version: string) => `AppleWebKit/605.1.15 (KHTML, like Gecko) CriOS/${version}`;

/** Some sites serve reduced content to unknown user agents. */
export const USER_AGENTS = {
  android: ANDROID,
  page: platformName === 'ios' ? onIos('107.0.5304.66') : ANDROID,
  /** For signing and ordering. */
  transaction: platformName === 'ios' ? onIos('113.0.5672.121') : ANDROID,
};
