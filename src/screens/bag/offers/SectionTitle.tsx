import type { PropsWithChildren } from 'react';
import { HStack, Text } from '@/components';
import { CustomSpacing, Layout } from '@/theme';

export const SectionTitle = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <HStack alignItems="center" padding={CustomSpacing(16)} bottom={CustomSpacing(8)}>
    <Text role="heading" type="baseMediumBold" style={Layout.flex}>
      {title}
    </Text>
    {children}
  </HStack>
);
