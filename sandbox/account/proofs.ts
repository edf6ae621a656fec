import type { FastifyRequest } from 'fastify';
import { said } from '../core/languages';
import { Refusal, signedIn } from '../core/sandbox';
import { service } from '../core/service';
import { accountSafety } from './accountSafety';
import { authenticator } from './authenticator';
import { devices } from './devices';
import { mailedCodes } from './mailedCodes';

interface Proofs {
  /** The device in hand has proven who it belongs to, and its user wants no code there. */
  isKnown(request: FastifyRequest): boolean;
  /** Whoever has just proven who they are wants no code there from now on. */
  trustDevice(request: FastifyRequest): void;
  /**
   * Money or coin is about to go to somebody else, whatever for: whoever just sits at an open browser has an accomplice.
   * Refused with `code_needed` until the same request brings a code in its header `X-Code`. `wish` says what for, "Pay
   * 20 USDT to chidi": the mailed code is good for that alone. In the day after a change of protection nothing leaves at
   * all, but for what `isOwed`: whoever has paid gets their coins.
   */
  demand(request: FastifyRequest, wish: string, isOwed?: boolean): void;
}

interface Mailed {
  wish: string;
  code: string;
  until: number;
}

const HALF_AN_HOUR = 30 * 60_000;

export const proofs = service((sandbox): Proofs => {
  const { clock } = sandbox;
  const codes = authenticator(sandbox);
  const mailed = mailedCodes(sandbox);
  const safety = accountSafety(sandbox);
  /** By session: what somebody asks for elsewhere makes no code old. */
  const waiting = new Map<string, Mailed>();

  function isKnown(request: FastifyRequest) {
    const { settings, coin_transfers_stopped_until } = signedIn(request).record;
    // Trust that is a day old has been noticed by its owner.
    const isCalm = (coin_transfers_stopped_until ?? 0) <= clock.seconds();
    return isCalm && devices(sandbox).isTrusted(request) && !settings?.trusted_withdrawal_otp_required;
  }

  function isRight(request: FastifyRequest, wish: string, typed: unknown) {
    if (codes.isOn(signedIn(request))) return codes.accepts(request, typed);
    const { session = '' } = request;
    const sent = waiting.get(session);
    if (sent?.wish !== wish || sent.until < clock.now() || !mailed.isRight(request, sent.code, typed)) return false;
    waiting.delete(session);
    return true;
  }

  function trustDevice(request: FastifyRequest) {
    if (devices(sandbox).trust(request))
      safety.changed(signedIn(request), said('You trust a device now', 'Bạn vừa tin cậy một thiết bị'));
  }

  return {
    isKnown,
    trustDevice,
    demand(request, wish, isOwed) {
      if (isKnown(request)) return;
      const user = signedIn(request);
      if (!isOwed) safety.checkMoneyMayLeave(user);
      const { 'x-code': typed, 'x-trust-device': trusts } = request.headers;
      if (typed === undefined) {
        if (!codes.isOn(user)) {
          const code = mailed.send(request, `${said('Confirm', 'Xác nhận')}: ${wish}`);
          waiting.set(request.session ?? '', { wish, code, until: clock.now() + HALF_AN_HOUR });
        }
        throw new Refusal(
          403,
          said(
            'This needs your code. Nothing has left your account.',
            'Thao tác này cần mã của bạn. Chưa có khoản nào rời khỏi tài khoản.',
          ),
          'code_needed',
        );
      }
      if (!isRight(request, wish, typed))
        throw new Refusal(
          403,
          said(
            'This code is not right. Enter the newest one; each works once.',
            'Mã không đúng. Hãy nhập mã mới nhất; mỗi mã chỉ dùng được một lần.',
          ),
          'code_needed',
        );
      if (trusts === 'true') trustDevice(request);
    },
  };
});
