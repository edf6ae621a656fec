/*
 * Supplies the Japanese wording for landing pages: a general set that fits any country, a set for
 * South Africa, and labels for the KOVRA chain. The general set is adapted through the currency,
 * country and destination passed to its functions, while the other two are fixed strings.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `${currency}でビットコインを売買`,
  landing_hero_text: ({ country }: Values<'country'>) =>
    `${country}の人と直接取引できます。売り手のコインは、支払いが確認されるまでVantorixがロックします。`,
  landing_points_title: 'ここで取引する理由',
  landing_points_text: '先に価格がわかり、どの段階でもお金がどこにあるかわかります。',
  landing_locked_title: 'コインはロックされたまま',
  landing_locked_text:
    '購入するとき、売り手のコインはVantorixがロックします。売り手が支払いを確認すると、お客様に渡ります。',
  landing_payment_title: 'いつもの方法で支払う',
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `銀行振込か、Vantorixウォレットの${currency}で支払えます。`,
  landing_support_title: '必ず誰かが答えます',
  landing_support_text: 'サポートチームは昼も夜も対応しています。双方の意見が合わないときは、証拠を見て判断します。',
  // The order of the pair carries the direction of the swap: currency is given and destination
  // received, so 'USDT' and 'BTC' produce 'USDTからBTCへ'. landing_swap_go takes the same pair, so
  // when the direction is turned round both entries need the exchanged values or the title and
  // button will disagree.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency}から${destination}へ`,
  landing_swap_text: '金額を入力すると、今受け取れる額がわかります。',
  landing_swap_give: '渡す額',
  landing_swap_get: '受け取る額（約）',
  landing_swap_turn: '逆にする',
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency}を${destination}にスワップ`,
  landing_buy: '人からビットコインを購入',
  landing_reviews_title: '利用者の声',
  landing_reviews_text: 'Vantorixが手を加えられない、ほかのサイトに書かれたものです。',
  // The scale of five is fixed in the text, so a rating must be out of five: 4 gives '5つ星中4'.
  review_stars: ({ stars }: Values<'stars'>) => `5つ星中${stars}`,
  landing_closing_text:
    'アカウントの作成に必要なのはメールアドレスだけです。人と取引する前に、電話番号と本人確認書類の確認が必要です。',

  // South Africa. These stay English in every language.
  landing_za_support_title: '24時間365日サポートします！',
  landing_za_news_title: '市場のニュースや知識をもっと知りたいですか？',
  landing_za_news_button: 'Vantorixブログ',
  landing_za_community_title: 'もっと交流したいですか？',
  landing_za_community_button: 'コミュニティに参加',
  landing_za_chat_title: 'さらにサポートが必要ですか？',
  landing_za_chat_button: '24時間365日ライブチャット',
  landing_za_one_click: 'ワンクリックで！',
  landing_za_join: '南アフリカのトレーダーコミュニティに参加',

  // Our own chain
  chain_introduction: 'KOVRAについて',
  chain_mine: 'KOVRAをマイニング',
};
