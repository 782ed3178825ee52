import { WebPageLayer } from '@/components/common/sheets/WebPageLayer';
import { USER_AGENTS } from '@/platform/views/userAgents';

interface Props {
  visible: boolean;
  onClose(): void;
  ssoLink: string;
}

/** The partner's platform. Each opening needs a new link. */
export const USStocksWebViewModal = ({ visible, onClose, ssoLink }: Props) => (
  <WebPageLayer
    isOpen={visible}
    onClose={onClose}
    title="US Stocks"
    uri={ssoLink}
    userAgent={USER_AGENTS.android}
    hidesScrollBars
    scalesToFit={false}
  />
);
