import { call, put } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import type { ActionOf } from '@/core/store';
import { canReachUrl } from '@/platform/canReachUrl';
import { settings } from '@/platform/settings';
import { decodeDomains } from '@/platform/settingsRecord';
import { isProdEnv } from '@/platform/target';

/** A phone can be connected to a network that leads nowhere, so services outside the exchange are asked too. */
export function* handleChangeNetworkAccess({
  payload: isConnected,
}: ActionOf<typeof NativeAppActions.changeNetworkAccess>) {
  const isReachable =
    !isProdEnv || (isConnected && (yield* call(canReachAny, decodeDomains(settings.ADDRESS_LOOKUP_URLS))));
  yield* put(NativeAppActions.setNetworkReachable(isReachable));
}

/** True as soon as one answers, false once none has. */
const canReachAny = (addresses: string[]) =>
  new Promise<boolean>(resolve => {
    const ask = async (address: string) => {
      if (await canReachUrl(address)) resolve(true);
    };
    void Promise.all(addresses.map(ask)).then(() => resolve(false));
  });
