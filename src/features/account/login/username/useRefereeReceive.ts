import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { translate, withSpace } from '@/i18n';
import { selectReferralJoinData } from '../slice';

/** What a newcomer is given for having been invited; nothing while no campaign runs. */
export function useRefereeReceive(): string | undefined {
  const { trade_volume_target1_amount: amount, coin_currency: coin } = useSelector(selectReferralJoinData) ?? {};
  return amount && coin ? String(formatCoinAmount(amount, coin, { unitFormat: 'unit' })) : undefined;
}

/** Who invites the visitor, for the first page that they see; nothing when they came by themselves. */
export function useInvitation(): string | undefined {
  const { referrer_username: referrer, room_id } = useSelector(selectReferralJoinData) ?? {};
  const amount = useRefereeReceive();
  if (!referrer) return undefined;
  const words = amount
    ? translate('login_invited_for', { referrer, amount })
    : translate('login_invited', { referrer });
  return room_id ? `${withSpace(words)}${translate('login_invited_room')}` : words;
}
