import { useState } from 'react';
import { SimpleInputBase } from '@/components/common/inputs/SimpleInputBase';
import { BottomSheet } from '@/components/common/sheets/BottomSheet';
import type { Choice } from '@/utils/choice';

interface Props {
  label: string;
  options: readonly Choice<string>[];
  /** Empty while nothing is chosen. */
  value: string;
  onChange(value: string): void;
}

/** A mandatory field whose value is chosen from a list in a sheet. */
export function SelectField({ label, options, value, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SimpleInputBase
        label={label}
        isMandatory
        editable={false}
        value={options.find((option) => option.value === value)?.label}
        placeholder="Select an option"
        actionIcon="chevron-down"
        inputCallback={() => setIsOpen(true)}
      />
      <BottomSheet
        title={label}
        options={options.map((option) => ({ ...option, selected: option.value === value }))}
        onSelect={([chosen]) => onChange(chosen?.value ?? '')}
        showBottomSheet={isOpen}
        closeBottomSheet={() => setIsOpen(false)}
      />
    </>
  );
}
