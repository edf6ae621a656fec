/*
 * Turns analytics calls into reports. The four exported services share one implementation and
 * differ only in the service name that goes with each report.
 */
import { type Report, report } from './reports';

/** A company that counts what users do. */
interface AnalyticsService {
  log(name: string, properties?: Record<string, unknown>): void;
  setUserId(id: string): void;
  setUserProperties(properties: Record<string, unknown>): void;
  /** Forgets the user. */
  clear(): void;
}

/**
 * Events keep their own name, while the other calls have fixed ones: setUserId('7') reports 'set
 * user' with { id: '7' }.
 */
const serviceOf = (service: Report['service']): AnalyticsService => ({
  log: (name, properties) => report(service, name, properties),
  setUserId: id => report(service, 'set user', { id }),
  setUserProperties: properties => report(service, 'set user properties', properties),
  clear: () => report(service, 'clear user'),
});

export const amplitude = serviceOf('amplitude');
export const appsFlyer = serviceOf('appsflyer');
export const firebaseAnalytics = serviceOf('firebase');
export const huaweiAnalytics = serviceOf('huawei');
