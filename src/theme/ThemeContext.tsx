/*
 * Holds the current theme name in React state and shares it through context, together with a
 * function that flips it.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';

export const THEMES = { LIGHT: 'LIGHT', DARK: 'DARK' } as const;

export type ThemeName = keyof typeof THEMES;

export interface ThemeContextValue {
  theme: ThemeName;
  toggleTheme: () => void;
}

/**
 * Without a provider above, readers get the light theme and a toggle that does nothing.
 */
const ThemeContext = createContext<ThemeContextValue>({
  theme: THEMES.LIGHT,
  toggleTheme: () => {},
});

export function ThemeProvider({ children }: { children?: ReactNode }) {
  const [theme, setTheme] = useState<ThemeName>(THEMES.LIGHT);
  // The updater form makes two toggles in one batch cancel out.
  const toggleTheme = () =>
    setTheme((current) => (current === THEMES.LIGHT ? THEMES.DARK : THEMES.LIGHT));

  return <ThemeContext value={{ theme, toggleTheme }}>{children}</ThemeContext>;
}

export function useTheme(): ThemeContextValue {
  return useContext(ThemeContext);
}
