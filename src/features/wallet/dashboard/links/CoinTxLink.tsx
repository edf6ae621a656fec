import { PlainText } from '@/ui/classic/PlainText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { transactionLink } from '../explorer';

interface CoinTxLinkProps {
  txHash: string;
  coinCurrency: string;
  /** The network that the transaction is on. */
  coinLayer?: string | null;
  size?: number;
  clampLines?: number;
}

/** The hash of a transaction. It leads to a block explorer where there is one that we know. */
export function CoinTxLink({ txHash, coinCurrency, coinLayer, size = 14, clampLines = 1 }: CoinTxLinkProps) {
  const href = transactionLink(txHash, coinCurrency, coinLayer);
  const hash = (
    <PlainText size={size} clampLines={clampLines} color={href ? 'primary' : undefined}>
      {txHash}
    </PlainText>
  );
  if (href === null) return hash;
  return (
    <ExternalLink block href={href}>
      {hash}
    </ExternalLink>
  );
}
