import { getServerEnvFromStore, selectServerEnv } from '@/core/env';
import { selectTestingFeatures } from '@/core/session';
import type { RootState } from '@/core/store';
import { isMobileApp, platformName } from '@/platform/target';

/** Whether orders can wait in the pools for the user's price: for everybody, or for those who try it. */
export const selectAmmLimitOrderEnabled = (state: RootState) =>
  Boolean(selectServerEnv(state, 'amm_limit_order_published') || selectTestingFeatures(state)?.amm_limit_order);

interface Reader {
  testing_features?: Record<string, boolean | string>;
}

/** Whether the cashback campaign is shown to the user, on this kind of device. */
export function getCampaignCashbackEnabled(user?: Reader | null) {
  const platform = isMobileApp ? platformName : 'web';
  return Boolean(
    (getServerEnvFromStore('campaign_cashback_published') || user?.testing_features?.campaign_cashback) &&
      getServerEnvFromStore('campaign_cashback_display_on_platforms')?.[platform],
  );
}
