import { BASE58 } from '@/features/wallet/coin/address-check/base58';
import type { Random } from '../../core/random';

const text = (alphabet: string, length: number, random: Random) =>
  Array.from({ length }, () => random.pick([...alphabet])).join('');

/** By what a network names a transaction; `network` is the coin where it lives on a chain of its own. */
export function transactionHash(network: string, random: Random) {
  if (network === 'solana' || network === 'sol') return text(BASE58, 88, random);
  const hash = text('0123456789abcdef', 64, random);
  return ['ethereum', 'bsc', 'polygon', 'eth', 'bnb', 'matic', 'etc'].includes(network) ? `0x${hash}` : hash;
}
