import { said } from '../core/languages';
import { Refusal } from '../core/sandbox';
import { secretDigits } from '../core/secrets';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { accountSafety } from './accountSafety';

interface MailedCodes {
  make(): string;
  /** Writes a new one to the user, for something that they do right now. */
  send(user: SandboxUser, subject: string): string;
  /** Whether this is the code. Whoever guesses is refused for an hour, however many codes they have sent. */
  isRight(user: SandboxUser, code: string, typed: unknown): boolean;
}

const HOUR = 60 * 60_000;
const MOST_WRONG = 10;

/** The codes in our mails, for actions that need their user's mailbox. */
export const mailedCodes = service((sandbox): MailedCodes => {
  const { clock, operator } = sandbox;
  /** By user: when each wrong code came, in ms since the epoch. */
  const guesses = new Map<number, number[]>();
  return {
    make: secretDigits,
    send(user, subject) {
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
    isRight({ id }, code, typed) {
      const wrong = (guesses.get(id) ?? []).filter(at => at > clock.now() - HOUR);
      if (wrong.length >= MOST_WRONG)
        throw new Refusal(
          429,
          said(
            'Too many wrong codes. Try again in an hour.',
            'Bạn đã nhập sai quá nhiều lần. Hãy thử lại sau một giờ.',
          ),
        );
      if (String(typed ?? '').trim() === code) return true;
      guesses.set(id, [...wrong, clock.now()]);
      return false;
    },
  };
});
