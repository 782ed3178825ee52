import { createContext, type Dispatch, type ReactNode, type SetStateAction, useState } from 'react';

interface DropdownGroup {
  openDropdownId: string | undefined;
  setOpenDropdownId: Dispatch<SetStateAction<string | undefined>>;
}

export const DropdownContext = createContext<DropdownGroup | undefined>(undefined);

/** A group of dropdowns, of which at most one is open. */
export function DropdownProvider({ children }: { children: ReactNode }) {
  const [openDropdownId, setOpenDropdownId] = useState<string>();
  return (
    <DropdownContext value={{ openDropdownId, setOpenDropdownId }}>{children}</DropdownContext>
  );
}
