/*
 * Supplies Persian wording for reward campaigns, rating requests, material for distributors and
 * lucky draws. Simple texts are strings, texts with values are functions, and those needing bold
 * or a link return markup. As a rule, Values goes with a returned string and Nodes with returned
 * markup, so a caller has to know which shape its key gives. No state is kept between calls; the
 * only outside value fetched is the marketing address, read when that text is built.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * The annotation ties this table to the English one, so a key or its values should be changed in
 * both. The numbered variants further down are looked up by key, which means their order in the
 * object has no effect.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'این بازی را پیدا نکردیم',
  game_refused: 'الان نمی‌توانید این بازی را بکنید. بعداً دوباره تلاش کنید.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      فقط از دوستانی پورسانت می‌گیرید که:{'\n'} - با «خرید با بهترین قیمت» یا از فهرست آگهی‌های صفحهٔ «بازار» رمزارز بخرند
      {'\n'} - با ارز کشورشان و با «تبدیل به قیمت بازار» رمزارز بخرند{' '}
      <VText italic>(«تبدیل به قیمت شما» پورسانت ندارد)</VText>.
    </VText>
  ),
  rate_app_popup_title: 'نظرتان دربارهٔ Vantorix چیست؟',
  rate_app_text: 'نظر شما به دیگران کمک می‌کند انتخاب کنند. یک دقیقه طول می‌کشد.',
  rate_app_text_in_za: 'نظر شما به دیگران در آفریقای جنوبی کمک می‌کند انتخاب کنند. یک دقیقه طول می‌کشد.',
  review_now: 'نوشتن نظر',
  // A function although it takes no values, because the markup is built on each call. The 200 DOGE
  // and the 40 percent are part of the wording: a change to the offer has to be made here by hand.
  // The explicit space at the line end is needed, since JSX drops whitespace around a line break
  // and would join two words.
  referral_reward_description: () => (
    <VText>
      همین حالا دوستی را دعوت کنید و <VText bold>200 DOGE رایگان</VText> و{' '}
      <VText bold>بیش از 40٪ پورسانت همیشگی بگیرید!</VText>
    </VText>
  ),
  // The 2 BTC threshold is fixed in the sentence; only the reward varies. Amount is set in bold as
  // given, so it must include its coin.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      همین که دوستتان 2 BTC معامله کرده باشد، <VText bold>{amount}</VText> بگیرید.
    </VText>
  ),
  // Another fixed figure: the 20% cannot be passed in. The text covers people brought in directly
  // or indirectly.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      <VText bold>20%</VText> درآمد Vantorix از همهٔ کسانی را که مستقیم یا غیرمستقیم می‌آورید فوری بگیرید.
    </VText>
  ),
  // One amount is shown twice, for the reader and for the friend, so this text suits only offers
  // with equal sides. With amount "1 USDT" and maxTimes 5, each gets 1 USDT for every one of the
  // friend's first 5 trades, at most 5 USDT apiece.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      فوری <VText bold>{amount}</VText> برای خودتان و <VText bold>{amount}</VText> برای دوستتان بگیرید، برای هر یک از{' '}
      <VText bold>{maxTimes}</VText> معاملهٔ اول دوستتان.
    </VText>
  ),
  // The limit counts per friend, so maxTimes 5 with three friends allows up to 15 rewards. The
  // word for "times" sits inside the bold part, which is why maxTimes is the number alone.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      این پاداش را برای هر دوست تا <VText bold>{maxTimes} بار</VText> می‌توانید بگیرید. اگر تلاش برای تقلب ببینیم، شاید
      آن را ندهیم.
    </VText>
  ),
  // Says the mail has been sent, so show it only after that has succeeded. The address is repeated
  // to let the reader spot a typing mistake.
  invitation_email_sent: ({ email }: Values<'email'>) => `دعوت شما را به ${email} فرستادیم.`,
  // A clause without a subject or a full stop: it continues a line that has already named the
  // friend. The volume is a bare minimum in USDT, for example 100 with 30 days.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `شمارهٔ تلفنی را تأیید کند و به ارزش دست‌کم ${requiredTradeVolumeInUsdt} USDT رمزارز با پول بخرد یا بفروشد، تا ${days} روز پس از ثبت‌نام`,
  // The identity version of the same clause. Here too the verbs are third person, so it cannot be
  // shown as an instruction to the reader.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `احراز هویت کند و به ارزش دست‌کم ${requiredTradeVolumeInUsdt} USDT رمزارز با پول بخرد یا بفروشد، تا ${days} روز پس از ثبت‌نام`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `پاداش‌های پرداخت‌شدهٔ ${coin}`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      لوگو و عکس برای معرفی Vantorix. چیز دیگری لازم دارید؟ به{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink> بنویسید.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} در ${due_date} تمام می‌شود`,
  lucky_trade_congrats: 'تبریک',
  // First of ten winning texts that share the same two values, so any of them can stand in for
  // another. Amount brings its coin, and due_date is printed as given. This one says that the draw
  // goes on until that date.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} در کیف پول شماست. قرعه‌کشی تا ${due_date} ادامه دارد.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} بردید. در کیف پول شماست. قرعه‌کشی تا ${due_date} ادامه دارد.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} بیشتر، فقط برای شما. قرعه‌کشی‌ها تا ${due_date} ادامه دارد.`,
  // Uses due_date as the day the draw ends, where several siblings say it continues until then.
  // The date must read well in both positions.
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `امروز روز شانس شماست: ${amount} بردید. قرعه‌کشی ${due_date} تمام می‌شود.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `تشکر کوچکی از طرف ما: ${amount}. قرعه‌کشی هدیه‌های بعدی تا ${due_date} ادامه دارد.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} راهش را به کیف پولتان پیدا کرد. قرعه‌کشی ${due_date} تمام می‌شود.`,
  // Mentions friends who can still win, so it makes sense only while the draw is open.
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} بردید. دوستانتان هم تا ${due_date} می‌توانند ببرند.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} بردید. قرعه‌کشی‌ها تا ${due_date} ادامه دارد.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} بردید. قرعه‌کشی هدیه‌های بعدی تا ${due_date} ادامه دارد.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `این یکی مهمان ما: ${amount}. دوستانتان هم تا ${due_date} می‌توانند ببرند.`,
  // The texts for a draw without a prize take just the username and return strings, with two
  // exceptions: variant 2 returns markup and variant 13 is a plain string without a name. Code
  // that picks a variant by number has to cope with all three shapes.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `این بار هدیه‌ای نبود، ${username}. قرعه‌کشی بعدی شانس تازه‌ای است.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `این بار هدیه‌ای نبود، ${username}. شاید قرعه‌کشی بعدی یکی بیاورد.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `این بار نشد، ${username}. در قرعه‌کشی بعدی شانس بیشتری داشته باشید.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `امروز هدیه‌ای نبود، ${username}. شاید دفعهٔ بعد.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `این بار هدیه‌ها به دیگران رسید، ${username}. بعدی می‌تواند مال شما باشد.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `این بار دیگران خوش‌شانس‌تر بودند، ${username}. شاید دفعهٔ بعد نوبت شما باشد.`,
  // Tells the reader that nothing was lost either, so it should not accompany a result that cost
  // them something.
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `نه بردید و نه باختید، ${username}. قرعه‌کشی بعدی شانس دیگری است.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `این قرعه‌کشی چیزی برای شما نداشت، ${username}. متشکریم که هستید.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `این یکی هدیه‌ای نیاورد، ${username}. شاید بعدی بیاورد.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `قرعه‌کشی امروز آرام بود، ${username}. برای بعدی موفق باشید.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `متشکریم که شرکت کردید، ${username}. تا قرعه‌کشی بعدی.`,
  // Takes Nodes because the name is shown in bold. It cannot be used where only text is accepted,
  // such as inside a template string.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      سلام، <VText bold>{username}</VText>: این بار هدیه‌ای نبود. قرعه‌کشی بعدی شانس دیگری است. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'این بار هدیه‌ای نبود. معاملهٔ بعدی شما دوباره شرکت می‌کند. #Pellucor',
  // For trades too small to enter the draw, which differs from entering and not winning. USDT
  // follows the minimum inside the bold part, so pass 10 and not "10 USDT". The stated minimum
  // itself qualifies: the wording is "10 USDT and more".
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>، کائنات می‌خواهد بدانید: فقط مبلغ‌های <VText bold>{min_volume_usdt} USDT</VText> و
      بیشتر در قرعه‌کشی نوبت دارند. #Pellucor
    </VText>
  ),
  // Needs no username, unlike the first variant. The underscore in the hashtag holds its two words
  // together as one tag.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      این مبلغ برای قرعه‌کشی کم بود. کائنات هدیه‌هایش را به مبلغ‌های <VText bold>{min_volume_usdt} USDT</VText> و بیشتر
      می‌دهد. #هدیه_کائنات
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      این بار نوبتی در قرعه‌کشی نبود. مبلغ‌های <VText bold>{min_volume_usdt} USDT</VText> و بیشتر شانس بردن چیزی ویژه را
      دارند. #هدیه_کائنات
    </VText>
  ),
  // Suggests the trade came close, so it suits an amount just under the minimum better than a tiny
  // one.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      چیزی نمانده بود! معاملهٔ بعدی را دست‌کم <VText bold>{min_volume_usdt} USDT</VText> کنید تا شاید هدیه‌ای ویژه مال شما
      شود. #هدیه_کائنات
    </VText>
  ),
  trade_more_for_more_gift: 'بیشتر معامله کنید، هدیه‌های بیشتری بگیرید',
  reward_center_use: 'استفاده',
  reward_center_use_later: 'بعداً استفاده می‌کنم',
};
