/*
 * Holds back a chosen user's next mining press until they type a code they were sent. An operator
 * action marks the user, the first `check` sends a code and refuses, and a later `check` with that
 * code removes the mark.
 */
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { secretDigits } from '../../core/secrets';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { phoneBook } from '../../verification/phoneBook';

/**
 * Seconds, since it is added to `clock.seconds()`.
 */
const GOOD_FOR = 300;

/** Now and then the exchange wants to see that a person mines: whose next press needs a code, and which was sent. */
export const mineCodes = service(sandbox => {
  const { clock, operator, users } = sandbox;
  // No entry means no code is needed, an undefined value means one is wanted but not yet sent.
  // That is why `check` asks `has` before `get`.
  const asked = new Map<SandboxUser, { code: string; until: number } | undefined>();
  operator.add({
    name: 'mine-with-code',
    group: 'Mining',
    label: 'The next press on the mine button asks for a code',
    fields: { username: 'linh' },
    run: ({ username }) => void asked.set(users.named(username), undefined),
  });

  // The code is stored before the refusal, so the next press can be compared with it.
  function send(user: SandboxUser, typed?: unknown) {
    const code = secretDigits();
    asked.set(user, { code, until: clock.seconds() + GOOD_FOR });
    const text = said(`Your code to mine KOVRA is ${code}.`, `Mã đào KOVRA của bạn là ${code}.`);
    operator.send({ kind: 'sms', to: phoneBook(sandbox).of(user) ?? user.record.username, subject: 'SMS', text, code });
    if (typed)
      refuse(
        "This code is no longer good. We've sent you a new one.",
        'Mã này đã hết hạn. Chúng tôi vừa gửi mã mới cho bạn.',
        'otp_required',
      );
    refuse("We've sent you a code.", 'Chúng tôi đã gửi mã cho bạn.', 'otp_required');
  }

  return {
    /** Lets them mine, or says why not. A code is good once. */
    check(user: SandboxUser, typed?: unknown) {
      if (!asked.has(user)) return;
      const sent = asked.get(user);
      // A press without a code replaces one that is still good. A code sent at second 1000 works
      // up to and including 1300.
      if (!typed || !sent || sent.until < clock.seconds()) return send(user, typed);
      if (typed !== sent.code)
        refuse(
          'This code is wrong. Check the message and try again.',
          'Mã không đúng. Hãy xem lại tin nhắn rồi thử lại.',
        );
      // A wrong code doesn't get here, so the one that was sent stays valid for another try.
      asked.delete(user);
    },
  };
});
