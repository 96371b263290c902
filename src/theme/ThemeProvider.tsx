import { createContext, type PropsWithChildren, useContext } from 'react';
import { theme as appTheme, type Theme } from './theme';

const ThemeContext = createContext(appTheme);

export function ThemeProvider({ theme, children }: PropsWithChildren<{ theme: Theme }>) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export const useTheme = () => useContext(ThemeContext);
