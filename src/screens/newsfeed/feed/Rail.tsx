import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { Divider, Icon, Text } from '@/components';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';

interface RailProps {
  icon: IconComponent;
  title: string;
  tint?: string;
  /** Has no band under it. */
  isLast?: boolean;
  children: ReactNode;
}

/** One section of the all tab. */
export function Rail({ icon, title, tint, isLast, children }: RailProps) {
  return (
    <>
      <View role="region" aria-label={title} style={[styles.rail, { backgroundColor: tint }]}>
        <View style={styles.heading}>
          <Icon xml={icon} width={22} height={22} />
          <Text role="heading" type="textBaseBold" style={styles.title}>
            {title}
          </Text>
        </View>
        {children}
      </View>
      {!isLast && <Divider size={8} />}
    </>
  );
}

const styles = StyleSheet.create({
  rail: { gap: CustomSpacing(16), paddingTop: CustomSpacing(16), paddingBottom: CustomSpacing(20) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
  },
  title: { fontSize: CustomSpacing(18), lineHeight: CustomSpacing(21.6) },
});
