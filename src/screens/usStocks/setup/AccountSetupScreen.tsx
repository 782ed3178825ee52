import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Header } from '@/components/common/headers/Header';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { useFlowState } from '@/hooks/useFlowState';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useIsNewStep } from '@/hooks/useIsNewStep';
import { useStepBack } from '@/hooks/useStepBack';
import type { RouteOf } from '@/services/routeParams';
import { Space } from '@/theme/tokens';
import { ProcessingModal } from '../ProcessingModal';
import { NO_EMPLOYMENT, NO_PROFILE, toRequest, validateFormData } from './answers';
import { EmploymentDetailsForm } from './EmploymentDetailsForm';
import { InvestmentProfileForm } from './InvestmentProfileForm';
import { SlideIn } from './SlideIn';
import { createSetupFlow, type SetupStep } from './setupFlow';
import { TermsAndConditionForm } from './TermsAndConditionForm';

/** Opens an account for US stocks, in three forms. */
export function AccountSetupScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'AccountSetupScreen'>>();
  const [employment, setEmployment] = useState(NO_EMPLOYMENT);
  const [profile, setProfile] = useState(NO_PROFILE);
  const [hasReadTerms, setHasReadTerms] = useState(false);
  const [index, setIndex] = useState(0);
  const { step, state } = useFlowState<SetupStep, undefined>('form', undefined);
  const [{ handleFinalSubmission, leave }] = useState(() => createSetupFlow(state));
  const isNewForm = useIsNewStep(index);
  const isCovered = useIsCovered();

  const isDone = (step === 'opened' || step === 'left') && !isCovered;
  useStepBack(index > 0 && !isDone, () => setIndex(index - 1));

  const close = useEffectEvent(() => {
    if (step === 'opened') params?.navigationCallback?.({ refresh: true });
    navigation.goBack();
  });
  useEffect(() => {
    if (isDone) close();
  }, [isDone]);

  // The second tap on the second form's arrow would leave the page, and drop the answers.
  const goBack = () => (index === 0 && isNewForm) || navigation.goBack();
  const next = () => setIndex(index + 1);
  const forms = [
    {
      form: <EmploymentDetailsForm values={employment} onChange={setEmployment} />,
      isValid: validateFormData(employment),
      button: 'Next',
      onSubmit: next,
    },
    {
      form: <InvestmentProfileForm values={profile} onChange={setProfile} />,
      isValid: validateFormData(profile),
      button: 'Next',
      onSubmit: next,
    },
    {
      form: <TermsAndConditionForm onRead={() => setHasReadTerms(true)} />,
      isValid: hasReadTerms,
      button: 'Agree & continue',
      onSubmit: () => handleFinalSubmission(toRequest(employment, profile)),
    },
  ];
  const current = forms[index];

  return (
    <Screen
      scrolls={false}
      footerStyle={styles.footer}
      footer={
        <RegularButton
          size="M"
          label={current?.button}
          disabled={!current?.isValid || isNewForm || step !== 'form'}
          onPress={current?.onSubmit}
        />
      }
    >
      <Header type="generic" showNavLeft navLeftIcon="arrow-narrow-left" navLeftCallback={goBack} />
      {/* Each form starts at its top. */}
      <PageScroll key={index} showsVerticalScrollIndicator={false}>
        <SlideIn>{current?.form}</SlideIn>
      </PageScroll>
      <ProcessingModal
        visible={step !== 'form' && step !== 'left'}
        screen="accountSetup"
        onLeave={step === 'slow' ? leave : undefined}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: Space.S9 },
});
