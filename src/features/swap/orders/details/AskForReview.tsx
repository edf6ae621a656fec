/*
 * Compares how the order stood at first sight with how it stands now, and asks for a rating only
 * if it was filled in between.
 */
import { useState } from 'react';
import { loadWords } from '@/i18n';
import { isMobileApp } from '@/platform/target';
import { later } from '@/ui/shared/later';
import type { SwapOrder } from '../records';
import { isOpenOrder } from '../standing';

const InAppReview = later(async () => (await import('@/features/rewards/rate-app')).InAppReview, null);
const RateApp = later(async () => {
  const [{ RateAppContainer }] = await Promise.all([import('@/features/rewards/rate-app'), loadWords('rewardsGifts')]);
  return RateAppContainer;
}, null);

/** Who has just seen their swap through the pools end well is asked how they like us. */
export function AskForReview({ order }: { order: SwapOrder }) {
  // The initialiser runs once per mount, so an order that was already filled when opened never
  // asks.
  const [wasOpen] = useState(() => isOpenOrder(order));
  const hasJustEnded = wasOpen && order.status === 'filled';
  if (!hasJustEnded || !order.is_amm_order) return null;
  return isMobileApp ? <InAppReview /> : <RateApp utmCampaign="amm-swap" />;
}
