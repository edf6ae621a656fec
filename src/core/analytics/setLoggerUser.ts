/*
 * Ties the analytics services to the signed-in user or releases them, then describes that user to
 * Amplitude alone.
 */
import type { CurrentUserRecord } from '@/core/session/records';
import { amplitude, huaweiAnalytics } from '@/platform/analytics';
import { isHuaweiDevice } from '@/platform/target';
import { quietly } from './quietly';
import { services } from './services';

/**
 * The Huawei service is not among `services`, because it hears of one event only; it still has to
 * know the user.
 */
const counters = isHuaweiDevice ? [...services, huaweiAnalytics] : services;

/** From now on events belong to this user; to nobody when the record has no id. */
export function setLoggerUser(user?: Partial<CurrentUserRecord>) {
  for (const service of counters) quietly(() => (user?.id ? service.setUserId(String(user.id)) : service.clear()));
  // Amplitude is listed for store builds only, so other builds send no user properties.
  if (!user?.id || !services.includes(amplitude)) return;
  quietly(() =>
    amplitude.setUserProperties({
      country_code: user.country_code,
      has_first_trade: Boolean(user.first_trade_at),
      is_kovra_miner: Boolean(user.last_mine_kovra_at),
      kyc_level: user.kyc_level,
      total_volume: user.total_volume,
      ab_testing_variant: user.ab_testing_variant,
      total_on_off_ramp_volume_in_usdt: user.total_on_off_ramp_volume_in_usdt,
    }),
  );
}
