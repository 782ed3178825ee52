/*
 * Puts a drop-down into a labelled form field; its value and `onChange` match the props that
 * useDetailsForm's `field` returns.
 */
import { DropDown } from '@/components/common/dropDown/DropDown';
import type { Choice } from '@/utils/choice';
import { FormField } from './FormField';

interface Props {
  label: string;
  options: readonly Choice<string>[];
  value: string;
  onChange(value: string): void;
}

export const FormSelect = ({ label, options, value, onChange }: Props) => (
  <FormField label={label}>
    <DropDown label={label} options={options} value={value} onSelect={onChange} />
  </FormField>
);
