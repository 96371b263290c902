import { memberById, sessions } from '../../data/members';
import { articleAt } from '../../data/web/articles';
import { content, escapeHtml } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

const STYLE = `
  body { margin: 0; font: 15px/1.5 system-ui, sans-serif; color: #2b2230; background: #faf7f8 }
  nav { padding: 14px 20px; background: #2b2230; color: #fff; letter-spacing: 3px }
  header { padding: 24px 20px; background: #fde8ee }
  h1 { margin: 4px 0; font: 600 22px sans-serif }
  h2 { margin: 0 0 4px; font-size: 16px }
  p { margin: 0 }
  small, a { color: #b3254f }
  section, li { margin: 12px 16px; padding: 14px 16px; border-radius: 12px; background: #fff }
  ul { margin: 0 0 80px; padding: 0; list-style: none }
  li { width: fit-content; max-width: 70% }
  .own { margin-left: auto; background: #b3254f; color: #fff }
  footer { padding: 12px 20px 28px }
  form { position: fixed; inset: auto 0 0; display: flex; gap: 8px; padding: 12px; background: #fff }
  input, button { padding: 10px 16px; border: 1px solid #ddd; border-radius: 20px; font: inherit }
  input { flex: 1; min-width: 0 }
  button { border: 0; background: #b3254f; color: #fff }`;

/** The web sites know a member by the sign-on cookie alone. */
function visitorOf(call: Call) {
  const token = /(?:^|; )sso_token=([^;]+)/.exec(call.request.get('Cookie') ?? '')?.[1];
  return memberById(sessions.find((session) => session.ssoToken === token)?.memberId);
}

const ENGLISH = { member: 'Signed in as', guest: 'Browsing as a guest', chat: 'Chat with an adviser' };
const VIETNAMESE = { member: 'Xin chào', guest: 'Bạn chưa đăng nhập', chat: 'Trò chuyện với chuyên viên' };

function webPage(
  call: Call,
  { title, lead }: { title: string; lead: string },
  body: string,
  words = ENGLISH,
) {
  const visitor = visitorOf(call);
  return content(
    'html',
    `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
${call.query.appsmode === '1' ? '' : '<nav>TAVRINE</nav>'}
<header>
  <small>${visitor ? `${words.member} ${escapeHtml(visitor.first_name)}` : words.guest}</small>
  <h1>${escapeHtml(title)}</h1>
  <p>${escapeHtml(lead)}</p>
</header>
${body}`,
  );
}

function articlePage(call: Call) {
  const isVietnamese = call.param('site').startsWith('vn.');
  const words = isVietnamese ? VIETNAMESE : ENGLISH;
  const article = articleAt(call.param('path'), isVietnamese);
  const sections = Object.entries(article.sections).map(
    ([heading, text]) => `<section><h2>${heading}</h2><p>${text}</p></section>`,
  );
  const mode = call.query.appsmode === '1' ? '?appsmode=1' : '';
  const footer = `<footer><a href="/web/shop/live-chat${mode}">${words.chat}</a></footer>`;
  return webPage(call, article, sections.join('') + footer, words);
}

const chatPage = (call: Call) =>
  webPage(
    call,
    { title: 'Tavrine Care', lead: 'Online every day from 09:00 to 21:00.' },
    `<ul><li>Hi! How can we help you today?</li></ul>
<form>
  <input aria-label="Message" placeholder="Type a message" required value="${escapeHtml(call.query.text ?? '')}">
  <button>Send</button>
</form>
<script>
  const [form] = document.forms;
  const say = (textContent, className) =>
    document.querySelector('ul').append(Object.assign(document.createElement('li'), { textContent, className }));
  form.onsubmit = (event) => {
    event.preventDefault();
    say(form[0].value, 'own');
    say('Thank you. An adviser will be with you shortly.', '');
    form[0].value = '';
  };
</script>`,
  );

export const routes: Routes = {
  'GET /web/chat': chatPage,
  'GET /web/chat/:number': chatPage,
  'GET /web/shop/live-chat': chatPage,
  'GET /web/:site': articlePage,
  'GET /web/:site/*path': articlePage,
};
