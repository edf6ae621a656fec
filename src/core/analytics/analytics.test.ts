/*
 * Checks what leaves the app through analytics: events sent to the services, entries in the page's
 * `dataLayer`, and messages to the crash reports. The platform edges are spied on while the
 * modules between them run for real, so cleaning, merging and filtering are tested together. The
 * tracker and `dataLayer` outlive a single test and are therefore cleared before each one.
 */
import { ApiError } from '@/core/http';
import { locationChanged } from '@/core/location/actions';
import { authLogin, stateChange } from '@/core/session/actions';
import { assignStore, createAppStore } from '@/core/store';
import { amplitude, appsFlyer, firebaseAnalytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { locationSlice } from '../location';
import { gtmTracker, reportError, sendEventLog, setLoggerUser } from '.';

// Both flags are needed: outside production `sendEventLog` returns at once and `reportError`
// writes to the console, and off the web no error is reported. Jest lifts this call above the
// imports, so the modules load with these values.
jest.mock('@/platform/target', () => ({
  ...jest.requireActual('@/platform/target'),
  isProdEnv: true,
  isWeb: true,
}));

const services = [amplitude, appsFlyer, firebaseAnalytics];
/**
 * `sendEventLog` is handed no store, so the page's query has to be put into one that is then
 * assigned for the whole app.
 */
const openPage = (query: Record<string, unknown>) => {
  const { appStore } = createAppStore({ features: [{ slices: [locationSlice] }], report: console.error });
  appStore.dispatch(locationChanged({ type: 'root.landing', payload: {}, query, search: '', pathname: '/' }));
  assignStore(appStore);
};

// Without the reset, a path viewed in one test would count as already seen in the next.
beforeEach(() => {
  jest.restoreAllMocks();
  globalThis.dataLayer = undefined;
  gtmTracker.reset();
});

test('an event reaches every service with the campaign that brought the user', () => {
  const logs = services.map(service => jest.spyOn(service, 'log'));
  // The first service throws, yet the two after it must still get the event.
  logs[0]?.mockImplementation(() => {
    throw new Error('not started');
  });
  openPage({ utm_source: ['mail', 'friend'] });

  // Later spreads win: the page's campaign replaces the caller's `utm_source`, while the caller's
  // `appVersion` replaces the built-in one. The empty name below reaches no service, so each count
  // stays at 1.
  sendEventLog('view_homepage', { utm_source: 'caller', appVersion: 'caller' });
  sendEventLog('');

  for (const log of logs) expect(log).toHaveBeenCalledTimes(1);
  expect(logs[1]).toHaveBeenCalledWith(
    'view_homepage',
    expect.objectContaining({ utm_source: 'mail,friend', appVersion: 'caller' }),
  );
});

test('what is counted holds nothing that signs somebody in, however deep it lies', () => {
  const log = jest.spyOn(amplitude, 'log');
  sendEventLog('Open From Notification', {
    url: 'https://a.test/btc/vn/login/s3cret1',
    body: 'The "code="',
    data: { sref: 'root.login({"token":"s3cret2"})', nested: [{ login_token: 's3cret3', id: 7 }] },
  });
  const [, properties] = log.mock.lastCall ?? [];
  // Were the cleaning to throw, all properties would be dropped and this check would pass on
  // nothing; the next one proves that the harmless `id` survived.
  expect(JSON.stringify(properties)).not.toContain('s3cret');
  expect(properties).toMatchObject({ data: { nested: [{ id: 7 }] } });
});

test('nobody outside learns what signs a user in', () => {
  const log = jest.spyOn(amplitude, 'log');
  sendEventLog('Open Deep Link', { payload: 'https://vantorix.test/btc/vn-en/login/S3CRET' });
  gtmTracker.trackPageView({ pathname: '/btc/vn-en/login/S3CRET' });
  gtmTracker.middleware({ dispatch: x => x, getState: () => ({}) })(() => {})(authLogin({ login_token: 'S3CRET' }));

  // These two checks make sure that something was recorded, since an empty record holds no secret
  // either.
  expect(log).toHaveBeenCalled();
  expect(globalThis.dataLayer).toHaveLength(2);
  expect(JSON.stringify([log.mock.calls, globalThis.dataLayer])).not.toContain('S3CRET');
});

test('the tag manager hears of actions and passes them on, with the user', () => {
  const next = jest.fn();
  gtmTracker.setUserId(7);
  gtmTracker.middleware({ dispatch: x => x, getState: () => ({}) })(next)(stateChange('root.landing'));

  expect(next).toHaveBeenCalledWith(stateChange('root.landing'));
  expect(globalThis.dataLayer).toEqual([{ event: stateChange.type, payload: { value: 'root.landing', userId: 7 } }]);
});

test('a page is viewed once, with or without its last slash', () => {
  gtmTracker.trackPageView({ pathname: '/wallet', search: 'coin=btc' });
  gtmTracker.trackPageView({ pathname: '/wallet/' });
  // The query plays no part in telling pages apart: both paths shorten to `/wallet`, so the second
  // call adds nothing.
  expect(globalThis.dataLayer?.map(({ payload }) => payload.path)).toEqual(['/wallet?coin=btc']);
});

test('events belong to the signed-in user until there is none', () => {
  const [set, clear] = [jest.spyOn(appsFlyer, 'setUserId'), jest.spyOn(appsFlyer, 'clear')];
  setLoggerUser({ id: 7 });
  // An id of 0 counts as nobody, so this clears the user instead of setting "0".
  setLoggerUser({ id: 0 });
  expect(set).toHaveBeenCalledWith('7');
  expect(clear).toHaveBeenCalledTimes(1);
});

test('a report names the error and its facts', () => {
  const message = jest.spyOn(crashReports, 'message').mockImplementation(() => {});
  reportError(new Error('No answer'), { id: 5, ref: 'T1' });
  reportError({}, { a: 1 });
  reportError(new Error('No answer'), {});
  reportError(new ApiError('Try again later', { status: 503, request: 'GET /api/v1/trades/T1' }));
  reportError(new ApiError('No connection', { request: 'GET /api/v1/investments/T1' })); // a lost line is no fault of ours
  // Five reports give four messages. An error without a message leaves only the facts after two
  // blanks, and empty facts leave out the `options:` part.
  expect(message.mock.calls.flat()).toEqual([
    'No answer  options:id=5;ref=T1;',
    '  options:a=1;',
    'No answer',
    'Try again later  options:request=GET /api/v1/trades/T1;status=503;',
  ]);
});
