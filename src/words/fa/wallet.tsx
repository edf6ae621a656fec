/*
 * Holds the Persian wording for wallets: balances, deposits, withdrawals, saved addresses,
 * history, fees and what amount forms say. Wording that never varies is a plain string, and
 * wording with gaps is a function that takes one object of named values. Functions typed with
 * Values fill a template and return a string, while those typed with Nodes return a VText element,
 * which has to be rendered and can't be joined to other text. No entry reads another, and nothing
 * is kept between calls. The English table is imported as a type only, so this import brings none
 * of its text along at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The annotation ties this table to the type of the English one, so a key or a gap name changes in
 * both places together. Gaps are read by name, not by position, which leaves Persian free to put
 * them in its own order. A template turns whatever it is given into text: a value missing at run
 * time would show as the word "undefined", and an element would show as "[object Object]". Numbers
 * written into the wording use the digits 0 to 9, as in 24 and 30.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'کیف پول‌ها',
  dashboard_menu_wallet: 'کیف پول‌ها',
  coin_name: 'ارز',
  action: 'عملیات',
  available: 'در دسترس',
  frozen: 'قفل‌شده',
  detail: 'جزئیات',
  dashboard_swap: 'تبدیل',
  supply: 'وام دادن',
  mine_kovra: 'استخراج KOVRA',
  rewards: 'پاداش‌ها',
  amount_other_coin: 'انتخاب رمزارز دیگر',
  view_balance: 'دیدن موجودی',
  hide_zero_balances: 'پنهان کردن خالی‌ها',
  swap_to: 'تبدیل به',
  wallet_all_coins: 'همهٔ رمزارزها',
  wallet_total: 'کل موجودی شما',
  wallet_own_offers: 'آگهی‌های من',
  wallet_other_coin: 'نمایش با ارز دیگر',
  wallet_show_balances: 'نمایش موجودی',
  wallet_hide_balances: 'پنهان کردن موجودی',
  wallet_last_day: '24 ساعت گذشته:',
  wallet_liability: 'بدهی شما',
  wallet_nothing_yet: 'هنوز چیزی اینجا نیست. رمزارزی که بخرید یا بگیرید اینجا دیده می‌شود.',
  wallet_buy_first: 'اولین رمزارزتان را بخرید',
  wallet_none_found: 'ارزی با این نام نیست',
  wallet_not_loaded: 'موجودی شما دریافت نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
  wallet_partly_loaded: 'بخشی از موجودی شما دریافت نشد، پس نمی‌توانیم جمع را نشان دهیم. یک دقیقهٔ دیگر دوباره تلاش کنید.',
  wallet_prices_missing: 'بعضی از قیمت‌های فعلی را نداریم، پس نمی‌توانیم جمع را نشان دهیم.',
  // The time is the moment the shown balance belongs to, not the moment of the failed refresh. The
  // second sentence says that nothing newer came, so this goes with an old balance that is still
  // on the screen.
  wallet_not_current: ({ time }: Values<'time'>) => `این موجودی مربوط به ${time} است. موجودی تازه‌تر دریافت نشد.`,
  // The coin closes the phrase "recent addresses of", so it has to be a bare name or code without
  // punctuation.
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `نشانی‌های اخیر ${coin}`,
  coin_detail_project: 'رفتن به پروژه',
  coin_detail_learn_and_earn: 'یاد بگیرید و پاداش بگیرید:',
  // The currency names the wallet that the reader wants to use, and the request to verify their
  // identity follows in the same sentence.
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `برای استفاده از کیف پول ${currency} خود احراز هویت کنید.`,
  // Nodes lets the caller pass something rendered for the words that have to be written on paper.
  // JSX drops the line break after the colon together with the spaces around it, so {' '} puts
  // back the one space before the quoted words. The quotation marks stand inside the bold element,
  // and the full stop touches its closing tag so that no gap opens before it. The caller passes
  // the words without quotation marks.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      برای باز شدن قفل موجودی، با مدرک شناسایی و برگه‌ای که این را روی آن نوشته‌اید سلفی بگیرید:{' '}
      <VText bold>«{handWrittenContent}»</VText>.
    </VText>
  ),
  unblock_title: 'باز کردن قفل موجودی',
  unblock_selfie_required: 'سلفی خود را اضافه کنید.',
  unblock_note: 'چیز دیگری هست که باید بدانیم؟ (اختیاری)',
  unblock_send: 'ارسال درخواست',
  unblock_sent: 'درخواستتان رسید. عکستان را می‌بینیم و به شما ایمیل می‌زنیم.',

  // Money of countries
  money_vnd: 'دونگ ویتنام',
  money_ngn: 'نایرای نیجریه',
  money_zar: 'رند آفریقای جنوبی',
  money_kes: 'شیلینگ کنیا',
  money_ves: 'بولیوار ونزوئلا',
  money_inr: 'روپیهٔ هند',
  money_idr: 'روپیهٔ اندونزی',
  money_php: 'پزوی فیلیپین',
  money_khr: 'ریل کامبوج',
  money_lak: 'کیپ لائوس',
  money_thb: 'بات تایلند',
  money_gbp: 'پوند بریتانیا',
  money_usd: 'دلار آمریکا',

  // Deposit coins
  deposit_network_notice: 'شبکه‌ای را انتخاب کنید که از آن می‌فرستید. رمزارزی که روی شبکهٔ دیگری بفرستید از دست می‌رود.',
  withdrawal_network_notice: 'شبکه‌ای را انتخاب کنید که نشانی گیرنده از آن پشتیبانی می‌کند.',
  deposit_network_question: 'روی کدام شبکه می‌فرستید؟',
  deposit_same_network:
    'در کیف پولی که از آن می‌فرستید همین شبکه را انتخاب کنید. رمزارزی که روی شبکهٔ دیگری بفرستید از دست می‌رود.',
  // The deposit twin of withdrawal_closed. It names the coin and not a network, so it speaks of
  // the coin as a whole. For one closed network there is the short label network_closed.
  deposit_closed: ({ coin }: Values<'coin'>) => `فعلاً نمی‌توانید ${coin} واریز کنید. بعداً دوباره تلاش کنید.`,
  // Says "on this network" without naming it, so the chosen network has to be visible near the
  // message. The word "yet" leaves room for create_address as the next step.
  deposit_no_address: ({ coin }: Values<'coin'>) => `هنوز روی این شبکه نشانی ${coin} ندارید.`,
  deposit_address_not_loaded: 'نشانی شما دریافت نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
  // Tells the reader that the page may be closed because the coin arrives by itself. It therefore
  // fits only where the deposit goes on without the page being open.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `منتظر ${coin} شما هستیم. خودکار به کیف پولتان می‌آید، پس می‌توانید این صفحه را ببندید.`,
  // The amount opens the sentence and no coin is added after it, so the unit has to be part of the
  // value: "0.5 BTC" and not "0.5".
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount} در راه است. شبکه دارد آن را تأیید می‌کند.`,
  // Follows deposit_on_its_way once the coin is in the wallet. It takes the same kind of amount,
  // with its unit, so one formatted value serves both messages.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount} به کیف پولتان رسید.`,
  your_deposits: 'واریزهای شما',
  // For places where the network is already clear or doesn't matter. coin_address_on is the same
  // phrase with the network at its end.
  coin_address_of: ({ coin }: Values<'coin'>) => `نشانی ${coin} شما`,
  // An address belongs to a coin and a network together, so this form names both. With coin "USDT"
  // and network "Tron" it reads "your USDT address on Tron".
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `نشانی ${coin} شما روی ${network}`,
  copy_address: 'کپی نشانی',
  create_address: 'ساختن نشانی',
  new_address: 'نشانی جدید',
  old_addresses_work: 'نشانی‌های قبلی شما همچنان کار می‌کنند.',
  scan_address_elsewhere: 'از دستگاه دیگری می‌فرستید؟ این کد را آنجا اسکن کنید.',
  destination_tag_needed:
    'در کیف پولی که از آن می‌فرستید، این عدد را در جای تگ یا ممو وارد کنید. بدون آن رمزارزتان نمی‌رسد.',
  // A fragment without a full stop, meant as a short note beside a network. The minimum brings its
  // own unit, since none is added here.
  network_min_deposit: ({ min }: Values<'min'>) => `دست‌کم ${min}`,
  // The label and its colon are part of the text, so the caller passes just the fee with its unit.
  // A fee of zero would be printed as it is; the word for "free" is a separate entry, fees_free.
  network_fee: ({ fee }: Values<'fee'>) => `کارمزد: ${fee}`,
  network_closed: 'فعلاً در دسترس نیست',
  network_of_other_address: 'این نشانی روی این شبکه نیست',
  // The coin stands between "wallet" and "your", so a long coin name lands in the middle of the
  // phrase and not at its end.
  your_coin_wallet: ({ coin }: Values<'coin'>) => `کیف پول ${coin} شما`,
  // The minimum is shown twice, once as the least to deposit and once as the limit below which a
  // deposit is neither credited nor given back. Both places use the same value, so they can't
  // drift apart. With "10 USDT" the reader sees "at least 10 USDT" and then "less than 10 USDT",
  // which means that exactly 10 is enough. The line break in the middle of the last sentence
  // becomes a single space when rendered.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      دست‌کم <VText bold>{min}</VText> واریز کنید. واریز کمتر از <VText bold>{min}</VText> به حسابتان نمی‌نشیند و پس داده
      نمی‌شود.
    </VText>
  ),
  cancel_withdrawal: 'لغو برداشت',
  cancel_withdrawal_question: 'این برداشت لغو شود؟',
  cancel_withdrawal_result: 'هر چه هنوز ارسال نشده در کیف پولتان می‌ماند و دوباره در دسترس است.',
  cancel_withdrawal_confirm: 'لغو شود',
  cancel_withdrawal_keep: 'بماند',
  no_deposits: 'هنوز واریزی نیست',
  to: 'به',
  created_at: 'تاریخ',

  // Withdraw coins
  withdraw_to_address: 'به یک نشانی',
  withdraw_to_address_description: 'کیف پول خودتان در جای دیگر، یا کیف پول کس دیگر',
  withdraw_to_user: 'به کاربر Vantorix',
  withdraw_to_user_description: 'با نام کاربری، فوری و رایگان',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `برداشت ${coin}`,
  address: 'نشانی',
  destination_tag: 'تگ مقصد',
  fee: 'کارمزد',
  fees_free: 'رایگان',
  // The gap is called COIN in capitals, and names are case-sensitive: an object with coin would
  // leave it unfilled. The brackets belong to the wording.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `کارمزد برداشت (${COIN})`,
  button_submit: 'ادامه',
  network_auto_match_notice: 'شبکهٔ این نشانی را پیدا کردیم.',
  network_manual_match_required: 'شبکهٔ این نشانی را انتخاب کنید. اگر مطمئن نیستید، از گیرنده بپرسید.',
  network_restricted_messsage: 'این شبکه فعلاً در دسترس نیست. شبکهٔ دیگری انتخاب کنید یا بعداً دوباره تلاش کنید.',
  network_congestion_exclamation: 'این شبکه شلوغ است',
  network_congestion_warning: 'رسیدن رمزارزتان شاید چند ساعت طول بکشد.',
  i_got_it: 'متوجه شدم',
  withdrawal_you_receive: 'گیرنده می‌گیرد',
  withdraw_to: 'به',
  receiver_name: 'گیرنده',
  receiver_name_not_found: 'کسی را با این نشانی پیدا نکردیم. آن را بررسی کنید و دوباره تلاش کنید.',
  donate_message_title: 'پیام',
  donate_phone_number_warning: 'شمارهٔ تلفن را بررسی کنید. صاحب این شماره می‌تواند رمزارز را بگیرد.',
  do_not_withdraw_to_crowdfund_or_ico:
    'رمزارز را مستقیم به کارزار جمع‌سپاری یا پیش‌فروش توکن نفرستید. توکن‌هایش به شما نمی‌رسد.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'تأیید',
  withdrawal_what_follows: 'شاید در مرحلهٔ بعد از شما کد بخواهیم. اگر نخواهیم، رمزارز همان لحظه می‌رود.',
  disclaimer: 'توجه کنید',
  derivative_disclaimer_body:
    'رمزارز را به یک صرافی بیرونی قراردادهای مشتقه می‌فرستید. ممکن است هر چه گذاشته‌اید از دست برود و Vantorix نمی‌تواند آن را برایتان پس بگیرد.',
  derivatives_disclaimer_read_and_agreed: 'این را خوانده‌ام و خطرش را می‌پذیرم',
  give_coin_gift_req_success: 'هدیهٔ شما فرستاده شد.',
  lucky_gift_not_confirmed_warning: 'هنوز این هدیه را تأیید نکرده‌اید',
  withdraw_to_any_address: 'هر نشانی',
  withdraw_to_derivatives: 'صرافی مشتقه',
  withdraw_lucky_money: 'هدیه',
  withdraw_voucher: 'کوپن',
  withdraw_voucher_description: 'کدی به شما ایمیل می‌کنیم. هر کس آن را وارد کند رمزارز را می‌گیرد.',
  withdrawal_address_paste: 'نشانی را بچسبانید یا اسکن کنید',
  withdrawal_network_missing: 'شبکه را انتخاب کنید.',
  withdrawal_saved_address_missing: 'یکی از نشانی‌های ذخیره‌شده را انتخاب کنید.',
  // Treats the address as copied incompletely and sends the reader back to where they got it. It
  // names the coin because an address is judged against the coin being sent.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `این نشانی ${coin} کامل نیست. آن را از همان‌جا که گرفته‌اید دوباره کپی کنید.`,
  withdrawal_address_not_as_pasted: 'این همان نشانی‌ای نیست که چسباندید. این را چسبانده بودید:',
  withdrawal_address_restore: 'استفاده از این',
  withdrawal_other_address: 'نشانی دیگر',
  withdrawal_save_address: 'ذخیرهٔ این نشانی',
  // The amount and its unit are two gaps here, so the first has to be a bare number. With most
  // "0.5" and currency "BTC" it reads "you can send up to 0.5 BTC"; passing "0.5 BTC" as most
  // would show the unit twice.
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `می‌توانید تا ${most} ${currency} بفرستید.`,
  // For the case in which no amount would do, such as at most 0.5 when the minimum is 1. It gives
  // both numbers and asks for no other amount. The currency is written after most but not after
  // minimum, so minimum has to come with its own unit: "0.5", "BTC" and "1 BTC".
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `می‌توانید تا ${most} ${currency} بفرستید. کمترین مقدار برداشت ${minimum} است.`,
  // Has the same shape as deposit_closed, with withdraw in place of deposit. Change the two
  // together so that they go on matching.
  withdrawal_closed: ({ coin }: Values<'coin'>) => `فعلاً نمی‌توانید ${coin} برداشت کنید. بعداً دوباره تلاش کنید.`,
  // The remainder is a worth and not a count of coins, since the sentence says "crypto worth". It
  // needs its currency inside the value, for example "200 USD". The 24 hours are fixed in the
  // text, as they are in withdrawal_left_today, so a different period means editing both.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `هر 24 ساعت سقفی دارد. الان هنوز می‌توانید رمزارز به ارزش ${left} بفرستید.`,
  withdrawal_needs_phone_number: 'برای ارسال رمزارز لازم است. یک دقیقه طول می‌کشد.',
  withdrawal_left_today: 'باقی‌مانده از سقف 24 ساعته‌تان',
  receiver_is_you: 'این خودتان هستید. کس دیگری را وارد کنید.',
  withdrawal_arrives: 'می‌رسد',
  // The time follows "until", so it is the end of the pause and has to read well after that word.
  // The message doesn't say which change caused the pause, only that something protecting the
  // account has changed. It covers both withdrawing and sending.
  money_stopped: ({ time }: Values<'time'>) =>
    `چیزی که از حسابتان محافظت می‌کند تغییر کرده است. برای احتیاط، تا ${time} نمی‌توانید چیزی برداشت یا ارسال کنید.`,
  withdrawal_checked_again: 'پیش از ارسال می‌توانید یک بار دیگر همه چیز را بررسی کنید.',
  withdrawal_limits: 'محدوده',
  withdrawal_limits_text: 'به یک نشانی باید دست‌کم این مقدار بفرستید. ارسال به کاربران حداقل ندارد.',
  destination_tag_wrong: 'چنین تگی وجود ندارد. تگ عددی است تا 4294967295.',
  withdrawal_without_tag:
    'تگ مقصد وارد نشده است. اگر همراه نشانی تگی گرفته‌اید، برگردید و آن را وارد کنید، وگرنه ممکن است رمزارزتان از دست برود.',
  scan_address: 'اسکن کد QR',
  scan_address_guide: 'دوربین را روی کد QR نشانی بگیرید.',
  // Only confirms that the username exists. It says nothing about whether this is the person the
  // sender has in mind. The counterpart for a name nobody has is receiver_username_unknown.
  receiver_found: ({ username }: Values<'username'>) => `${username} در Vantorix هست.`,
  receiver_username_unknown: 'کسی این نام کاربری را ندارد. آن را از گیرنده بپرسید.',
  receiver_username_wrong: 'نام کاربری گیرنده را وارد کنید.',
  receiver_phone_number_wrong: 'شمارهٔ تلفن را کامل وارد کنید.',
  receiver_username_or_email: 'نام کاربری یا ایمیل',
  receiver_username_or_email_wrong: 'نام کاربری یا ایمیل گیرنده را وارد کنید.',

  // Coins that were sent
  sent_coin_unconfirmed_note: 'تا تأیید نکنید چیزی از کیف پولتان نمی‌رود. اگر تا 30 دقیقه تأیید نکنید، لغو می‌شود.',
  sent_coin_signing: 'در حال ارسال',
  sent_coin_signing_note: 'رمزارزتان را به شبکه می‌سپاریم.',
  sent_coin_on_its_way: 'در راه',
  sent_coin_on_its_way_note: 'شبکه دارد آن را تأیید می‌کند. می‌توانید این صفحه را ببندید.',
  sent_coin_arrived: 'ارسال شد',
  sent_coin_back_note: 'رمزارز به کیف پولتان برگشت.',
  sent_gift_waits: 'در انتظار دریافت',
  sent_gift_waits_note: 'اگر تا یک هفته پس از ارسال کسی آن را نگیرد، رمزارز به شما برمی‌گردد.',
  sent_gift_claimed: 'دریافت شد',
  sent_gift_unclaimed: 'دریافت نشد',
  sent_coin_total: 'از کیف پولتان می‌رود',
  sent_coin_hash: 'تراکنش',

  // Saved addresses
  manage_saved_addresses: 'مدیریت نشانی‌های ذخیره‌شده',
  create_saved_address: 'ذخیرهٔ نشانی',
  create_saved_address_successfully: 'نشانی ذخیره شد.',
  // The name comes first and nothing is put around it, so the sentence shows it just as the user
  // saved it. The gap is address_name here but name in saved_address_delete_text, so the two can't
  // be filled from the same object unless it has both.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} حذف شد.`,
  saved_addresses_none: 'هنوز نشانی‌ای برای این رمزارز ذخیره نکرده‌اید.',
  saved_address_code: 'برای ذخیرهٔ نشانی، کد برنامهٔ رمزساز را وارد کنید',
  saved_address_wrong_code: 'کد درست نبود و نشانی ذخیره نشد.',
  saved_address_failed:
    'نشانی ذخیره نشد. این روی رمزارزی که می‌فرستید اثری ندارد. برای بررسی، به تنظیمات > نشانی‌های ذخیره‌شده بروید.',
  saved_address_coin: 'رمزارز',
  saved_address_choose_coin: 'انتخاب رمزارز',
  saved_address_name: 'نام',
  saved_address_name_example: 'مثلاً «کیف پول دیگرم»',
  saved_address_tag_info:
    'همراه نشانی تگ یا ممو گرفته‌اید؟ آن را اینجا وارد کنید، وگرنه ممکن است رمزارزتان از دست برود.',
  saved_address_delete: 'این نشانی حذف شود؟',
  // Stands under the question saved_address_delete and explains what deleting does. The second
  // sentence matters to somebody with a withdrawal under way: taking the address off the list
  // doesn't stop coin that has already been sent.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} دیگر در فهرست شما نیست. رمزارزی که در راه است همچنان می‌رسد.`,
  saved_address_every_coin: 'همهٔ رمزارزها',
  universal_address_title: 'یک نشانی برای همهٔ رمزارزهای شبکه‌اش',
  universal_address_content:
    'این نشانی را برای همهٔ رمزارزهای شبکه‌اش می‌بینید. پیش از ارسال هر رمزارز، مطمئن شوید که آنجا قابل دریافت است.',
  withdrawal_whitelist: 'برداشت فقط به نشانی‌های ذخیره‌شده',
  withdrawal_whitelist_on:
    'با روشن شدن این گزینه، رمزارز را فقط به نشانی‌های ذخیره‌شده می‌توانید برداشت کنید و نمی‌توانید هدیه بفرستید.',
  withdrawal_whitelist_off: 'با خاموش شدن این گزینه، رمزارز شما می‌تواند به هر نشانی برود.',
  withdrawal_whitelist_reason:
    'وقتی این روشن باشد، حتی کسی که وارد حسابتان شود نمی‌تواند رمزارزتان را به نشانی خودش بفرستد.',
  withdrawal_whitelist_more: 'چه چیزی عوض می‌شود؟',
  withdrawal_whitelist_setting_notice_title: 'وقتی این روشن باشد:',
  withdrawal_whitelist_setting_notice_message_1: 'فقط می‌توانید رمزارز را به نشانی‌های ذخیره‌شده برداشت کنید.',
  withdrawal_whitelist_setting_notice_message_2:
    'تا 24 ساعت پس از ذخیرهٔ نشانی جدید، نمی‌توانید پول یا رمزارز برداشت یا ارسال کنید.',

  // History
  coin_wallet_deposit: 'واریزها',
  coin_wallet_withdrawal: 'برداشت‌ها',
  coin_withdrawal: 'برداشت‌ها',
  coin_gift: 'هدیه‌ها',
  changes: 'گردش حساب',
  latest_deposits_and_withdrawals: 'ورودی و خروجی',
  no_changes: 'هنوز گردشی نیست',
  // The file type is a node, so the caller can put a link or a button in the middle of the phrase
  // instead of plain text. The result is an element for the same reason.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>همهٔ برداشت‌ها به صورت {downloadType}</VText>
  ),
  // The narrower download, for withdrawals that are done. It takes the same node as
  // download_all_withdrawals, so a caller can swap one for the other.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>برداشت‌های انجام‌شده به صورت {downloadType}</VText>
  ),
  withdrawal_completion_time: 'زمان انجام:',
  withdrawal_processing_time: 'زمان تا الان:',
  no_coin_withdrawals: 'هنوز برداشتی نیست',
  no_coin_gifts: 'هنوز هدیه‌ای نیست',
  // Just "to" and the receiver, short enough for a line of a list. The value may be a name or an
  // address, since the wording fits both.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `به ${receiver}`,
  history_file_requested: 'فایل را به ایمیلتان می‌فرستیم.',
  history_change_account: 'تغییر حساب',
  fiat_deposit_ownership_proof_dialog_title: 'نشان دهید این حساب مال شماست',
  fiat_deposit_ownership_proof_instruction:
    'ویدیوی کوتاهی از برنامهٔ بانکتان ضبط کنید که نام شما و این پرداخت در آن دیده شود.',
  add_ownership_proof_success_notice: 'ویدیوی شما رسید و آن را بررسی می‌کنیم. ادامهٔ کار را در صفحهٔ همین واریز ببینید.',
  transaction_trade_operation: 'معاملهٔ P2P',
  transaction_fiat_withdrawal_operation: 'برداشت',
  transaction_deposit_fiat_operation: 'واریز',
  transaction_coin_withdrawal_operation: 'برداشت رمزارز',
  transaction_coin_deposit_operation: 'واریز رمزارز',
  transaction_coin_gift_operation: 'هدیهٔ رمزارز',
  transaction_amm_order_operation: 'تبدیل',
  transaction_instant_order_operation: 'تبدیل',
  transaction_limit_order_operation: 'تبدیل به قیمت شما',
  transaction_add_liquidity_operation: 'افزودن به استخر',
  transaction_remove_liquidity_operation: 'برداشت از استخر',
  transaction_lending_supply_operation: 'وام به صندوق',
  transaction_lending_borrow_operation: 'وام از صندوق',
  transaction_lending_withdraw_operation: 'برداشت از صندوق وام',
  transaction_lending_repay_operation: 'بازپرداخت وام',
  transaction_open_investment_operation: 'شروع سرمایه‌گذاری',
  transaction_close_investment_operation: 'پایان سرمایه‌گذاری',
  transaction_earn_deposit_operation: 'به صندوق سرمایه‌گذاری',
  transaction_earn_withdrawal_operation: 'از صندوق سرمایه‌گذاری',
  transaction_fixed_loan_operation: 'وام',
  transaction_fixed_loan_collateral_operation: 'وثیقهٔ وام',
  transaction_fixed_loan_repayment_operation: 'بازپرداخت وام',
  transaction_fixed_loan_liquidation_operation: 'فروش وثیقه',
  transaction_agency_bonus_operation: 'پاداش نماینده',
  transaction_cashback_operation: 'بازگشت پول',
  transaction_nft_purchase_operation: 'خرید NFT',
  transaction_mining_operation: 'استخراج KOVRA',
  transaction_mission_operation: 'مأموریت',
  transaction_referral_reward_operation: 'پاداش دعوت',
  transaction_lae_course_operation: 'پاداش دوره',
  transaction_lae_credit_operation: 'تبدیل امتیاز',
  received_charge: 'پرداخت دریافتی',
  paid_charge: 'پرداخت ارسالی',

  // Fees
  fees_of_trade: 'کارمزد معامله',
  fees_in_price: 'قیمت‌هایی که می‌بینید با احتساب آن است.',
  fees_swap_at_market_price: 'تبدیل به قیمت بازار',
  fees_swap_at_own_price: 'تبدیل به قیمت شما',
  fees_swap_note: 'کارمزد را پیش از تأیید تبدیل می‌بینید.',
  fees_minimum: 'حداقل',
  fees_none: 'رایگان',
  deposit_or_withdraw_coin: 'واریز یا برداشت رمزارز',
  deposit_or_withdraw_fiat: 'واریز یا برداشت –',
  deposit_fee_each_coin: 'کارمزدهای واریز',
  withdrawal_fee_each_coin: 'کارمزدهای برداشت',
  withdraw_fee: 'کارمزد برداشت',
  withdrawal_fee_varies_by_blockchain_networks_status: 'کارمزد به شلوغی هر شبکه بستگی دارد.',
  // Speaks of the bank's own fee, which comes on top of whatever is charged here. The gap is
  // called fiat, where the neighbouring entries say currency.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `شاید بانکتان برای ارسال ${fiat} کارمزد خودش را بگیرد.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `واریز ${currency}`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `برداشت ${currency}`,
  // The sentence names the currency before the country, the reverse of the order in the signature.
  // That does no harm, because both are found by name.
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `کیف پول ${currency} هنوز در ${country} نیست.`,
  // The text is about depositing now and asks the reader to try later, so it suits a passing
  // state. A currency that isn't offered in a country has fiat_account_unsupported.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `فعلاً نمی‌توانید ${currency} واریز کنید. بعداً دوباره تلاش کنید.`,
  link_account_unsuccessfully: 'حساب بانکی شما متصل نشد. دوباره تلاش کنید.',
  link_account_declined: 'این حساب بانکی متصل نشده است. هر وقت خواستید می‌توانید متصلش کنید.',
  // The buying half of a pair with you_can_sell_currency_now. "Now" makes it a message for the
  // moment after something has been completed, not a standing description.
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `حالا می‌توانید ${currency} بخرید.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `حالا می‌توانید ${currency} بفروشید.`,
  go_to_buy_and_sell: 'رفتن به بازار',
  express_continue: 'ادامهٔ خرید',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `موجودی در دسترس شما ${balance} ${currency} است. همین مقدار یا کمتر وارد کنید.`,
  // For a balance of nothing at all. It gives no number, where amount_exceeds_balance states the
  // balance and asks for that much or less.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `${currency} در دسترس ندارید.`,
  // Applies when the whole balance is too small, say 3 against a minimum of 5, so no other amount
  // would help and none is asked for. Both values carry their own unit, unlike in
  // amount_exceeds_balance, where the currency is written after the balance. The minimum is called
  // the least withdrawal, so the message doesn't fit other forms.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `موجودی در دسترس شما ${balance} است. کمترین مقدار برداشت ${minimum} است.`,
  // The limit itself is allowed: with a minimum of 10, the text accepts 10. Use it for checks that
  // refuse only smaller amounts.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `${minimum} یا بیشتر وارد کنید.`,
  // The limit itself is not allowed: with a minimum of 10, entering 10 is still too little.
  // Choosing between this and the entry above has to follow the comparison that the form makes.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `بیشتر از ${minimum} وارد کنید.`,
  // The upper limit counts as allowed, so with a maximum of 100 the reader may enter 100.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `${maximum} یا کمتر وارد کنید.`,
  // Written for swaps, and about worth rather than the number typed in. The currency is one gap
  // printed after both figures, so the minimum and the present worth must be in the same currency
  // and come as bare numbers. With 10, 7.5 and "USD" it asks for 10 USD and says that the amount
  // is worth 7.5 USD.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `برای تبدیل، مقداری به ارزش دست‌کم ${minimum} ${currency} وارد کنید. ارزش مقدار شما ${currentValue} ${currency} است.`,
  // The same comparison of worth without mention of a swap, so it can serve other forms. An amount
  // worth exactly the minimum is accepted by this wording.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `مقداری به ارزش ${minimum} ${currency} یا بیشتر وارد کنید. ارزش مقدار شما ${currentValue} ${currency} است.`,
  // The upper counterpart, which also counts the limit as allowed. With a maximum of 500 and a
  // present worth of 620 in USD, the reader sees both figures and can tell how far to go down.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `مقداری به ارزش ${maximum} ${currency} یا کمتر وارد کنید. ارزش مقدار شما ${currentValue} ${currency} است.`,
  // About a total, and strict: a total equal to the minimum is still refused. No currency is
  // added, so both values have to arrive already formatted with their unit, as their names say.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `جمع باید بیشتر از ${formatted_minimum_value} باشد. الان ${formatted_current_value} است.`,
  // Names the currency twice, because it also tells the reader to swap another coin into it. It
  // fits only where such a swap is possible; otherwise insufficient_coin_balance says the same
  // without the advice.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `${currency} در دسترس شما کافی نیست. اول رمزارز دیگری را به ${currency} تبدیل کنید.`,
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `${currency} در دسترس شما کافی نیست.`,
  // A field label without a colon or a full stop, so whatever punctuation the form wants is added
  // there.
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `مقدار ${coinName}`,

  input_invalid_format: 'این درست به نظر نمی‌رسد. آن را بررسی کنید و دوباره تلاش کنید.',
};
