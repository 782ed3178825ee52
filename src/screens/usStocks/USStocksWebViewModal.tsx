import { WebPageLayer } from '@/components/common/sheets/WebPageLayer';
import { USER_AGENTS } from '@/platform/views/userAgents';

interface Props {
  visible: boolean;
  onClose(): void;
  onRetry(): void;
  ssoLink: string;
}

/** The partner's platform. Each opening needs a new link. */
export const USStocksWebViewModal = ({ visible, ssoLink, ...actions }: Props) => (
  <WebPageLayer
    isOpen={visible}
    {...actions}
    title="US Stocks"
    uri={ssoLink}
    userAgent={USER_AGENTS.android}
    hidesScrollBars
    scalesToFit={false}
    staysWhenCovered
  />
);
