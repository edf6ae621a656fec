import { settings } from './settings';

/** What kind of build this is. A performance measurement is no production build: nothing of it may reach the services. */
export const isProdEnv = settings.ENV_NAME === 'production';
export const isTestEnv = settings.ENV_NAME === 'test';
export const isTestPerfEnv = settings.ENV_NAME === 'test-perf';

/** Huawei's phones have no Google services: pushes and the store there are Huawei's own. */
export const isHuaweiDevice = settings.NOTIFICATION_SERVICE === 'hms';

/** Our own people's builds, which come from no store. */
export const isEnterprise = settings.DISTRIBUTION_TYPE === 'enterprise';

export type ReviewStore = 'app_store' | 'play_store' | 'app_gallery';
