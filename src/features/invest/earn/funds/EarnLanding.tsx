import { EarnFundsListView } from './EarnFundsListView';
import { Hero } from './Hero';

export const EarnLanding = () => (
  <>
    <Hero />
    <EarnFundsListView />
  </>
);
