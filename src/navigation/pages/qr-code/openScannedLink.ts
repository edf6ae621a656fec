import type { Dispatch } from 'redux';
import { takeEvery } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import type { ActionOf, Feature } from '@/core/store';
import { DeepLinkFactory } from '@/navigation/deep-link';
import { browserPage } from '@/platform/browserPage';
import { isWeb } from '@/platform/target';
import { getOwnHosts } from '../../ownHosts';

const { openDeepLink } = NativeAppActions;

/** Whether a scanned text is a link into the exchange. Codes of anybody else open nothing here. */
export async function isUsableLink(text: string): Promise<boolean> {
  const link = DeepLinkFactory.build(text);
  return !!link?.protocol && (await getOwnHosts()).includes(link.host);
}

/** Opens what the same link opens when it comes from outside the app. */
export const handleOpenLink = (dispatch: Dispatch, link: string) => void dispatch(openDeepLink(link));

/** The phone app has a routine for links; the website's links are its own addresses. */
export const scannedLinksFeature: Feature = { routines: isWeb ? { watchScannedLinks } : {} };

function* watchScannedLinks() {
  yield* takeEvery(openDeepLink, ({ payload }: ActionOf<typeof openDeepLink>) => {
    browserPage.load(payload); // whole: a path alone could begin like the address of another site
  });
}
