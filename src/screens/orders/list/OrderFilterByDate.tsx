import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { BaseModal, Text } from '@/components';
import type { Sheet } from '@/components/BaseModal/useSheet';
import { t } from '@/i18n';
import type { OrderSearch } from '@/stores/profile/orders/OrderSearch';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { OrderDateFilter } from '@/types/orderRequests';

interface OrderFilterByDateProps {
  search: OrderSearch;
  sheet: Sheet;
  onChoose: (dates: OrderDateFilter) => void;
}

export const OrderFilterByDate = observer(({ search, sheet, onChoose }: OrderFilterByDateProps) => {
  const { orderDateFilterList, selectedDateFilter } = search;

  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: t('Filter by Date'), titleStyle: styles.title }}
      onClose={sheet.close}
    >
      <View role="radiogroup">
        {orderDateFilterList.map((dates) => {
          const isChosen = dates.key === selectedDateFilter?.key;
          return (
            <Pressable
              key={dates.key}
              role="radio"
              aria-checked={isChosen}
              style={[styles.row, isChosen && styles.chosen]}
              onPress={() => {
                onChoose(dates);
                sheet.close();
              }}
            >
              <Text type={isChosen ? 'textBaseBold' : 'default'}>{t(dates.name)}</Text>
            </Pressable>
          );
        })}
      </View>
    </BaseModal>
  );
});

const styles = StyleSheet.create({
  title: { fontSize: FONT_SIZE.fontSize18 },
  row: { padding: CustomSpacing(16) },
  chosen: { backgroundColor: Colors.ROSSIE_200 },
});
