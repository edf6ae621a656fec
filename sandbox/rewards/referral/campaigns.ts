/*
 * Keeps at most one running campaign for each country, on the same terms everywhere, and hands it
 * out by country code, or null where none runs. An operator action starts and ends them. An
 * invitation that already holds a campaign keeps it, because ending one only takes it out of the
 * map.
 */
import type { ReferralProgramCampaign } from '@/features/rewards/referral-program/records';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import { countries } from '../../environment/countries';

const terms: Omit<ReferralProgramCampaign, 'id'> = {
  coin_currency: 'usdt',
  trade_volume_target1_amount: '5',
  trade_volume_target1_amount_for_referrer: '5',
  trade_volume_target1_required_trade_volume_in_usdt: '20',
  kyc_level: 'document_verified',
  skip_referrer_kyc: true,
  applicable_for_on_off_ramp_only: true,
};

/** Where a country gives something for invited friends. Everywhere else their fees are shared. */
export const referralCampaigns = service(({ operator }) => {
  const running = new Map<string, ReferralProgramCampaign>();
  let lastId = 0;
  const start = (country: string) => {
    lastId += 1;
    running.set(country, { id: lastId, ...terms });
  };
  start('ng');

  operator.add({
    name: 'referral-campaign',
    group: 'Campaigns',
    label: 'Start or end the campaign for invited friends of a country',
    fields: { country: 'vn' },
    run({ country = '' }) {
      if (!countries[country]) missing(`There is no market "${country}"`);
      // Deleting tells whether one was running, so the same action ends and starts: Nigeria opens
      // with id 1, the first run ends it, the next starts id 2.
      if (!running.delete(country)) start(country);
      return running.get(country) ?? null;
    },
  });

  return { of: (country = ''): ReferralProgramCampaign | null => running.get(country) ?? null };
});
