/*
 * Supplies the Persian text of the pages that present the business: its story, how a trade is
 * protected, the products, the apps, the press, partnership requests and the Bitcoin converter.
 * Nothing here returns JSX; entries are strings, or functions that place Values into a template
 * string. Two partner entries use a whole English sentence as their key, so a lookup finds them
 * only when the text matches character for character, final full stop included. Numbers inside the
 * texts are written with Latin digits.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'مردم با مردم معامله می‌کنند',
  // The coin appears twice, first as what the market trades and then as what is locked for the
  // seller, so one value fills both places. The order described here, with the coin locked until
  // payment is confirmed, is told again in about_us_between_text and in the escrow entries below.
  // If that process changes, those texts have to change with this one, or the pages will
  // contradict each other.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix بازار همتا به همتای ${coin} است: مردم مستقیم از هم می‌خرند و به هم می‌فروشند، و ما ${coin} فروشنده را تا تأیید پرداخت قفل نگه می‌داریم.`,
  vantorixGrowth:
    'از سال 2014 شروع کردیم. امروز مردم در ویتنام، نیجریه، آفریقای جنوبی، هند و کشورهای دیگر اینجا معامله می‌کنند، هر کدام با پول خودشان.',
  about_contact: 'می‌توانید به ما بنویسید:',
  about_assistance: 'وقتی کمک می‌خواهید',
  about_law_enforcement: 'برای پلیس و دادگاه‌ها',
  about_marketing: 'برای رسانه‌ها و همکاران',
  about_us_title: 'پول شما، از دستی به دست دیگر',
  about_us_text:
    'Vantorix بازاری است که مردم در آن از هم رمزارز می‌خرند و به هم می‌فروشند، با همان پول و همان بانکی که همیشه دارند.',
  about_us_between_title: 'میان خریدار و فروشنده می‌ایستیم',
  about_us_between_text:
    'رمزارز فروشنده پیش از پرداخت خریدار قفل می‌شود. وقتی فروشنده پرداخت را تأیید کند، به خریدار می‌رسد. اگر مشکلی پیش بیاید، تیم پشتیبانی مدارک دو طرف را بررسی می‌کند و تصمیم می‌گیرد.',
  our_story_in_number: 'داستان ما به زبان عدد',
  years_in_business: 'سال‌های فعالیت',
  trading_volume: 'حجم معامله تا امروز',
  supported_countries: 'کشورها',
  our_core_values: 'به چه پایبندیم',
  value_clear: 'روشن',
  value_clear_text: 'قیمت، کارمزد ما و آنچه می‌گیرید را پیش از تأیید می‌بینید.',
  value_fair: 'منصفانه',
  value_fair_text: 'قواعد برای همه یکسان است و وقتی اعتراضی ثبت شود، حرف هر دو طرف شنیده می‌شود.',
  value_careful: 'با دقت',
  value_careful_text: 'هر برداشت را پیش از رفتن از کیف پولتان خودتان تأیید می‌کنید.',
  value_near: 'نزدیک به شما',
  value_near_text: 'ارز کشور خودتان، روش‌های پرداخت دور و برتان و برنامه‌ای که روی گوشی ساده هم کار می‌کند.',
  about_us_fees_title: 'درآمد ما از کجاست',
  about_us_fees_text:
    'برای بعضی از کارهایی که اینجا می‌کنید کارمزد می‌گیریم. آن را پیش از تأیید می‌بینید و همهٔ کارمزدها در یک صفحه است.',
  about_us_fees_link: 'دیدن همهٔ کارمزدها',
  about_us_rules_title: 'قواعدی که می‌شود خواند',
  about_us_rules_text:
    'چه قولی می‌دهیم، از شما چه می‌خواهیم، با داده‌هایتان چه می‌کنیم و چطور پول دزدی را بیرون نگه می‌داریم.',
  cano_h1_careers: 'با ما کار کنید',
  join_our_team: 'به تیم ما بپیوندید',
  join_our_team_description: 'بازاری می‌سازیم که مردم پولشان را به آن می‌سپارند. ببینید کجا می‌توانید کمک کنید.',

  // How a trade is protected
  escrowedCanoTitle: 'محافظت از معامله',
  escrow_intro: 'تا وقتی خریدار می‌پردازد، رمزارز نزد ماست و هیچ‌یک از دو طرف نمی‌تواند به آن دست بزند.',
  escrow_lock: 'رمزارز قفل می‌شود',
  escrow_lock_text:
    'اول رمزارز فروشنده را قفل می‌کنیم و فقط بعد از آن خریدار می‌بیند به کجا بپردازد. فروشنده نمی‌تواند آن را خرج یا برداشت کند.',
  escrow_pay: 'خریدار به فروشنده می‌پردازد',
  escrow_pay_text:
    'پول مستقیم از یکی به دیگری می‌رود، همان‌طور که در آگهی آمده است. در معامله حساب، مبلغ دقیق و مهلت پرداخت را می‌بینید.',
  escrow_release: 'فروشنده رمزارز را تحویل می‌دهد',
  escrow_release_text: 'وقتی پول برسد، فروشنده آن را تأیید می‌کند و رمزارز در کیف پول خریدار است.',
  escrow_trouble: 'اگر مشکلی پیش بیاید',
  escrow_unpaid: 'خریدار نمی‌پردازد',
  escrow_unpaid_text:
    'با تمام شدن مهلت، معامله لغو می‌شود و رمزارز به فروشنده برمی‌گردد. پس اگر خریدارید، همین که پول را فرستادید پرداخت را اعلام کنید.',
  escrow_unreleased: 'فروشنده رمزارز را تحویل نمی‌دهد',
  escrow_unreleased_text:
    'اعتراض ثبت کنید. تا تیم پشتیبانی مدارک دو طرف را بررسی کند و تصمیم بگیرد، رمزارز قفل می‌ماند.',
  escrow_limits: 'از چه چیزی نمی‌توانیم محافظت کنیم',
  escrow_limits_text:
    'رمزارزی که تحویل داده شود برنمی‌گردد. پس پیش از تحویل، حساب بانکی خود را ببینید: اسکرین‌شات یا پیام مدرک نیست. و هر توافقی بیرون از گفتگوی معامله، در رسیدگی به اعتراض به حساب نمی‌آید.',
  escrow_rules: 'خواندن قوانین معامله',

  // What we offer
  product_market_title: 'خرید و فروش',
  product_market_tagline: 'از آدم‌های واقعی، با پول خودتان',
  // The currency is the ordinary money in which advertisements are compared, not the coin being
  // bought; vantorixDetail above takes a coin instead. With 'VND' the sentence invites the reader
  // to compare advertisements in VND. It also repeats the rule that the crypto arrives once the
  // seller has confirmed the payment.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `آگهی‌ها را با ${currency} مقایسه کنید، هر طور که راحت‌ترید بپردازید و همین که فروشنده پرداخت را تأیید کرد رمزارزتان را بگیرید.`,
  explore_now: 'نگاهی بیندازید',
  explore_more: 'دیدن بیشتر',
  convert_everything_instantly: 'یک رمزارز را به رمزارز دیگر تبدیل کنید',
  swap_product_description: 'قیمت و کارمزد را پیش از تأیید می‌بینید.',
  liquidity: 'استخرها',
  boost_your_passive_income: 'از کارمزد تبدیل‌ها سهم بگیرید',
  liquidity_product_description:
    'رمزارز را در استخر بگذارید. هر چه مردم در آن بیشتر تبدیل کنند، بیشتر می‌گیرید. قیمت‌ها ممکن است به ضرر شما هم تغییر کند.',
  borrow_and_lend_crypto_in_a_second: 'رمزارز وام بدهید یا با وثیقهٔ آن وام بگیرید',
  lending_product_description: 'آنچه دارید وام بدهید و سود بگیرید، یا آن را وثیقهٔ وام کنید.',
  wallet: 'کیف پول',
  safely_store_your_crypto: 'همهٔ رمزارزهایتان را یک‌جا نگه دارید',
  wallet_product_description: 'رمزارز را واریز، برداشت و ارسال کنید و ارزشش را دنبال کنید.',

  // The apps
  vantorix_apps: 'Vantorix روی گوشی شما',
  trade_anytime_anywhere: 'هر جا که هستید معامله کنید',

  apps_scan: 'این را با گوشی اسکن کنید',
  apps_google_play: 'دریافت از Google Play',
  apps_app_store: 'دریافت از App Store',
  apps_already_here: 'همین حالا در برنامه هستید.',

  // The press
  canoTitleMedia: 'رسانه‌ها دربارهٔ Vantorix چه می‌نویسند',
  exchangesListedOn: 'قیمت‌های ما در این سایت‌ها فهرست شده است',
  press_none: 'هنوز مقاله‌ای نیست. وقتی رسانه‌ها دربارهٔ ما بنویسند، اینجا می‌توانید بخوانید.',
  media_contact: 'برای رسانه‌ها',
  media_contact_text: 'پرسشی دارید یا می‌خواهید با یکی از ما گفتگو کنید؟ به ما بنویسید:',
  vantorix_in_the_news: 'Vantorix در خبرها',
  vantorix_in_media: 'رسانه‌ها چه می‌نویسند',
  vantorix_in_media_description: 'بخوانید دیگران دربارهٔ ما چه می‌گویند.',

  // Reaching us
  love_to_hear_from_you: 'از شنیدن حرف‌هایتان خوشحال می‌شویم.',
  contact_address: 'نشانی',
  email: 'ایمیل',
  contact_phone_number: 'شمارهٔ تلفن',

  // Partners
  partners_intro: 'می‌خواهید با ما همکاری کنید؟ بگویید که هستید و چه در نظر دارید.',
  partners_name: 'نام شما',
  partners_name_missing: 'نام خود را وارد کنید.',
  partners_company: 'شرکت (اختیاری)',
  partners_message: 'چه در نظر دارید',
  partners_message_missing: 'بنویسید موضوع چیست.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'از پیامتان متشکریم. به‌زودی برای گفتگوی بیشتر با شما تماس می‌گیریم.',
  'Internal server error': 'مشکلی در سامانهٔ ما پیش آمد.',
  partner_program_title: 'مردم را به Vantorix بیاورید',
  partner_program_text:
    'می‌نویسید، درس می‌دهید یا گروهی را اداره می‌کنید؟ به برنامهٔ همکاری بپیوندید تا تیم همکاری دربارهٔ کارهایی که با هم می‌توانیم بکنیم به شما ایمیل بزند.',
  partner_program_join: 'پیوستن به برنامه',
  partner_program_joined: 'همکار ما شدید',
  partner_program_joined_text: 'تیم همکاری ایمیل شما را دارد و به شما می‌نویسد.',

  // A country's own page
  register_enjoy_0_fees: 'ثبت‌نام',
  country_pay_with: 'خرید با:',
  country_others: 'کشورهای دیگر:',
  converter_note: 'به نرخ امروز. هر آگهی قیمت خودش را دارد.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `بیت‌کوین به ${currency}`,
  // One currency value is used three times: for the money the reader holds, and then once for each
  // direction of the conversion. Bitcoin is spelled out in Persian inside the text, so these
  // converter sentences fit no other coin without being rewritten. The wording promises the
  // current rate, which the figures shown next to it have to honour.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `ببینید ${currency} شما چند بیت‌کوین می‌ارزد. ماشین‌حساب ما ${currency} را به بیت‌کوین و بیت‌کوین را به ${currency} با نرخ فعلی حساب می‌کند.`,
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `قیمت بیت‌کوین به ${currency}`,
  // Explains what kind of amounts are listed: those searched for most, valued at today's rate. The
  // list itself is not part of the text, so it can grow or shrink without touching this sentence.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `ارزش بیت‌کوین به ${currency} با نرخ امروز، برای مقدارهایی که بیشتر جستجو می‌شود.`,
  // Works for either direction because both sides are passed in, unlike the other converter
  // entries, which fix Bitcoin as one side. Order carries the meaning: from 'BTC' and to 'USD'
  // give "BTC به USD", and exchanging them announces the opposite conversion.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} به ${to}`,
  // The amount "1 BTC" is fixed in the text, so the daily figures under this heading must each be
  // the price of one whole Bitcoin. The code BTC is used here where the other headings spell out
  // the Persian name.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC به ${currency}، روز به روز`,
};
