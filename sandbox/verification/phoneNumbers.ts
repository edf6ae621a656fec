/*
 * Lets a user prove a phone number by typing back a code that was sent to it. A request for a
 * number checks it with the phone book, stores one code for the user and sends the message through
 * the operator. The right code gives the user the number, and `prove` then settles what follows
 * from it. Removal goes the other way and needs a code from the authenticator app. The handlers
 * share `codes` and `removed`, both kept by user id in memory.
 */
import type { PhoneCode } from '@/features/verification/phone/records';
import { accountSafety } from '../account/accountSafety';
import { authenticator } from '../account/authenticator';
import { said } from '../core/languages';
import { messageLimits } from '../core/messageLimits';
import { forPeople } from '../core/people';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { secretDigits } from '../core/secrets';
import type { SandboxUser } from '../core/users';
import { serverSettings } from '../environment/settings';
import { phoneBook } from './phoneBook';
import { prove } from './prove';

type Body<Field extends string> = { Body: Partial<Record<Field, string>> };

/** A code under way, and what the user doesn't see of it. */
interface SentCode extends PhoneCode {
  code: string;
  /** Unix seconds until which it is good. */
  until: number;
  /**
   * Wrong tries at this very code: a new one begins at 0 again.
   */
  wrong: number;
}

/**
 * In seconds. It is longer than `UNTIL_NEXT`, so an expired code never holds back the next one.
 */
const GOOD_FOR = 300;
const UNTIL_NEXT = 15;
const MOST_WRONG = 5;
/** Within an hour, whatever the numbers. */
const MOST_SENT = 10;
/** Whoever got no message twice is called. */
const FIRST_CALL = 3;

