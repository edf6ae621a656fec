/*
 * Supplies the Traditional Chinese wording for the pages on the company, trade protection,
 * products, apps, press, partners and single countries, as one constant object. A fixed sentence
 * is a plain string, and a sentence with a gap is a function that takes an object of named values
 * and returns the finished string. The object is typed from the English table through typeof, and
 * because both imports are type-only, no English text is loaded from here. Wording can change
 * freely, but a key has to keep its exact spelling, including the two keys that are whole English
 * sentences.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: '人與人直接交易',
  // The coin is named twice, so a replacement sentence has to fill both gaps. Latin codes are set
  // off from the Chinese characters by a space, but not from the punctuation: BTC gives 點對點的 BTC
  // 市場 and ends in 賣家的 BTC。
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix 是點對點的 ${coin} 市場：用戶之間直接買賣，在付款確認之前，我們會一直鎖定賣家的 ${coin}。`,
  vantorixGrowth: '我們始於 2014 年。如今，越南、奈及利亞、南非、印度和其他國家的人都在這裡用自己的貨幣交易。',
  about_contact: '您可以寫信給我們：',
  about_assistance: '需要幫助時',
  about_law_enforcement: '警方和法院',
  about_marketing: '媒體和合作夥伴',
  about_us_title: '您的錢，直接到對方手裡',
  about_us_text: 'Vantorix 是一個市場，人們用自己現有的貨幣和銀行，互相買賣加密貨幣。',
  about_us_between_title: '我們站在買家和賣家之間',
  about_us_between_text:
    '買家付款之前，賣家的幣會先鎖定。賣家確認收到付款後，幣就轉給買家。如果出了問題，我們的客服會查看雙方的證據並作出裁決。',
  our_story_in_number: '數字裡的我們',
  years_in_business: '經營年數',
  trading_volume: '累計交易額',
  supported_countries: '國家',
  our_core_values: '我們的主張',
  value_clear: '清楚',
  value_clear_text: '確認之前，您能看到價格、我們的手續費和您得到多少。',
  value_fair: '公平',
  value_fair_text: '同樣的規則適用於每個人，申訴時雙方都有機會說明。',
  value_careful: '謹慎',
  value_careful_text: '每筆提領離開您的錢包之前，都由您確認。',
  value_near: '貼近您',
  value_near_text: '您自己的貨幣、您身邊的付款方式，還有在一般手機上也能用的 App。',
  about_us_fees_title: '我們如何賺錢',
  about_us_fees_text: '您在這裡的部分操作，我們會收取手續費。確認之前您就能看到，所有手續費都列在一個頁面上。',
  about_us_fees_link: '查看全部手續費',
  about_us_rules_title: '讀得懂的規則',
  about_us_rules_text: '我們承諾什麼、要求您什麼、如何處理您的資料，以及如何拒絕贓款。',
  cano_h1_careers: '與我們共事',
  join_our_team: '加入我們的團隊',
  join_our_team_description: '我們打造人們放心託付自己的錢的交易平台。看看您能在哪裡出力。',

  // How a trade is protected
  escrowedCanoTitle: '交易保障',
  escrow_intro: '買家付款期間，幣由我們保管，雙方都無法動用。',
  escrow_lock: '鎖定賣家的幣',
  escrow_lock_text: '我們先鎖定賣家的幣，買家才能看到付款帳戶。賣家無法花掉或提領這些幣。',
  escrow_pay: '買家向賣家付款',
  escrow_pay_text: '錢依報價寫明的方式，直接從買家轉給賣家。交易頁面會顯示帳戶、準確金額和付款期限。',
  escrow_release: '賣家把幣轉給買家',
  escrow_release_text: '款項入帳後，賣家確認，幣就進入買家的錢包。',
  escrow_trouble: '如果出了問題',
  escrow_unpaid: '買家不付款',
  escrow_unpaid_text: '逾時後，交易會取消，幣退回賣家。所以如果您是買家，轉出款項後，請立即把交易標記為已付款。',
  escrow_unreleased: '賣家不放幣',
  escrow_unreleased_text: '請提出申訴。我們的客服會查看雙方的證據並作出裁決，期間幣一直鎖定。',
  escrow_limits: '我們無法保障的',
  escrow_limits_text:
    '幣轉出後無法收回。所以在轉出之前，請先查看您自己的銀行帳戶：螢幕截圖或訊息不是證明。另外，在交易聊天之外達成的約定，申訴時不算數。',
  escrow_rules: '閱讀交易規則',

  // What we offer
  product_market_title: '買賣',
  product_market_tagline: '與真實的人交易，用您自己的貨幣',
  // The order told here is the order of a trade: compare, pay, the seller confirms, then the coins
  // arrive. It has to agree with the escrow_ entries above, which promise the same sequence.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `比較 ${currency} 報價，用您習慣的方式付款，賣家確認收到付款後，您就會收到幣。`,
  explore_now: '去看看',
  explore_more: '查看更多',
  convert_everything_instantly: '把一種幣換成另一種',
  swap_product_description: '確認之前，您能看到價格和手續費。',
  liquidity: '流動性池',
  boost_your_passive_income: '分得一份兌換手續費',
  liquidity_product_description: '把幣放入流動性池。在池中兌換的人越多，您賺得越多。價格也可能向不利於您的方向變動。',
  borrow_and_lend_crypto_in_a_second: '借出幣，或抵押借款',
  lending_product_description: '借出您的幣賺取利息，或用它抵押借款。',
  wallet: '錢包',
  safely_store_your_crypto: '所有的幣都在一個地方',
  wallet_product_description: '儲值、提領、轉幣，隨時查看它們值多少。',

  // The apps
  vantorix_apps: '手機上的 Vantorix',
  trade_anytime_anywhere: '隨時隨地交易',

  apps_scan: '用手機掃描此碼',
  apps_google_play: '在 Google Play 下載',
  apps_app_store: '在 App Store 下載',
  apps_already_here: '您已經在使用 App 了。',

  // The press
  canoTitleMedia: '媒體眼中的 Vantorix',
  exchangesListedOn: '收錄我們價格的網站',
  press_none: '還沒有文章。媒體報導我們時，您可以在這裡閱讀。',
  media_contact: '媒體聯絡',
  media_contact_text: '您有問題，或想與我們交談？請寫信給我們：',
  vantorix_in_the_news: '新聞中的 Vantorix',
  vantorix_in_media: '媒體報導',
  vantorix_in_media_description: '看看別人怎麼說我們。',

  // Reaching us
  love_to_hear_from_you: '很高興收到您的來信。',
  contact_address: '地址',
  email: '電子郵件',
  contact_phone_number: '電話',

  // Partners
  partners_intro: '想與我們合作？請告訴我們您是誰、有什麼想法。',
  partners_name: '您的姓名',
  partners_name_missing: '請輸入您的姓名。',
  partners_company: '公司（選填）',
  partners_message: '您的想法',
  partners_message_missing: '請說明是什麼事情。',
  'Thanks for your message. We will contact you shortly for further discussion.':
    '感謝您的留言。我們會盡快與您聯絡，進一步商談。',
  'Internal server error': '伺服器內部錯誤',
  partner_program_title: '把更多人帶到 Vantorix',
  partner_program_text: '您寫作、授課，或經營社群嗎？加入計畫，我們的合作團隊會寄電子郵件給您，商量能一起做什麼。',
  partner_program_join: '加入計畫',
  partner_program_joined: '您已是合作夥伴',
  partner_program_joined_text: '我們的合作團隊已有您的電子郵件，會寫信給您。',

  // A country's own page
  register_enjoy_0_fees: '註冊',
  country_pay_with: '購買方式：',
  country_others: '其他國家：',
  converter_note: '以今天的匯率計算。每筆報價有自己的價格。',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `比特幣兌 ${currency}`,
  // One currency fills three gaps, because the sentence describes the converter in both
  // directions, into bitcoin and back.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `看看您的 ${currency} 值多少比特幣。我們的換算器以目前匯率，把 ${currency} 換算成比特幣，或把比特幣換算成 ${currency}。`,
  // The currency stands before 價格 as a modifier, so a code fits without any ending: VND gives 比特幣的
  // VND 價格.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `比特幣的 ${currency} 價格`,
  // Speaks of several amounts, not of one bitcoin, so it belongs with a list of conversions and
  // takes only the currency they are priced in.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `以今天的匯率，查看大家最常查詢的數量的比特幣值多少 ${currency}。`,
  // Both sides come from the caller, and the direction is in their order: from BTC and to VND give
  // BTC 換 VND. Swapping them reverses the meaning.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} 換 ${to}`,
  // The 1 BTC is part of the text, so the prices shown with this line must be for one whole
  // bitcoin.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC 值多少 ${currency}，逐日查看`,
};
