/** Linking bank accounts whose banks tell us of payments: which there are, how each stands, and the way to the bank. */
import type { PageModule } from '@/navigation';
import { fetchP2pBankingClients } from './actions';
import { p2pBankingClientsFeature } from './feature';

export { P2pBankingContainer } from './P2pBankingContainer';
export { P2pBankingPage as default } from './P2pBankingPage';
export { p2pBankingClientsFeature };

export const features: PageModule['features'] = [p2pBankingClientsFeature];
export const words: PageModule['words'] = ['walletBanks'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => fetchP2pBankingClients({ refreshingScreen });
