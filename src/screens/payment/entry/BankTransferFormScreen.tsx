import { useState } from 'react';
import { GlobalButton } from '@/components';
import type { ScreenProps } from '@/types/navigation';
import type { BankAccount } from '@/types/order';
import { PaymentPage } from '../PaymentPage';
import { PayerAccount } from './PayerAccount';
import { TransferTips } from './TransferTips';
import { useMethodEntry } from './useMethodEntry';

export function BankTransferFormScreen({ route }: ScreenProps<'BankTransferFormScreen'>) {
  const { confirm } = useMethodEntry(route.params);
  const { bank_transfer_list, user_bank_accounts: saved } = route.params.data;
  const { bank, account_branch, account_name, account_number, logo } = bank_transfer_list ?? {};
  const [payer, setPayer] = useState<BankAccount>({
    bank_name: saved?.bank_name || bank?.name,
    account_number: saved?.account_number,
    account_name: saved?.name,
  });

  const confirmAccounts = () =>
    confirm({
      tavrine: {
        account_branch,
        account_name,
        account_number,
        bank_id: bank?.id,
        bank_name: bank?.name,
        logo,
      },
      id_bank_account: saved?._id ?? null,
      ...payer,
    });

  return (
    <PaymentPage
      underHeader
      footer={
        <GlobalButton
          size="xlarge"
          label="Confirm"
          disabled={!Object.values(payer).every(Boolean)}
          onPress={confirmAccounts}
        />
      }
    >
      <PayerAccount payer={payer} onChange={setPayer} />
      <TransferTips />
    </PaymentPage>
  );
}
