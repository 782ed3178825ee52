import type { ComponentProps } from 'react';
import { WebPageView } from '../WebPageView';
import { ClosablePage } from './ClosablePage';

interface Props extends ComponentProps<typeof WebPageView> {
  isOpen: boolean;
  onClose(): void;
  /** Shown in place of `title`, which is then only the accessible name. */
  heading?: string;
  /** For pages that can't start over: see `Layer`. */
  staysWhenCovered?: boolean;
}

/** A web page on the full screen. */
export function WebPageLayer({ isOpen, onClose, heading, staysWhenCovered, ...page }: Props) {
  return (
    <ClosablePage
      isOpen={isOpen}
      onClose={onClose}
      title={page.title}
      heading={heading}
      staysWhenCovered={staysWhenCovered}
    >
      {/* The layer outlasts a showing while it slides out; the page must not. */}
      {isOpen && <WebPageView {...page} />}
    </ClosablePage>
  );
}
