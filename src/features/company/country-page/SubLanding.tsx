/*
 * Lays out a country's page from an answer that has already been loaded, handing each section its
 * part of the texts. The questions serve twice: useQuestionsHead gets the whole list, and the
 * questions section gets it in two halves. Signed-in visitors don't see the register section, and
 * the current country is left out of the links to other countries.
 */
import { useIsLoggedIn } from '@/core/session';
import { VLazyLoad } from '@/ui/classic/VLazyLoad';
import type { CountryPage, CountryPageAnswer } from './records';
import { About } from './sections/About';
import { BlockPress } from './sections/BlockPress';
import { CommonQuestionsSection } from './sections/CommonQuestionsSection';
import { ConverterSection } from './sections/ConverterSection';
import { HeroSection } from './sections/HeroSection';
import { OtherCountries } from './sections/OtherCountries';
import { ReasonsSection } from './sections/ReasonsSection';
import { RegisterNowSection } from './sections/RegisterNowSection';
import { useQuestionsHead } from './useQuestionsHead';

interface Props extends Partial<CountryPageAnswer> {
  page: CountryPage;
  countryCode: string;
}

/**
 * The defaults let the page stand without countries or payment names; they replace undefined, but
 * not null.
 */
export function SubLanding({ page, countryCode, countries = [], buy_prefixes = [] }: Props) {
  useQuestionsHead(page.questions);
  // Rounded up, so the left list gets the odd one: of 5 questions 3 go left and 2 right, and a
  // single one goes left.
  const half = Math.ceil(page.questions.length / 2);
  return (
    <>
      <HeroSection
        head={page.hero_head}
        desc={page.hero_desc}
        coinCurrency={page.coin_currency}
        payments={buy_prefixes.map(({ name }) => name)}
      />
      <ConverterSection
        coinCurrency={page.coin_currency}
        localFiat={page.local_fiat}
        head={page.converter_head}
        desc={page.converter_desc}
      />
      <ReasonsSection
        head={page.reasons_head}
        desc={page.reasons_desc}
        list={page.reasons.map(({ image_url: img, ...reason }) => ({ img, ...reason }))}
      />
      <VLazyLoad once height={400}>
        <BlockPress />
      </VLazyLoad>
      <CommonQuestionsSection
        head={page.questions_head}
        desc={page.questions_desc}
        listLeft={page.questions.slice(0, half)}
        listRight={page.questions.slice(half)}
      />
      {!useIsLoggedIn() && <RegisterNowSection head={page.register_head} registerLabel={page.register_label} />}
      <About vantorixDetail={page.about_detail} vantorixGrowth={page.about_growth} />
      <OtherCountries countries={countries.filter(({ country_code }) => country_code !== countryCode)} />
    </>
  );
}
