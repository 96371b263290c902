import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing, Layout } from '@/theme';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';
import { Text } from '../Text/Text';

interface CheckoutBlockProps {
  title: string;
  /** Follows the title on its line. */
  accessory?: ReactNode;
  /** Dims the block under a spinner. */
  isLoading?: boolean;
}

/** One titled section of the checkout page. */
export function CheckoutBlock({
  title,
  accessory,
  isLoading = false,
  children,
}: PropsWithChildren<CheckoutBlockProps>) {
  return (
    <View>
      <View style={[styles.block, isLoading && styles.dimmed]}>
        <View style={styles.heading}>
          <Text role="heading" type="baseMediumBold">
            {title}
          </Text>
          {accessory}
        </View>
        {children}
      </View>
      <LoadingOverlay show={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  dimmed: { opacity: 0.6 },
  heading: { ...Layout.flexRowCenter, flexWrap: 'wrap', gap: CustomSpacing(6) },
});
