/*
 * Holds the Persian wording for paying with Vantorix Pay and for the merchants who receive those
 * payments. Fixed wording is a string; wording with gaps is a function that takes one object of
 * named values and returns either a template string or markup. Template strings take Values, while
 * entries typed with Nodes always return markup, because an element put into a template string
 * would print as an object. The functions do no arithmetic or formatting, so amounts must arrive
 * finished and consistent. Several payment messages exist twice, once addressed to the payer and
 * once to the merchant, and the two have to tell the same story.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * Gaps are filled by name, since each function destructures its argument. The words can therefore
 * stand in whatever order Persian needs, but renaming a gap here without changing the callers
 * would leave it undefined.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      برای پذیرنده شدن و فروش آنلاین محصولاتتان، <VText>{registerLink}</VText> را بزنید. <VText>{landingPage}</VText>
    </VText>
  ),
  // The caller passes both links ready made, label included, so their wording is not set here.
  // This entry adds only the sentence and the comma between them.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      در وب‌سایت خودتان پرداخت بگیرید با <VText>{apiLink}</VText>، <VText>{pluginLink}</VText>
    </VText>
  ),
  // The Persian verb follows its object, so the link sits in the middle of the sentence. The
  // explicit space after it is needed because JSX drops the line break between a closing tag and
  // the text on the next line.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        شرایط استفادهٔ پذیرندگان
      </ExternalLink>{' '}
      را می‌پذیرم
    </VText>
  ),
  // The items are display text only and carry no value that a form could send. Which business type
  // was picked has to be tracked by the code that shows this list, and a new kind of business
  // means a new item here.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>فروشگاه اینترنتی</Li>
        <Li>خدمات اینترنتی</Li>
        <Li>گردشگری، سفر و اجاره</Li>
        <Li>خدمات کسب‌وکار</Li>
        <Li>شرط‌بندی</Li>
        <Li>بازی</Li>
        <Li>بازاریابی و ساخت وب</Li>
        <Li>سایر</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>امور مالی غیرمتمرکز</Li>
        <Li>NFT</Li>
        <Li>صرافی رمزارز</Li>
      </Ul>
    </VText>
  ),
  // The explicit space before the link replaces the one JSX drops at the end of the line. After
  // the link none is needed, because the sentence goes on along the same line.
  payments_and_invoices_description: () => (
    <VText>
      با همهٔ امکانات Vantorix Pay پرداخت با رمزارز بگیرید. برای پذیرنده شدن{' '}
      <ExternalLink href="/vantorix_pay">اینجا</ExternalLink> ثبت‌نام کنید.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      بخش{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        پرسش‌های پرتکرار
      </ExternalLink>{' '}
      را بخوانید. تماس:
    </VText>
  ),
  // The only link in this table that sets a target itself: it opens a new tab, so the reader keeps
  // the page that showed the message. The rel value stops the opened page from reaching back to
  // this one and withholds the referrer. The same article is linked from pg_faq_1_answer, so a new
  // path has to go into both.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay هنوز در {country} نیست. برای آشنایی بیشتر{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        این مقاله
      </ExternalLink>{' '}
      را بخوانید، یا اگر پرسشی دارید به{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> بنویسید.
    </VText>
  ),
  // Two '\n' in a row make an empty line between the sentence and the link. One alone would only
  // start a new line, and the source line breaks around them count for nothing.
  no_invoice: () => (
    <VText>
      ببینید چطور صورت‌حساب رمزارزی بسازید و بفرستید.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">اطلاعات بیشتر</ExternalLink>
    </VText>
  ),
  // Built like no_invoice, with an empty line before the link. The label stands on its own source
  // line only for length; JSX trims the space around it, so the link text has none at either end.
  no_product: () => (
    <VText>
      ببینید چطور برای محصولاتتان پرداخت با رمزارز بگیرید.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        اطلاعات بیشتر
      </ExternalLink>
    </VText>
  ),
  // businessEmail() is called for both the mailto target and the visible text, so the address
  // shown and the address written to cannot drift apart.
  common_questions_description: () => (
    <VText>
      پاسخ پرسش‌های پرتکرار را{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        اینجا
      </ExternalLink>{' '}
      می‌بینید. برای هر چیز دیگری به <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>{' '}
      بنویسید تا کمک کنیم.
    </VText>
  ),
  // Names three ways to be paid: on a website, through a product page or by invoice.
  // payment_gateway_subheading_description lists the same three, so a new way of selling belongs
  // in both.
  pg_faq_1_answer: () => (
    <VText>
      با Vantorix Pay کسب‌وکار شما می‌تواند پرداخت با رمزارز بگیرد: در وب‌سایتتان، با صفحهٔ پرداخت برای هر محصول، یا با
      صورت‌حساب. بیشتر در <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">این مقاله</ExternalLink> بخوانید.
    </VText>
  ),
  // The conditions are written out as text: an approved business, an account at level 1 or higher,
  // and a business certificate. The level is a literal here, whereas
  // account_verification_need_message receives it as a value, so a changed requirement has to be
  // edited by hand in this answer.
  pg_faq_2_answer: () => (
    <VText>
      کسب‌وکارهایی که تأیید کرده‌ایم. به حساب Vantorix در سطح 1 یا بالاتر (با تأیید شمارهٔ تلفن به آن می‌رسید) و گواهی
      کسب‌وکار نیاز دارید. برای پذیرنده شدن{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">اینجا</ExternalLink> ثبت‌نام کنید.
      Vantorix Pay فقط در کشورهایی هست که پرداخت با رمزارز در آن‌ها قانونی است.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>3 راه برای پرداخت هست. همهٔ فروشگاه‌ها همهٔ آن‌ها را نمی‌پذیرند.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: خرید رمزارز</VText>
      </P>
      {'\n'}
      <P>رمزارزی را که فروشگاه می‌خواهد بخرید. همین که به دستتان برسد، آن را برای همین پرداخت به کار می‌بریم.</P>
      {'\n\n'}
      <P>
        <VText bold>2: کیف پول Vantorix</VText>
      </P>
      {'\n'}
      <P>
        با رمزارزی که دارید بپردازید. اگر فروشگاه رمزارز دیگری بخواهد، مال شما را تبدیل می‌کنیم و کارمزد تبدیل با شماست.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: از کیف پول دیگر</VText>
      </P>
      {'\n'}
      <P>
        برای این پرداخت رمزارز به کیف پول Vantorix خود واریز کنید. اگر فروشگاه رمزارز دیگری بخواهد، مال شما را تبدیل
        می‌کنیم و کارمزد تبدیل با شماست.
      </P>
    </VText>
  ),
  // coin_currency is used twice, first as the unit of the amount and then as the name of the
  // wallet. With coin_amount 25 and coin_currency USDT it says that 25 USDT will be taken from the
  // USDT wallet. An amount that already included its unit would show the unit twice.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      برای این پرداخت <VText bold>{coin_amount}</VText> {coin_currency} از کیف پول {coin_currency} شما برمی‌داریم.
    </VText>
  ),
  // Gives plain text, so it also fits where markup cannot go. pending_payment_resume_title is the
  // matching heading.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `پرداخت ${pendingChargeRef} هنوز تمام نشده است. از همان‌جا ادامه دهید.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `آگهی کاربر دیگری را انتخاب کنید و با ${currencyName} بیت‌کوین بخرید یا بفروشید. Vantorix بیت‌کوین فروشنده را تا تأیید پرداخت قفل می‌کند.`,
  // The visible text joins siteName() and /invest without a space, so it reads as one address. The
  // href is only the path, which keeps the reader on the current site whatever siteName() returns.
  common_questions_item_4_content: () => (
    <VText>
      برای سرمایه‌گذاری در رمزارزهای دیگر به{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>{' '}
      بروید، رمزارزی انتخاب کنید، مبلغ را وارد کنید و سرمایه‌گذاری را شروع کنید. آن را در داشبورد دنبال کنید و هر وقت
      خواستید ببندید.
    </VText>
  ),
  // The two gaps are not interchangeable: currency names the wallet and appears once, while
  // currencyName is the money being deposited or withdrawn and appears three times. Swapping them
  // still compiles but makes the sentence wrong.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      بله. با کیف پول {currency} در Vantorix می‌توانید {currencyName} واریز کنید و {currencyName} را به حساب بانکی خود در
      کشورتان برداشت کنید. برای واریز و برداشت {currencyName}، مرحله‌های{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        اینجا
      </ExternalLink>{' '}
      را دنبال کنید.
    </VText>
  ),
  // The points have no typed numbers, unlike the ways to pay in payment_method_info, where 1 to 3
  // are part of the text. The 5 seconds and 100,000 customers are literals that do not follow any
  // live figure.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      چرا این کیف پول مناسب شماست:
      <Ol>
        <Li>در 5 ثانیه آماده است: ایمیلتان را وارد کنید و همان لحظه {coin} بگیرید.</Li>
        <Li>برای تازه‌کارها ساخته شده است.</Li>
        <Li>100,000 مشتری Vantorix آن را امتحان کرده‌اند.</Li>
        <Li>امن است: برنامهٔ رمزساز را روشن کنید تا از {coin} خود بهتر محافظت کنید.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'بررسی دوباره',
  login_required_before_making_payment: 'برای این پرداخت وارد شوید یا ثبت‌نام کنید.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `رفتن به ${url}`,
  'Stay here': 'همین‌جا می‌مانم',
  // The outer VText sets the colour and the inner one the weight, so the reward gets both. The
  // amount is shown as given, so its currency has to be part of it already. Both explicit spaces
  // are needed, because the coloured part stands on lines of its own.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      اگر اولین معامله‌تان برای این پرداخت باشد،{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      پس می‌گیرید.
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `واریز ${coin_currency}`,
  // The text speaks of the wallet above, so it only makes sense below the wallet details. It tells
  // the payer not to send again, because a slow transfer may still arrive and a second one would
  // then be surplus.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `هنوز واریز تازه‌ای به کیف پول ${currency} بالا نرسیده است. انتقال شاید کمی طول بکشد، پس دوباره نفرستید. اگر باز هم نرسید، با پشتیبانی تماس بگیرید.`,
  // Covers a payment smaller than the least that can be deposited in this currency: sending just
  // the sum due would fall short of that minimum. Hence the advice to change the coin or the
  // method. The minimum itself is not a gap in this text.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `این پرداخت از حداقل واریز ${currency} کمتر است. رمزارز یا روش پرداخت دیگری انتخاب کنید.`,
  // The amount is the most one payment may carry, and the wording includes the limit itself. With
  // a limit of 500 USDT, a bill of 1,200 USDT would have to be split into at least three payments.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `در هر پرداخت تا ${amount} می‌توانید بپردازید. از فروشگاه بخواهید آن را به چند پرداخت تقسیم کند، یا به تیم پشتیبانی بنویسید.`,
  // The level is the one to reach, not the one the user has now. The short heading for the same
  // situation is account_verification_need.
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `برای ادامه، حساب خود را تا سطح ${level} تأیید کنید.`,
  // The sentence names the source coin first, although the destination comes first in the
  // argument. With source_coin BTC and destination_coin USDT it reads as a conversion from BTC to
  // USDT.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `با احتساب کارمزد تبدیل ${source_coin} به ${destination_coin}`,
  merchant_pay_to: ({ name }: Values<'name'>) => `پرداخت به ${name}`,
  merchant_is_verified: 'پذیرندهٔ تأییدشده',
  merchant_is_not_verified: 'این پذیرنده را بررسی نکرده‌ایم. فقط اگر می‌شناسیدش بپردازید.',
  // Adds only the word for paying, so the amount must bring its own unit: given 20 USDT, the
  // result is that word followed by 20 USDT.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `پرداخت ${amount}`,
  merchant_vantorix_coin_wallet: 'کیف پول Vantorix',
  merchant_buy_coin: 'خرید رمزارز همین حالا',
  merchant_deposit_coin: 'از کیف پول دیگر',
  merchant_network_fee: 'کارمزد شبکه، با گیرنده',
  merchant_receives: 'گیرنده می‌گیرد',
  // Sets out the rule for bought coins: those that arrive in time pay the merchant without the
  // buyer coming back, while late ones stay in the buyer's wallet. merchant_other_way_note and
  // merchant_coins_on_way promise the same for coins that miss the payment.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `همین که رمزارز به دستتان برسد، با آن به ${name} می‌پردازیم. لازم نیست برای آن برگردید. رمزارزی که دیر برسد در کیف پولتان می‌ماند و به ${name} پرداخت نمی‌شود.`,
  merchant_partner_offers: 'خرید از همکار ما',
  merchant_send_exactly: 'دقیقاً این مقدار را بفرستید',
  // The amount is the new one to pay, not the old one or the difference. The text also states that
  // nothing has been taken, so it suits only a rate change found before any money moved.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `پیش از تأیید شما نرخ تغییر کرد. چیزی برداشته نشد. حالا ${amount} می‌پردازید.`,
  // Needs no separate plural form, because Persian keeps the noun singular after a number; 1 and
  // 30 both read correctly.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `نرخ جدید تا ${seconds} ثانیهٔ دیگر`,
  // Separates two cases, because the wrong advice could cost the payer twice. Someone who has
  // already sent coins should wait and not pay again; someone who has not should go back and
  // choose another way.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `فعلاً نمی‌شود ${coin} واریز کرد. اگر چیزی فرستاده‌اید که هنوز نرسیده است، منتظرش بمانید و دوباره پرداخت نکنید. در غیر این صورت، برگردید و راه دیگری برای پرداخت انتخاب کنید.`,
  merchant_coin_sent: 'رمزارز را فرستادم',
  merchant_other_way: 'پرداخت به روش دیگر',
  merchant_keep_way: 'منتظر می‌مانم',
  // A warning for before the choice: it says what will happen if the payer switches now.
  // merchant_coins_on_way below has the same second half without the condition, so a change to the
  // rule belongs in both.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `اگر حالا راه دیگری انتخاب کنید، رمزارزی که بعد از این برسد به کیف پولتان می‌رود و دیگر به ${name} پرداخت نمی‌شود.`,
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `رمزارزی که بعد از این برسد به کیف پولتان می‌رود و دیگر به ${name} پرداخت نمی‌شود.`,
  // Speaks to the payer. The two gaps should add up to the sum due: of 50 USDT with 30 received,
  // missing is 20. Nothing here checks that, so the caller has to take both figures from the same
  // moment.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} رسیده و در کیف پول شماست. این پرداخت هنوز ${missing} لازم دارد.`,
  // The amount is only the surplus, not everything that arrived: if 50 was due and 53 came, pass
  // 3. The payer is told that it went to their wallet.
  merchant_came_too_much: ({ amount }: Values<'amount'>) => `${amount} بیش از نیاز رسیده است. به کیف پول شما رفت.`,
  // The merchant's view of merchant_came_too_little, with the same two figures. It opens by saying
  // that the payment is not complete, so that a part payment is not taken for a finished one.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `هنوز پرداخت نشده: مشتری ${received} آماده دارد و ${missing} دیگر لازم دارد.`,
  // The merchant's view of the surplus, again without the sum due. It says the extra stays with
  // the customer, so the merchant does not count it as income.
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `${amount} بیش از نیاز رسیده است. مال مشتری می‌ماند.`,
  // Here the amount is everything that arrived before the payment closed, not a surplus or a
  // shortfall: if 30 of 50 had come, pass 30. This is the merchant's version, so the money is
  // described as the customer's.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `پرداخت پیش از رسیدن مبلغ کامل بسته شد. ${amount} که آمده بود مال مشتری می‌ماند.`,
  // The payer's version of the message above, with the same figure. It names the wallet, because
  // that is where the payer can find the money again; merchant_pay_after_all then explains how to
  // use it for a new payment.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `پرداخت پیش از رسیدن مبلغ کامل بسته شد. ${amount} که آمده بود به کیف پول شما رفت.`,
  merchant_payment_pending: 'در انتظار پرداخت شما',
  merchant_payment_confirmed: 'در انتظار پرداخت شما',
  merchant_payment_pre_processing: 'پرداخت شما در راه است',
  merchant_payment_processing: 'پرداخت شما در راه است',
  merchant_payment_completed: 'پرداخت شد',
  merchant_payment_cancelled: 'این پرداخت لغو شد',
  merchant_pay_after_all:
    'هنوز می‌خواهید بپردازید؟ از فروشگاه پرداخت تازه‌ای بخواهید: می‌توانید رمزارز کیف پولتان را برای آن به کار ببرید.',
  merchant_open_wallet: 'باز کردن کیف پول',
  merchant_price: 'قیمت',
  merchant_paid_with: 'پرداخت با',
  merchant_payment_number: 'شمارهٔ پرداخت',
  merchant_payment_time: 'زمان ثبت',
  merchant_time_left: 'مهلت پرداخت',
  select_payment_method: 'چطور می‌خواهید بپردازید؟',
  select_coin_to_pay: 'با کدام رمزارز می‌پردازید؟',
  select_coin_to_deposit: 'کدام رمزارز را واریز می‌کنید؟',
  kyc_now: 'احراز هویت',
  account_verification_need: 'اول حساب خود را تأیید کنید',
  swap_rate: 'نرخ',
  checking: 'در حال بررسی',
  otherwise: 'یا',
  payment_information: 'اطلاعات پرداخت',
  order_information: 'سفارش شما',
  pending_payment_resume_title: 'پرداخت خود را تمام کنید',
  receiver: 'گیرنده',
  merchant_pay: 'پرداخت',
  merchant_amount_missing: 'مبلغ را وارد کنید.',
  merchant_payment_message: 'پیام به گیرنده (اختیاری)',
  merchant_quantity_wrong: 'وارد کنید چند تا می‌خواهید، مثلاً 2.',

  // Payments and invoices
  payments: 'پرداخت‌ها',
  no_payment: 'هنوز پرداختی اینجا نیست.',
  view_details: 'دیدن جزئیات',
  download_charge_history_notice: 'پرداخت‌های انجام‌شدهٔ این بازه را به شما ایمیل می‌کنیم.',
  create_new_invoice: 'صورت‌حساب جدید',
  create_invoice_successfully: 'صورت‌حساب شما فرستاده شد.',
  merchant_invoices: 'صورت‌حساب‌ها',
  merchant_invoice: 'صورت‌حساب',
  merchant_invoice_payer: 'چه کسی بپردازد؟ نام کاربری یا ایمیل',
  merchant_invoice_payer_missing: 'نام کاربری یا ایمیل را وارد کنید.',
  merchant_invoice_description: 'بابت چیست؟ (اختیاری)',
  merchant_send_invoice: 'ارسال صورت‌حساب',
  merchant_check_amount:
    'پیش از تحویل هر چیزی مبلغ را بررسی کنید. کسی که با لینک می‌پردازد می‌تواند مبلغ آن را تغییر دهد.',
  merchant_payer: 'پرداخت‌کننده',

  // A merchant's products and profile
  products: 'محصولات',
  add_product_successfully: 'محصول شما اضافه شد.',
  update_product_successfully: 'تغییرها ذخیره شد.',
  merchant_profile: 'پروفایل پذیرنده',
  logo: 'لوگو',
  uploaded_file: 'فایل شما',
  preferred_payment_options_field_label: 'راه‌های پرداخت',
  preferred_payment_options_field_description:
    'مشتریانتان از میان این‌ها انتخاب می‌کنند. برای ارائهٔ همه، هیچ‌کدام را انتخاب نکنید.',
  merchant_all_ways: 'همه',
  vantorix_coin_wallet: 'کیف پول Vantorix',
  deposit_coin: 'از کیف پول دیگر',
  merchant_your_shop: 'فروشگاه شما',
  merchant_settings: 'تنظیمات فروشگاه شما',
  merchant_timeline_7d: '7 روز',
  merchant_timeline_30d: '30 روز',
  merchant_timeline_90d: '90 روز',
  merchant_new_product: 'محصول جدید',
  merchant_edit_product: 'ویرایش محصول',
  merchant_add_product: 'افزودن محصول',
  merchant_product: 'محصول',
  merchant_product_name: 'نام',
  merchant_product_name_missing: 'نامی وارد کنید که مشتریانتان بشناسند.',
  merchant_product_price_missing: 'قیمتی بیشتر از 0 وارد کنید.',
  merchant_product_description: 'توضیح (اختیاری)',
  merchant_product_since: 'زمان افزودن',
  merchant_product_link: 'برای مشتریان شما',
  merchant_product_link_guide:
    'این لینک را بفرستید یا کد را چاپ کنید. مشتریانتان در صفحه‌ای که باز می‌شود سفارش می‌دهند و می‌پردازند.',
  merchant_shop_link: 'دریافت پول با نام',
  merchant_shop_link_guide:
    'مشتریانتان این کد را کنار صندوق اسکن می‌کنند یا لینک را باز می‌کنند، و مبلغ را خودشان وارد می‌کنند.',

  // Becoming a merchant
  website_url: 'وب‌سایت',
  website_url_field_description: 'جایی که مشتریان شما را پیدا می‌کنند',
  business_location: 'کشور کسب‌وکار شما',
  business_certificate: 'گواهی کسب‌وکار',
  describe_further_about_your_business: 'چه می‌فروشید و به چه کسی؟',
  create_merchant_registration_request_successfully: 'ثبت‌نام شما رسید.',
  merchant_registration_title: 'پذیرنده شوید',
  merchant_registration_intro: 'از کسب‌وکارتان بگویید. همین که آن را تأیید کنیم، می‌توانید پرداخت بگیرید.',
  merchant_registration_send: 'ارسال ثبت‌نام',
  merchant_website_missing: 'نشانی‌ای مثل shop.com وارد کنید.',
  merchant_phone_missing: 'شمارهٔ تلفنی وارد کنید که بتوانیم با آن تماس بگیریم.',
  merchant_location_missing: 'کشور کسب‌وکار خود را انتخاب کنید.',
  merchant_location_closed: 'کسب‌وکارهای این کشور هنوز نمی‌توانند پرداخت بگیرند.',
  merchant_choose_country: 'انتخاب کشور',
  merchant_certificate_missing: 'گواهی کسب‌وکار خود را بارگذاری کنید.',
  enterNumber: 'شمارهٔ تلفن',
  merchant_registration_result: 'ثبت‌نام شما',
  merchant_registration_pending: 'کسب‌وکارتان را بررسی می‌کنیم. همین که چیزی روشن شود خبرتان می‌کنیم.',
  merchant_registration_approved: 'حالا می‌توانید پرداخت بگیرید.',
  merchant_registration_rejected:
    'هنوز نمی‌توانیم اجازهٔ گرفتن پرداخت به کسب‌وکارتان بدهیم. می‌توانید اطلاعات را تغییر دهید و دوباره ثبت‌نام کنید.',
  merchant_open_dashboard: 'باز کردن فروشگاه شما',
  merchant_register_first:
    'این برای فروشگاه‌هایی است که تأیید کرده‌ایم. فروشگاهتان را ثبت کنید یا ببینید ثبت‌نامتان به کجا رسیده است.',
  merchant_leave_form: 'خروج بدون ذخیره',
  merchant_register_again: 'ثبت‌نام دوباره',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'از مشتریان هر جای دنیا پرداخت با رمزارز بگیرید و رسیدن هر کدام را ببینید.',
  payment_gateway_subheading: 'یک حساب برای همهٔ راه‌های فروش شما',
  payment_gateway_subheading_description: 'در وب‌سایتتان، با صفحهٔ پرداخت برای هر محصول، یا با صورت‌حساب.',
  vantorix_pay_supports_coins_section_heading: 'مشتری رمزارز را انتخاب می‌کند',
  vantorix_pay_supports_coins_section_subheading: 'شما USDT می‌گیرید، یا رمزارزی که قیمت را با آن گذاشته‌اید.',
  integration: 'آن را به فروشگاهتان اضافه کنید',
  integration_description: 'آنچه به روش فروشتان می‌خورد انتخاب کنید.',
  common_questions: 'پرسش‌های پرتکرار',
  merchant_watch_video: 'ببینید چطور کار می‌کند',
  merchant_gain_live: 'رسیدن پول را ببینید',
  merchant_gain_live_description: 'فهرست پرداخت‌ها زنده است: وقتی مشتری هنوز آنجاست، می‌دانید که پول را گرفته‌اید.',
  merchant_gain_product: 'بدون وب‌سایت بفروشید',
  merchant_gain_product_description: 'هر محصول صفحهٔ خودش را دارد. لینکش را بفرستید یا کدش را چاپ کنید.',
  merchant_gain_money: 'قیمت را با ارز کشور خود بگذارید',
  merchant_gain_money_description:
    'در وب‌سایت شما، قیمت به پول خودتان هنگام پرداخت مشتری به مقدار درست رمزارز تبدیل می‌شود.',
  merchant_gain_invoice: 'صورت‌حساب بفرستید',
  merchant_gain_invoice_description: 'برای مشتریانی که در Vantorix حساب دارند: نام کاربری یا ایمیلشان کافی است.',
  merchant_integration_api: 'اتصال وب‌سایت شما',
  merchant_integration_plugin: 'افزودن دکمهٔ پرداخت',
  pg_faq_1_question: 'Vantorix Pay چیست؟',
  pg_faq_2_question: 'چه کسی می‌تواند پرداخت بگیرد؟',
  pg_faq_3_question: 'مشتریانم چه لازم دارند؟',
  pg_faq_3_answer:
    'حساب Vantorix و برای مبلغ‌های بالاتر، احراز هویت. با رمزارزی که دارند می‌پردازند، هنگام پرداخت آن را می‌خرند یا از کیف پول دیگری می‌فرستند.',
  pg_faq_4_question: 'پول چه وقت به دستم می‌رسد؟',
  pg_faq_4_answer: 'همین که پرداختی انجام شود، رمزارزش در کیف پول Vantorix شماست.',
};
