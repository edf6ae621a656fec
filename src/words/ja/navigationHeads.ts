/*
 * Provides the Japanese titles and descriptions for page heads, from the home page to the forum
 * sections and product pages. Many pages have both a title and a description here, but some have
 * only one of them, such as the careers and press pages. Every entry yields plain text, either as
 * a fixed string or from a function that returns one, so none can hold markup. Texts that vary by
 * country, currency or coin take those as named values.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency alone tells the reader which market this is: country_currency 'JPY' gives
  // 'JPYでコインを売買' after the brand.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) => `Vantorix：${country_currency}でコインを売買`,
  // Needs both values and puts a space on each side of the currency and after the country: 日本 and
  // JPY give '日本 で JPY を使って'. cano_desc_sublanding is spaced the same way, while the titles join
  // value and text directly.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `${country_name} で ${country_currency} を使って、ビットコインなどのコインを売買できます。売り手のコインは、支払いが確認されるまでVantorixがロックします。`,
  // Values are matched by name, so the sentence can put the currency first, as Japanese word order
  // asks: coin 'BTC' with country_currency 'JPY' gives 'JPYでBTCを売買'.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `${country_currency}で${coin}を売買`,
  cano_desc_root_landing:
    '実在する人のオファーを比べて、好きな方法で支払えます。売り手のコインは、支払いが確認されるまでVantorixがロックします。',
  cano_title_gift_cards: 'ギフトカードでビットコインを売買',
  cano_desc_gift_cards: '評価を読める相手と、ギフトカードをビットコインに交換できます。',
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `${country_name}でコインを売買`,
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `${country_name} で ${country_currency} を使って、コインを売買できます。`,
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `${country_currency}のコイン計算機`,
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `お持ちのコインが今${country_currency}でいくらになるか、確かめられます。`,
  cano_title_forum_all: 'Vantorixフォーラム',
  cano_desc_forum_all: 'Vantorixコミュニティによる、コインのニュース、ガイド、質問です。',
  cano_title_forum_news: 'コインのニュース',
  cano_desc_forum_news: 'コイン市場の動きを、わかりやすい言葉でお伝えします。',
  cano_title_forum_knowledge: 'コインを学ぶ',
  cano_desc_forum_knowledge: 'コイン、ウォレット、安全な取引を説明する短いガイドです。',
  cano_title_forum_discussion: 'コインについてのみんなの質問',
  cano_desc_forum_discussion: '毎日コインを売買し、使っている人たちの質問と体験談です。',
  cano_title_forum_blog: 'Vantorixブログ',
  cano_desc_forum_blog: 'サービスのしくみを、作っている人が語ります。',
  cano_title_forum_announcement: 'Vantorixからのお知らせ',
  cano_desc_forum_announcement: '新しいこと、変わること、サポートの対応時間をお伝えします。',
  cano_title_forum_game: 'コインのクイズ',
  cano_desc_forum_game: 'コイン、アドレス、価格についての短いクイズです。下に答えを書いてください。',
  cano_title_forum_fendara: 'Fendara：はじめてのコイン',
  cano_desc_forum_fendara: 'はじめての購入からはじめてのスワップまで、コインの短いレッスンです。',
  cano_title_forum_artuvo: 'Artuvo：クリエイティブ作品の解説',
  cano_desc_forum_artuvo: '映画、楽曲、絵画の収益の一部を受け取るとはどういうことかを説明します。',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Solviraのニュースです。',
  cano_title_forum_go_spin_to_win: 'スピンで当てよう',
  cano_desc_forum_go_spin_to_win: 'ルーレットのしくみと、賞品の受け取りに決してお金がかからないことを説明します。',
  cano_title_forum_distributor: 'ディストリビューターの方へ',
  cano_desc_forum_distributor: 'コインを人にどう説明し、何を約束するか。',
  cano_desc_kovra_ref_link: 'スマートフォンで無料でKOVRAをマイニング。友達を招待して、一緒にもっと獲得できます。',
  cano_title_invest_landing: 'コインに投資',
  cano_desc_invest_landing: 'コインと金額を選んで、投資の状況を一か所で確かめられます。',
  cano_title_swap_landing: 'コインをスワップ',
  cano_desc_swap_landing: 'コインを別のコインに数秒で交換できます。手数料は確定する前に表示されます。',
  cano_title_pool: '流動性プール',
  cano_desc_pool: 'コインをプールに加えて、スワップ手数料の一部を受け取れます。',
  fiat_agency_title: ({ currency }: Values<'currency'>) => `${currency}のエージェントになる`,
  // Says that agents set their own price and earn the difference, so it promises no fixed fee.
  // currency should be the same as in fiat_agency_title, or title and description would speak of
  // different money.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `${currency}の入出金をお手伝いする仕事です。価格を自分で決め、差額が収入になります。`,
  cano_title_root_lending: '借りる・貸す',
  cano_desc_root_lending: 'コインを売らずに担保にして借りたり、貸して利息を受け取ったりできます。',
  cano_desc_root_careers: 'Vantorixの募集職種です。一緒に作りませんか。',
  cano_desc_root_press: '報道関係者向けの、Vantorixのニュース、資料、画像です。',
  cano_desc_root_postDetails: 'Vantorixフォーラムの記事です。',
  cano_seo_title_root_about: 'Vantorixについて：取引所を運営しているのは',
  // country_name is where the people who trade with each other are, not where the company is: '日本'
  // gives '日本の人どうしが'. The title for this page takes no value.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorixは、${country_name}の人どうしがコインを売買するマーケットです。運営者と連絡方法をご案内します。`,
  cano_title_root_quick_buy_sell: 'クイック売買',
  cano_desc_root_quick_buy_sell: '金額を入力すると、最良のオファーを見つけます。',
  cano_title_artuvo: 'Artuvo：クリエイティブ作品に投資',
  cano_desc_artuvo: 'ArtuvoのNFTで、映画、音楽、アートの収益の一部を受け取れます。',
  cano_title_gamehub: 'ゲームハブ：遊んで獲得',
  cano_desc_gamehub: '小さなゲームで遊んで、コインを獲得できます。',
  cano_desc_contact_us: 'Vantorixの連絡先：住所、メールアドレス、電話番号。',
  cano_desc_root_partners: 'Vantorixとの提携：会社のご紹介とお考えをお聞かせください。',
  cano_desc_root_apps_download: 'スマートフォンにVantorixアプリを入れて、どこでもコインを取引できます。',
  cano_desc_root_escrowService:
    '売り手のコインは、支払いが確認されるまでVantorixがロックします。そのしくみと、問題が起きたときの対処を説明します。',
  vantorix_products_explain: 'Vantorixで、コインとお金を使ってできることです。',
  cano_title_aml: 'マネーロンダリング防止ポリシー',
  cano_desc_aml: '盗まれたお金や違法なお金を、Vantorixがどう防いでいるか。',
};
