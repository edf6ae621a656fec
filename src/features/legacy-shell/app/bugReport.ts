import { call, put, select } from 'typed-redux-saga';
import { crashReports } from '@/platform/crashReports';
import { withoutSecretsDeep } from '@/platform/withoutSecretsDeep';
import { sendMessageToWebViewAction } from '../bridge/actions';
import { SEND_BUG_REPORT_EVENT } from '../core/events';
import { selectAppState, selectIsLoggedIn, selectWebViewState } from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { t } from '../core/texts';

/** Of long lists a report only says whether they are there. */
const isThere = (value: unknown) => !!value && Object.keys(value).length > 0;

/** How the shell stands, without what belongs to its user alone. */
function* summaries() {
  const { menuItems, coinsData, mobileSites, countries, exchangeRates, tabBarItems, ...app } =
    yield* select(selectAppState);
  const { jstorage, deviceIdentifier, ...webview } = yield* select(selectWebViewState);
  return withoutSecretsDeep({
    appReducer: {
      ...app,
      isLoggedIn: yield* select(selectIsLoggedIn),
      hasCountries: isThere(countries),
      hasMobileSites: isThere(mobileSites),
      hasCoinsData: isThere(coinsData),
      hasMenuItems: isThere(menuItems),
      hasExchangeRates: isThere(exchangeRates),
      hasTabBarItems: isThere(tabBarItems),
    },
    webViewReducer: { ...webview, hasJstorageData: isThere(jstorage) },
  });
}

const mayBeSent = () =>
  new Promise<boolean>(resolve => {
    ShellNativeServices.showAlert(null, t('ask_send_vantorix_bug_report'), [
      { text: t('button_cancel'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('button_ok'), style: 'default', onPress: () => resolve(true) },
    ]);
  });

/** Somebody reports a fault: what the shell knows goes to the developers, and the page adds what went wrong in it. */
export function* handleSendBugReport() {
  if (!(yield* call(mayBeSent))) return;
  try {
    const report = yield* summaries();
    crashReports.message(`${SEND_BUG_REPORT_EVENT} ${JSON.stringify(report)}`);
    ShellNativeServices.sendLogEvent(SEND_BUG_REPORT_EVENT, report);
    yield* put(sendMessageToWebViewAction('SEND_BUG_REPORT:'));
    ShellNativeServices.showAlert(null, t('confirm_vantorix_bug_report_sent'), [{ text: 'Close' }]);
  } catch (error) {
    crashReports.exception(error); // and nobody is told that it was sent
  }
}
