/*
 * Builds the page that shows the app in a phone-sized frame, beside the demo accounts and hints
 * for trying it out. The account list also feeds the message printed when the sandbox starts by
 * itself, so a change to it shows in both places.
 */
import { ACCOUNTS, ONE_TIME_CODE } from './data/accounts';

export const DEMO_ACCOUNTS = [
  { ...ACCOUNTS.sari, about: 'Indonesia, with orders, reviews and points' },
  { ...ACCOUNTS.linh, about: 'Vietnam, with orders, reviews and points' },
  { ...ACCOUNTS.dewi, about: 'Indonesia, new member' },
  { ...ACCOUNTS.mai, about: 'Vietnam, new member' },
];

const accountRow = ({ email, password, about }: (typeof DEMO_ACCOUNTS)[number]) =>
  `<li><code>${email}</code> <code>${password}</code><br>${about}</li>`;

/**
 * The frame's height leaves out 52px for its own margins and borders: twice 16 plus twice 10. The
 * buttons need this page and the app to share an origin: one calls into the frame's window, and
 * the other clears the localStorage that both have in common, then reloads the page and the frame
 * with it.
 */
export const phoneFrame = () => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<title>Kivo preview</title>
<style>
  body { margin: 0; min-height: 100vh; display: flex; flex-wrap: wrap; gap: 56px; align-items: center;
    justify-content: center; background: #fdf1f4; color: #3a2a30; font: 15px/1.6 system-ui, sans-serif }
  iframe { width: 390px; height: clamp(568px, 100vh - 52px, 844px); margin: 16px;
    border: 10px solid #2b2226; border-radius: 36px; background: #fff }
  aside { width: 440px; max-height: 100vh; overflow-y: auto }
  h2 { margin-bottom: 0 }
  button { padding: 6px 12px; font: inherit; cursor: pointer }
  h1 { color: #d6336c }
  ul { padding: 0; list-style: none }
  li { margin-bottom: 14px }
  code { padding: 2px 6px; border-radius: 4px; background: #fff; user-select: all }
</style>
<iframe title="Kivo" src="/" allow="clipboard-write"></iframe>
<aside>
  <h1>Kivo preview</h1>
  <p>The app runs against a local sandbox: nothing is charged, sent or kept after it stops.</p>
  <p>If the app asks for a country, pick that of the account you will use. Scroll by dragging or with the wheel.</p>
  <p>
    <button onclick="frames[0].kivoPreview.receive('back')">Back button (Esc)</button>
    <button onclick="localStorage.clear(); location.reload()">Reinstall the app</button>
  </p>
  <h2>Demo accounts</h2>
  <ul>${DEMO_ACCOUNTS.map(accountRow).join('')}</ul>
  <p>Every one-time code is <code>${ONE_TIME_CODE}</code>.</p>
  <h2>Paying</h2>
  <p>Any well-formed card is accepted, such as <code>4111 1111 1111 1111</code>; a card or wallet number that ends in <code>0002</code> is declined. Pay other orders on the <a href="/pay" target="_blank">payments page</a>. Voucher codes: <code>GLOW10</code>, <code>GIFT500</code>.</p>
</aside>
</html>`;
