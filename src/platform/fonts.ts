import { useFonts } from 'expo-font';

/** Registers each file under its family name. Also true after a failure: the system face then stands in. */
export function useFontFiles(files: Record<string, number>) {
  const [loaded, error] = useFonts(files);
  return loaded || error !== null;
}
