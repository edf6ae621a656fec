/*
 * Runs a support chat in memory: it opens conversations, serves the chat page, stores messages and
 * counts unseen answers. A client first opens a conversation and then uses its id for the page and
 * the messages. The page fetches the messages every three seconds, and that fetch marks them as
 * seen. The greeting, one timed reply and the operator's own answers all enter through the same
 * helper.
 */
import { said } from '../core/languages';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { secretCode } from '../core/secrets';

interface Conversation {
  id: string;
  /**
   * Absent for guests, whose conversation can be found by its id alone.
   */
  userId?: number;
  /**
   * Only ever appended to: the count of seen messages serves as an index into this list, and the
   * page counts what it has shown in the same way.
   */
  messages: { from: 'user' | 'support'; text: string; at: number }[];
  /** How many messages the user has seen. */
  seen: number;
}

/** The support messenger: a page that the apps show over themselves, with somebody who answers. */
export const support: SandboxFeature = ({ api, users, clock, operator }) => {
  const conversations = new Map<string, Conversation>();
  // The id is tested first because guests have none: undefined would otherwise equal the undefined
  // of another guest's conversation.
  const ofUser = (userId?: number) => [...conversations.values()].find(one => userId && one.userId === userId);
  const find = (id: string) => {
    const found = conversations.get(id);
    if (!found) missing('This conversation has ended.', 'Cuộc trò chuyện này đã kết thúc.');
    return found;
  };
  const answer = (conversation: Conversation, text: string) =>
    conversation.messages.push({ from: 'support', text, at: clock.now() });
  const path = '/sandbox/services/support';

  api.post(`${path}/conversations`, async request => {
    // A signed-in user keeps one conversation, which the unread count and the operator's action
    // rely on. A guest gets a new one each time.
    const known = ofUser(request.user?.id);
    if (known) return { id: known.id };
    // The message routes ask for nothing but this id, so it must be hard to guess.
    const conversation: Conversation = { id: secretCode(24), userId: request.user?.id, messages: [], seen: 0 };
    // Nothing is seen yet, so a new conversation starts with one unread message.
    answer(conversation, said('Hello! How can we help?', 'Xin chào! Chúng tôi có thể giúp gì cho bạn?'));
    conversations.set(conversation.id, conversation);
    return { id: conversation.id };
  });
  api.get<{ Querystring: { conversation?: string } }>(`${path}/unread`, async request => {
    // An id in the query goes before the user's own conversation. If neither is found, the count
    // is 0, not an error.
    const conversation = conversations.get(request.query.conversation ?? '') ?? ofUser(request.user?.id);
    // With a greeting, a question and two answers, of which only the greeting is seen, slice(1)
    // leaves three messages. Two of them are from support, so the count is 2.
    const unseen = conversation?.messages.slice(conversation.seen) ?? [];
    return { count: unseen.filter(message => message.from === 'support').length };
  });

  api.get<{ Params: { id: string } }>(`${path}/conversations/:id`, async ({ params }, reply) => {
    // Called only for its failure: an unknown id must not get a page.
    find(params.id);
    return reply.type('text/html; charset=utf-8').send(page);
  });
  api.get<{ Params: { id: string } }>(`${path}/conversations/:id/messages`, async ({ params }) => {
    const conversation = find(params.id);
    // Reading is what marks messages as seen, so an open page that keeps fetching also keeps the
    // unread count down.
    conversation.seen = conversation.messages.length;
    return { messages: conversation.messages };
  });
  api.post<{ Params: { id: string }; Body: { text: string } }>(
    `${path}/conversations/:id/messages`,
    async ({ params, body }) => {
      const conversation = find(params.id);
      // Has to be worked out before the push below, or the new message itself would count and the
      // timed reply would never come.
      const isFirst = !conversation.messages.some(message => message.from === 'user');
      // Longer texts are cut to their first 2000 characters.
      conversation.messages.push({ from: 'user', text: String(body.text).slice(0, 2000), at: clock.now() });
      if (isFirst)
        clock.after(3000, () =>
          answer(
            conversation,
            said(
              "Thank you. We're looking into it and will reply here.",
              'Cảm ơn bạn. Chúng tôi đang xem và sẽ trả lời tại đây.',
            ),
          ),
        );
      // Gives the whole list, from which the page skips what it already shows. Sending doesn't
      // mark anything as seen.
      return { messages: conversation.messages };
    },
  );

  operator.add({
    name: 'support-answer',
    group: 'Phones',
    label: 'Answer a user in the support messenger',
    fields: { username: 'linh', text: 'Your question is solved. Is there anything else?' },
    run({ username, text }) {
      // Finds only conversations opened while signed in, as those of guests carry no user id.
      const conversation = ofUser(users.byName(username ?? '')?.id);
      if (!conversation) missing(`"${username}" has not written to support yet.`);
      answer(conversation, text ?? '');
    },
  });
};

/**
 * One page for all conversations: its script takes the id from its own address and fills the input
 * from the "draft" query. Fetches can overlap, so the number shown never falls: if a reply with 3
 * messages comes after one with 4, slice(4) adds nothing and the number stays 4. Messages are set
 * as textContent, so markup in them appears as plain text.
 */
const page = `<!doctype html><html lang="${said('en', 'vi')}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${said('Support', 'Hỗ trợ')}</title>
<style>
*{box-sizing:border-box}
body{margin:0;height:100vh;display:flex;flex-direction:column;font:14px/20px system-ui,sans-serif;color:#2F2839;background:#F6F4F8}
main{flex:1;overflow:auto;padding:16px;display:flex;flex-direction:column;gap:8px}
p{margin:0;max-width:80%;padding:8px 12px;border-radius:4px;background:#fff;white-space:pre-wrap;overflow-wrap:anywhere}
p.user{align-self:flex-end;background:#8442A6;color:#fff}
form{display:flex;gap:8px;padding:12px;background:#fff;border-top:1px solid #DFDBE5}
input{flex:1;min-width:0;height:44px;padding:0 12px;border:1px solid #DFDBE5;border-radius:4px;font:inherit}
button{height:44px;padding:0 16px;border:0;border-radius:4px;background:#8442A6;color:#fff;font:600 14px system-ui;cursor:pointer}
</style>
<main aria-live="polite"></main>
<form><input name="text" aria-label="${said('Your message', 'Tin nhắn của bạn')}" placeholder="${said('Write a message', 'Viết tin nhắn')}" autocomplete="off" required><button>${said('Send', 'Gửi')}</button></form>
<script>
const place = document.querySelector('main'), form = document.querySelector('form');
let shown = 0;
form.text.value = new URLSearchParams(location.search).get('draft') ?? '';
async function load(options) {
  const {messages} = await (await fetch(location.pathname + '/messages', options)).json();
  for (const {from, text} of messages.slice(shown)) {
    const line = place.appendChild(document.createElement('p'));
    line.className = from;
    line.textContent = text;
    line.scrollIntoView();
  }
  shown = Math.max(shown, messages.length);
}
form.addEventListener('submit', event => {
  event.preventDefault();
  load({method: 'POST', headers: {'content-type': 'application/json'}, body: JSON.stringify({text: form.text.value})});
  form.reset();
});
load();
setInterval(load, 3000);
</script></html>`;
