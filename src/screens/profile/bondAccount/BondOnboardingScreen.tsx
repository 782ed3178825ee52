import { useRoute } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserService } from '@/api/UserService';
import type { ThirdPartyData } from '@/api/userRecords';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { KYC_DOCS, type KycDoc } from '@/constants/kycOptions';
import { useRequest } from '@/hooks/useRequest';
import { logAndRethrow } from '@/http/logFailure';
import type { RouteOf } from '@/services/routeParams';
import { useAppSelector } from '@/store/store';
import { AppStyles } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { VerifyKycComponent } from './address/VerifyKycComponent';
import { VerifyBankComponent } from './bank/VerifyBankComponent';
import { VerifyDematComponent } from './demat/VerifyDematComponent';
import type { DocType } from './documentStatus';
import { fetchDetails } from './fetchDetails';
import type { DetailsProps } from './forms/useDetailsForm';
import { VerifyPanComponent } from './pan/VerifyPanComponent';
import { PreviewCard } from './preview/PreviewCard';

const FORMS: Record<DocType, { heading: string; Form: ComponentType<DetailsProps> }> = {
  pan: { heading: 'Verify Your Details', Form: VerifyPanComponent },
  demat: { heading: 'Link Your Demat Account', Form: VerifyDematComponent },
  address: { heading: 'Complete Your KYC', Form: VerifyKycComponent },
  bank: { heading: 'Verify Bank Account', Form: VerifyBankComponent },
};

async function fetchRemarks() {
  const { data } = await UserService.getPans().catch(logAndRethrow('GET Bonds Profile (Error):'));
  return (data.data ?? []).flatMap(({ rejectRemarks = [] }) => rejectRemarks);
}

/** Shows one document of the user's bond account, and edits it. */
export function BondOnboardingScreen() {
  const { docType } = useRoute<RouteOf<'BondOnboardingScreen'>>().params ?? {};
  const doc = KYC_DOCS.find(({ type }) => type === docType) ?? KYC_DOCS[0];
  return doc && <DocumentPage key={doc.type} doc={doc} />;
}

function DocumentPage({ doc }: { doc: KycDoc }) {
  const [details, setDetails] = useState<ThirdPartyData>();
  const [isEditing, setIsEditing] = useState(false);
  const { isLoading, reload } = useRequest(async () => setDetails(await fetchDetails()));
  const { data: remarks = [] } = useRequest(fetchRemarks);

  // A bank account may be saved after its form was left, and this page opened again.
  const stored = useAppSelector(({ userKYC }) => userKYC.tpdData);
  const [lastStored, setLastStored] = useState(stored);
  if (stored !== lastStored) {
    setLastStored(stored);
    if (stored) setDetails(stored);
  }

  if (!details) {
    return (
      <Screen hasHeader background={GlobalColors.white}>
        {isLoading ? <LoadingView /> : <FailedView onRetry={reload} />}
      </Screen>
    );
  }
  return (
    <Screen hasHeader scrolls={false} background={GlobalColors.white}>
      <PageScroll
        key={isEditing ? 'form' : 'card'}
        keyboardDismissMode="interactive"
        contentContainerStyle={styles.page}
      >
        <View style={styles.card}>
          {isEditing ? (
            <EditForm docType={doc.type} thirdpartyData={details} setThirdPartyData={setDetails} />
          ) : (
            <PreviewCard
              doc={doc}
              details={details}
              remarks={remarks}
              onEdit={() => setIsEditing(true)}
            />
          )}
        </View>
      </PageScroll>
    </Screen>
  );
}

function EditForm({ docType, ...props }: DetailsProps & { docType: DocType }) {
  const { heading, Form } = FORMS[docType];
  return (
    <>
      <TextComponent role="heading" style={[AppStyles.heading1, styles.heading]}>
        {heading}
      </TextComponent>
      <Form {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: Space.S7 },
  card: {
    gap: Space.S7,
    padding: Space.S7,
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: Radius.M,
  },
  heading: { textAlign: 'center' },
});
