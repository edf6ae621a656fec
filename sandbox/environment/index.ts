import { getCountries } from 'libphonenumber-js';
import { setEnvConfig } from '@/core/env/globals';
import type { EnvConfig, OperatorNotice, ServerEnv } from '@/core/env/records';
import { jsonField } from '../core/jsonField';
import { namesIn, said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';
import { postGroupConfig } from '../forum/groups';
import { coinCurrencyConfig } from './coins';
import { countries, countryCodes, eurozoneCountries } from './countries';
import { notCoinModes } from './general';
import { currencyFormats, currencyPrecisions } from './money';
import { serverSettings } from './settings';

/** Outside services that are played here: whoever asks hears where they are. */
const withWholeAddresses = (env: ServerEnv, domain: string): ServerEnv =>
  Object.fromEntries(
    Object.entries(env).map(([key, value]) => [key, String(value).startsWith('/sandbox/') ? domain + value : value]),
  );

function allNames(locale: string) {
  const nameHere = namesIn(locale);
  return Object.fromEntries(getCountries().map(code => [code.toLowerCase(), nameHere(code)]));
}

/** The server environment of a country and language: what exists there, its money, its formats. */
export const environment: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const settings = serverSettings(sandbox);
  const notices: OperatorNotice[] = [];
  const allCoins = { ...coinCurrencyConfig, not_coin_modes: notCoinModes };
  // Texts that the exchange writes itself, in mails and messages, go through the app's own formatters.
  setEnvConfig({ serverEnv: settings.of(''), coinCurrencyConfig: allCoins, currencyPrecisions, currencyFormats });

  settings.bring({ notice_msgs: notices });

  api.get<{ Querystring: { country?: string; locale?: string } }>(
    '/frontend-api/betakiro/env-config',
    async ({ query, protocol, host, headers }, reply): Promise<EnvConfig> => {
      const domain = `${protocol}://${host}`;
      const asked = query.country?.toLowerCase() ?? '';
      const country = countries[asked] ? asked : (countryCodes[0] as string);
      const serverEnv = settings.of(country, query.locale);
      // Phones know no countries by name, and let people choose the one of their number.
      if (headers['x-mobile-platform']) serverEnv.country_names = allNames(serverEnv.locale ?? 'en');
      // Mails lead back to the market and the language that their reader has seen last.
      // Who only looks up how people pay in a country has not moved there, and asks for no language.
      if (query.locale) reply.header('set-cookie', `market=${country}-${serverEnv.locale}; Path=/; SameSite=Lax`);
      return {
        serverEnv: { ...withWholeAddresses(serverEnv, domain), root_domain: host, beta_domain: domain },
        coinCurrencyConfig: { ...allCoins, domain },
        currencyPrecisions,
        currencyFormats,
        websocketHost: domain,
        eurozoneCountries,
        postGroupConfig,
      };
    },
  );

  operator.add(
    {
      name: 'setting',
      group: 'Countries',
      label: 'Change a setting of a country (of all when empty). Pages take it over when they load again',
      fields: { country: '', key: 'vantorix_express_enabled', value: 'true' },
      run: ({ country = '', key = '', value }) => settings.change(country, { [key]: jsonField(value) }),
    },
    {
      name: 'publish',
      group: 'Countries',
      label: 'Publish a feature for "everyone", "nobody" or some users (names with commas)',
      fields: { feature: 'earn', for: 'everyone' },
      run: ({ feature = '', for: readers = '' }) => {
        const names = readers.split(',').map(name => name.trim());
        const state = readers === 'everyone' || (readers === 'nobody' ? false : names);
        settings.change('', { published_features: { [feature]: state } });
      },
    },
    {
      name: 'maintenance',
      group: 'Countries',
      label: 'Close a country for maintenance, or open it again',
      fields: { country: 'vn', closed: 'true' },
      run: ({ country = '', closed }) => settings.change(country, { maintenance_mode: closed === 'true' }),
    },
    {
      name: 'notice',
      group: 'Countries',
      label: 'Tell everybody something, at one place of the app',
      fields: {
        place: 'wallet_coin_deposit',
        coin: 'btc',
        kind: 'warning',
        message: said('Deposits are taking longer than usual today.', 'Hôm nay lệnh nạp xử lý chậm hơn.'),
      },
      run: ({ place, coin = '', kind = '', message = '' }) => {
        notices.push({
          id: notices.length + 1,
          place: place as OperatorNotice['place'],
          coin_currency: coin,
          bootstrap_class: kind,
          message,
        });
      },
    },
  );
};
