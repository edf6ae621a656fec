/*
 * Builds the page that introduces the exchange in one country and answers with it, together with
 * the list of countries that have a page and the names of local ways to pay. A request's code is
 * checked against the list first, and the country's entry then goes through pageOf, which fills
 * its currency into the texts. Each text is written in English and Vietnamese through `said`.
 * Nothing is stored between requests: the page is put together anew for each one.
 */
import type { CountryPage, CountryPageAnswer } from '@/features/company/country-page/records';
import { said, saidCountry } from '../core/languages';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { type Country, countries } from '../environment/countries';
import { nameOf } from '../environment/countrySettings';

/** These have none. */
const WITHOUT = ['gb'];

/**
 * For texts that name the country. The name itself differs by language, so each writer gets the
 * name in its own language, and one template with a fixed name wouldn't do. Mind the order of the
 * arguments: the English writer, the code, then the Vietnamese writer.
 */
const inBoth = (write: (country: string) => string, code: string, vietnamese: (country: string) => string) =>
  said(write(nameOf(code, 'en')), vietnamese(nameOf(code, 'vi')));

/**
 * `picture` is the bare name of a file: 'shield' becomes '/country-page/shield.png'. A new reason
 * needs a picture under that path.
 */
const reason = (picture: string, title: string, content: string) => ({
  image_url: `/country-page/${picture}.png`,
  title,
  content,
});

/**
 * Only the currency differs from country to country, and only in the reason about paying. It is
 * put into the sentence just as the country's entry writes it. The page shows the reasons in the
 * order of this list, as far as the answer decides it.
 */
const reasons = ({ currency }: Country): CountryPage['reasons'] => [
  reason(
    'shield',
    said('The coins stay locked', 'Coin luôn được khóa'),
    said(
      "When you buy, we lock the seller's coins until the seller has confirmed your payment.",
      'Khi bạn mua, chúng tôi khóa coin của người bán cho đến khi họ xác nhận đã nhận tiền.',
    ),
  ),
  reason(
    'wallet',
    said('You pay as you always do', 'Thanh toán như thường ngày'),
    said(
      `With ${currency}, by bank transfer or with the apps you know.`,
      `Bằng ${currency}, qua ngân hàng hoặc ứng dụng quen thuộc.`,
    ),
  ),
  reason(
    'coins',
    said('You choose the price', 'Bạn chọn giá'),
    said(
      'Compare the offers, or make your own and let others come to you.',
      'So sánh các quảng cáo, hoặc tự đăng quảng cáo và chờ người khác đến.',
    ),
  ),
  reason(
    'people',
    said('You see whom you trade with', 'Bạn biết mình giao dịch với ai'),
    said('Every offer shows what others say about its owner.', 'Mỗi quảng cáo đều cho thấy đánh giá về người đăng.'),
  ),
  reason(
    'chat',
    said('Someone decides', 'Có người phân xử'),
    said(
      'If the two of you disagree, our support team looks at the proof.',
      'Nếu hai bên bất đồng, bộ phận hỗ trợ xem xét bằng chứng.',
    ),
  ),
  reason(
    'flash',
    said('You hear when the price is right', 'Biết ngay khi giá phù hợp'),
    said(
      'Set a price alert, and we tell you when a coin gets there.',
      'Đặt cảnh báo giá, chúng tôi báo khi coin chạm mức đó.',
    ),
  ),
  reason(
    'phone',
    said('On your phone and in your browser', 'Trên điện thoại và trình duyệt'),
    said(
      'One account for both. A trade that you began here goes on there.',
      'Một tài khoản cho cả hai. Giao dịch bắt đầu ở đây có thể tiếp tục ở kia.',
    ),
  ),
];

/**
 * The currency appears only in the first title; the other questions read the same for every
 * country. What they say about locked coins, disputes and fees repeats promises made in the
 * reasons and the head of the page, so a change to one of these texts should be carried over to
 * the others.
 */
const questions = ({ currency }: Country): CountryPage['questions'] => [
  {
    title: said(`How do I buy Bitcoin with ${currency}?`, `Làm sao để mua Bitcoin bằng ${currency}?`),
    content: said(
      'Choose an offer and enter an amount. We lock the coins, you pay the seller, and the seller releases the coins to you.',
      'Chọn một quảng cáo và nhập số tiền. Chúng tôi khóa coin, bạn trả tiền cho người bán, rồi người bán mở khóa coin cho bạn.',
    ),
  },
  {
    title: said('What do I need to begin?', 'Tôi cần gì để bắt đầu?'),
    content: said(
      'An email address for your account, and an ID before your first trade.',
      'Một địa chỉ email để tạo tài khoản, và giấy tờ tùy thân trước giao dịch đầu tiên.',
    ),
  },
  {
    title: said('How long does a trade take?', 'Một giao dịch mất bao lâu?'),
    content: said(
      'As long as your payment needs to arrive. The page of the trade shows how much time is left for each step.',
      'Bằng thời gian để tiền đến nơi. Trang giao dịch cho biết còn bao nhiêu thời gian cho mỗi bước.',
    ),
  },
  {
    title: said('What does it cost?', 'Phí là bao nhiêu?'),
    content: said(
      'You see what you pay and what you get, with the fee, before you open a trade.',
      'Bạn thấy số tiền phải trả, số coin nhận được và phí trước khi mở giao dịch.',
    ),
  },
  {
    title: said("What if the other side doesn't do their part?", 'Nếu bên kia không làm phần của họ thì sao?'),
    content: said(
      'Open a dispute. The coins stay locked until our support team has decided.',
      'Hãy mở khiếu nại. Coin vẫn được khóa cho đến khi bộ phận hỗ trợ quyết định.',
    ),
  },
  {
    title: said('Where are my coins afterwards?', 'Sau đó coin của tôi ở đâu?'),
    content: said(
      'In your Vantorix wallet. You can keep them there, swap them, or send them to any address.',
      'Trong ví Vantorix của bạn. Bạn có thể giữ ở đó, swap hoặc gửi đến bất kỳ địa chỉ nào.',
    ),
  },
];

