import { createContext, type RefObject, useContext } from 'react';
import { View, type ViewProps } from 'react-native';

interface FormParts {
  field: RefObject<View | null>;
  footer: RefObject<View | null>;
  onLayout(): void;
}

/** Where a form's field and its footer are, for the page to keep both above the keyboard. */
export const FormPartsContext = createContext<Partial<FormParts>>({});

/** The end of a form, with the button that leads on. */
export function FormFooter(props: ViewProps) {
  const { footer, onLayout } = useContext(FormPartsContext);
  return <View ref={footer} onLayout={onLayout} {...props} />;
}
