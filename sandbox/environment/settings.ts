import type { ServerEnv } from '@/core/env/records';
import { missing } from '../core/refuse';
import { service } from '../core/service';
import { coinSettings } from './coins';
import { countries } from './countries';
import { countrySettings } from './countrySettings';
import { general } from './general';
import { moneySettings } from './money';

type Settings = ServerEnv | ((country: string) => ServerEnv);

/** The server environment. It has what each feature brings, so that a product is on where its servers are played. */
export interface ServerSettings {
  /** A feature's own settings: the same everywhere, or by country. Its entry in `published_features` joins the others'. */
  bring(settings: Settings): void;
  /** The operator's word counts more; without a country it counts everywhere. */
  change(country: string, settings: ServerEnv): void;
  of(country: string, locale?: string): ServerEnv;
}

const join = (before: ServerEnv, { published_features, ...settings }: ServerEnv): ServerEnv => ({
  ...before,
  ...settings,
  published_features: { ...before.published_features, ...published_features },
});

export const serverSettings = service(({ options }): ServerSettings => {
  const brought: Settings[] = [moneySettings, coinSettings, general, { env: options.env }];
  const changes = new Map<string, ServerEnv>();

  return {
    bring: settings => void brought.push(settings),
    change(country, settings) {
      if (country && !countries[country]) missing(`There is no market "${country}"`);
      changes.set(country, join(changes.get(country) ?? {}, settings));
    },
    of: (country, locale) =>
      [
        ...brought.map(settings => (typeof settings === 'function' ? settings(country) : settings)),
        countrySettings(country, locale),
        changes.get('') ?? {},
        changes.get(country) ?? {},
      ].reduce(join, {}),
  };
});
