import { ACCOUNTS } from '@sandbox/data/accounts';
import { renderUi } from '@test/renderUi';
import { sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CardEntryForm, type CardEntryFormProps } from './CardEntryForm';

const METHOD = { _id: 'card', code: 'credit_debit_card', name: 'Card' };
const DETAILS = { card_exp_month: '09', card_exp_year: '2099', card_cvv: '1234' };

async function typeCard(props: CardEntryFormProps, button: string) {
  const store = await startApp(ACCOUNTS.sari);
  renderUi(<CardEntryForm paymentData={METHOD} {...props} />, { store });
  fireEvent.changeText(screen.getByLabelText('Nomor Kartu'), '3782 8224x6310005');
  fireEvent.changeText(screen.getByLabelText('Masa Berlaku'), '09999');
  expect(screen.getByRole('button', { name: button })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('CVV'), '1234');
  return {
    payment: store.checkoutStore.payment,
    submit: () => fireEvent.press(screen.getByRole('button', { name: button })),
  };
}

test('the order takes the digits alone, and the payment block the grouped number', async () => {
  const { payment, submit } = await typeCard({}, 'Add this card');
  submit();
  expect(payment.usedPaymentMethod).toMatchObject({
    ...DETAILS,
    card_number: '378282246310005',
    save_cc: false,
  });
  expect(payment.selectedCC).toEqual({ masked_card: '3782-8224-6310-005' });
});

test('a retry hands the grouped card over, though it cannot be saved, and writes nothing', async () => {
  const onSuccessEdit = jest.fn();
  const { payment, submit } = await typeCard({ isCheckout: true, paymentData: null, onSuccessEdit }, 'Retry');
  await sandbox.fail('POST /api/payment');
  fireEvent.press(screen.getByRole('checkbox'));
  submit();
  await screen.findByText('*Kartu tidak ditemukan');
  expect(onSuccessEdit).toHaveBeenCalledWith({ ...DETAILS, card_number: '3782-8224-6310-005' });
  expect(payment.usedPaymentMethod).toBeNull();

  // A toast would be read as the payment's failure, and make her pay again, or as its success.
  const toasts = watchToasts();
  await sandbox.recover();
  await sandbox.drop('/midtrans-token?');
  submit();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Retry' })).toBeDisabled());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Retry' })).toBeEnabled());
  await sandbox.recover();
  submit();
  await waitFor(() => expect(screen.getByRole('checkbox')).not.toBeChecked());
  // Other cards are told of after a second.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(toasts()).toEqual([]);
});

test('a card that could not be saved is not taken', async () => {
  const { payment, submit } = await typeCard({ modal: true, onManageCard: true }, 'Save new card');
  await sandbox.fail('POST /api/payment');
  submit();
  await screen.findByText('*Kartu tidak ditemukan');
  expect(payment.usedPaymentMethod).toBeNull();

  // The next card has not been tried yet.
  screen.rerender(<CardEntryForm key="next" modal onManageCard paymentData={METHOD} />);
  expect(screen.getByLabelText('Nomor Kartu')).toHaveDisplayValue('');
  expect(screen.queryByText('*Kartu tidak ditemukan')).toBeNull();
});
