/*
 * Carries the VPN settings to the server and writes the result into the current user, from which
 * the page reads it. Success and error actions end the busy flags in the slice.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { updateUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  updateVpnAccess,
  updateVpnAccessError,
  updateVpnAccessSuccess,
  updateWhitelistIps,
  updateWhitelistIpsError,
  updateWhitelistIpsSuccess,
} from './actions';

export const watchAccountSettingsVpnAccess = untilLogout(function* () {
  // While one request runs, further ones of the same kind are dropped, so a double press sends
  // one.
  yield* takeLeading(updateVpnAccess, changeAccess);
  yield* takeLeading(updateWhitelistIps, saveIps);
});

function* changeAccess({ payload }: ActionOf<typeof updateVpnAccess>) {
  const { enabled, authyCode: authy_code, handleSubmitAuthySuccess } = payload;
  try {
    const vpn_access = enabled ? yield* enable(authy_code) : yield* disable();
    yield* updateUser({ vpn_access });
    // With a wrong code enabled is true and the answer false: the user stays off, sees the notice,
    // and the form is not closed.
    if (vpn_access !== enabled) noticeError(translate('authenticator_code_wrong'));
    else {
      if (enabled) handleSubmitAuthySuccess?.();
      noticeSuccess(translate('change_vpn_list_success_notice'));
    }
    // Also put after a wrong code, because the request itself has ended.
    yield* put(updateVpnAccessSuccess());
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(updateVpnAccessError());
  }
  // Runs after failures too, so the page ends up with what the server holds.
  yield* put(reloadUser({ hideLoading: true }));
}

/** Whether it is on now. A wrong code is an ordinary answer. */
function* enable(authy_code?: string) {
  const { vpn_access } = yield* postOnce<{ vpn_access?: boolean }>('/api/v1/vpn_access/enable', { authy_code });
  return vpn_access === true;
}

function* disable() {
  yield* postOnce('/api/v1/vpn_access/disable', {});
  return false;
}

function* saveIps({ payload: { ips } }: ActionOf<typeof updateWhitelistIps>) {
  try {
    yield* postOnce('/api/v1/vpn_access/whitelist_ips', { ips });
    // Comes before the success action, so that the form already compares with the new text when
    // its button stops loading.
    yield* updateUser({ whitelist_vpn_ips: ips });
    yield* put(updateWhitelistIpsSuccess());
    noticeSuccess(translate('change_vpn_list_success_notice'));
    yield* put(reloadUser({ hideLoading: true }));
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(updateWhitelistIpsError());
  }
}
