/** The agents' area: people who help others to deposit and withdraw the country's money, and what they earn with it. */
import { fragmentsFeature } from '@/features/company/fragments';
import { frequentlyAskedQuestionsFeature } from '@/features/company/questions';
import { p2pBankingClientsFeature } from '@/features/wallet/bank-accounts/linked-accounts/page/feature';
import type { PageModule } from '@/navigation';
import { fiatAgencyFeature } from './feature';
import { incomeFeature } from './income/feature';
import { todayAchievementsFeature } from './today-achievements/feature';
import { userOffersFeature } from './user-offers/feature';

export { FiatAgencyContainer as default } from './FiatAgencyContainer';
export const features: PageModule['features'] = [
  fiatAgencyFeature,
  userOffersFeature,
  todayAchievementsFeature,
  incomeFeature,
  p2pBankingClientsFeature,
  fragmentsFeature,
  frequentlyAskedQuestionsFeature,
];
export const words: PageModule['words'] = ['walletMoney', 'walletBanks', 'p2pOffer', 'p2pTrading'];
