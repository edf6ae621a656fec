/*
 * Answers two requests for banner records and a third for the pictures they name. The small
 * banners come from `places`, which pairs a position with a picture, a link and a kind of phone. A
 * record carries only the picture's address; asking for that address is what gets it drawn. The
 * country decides links and gaps, the language decides words.
 */
import type { BannerRecord, BannerTarget, MainBannerRecord } from '@/features/home/banners/records';
import type { Language } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';
import { drawBanner, pictures } from './bannerPictures';

type Ordinal = 'first' | 'second' | 'third' | 'fourth';

/** What stands in each place: its picture, where it leads, and on which phones it is seen. */
const places: Record<Ordinal, { name: string; path?(country: string): string; os: BannerTarget }> = {
  first: { name: 'gift-cards', path: country => `/btc/${country}/gift-card`, os: 'all' },
  second: { name: 'pools', path: country => `/pool/${country}`, os: 'ios' },
  third: { name: 'safety', os: 'android' },
  fourth: { name: 'game', path: country => `/home/${country}/game-in-app/quobaria`, os: 'all' },
};

/** In Nigeria the operator has fewer pictures. */
const isEmpty = (country: string, ordinal: string) => country === 'ng' && ['second', 'fourth'].includes(ordinal);

const headlines: Record<Language, Pick<MainBannerRecord, 'title' | 'subtitle' | 'button_text'>> = {
  en: {
    title: 'Your first coins in a few minutes',
    subtitle: "Buy from people near you. We lock the seller's coins until the payment is confirmed.",
    button_text: 'See offers',
  },
  vi: {
    title: 'Những coin đầu tiên chỉ trong vài phút',
    subtitle: 'Mua từ người ở gần bạn. Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận.',
    button_text: 'Xem giá mua bán',
  },
};

interface Asked {
  Querystring: { country_code?: string; language?: string };
}

/**
 * Anything but exactly `vi` reads as English, `VI` and an absent code included, so lookups by
 * language find an entry.
 */
const languageOf = (code?: string): Language => (code === 'vi' ? 'vi' : 'en');

/** The operator's pictures, drawn here. */
export const banners: SandboxFeature = ({ api }) => {
  api.get<Asked>('/api/v1/banners', async ({ query, protocol, host }) => {
    const { country_code: country = 'vn' } = query;
    const language = languageOf(query.language);
    // A place becomes four flat fields: `first` gives `first_subtitle`, `first_link`,
    // `first_image_url` and `first_os_type`. The join closes the bold tag between title and line.
    // A place without a path gets an empty link, and one that is empty in Nigeria loses its
    // picture but keeps its subtitle and link.
    const fields = Object.entries(places).flatMap(([ordinal, { name, path, os }]) => [
      [`${ordinal}_subtitle`, `<b>${pictures[name]?.words[language].join('</b> · ')}`],
      [`${ordinal}_link`, path ? `${protocol}://${host}${path(country)}` : ''],
      [`${ordinal}_image_url`, isEmpty(country, ordinal) ? '' : `/banners/${language}/${name}`],
      [`${ordinal}_os_type`, os],
    ]);
    // The cast is needed because `Object.fromEntries` knows no key names, so the compiler will not
    // notice a misspelt field.
    return { id: 7, ...Object.fromEntries(fields) } as BannerRecord;
  });

  api.get<Asked>(
    '/api/v1/main_banners',
    async ({ query, protocol, host }): Promise<MainBannerRecord> => ({
      id: 3,
      ...headlines[languageOf(query.language)],
      link: `${protocol}://${host}/btc/${query.country_code ?? 'vn'}`,
      image_url: '',
      mobile_image_url: '',
    }),
  );

  // An unknown language gives the English picture, while an unknown name ends in `missing`. A
  // changed drawing may be seen late, as browsers may keep the old one for an hour.
  api.get<{ Params: { name: string; language: string } }>(
    '/banners/:language/:name',
    async ({ params: { name, language } }, reply) =>
      reply
        .type('image/svg+xml')
        .header('cache-control', 'public, max-age=3600')
        .send(drawBanner(name, languageOf(language))),
  );
};
