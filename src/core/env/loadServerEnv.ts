import { reportError } from '@/core/analytics';
import { get, setApiAddress } from '@/core/http';
import { getStateParams } from '@/core/location';
import { getAsyncStorageItem, retrieveCookiesForTest, saveItem } from '@/core/storage';
import { dispatchAction } from '@/core/store';
import { hasWords, loadTranslation, prepareTranslation } from '@/i18n/loadTranslation';
import { getCurrentDeviceCountry, getCurrentDeviceLanguage, isSupportedLanguage } from '@/i18n/locale';
import { windowStorage } from '@/platform/storage';
import { isNativeApp, isTestEnv, platformName } from '@/platform/target';
import { updateServerEnvAction } from './actions';
import { getApiDomains, getServiceApiPort } from './apiDomains';
import { SERVER_ENV, setEnvConfig } from './globals';
import { updateEnvFromMode } from './modes';
import { setOwnDomains } from './ownAddress';
import type { EnvConfig, ServerEnv } from './records';
import { throwWhenTimeOut, waitForTimeOut } from './timers';

const LOCALE = 'locale-code';
const COUNTRY = 'country-code';

/** Nobody waits longer for the first screen: another domain may be quicker. */
export const SERVER_ENV_FETCH_TIMEOUT = 2000;
export const DEV_SERVER_ENV_FETCH_TIMEOUT = 60000;

interface Loaded {
  serverEnv: ServerEnv;
}

/** The texts of the language that was loaded last. */
let texts: Promise<void> = Promise.resolve();
/** The country and language that were asked for last: an answer for others comes from before the user changed them. */
let wanted = '';

/**
 * Loads what the exchange offers in a country, in a language. Where none is given, it takes what the user chose last,
 * else what the device is set to. `onSettings` need not wait for the texts, as whoever draws does.
 */
export async function loadServerEnv(
  country?: string,
  locale?: string,
  onSettings?: () => void,
  limit = isTestEnv ? DEV_SERVER_ENV_FETCH_TIMEOUT : SERVER_ENV_FETCH_TIMEOUT,
): Promise<Loaded> {
  const language = await chooseLocale(locale);
  prepareTranslation(language); // on a slow line the texts come beside the settings, not after them
  const market = await chooseCountry(country);
  const loaded = await Promise.race([
    loadConfigs(language, market),
    throwWhenTimeOut(limit, 'Network request failed!'),
  ]);
  onSettings?.();
  await texts; // whoever asked draws the app anew now
  return loaded;
}

async function chooseLocale(locale?: string) {
  // Links can name a language that we do not have. It must not come back at every start.
  if (hasWords(locale)) await saveItem(LOCALE, locale);
  return keepHere(LOCALE, [locale, await lastChoice(LOCALE), getCurrentDeviceLanguage()].find(hasWords) ?? 'en');
}

async function chooseCountry(country?: string) {
  if (country) await saveItem(COUNTRY, country);
  return keepHere(COUNTRY, country || (await lastChoice(COUNTRY)) || getCurrentDeviceCountry());
}

/** A browser window goes on as it is, whatever is chosen in another; a new one begins with the last choice of any. */
const lastChoice = async (name: string): Promise<string | undefined> =>
  JSON.parse(windowStorage.getItem(name) ?? 'null') ?? (await getAsyncStorageItem<string>(name));

function keepHere<Choice extends string | undefined>(name: string, choice: Choice) {
  if (choice) windowStorage.setItem(name, JSON.stringify(choice));
  return choice;
}

/** One load from the active domain. An answer that comes too late for `loadServerEnv` still reaches the app here. */
export async function loadConfigs(locale: string, country?: string): Promise<Loaded> {
  const asked = `${country} ${locale}`;
  wanted = asked;
  let failure: unknown;
  try {
    await retrieveCookiesForTest();
    const { domains, activeDomain } = await getApiDomains();
    setOwnDomains(domains);
    const port = getServiceApiPort();
    setApiAddress(port ? `${activeDomain}:${port}` : activeDomain);
    const response = await getEnvConfig(country, locale);
    if (asked !== wanted) return { serverEnv: SERVER_ENV };
    if (response?.serverEnv) return processConfigResponse(response, locale);
    if (Object.keys(SERVER_ENV).length === 0) failure = new Error('Network request failed!');
  } catch (error) {
    failure = error;
  }
  await waitForTimeOut(2 * SERVER_ENV_FETCH_TIMEOUT); // a server that fails at once is often just starting
  if (failure) throw failure;
  return { serverEnv: SERVER_ENV };
}

const getEnvConfig = (country: string | undefined, locale: string) =>
  get<Partial<EnvConfig> | undefined>('/frontend-api/betakiro/env-config', { country, locale }, undefined, {
    headers: isNativeApp ? { 'User-Agent': `vantorix-${platformName}-app` } : {},
  });

const waiting: (() => void)[] = [];
/** Resolves with the next answer of any server, however late it is. */
export const nextServerEnv = () => new Promise<void>(resolve => void waiting.push(resolve));

/** Makes the answer count everywhere: in the globals, in the store and in the language of the texts. */
export function processConfigResponse(response: Partial<EnvConfig> | undefined, locale?: string): Loaded {
  if (!response) return { serverEnv: SERVER_ENV };
  const device = getCurrentDeviceLanguage();
  const serverEnv: ServerEnv = {
    ...response.serverEnv,
    ...(locale && { locale }),
    ...(isSupportedLanguage(device) && { native_locale: device }),
  };
  setEnvConfig({ ...response, serverEnv });
  for (const tell of waiting.splice(0)) tell();
  updateEnvFromMode(getStateParams().mode as string | undefined);
  dispatchAction(updateServerEnvAction(serverEnv));
  texts = loadTranslation(serverEnv.locale ?? 'en').catch(reportError);
  return { serverEnv };
}
