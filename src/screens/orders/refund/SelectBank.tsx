import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  BaseModal,
  LetterList,
  LoadFailure,
  LoadingOverlay,
  type Sheet,
  SimpleSearchBar,
  Spacer,
  Text,
} from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { RefundBank } from '@/types/orderRequests';
import { refundStyles } from './refundStyles';
import type { RefundRequestFlow } from './useRefundRequest';

interface BankListProps {
  bankList: RefundBank[];
  onSelectBank: (bank: RefundBank) => void;
}

interface SelectBankProps extends Omit<BankListProps, 'bankList'> {
  sheet: Sheet;
  flow: Pick<RefundRequestFlow, 'bankList' | 'isLoadingBanks' | 'loadBanks'>;
}

export const SelectBank = ({ sheet, flow, ...list }: SelectBankProps) => (
  <BaseModal
    innerRef={sheet.ref}
    snapList={['65%']}
    headerParams={{ title: 'PILIH BANK', titleStyle: refundStyles.sheetTitle }}
    onClose={sheet.close}
  >
    {flow.bankList && <BankList {...list} bankList={flow.bankList} />}
    {!flow.bankList && !flow.isLoadingBanks && <LoadFailure onRetry={flow.loadBanks} />}
    <LoadingOverlay show={flow.isLoadingBanks} />
  </BaseModal>
);

function BankList({ bankList, onSelectBank }: BankListProps) {
  const [keyword, setKeyword] = useState('');

  return (
    <View style={[orderStyles.sheetBody, Layout.flex]}>
      <SimpleSearchBar
        placeholder="Cari nama bank"
        cursorColor={Colors.BLACK_NEUTRAL_900}
        style={[styles.search, keyword !== '' && styles.activeSearch]}
        onKeywordChange={setKeyword}
      />
      <LetterList<RefundBank>
        data={bankList.filter(({ BANK_NAME }) => BANK_NAME.toLowerCase().includes(keyword.toLowerCase()))}
        ListFooterComponent={<Spacer bottomSafeAreaHeight />}
        renderItem={(bank) => (
          <Pressable role="button" style={styles.row} onPress={() => onSelectBank(bank)}>
            <Text type="textBaseSmall" style={styles.name}>
              {bank.BANK_NAME.toUpperCase()}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { borderWidth: 1, borderColor: Colors.NEUTRAL_100 },
  activeSearch: { borderColor: Colors.NEUTRAL_300, backgroundColor: Colors.WHITE },
  row: { paddingVertical: CustomSpacing(16), borderBottomWidth: 1, borderColor: Colors.NEUTRAL_300 },
  name: { letterSpacing: 1 },
});
