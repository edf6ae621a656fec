import { translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { FrozenBalance } from './FrozenBalance';
import type { FrozenBalances, HeldFor } from './records';

const REASONS = ['trade', 'withdrawal', 'order', 'investment', 'mission', 'payment', 'gift'] as const;
/** A reason that this app is too old to know is told in general words. */
const known = (reason: HeldFor) => REASONS.find(one => one === reason) ?? 'other';

/** Where the user finds what the money waits for. */
const pages: Partial<Record<HeldFor, RouteAction>> = {
  trade: { type: 'root.dashboard.escrow.trades' },
  withdrawal: { type: 'root.dashboard.wallets' },
  order: { type: 'root.swapHistory' },
  mission: { type: 'root.dashboard.requesterOffers', payload: { type: 'mission-offers' } },
};

interface Props {
  currency: string;
  held?: NonNullable<FrozenBalances['coin_balances']>['held'];
}

/** What the user has set aside, for each reason. */
export const HeldBalances = ({ currency, held = [] }: Props) =>
  held.map(({ reason, amount }) => (
    <FrozenBalance
      key={reason}
      label={translate(`frozen_for_${known(reason)}`)}
      {...{ amount, currency }}
      linkTo={pages[reason]}
    />
  ));
