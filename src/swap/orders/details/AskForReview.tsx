import { useState } from 'react';
import { loadWords } from '@/i18n';
import { isMobileApp } from '@/platform/target';
import { later } from '@/ui/shared/later';
import type { SwapOrder } from '../records';
import { isOpenOrder } from '../standing';

const RateApp = later(async () => {
  const [{ RateAppContainer }] = await Promise.all([import('@/rewards/rate-app'), loadWords('community')]);
  return RateAppContainer;
}, null);

/** Who has just seen their swap through the pools end well is asked how they like us. */
export function AskForReview({ order }: { order: SwapOrder }) {
  const [wasOpen] = useState(() => isOpenOrder(order));
  const hasJustEnded = wasOpen && order.status === 'filled';
  return hasJustEnded && order.is_amm_order && !isMobileApp ? <RateApp utmCampaign="amm-swap" /> : null;
}
