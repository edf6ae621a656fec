/*
 * Lets a distributor invite another user by mail, and lets the invited user look at the invitation
 * and answer it. Invitations are kept in one in-memory list: inviting pushes an entry, and both
 * endpoints find it again by its token together with the signed-in user. A reply is written onto
 * the entry itself, so an open invitation is one with no answer yet and time left. Accepting also
 * joins the user to the inviter's network and notifies the inviter. The same inviting code serves
 * the first invitation at start and the operator's action.
 */
import type { MlmInvitation } from '@/features/distributors/invitation/records';
import { said } from '../core/languages';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import type { SandboxUser } from '../core/users';
import { distributorNetwork } from './networkBook';

interface Invitation extends MlmInvitation {
  inviter: SandboxUser;
  invited: SandboxUser;
  /** What the invited have said. */
  accepted?: boolean;
}

/**
 * In seconds, because it is added to clock.seconds(): 604800.
 */
const WEEK = 7 * 24 * 3600;

/** Distributors ask others into their network, by mail. */
export const networkInvitations: SandboxFeature = sandbox => {
  const { api, clock, notices, operator, options, users } = sandbox;
  const book = distributorNetwork(sandbox);
  const all: Invitation[] = [];

  function invite(inviter: SandboxUser, invited: SandboxUser) {
    if (!book.of(inviter)) refuse('Only a distributor can invite.', 'Chỉ nhà phân phối mới có thể mời.');
    if (book.of(invited)) refuse('They are a distributor already.', 'Người này đã là nhà phân phối.');
    const token = secretCode(20);
    const { username } = inviter.record;
    all.push({ token, inviter, invited, inviter_username: username, expired_at_timestamp: clock.seconds() + WEEK });
    operator.send({
      kind: 'mail',
      to: invited.record.email,
      subject: said(`${username} invites you to become a distributor`, `${username} mời bạn trở thành nhà phân phối`),
      text: said('Press the link to see what it brings.', 'Nhấn vào liên kết để xem bạn sẽ được gì.'),
      link: `http://localhost:${options.port}/home/${invited.record.country_code}/distributors/invitations/${token}`,
    });
  }
  // Runs while the sandbox is being set up, so the book must already know this inviter as a
  // distributor, or the refusal comes up here.
  invite(users.named('linh'), users.named('chidi'));
  operator.add({
    name: 'invite-distributor',
    group: 'Accounts',
    label: 'Invite somebody into a network of distributors',
    fields: { inviter: 'linh', username: 'arjun' },
    run: ({ inviter, username }) => invite(users.named(inviter), users.named(username)),
  });

  /** A link that reached somebody else opens nothing. */
  function ownInvitation(user: SandboxUser, token: string) {
    // The user is compared by identity, so signedIn has to hand out the same objects as
    // users.named.
    const invitation = all.find(one => one.token === token && one.invited === user);
    if (!invitation)
      missing(
        "This invitation isn't for you. Log in with the account that it was sent to.",
        'Lời mời này không dành cho bạn. Hãy đăng nhập bằng tài khoản đã nhận lời mời.',
      );
    return invitation;
  }
  function expectOpen({ accepted, expired_at_timestamp }: Invitation) {
    if (accepted !== undefined) refuse("You've already answered this invitation.", 'Bạn đã trả lời lời mời này.');
    // The last second is excluded: sent at 1000, an invitation is open at 605799 and refused at
    // 605800.
    if (clock.seconds() >= expired_at_timestamp)
      refuse('This invitation has expired. Ask for a new one.', 'Lời mời này đã hết hạn. Hãy xin lời mời mới.');
  }

  api.post<{ Params: { token: string } }>('/api/v1/mlm_invitations/:token', async request => {
    const invitation = ownInvitation(signedIn(request), request.params.token);
    expectOpen(invitation);
    // Picked one by one, so that the two user objects and the answer stay out of the response.
    const { token, inviter_username, expired_at_timestamp } = invitation;
    return { invitation: { token, inviter_username, expired_at_timestamp } satisfies MlmInvitation };
  });

  api.post<{ Params: { token: string }; Querystring: { accepted?: string } }>(
    '/api/v1/mlm_invitations/:token/reply',
    async request => {
      const user = signedIn(request);
      const invitation = ownInvitation(user, request.params.token);
      // Whatever isn't exactly "true", a missing value too, counts as a no.
      const accepted = request.query.accepted === 'true';
      // Whoever never got our answer says the same again.
      if (invitation.accepted === accepted) return {};
      expectOpen(invitation);
      // Checked before the answer is stored: somebody who joined through another invitation is
      // refused here, and this one stays open and can still be declined.
      if (accepted && book.of(user)) refuse("You're a distributor already.", 'Bạn đã là nhà phân phối.');
      invitation.accepted = accepted;
      if (!accepted) return {};
      const { inviter } = invitation;
      book.join(user, inviter);
      const { username } = user.record;
      notices.notify(inviter.id, {
        message: said(`${username} has joined your network.`, `${username} đã tham gia mạng lưới của bạn.`),
        path: '/mlm-training/profile',
      });
      return {};
    },
  );
};
