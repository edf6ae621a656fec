import type { FastifyRequest } from 'fastify';
import { said } from '../core/languages';
import { Refusal, signedIn } from '../core/sandbox';
import { service } from '../core/service';
import { accountSafety } from './accountSafety';

const HOUR = 60 * 60_000;
const MOST = 10;

/**
 * Keeps people from guessing codes. What is wrong counts where it was typed: a thief at an open browser is refused there,
 * while the owner can still prove who they are on any other device. Guesses don't multiply with sessions, as nobody opens
 * one without the owner's mailbox.
 */
export const wrongCodes = service(sandbox => {
  const { clock } = sandbox;
  /** By session: when each came, in ms since the epoch. */
  const all = new Map<string, number[]>();
  return {
    /** Whether the code that was typed is right, as `check` says. Nothing is checked any more after too many wrong ones. */
    judge(request: FastifyRequest, check: () => boolean) {
      const user = signedIn(request);
      const { session = '' } = request;
      const wrong = (all.get(session) ?? []).filter(at => at > clock.now() - HOUR);
      if (wrong.length >= MOST)
        throw new Refusal(
          429,
          said(
            'Too many wrong codes. Log out and in again, or try again in an hour.',
            'Bạn đã nhập sai quá nhiều lần. Hãy đăng xuất rồi đăng nhập lại, hoặc thử lại sau một giờ.',
          ),
        );
      const isRight = check();
      if (isRight) all.delete(session);
      else all.set(session, [...wrong, clock.now()]);
      if (!isRight && wrong.length + 1 === MOST)
        accountSafety(sandbox).tell(
          user,
          said('Someone has entered ten wrong codes', 'Có người đã nhập sai mã mười lần'),
        );
      return isRight;
    },
  };
});
