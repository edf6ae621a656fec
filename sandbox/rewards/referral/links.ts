import type { UserReferralLink } from '@/features/rewards/referral-program/links-list/records';
import { forPeople, type People } from '../../core/people';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';

/** Beside the link that carries one's name. */
const more: People<string[]> = {
  linh: ['linhzalo', 'linhmeetup'],
  chidi: ['chidi_whatsapp'],
};

/** Under which codes people invite others. Each of them works for ever, whichever is shown at present. */
export const referralLinks = service(sandbox => {
  const codes = new Map<SandboxUser, string[]>();
  forPeople(sandbox, more, (user, own) => codes.set(user, own));
  const of = (user: SandboxUser): Pick<UserReferralLink, 'id' | 'code'>[] =>
    [user.record.username, ...(codes.get(user) ?? [])].map((code, at) => ({
      id: at ? user.id * 1000 + at : user.id,
      code,
    }));
  return {
    of,
    /** Whom a newcomer names by code or username. */
    ownerOf: (codeOrName: string) =>
      sandbox.users.all().find(user => of(user).some(({ code }) => code === codeOrName.trim())),
  };
});
