import { SignatureCheck } from '@/components/common/eSign/SignatureCheck';
import { PlgModalTypeTwo } from '@/components/engagement/plg/PlgModalTypeTwo';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { useAppSelector } from '@/store/store';
import type { AssetDetails } from '../useAssetDetails';
import type { PurchaseFlow } from './purchaseFlow';
import type { PurchaseStep } from './purchaseStep';
import { CancelTransactionListModal } from './sheets/CancelTransactionListModal';
import { ConfirmCancellationModal } from './sheets/ConfirmCancellationModal';
import { DigioConfirmationModalUS } from './sheets/DigioConfirmationModalUS';
import { PaymentSuccessModal } from './sheets/PaymentSuccessModal';
import { RequestEquityModal } from './sheets/RequestEquityModal';
import { RiskConsentModal } from './sheets/RiskConsentModal';
import { USDigioWebViewModal } from './sheets/USDigioWebViewModal';

interface Props {
  details: AssetDetails;
  step: PurchaseStep;
  flow: PurchaseFlow;
}

export function PurchaseSheets({ details, step, flow }: Props) {
  const isCreating = step.name === 'creating';
  return (
    <>
      <CancelTransactionListModal
        isVisible={step.name === 'pendingList'}
        data={step.name === 'pendingList' ? step.orders : []}
        ownsShares={step.name === 'pendingList' && step.ownsShares}
        isCancelling={step.name === 'pendingList' && step.isCancelling}
        canceltransaction={flow.canceltransaction}
        investButtonAction={flow.proceed}
        onClose={flow.closeSheet}
      />
      <ConfirmCancellationModal
        isVisible={step.name === 'cancellationDone'}
        investButtonAction={flow.proceed}
        onClose={flow.closeSheet}
      />
      <RiskConsentModal
        showModal={step.name === 'riskConsent'}
        product={details.isin}
        disclaimer={details.asset?.riskCategory?.text ?? ''}
        onConsent={flow.proceed}
        onClose={flow.closeSheet}
      />
      <DigioConfirmationModalUS
        digioConfirmationModal={step.name === 'signPrompt' || isCreating}
        isOrderCreateLoading={isCreating}
        createDigioOrder={flow.createDigioOrder}
        onClose={flow.closeSheet}
      />
      <USDigioWebViewModal
        visible={step.name === 'signing'}
        uri={step.name === 'signing' ? step.url : ''}
        onClose={flow.closeSigning}
      />
      <SignatureCheck isOpen={step.name === 'checkingSignature'} />
      <PostPaymentSheet details={details} step={step} flow={flow} />
      {step.name === 'intent' && (
        <RequestEquityModal
          showIntentModal
          intentMessage={step.message}
          setShowIntentModal={flow.closeSheet}
        />
      )}
    </>
  );
}

/** The card that the server has chosen for this user, or else the plain confirmation. */
function PostPaymentSheet({ details, step, flow }: Props) {
  const { asset, assetCode, isFirstTransaction } = details;
  const nextAction = useAppSelector(({ userKYC }) => userKYC.currentUserState.nextAction);
  const plgCards = useRemoteConfig('plgCards');
  const isOpen = step.name === 'postPayment';
  const { showCard, txnData = [] } = nextAction ?? {};
  if (!showCard) return <PaymentSuccessModal isVisible={isOpen} onClose={flow.closeOrderPlaced} />;

  const card = plgCards?.[showCard] ?? {};
  const lines = card.subHeader?.find(({ productCode }) => productCode === assetCode);
  const productType = asset?.productType;
  return (
    <PlgModalTypeTwo
      visible={isOpen}
      cardType={showCard}
      headerIcon={card.headerIcon}
      headerTitle={card.headerTitle}
      subHeader={isFirstTransaction ? lines?.firstTxnMessage : lines?.subHeader}
      bodyTitle={card.bodyTitle}
      imageUri={card.imageUri}
      assets={txnData.map((product) => ({ ...product, productType }))}
      productCode={assetCode}
      productType={productType}
      onClose={flow.postPaymentCross}
      onConfirm={flow.onPaymentSuccess}
    />
  );
}
