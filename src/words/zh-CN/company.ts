/*
 * Supplies the Simplified Chinese text for the pages about the company, the protection of a trade,
 * the products, the apps, the press, partners and the Bitcoin converter. Nearly all of it is fixed
 * text; the entries that name a coin or currency are functions returning template strings, so no
 * markup is needed and the module holds no JSX. Two keys are whole English messages in quotes. A
 * lookup by such a message works only while the key matches it letter for letter, so translate the
 * value and leave the key alone.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: '人与人直接交易',
  // The coin is named twice, once for the market and once for what is locked, so one argument
  // fills both places. 'BTC' gives "点对点的 BTC 市场" and "锁定卖家的 BTC".
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix 是点对点的 ${coin} 市场：用户之间直接买卖，在付款确认之前，我们会一直锁定卖家的 ${coin}。`,
  vantorixGrowth: '我们始于 2014 年。如今，越南、尼日利亚、南非、印度和其他国家的人都在这里用自己的货币交易。',
  about_contact: '您可以写信给我们：',
  about_assistance: '需要帮助时',
  about_law_enforcement: '警方和法院',
  about_marketing: '媒体和合作伙伴',
  about_us_title: '您的钱，直接到对方手里',
  about_us_text: 'Vantorix 是一个市场，人们用自己现有的货币和银行，互相买卖加密货币。',
  about_us_between_title: '我们站在买家和卖家之间',
  about_us_between_text:
    '买家付款之前，卖家的币会先锁定。卖家确认收到付款后，币就转给买家。如果出了问题，我们的客服会查看双方的证据并作出裁定。',
  our_story_in_number: '数字里的我们',
  years_in_business: '经营年数',
  trading_volume: '累计交易额',
  supported_countries: '国家',
  our_core_values: '我们的主张',
  value_clear: '清楚',
  value_clear_text: '确认之前，您能看到价格、我们的手续费和您得到多少。',
  value_fair: '公平',
  value_fair_text: '同样的规则适用于每个人，申诉时双方都有机会说明。',
  value_careful: '谨慎',
  value_careful_text: '每笔提现离开您的钱包之前，都由您确认。',
  value_near: '贴近您',
  value_near_text: '您自己的货币、您身边的支付方式，还有在普通手机上也能运行的应用。',
  about_us_fees_title: '我们怎样赚钱',
  about_us_fees_text: '您在这里的部分操作，我们会收取手续费。确认之前您就能看到，所有手续费都列在一个页面上。',
  about_us_fees_link: '查看全部手续费',
  about_us_rules_title: '读得懂的规则',
  about_us_rules_text: '我们承诺什么、要求您什么、怎样处理您的数据，以及怎样拒绝赃款。',
  cano_h1_careers: '与我们共事',
  join_our_team: '加入我们的团队',
  join_our_team_description: '我们打造人们放心托付自己的钱的交易平台。看看您能在哪里出力。',

  // How a trade is protected
  escrowedCanoTitle: '交易保障',
  escrow_intro: '买家付款期间，币由我们保管，双方都无法动用。',
  escrow_lock: '锁定卖家的币',
  escrow_lock_text: '我们先锁定卖家的币，买家才能看到付款账户。卖家无法花掉或提现这些币。',
  escrow_pay: '买家向卖家付款',
  escrow_pay_text: '钱按报价写明的方式，直接从买家转给卖家。交易页面会显示账户、准确金额和付款时限。',
  escrow_release: '卖家把币转给买家',
  escrow_release_text: '款项到账后，卖家确认，币就进入买家的钱包。',
  escrow_trouble: '如果出了问题',
  escrow_unpaid: '买家不付款',
  escrow_unpaid_text: '超时后，交易会取消，币退回卖家。所以如果您是买家，转出款项后，请立即把交易标记为已付款。',
  escrow_unreleased: '卖家不放币',
  escrow_unreleased_text: '请提交申诉。我们的客服会查看双方的证据并作出裁定，期间币一直锁定。',
  escrow_limits: '我们无法保障的',
  escrow_limits_text:
    '币转出后无法收回。所以在转出之前，请先查看您自己的银行账户：截图或消息不是证明。另外，在交易聊天之外达成的约定，申诉时不算数。',
  escrow_rules: '阅读交易规则',

  // What we offer
  product_market_title: '买卖',
  product_market_tagline: '与真实的人交易，用您自己的货币',
  // The currency is set between spaces, which suits a code in Latin letters: 'ZAR' gives "比较 ZAR
  // 报价". The rest of the sentence follows the order of a trade: compare, pay, the seller confirms,
  // the coins arrive.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `比较 ${currency} 报价，用您习惯的方式付款，卖家确认收到付款后，您就会收到币。`,
  explore_now: '去看看',
  explore_more: '查看更多',
  convert_everything_instantly: '把一种币换成另一种',
  swap_product_description: '确认之前，您能看到价格和手续费。',
  liquidity: '流动性池',
  boost_your_passive_income: '分得一份兑换手续费',
  liquidity_product_description: '把币放入流动性池。在池中兑换的人越多，您赚得越多。价格也可能向不利于您的方向变动。',
  borrow_and_lend_crypto_in_a_second: '借出币，或抵押借款',
  lending_product_description: '借出您的币赚取利息，或用它抵押借款。',
  wallet: '钱包',
  safely_store_your_crypto: '所有的币都在一个地方',
  wallet_product_description: '充值、提现、转币，随时查看它们值多少。',

  // The apps
  vantorix_apps: '手机上的 Vantorix',
  trade_anytime_anywhere: '随时随地交易',

  apps_scan: '用手机扫描此码',
  apps_google_play: '在 Google Play 下载',
  apps_app_store: '在 App Store 下载',
  apps_already_here: '您已经在使用应用了。',

  // The press
  canoTitleMedia: '媒体眼中的 Vantorix',
  exchangesListedOn: '收录我们价格的网站',
  press_none: '还没有文章。媒体报道我们时，您可以在这里阅读。',
  media_contact: '媒体联系',
  media_contact_text: '您有问题，或想与我们交谈？请写信给我们：',
  vantorix_in_the_news: '新闻中的 Vantorix',
  vantorix_in_media: '媒体报道',
  vantorix_in_media_description: '看看别人怎么说我们。',

  // Reaching us
  love_to_hear_from_you: '很高兴收到您的来信。',
  contact_address: '地址',
  email: '邮箱',
  contact_phone_number: '电话',

  // Partners
  partners_intro: '想与我们合作？请告诉我们您是谁、有什么想法。',
  partners_name: '您的称呼',
  partners_name_missing: '请输入您的称呼。',
  partners_company: '公司（选填）',
  partners_message: '您的想法',
  partners_message_missing: '请说明是什么事情。',
  'Thanks for your message. We will contact you shortly for further discussion.':
    '感谢您的留言。我们会尽快与您联系，进一步商谈。',
  'Internal server error': '服务器内部错误',
  partner_program_title: '把更多人带到 Vantorix',
  partner_program_text: '您写作、授课，或运营社区吗？加入计划，我们的合作团队会给您发邮件，商量能一起做什么。',
  partner_program_join: '加入计划',
  partner_program_joined: '您已是合作伙伴',
  partner_program_joined_text: '我们的合作团队已有您的邮箱，会写信给您。',

  // A country's own page
  register_enjoy_0_fees: '注册',
  country_pay_with: '购买方式：',
  country_others: '其他国家：',
  converter_note: '按今天的汇率计算。每条报价有自己的价格。',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `比特币兑 ${currency}`,
  // The currency appears three times because the text names both directions of the converter, from
  // that currency into Bitcoin and back again. Keep all three in step when rewording.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `看看您的 ${currency} 值多少比特币。我们的换算器按当前汇率，把 ${currency} 换算成比特币，或把比特币换算成 ${currency}。`,
  // In this group of entries Bitcoin is written into the text and just the other currency varies,
  // so none of these sentences can serve another coin.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `比特币的 ${currency} 价格`,
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `按今天的汇率，查看大家最常查询的数量的比特币值多少 ${currency}。`,
  // Unlike its neighbours, this entry names neither side itself. Whatever is passed as from stands
  // first: '1 BTC' and 'ZAR' give '1 BTC 换 ZAR', and swapping the two reverses the meaning.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} 换 ${to}`,
  // The amount is fixed at 1 BTC, so the daily figures shown with this heading have to be prices
  // of one whole coin.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC 值多少 ${currency}，逐日查看`,
};
