/*
 * Serves forms as web pages, mails the answers to the operator, and decides whether a user is
 * asked for feedback. One HTML page does for all forms: the server writes the texts of the chosen
 * form into its script, which builds either a scale or text fields from them. The script posts the
 * answers to the address it was loaded from, then tells the app or the page around it. Who has
 * given feedback is remembered in memory only.
 */
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { byCountry } from '../environment/countries';
import { serverSettings } from '../environment/settings';

/** The site that holds the exchange's forms. What people send arrives in the operator's outbox. */
export const forms: SandboxFeature = sandbox => {
  const { api, operator, pageSettings } = sandbox;
  // Registration is open only in countries that have a fiatToken. The id is the same for each
  // country and must stay a key of the texts below, as the form is looked up by it.
  serverSettings(sandbox).bring({
    fiat_agency_registration_enabled: byCountry(({ fiatToken }) => Boolean(fiatToken)),
    fiat_agency_registration_mobile_ids: byCountry(() => 'agency'),
  });
  // Worked out for each request, so the address follows the protocol and host by which the sandbox
  // was reached.
  pageSettings.FORMS_URL = ({ protocol, host }) => `${protocol}://${host}/sandbox/forms`;

  api.get('/sandbox/forms', async (_, reply) => reply.code(204).send());
  // Shared by both routes: the GET reads the language, the POST reads the body, which maps each
  // question to its answer.
  type Form = { Params: { id: string }; Querystring: { language?: string }; Body: Record<string, string> };
  api.get<Form>('/sandbox/forms/to/:id', async ({ params, query }, reply) => {
    // Any language but "vi" gets the English texts, also when none is given.
    const texts = (query.language === 'vi' ? vietnamese : english)[params.id as keyof typeof english];
    if (!texts) return reply.code(404).send('There is no such form.');
    // The first {} in the page is the script's empty form object, so nothing before it may contain
    // these two characters. The function as replacement keeps a $ in the texts from being read as
    // a replacement pattern.
    return reply.type('text/html; charset=utf-8').send(formPage.replace('{}', () => JSON.stringify(texts)));
  });
  api.post<Form>('/sandbox/forms/to/:id', async ({ params, body }) => {
    // The page names each field after its question, so a line of the mail reads "Your city Hue". A
    // scale sends its title with the score, such as "How likely are you to tell a friend about
    // Vantorix? 9".
    const text = Object.entries(body).map(([question, answer]) => `${question} ${answer}`);
    operator.send({
      kind: 'mail',
      to: 'forms@vantorix.example',
      subject: `Form "${params.id}"`,
      text: text.join('\n'),
    });
    return true;
  });

  // Each user is asked once.
  const answered = new Set<number>();
  api.get<{ Params: { identifier: string } }>('/api/v1/nps_feedbacks/:identifier', async request => {
    const { id } = signedIn(request);
    // Only this one identifier has a form. For others, and for users who have answered, the reply
    // is an empty object instead of an error.
    const isOpen = request.params.identifier === 'p2p-coin-to-fiat' && !answered.has(id);
    return isOpen ? { id: 1, form_url: 'https://forms.example/to/selling' } : {};
  });
  api.post('/api/v1/nps_feedbacks/:id', async request => {
    // What is kept is the user's id, not the one in the path: when user 7 posts to /1, the set
    // gets 7. Posting again changes nothing.
    answered.add(signedIn(request).id);
    return true;
  });
};

/**
 * The keys are the ids in the form's address. A form has either a scale, whose two words stand
 * below the ends of the buttons 0 to 10, or questions with a label for the send button. A scale
 * needs no such label, because a click on a number sends it.
 */
const english = {
  course: {
    title: 'Help us to make it better.',
    questions: ['What helped you most?', 'What was missing?'],
    send: 'Send',
    thanks: 'Thank you. Your answer makes the next courses better.',
  },
  selling: {
    title: 'How likely are you to tell a friend about Vantorix?',
    scale: ['Not at all', 'Very'],
    thanks: 'Thank you. This helps us to get better.',
  },
  agency: {
    title: 'Become an agent',
    questions: ['Your full name', 'Your city', 'Your phone number'],
    send: 'Send',
    thanks: 'Thank you. We will call you within two working days.',
  },
  'investment-contest': {
    title: 'Sign up for the investment contest',
    questions: ['Your username on Vantorix', 'Your team, if you have one'],
    send: 'Sign up',
    thanks: 'Thank you. We will write to you before the next contest begins.',
  },
};
/**
 * The type demands the same forms and fields as in English, so one lookup serves both. It doesn't
 * compare the number of questions, which has to be kept equal by hand. Answers to these arrive
 * under their Vietnamese questions.
 */
