import { useReducer, useRef, useState } from 'react';
import { type ActionOptions, useAction } from './useAction';

/** A message for each invalid field. Anything falsy counts as valid: `{ pan: !pan && 'Required' }`. */
type FormErrors<Values> = { [Name in keyof Values]?: string | false };

interface FormState<Values> {
  values: Values;
  touched: { [Name in keyof Values]?: boolean };
  /** Set from outside, usually after a server's refusal. */
  errors: FormErrors<Values>;
}

type FormAction<Values> =
  | { type: 'UPDATE_FIELD'; name: keyof Values; value: Values[keyof Values] }
  | { type: 'TOUCH'; names: (keyof Values)[] }
  | { type: 'SET_ERRORS'; errors: FormErrors<Values> }
  | { type: 'RESET'; values: Values };

function formReducer<Values>(state: FormState<Values>, action: FormAction<Values>): typeof state {
  switch (action.type) {
    case 'UPDATE_FIELD':
      return {
        values: { ...state.values, [action.name]: action.value },
        touched: { ...state.touched, [action.name]: false },
        errors: { ...state.errors, [action.name]: undefined },
      };
    case 'TOUCH': {
      const touched = Object.fromEntries(action.names.map((name) => [name, true]));
      return { ...state, touched: { ...state.touched, ...touched } };
    }
    case 'SET_ERRORS':
      return { ...state, errors: { ...state.errors, ...action.errors } };
    case 'RESET':
      return { values: action.values, touched: {}, errors: {} };
  }
}

function mapFields<Values extends object, Result>(
  values: Values,
  map: (name: keyof Values) => Result,
) {
  const names = Object.keys(values) as (keyof Values)[];
  return Object.fromEntries(names.map((name) => [name, map(name)])) as Record<keyof Values, Result>;
}

const hasErrors = (errors: object = {}) => Object.values(errors).some(Boolean);

type TextFieldName<Values> = {
  [Name in keyof Values]: string extends Values[Name] ? Name : never;
}[keyof Values];

interface FormOptions<Values> extends ActionOptions {
  /** Read once. It must have a key for every field. */
  initialValues: Values;
  validate?(values: Values): FormErrors<Values>;
  /** Runs only with valid values, and never twice at a time. */
  onSubmit(values: Values, form: FormSetters<Values>): unknown;
}

export interface FormSetters<Values> {
  setValue<Name extends keyof Values>(name: Name, value: Values[Name]): void;
  /** Leaves the messages of other fields as they are. They don't block `submit`. */
  setErrors(errors: FormErrors<Values>): void;
  reset(values: Values): void;
}

/**
 * The state of a form. A field shows its validation message once it is touched, which it is after
 * losing focus or after a submit. Editing it hides its message again.
 */
export function useForm<Values extends object>({
  initialValues,
  validate,
  onSubmit,
  onError,
}: FormOptions<Values>) {
  const [state, dispatch] = useReducer(formReducer<Values>, {
    values: initialValues,
    touched: {},
    errors: {},
  });
  const { values, touched } = state;

  // So that `setValue` and `submit` can follow each other in one handler.
  const latestValues = useRef(values);
  const setters: FormSetters<Values> = {
    setValue(name, value) {
      latestValues.current = { ...latestValues.current, [name]: value };
      dispatch({ type: 'UPDATE_FIELD', name, value });
    },
    setErrors: (errors) => dispatch({ type: 'SET_ERRORS', errors }),
    reset(next) {
      latestValues.current = next;
      dispatch({ type: 'RESET', values: next });
    },
  };
  // Created once, so that a keystroke renders only its own field.
  const [handlers] = useState(() =>
    mapFields(initialValues, (name) => ({
      onChangeText: (value: Values[keyof Values]) => setters.setValue(name, value),
      onBlur: () => dispatch({ type: 'TOUCH', names: [name] }),
    })),
  );

  const invalid: FormErrors<Values> = validate?.(values) ?? {};
  const errors = mapFields(
    values,
    (name): string => (touched[name] && invalid[name]) || state.errors[name] || '',
  );
  const [send, isSubmitting] = useAction(() => onSubmit(latestValues.current, setters), {
    onError,
  });

  return {
    ...setters,
    values,
    /** The message to show for each field; empty if there is none. */
    errors,
    touched,
    isValid: !hasErrors(invalid),
    isSubmitting,
    /** Props for a text input. */
    field: <Name extends TextFieldName<Values>>(name: Name) => ({
      value: values[name],
      error: errors[name],
      ...handlers[name],
    }),
    submit() {
      dispatch({ type: 'TOUCH', names: Object.keys(values) as (keyof Values)[] });
      if (!hasErrors(validate?.(latestValues.current))) send();
    },
  };
}
