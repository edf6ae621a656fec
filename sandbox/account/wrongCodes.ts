import type { FastifyRequest } from 'fastify';
import { said } from '../core/languages';
import { Refusal, signedIn } from '../core/sandbox';
import { service } from '../core/service';
import { accountSafety } from './accountSafety';

const HOUR = 60 * 60_000;
const MOST = 10;
const DAY = 24 * HOUR;
/** More than one thief at one open browser gets to. */
const MOST_OF_ACCOUNT = 50;

/**
 * Keeps people from guessing codes. What is wrong counts where it was typed: a thief at an open browser is refused there,
 * while the owner can still prove who they are on any other device. Whoever has the owner's mailbox opens one session
 * after the other, and the codes of an app are there to protect against just that: so wrong ones count for the account
 * too, except where a right one was typed before.
 */
export const wrongCodes = service(sandbox => {
  const { clock } = sandbox;
  /** By session, and by user: when each came, in ms since the epoch. */
  const all = new Map<string, number[]>();
  const ofAccounts = new Map<number, number[]>();
  /** The sessions of those who have proven who they are. */
  const proven = new Set<string>();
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
      const wrongOfAccount = (ofAccounts.get(user.id) ?? []).filter(at => at > clock.now() - DAY);
      if (wrongOfAccount.length >= MOST_OF_ACCOUNT && !proven.has(session))
        throw new Refusal(
          429,
          said(
            'Too many wrong codes were entered for your account. Try again tomorrow, or write to our support team.',
            'Tài khoản của bạn đã bị nhập sai mã quá nhiều lần. Hãy thử lại vào ngày mai hoặc liên hệ bộ phận hỗ trợ.',
          ),
        );
      if (check()) {
        all.delete(session);
        proven.add(session);
        return true;
      }
      all.set(session, [...wrong, clock.now()]);
      ofAccounts.set(user.id, [...wrongOfAccount, clock.now()]);
      if (wrong.length + 1 === MOST)
        accountSafety(sandbox).tell(
          user,
          said('Someone has entered ten wrong codes', 'Có người đã nhập sai mã mười lần'),
        );
      return false;
    },
  };
});
