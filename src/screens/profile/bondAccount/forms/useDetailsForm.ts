import { type Dispatch, type SetStateAction, useState } from 'react';
import type { ThirdPartyData } from '@/api/userRecords';
import { useAction } from '@/hooks/useAction';
import { keepEdits } from './keepEdits';

/** What every form of the bond account gets from its screen. */
export interface DetailsProps {
  /** The stored details; undefined until they are loaded. */
  thirdpartyData?: ThirdPartyData;
  setThirdPartyData: Dispatch<SetStateAction<ThirdPartyData | undefined>>;
}

/**
 * A form over some of the stored details. `read` returns its values for them. When the details
 * change, as after a save, the form shows the new ones, except in fields edited meanwhile.
 */
export function useDetailsForm<Values extends Record<keyof Values, string>>(
  { thirdpartyData, setThirdPartyData }: DetailsProps,
  read: (details?: ThirdPartyData) => Values,
) {
  const [form, setForm] = useState(() => {
    const values = read(thirdpartyData);
    return { details: thirdpartyData, values, unedited: values };
  });
  if (form.details !== thirdpartyData) {
    const unedited = read(thirdpartyData);
    const values = keepEdits(form.values, form.unedited, unedited);
    setForm({ details: thirdpartyData, values, unedited });
  }

  const [save, isSaving] = useAction(
    async (send: (values: Values) => Promise<ThirdPartyData | undefined>) => {
      const sent = form.values;
      const saved = await send(sent);
      if (!saved) return;
      setForm((current) => ({ ...current, unedited: sent }));
      setThirdPartyData((current) => ({ ...current, ...saved }));
    },
  );

  const change = (changes: Partial<Values>) =>
    setForm((current) => ({ ...current, values: { ...current.values, ...changes } }));

  return {
    values: form.values,
    change,
    /** Props for an input or a select. */
    field: (name: keyof Values) => ({
      value: form.values[name],
      onChange: (value: string) => change({ [name]: value } as Partial<Values>),
    }),
    /** Runs `send`, and takes over the stored details that it resolves with. */
    save,
    isSaving,
  };
}
