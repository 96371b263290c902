import type { PropsWithChildren } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FONT_FAMILY } from '@/theme';

/** A bold run that keeps the size and colour of the text around it. */
export const Bold = ({ children }: PropsWithChildren) => <Text style={styles.bold}>{children}</Text>;

const styles = StyleSheet.create({ bold: { fontFamily: FONT_FAMILY.LATO_BOLD } });
