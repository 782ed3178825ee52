import { useNavigation, usePreventRemove } from '@react-navigation/native';

/** Makes going back return to the previous step, if there is one. All other ways out stay open. */
export function useStepBack(hasPreviousStep: boolean, showPreviousStep: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(hasPreviousStep, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') showPreviousStep();
    else navigation.dispatch(action);
  });
}
