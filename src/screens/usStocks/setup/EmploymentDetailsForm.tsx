import { StyleSheet, View } from 'react-native';
import { BasicList } from '@/components/common/lists/BasicList';
import { FormHeading } from '@/components/common/text/FormHeading';
import { Space } from '@/theme/tokens';
import { EMPLOYMENT_STATUSES, EMPLOYMENT_TYPES, type Employment } from './answers';
import { SelectField } from './SelectField';

const DECLARATIONS = [
  { name: 'isBroker', text: 'My employer is not a broker' },
  {
    name: 'isDirector',
    text: 'I am not a director / officer of a public company',
    infoText:
      'By checking this box, I acknowledge that I am not a control person of a publicly traded company, i.e. a director, officer, or 10% stock owner.',
  },
  { name: 'usTaxPayer', text: 'I am not tax payer in USA' },
  {
    name: 'isPoliticallyExposed',
    text: 'I declare that I am not PEP  (Political Exposed Person) ',
  },
] as const;

interface Props {
  values: Employment;
  onChange(values: Employment): void;
}

export function EmploymentDetailsForm({ values, onChange }: Props) {
  const declarations = DECLARATIONS.map(({ name, ...row }) => {
    const toggle = () => onChange({ ...values, [name]: !values[name] });
    return {
      ...row,
      size: 'S' as const,
      showItemLeft: true,
      itemLeftType: 'Check' as const,
      checkStatus: values[name] ? ('active' as const) : ('inactive' as const),
      itemLeftCallback: toggle,
      textCallback: toggle,
    };
  });

  return (
    <>
      <FormHeading label="GLOBAL ACCOUNT SETUP" title={'Fill in your\nemployment details'} />
      <View style={styles.fields}>
        <SelectField
          label="Employment type"
          options={EMPLOYMENT_TYPES}
          value={values.employmentType}
          onChange={(employmentType) => onChange({ ...values, employmentType })}
        />
        <SelectField
          label="Employment status"
          options={EMPLOYMENT_STATUSES}
          value={values.employmentStatus}
          onChange={(employmentStatus) => onChange({ ...values, employmentStatus })}
        />
        <BasicList items={declarations} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: Space.S9, paddingHorizontal: Space.S9 },
});
