/** Addresses that a coin is sent to: in a line, or whole with a code to be scanned. */
export { CoinAddress } from './CoinAddress';
export { CoinAddressDiv } from './CoinAddressDiv';
export { RegenerateButton } from './RegenerateButton';
export { splitAddress } from './splitAddress';
