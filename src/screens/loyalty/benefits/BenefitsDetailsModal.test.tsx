import { phone } from '@test/native/phone';
import { renderUi } from '@test/renderUi';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import type { BenefitVoucher } from '@/types/loyalty';
import { hideToast } from '@/utils/toast';
import { BenefitsDetailsModal } from './BenefitsDetailsModal';

const VOUCHER: BenefitVoucher = {
  _id: '1',
  description: 'Khusus untukmu',
  from_date: '2025-08-10T06:00:00Z',
  to_date: '2025-12-20T06:00:00Z',
  rules: { order: { min_amount: 150_000 } },
  total_quota: 4,
  available_quota: 3,
  voucher_info: { tnc: '<P class="lead">Sekali </P><p>pakai</p>' },
};
const PERIOD = '10 Agustus 2025 - 20 Desember 2025';

async function open(changes: Partial<BenefitVoucher>, isNonIndonesia = false) {
  const ref = createRef<SheetHandle>();
  const data = { ...VOUCHER, ...changes };
  renderUi(
    <BenefitsDetailsModal innerRef={ref} close={jest.fn()} data={data} isNonIndonesia={isNonIndonesia} />,
  );
  act(() => ref.current?.present());
  await screen.findByText('Khusus untukmu');
}

test.each([
  ['Free shipping', ['GRATIS PENGIRIMAN EXPRESS/TAHUN', '3 / 4 untuk tahun ini']],
  ['Upgrade Tier', ['UPGRADE TIER WELCOME VOUCHER', 'Rp150.000', PERIOD]],
  ['Birthday voucher', ['SPECIAL BIRTHDAY GIFT DARI KIVO', PERIOD]],
  ['Another', []],
])('a "%s" voucher shows its own title and facts', async (name, texts) => {
  await open({ name });
  const shown = screen.queryAllByText(/^[A-Z /]{4,}$|\d/).map(({ children }) => children.join(''));
  expect(shown).toEqual(texts);
});

test('the period is dated in Vietnamese on request, the terms run on, and the code is copied as it is', async () => {
  await open({ name: 'Birthday voucher', code: 'bday25' }, true);
  expect(screen.getByText(/^10 tháng 8 2025 - /i)).toBeTruthy();
  expect(screen.getByText('Sekali pakai')).toBeTruthy();
  expect(screen.getByText('BDAY25')).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: /^copy$/i }));
  expect(phone.clipboard).toBe('bday25');
  await screen.findAllByText('Copied!');
  act(hideToast);
});