/** Phone numbers are proven with a code that is sent to them. */
export const phoneNumbers: SandboxFeature = sandbox => {
  const { api, clock, operator } = sandbox;
  operator.hint('Phone numbers', 'One that ends in 000 is refused.');
  const book = phoneBook(sandbox);
  // One entry for each user, so a code for another number replaces the one before.
  const codes = new Map<number, SentCode>();
  const safety = accountSafety(sandbox);
  /** Users who had a number before. */
  const removed = new Set<number>();

  serverSettings(sandbox).bring({
    new_design_phone_verification_enabled: true,
    all_countries_for_phone_verification_enabled: true,
  });

  // `count` tells which message this is for the number: 1 and 2 go as SMS, from 3 on it is a call.
  // A code sent at second 1000 is good until 1300, and the next one can be had from 1015.
  function send(user: SandboxUser, number: string, count: number): SentCode {
    // Counted by user and not by number, so switching numbers doesn't start a new count.
    messageLimits(sandbox).count(`phone ${user.id}`, MOST_SENT);
    const code = secretDigits();
    const verification_method = count < FIRST_CALL ? 'sms' : 'call';
    const text = said(`Your Vantorix code is ${code}.`, `Mã Vantorix của bạn là ${code}.`);
    operator.send({ kind: 'sms', to: number, subject: verification_method === 'call' ? 'Call' : 'SMS', text, code });
    const sent = {
      number,
      verification_method,
      otp_retry_count: count,
      otp_request_countdown_ended_at_timestamp: clock.seconds() + UNTIL_NEXT,
      code,
      until: clock.seconds() + GOOD_FOR,
      wrong: 0,
    } as const;
    codes.set(user.id, sent);
    return sent;
  }

  // Leaves out what must stay here: with `code` in the answer, the app could prove a number
  // without the message.
  const told = ({ code: _, until: __, wrong: ___, ...code }: SentCode): PhoneCode => code;
  /** Whoever is too fast gets no second code, and learns when the time has come. */
  const again = (user: SandboxUser, last: SentCode) =>
    clock.seconds() < last.otp_request_countdown_ended_at_timestamp
      ? last
      : send(user, last.number, last.otp_retry_count + 1);

  /** The code that was sent to this number. */
  function sentTo(user: SandboxUser, number?: string) {
    const sent = codes.get(user.id);
    if (sent && sent.number === number) return sent;
    refuse('Enter your phone number again.', 'Hãy nhập lại số điện thoại của bạn.');
  }

  api.get('/api/v1/phone_numbers', async (request): Promise<{ awaited: PhoneCode | null }> => {
    const sent = codes.get(signedIn(request).id);
    // An expired code is no longer awaited, but its entry stays and `request_otp` can still renew
    // it.
    return { awaited: sent && sent.until > clock.seconds() ? told(sent) : null };
  });

  api.post<Body<'number' | 'country_code'>>('/api/v1/phone_numbers', async request => {
    const user = signedIn(request);
    if (user.record.phone_number_verified)
      refuse('Your phone number is already verified.', 'Số điện thoại của bạn đã được xác minh.');
    const number = book.accepted(user, request.body.number);
    const last = codes.get(user.id);
    // Another number or an expired code starts over at count 1. The same number with a good code
    // goes to `again`, which repeats the last answer during the countdown and sends with a higher
    // count after it.
    if (last?.number !== number || last.until <= clock.seconds()) return told(send(user, number, 1));
    return told(again(user, last));
  });

  api.post<Body<'number'>>('/api/v1/phone_numbers/request_otp', async request => {
    const user = signedIn(request);
    return told(again(user, sentTo(user, request.body.number)));
  });

  api.post<Body<'number' | 'otp'>>('/api/v1/phone_numbers/verify', async request => {
    const user = signedIn(request);
    const sent = sentTo(user, request.body.number);
    // Looked at before the code itself: after five wrong tries even the right code is refused,
    // until a new one is sent.
    if (sent.wrong >= MOST_WRONG)
      refuse('Too many wrong codes. Send another one.', 'Bạn đã nhập sai quá nhiều lần. Hãy gửi lại mã.');
    if (sent.until <= clock.seconds())
      refuse('This code has expired. Send another one.', 'Mã này đã hết hạn. Hãy gửi lại mã.');
    if (request.body.otp !== sent.code) {
      // Changes the stored entry, and has to come before `refuse`, which ends the request.
      sent.wrong += 1;
      refuse("This code isn't right. Check the newest message.", 'Mã không đúng. Hãy xem lại tin nhắn mới nhất.');
    }
    // The number is checked a second time, as minutes may have passed since the code went out. If
    // it is refused now, the code isn't used up.
    book.give(user, book.accepted(user, sent.number));
    const news = said(`Your phone number is ${sent.number} now`, `Số điện thoại của bạn nay là ${sent.number}`);
    // A newcomer's first number takes nobody's place.
    if (removed.has(user.id)) safety.changed(user, news);
    else safety.tell(user, news);
    codes.delete(user.id);
    prove(sandbox, user, { phone_number_status: 'verified', phone_number_verified: true });
    return { success: true };
  });

  api.post<Body<'number'>>('/api/v1/phone_numbers/request_support', async request => {
    const { record } = signedIn(request);
    operator.send({
      kind: 'mail',
      to: 'support@vantorix.example',
      subject: `No code for ${record.username}`,
      text: `${record.username} gets no code at ${request.body.number}.`,
    });
    return true;
  });

  api.post<Body<'authy_code'>>('/api/v1/phone_numbers/remove', async request => {
    const user = signedIn(request);
    if (!user.record.authenticator_enabled)
      refuse(
        'Turn on the authenticator app in your settings first: we need its code to remove your number.',
        'Hãy bật ứng dụng xác thực trong phần cài đặt trước: cần có mã của ứng dụng để gỡ số điện thoại.',
        'authenticator_required',
      );
    // A wrong code is an ordinary answer with a flag here, not a refusal.
    if (!authenticator(sandbox).accepts(request, request.body.authy_code)) return { wrong_authy: true };
    book.take(user);
    // From now on, a new number of this user is reported by `changed` instead of `tell`.
    removed.add(user.id);
    safety.changed(user, said('Your phone number was removed', 'Đã gỡ số điện thoại của bạn'));
    prove(sandbox, user, { phone_number_status: 'empty', phone_number_verified: false });
    return { success: true };
  });

  forPeople(
    sandbox,
    {
      linh: '+84912345418',
      chidi: '+2348031234567',
      thandi: '+27821234567',
      arjun: '+919812345678',
      hoa: '+84987654321',
      sizwe: '+27831234567',
      bola: '+2348051234567',
      diya: '+919876543210',
    },
    book.give,
  );
};
