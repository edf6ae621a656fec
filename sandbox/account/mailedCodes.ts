import type { FastifyRequest } from 'fastify';
import { said } from '../core/languages';
import { messageLimits } from '../core/messageLimits';
import { signedIn } from '../core/sandbox';
import { secretDigits } from '../core/secrets';
import { service } from '../core/service';
import { accountSafety } from './accountSafety';
import { wrongCodes } from './wrongCodes';

interface MailedCodes {
  /** Counts one more mail that asks whether somebody wants what they do right now, and refuses it after too many. */
  count(request: FastifyRequest): void;
  /** Writes a new one to the user who asks, for something that they do right now. */
  send(request: FastifyRequest, subject: string): string;
  /** Whether this is the code. However many codes somebody has sent, they can't guess on. */
  isRight(request: FastifyRequest, code: string, typed: unknown): boolean;
}

/** The codes in our mails, for actions that need their user's mailbox. */
export const mailedCodes = service((sandbox): MailedCodes => {
  const { operator } = sandbox;
  const count = ({ session }: FastifyRequest) => messageLimits(sandbox).count(`code ${session}`, 60);
  return {
    count,
    send(request, subject) {
      const user = signedIn(request);
      count(request);
      const code = secretDigits();
      operator.send({
        kind: 'mail',
        to: user.record.email,
        subject,
        text: said(
          "If this wasn't you, don't give the code to anyone, and lock your account now.",
          'Nếu không phải bạn yêu cầu, đừng đưa mã cho bất kỳ ai và hãy khóa tài khoản ngay.',
        ),
        code,
        denial: accountSafety(sandbox).lockPage(user),
      });
      return code;
    },
    isRight: (request, code, typed) => wrongCodes(sandbox).judge(request, () => String(typed ?? '').trim() === code),
  };
});
