/*
 * Supplies page titles and descriptions in Persian as plain text, with no markup in any entry.
 * Pages whose wording depends on a place, coin or currency have functions, and the others have
 * fixed strings. The caller picks the entry for a page and passes values under the exact names it
 * asks for, because they are taken out of one object by name. A value that is absent at run time
 * would be printed as the word "undefined". Nothing is shortened or escaped here, so long names
 * make long titles.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency ends the title, after the word for "with". With USD it reads as buying and
  // selling crypto with USD, so a bare code or a currency name fits, but an amount does not.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: خرید و فروش رمزارز با ${country_currency}`,
  // Needs both values, as the union of names in the type says: the currency people pay with and
  // the country they trade in. The second sentence is a promise about locking the seller's coins
  // that several other texts also make, so a change in that rule touches them as well.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `خرید و فروش بیت‌کوین و رمزارزهای دیگر با ${country_currency} در ${country_name}. رمزارز فروشنده را تا تأیید پرداخت قفل می‌کنیم.`,
  // The coin comes first and the currency second: BTC and USD give "buy and sell BTC with USD".
  // Swapping them still makes a readable sentence, so the mistake would be easy to miss. The
  // description that follows names neither and stays a fixed string.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `خرید و فروش ${coin} با ${country_currency}`,
  cano_desc_root_landing:
    'آگهی آدم‌های واقعی را مقایسه کنید و هر طور که راحت‌ترید بپردازید. رمزارز فروشنده را تا تأیید پرداخت قفل می‌کنیم.',
  cano_title_gift_cards: 'خرید و فروش بیت‌کوین با کارت هدیه',
  cano_desc_gift_cards: 'کارت هدیهٔ خود را با بیت‌کوین عوض کنید؛ با کسانی که می‌توانید نظرها را درباره‌شان بخوانید.',
  // Takes only the country, while its description below also takes the currency. The caller
  // therefore needs both values to fill in the pair.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `خرید و فروش رمزارز در ${country_name}`,
  // Says the same as the title and adds the currency. The country follows the word for "in", so it
  // should be a name that reads well in a Persian sentence and not a country code.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `خرید و فروش رمزارز با ${country_currency} در ${country_name}.`,
  // The currency is the one converted into, not from: with USD the title is about working out
  // crypto in USD.
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `محاسبهٔ رمزارز به ${country_currency}`,
  // The currency stands right after the word for "how many", so it acts as a unit. "How many USD"
  // works, while a value that already holds a number would break the question.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `ببینید رمزارزتان همین حالا چند ${country_currency} می‌ارزد.`,
  cano_title_forum_all: 'انجمن Vantorix',
  cano_desc_forum_all: 'خبر، راهنما و پرسش دربارهٔ رمزارز، از جامعهٔ Vantorix.',
  cano_title_forum_news: 'خبرهای رمزارز',
  cano_desc_forum_news: 'رویدادهای بازار رمزارز، به زبان ساده.',
  cano_title_forum_knowledge: 'آموزش رمزارز',
  cano_desc_forum_knowledge: 'راهنماهای کوتاه دربارهٔ رمزارز، کیف پول و معاملهٔ امن.',
  cano_title_forum_discussion: 'پرسش‌های مردم دربارهٔ رمزارز',
  cano_desc_forum_discussion: 'پرسش‌ها و تجربه‌های کسانی که هر روز رمزارز می‌خرند، می‌فروشند و خرج می‌کنند.',
  cano_title_forum_blog: 'وبلاگ Vantorix',
  cano_desc_forum_blog: 'اینجا کارها چطور پیش می‌رود، از زبان سازندگانش.',
  cano_title_forum_announcement: 'اطلاعیه‌های Vantorix',
  cano_desc_forum_announcement: 'چه چیزی تازه است، چه چیزی عوض می‌شود و چه وقت پاسخ می‌دهیم.',
  cano_title_forum_game: 'معماهای رمزارز',
  cano_desc_forum_game: 'معماهای کوتاه دربارهٔ رمزارز، نشانی و قیمت. حدستان را زیرشان بنویسید.',
  cano_title_forum_fendara: 'Fendara: رمزارز برای تازه‌کارها',
  cano_desc_forum_fendara: 'درس‌های کوتاه دربارهٔ رمزارز، از اولین خرید تا اولین تبدیل.',
  cano_title_forum_artuvo: 'Artuvo: آشنایی با پروژه‌های هنری',
  cano_desc_forum_artuvo: 'وقتی در درآمد یک فیلم، آهنگ یا نقاشی سهیم می‌شوید، چه به دست می‌آورید.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'خبرهای Solvira.',
  cano_title_forum_go_spin_to_win: 'گردونهٔ شانس',
  cano_desc_forum_go_spin_to_win: 'گردونه چطور کار می‌کند و چرا برای گرفتن جایزه هرگز نباید پول بدهید.',
  cano_title_forum_distributor: 'برای توزیع‌کننده‌ها',
  cano_desc_forum_distributor: 'چطور رمزارز را برای دیگران توضیح دهید و چه قولی بدهید.',
  cano_desc_kovra_ref_link: 'با گوشی خود رایگان KOVRA استخراج کنید. دوستانتان را دعوت کنید و با هم بیشتر بگیرید.',
  cano_title_invest_landing: 'سرمایه‌گذاری در رمزارز',
  cano_desc_invest_landing: 'رمزارز و مبلغ را انتخاب کنید و سرمایه‌گذاری خود را یک‌جا دنبال کنید.',
  cano_title_swap_landing: 'تبدیل رمزارز',
  cano_desc_swap_landing: 'یک رمزارز را در چند ثانیه به رمزارز دیگری تبدیل کنید. کارمزد را پیش از تأیید می‌بینید.',
  cano_title_pool: 'استخرهای نقدینگی',
  cano_desc_pool: 'رمزارز خود را به استخر اضافه کنید و از کارمزد تبدیل‌هایش سهم بگیرید.',
  // This pair calls its value currency, where the entries above say country_currency. An object
  // made for those entries does not fit here without renaming the field.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `نمایندهٔ ${currency} شوید`,
  // Names the currency once, as what people deposit and withdraw. The second sentence, on who sets
  // the price and keeps the difference, describes the terms of the role and must follow them if
  // they change.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `به مردم کمک کنید ${currency} واریز و برداشت کنند. قیمت را شما تعیین می‌کنید و تفاوتش مال شماست.`,
  cano_title_root_lending: 'وام گرفتن و وام دادن',
  cano_desc_root_lending: 'بدون فروش رمزارزتان با وثیقهٔ آن وام بگیرید، یا وام بدهید و سود بگیرید.',
  cano_desc_root_careers: 'فرصت‌های شغلی Vantorix. بیایید و با ما بسازید.',
  cano_desc_root_press: 'خبر، اطلاعات و عکس دربارهٔ Vantorix برای رسانه‌ها.',
  cano_desc_root_postDetails: 'مقاله‌ای از انجمن Vantorix.',
  cano_seo_title_root_about: 'دربارهٔ Vantorix: چه کسی این بازار را اداره می‌کند',
  // The country comes straight after the word for "people", which joins to it as "people of". A
  // country name such as ایران completes the phrase with no extra word between them.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix بازاری است که مردم ${country_name} در آن از هم رمزارز می‌خرند و به هم می‌فروشند. بخوانید چه کسی آن را اداره می‌کند و چطور با ما تماس بگیرید.`,
  cano_title_root_quick_buy_sell: 'خرید و فروش سریع',
  cano_desc_root_quick_buy_sell: 'مبلغ را وارد کنید تا بهترین قیمت را برایتان پیدا کنیم.',
  cano_title_artuvo: 'Artuvo: سرمایه‌گذاری در پروژه‌های هنری',
  cano_desc_artuvo: 'با NFT در Artuvo، در درآمد فیلم، موسیقی و آثار هنری سهیم شوید.',
  cano_title_gamehub: 'بازی‌ها: بازی کنید و جایزه بگیرید',
  cano_desc_gamehub: 'بازی‌های کوچک کنید و رمزارز ببرید.',
  cano_desc_contact_us: 'راه‌های تماس با Vantorix: نشانی، ایمیل و شمارهٔ تلفن.',
  cano_desc_root_partners: 'همکاری با Vantorix: بگویید که هستید و چه در نظر دارید.',
  cano_desc_root_apps_download: 'برنامهٔ Vantorix را روی گوشی خود بگیرید و هر جا که هستید رمزارز معامله کنید.',
  cano_desc_root_escrowService:
    'رمزارز فروشنده را تا تأیید پرداخت قفل می‌کنیم. اینکه چطور کار می‌کند و اگر مشکلی پیش آمد چه باید کرد.',
  vantorix_products_explain: 'با رمزارز و پولتان در Vantorix چه می‌توانید بکنید.',
  cano_title_aml: 'سیاست مبارزه با پول‌شویی',
  cano_desc_aml: 'Vantorix چطور جلوی پول دزدی و غیرقانونی را می‌گیرد.',
};
