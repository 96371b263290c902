import { StyleSheet } from 'react-native';
import { FONT_FAMILY } from '@/theme';
import { Text, type TextProps } from '../../Text/Text';

/** One of the app's own texts, in which `**` opens and closes a bold run. */
export function RichText({ children, style, type = 'default', ...props }: TextProps & { children: string }) {
  const runs = [...children.matchAll(/\*\*(.+?)\*\*|[^*]+/g)];
  return (
    <Text {...props} type={type} style={style}>
      {runs.map(({ 0: plain, 1: bold, index }) =>
        bold ? (
          <Text key={index} type={type} style={[style, styles.bold]}>
            {bold}
          </Text>
        ) : (
          plain
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  bold: { fontFamily: FONT_FAMILY.LATO_BOLD },
});
