import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BaseModal, type Sheet, Text } from '@/components';
import { t } from '@/i18n';
import type { OrderSearch } from '@/stores/profile/orders/OrderSearch';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { OrderDateFilter } from '@/types/orderRequests';

interface OrderFilterByDateProps {
  search: OrderSearch;
  sheet: Sheet;
  onChoose: (dates: OrderDateFilter) => void;
}

const DateOptions = observer(({ search, sheet, onChoose }: OrderFilterByDateProps) => (
  <View role="radiogroup">
    {search.orderDateFilterList.map((dates) => {
      const isChosen = dates.key === search.selectedDateFilter?.key;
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
));

export const OrderFilterByDate = memo((props: OrderFilterByDateProps) => (
  <BaseModal
    innerRef={props.sheet.ref}
    enableDynamicSizing
    bottomSafeAreaHeight
    headerParams={{ title: t('Filter by Date'), titleStyle: styles.title }}
    onClose={props.sheet.close}
  >
    <DateOptions {...props} />
  </BaseModal>
));

const styles = StyleSheet.create({
  title: { fontSize: FONT_SIZE.fontSize18 },
  row: { padding: CustomSpacing(16) },
  chosen: { backgroundColor: Colors.ROSSIE_200 },
});
