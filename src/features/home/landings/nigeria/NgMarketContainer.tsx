/*
 * Puts the Nigerian landing together from the shared market blocks: notice, hero with prices,
 * selling points, swap form, reviews and a closing call. The blocks are general; this component
 * supplies coins, country, money and targets. Every press goes through stateGo with an entry of
 * `utmLogin`, one per block, so the target tells which block was used.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { CallToAction } from '../market/CallToAction';
import { CoinPrices } from '../market/CoinPrices';
import { Hero } from '../market/Hero';
import { InfoText } from '../market/InfoText';
import { LandingSection } from '../market/LandingSection';
import { NoticeForAll } from '../market/NoticeForAll';
import { ReviewInfoContainer } from '../market/ReviewInfoContainer';
import { SellingPoints } from '../market/SellingPoints';
import { SwapInfoContainer } from '../market/SwapInfoContainer';
import { useMarketLanding } from '../market/useMarketLanding';
import { utmLogin } from './utmLogin';

/** What a stranger in Nigeria sees first. */
export function NgMarketContainer() {
  // Starts the requests for reviews and pool states once the page is mounted. ReviewInfoContainer
  // takes no props and shows nothing until usable ratings are there, so the rest of the page does
  // not wait for it.
  useMarketLanding();
  const stateGo = useStateGo();
  return (
    <>
      <NoticeForAll />
      <Hero>
        <CoinPrices coins={['btc', 'eth', 'usdt']} />
        <CallToAction title={translate('register_now')} onPress={() => stateGo(utmLogin.heroBanner)} />
      </Hero>
      <SellingPoints onPress={() => stateGo(utmLogin.uspSection)} />
      <SwapInfoContainer country="ng" money="ngn" targets={utmLogin} />
      <ReviewInfoContainer />
      <LandingSection isWhite>
        <InfoText heading={translate('home_start_trading_title')} subHeading={translate('landing_closing_text')} />
        <CallToAction title={translate('home_start_trading_cta')} onPress={() => stateGo(utmLogin.lastSection)} />
      </LandingSection>
    </>
  );
}
