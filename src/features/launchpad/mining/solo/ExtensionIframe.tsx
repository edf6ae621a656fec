/*
 * Shows the popup with the video and the button that the server has supplied, and leads back to
 * the mining section when it is closed or confirmed. The parent opens it through the ref that it
 * passes in.
 */
import type { RefObject } from 'react';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { type VideoPopupHandle, VideoPopupView } from '@/ui/media';
import { getKovraMineButtonCtaLabel, getKovraMineButtonCtaUrl, getKovraMineButtonPopupUrl } from '../slice';
import { jumpToMineKovraSectionOnWeb } from './jumpToMineKovraSectionOnWeb';

/** What the operator shows to whoever has mined. Where there is nothing, the handle opens nothing. */
export function ExtensionIframe({ iframeDialogRef }: { iframeDialogRef: RefObject<VideoPopupHandle | null> }) {
  const url = useSelector(getKovraMineButtonPopupUrl);
  const label = useSelector(getKovraMineButtonCtaLabel);
  const address = useSelector(getKovraMineButtonCtaUrl);
  const isEnabled = useServerEnv('popup_extension_kovra_enabled', false);
  // The address is an empty string until the popup has been loaded. This stands below the hooks
  // because React needs the same ones on every render.
  if (!url || !isEnabled) return null;
  return (
    <VideoPopupView
      ref={iframeDialogRef}
      url={url}
      confirmText={label}
      cancelText={translate('close')}
      hideConfirmButton={!label || !address}
      onCancel={jumpToMineKovraSectionOnWeb}
      onConfirm={() => {
        void openURL(address); // within the press, or browsers block it
        jumpToMineKovraSectionOnWeb();
      }}
    />
  );
}
