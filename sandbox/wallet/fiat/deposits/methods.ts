/*
 * Answers which ways of depositing are open for an amount in a country: the exchange's receiving
 * banks, a partner if the country has one, and linked accounts where linking exists. It only reads
 * settings and the user's linked accounts; the order itself is checked again in orders.ts.
 */
import Big from 'big.js';
import type { DepositMethodsAnswer, DepositOption } from '@/features/wallet/fiat/deposit-method/records';
import { type SandboxFeature, signedIn } from '../../../core/sandbox';
import { countries } from '../../../environment/countries';
import { moneySettings } from '../../../environment/money';
import { LINKING_COUNTRY, linkedAccounts, linkedBanks } from './linkedAccounts';
import { places, receivingBanksOf } from './places';

/** The ways to put an amount into the wallet. */
export const depositMethods: SandboxFeature = sandbox => {
  sandbox.api.get<{ Querystring: { amount?: string; country_code?: string } }>(
    '/api/v2/banking/available_deposit_methods',
    async (request): Promise<DepositMethodsAnswer> => {
      const user = signedIn(request);
      const { amount = '0', country_code = '' } = request.query;
      const code = country_code.toLowerCase();
      // An unknown country has no currency and therefore no limits, which leads to the empty
      // answer below.
      const limits = moneySettings.fiat_deposit_limits?.[countries[code]?.currency.toLowerCase() ?? ''];
      // Both limits are themselves allowed. Outside them the answer has no options at all, not an
      // empty list.
      if (!limits || new Big(amount).lt(limits.min) || new Big(amount).gt(limits.max)) return {};
      const partner = places[code]?.partner;
      const deposit_options: DepositOption[] = receivingBanksOf(code).map(bank_name => ({
        payment_method: 'local_bank',
        display_name: bank_name,
        transacting_name: bank_name,
        bank_name,
      }));
      if (partner) deposit_options.push({ payment_method: partner });
      // The two stitch fields are left out entirely for other countries.
      if (code !== LINKING_COUNTRY) return { deposit_options };
      return {
        deposit_options,
        stitch_linked_accounts: linkedAccounts(sandbox)(user),
        stitch_supported_banks: linkedBanks.map(name => ({ name })),
      };
    },
  );
};
