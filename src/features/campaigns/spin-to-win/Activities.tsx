/*
 * Shows three cards, each a picture with words and a button to another part of the product. Each
 * entry of the list holds its own route; the component takes that out for the button and spreads
 * the remaining fields into the card.
 */
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { BesideButton, CampaignSection, Cards, PictureCard } from '../landing';
import { campaign } from './campaign';

/**
 * Called while rendering, so the words are in the language of that moment. `src` is also the React
 * key and must differ between entries.
 */
const hotActionData = () => [
  {
    src: '/spin-to-win/business.png',
    title: translate('spin_business_title'),
    text: translate('spin_business_text'),
    payload: { type: 'root.merchantLandingPage', query: campaign },
  },
  {
    src: '/spin-to-win/payday.png',
    title: translate('spin_payday_title'),
    text: translate('spin_payday_text'),
    payload: { type: 'root.landing', payload: { mode: 'invest' }, query: campaign },
  },
  {
    src: '/spin-to-win/rand.png',
    title: translate('spin_rand_title'),
    text: translate('spin_rand_text'),
    payload: {
      type: 'root.swapForm',
      payload: { mode: 'swap', currency: 'usdt', destinationCurrency: 'zar' },
      query: campaign,
    },
  },
];

/** What the exchange does for people who earn money in different ways. */
export const Activities = () => (
  <CampaignSection
    heading={PAGE_HEADING}
    title={translate('spin_activities_title')}
    text={translate('spin_activities_text')}
  >
    <Cards step={3}>
      {hotActionData().map(({ payload, ...words }) => (
        <PictureCard key={words.src} {...words}>
          <BesideButton to={payload} title={translate('spin_discover')} />
        </PictureCard>
      ))}
    </Cards>
  </CampaignSection>
);
