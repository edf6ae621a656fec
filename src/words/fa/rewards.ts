/*
 * Holds the Persian wording for friend invitations, locked balances, vouchers, swap cashback and
 * games. An entry is either a finished string or a function that takes one object of named values
 * and returns a string. The functions keep no state and look nothing up: the caller picks the key
 * that fits the situation and passes values already formatted for display. Both imports are types
 * only, so this module loads nothing at run time, while the annotation makes the compiler compare
 * the table with the English one.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'دوستانتان را دعوت کنید و با آن‌ها درآمد داشته باشید',
  refer_friends_profit_text: 'وقتی دوستانتان رمزارز بخرند، سهمی از کارمزد ما مال شماست.',
  referral_join_now: 'دعوت از دوستان',
  referees_invited: 'دوستان دعوت‌شده',
  grab_your_reward: 'پاداش خود را بگیرید',
  remind_trade: 'یادآوری',
  invitation_expired: 'منقضی‌شده',
  referral_ebook_title: 'راهنمایی برای دوستانتان',
  referral_ebook_desc: 'رمزارز را از اول توضیح می‌دهد.',
  referral_change_default_link_successfully: 'از این پس لینک شما همین است.',
  chat_with_them_now: 'به آن‌ها بنویسید',
  referral_share_via_email: 'دعوت با ایمیل',
  enter_email: 'ایمیل دوستتان',
  referralCompleted: 'انجام‌شده',
  referral_earn_together: 'دوستی را دعوت کنید، هر دو پاداش بگیرید',
  // The plain offer, with no verification step in it. The two rewards are printed as they come, so
  // they must carry their coin, while volume must be a bare figure because the sentence adds USDT
  // itself. With forYou "5 USDT", forFriend "10 USDT", volume 100 and days 30, it promises the
  // reader 5 USDT and the friend 10 USDT once the friend has traded 100 USDT within 30 days of
  // signing up.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `همین که دوستتان تا ${days} روز پس از ثبت‌نام به ارزش ${volume} USDT رمزارز با پول خریده یا فروخته باشد، شما ${forYou} و دوستتان ${forFriend} می‌گیرید.`,
  // Same values as the campaign offer, but the friend must also confirm a phone number. Both
  // conditions share the one deadline, counted from the friend's sign-up and not from the
  // invitation.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `اگر دوستتان تا ${days} روز پس از ثبت‌نام شمارهٔ تلفنش را تأیید کند و به ارزش ${volume} USDT رمزارز با پول بخرد یا بفروشد، شما ${forYou} و دوستتان ${forFriend} می‌گیرید.`,
  // The variant for offers that ask for an identity check. Choosing between this and the phone
  // wording is up to the caller; nothing in the values tells the two apart.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `اگر دوستتان تا ${days} روز پس از ثبت‌نام احراز هویت کند و به ارزش ${volume} USDT رمزارز با پول بخرد یا بفروشد، شما ${forYou} و دوستتان ${forFriend} می‌گیرید.`,
  // An ongoing share of the fee instead of a one-time reward, so there is neither a deadline nor a
  // volume. The percent sign is part of the sentence: pass 40, not "40%", or the sign appears
  // twice.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `وقتی دوستی که دعوت کرده‌اید از دیگران رمزارز بخرد، یا پول را به قیمت بازار به رمزارز تبدیل کند، ${percentage}% کارمزد ما مال شماست.`,
  referral_link: 'لینک دعوت شما',
  referral_share: 'هم‌رسانی لینک من',
  referral_message: 'در Vantorix به من بپیوند: اینجا مردم از هم رمزارز می‌خرند و به هم می‌فروشند.',
  // Written as the inviter speaking to a friend, hence the informal singular verbs, unlike the
  // polite plural used towards the app's own reader. Keep that voice when editing. Only the
  // friend's side is mentioned, so reward is what the friend gets, coin included.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `در Vantorix به من بپیوند و همین که تا ${days} روز پس از ثبت‌نام به ارزش ${volume} USDT رمزارز با پول خریده یا فروخته باشی، ${reward} بگیر.`,
  // The friend's message for the phone condition. It should promise the same terms as the matching
  // offer shown to the inviter, so change the two together.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `در Vantorix به من بپیوند و اگر تا ${days} روز پس از ثبت‌نام شمارهٔ تلفنت را تأیید کنی و به ارزش ${volume} USDT رمزارز با پول بخری یا بفروشی، ${reward} بگیر.`,
  // The friend's message for the identity condition, again in the informal voice and with the unit
  // written after volume but not after reward.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `در Vantorix به من بپیوند و اگر تا ${days} روز پس از ثبت‌نام احراز هویت کنی و به ارزش ${volume} USDT رمزارز با پول بخری یا بفروشی، ${reward} بگیر.`,
  referral_inviters: 'دعوت‌کننده‌ها',
  referral_earned: 'درآمد تا الان',
  referral_verified: 'از آن‌ها، با احراز هویت',
  referral_friends_traded: 'دوستانی که پاداش آوردند',
  referral_friends_waiting: 'دوستانی که منتظرشان هستید',
  // Putting the amount after a colon keeps it out of the grammar, so the label reads well for
  // zero, for one coin or for a long formatted sum.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `در انتظار: ${amount}`,
  // Addressed to the inviter: the verbs are third person plural because the friends have to act.
  // Showing it to the invited person would tell them to wait for somebody else.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `مال شماست، اگر دوستانتان تا ${days} روز پس از ثبت‌نام تأییدهای لازم را انجام دهند و به اندازهٔ کافی معامله کنند`,
  // The same promise seen from the invited side, with the verbs turned to "you". Neither version
  // names the volume or the kind of verification, so they fit offers with different conditions.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `مال شماست، اگر تا ${days} روز پس از ثبت‌نام تأییدهای لازم را انجام دهید و به اندازهٔ کافی معامله کنید`,
  referral_show_friends: 'دیدن دوستانم',
  referral_own_pending: 'پاداشی منتظر شماست',
  referral_own_processed: 'پاداشی گرفتید، چون دوستی دعوتتان کرده بود',
  // Shows the invited person the goal and the progress towards it. USDT is written after both
  // volume and traded, so both are bare figures: volume 100, days 30 and traded 40 give a goal of
  // 100 USDT and "so far: 40 USDT". Pass 0 when nothing has been traded yet, since the last
  // sentence is printed in any case.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `دوستی شما را دعوت کرده است. همین که تا ${days} روز پس از ثبت‌نام به ارزش ${volume} USDT رمزارز با پول خریده یا فروخته باشید، مال شماست. تا الان: ${traded} USDT.`,
  // Progress wording for the identity condition. The closing figure covers trading only; whether
  // the identity check is done is not said here.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `دوستی شما را دعوت کرده است. اگر تا ${days} روز پس از ثبت‌نام احراز هویت کنید و به ارزش ${volume} USDT رمزارز با پول بخرید یا بفروشید، مال شماست. تا الان: ${traded} USDT.`,
  // Progress wording for the phone condition, with the same three values, so a caller can switch
  // between the variants by key alone.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `دوستی شما را دعوت کرده است. اگر تا ${days} روز پس از ثبت‌نام شمارهٔ تلفن خود را تأیید کنید و به ارزش ${volume} USDT رمزارز با پول بخرید یا بفروشید، مال شماست. تا الان: ${traded} USDT.`,
  referral_swaps_count: 'تبدیل‌ها هم ممکن است به حساب بیایند.',
  referral_how: 'روش کار',
  referral_step_share: 'لینک خود را بفرستید',
  referral_step_share_text: 'آن را برای دوستانتان بفرستید یا بگذارید کد QR آن را اسکن کنند.',
  referral_step_join: 'دوستتان می‌آید',
  referral_step_join_text: 'با لینک شما ثبت‌نام می‌کند و رمزارز می‌خرد.',
  referral_step_trade: 'دوستتان می‌آید و معامله می‌کند',
  referral_step_reward: 'پاداش به کیف پولتان می‌آید',
  // The count follows a colon, which avoids a separate wording for 0, 1 or many friends.
  referral_link_friends: ({ count }: Values<'count'>) => `دوستانی که آمده‌اند: ${count}`,
  referral_link_default: 'در حال استفاده',
  referral_link_make_default: 'استفاده از این لینک',
  referral_tier_1: 'دوستان من',
  referral_tier_2: 'دوستان دوستانم',
  // The date is inserted untouched, so the caller decides on calendar, digits and length.
  referral_joined: ({ date }: Values<'date'>) => `عضویت ${date}`,
  referral_no_friends: 'هنوز دوستی اینجا نیست. برای دعوت، لینک خود را بفرستید.',
  referral_no_friends_here: 'دوستی اینجا نیست.',
  // Unlike the progress texts above, no USDT is added here. The amount has to bring its own unit.
  referral_traded: ({ amount }: Values<'amount'>) => `معامله: ${amount}`,
  referral_tab_all: 'همه',
  referral_tab_pending: 'در انتظار',
  referral_tab_processed: 'انجام‌شده',
  referral_tab_expired: 'منقضی‌شده',
  // States that the reminder has gone out, so it belongs after a successful request, not before
  // it.
  referral_reminded: ({ username }: Values<'username'>) => `به ${username} یادآوری کردیم.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} قفل‌شده`,
  frozen_explanation: 'هر مبلغ منتظر چیست و چه چیزی قفلش را باز می‌کند.',
  frozen_none: 'چیزی قفل نیست.',
  frozen_see_details: 'دیدن جزئیات',
  frozen_for_trade: 'در یک معامله، تا انجام یا لغو آن',
  frozen_for_withdrawal: 'در یک برداشت، تا رفتن یا لغو آن',
  frozen_for_order: 'در سفارش تبدیل، تا انجام یا لغو آن',
  frozen_for_investment: 'وثیقهٔ وام، یا در راه یک سرمایه‌گذاری یا وام',
  frozen_for_mission: 'کنار گذاشته برای مأموریت‌های شما، تا انجام، حذف یا پایان آن‌ها',
  frozen_for_payment: 'در پرداختی که دارد انجام می‌شود',
  frozen_for_gift: 'در هدیه‌ای که هنوز کسی آن را نگرفته است',
  frozen_for_other: 'کنار گذاشته برای چیزی که هنوز در جریان است',
  frozen_deposit_unproved: 'در یک واریز، تا ثابت شود که حساب بانکی مال شماست',
  amount_kovra_locked_on_blockchain: 'قفل روی زنجیره',
  kovra_frozen_description: 'اول دوستانتان باید احراز هویت کنند.',
  pending_referrer_give_away_amount: 'همین که دوستانتان احراز هویت کنند، مال شماست',
  // Counts the friends who still have to prove their identity, not those who have done so. The
  // label form works for any number.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `دوستانی که هنوز باید احراز هویت کنند: ${count}`,
  pending_fiat_withdrawal_amount: 'در یک برداشت، تا رفتن یا لغو آن',
  coin_amount_locked_profit_share: 'پاداش شما، پس از اولین معامله',
  // Names locked money by its cause, here the reader's own arrival through an invitation. It is a
  // phrase without a full stop, because the amount stands above it. The conditions are the
  // reader's to meet, so the verbs are "you".
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `پاداش ${coin} شما برای آمدن با دعوت دوست، اگر تا ${days} روز پس از ثبت‌نام تأییدهای لازم را انجام دهید و به اندازهٔ کافی معامله کنید`,
  // The counterpart for the inviter, where the friends must meet the conditions. Swapping the two
  // keys would still compile, as they take the same values, but would put the duty on the wrong
  // person.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `پاداش ${coin} شما برای دعوت دوستان، اگر تا ${days} روز پس از ثبت‌نام تأییدهای لازم را انجام دهند و به اندازهٔ کافی معامله کنند`,

  // How to get a reward
  how_to_get_your_reward: 'چطور پاداش خود را بگیرید',
  verify_your_document: 'احراز هویت',
  verify_your_phone_number: 'تأیید شمارهٔ تلفن',
  successful_setup_profile: 'انجام شد.',
  please_verify_document: 'چند دقیقه وقت و مدرک شناسایی می‌خواهد.',
  reward_documents_in_review: 'هنوز مدارک شما را بررسی می‌کنیم.',
  reward_documents_refused: 'نمی‌توانیم مدارک جدیدی از شما دریافت کنیم.',
  please_verify_phone: 'کدی برایتان می‌فرستیم.',
  buy_sell_swap_crypto_fiat: 'خرید یا فروش رمزارز با پول',
  buy_sell_swap_cryptocurrency: 'خرید، فروش یا تبدیل رمزارز',
  landing_buy_now: 'خرید',
  landing_sell_now: 'فروش',
  landing_swap_now: 'تبدیل',
  // A minimum, not an exact target: value 100 reads as "trade at least 100 USDT in total". Several
  // smaller trades may add up to it.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `در مجموع دست‌کم ${value} USDT معامله کنید.`,
  // Narrows the total to trades between crypto and one currency, which fiat names. Value stays a
  // bare USDT figure even when that currency is a different one.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `در مجموع دست‌کم ${value} USDT معامله کنید، میان رمزارز و ${fiat}.`,
  // The key here is the singular day, where neighbouring entries use days. It still holds a number
  // of days, such as 30.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `فقط معامله‌های تا ${day} روز پس از ثبت‌نام به حساب می‌آید.`,
  // The pairs are dropped in as one piece between a colon and a full stop. Any separator between
  // several pairs has to be in the value already.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `تبدیل در این جفت‌ارزها به حساب نمی‌آید: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `دوستانی که منتظرشان هستید: ${count}`,
  // Level 1 is worded as a confirmed phone number. The sentence begins with "each", so the volume
  // and the deadline apply to every friend separately and are not shared among them.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `هر کدام تا ${days} روز پس از ثبت‌نام شمارهٔ تلفنش را تأیید کند و به ارزش ${value} USDT رمزارز با پول بخرد یا بفروشد.`,
  // Level 2 is worded as an identity check; volume and deadline read as in level 1.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `هر کدام تا ${days} روز پس از ثبت‌نام احراز هویت کند و به ارزش ${value} USDT رمزارز با پول بخرد یا بفروشد.`,
  // For offers without any verification: only the trade and its deadline remain.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `هر کدام تا ${days} روز پس از ثبت‌نام به ارزش ${value} USDT رمزارز با پول بخرد یا بفروشد.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `${coin} خود را بگیرید`,
  // Own comes first and belongs to the reader, other belongs to the friend. Both need their coin
  // in the value: own "5 USDT" and other "10 USDT" read as 5 for you and 10 for your friend.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} برای شما و ${other} برای دوستتان`,
  first_trade_bonus_trade: 'اولین معامله‌تان را انجام دهید',
  first_trade_bonus_paid: 'پاداش به کیف پولتان می‌آید',
  // Percentage is the rate and amount the ceiling. With 10 and "50 USDT" the line promises 10% of
  // what is traded, up to 50 USDT, so a trade of 800 USDT would bring 50 and not 80.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% آنچه معامله می‌کنید، تا ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `تا ${amount}`,

  // Vouchers
  reward_center_description: 'کوپن‌های شما و آنچه با آن‌ها می‌گیرید.',
  reward_center_list: 'کوپن‌های شما',
  reward_center_valid: 'معتبر',
  reward_center_expired: 'تمام‌شده',
  reward_center_placeholder: 'کد کوپن',
  apply: 'افزودن',
  reward_center_use_now: 'استفاده',
  reward_center_exp: 'معتبر تا',
  valid_from: 'معتبر از',
  // Least is the smallest swap that qualifies and most caps the money returned, not the swap. Both
  // carry their unit; percentage does not carry its sign.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${percentage}% بازگشت برای تبدیل دست‌کم ${least}، تا ${most}.`,
  // For a voucher whose money is still to come. The next entry says the amount is already in the
  // wallet, so the two must not be swapped.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} برای کیف پول شما.`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} در کیف پول شماست.`,
  reward_center_used: 'از این کوپن استفاده کرده‌اید.',
  reward_center_lapsed: 'این کوپن منقضی شده است.',
  // The title stands last, after a colon, so a voucher name of any length or language leaves the
  // sentence intact.
  reward_center_added: ({ title }: Values<'title'>) => `به کوپن‌هایتان اضافه شد: ${title}`,
  reward_center_voucher: 'کوپن شما',
  reward_center_none: 'هنوز کوپنی ندارید. اگر کدی دارید، آن را بالا اضافه کنید.',
  reward_center_none_expired: 'کوپن استفاده‌شده یا منقضی‌شده‌ای نیست.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `${percentage}% بازگشت برای هر تبدیل دست‌کم ${least}، تا وقتی چیزی مانده باشد.`,
  // Goes with the promise above, which holds only while something is left. Amount is that
  // remainder, unit included.
  cashback_left: ({ amount }: Values<'amount'>) => `الان مانده: ${amount}.`,
  cashback_until: ({ date }: Values<'date'>) => `${date} تمام می‌شود.`,

  // Games
  ongoing: 'در جریان',
  upcoming: 'به‌زودی',
  ended: 'تمام‌شده',
  gamehub_none: 'الان بازی‌ای نیست. به‌زودی سر بزنید.',
  gamehub_list: 'بازی‌ها',
  cano_h1_gamehub: 'بازی‌ها',
  gamehub_description: 'بازی‌های کوچک برای یک استراحت کوتاه.',
};
