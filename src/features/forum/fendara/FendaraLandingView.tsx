import BannerContainer from '@/features/home/banners';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { FendaraGames } from './FendaraGames';
import { FendaraHero } from './FendaraHero';
import { FendaraMainSeries } from './FendaraMainSeries';
import { FendaraSubHero } from './FendaraSubHero';
import { FendaraVideos } from './FendaraVideos';

/** Where somebody begins who has never owned a coin. */
export const FendaraLandingView = () => (
  <VerticalLayout itemSpacing="xxxl">
    <FendaraHero />
    <FendaraMainSeries />
    <FendaraSubHero />
    <FendaraVideos />
    <FendaraGames />
    <BannerContainer />
  </VerticalLayout>
);
