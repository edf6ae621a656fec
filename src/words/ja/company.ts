/*
 * Supplies the Japanese wording for the pages about the company, trade protection, products, apps,
 * press, partners and Bitcoin prices by country, typed against the English table. Its functions
 * take Values and return template strings, so no entry contains markup and a plain .ts module is
 * enough. Two keys are whole English messages instead of short names; a lookup finds them only
 * when the text matches to the last character, so they must not be reworded here.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: '人と人との取引',
  // The coin appears twice, first as what the market trades and then as what the seller has
  // locked, so a single argument keeps both in step: 'BTC' gives 'BTCマーケット' and '売り手のBTC'.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorixは、人と人が直接売買する${coin}マーケットです。売り手の${coin}は、支払いが確認されるまでVantorixがロックします。`,
  vantorixGrowth:
    '2014年に始まりました。現在は、ベトナム、ナイジェリア、南アフリカ、インドなどの国の人が、それぞれの国のお金で取引しています。',
  about_contact: 'ご連絡先：',
  about_assistance: 'お困りのときは',
  about_law_enforcement: '警察・裁判所の方へ',
  about_marketing: '報道関係者・パートナーの方へ',
  about_us_title: '人から人へ、あなたのお金を',
  about_us_text: 'Vantorixは、今お使いのお金と銀行で、人と人がコインを売買するマーケットです。',
  about_us_between_title: '買い手と売り手の間に立ちます',
  about_us_between_text:
    '売り手のコインは、買い手が支払う前にロックされます。売り手が支払いを確認すると、買い手に渡ります。問題が起きたときは、サポートチームが双方の証拠を見て判断します。',
  our_story_in_number: '数字で見るVantorix',
  years_in_business: '営業年数',
  trading_volume: 'これまでの取引高',
  supported_countries: '国の数',
  our_core_values: '大切にしていること',
  value_clear: 'わかりやすく',
  value_clear_text: '確定する前に、価格、手数料、受取額がわかります。',
  value_fair: '公平に',
  value_fair_text: 'ルールは全員に同じです。異議申し立てでは、双方の話を聞きます。',
  value_careful: '慎重に',
  value_careful_text: '出金は、ウォレットから出る前に、毎回ご自身で確定します。',
  value_near: '身近に',
  value_near_text: '自国の通貨、身近な支払い方法、シンプルなスマートフォンでも動くアプリ。',
  about_us_fees_title: 'Vantorixの収入',
  about_us_fees_text:
    '一部のサービスで手数料をいただきます。手数料は確定する前に表示され、一つのページですべて確認できます。',
  about_us_fees_link: 'すべての手数料を見る',
  about_us_rules_title: '読めるルール',
  about_us_rules_text: 'お約束すること、お願いすること、データの扱い、盗まれたお金を防ぐ方法。',
  cano_h1_careers: '一緒に働く',
  join_our_team: 'チームに参加',
  join_our_team_description: '大切なお金を預けられる取引所を作っています。どこで力を発揮できるか、ご覧ください。',

  // How a trade is protected
  escrowedCanoTitle: '取引の保護',
  escrow_intro: '買い手が支払う間、コインはVantorixが預かり、どちらも触れられません。',
  escrow_lock: 'コインをロック',
  escrow_lock_text:
    '最初に売り手のコインをロックし、その後ではじめて、買い手に支払先が表示されます。売り手は、そのコインを使うことも出金することもできません。',
  escrow_pay: '買い手が売り手に支払う',
  escrow_pay_text:
    'お金は、オファーの方法で、買い手から売り手に直接渡ります。口座、正確な金額、支払いの期限は、取引画面に表示されます。',
  escrow_release: '売り手がコインを渡す',
  escrow_release_text: 'お金が届いたことを売り手が確認すると、コインは買い手のウォレットに入ります。',
  escrow_trouble: '問題が起きたら',
  escrow_unpaid: '買い手が支払わない',
  escrow_unpaid_text:
    '時間切れになると、取引はキャンセルされ、コインは売り手に戻ります。購入する場合は、送金したらすぐに、支払ったことを知らせてください。',
  escrow_unreleased: '売り手がコインを渡さない',
  escrow_unreleased_text:
    '異議を申し立ててください。サポートチームが双方の証拠を見て判断する間、コインはロックされたままです。',
  escrow_limits: '保護できないこと',
  escrow_limits_text:
    '渡したコインは取り戻せません。渡す前に、ご自身の銀行口座を確かめてください。スクリーンショットやメッセージは証拠になりません。また、取引のチャットの外で決めたことは、異議申し立てでは考慮されません。',
  escrow_rules: '取引のルールを読む',

  // What we offer
  product_market_title: '売買',
  product_market_tagline: '実在する人と、自国のお金で',
  // currency is the money the buyer pays with, not the coin received, which stays the general word
  // コイン. It opens the sentence and runs straight into のオファー, so it needs no trailing space.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `${currency}のオファーを比べて、好きな方法で支払い、売り手が支払いを確認するとコインを受け取れます。`,
  explore_now: '見てみる',
  explore_more: 'もっと見る',
  convert_everything_instantly: 'コインを別のコインに',
  swap_product_description: '確定する前に、価格と手数料がわかります。',
  liquidity: 'プール',
  boost_your_passive_income: 'スワップ手数料の一部を受け取る',
  liquidity_product_description:
    'コインをプールに入れます。プールでのスワップが多いほど、収入が増えます。価格が不利に動くこともあります。',
  borrow_and_lend_crypto_in_a_second: 'コインを貸す、コインを担保に借りる',
  lending_product_description: 'お持ちのコインを貸して利息を受け取るか、ローンの担保に使えます。',
  wallet: 'ウォレット',
  safely_store_your_crypto: 'すべてのコインを一か所に',
  wallet_product_description: 'コインの入金、出金、送金ができ、価値の動きがわかります。',

  // The apps
  vantorix_apps: 'スマートフォンでVantorix',
  trade_anytime_anywhere: 'どこにいても取引',

  apps_scan: 'スマートフォンで読み取ってください',
  apps_google_play: 'Google Playで入手',
  apps_app_store: 'App Storeで入手',
  apps_already_here: 'すでにアプリをお使いです。',

  // The press
  canoTitleMedia: 'Vantorixについての報道',
  exchangesListedOn: 'Vantorixの価格が掲載されている場所',
  press_none: '記事はまだありません。報道されると、ここで読めます。',
  media_contact: '報道関係者の方へ',
  media_contact_text: 'ご質問や取材のご希望はありますか？こちらにご連絡ください：',
  vantorix_in_the_news: 'ニュースの中のVantorix',
  vantorix_in_media: '報道の内容',
  vantorix_in_media_description: 'ほかの人がVantorixについて語っていることをご覧ください。',

  // Reaching us
  love_to_hear_from_you: 'ご連絡をお待ちしています。',
  contact_address: '住所',
  email: 'メールアドレス',
  contact_phone_number: '電話番号',

  // Partners
  partners_intro: '一緒に仕事をしませんか？会社のご紹介とお考えをお聞かせください。',
  partners_name: 'お名前',
  partners_name_missing: 'お名前を入力してください。',
  partners_company: '会社（任意）',
  partners_message: 'お考えの内容',
  partners_message_missing: 'ご用件を入力してください。',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'メッセージをありがとうございます。詳しいご相談のため、まもなくご連絡します。',
  'Internal server error': 'サーバー内部エラー',
  partner_program_title: 'Vantorixに人を紹介する',
  partner_program_text:
    '執筆、講師、コミュニティの運営をしていますか？プログラムに参加すると、一緒にできることをパートナーチームがメールでご案内します。',
  partner_program_join: 'プログラムに参加',
  partner_program_joined: 'パートナーになりました',
  partner_program_joined_text: 'パートナーチームが、登録のメールアドレスにご連絡します。',

  // A country's own page
  register_enjoy_0_fees: 'アカウント作成',
  country_pay_with: '購入に使う通貨：',
  country_others: 'ほかの国：',
  converter_note: '今日のレートによる計算です。価格はオファーごとに異なります。',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `${currency}でのビットコイン価格`,
  // The currency is inserted three times because the text describes the conversion in both
  // directions. It should be a name that reads well before が, から and に, and in the same form as in
  // converter_head so that heading and text agree.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `${currency}がビットコインでいくらになるか確かめられます。現在のレートで、${currency}からビットコイン、ビットコインから${currency}に計算します。`,
  // Gives the same words as converter_head but is a separate key, so the heading over the popular
  // amounts can be changed without touching the converter's own.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `${currency}でのビットコイン価格`,
  // The text speaks of today's rate, so it suits figures worked out from a current price. The
  // direction is from Bitcoin to the currency.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `よく調べられている数量について、今日のレートでビットコインが${currency}でいくらになるかを示します。`,
  // The direction depends entirely on the arguments, so one entry covers both ways: 'BTC' and
  // 'VND' give 'BTCからVNDへ', and exchanging them gives 'VNDからBTCへ'.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from}から${to}へ`,
  // The amount and the coin are fixed at 1 BTC in the text, so the daily values shown with it have
  // to be prices for one whole bitcoin in the given currency.
  converter_week: ({ currency }: Values<'currency'>) => `${currency}での1 BTCの価格、日ごと`,
};
