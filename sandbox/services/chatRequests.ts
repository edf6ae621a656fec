/*
 * Takes a message from the support form, mails it to the operator and, for a signed-in sender,
 * announces an answer later. Both effects wait on the sandbox clock, so the request itself returns
 * at once.
 */
import type { ChatRequestRecord } from '@/navigation/web-header/support/records';
import { said } from '../core/languages';
import { refuse } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';

/** What people ask the support team through the website's form. Whoever is signed in gets the answer there. */
export const chatRequests: SandboxFeature = ({ api, clock, notices, operator }) => {
  api.post<{ Body: Partial<ChatRequestRecord> }>('/api/v1/chat_requests', async ({ body, user }) => {
    const { name = '', email = '', content = '' } = body;
    if (!String(email).includes('@'))
      refuse("We can't answer without your full email address.", 'Chúng tôi cần địa chỉ email đầy đủ để trả lời bạn.');
    clock.after(1000, () =>
      operator.send({
        kind: 'mail',
        to: 'support@vantorix.example',
        subject: `${name} <${email}>`,
        text: String(content),
      }),
    );
    // Counted from the request, so it follows the mail by 4000. Guests have no account to notify.
    if (user)
      clock.after(5000, () =>
        notices.notify(user.id, {
          classification: 'message',
          message: said(
            'Our support team has answered your message. Check your email.',
            'Bộ phận hỗ trợ đã trả lời tin nhắn của bạn. Hãy xem email.',
          ),
          path: `/home/${user.record.country_code}/notifications`,
        }),
      );
    return true;
  });
};
