import { useState } from 'react';

// A sheet's content stays mounted while it slides out, and can be reopened before it is gone.

/** Counts the openings of a sheet. Use it as the key of what must start afresh each time. */
export function useShowingCount(isOpen: boolean): number {
  const [showing, setShowing] = useState({ isOpen, count: 0 });
  if (showing.isOpen !== isOpen) setShowing({ isOpen, count: showing.count + (isOpen ? 1 : 0) });
  return showing.count;
}

/** State that returns to `initial` each time the sheet opens. */
export function useStatePerShowing<T>(isOpen: boolean, initial: T): [T, (value: T) => void] {
  const showing = useShowingCount(isOpen);
  const [state, setState] = useState({ showing, value: initial });
  return [
    state.showing === showing ? state.value : initial,
    (value) => setState({ showing, value }),
  ];
}

/** Follows a prop while the sheet is open, and keeps its last value while the sheet slides out. */
export function useLastShown<T>(isOpen: boolean, value: T): T {
  const [shown, setShown] = useState({ value });
  if (isOpen && !Object.is(shown.value, value)) setShown({ value });
  return shown.value;
}
