import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, HeaderLeftDefault, Text } from '@/components';
import { Colors, CustomSpacing, dimensions, FONT_FAMILY } from '@/theme';
import type { HeaderSpec } from './headerSpec';

function LeftPart({ kind, title, titleShare, onBackPress, renderLeft }: HeaderSpec): ReactNode {
  if (kind === 'bare') return null;
  if (kind === 'stackTitle') {
    return (
      <>
        {renderLeft ? renderLeft() : <Header onBackPress={onBackPress} />}
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </>
    );
  }
  return (
    <HeaderLeftDefault
      // A link may open a route without its title parameter.
      title={title ?? ''}
      titleOnly={kind === 'titleOnly'}
      onBackPress={onBackPress}
      style={titleShare ? [styles.titleFont, { maxWidth: dimensions.screenWidth * titleShare }] : undefined}
    />
  );
}

/** Drawn by the app on both systems: the platforms' own bars clip or re-centre a left part that holds a title. */
export function HeaderBar({ spec, height }: { spec: HeaderSpec; height: number }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, !spec.flat && styles.line, { height: height + top, paddingTop: top }]}>
      <View style={styles.left}>
        <LeftPart {...spec} />
        {spec.detail && (
          <Text type="textBaseSmall" numberOfLines={1} style={styles.detail}>
            {spec.detail}
          </Text>
        )}
      </View>
      {spec.right && <Header {...spec.right} />}
    </View>
  );
}

const titleFont = {
  fontFamily: FONT_FAMILY.LATO_BOLD,
  fontSize: CustomSpacing(18),
  lineHeight: CustomSpacing(21.6),
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: Colors.WHITE,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.BRIGHT_GRAY },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  titleFont,
  detail: { flex: 1, marginLeft: 12, textAlign: 'right', color: Colors.CHARCOAL_600 },
  title: { ...titleFont, flexShrink: 1, marginLeft: 16 },
});
