/*
 * Shows a coin address with a link built by addressLink from the address, its currency and its
 * layer. Either the address itself is the link, or it stays plain text and an icon behind it
 * carries the link.
 */
import { addressLink } from '@/features/wallet/dashboard/links';
import { PlainText } from '@/ui/classic/PlainText';
import { Icon } from '@/ui/kit/Icon';
import { ExternalLink } from '@/ui/shared/ExternalLink';

interface CoinAddressLinkProps {
  coinAddress: string;
  coinCurrency: string;
  coinLayer?: string | null;
  /** The link stands behind the address. */
  linkAsIcon?: boolean;
}

/** An address that can be looked up on its chain. */
export function CoinAddressLink({ coinAddress, coinCurrency, coinLayer, linkAsIcon }: CoinAddressLinkProps) {
  const href = addressLink(coinAddress, coinCurrency, coinLayer);
  const address = <PlainText bold>{coinAddress}</PlainText>;
  // Here the whole address can be pressed; below, just the icon.
  if (!linkAsIcon) return <ExternalLink href={href}>{address}</ExternalLink>;
  return (
    <PlainText>
      {address}{' '}
      <ExternalLink href={href} variant="none">
        <Icon name="link-ext" size={16} color="primaryA" />
      </ExternalLink>
    </PlainText>
  );
}
