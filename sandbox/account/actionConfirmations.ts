import type { FastifyRequest } from 'fastify';
import type { Actionable, ActionableType, ActionConfirmation } from '@/features/account/action-confirmation/records';
import { marketOf, said } from '../core/languages';
import { missing, refuse } from '../core/refuse';
import { signedIn } from '../core/sandbox';
import { secretDigits } from '../core/secrets';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { accountSafety } from './accountSafety';
import { authenticator } from './authenticator';
import { mailedCodes } from './mailedCodes';
import { proofs } from './proofs';

interface HeldBack {
  actionable_type: ActionableType;
  actionable: Actionable;
  /** What the mail says that somebody wants: "Send 0.1 BTC". */
  wish: string;
  /** Runs once, when it is confirmed. What it gives stands in the answer to that and nowhere else, as a new key does. */
  carryOut(): object | undefined;
  /** Runs when nobody has confirmed it in time, or somebody has guessed too often. */
  callOff?(): void;
}

interface ActionConfirmations {
  /** "This needs a confirmation": holds the action back, writes to its user, and gives the id for the confirmation page. */
  ask(request: FastifyRequest, action: HeldBack): number;
  of(user: SandboxUser, id: number): ActionConfirmation;
  /** Carries the action out if the code is right. */
  confirm(request: FastifyRequest, id: number, code: unknown): ActionConfirmation;
  /** Its user never asked for it. Refused once it is carried out: nobody may believe that their money is still there. */
  deny(user: SandboxUser, id: number): void;
  /** The action was taken back: there is nothing to confirm any more. */
  forget(id: number): void;
}

interface Waiting extends HeldBack {
  user: SandboxUser;
  isConfirmed: boolean;
  /** For those who have neither an authenticator app nor touch id. */
  mailedCode?: string;
  wrong: number;
}

/** What a trusted device may do without a code. */
const TAKES_MONEY: ActionableType[] = ['CoinWithdrawal', 'CoinGift', 'FiatWithdrawal'];
const HALF_AN_HOUR = 30 * 60_000;
const MOST_WRONG = 5;

/** Holds sensitive actions back until their user has proven once more who they are. */
export const actionConfirmations = service((sandbox): ActionConfirmations => {
  const { clock, operator } = sandbox;
  const codes = authenticator(sandbox);
  const all = new Map<number, Waiting>();
  let lastId = 0;

  function find(user: SandboxUser, id: number) {
    const found = all.get(id);
    if (found?.user !== user)
      missing(
        "We couldn't find this request. It may have expired or been cancelled.",
        'Không tìm thấy yêu cầu này. Yêu cầu có thể đã hết hạn hoặc đã bị hủy.',
      );
    return found;
  }
  const recordOf = (id: number, { isConfirmed, actionable_type, actionable }: Waiting): ActionConfirmation => ({
    ...{ id, actionable_type, actionable },
    status: isConfirmed ? 'confirmed' : 'pending',
  });

  const callOff = (id: number) => {
    const waiting = all.get(id);
    if (!waiting || waiting.isConfirmed) return;
    all.delete(id);
    waiting.callOff?.();
  };

  function finish(id: number) {
    const waiting = all.get(id);
    if (!waiting) return;
    try {
      waiting.carryOut();
      waiting.isConfirmed = true;
    } catch {
      callOff(id);
    }
  }

  function checkMailed(request: FastifyRequest, id: number, waiting: Waiting, code: unknown) {
    if (mailedCodes(sandbox).isRight(request, String(waiting.mailedCode), code)) return;
    waiting.wrong += 1;
    if (waiting.wrong >= MOST_WRONG) callOff(id);
    refuse(
      waiting.wrong < MOST_WRONG
        ? said(
            'This code is not right. Enter the one from our latest email.',
            'Mã không đúng. Hãy nhập mã trong email mới nhất của chúng tôi.',
          )
        : said(
            'Too many wrong codes, so we cancelled this request. Start again.',
            'Bạn đã nhập sai quá nhiều lần nên chúng tôi đã hủy yêu cầu này. Hãy thực hiện lại từ đầu.',
          ),
    );
  }

  return {
    ask(request, action) {
      const user = signedIn(request);
      const { email, country_code } = user.record;
      const isTrusted = TAKES_MONEY.includes(action.actionable_type) && proofs(sandbox).isKnown(request);
      if (!isTrusted) mailedCodes(sandbox).count(request);
      lastId += 1;
      const mailedCode = codes.isOn(user) || isTrusted ? undefined : secretDigits();
      all.set(lastId, {
        ...action,
        ...{ user, mailedCode },
        isConfirmed: false,
        wrong: 0,
      });
      const id = lastId;
      clock.after(HALF_AN_HOUR, () => callOff(id));
      if (isTrusted) {
        // After the answer: whoever asked notes first that it waits.
        setImmediate(() => finish(id));
        accountSafety(sandbox).tell(
          user,
          `${action.wish} ${said('from a device that you trust', 'từ một thiết bị bạn tin cậy')}`,
        );
        return id;
      }
      const home = `${request.protocol}://${request.headers.host}/home/${marketOf(request) ?? country_code}`;
      operator.send({
        kind: 'mail',
        to: email,
        subject: `${said('Confirm', 'Xác nhận')}: ${action.wish}`,
        text: said(
          "It waits until you enter your code. If this wasn't you, press \"It wasn't me\", and don't give the code to anyone.",
          'Yêu cầu sẽ chờ cho đến khi bạn nhập mã. Nếu không phải bạn yêu cầu, hãy nhấn "Không phải tôi" và đừng đưa mã cho bất kỳ ai.',
        ),
        link: `${home}/action/${lastId}/confirm`,
        denial: `${home}/action/${lastId}/deny`,
        code: mailedCode,
      });
      return lastId;
    },
    of: (user, id) => recordOf(id, find(user, id)),
    deny(user, id) {
      if (find(user, id).isConfirmed)
        refuse(
          "It's too late to cancel: this was confirmed already. If it wasn't you, lock your account now.",
          'Không thể hủy nữa: yêu cầu này đã được xác nhận. Nếu không phải bạn, hãy khóa tài khoản ngay.',
        );
      callOff(id);
    },
    forget: id => void all.delete(id),
    confirm(request, id, code) {
      const waiting = find(signedIn(request), id);
      if (waiting.isConfirmed) return recordOf(id, waiting);
      if (waiting.mailedCode) checkMailed(request, id, waiting, code);
      else codes.demand(request, code);
      const news = waiting.carryOut();
      waiting.isConfirmed = true;
      const record = recordOf(id, waiting);
      return { ...record, actionable: { ...record.actionable, ...news } };
    },
  };
});
