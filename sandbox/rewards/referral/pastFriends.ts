import Big from 'big.js';
import type { Sandbox } from '../../core/sandbox';
import { invitations } from './invitations';

const DAY = 24 * 3600;

/** Whom people have brought before the exchange opened today: traders of their country, and one who is new. */
export function invitePastFriends(sandbox: Sandbox) {
  const { users, clock } = sandbox;
  const book = invitations(sandbox);
  const daysAgo = (days: number) => clock.seconds() - days * DAY;
  const tradersOf = (country: string) =>
    users.all().filter(({ played, record }) => played && record.country_code === country);

  const linh = users.named('linh');
  const friends = tradersOf('vn').slice(0, 27);
  for (const [at, friend] of friends.entries()) {
    // The last ones came by the first.
    const referrer = at < 23 ? linh : (friends[0] ?? linh);
    const earned = new Big(at % 4 === 3 ? 0 : (at * 37) % 90).div(8);
    const code = at % 5 ? referrer.record.username : 'linhzalo';
    book.add({ referrer, friend, code, earned, earnedByNext: earned.div(5), joinedAt: daysAgo(300 - at * 9) });
  }

  // Long ago: nothing more comes of them.
  const arjun = users.named('arjun');
  for (const [at, friend] of tradersOf('in').slice(0, 4).entries())
    book.add({ referrer: arjun, friend, code: 'arjun', joinedAt: daysAgo(200 - at * 9) });

  const chidi = users.named('chidi');
  const ofChidi = (username: string, days: number, traded: number, earned = 0) =>
    book.add({
      ...{ referrer: chidi, friend: users.named(username), code: 'chidi' },
      ...{ joinedAt: daysAgo(days), volume: new Big(traded), earned: new Big(earned) },
    });
  ofChidi('ibrahim_p2p', 90, 4);
  ofChidi('kunle99', 70, 260, 5);
  ofChidi('sade_exchange', 52, 31.5, 5);
  ofChidi('femi_ng', 40, 20, 5);
  ofChidi('ngozi_trades', 6, 12.5);
  // She has just been reminded.
  ofChidi('bola', 2, 0).mayRemindFrom = clock.now() + 60_000;
  users.named('bola').record.referral_code = 'chidi';
}