/**
 * Needs the code as well as the entry, because the country's name is looked up by code while
 * currency and fiat token come from the entry. The code must belong to that entry, or the headline
 * would name one country and the texts the money of another.
 */
function pageOf(code: string, country: Country): CountryPage {
  // `fiatToken` only decides whether the text about the wallet mentions money. With one it reads
  // 'a wallet for your coins and your money', without one 'a wallet for your coins'.
  const { currency, fiatToken } = country;
  return {
    hero_head: inBoth(
      name => `Buy and sell Bitcoin in ${name}`,
      code,
      name => `Mua bán Bitcoin tại ${name}`,
    ),
    hero_desc: said(
      `You trade with other people and pay in ${currency}. We lock the seller's coins until the payment is confirmed.`,
      `Bạn giao dịch với người khác và thanh toán bằng ${currency}. Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận.`,
    ),
    coin_currency: 'btc',
    local_fiat: currency,
    converter_head: said(`Bitcoin in ${currency}`, `Bitcoin theo ${currency}`),
    converter_desc: said(
      'Type an amount to see what it is worth, then compare it with what people ask for.',
      'Nhập số tiền để xem giá trị, rồi so sánh với giá mọi người đưa ra.',
    ),
    reasons_head: said('Why people trade here', 'Vì sao mọi người giao dịch ở đây'),
    reasons_desc: said('You know where your money is at every step.', 'Bạn luôn biết tiền của mình đang ở đâu.'),
    reasons: reasons(country),
    questions_head: said('What people ask first', 'Những câu hỏi đầu tiên'),
    questions_desc: said('Our support team answers everything else.', 'Mọi câu hỏi khác đã có bộ phận hỗ trợ.'),
    questions: questions(country),
    register_head: said(
      'An email address is enough to create an account. Before you trade with people, you verify your phone number and your ID.',
      'Bạn chỉ cần một địa chỉ email để tạo tài khoản. Trước khi giao dịch với người khác, bạn xác minh số điện thoại và giấy tờ tùy thân.',
    ),
    register_label: said('Create account', 'Tạo tài khoản'),
    about_detail: said(
      'Vantorix is a market on which people buy and sell coins from each other. We sell nothing there ourselves: we keep the coins locked during a trade and help when something goes wrong.',
      'Vantorix là thị trường nơi mọi người mua bán coin với nhau. Chúng tôi không tự bán gì ở đó: chúng tôi khóa coin trong lúc giao dịch và giúp khi có trục trặc.',
    ),
    about_growth: said(
      `Beside the market there is a wallet for your coins${fiatToken ? ' and your money' : ''}, and you can swap one coin into another.`,
      `Ngoài thị trường, bạn có ví để giữ coin${fiatToken ? ' và tiền' : ''}, và có thể swap từ coin này sang coin khác.`,
    ),
  };
}

/** The pages that introduce the exchange to the people of one country. */
export const countryPages: SandboxFeature = ({ api }) => {
  // Worked out once, when the feature starts. The same list decides which pages exist and which
  // countries the answer offers, so a country left out by WITHOUT is neither found nor linked.
  const codes = Object.keys(countries).filter(code => !WITHOUT.includes(code));
  api.get<{ Querystring: { country_code?: string } }>(
    '/api/v1/sublanding_pages',
    async ({ query: { country_code: code = '' } }): Promise<CountryPageAnswer> => {
      // The list is asked before the table. That turns away 'gb', which is left out above, and
      // names that objects inherit, since the list holds only the table's own keys. A request
      // without a code looks for the empty string. Codes must match in case too.
      const country = codes.includes(code) && countries[code];
      // `missing` has to end the request here, because the lines below rely on a country.
      if (!country) missing('There is no page for this country yet.', 'Chưa có trang cho quốc gia này.');
      // At most three banks, in the order of the country's entry, then all its payment services.
      // Five banks and two services give 3 + 2 = 5 names; a single bank and two services give 1 +
      // 2 = 3.
      const ways = [...country.banks.slice(0, 3), ...country.paymentServices];
      return {
        page: pageOf(code, country),
        countries: codes.map(one => ({
          country_code: one,
          country_name: saidCountry(one),
        })),
        buy_prefixes: ways.map(name => ({ name })),
      };
    },
  );
};
