/*
 * Lets a user without codes ask for their source to be turned off. The instruction hands out words
 * to write down, and a request that brings them back with a selfie is put on the user's record and
 * announced by mail. From then on it ends in one of three ways: the user cancels it, the operator
 * decides it, or the clock approves it after a minute. The list on the record is what these share:
 * whichever comes first takes the request off it, and the others then find nothing to do.
 */
import type { ActionVerification } from '@/core/session/records';
import type { RemovalAction } from '@/features/account/settings/recovery/records';
import { said } from '../core/languages';
import { makeRandom } from '../core/random';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { accountSafety } from './accountSafety';
import { authenticator } from './authenticator';

/**
 * From the action that a request names to the source that `turnOff` expects. Its keys are also the
 * list of actions that are accepted.
 */
const SOURCES = { 'disable_authenticator!': 'app', 'disable_touch_id!': 'touchId' } as const;
const REVIEW_MS = 60_000;

/** Turning off what gives somebody's codes, for who has lost it: the support team looks at a selfie first. */
export const removals: SandboxFeature = sandbox => {
  const { api, clock, operator, options, users } = sandbox;
  const random = makeRandom(options.seed + 110); // its own chance: a word more changes nothing elsewhere
  /** What each user was told to write last. */
  const words = new Map<number, string>();
  let lastId = 0;

  const requestsOf = ({ record }: SandboxUser) => record.action_verifications ?? [];
  // Puts a new array on the record and leaves the old one untouched, so a loop over the old one
  // can go on while requests are closed.
  const close = (user: SandboxUser, id?: number) => {
    user.record.action_verifications = requestsOf(user).filter(one => one.id !== id);
  };
  // Reached from the timer and from the operator's action. A rejection also closes the request and
  // sends a mail, but leaves the codes on.
  function decide(user: SandboxUser, { id, action }: ActionVerification, isApproved: boolean) {
    if (!requestsOf(user).some(one => one.id === id)) return; // taken back meanwhile
    close(user, id);
    if (isApproved) {
      authenticator(sandbox).turnOff(user, SOURCES[action as RemovalAction]);
      accountSafety(sandbox).changed(user, said('Your security codes were turned off', 'Đã tắt mã bảo mật của bạn'));
    }
    operator.send({
      kind: 'mail',
      to: user.record.email,
      subject: said('Your request has been checked', 'Yêu cầu của bạn đã được xét duyệt'),
      text: isApproved
        ? said("It's off now. Set it up again on your new phone.", 'Đã tắt. Hãy thiết lập lại trên điện thoại mới.')
        : said("Your selfie doesn't show what we asked for.", 'Ảnh của bạn chưa đúng yêu cầu.'),
    });
  }

  api.get('/api/v1/action_verifications/instruction', async request => {
    const { id, record } = signedIn(request);
    const text = `Vantorix ${record.username} ${random.between(1000, 9999)}`;
    // Replaces what the user was told before: after two instructions, only the second text
    // matches.
    words.set(id, text);
    return { hand_written_content: text };
  });
  api.post<{ Body: { action: RemovalAction; selfie_url?: string; hand_written_content?: string } }>(
    '/api/v1/action_verifications',
    async request => {
      const user = signedIn(request);
      const { action, selfie_url, hand_written_content } = request.body;
      // `Object.hasOwn` keeps out names that every object inherits, such as "toString", which a
      // plain `in` would let through.
      if (!Object.hasOwn(SOURCES, action) || !selfie_url || hand_written_content !== words.get(user.id))
        refuse('Take a new selfie and send it again.', 'Hãy chụp ảnh mới rồi gửi lại.');
      // Asking twice for the same action gives back the open request, with no second mail and no
      // second timer, so its minute isn't prolonged.
      const known = requestsOf(user).find(one => one.action === action);
      if (known) return known;
      // One count for all users, so a number never stands for two requests.
      lastId += 1;
      const verification = { id: lastId, action, created_at: new Date(clock.now()).toISOString() };
      user.record.action_verifications = [...requestsOf(user), verification];
      operator.send({
        kind: 'mail',
        to: user.record.email,
        subject: said('Somebody asked us to turn off your security codes', 'Có người yêu cầu tắt mã bảo mật của bạn'),
        text: said("If this wasn't you, cancel the request.", 'Nếu không phải bạn, hãy hủy yêu cầu này.'),
        link: `${request.protocol}://${request.headers.host}/home/${user.record.country_code}/action_verifications/${lastId}/cancel`,
      });
      // Cancelling doesn't stop this timer. It still fires, and `decide` returns at once because
      // the id is no longer on the record.
      clock.after(REVIEW_MS, () => decide(user, verification, true));
      return verification;
    },
  );
  api.post<{ Params: { id: string } }>('/api/v1/action_verifications/:id/cancel', async request => {
    const user = signedIn(request);
    const id = Number(request.params.id);
    // An id that isn't a number becomes NaN, which equals nothing, and so ends here too.
    if (!requestsOf(user).some(one => one.id === id))
      missing('This request has been dealt with.', 'Yêu cầu này đã được xử lý.');
    close(user, id);
    return true;
  });
  operator.add({
    name: 'decide-removal',
    group: 'Accounts',
    label: 'Decide whether to turn off what gives a user\'s codes, as they asked ("approved" or "rejected")',
    fields: { username: 'thandi', status: 'approved' },
    // Decides all open requests of the user at once. Any status but "approved" counts as a
    // rejection.
    run({ username, status }) {
      const user = users.named(username);
      for (const one of requestsOf(user)) decide(user, one, status === 'approved');
    },
  });
};
