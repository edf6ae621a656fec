import { jstorage } from '@/core/storage';
import { isWeb } from '@/platform/target';
import { isAdsRates, type SocketMessage } from './records';

type Tell = (message: SocketMessage) => void;

let shell: { sendExchangeRates?: Tell; sendCoinsData?: Tell } = {};

/**
 * When the website runs inside the phone's shell, the shell hears of rates too. Its bridge stands above this layer, so
 * it connects itself here.
 */
export const connectShell = (bridge: typeof shell) => {
  shell = bridge;
};

export function tellShell(eventFullName: string, message: SocketMessage) {
  if (eventFullName === 'socket:exchange_rates:update') {
    if (isWeb) jstorage.set('exchangeRates', message); // the shell reads the page's storage as well
    shell.sendExchangeRates?.(message);
  } else if (isAdsRates(message.channel)) shell.sendCoinsData?.(message);
}
