import { useContext } from 'react';
import type { PageModule, PageProps } from '@/core/location/records';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { FocusedContext } from '../../location/FocusedContext';
import { PageHead } from '../../location/PageHead';
import { scannedLinksFeature } from './openScannedLink';
import { QrCode } from './QrCode';

/** The QR page of the website; the phone shows it in a screen of its own colour. */
export default function QrCodePage({ location }: PageProps) {
  const isFocused = useContext(FocusedContext);
  return (
    <ContainerCompact>
      <PageHead title={translate('qr_code')} />
      <QrCode location={location} isFocused={isFocused} />
    </ContainerCompact>
  );
}

export const features = [scannedLinksFeature];
export const words: PageModule['words'] = ['navigationMenu'];
