import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { EventTag, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';

export const Section = ({
  title,
  isEvent,
  children,
}: PropsWithChildren<{ title: string; isEvent?: boolean }>) => (
  <View style={orderStyles.section}>
    <View style={orderStyles.row}>
      <Text role="heading" type="baseBold16Label">
        {title}
      </Text>
      {isEvent && <EventTag />}
    </View>
    {children}
  </View>
);
