import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { WebPageLayer } from './WebPageLayer';

interface Props {
  isOpen: boolean;
  onClose(): void;
  userAgent?: string;
}

/** The terms as a layer: a route would open beneath the sheet that links to them. */
export function TermsPage({ userAgent = USER_AGENTS.android, ...layer }: Props) {
  return (
    <WebPageLayer
      {...layer}
      title="Terms & Conditions"
      uri={TERMS_AND_CONDITIONS}
      userAgent={userAgent}
    />
  );
}
