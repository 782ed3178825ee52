import { StyleSheet, View } from 'react-native';
import { ChunkyListCard } from '@/components/common/lists/ChunkyListCard';
import { FormHeading } from '@/components/common/text/FormHeading';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { type InvestorProfile, PROFILE_QUESTIONS } from './answers';

interface Props {
  values: InvestorProfile;
  onChange(values: InvestorProfile): void;
}

export function InvestmentProfileForm({ values, onChange }: Props) {
  return (
    <>
      <FormHeading label="GLOBAL ACCOUNT SETUP" title={'Create your\ninvestment profile'} />
      <View style={styles.fields}>
        {PROFILE_QUESTIONS.map(({ name, label, options }) => (
          <View key={name} role="group" aria-label={label} style={styles.field}>
            <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
              {`${label}*`}
            </Text>
            <ChunkyListCard
              items={options.map((option) => {
                const isChosen = values[name] === option.value;
                const toggle = () => onChange({ ...values, [name]: isChosen ? '' : option.value });
                return {
                  text: option.label,
                  highlight: isChosen,
                  showItemRight: isChosen,
                  iconRight: 'check',
                  itemRightSize: 16,
                  textCallback: toggle,
                  itemRightCallback: toggle,
                };
              })}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: Space.S9, paddingHorizontal: Space.S9, paddingBottom: Space.S9 },
  field: { gap: Space.S6 },
});
