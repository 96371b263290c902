import { type QrAction, qrAction, storeFilter } from './qrRules';

const chatUrl = 'https://chat.example.com';
const CHAT = `${chatUrl}/811?text=Halo%20Kak`;
const link = (action: string, value: string) =>
  `https://kivo.example.com/?action=${action}&value=${encodeURIComponent(value)}`;

test.each<[string, QrAction]>([
  ['kivo-store12-register', { kind: 'store', qrCode: 'kivo-store12-register' }],
  ['KIVO-STORE12', { kind: 'invalid' }],
  ['see kivo-store12', { kind: 'invalid' }],
  ['register now', { kind: 'invalid' }],
  ['https://kivo.example.com/register/sari', { kind: 'invitation' }],
  [link('login', 'kivo-store12-register'), { kind: 'invitation' }],
  [link('login', 'kivo-store12-a&b'), { kind: 'store', qrCode: 'kivo-store12-a&b' }],
  [link('login', 'other'), { kind: 'invalid' }],
  ['action=login&value=%', { kind: 'invalid' }],
  [CHAT, { kind: 'chat', mobileNumber: '811', message: 'Halo Kak' }],
  [link('cs', CHAT), { kind: 'chat', mobileNumber: '811', message: 'Halo Kak' }],
  [`https://other.example.com/9?text=chat.example.com/`, { kind: 'chat' }],
  ['action=cs', { kind: 'chat' }],
])('%s', (text, action) => {
  expect(qrAction(text, { chatUrl, authenticated: true })).toEqual(action);
});

test.each(['kivo-store12', link('login', 'other')])('a guest has to sign in for %s', (text) => {
  expect(qrAction(text, { chatUrl, authenticated: false })).toEqual({ kind: 'signIn' });
});

test.each([
  ['kivo-store 12 -x-y', { id: '12' }],
  ['kivo-store-12', { id: '' }],
  ['kivo-store1e3', { id: '1e3' }],
  ['kivo-store5fa3b8-x', { _id: '5fa3b8' }],
])('%s names its store', (code, filter) => {
  expect(storeFilter(code)).toEqual(filter);
});
