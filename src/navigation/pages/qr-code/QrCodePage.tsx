import { useContext } from 'react';
import { FocusedContext } from '../../location/FocusedContext';
import type { PageModule, PageProps } from '../../records';
import { scannedLinksFeature } from './openScannedLink';
import { QrCode } from './QrCode';

/** The QR page of the website; the phone shows it in a screen of its own colour. */
export default function QrCodePage({ location }: PageProps) {
  return <QrCode location={location} isFocused={useContext(FocusedContext)} />;
}

export const features = [scannedLinksFeature];
export const words: PageModule['words'] = ['menu'];
