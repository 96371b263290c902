import { isValidEmail, isValidID, isValidURL } from './textTests';

test.each([
  [isValidID, ['5C1aa60e56941c32a3245bf6'], ['1'.repeat(24), 'a'.repeat(24), 'a1']],
  // The last would take minutes with a pattern that backtracks.
  [isValidEmail, ['A.b-c@mail.example.co.id'], ['a..b@example.com', 'a@example.c', `${'a'.repeat(60)}!`]],
  [isValidURL, ['see example.com/me', 'https://www.example.com'], ['example', 'a.com', 'example.COM']],
])('%p', (passes, accepted, refused) => {
  expect([...accepted, ...refused].filter((text) => passes(text))).toEqual(accepted);
});
