import { useReducer } from 'react';

type Errors<Values> = Partial<Record<keyof Values, string>>;

export interface FormState<Values> {
  values: Values;
  errors: Errors<Values>;
}

export type FormAction<Values> =
  | { type: 'UPDATE_FIELD'; field: keyof Values; value: Values[keyof Values] }
  | { type: 'SET_ERRORS'; errors: Errors<Values> };

/** A new value takes the field's error away: it was about the old one. */
export function formReducer<Values>(
  { values, errors }: FormState<Values>,
  action: FormAction<Values>,
): FormState<Values> {
  if (action.type === 'SET_ERRORS') return { values, errors: action.errors };
  const { field, value } = action;
  return { values: { ...values, [field]: value }, errors: { ...errors, [field]: undefined } };
}

/** The state of every form: a value and an error for each field. */
export function useForm<Values extends object>(initial: Values) {
  const [{ values, errors }, dispatch] = useReducer(formReducer<Values>, {
    values: initial,
    errors: {},
  });
  return {
    values,
    errors,
    update: <Field extends keyof Values>(field: Field, value: Values[Field]) =>
      dispatch({ type: 'UPDATE_FIELD', field, value }),
    setErrors: (found: Errors<Values>) => dispatch({ type: 'SET_ERRORS', errors: found }),
  };
}