const vietnamese: typeof english = {
  course: {
    title: 'Giúp chúng tôi làm khóa học tốt hơn.',
    questions: ['Điều gì giúp bạn nhiều nhất?', 'Còn thiếu điều gì?'],
    send: 'Gửi',
    thanks: 'Cảm ơn bạn. Ý kiến của bạn giúp các khóa học sau tốt hơn.',
  },
  selling: {
    title: 'Bạn có sẵn lòng giới thiệu Vantorix cho bạn bè không?',
    scale: ['Không', 'Rất sẵn lòng'],
    thanks: 'Cảm ơn bạn. Ý kiến này giúp chúng tôi làm tốt hơn.',
  },
  agency: {
    title: 'Đăng ký làm đại lý',
    questions: ['Họ và tên', 'Thành phố', 'Số điện thoại'],
    send: 'Gửi',
    thanks: 'Cảm ơn bạn. Chúng tôi sẽ gọi cho bạn trong hai ngày làm việc.',
  },
  'investment-contest': {
    title: 'Đăng ký cuộc thi đầu tư',
    questions: ['Tên người dùng của bạn trên Vantorix', 'Đội của bạn, nếu có'],
    send: 'Đăng ký',
    thanks: 'Cảm ơn bạn. Chúng tôi sẽ viết cho bạn trước khi cuộc thi tới bắt đầu.',
  },
};

/** Asks for a number from 0 to 10, or several things in words. The page around it is told when it was sent. */
const formPage = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Vantorix</title>
<style>
*{box-sizing:border-box}
body{margin:0;font:14px/20px system-ui,sans-serif;color:#2F2839;background:#fff}
h1{margin:0 0 12px;font-size:16px;line-height:24px}
.scale{display:flex;gap:4px;max-width:560px}
form{max-width:480px;margin:0 auto;padding:16px}
.scale button{flex:1;min-width:0;height:44px;padding:0;border:1px solid #DFDBE5;border-radius:4px;background:#fff;font:600 14px system-ui;color:#2F2839;cursor:pointer}
.ends{max-width:560px;display:flex;justify-content:space-between;margin-top:4px;font-size:12px;color:#6E6779}
label{display:block;margin:0 0 12px;font-weight:600}
input{display:block;width:100%;height:48px;margin-top:4px;padding:0 12px;border:1px solid #C9C4D1;border-radius:4px;font:16px system-ui}
form button{width:100%;min-height:48px;border:0;border-radius:4px;background:#8442A6;color:#fff;font:600 16px system-ui;cursor:pointer}
</style>
<main></main>
<script>
const form = {};
const main = document.querySelector('main');
const add = (parent, name, text = '') => {
  const element = document.createElement(name);
  element.textContent = text;
  parent.append(element);
  return element;
};
const tell = text => (window.ReactNativeWebView ?? {postMessage: said => parent !== window && parent.postMessage(said, '*')}).postMessage(text);
async function send(answers) {
  await fetch(location.href, {method: 'POST', headers: {'content-type': 'application/json'}, body: JSON.stringify(answers)});
  main.textContent = form.thanks;
  tell('form-sent');
}
add(main, 'h1', form.title);
if (form.scale) {
  const scale = add(main, 'div');
  scale.className = 'scale';
  for (let score = 0; score <= 10; score++) add(scale, 'button', score).onclick = () => send({[form.title]: String(score)});
  const ends = add(main, 'div');
  ends.className = 'ends';
  for (const end of form.scale) add(ends, 'span', end);
} else {
  const fields = add(main, 'form');
  for (const question of form.questions) {
    const input = add(add(fields, 'label', question), 'input');
    input.name = question;
    input.required = true;
  }
  add(fields, 'button', form.send);
  fields.onsubmit = event => {
    event.preventDefault();
    send(Object.fromEntries(new FormData(fields)));
  };
}
</script>`;
