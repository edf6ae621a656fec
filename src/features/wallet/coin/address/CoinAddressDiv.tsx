import { AddressLine } from './AddressLine';
import { AddressWithCode } from './AddressWithCode';

export interface CoinAddressDivProps {
  /** One line, or the whole address with its QR code. */
  mode: 'input' | 'qr';
  address: string;
  /** What the QR code says when that is more than the address: coins without their tag are lost. */
  code?: string;
  coinName: string;
  /** What the address is: a page can hold several things to copy. */
  name?: string;
  /** In one line; with a QR code there is always a button to copy. */
  showQRCode?: boolean;
  showCopy?: boolean;
  showRegenerate?: boolean;
  onRegenerate?(wanted: { addressType?: string }): void;
  addressType?: string;
  center?: boolean;
  testID?: string;
}

/** An address with what can be done with it. */
export function CoinAddressDiv({ mode, ...props }: CoinAddressDivProps) {
  if (mode === 'input') return <AddressLine {...props} />;
  return mode === 'qr' ? <AddressWithCode {...props} /> : null;
}
