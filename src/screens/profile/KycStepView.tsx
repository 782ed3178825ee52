import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { GlobalColors } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { pageStyles } from './pageStyles';
import { buttonLabel, type StepProgress, statusIcon, statusSentence } from './stepCard';

interface Props extends StepProgress {
  stepLabel: string;
  stepCardLabel: string;
  onButtonPress(): void;
}

export function KycStepView({ stepLabel, stepCardLabel, onButtonPress, ...progress }: Props) {
  const label = buttonLabel(progress);
  return (
    <View style={pageStyles.step}>
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']}>
        {stepLabel}
      </Text>
      <View style={pageStyles.stepCard}>
        <View style={pageStyles.stepStatus}>
          <Icon {...statusIcon(progress)} size={24} />
          <View style={pageStyles.stepTexts}>
            <Text defaultStyle={TextStyles.Paragraph.Medium.M}>{stepCardLabel}</Text>
            <Text
              defaultStyle={TextStyles.Paragraph.Regular.S}
              color="dim"
              style={progress.stepStatus === 'REJECTED' && styles.rejected}
            >
              {statusSentence(progress)}
            </Text>
          </View>
        </View>
        <RegularButton
          size="M"
          style="secondary"
          label={label}
          aria-label={`${label} ${stepLabel}`}
          buttonStyle={styles.button}
          onPress={onButtonPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rejected: { color: GlobalColors.red[500] },
  button: { alignSelf: 'flex-start' },
});
