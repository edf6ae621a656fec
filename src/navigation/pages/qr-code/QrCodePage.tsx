import { useContext } from 'react';
import type { PageModule, PageProps } from '@/core/location/records';
import { FocusedContext } from '../../location/FocusedContext';
import { scannedLinksFeature } from './openScannedLink';
import { QrCode } from './QrCode';

/** The QR page of the website; the phone shows it in a screen of its own colour. */
export default function QrCodePage({ location }: PageProps) {
  return <QrCode location={location} isFocused={useContext(FocusedContext)} />;
}

export const features = [scannedLinksFeature];
export const words: PageModule['words'] = ['navigationMenu'];
