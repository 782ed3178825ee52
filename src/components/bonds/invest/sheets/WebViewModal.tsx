import { BondsService } from '@/api/BondsService';
import { type ThirdPartyData, thirdPartyDataSchema } from '@/api/userRecords';
import {
  ESignModal,
  type ESignReport,
  type PageCallback,
} from '@/components/common/eSign/ESignModal';
import type { ApiResponse } from '@/http/apiClient';
import { isESignReturnUrl, isKycCallbackUrl } from '@/services/digioPages';
import { trackDigioCallback } from '@/store/userKYC/changes';
import { record } from '@/utils/schema';
import { InvestmentSteps } from './InvestmentSteps';

/** Has one field at most, and none if the user closed the view. */
export interface WebViewResult extends ESignReport {
  /** The response to DigiLocker's callback; null if it was empty. */
  digioLockerResponse?: ApiResponse<{ thirdPartyData?: ThirdPartyData }> | null;
}

const lockerSchema = record({ thirdPartyData: thirdPartyDataSchema });

const kycCallback: PageCallback<WebViewResult> = {
  matches: (url) => isKycCallbackUrl(url, BondsService.ZEF_ENDPOINT),
  async fetchResult(url) {
    const request = BondsService.handleDigioRedirection(url, lockerSchema);
    const { data } = await trackDigioCallback(request);
    const isEmpty = Object.values(data).every((value) => value === undefined);
    return { digioLockerResponse: isEmpty ? null : data };
  },
};

interface Props {
  visible: boolean;
  uri: string;
  title?: string;
  /** Set to false for a page that isn't part of an order. */
  showsSteps?: boolean;
  /** Called once per showing. The parent hides the modal. */
  onClose(result: WebViewResult): void;
}

/** Digio's pages: the signing of a bond or debenture order, or DigiLocker. */
export function WebViewModal({ showsSteps = true, ...props }: Props) {
  return (
    <ESignModal
      {...props}
      returnBase={BondsService.ZEF_ENDPOINT}
      isReturnUrl={isESignReturnUrl}
      callback={kycCallback}
    >
      {showsSteps && <InvestmentSteps stepNumber={3} />}
    </ESignModal>
  );
}
