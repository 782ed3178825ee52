import type { ReactNode } from 'react';
import { CopyButton } from './CopyButton';

interface Props {
  orderId: string;
  /** The id, in the card's own text style. */
  children: ReactNode;
}

export const CopyOrderIdButton = ({ orderId, children }: Props) => (
  <CopyButton text={orderId} name="transaction id">
    {children}
  </CopyButton>
);
