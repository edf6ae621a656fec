/*
 * Takes messages from people who want to work with the exchange and lets signed-in users join the
 * partner program. Both routes end in a mail that the operator's side sends out, and the contact
 * addresses are added to the server settings at the start.
 */
import type { ContactMessage } from '@/features/company/partners/records';
import { said } from '../core/languages';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { serverSettings } from '../environment/settings';

const team = 'partners@vantorix.example';

/** People who would like to work with the exchange, and users who bring others to it. */
export const partners: SandboxFeature = sandbox => {
  const { api, clock, operator } = sandbox;
  serverSettings(sandbox).bring({
    support_email: 'support@vantorix.example',
    marketing_email: 'marketing@vantorix.example',
    contact_email: 'press@vantorix.example',
  });

  api.post<{ Body: { contact_message?: Partial<ContactMessage> } }>('/api/v1/contact_messages', async ({ body }) => {
    // Fields left out become empty strings, so only the email decides whether the message is
    // accepted.
    const { name = '', email = '', company = '', message = '' } = body.contact_message ?? {};
    if (!String(email).includes('@'))
      refuse("We can't answer without your full email address.", 'Chúng tôi cần địa chỉ email đầy đủ để trả lời bạn.');
    // The company is added with a comma only if there is one; an empty one leaves nothing behind.
    const sender = `${name} <${email}>${company && `, ${company}`}`;
    // The mail follows a second later by the sandbox's clock, so the answer doesn't wait for it.
    clock.after(1000, () => operator.send({ kind: 'mail', to: team, subject: sender, text: String(message) }));
    return true;
  });

  api.post('/api/v1/partner_program/activate', async request => {
    const user = signedIn(request);
    if (user.record.partner_program_activated) refuse('You are a partner already.', 'Bạn đã là đối tác.');
    // Set before the mail goes out; a second activation meets the check above and sends no other
    // welcome.
    user.record.partner_program_activated = true;
    operator.send({
      kind: 'mail',
      to: user.record.email,
      subject: said('Welcome, partner', 'Chào mừng đối tác'),
      text: said(
        'Tell us how you would like to bring people to Vantorix: just answer this email.',
        'Hãy trả lời email này và cho biết bạn muốn đưa mọi người đến với Vantorix như thế nào.',
      ),
    });
    return true;
  });
};
