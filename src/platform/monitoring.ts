import { report, setReportPatience } from './reports';

interface MonitoringConfig {
  appVersion: string;
  /** How long events may wait before they are sent. */
  maxEventBufferTimeSecs: number;
  /** How many are kept at most; later ones are dropped until the next sending. */
  maxEventPoolSize: number;
}

let pool = { token: '', left: 0, config: undefined as MonitoringConfig | undefined };

/** Measures of the running app, such as how long it took to start. Without a token nothing is measured. */
export const monitoring = {
  start(token: string, config: MonitoringConfig) {
    pool = { token, left: config.maxEventPoolSize, config };
    setReportPatience(config.maxEventBufferTimeSecs * 1000);
    monitoring.measure('start', performance.now());
  },
  measure(name: string, ms: number) {
    if (!pool.config || pool.left <= 0) return;
    pool.left -= 1;
    if (pool.left === pool.config.maxEventPoolSize - 1) {
      setTimeout(() => {
        pool.left = pool.config?.maxEventPoolSize ?? 0;
      }, pool.config.maxEventBufferTimeSecs * 1000);
    }
    report('monitoring', name, { ms: Math.round(ms), token: pool.token, appVersion: pool.config.appVersion });
  },
};
