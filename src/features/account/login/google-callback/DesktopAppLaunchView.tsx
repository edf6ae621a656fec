/*
 * Passes Google's answer from the browser on to the desktop app. Once shown, the page rebuilds its
 * own address under the app's scheme, with path, query and fragment, and loads it; what is drawn
 * merely tells the user what is happening. The fragment comes from `takeFragment`, since the
 * router may have moved it from the address into the store.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { host } from '@/platform/host';
import { Box } from '@/ui/classic/Box';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { takeFragment } from './takeFragment';

/** In the browser: opens the same address in the desktop app, with Google's answer behind it. */
export function DesktopAppLaunchView() {
  const store = useStore<RootState>();
  useEffect(() => {
    // On other hosts the page is drawn but launches nothing.
    if (!host.DESKTOP_WEB) return;
    const { pathname, search } = new URL(browserPage.href());
    // Taking a fragment that was kept in the store clears it there, so the result is held in a
    // variable and not asked for twice.
    const fragment = takeFragment(store);
    browserPage.load(`vantorix:/${pathname}${search}${fragment && `#${fragment}`}`);
  }, [store]);
  return (
    <ContainerCompact>
      <Box size="xl" variant="white">
        <VerticalLayout itemSpacing="xxxxl" alignItems="center">
          <Icon icon="vantorix-mobile-app-icon" size={100} color="primary" />
          <VerticalLayout itemSpacing="lg" alignItems="center">
            <PlainText size={24} bold align="center">
              {translate('login_launching_desktop')}
            </PlainText>
            <PlainText color="base-light" align="center">
              {translate('click_to_launch_desktop_app')}
            </PlainText>
          </VerticalLayout>
        </VerticalLayout>
      </Box>
    </ContainerCompact>
  );
}
