/*
 * Gathers the facts of one event and hands them to each service in turn. Every risky step runs
 * through `quietly`, so a failure costs only that step and never reaches the caller.
 */
import { forceString } from '@/core/amounts/strings';
import { getStateQuery } from '@/core/location';
import { huaweiAnalytics } from '@/platform/analytics';
import { CODE_PUSH_VERSION } from '@/platform/installedUpdate';
import { settings } from '@/platform/settings';
import { isHuaweiDevice, isProdEnv, platformName } from '@/platform/target';
import { withoutSecretsDeep } from '@/platform/withoutSecretsDeep';
import { quietly } from './quietly';
import { services } from './services';

/** The campaign that brought somebody here. */
const campaign = ['utm_source', 'utm_campaign', 'utm_medium'];

function campaignOfPage() {
  const query = getStateQuery();
  return Object.fromEntries(campaign.filter(name => name in query).map(name => [name, forceString(query[name])]));
}

/** Notes that somebody did something, for the analytics services. Properties hold ids and counts, never secrets. */
export function sendEventLog(name: string, properties: Record<string, unknown> = {}) {
  if (!name || !isProdEnv) return;
  // The order decides who wins: callers may replace the platform and version, but not the page's
  // campaign. If cleaning fails, `quietly` gives undefined, which spreads to nothing, so raw
  // properties are never sent in its place.
  const facts = {
    platform: platformName,
    appVersion: settings.APP_VERSION,
    ...quietly(() => withoutSecretsDeep(properties)),
    ...(CODE_PUSH_VERSION && { codePushVersion: CODE_PUSH_VERSION }),
    ...quietly(campaignOfPage),
  };
  for (const service of services) quietly(() => service.log(name, facts));
  if (name === 'complete_register' && isHuaweiDevice) quietly(() => huaweiAnalytics.log('REGISTERACCOUNT'));
}
