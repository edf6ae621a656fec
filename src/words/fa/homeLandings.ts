/*
 * Holds the Persian wording of the landing pages as one constant object. Fixed sentences are plain
 * strings; sentences that need a currency, a country, a swap destination or a star count are
 * functions that take one object of named values and return the finished string. The English table
 * is imported for its type alone, so it ties this table to the same shape and adds nothing at run
 * time. The functions keep no state and format nothing, so a value appears exactly as the caller
 * passes it.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `خرید و فروش بیت‌کوین با ${currency}`,
  // The country comes straight after the word for people, so it has to be a bare name that reads
  // well there.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `مستقیم با مردم ${country} معامله کنید. رمزارز فروشنده را تا تأیید پرداخت قفل می‌کنیم.`,
  landing_points_title: 'چرا مردم اینجا معامله می‌کنند',
  landing_points_text: 'قیمت را از اول می‌بینید و در هر مرحله می‌دانید پولتان کجاست.',
  landing_locked_title: 'رمزارز قفل می‌ماند',
  landing_locked_text:
    'وقتی می‌خرید، رمزارز فروشنده را قفل می‌کنیم. همین که فروشنده پرداخت شما را تأیید کند، رمزارز به شما تحویل داده می‌شود.',
  landing_payment_title: 'مثل همیشه بپردازید',
  // The sentence supplies the wallet and its brand; currency is only the name of the money,
  // without an amount.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `با انتقال بانکی بپردازید، یا با ${currency} که در کیف پول Vantorix خود دارید.`,
  landing_support_title: 'کسی هست که پاسخ بدهد',
  landing_support_text:
    'تیم پشتیبانی ما شبانه‌روز کنار شماست. اگر دو طرف به توافق نرسند، مدارک را بررسی می‌کند و تصمیم می‌گیرد.',
  // Both values are names, not amounts: ZAR and BTC give «ZAR به BTC», from the first to the
  // second.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} به ${destination}`,
  landing_swap_text: 'مقدار را وارد کنید تا ببینید الان در ازای آن چه می‌گیرید.',
  landing_swap_give: 'می‌دهید',
  landing_swap_get: 'حدوداً می‌گیرید',
  landing_swap_turn: 'برعکس',
  // Names the pair in the same order as the title above; reversing one alone would make button and
  // heading disagree.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `تبدیل ${currency} به ${destination}`,
  landing_buy: 'خرید بیت‌کوین از مردم',
  landing_reviews_title: 'دیگران دربارهٔ ما چه می‌گویند',
  landing_reviews_text: 'در سایت‌های دیگر نوشته شده، جایی که ما نقشی نداریم.',
  // The scale of 5 is part of the text, so a rating on another scale has to be converted first. A
  // value of 4.5 reads as 4.5 of 5 stars.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} از 5 ستاره`,
  landing_closing_text:
    'برای ثبت‌نام یک ایمیل کافی است. پیش از معامله با دیگران، شمارهٔ تلفن و مدرک شناسایی خود را تأیید می‌کنید.',

  // South Africa
  landing_za_support_title: 'پشتیبانی ما 24/7 کنار شماست',
  landing_za_news_title: 'خبر و دانش بیشتری از بازار می‌خواهید؟',
  landing_za_news_button: 'وبلاگ Vantorix',
  landing_za_community_title: 'می‌خواهید با دیگران در ارتباط باشید؟',
  landing_za_community_button: 'به جمع ما بپیوندید',
  landing_za_chat_title: 'کمک بیشتری می‌خواهید؟',
  landing_za_chat_button: 'گفتگوی زندهٔ 24/7',
  landing_za_one_click: 'فقط با یک کلیک',
  landing_za_join: 'به جمع معامله‌گران آفریقای جنوبی بپیوندید',

  // Our own chain
  chain_introduction: 'دربارهٔ KOVRA',
  chain_mine: 'استخراج KOVRA',
};
