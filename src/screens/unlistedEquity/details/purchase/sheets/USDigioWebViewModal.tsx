import { ESignModal, type ESignReport } from '@/components/common/eSign/ESignModal';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { isShareESignReturnUrl, stocksBaseOf } from '@/services/digioPages';

interface Props {
  visible: boolean;
  uri: string;
  title?: string;
  /**
   * Called once per showing. The URL is absent if the user closed the view, and empty if the page
   * asked to be closed.
   */
  onClose(report: ESignReport): void;
}

/** The signing page of an order for unlisted shares, which returns to the stocks host. */
export function USDigioWebViewModal(props: Props) {
  const stocksBase = stocksBaseOf(ZEF_ENDPOINT);
  return (
    <ESignModal
      {...props}
      returnBase={stocksBase}
      isReturnUrl={(url) => isShareESignReturnUrl(url, stocksBase)}
    />
  );
}
