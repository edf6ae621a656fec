import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { selectReferralJoinData } from '../slice';

/** What a newcomer is given for having been invited; nothing while no campaign runs. */
export function useRefereeReceive(): string | undefined {
  const { trade_volume_target1_amount: amount, coin_currency: coin } = useSelector(selectReferralJoinData) ?? {};
  return amount && coin ? String(formatCoinAmount(amount, coin, { unitFormat: 'unit' })) : undefined;
}
