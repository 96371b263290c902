import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { CheckBox } from '../../CheckBox/CheckBox';
import { Text } from '../../Text/Text';

/** A titled block of a filter page, closed by a line. Its content minds the side margins itself. */
export const FilterSection = ({
  title,
  action,
  children,
}: PropsWithChildren<{ title: string; action?: ReactNode }>) => (
  <View style={styles.section}>
    <View style={[Layout.flexRowBetween, inset]}>
      <Text role="heading" type="ratingLabel">
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);

interface TickProps {
  label: string;
  checked: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const Tick = ({ label, checked, style, onPress }: TickProps) => (
  <CheckBox
    checked={checked}
    size={18}
    hitSlop={6}
    spacerSize={CustomSpacing(8)}
    containerStyle={style}
    onChange={onPress}
  >
    <Text type="textBaseMedium">{label}</Text>
  </CheckBox>
);

export const FilterAvailableTavrine = (tick: Pick<TickProps, 'checked' | 'onPress'>) => (
  <FilterSection title="Availability">
    <Tick {...tick} label="Available in Tavrine" style={inset} />
  </FilterSection>
);

export const inset: ViewStyle = { marginHorizontal: PAGE_MARGIN };

const styles = StyleSheet.create({
  section: {
    gap: CustomSpacing(12),
    paddingVertical: CustomSpacing(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.NEUTRAL_300,
  },
});
