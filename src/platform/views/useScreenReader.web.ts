/** Browsers don't tell. */
export const useScreenReader = () => false;
