/*
 * Holds the Persian wording for the account screens, from sign-in and confirmations through
 * settings, lost phones and account closure to API keys and policies, as one flat object with no
 * state and no order of calls. An entry is a plain string, a function that fills a template
 * string, or a function that returns markup for text that needs bold, links or lists. The
 * functions only place what they are given, so formatting of dates, amounts and names has to
 * happen before the call. Values names the placeholders of plain-text entries and Nodes those set
 * into markup, while the rating entry takes link props instead. The English table is imported as a
 * type only, so it shapes this object at compile time and adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The annotation ties this table to the shape of the English one, so a key or placeholder can't be
 * changed here on its own. The section comments inside are for readers only: the object is flat,
 * and a key has to be unique across all sections. Limits are written out in the sentences and not
 * computed. The 24-hour stop on withdrawals, for instance, is spelled out in
 * trust_this_device_text, money_stops_then and recovery_text, so a change to that rule means
 * editing each of them.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'ورود یا ثبت‌نام',
  login_intro: 'لینکی به شما ایمیل می‌کنیم. رمز عبور لازم نیست.',
  login_send_link: 'دریافت لینک ورود با ایمیل',
  // The value lands in a template string, so it has to be text already: an element would print as
  // [object Object], and undefined as the word itself. With company 'Google' the label reads
  // 'ادامه با Google', a left-to-right name inside a right-to-left phrase, and no direction marks
  // are added around it.
  login_with_company: ({ company }: Values<'company'>) => `ادامه با ${company}`,
  login_google_needs_browser: 'برای ادامه با Google، این صفحه را در مرورگر خود باز کنید.',
  login_promise: 'با دیگران رمزارز بخرید و بفروشید',
  login_promise_locked: 'اول رمزارز قفل می‌شود',
  login_promise_locked_text: 'تا وقتی معامله باز است، فروشنده نمی‌تواند به رمزارز دست بزند.',
  login_promise_fees: 'بدون کارمزد پنهان',
  login_promise_fees_text: 'همهٔ کارمزدهای ما را پیش از تأیید می‌بینید.',
  login_promise_support: 'کنار شما هستیم',
  login_promise_support_text:
    'اگر در معامله‌ای مشکلی پیش بیاید، تیم پشتیبانی مدارک دو طرف را بررسی می‌کند و تصمیم می‌گیرد.',
  login_check_email: 'ایمیل خود را ببینید',
  login_link_sent: 'لینک ورود را برایتان فرستادیم. ایمیل را باز کنید و روی لینک بزنید.',
  login_link_late: 'شاید یک دقیقه طول بکشد. هنوز نیامده؟ پوشهٔ هرزنامه را ببینید.',
  login_link_private: 'این لینک را به کسی ندهید: حسابتان را باز می‌کند. ما هرگز آن را از شما نمی‌خواهیم.',
  login_send_again: 'ارسال دوبارهٔ ایمیل',
  login_link_sent_again:
    'ایمیل دیگری برایتان فرستادیم. از لینک تازه‌ترین ایمیل استفاده کنید: لینک‌های قبلی دیگر کار نمی‌کنند.',
  // States which account is already signed in. login_stay offers to go on with that account, so
  // both should get the same name, or the screen would name one account and continue with another.
  login_already: ({ name }: Values<'name'>) => `با حساب ${name} وارد شده‌اید`,
  login_stay: ({ name }: Values<'name'>) => `ادامه با حساب ${name}`,
  logout_question: 'خارج می‌شوید؟',
  logout_question_text: 'لینکی را باز کرده‌اید که شما را از حساب خارج می‌کند.',
  logout_yes: 'خروج',
  logout_no: 'می‌مانم',
  // Asks before a sign-in link is followed that wasn't requested from here, as login_as_text
  // explains. The name is the account the link would open, not one that may already be signed in.
  login_as: ({ name }: Values<'name'>) => `با حساب ${name} وارد می‌شوید؟`,
  login_as_text: 'این لینک از اینجا درخواست نشده است. فقط اگر این حساب خودتان است ادامه دهید.',
  // Here the name is the account that is signed in now and will be signed out first, the opposite
  // of login_as and login_as_yes. If 'an' is signed in and the link belongs to 'binh', this entry
  // takes 'an' and the other two take 'binh'. Swapping them would tell people they are leaving the
  // account they are about to enter.
  login_as_instead: ({ name }: Values<'name'>) => `با حساب ${name} وارد شده‌اید. اول شما را از آن خارج می‌کنیم.`,
  // The button that answers login_as with yes. It repeats the account name so that the choice is
  // clear without the question, which means it needs the same value as login_as.
  login_as_yes: ({ name }: Values<'name'>) => `ورود با حساب ${name}`,
  login_as_no: 'این من نیستم',
  login_other_email: 'استفاده از ایمیل دیگر',
  login_username_title: 'نام کاربری خود را انتخاب کنید',
  login_username_intro: 'کاربران دیگر این نام را می‌بینند.',
  login_invitation_unknown:
    'این لینک دعوت کار نمی‌کند. با این حال می‌توانید ثبت‌نام کنید، یا از دوستتان لینک تازه بخواهید.',
  login_invited_already:
    'شما از پیش حساب دارید. اگر دوستی شما را دعوت کرده و هنوز معامله نکرده‌اید، کد دعوت او را در تنظیمات وارد کنید.',
  // The invitation without a reward: it names who invites and promises nothing. The sentence
  // starts with the referrer, so where text direction is taken from the first strong letter, a
  // Latin user name would turn the whole line left to right. The direction has to come from the
  // surrounding page.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} شما را به Vantorix دعوت می‌کند.`,
  // Opens with the same sentence as login_invited and adds what the invited person can get, so a
  // change to that wording belongs in both. The union in Values asks for both placeholders. The
  // amount is inserted as given, currency included: '5 USDT' appears exactly like that, while a
  // bare 5 would leave the reader without a unit. Use login_invited when there is no amount, since
  // an empty one leaves a gap in the promise.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} شما را به Vantorix دعوت می‌کند. می‌توانید برای معامله در اینجا ${amount} بگیرید: وقتی حسابتان آماده شد، راهش را نشان می‌دهیم.`,
  login_invited_room: 'اگر اتاق استخراج KOVRA او هنوز جا داشته باشد، می‌توانید به آن بپیوندید. استخراج هزینه‌ای ندارد.',
  // The same promise as login_invited_for for a place where no referrer is named. The closing
  // words, that the way to get the amount is shown once the account is ready, are shared between
  // the two and should stay alike.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `دعوت شده‌اید: می‌توانید ${amount} بگیرید. وقتی حسابتان آماده شد، راهش را نشان می‌دهیم.`,
  login_create_account: 'ثبت‌نام',
  login_referral_title: 'چه کسی شما را دعوت کرد؟',
  login_referral_intro: 'انگار با لینک دعوت به اینجا آمده‌اید. ببینید چه کسی آن را فرستاده است، یا بدون نام ادامه دهید.',
  login_referral_nobody: 'کسی مرا دعوت نکرده',
  account_username_is_required: 'یک نام کاربری وارد کنید.',
  account_invalid_username: 'از 3 تا 20 حرف کوچک انگلیسی، رقم یا زیرخط استفاده کنید؛ با حرف شروع شود.',
  account_policy_is_required: 'برای ثبت‌نام، شرایط را بپذیرید.',
  account_referral_is_required: 'کد دعوت یا نام کاربری را وارد کنید.',
  account_ready: 'حساب شما آماده است',
  account_ready_phone: 'شمارهٔ تلفن خود را تأیید کنید تا بتوانید پول واریز و برداشت کنید. یک دقیقه طول می‌کشد.',
  account_ready_phone_coins: 'برای برداشت رمزارز به شمارهٔ تلفن تأییدشده نیاز دارید. یک دقیقه طول می‌کشد.',
  account_phone_later: 'بعداً',
  account_email: 'ایمیل',
  // Returns markup because the address is set in bold inside the sentence, which a template string
  // can't do. The spaces around the inner VText survive because they sit on the same line as the
  // text. If a line break replaced one of them, JSX would drop it and the address would stick to
  // the next word.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      لینک ورود را به <VText bold>{email}</VText> فرستادیم. ایمیل را روی همین دستگاه باز کنید و روی لینک بزنید.
    </VText>
  ),
  account_username_required: 'برای ثبت‌نام، یک نام کاربری انتخاب کنید.',
  account_username_required_placeholder: 'مثلاً linh_92',
  account_referrer_required_placeholder: 'نام کاربری دوستتان',
  referrer: 'دعوت‌کننده',
  referral_code: 'کد دعوت',
  referral_code_or_username: 'کد دعوت یا نام کاربری',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      <ExternalLink href="/policy-terms" target="_blank">
        شرایط خدمات
      </ExternalLink>{' '}
      و{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        سیاست حریم خصوصی
      </ExternalLink>{' '}
      Vantorix.
    </VText>
  ),
  // A complete first-person statement, that the reader has read and accepts both documents, so it
  // can stand alone beside a control. vantorix_term holds only the two document names and needs a
  // sentence around it, which is why the two can't be swapped. Each {' '} keeps a space where a
  // line ends next to a tag, since JSX removes whitespace that contains a line break there. The
  // two paths are repeated in vantorix_term and have to change together.
  vantorix_term_agreement: () => (
    <VText>
      من{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        شرایط خدمات
      </ExternalLink>{' '}
      و{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        سیاست حریم خصوصی
      </ExternalLink>{' '}
      Vantorix را خوانده‌ام و می‌پذیرم.
    </VText>
  ),
  // The full stop stays outside the link, so only the call to verify is clickable. The /kyc path
  // is written here and again in register_complete_description, so moving that page means changing
  // both.
  registration_complete_desc: () => (
    <VText>
      حساب شما آماده است. برای معامله با دیگران، <Link href="/kyc">احراز هویت کنید</Link>.
    </VText>
  ),
  // Says nothing about the account being ready, unlike registration_complete_desc, and asks for a
  // few minutes to verify instead. It also reaches /kyc through ExternalLink where the other uses
  // Link, so the two entries differ in the component as well as the wording.
  register_complete_description: () => (
    <VText>
      برای معامله با دیگران، چند دقیقه وقت بگذارید و <ExternalLink href="/kyc">احراز هویت کنید</ExternalLink>.
    </VText>
  ),
  // The bold part stands for the choice the browser offers when it asks whether to open the
  // desktop app. The object marker after it is left outside the bold, because it belongs to this
  // sentence and not to the label people look for.
  click_to_launch_desktop_app: () => (
    <VText>
      وقتی مرورگر پرسید، <VText bold>باز کردن Vantorix Desktop</VText> را انتخاب کنید.
    </VText>
  ),
  login_launching_desktop: 'در حال باز کردن Vantorix روی رایانه',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'کد برنامهٔ رمزساز',
  authenticator_code_placeholder: 'کد 6 رقمی برنامهٔ رمزساز را وارد کنید.',
  authenticator_code_invalid: 'هر 6 رقم را وارد کنید.',
  action_denied: 'آن را لغو کردیم. اگر کس دیگری وارد حسابتان شده است، همین حالا آن را قفل کنید.',
  trust_this_device: 'اعتماد به این دستگاه',
  trust_this_device_text:
    'از این پس تا وقتی خارج نشوید، پول از این دستگاه بدون کد می‌رود. در 24 ساعت اول نمی‌توانید برداشت یا پرداخت کنید. در این مدت فقط وقتی می‌توانید بفروشید که پول به حساب بانکی‌ای بیاید که قبلاً هم خریداران به آن پرداخت کرده‌اند، و این کار همچنان کد می‌خواهد.',
  use_touch_id_enabled_device_to_confirm_action:
    'این را روی گوشی‌ای تأیید کنید که در آن از اثر انگشت یا چهرهٔ خود استفاده می‌کنید.',
  confirm_on_touch_id_phone:
    'اینجا نمی‌توانید این را تأیید کنید. روی گوشی‌ای که در آن از اثر انگشت یا چهرهٔ خود استفاده می‌کنید دوباره شروع کنید.',
  confirm_it_is_you: 'تأیید کنید که خودتان هستید',
  confirm_code_mailed: 'کدی 6 رقمی به شما ایمیل کردیم.',
  confirm_mailed_code: 'کد ایمیل ما',
  confirm_by_touch_id: 'با اثر انگشت یا چهرهٔ خود تأیید کنید.',
  confirm_coin_withdrawal: 'برداشت خود را تأیید کنید',
  confirm_coin_gift: 'هدیهٔ خود را تأیید کنید',
  confirm_fiat_withdrawal: 'برداشت خود را تأیید کنید',
  confirm_payout_account: 'حساب جدید دریافت پول را تأیید کنید',
  confirm_api_key: 'کلید API جدید خود را تأیید کنید',
  confirm_authorized_app: 'دسترسی این برنامه را تأیید کنید',
  confirm_peer_certificate: 'تأیید کنید که به این کاربر اعتماد دارید',
  confirm_offer: 'آگهی خود را تأیید کنید',
  action_confirmation_not_found: 'این درخواست را پیدا نکردیم. شاید مهلتش گذشته باشد.',
  confirm_take_back: 'ارسال نشود',
  action_confirmation_over:
    'این درخواست در این حساب باز نیست. آن را در حساب دیگری شروع کرده‌اید؟ وارد همان حساب شوید. اگر نه، چیزی ارسال یا عوض نشده است و می‌توانید از نو شروع کنید.',
  action_verification_cancelled_successfully:
    'این درخواست را لغو کردیم. اگر کس دیگری وارد حسابتان شده است، همین حالا آن را قفل کنید.',
  action_verification_not_cancelled: 'این درخواست لغو نشد. لینک ایمیل ما را دوباره باز کنید.',
  action_verification_not_found_or_expired:
    'این درخواست دیگر باز نیست. اگر از شما نبوده، کس دیگری وارد حسابتان شده است. همین حالا آن را قفل کنید.',

  // Settings
  settings_page_info: 'حساب، امنیت و اعلان‌های خود را مدیریت کنید.',
  setting_on: 'روشن',
  setting_off: 'خاموش',
  settings_section_account: 'حساب',
  settings_section_security: 'امنیت',
  settings_section_other: 'بیشتر',
  settings_section_authenticator_auth: 'برنامهٔ رمزساز',
  settings_section_touch_id: 'اثر انگشت یا چهره',
  settings_section_notifications: 'اعلان‌ها',
  settings_section_profile: 'پروفایل',
  settings_section_other_blacklist: 'کاربران مسدودشده',
  settings_section_other_recent_used_ips: 'ورودهای اخیر',
  anti_phishing_code: 'کد ضد فیشینگ',
  saved_addresses: 'نشانی‌های ذخیره‌شده',
  vpn_access: 'دسترسی با VPN',
  device_management: 'دستگاه‌ها',
  api_access: 'دسترسی API',
  deactivate_my_account: 'قفل کردن حساب',
  close_my_account: 'بستن حساب',

  // Authenticator app
  authenticator_off_text:
    'کدهای یک برنامه روی گوشی از پولتان محافظت می‌کند، حتی اگر کسی وارد ایمیلتان شود. دو دقیقه طول می‌کشد.',
  authenticator_on_text:
    'پیش از آنکه پول یا رمزارزتان به کس دیگری برود، کد برنامهٔ رمزساز را می‌خواهیم. روی دستگاه‌های مورد اعتماد، انتخاب با شماست.',
  authenticator_is_on: 'برنامهٔ رمزساز روشن است.',
  authenticator_is_off: 'برنامهٔ رمزساز خاموش است.',
  authenticator_turn_off: 'خاموش کردن',
  authenticator_leave_on: 'روشن بماند',
  authenticator_mailed_guide: 'کدی 6 رقمی هم به شما ایمیل کردیم. نشان می‌دهد که واقعاً خودتان هستید.',
  money_stops_then:
    'تا 24 ساعت پس از این مرحله، نمی‌توانید پول یا رمزارز برداشت یا ارسال کنید. در این مدت فقط وقتی می‌توانید بفروشید که پول به حساب بانکی‌ای بیاید که قبلاً هم خریداران به آن پرداخت کرده‌اند.',
  authenticator_turn_off_guide:
    'بعد از این فقط ایمیلتان از حساب محافظت می‌کند. برای خاموش کردن، کد برنامهٔ رمزساز را وارد کنید.',
  authenticator_turn_off_guide_touch_id:
    'بعد از این، برداشت‌ها و تغییرهای دیگر را فقط روی گوشی‌ای می‌توانید تأیید کنید که اثر انگشت یا چهرهٔ شما را می‌شناسد. برای خاموش کردن، کد برنامهٔ رمزساز را وارد کنید.',
  scan_authenticator_qr_code_title: 'Vantorix را به برنامه اضافه کنید',
  authenticator_key_guide:
    'برنامه روی همین گوشی است، یا نمی‌توانید اسکن کنید؟ این کلید را در آن کپی کنید. آن را فقط همین حالا نشان می‌دهیم، پس به کسی ندهید.',
  authenticator_key: 'کلید',
  authenticator_code_wrong: 'این کد درست نیست. تازه‌ترین کد برنامهٔ رمزساز را وارد کنید.',
  download_authenticator_application_title: 'یک برنامهٔ رمزساز بگیرید',
  // The text runs over two source lines, and JSX joins them with a single space, so rewrapping
  // inside the paragraph changes nothing on screen. A break placed directly beside the bold tag
  // would be different: that space would vanish. The last sentence lets people who already have
  // such an app skip to the next step.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>برنامهٔ رمزساز</VText> هر 30 ثانیه کد تازه‌ای نشان می‌دهد، پس هیچ‌کس نمی‌تواند فقط با ایمیلتان پولتان را
      ببرد. از پیش دارید؟ به مرحلهٔ بعد بروید.
    </VText>
  ),
  // The middle step of setting up the app, between getting it and typing its code. Anyone who
  // can't scan is served by authenticator_key_guide, which offers a key to copy instead, so this
  // text doesn't need to cover that case.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      با برنامهٔ رمزساز <VText bold>این کد QR را اسکن کنید</VText> تا Vantorix اضافه شود.
    </VText>
  ),
  enter_authenticator_code_title: 'کد را وارد کنید',
  // The bold words are grammatically tied to the clause after them, which says where the digits
  // are shown, so neither half can be translated or moved alone. The length of 6 is plain text,
  // repeated in authenticator_code_placeholder and authenticator_code_invalid, and also in the
  // entries about mailed codes. A different length would have to be changed in each of them.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>6 رقمی را وارد کنید</VText> که برنامهٔ رمزساز برای Vantorix نشان می‌دهد.
    </VText>
  ),
  settings_enable_authenticator_btn: 'روشن کردن',
  turn_on_authenticator_warning: 'فقط ایمیلتان از حساب محافظت می‌کند. برنامهٔ رمزساز را هم روشن کنید.',
  turn_on_now: 'روشن کردن',
  enable_authenticator_now: 'روشن کردن برنامهٔ رمزساز',
  settings_profile_authenticator_action_verification_submitted:
    'از ما خواسته شده برنامهٔ رمزساز شما را خاموش کنیم و بررسی می‌کنیم که خودتان بوده‌اید. اگر نبوده‌اید، همین حالا درخواست را لغو کنید.',
  require_otp_on_trusted_device: 'روی دستگاه‌های مورد اعتماد هم کد خواسته شود',
  require_otp_on_trusted_device_reason: 'وقتی دیگران هم به رایانه یا گوشی شما دسترسی دارند، امن‌تر است.',
  require_otp_on_trusted_device_on:
    'با روشن شدن این گزینه، برداشت، فروش و پرداخت روی دستگاه مورد اعتماد هم کد می‌خواهد.',
  require_otp_on_trusted_device_off:
    'با خاموش شدن این گزینه، برداشت، فروش و پرداخت روی دستگاه مورد اعتماد کد نمی‌خواهد.',
  change_setting_delayed: 'تغییر قبلی تنظیمات امنیتی شما هنوز در جریان است. وقتی تمام شد دوباره تلاش کنید.',
  change_setting: 'این تغییر را تأیید کنید',
  change_setting_success_notice: 'تغییر ذخیره شد.',
  // For people who lost the authenticator app and must send a selfie with an identity document and
  // a handwritten note. The phrase to write is passed in and shown in bold, and the comma after it
  // stays outside the bold so that it isn't copied onto the paper. The text ends with a colon
  // because the conditions in settings_lost_authenticator_disable_authenticator_message_content
  // are meant to follow it.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      برای خاموش کردن برنامهٔ رمزساز، روی برگه‌ای با دست بنویسید <VText bold>{handWrittenContent}</VText>، و با آن و مدرک
      شناسایی سلفی بگیرید. عکستان باید این شرایط را داشته باشد:
    </VText>
  ),
  // The same request without the identity document: only the handwritten note appears in the
  // photo. Everything else matches the entry above, including the closing colon, so an edit to the
  // shared wording should be made in both. Showing the wrong one would make people leave out a
  // document that is needed, or hold up one that isn't.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      برای خاموش کردن برنامهٔ رمزساز، روی برگه‌ای با دست بنویسید <VText bold>{handWrittenContent}</VText>، و با آن سلفی
      بگیرید. عکستان باید این شرایط را داشته باشد:
    </VText>
  ),
  // The conditions that complete either of the two titles above. No item mentions the identity
  // document, which is what lets one list serve both cases; a condition about the document would
  // be wrong after the title that skips it. Each item is phrased to follow "your photo must", so a
  // new one should continue that sentence too.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>دست‌کاری نشده باشد.</Li>
        <Li>واضح باشد، نه تار.</Li>
        <Li>دستی که برگه را گرفته است کامل دیده شود.</Li>
        <Li>نوشتهٔ روی برگه دست‌نویس باشد.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text: 'برداشت‌ها و تغییرهای دیگر را به جای کد با اثر انگشت یا چهرهٔ خود تأیید کنید.',
  touch_id_changed:
    'اثر انگشت‌ها یا چهره‌های این گوشی عوض شده است و دیگر برای شما تأیید نمی‌کند. در تنظیمات، اثر انگشت یا چهره را خاموش و بعد دوباره روشن کنید.',
  touch_id_is_on: 'تأیید با اثر انگشت یا چهره روشن است.',
  touch_id_is_off: 'تأیید با اثر انگشت یا چهره خاموش است.',
  touch_id_turn_off: 'خاموش کردن اثر انگشت یا چهره',
  touch_id_turn_off_prompt: 'خاموش کردن اثر انگشت یا چهره برای Vantorix',
  touch_id_on_here: 'برداشت‌ها و تغییرهای دیگر را با اثر انگشت یا چهرهٔ خود روی این گوشی تأیید می‌کنید.',
  touch_id_on_elsewhere:
    'اثر انگشت یا چهره روشن است، اما این دستگاه نمی‌تواند با آن تأیید کند. گوشی خود را گم کرده‌اید، اثر انگشت‌ها یا چهره‌هایش را عوض کرده‌اید یا گوشی تازه دارید؟ آن را اینجا خاموش و بعد روی گوشی خودتان دوباره روشن کنید.',
  touch_id_not_available:
    'این دستگاه نمی‌تواند اثر انگشت یا چهرهٔ شما را بررسی کند. اگر حسگر دارد، اول آن را در تنظیمات دستگاه فعال کنید.',
  settings_profile_touch_id_enable: 'روشن کردن اثر انگشت یا چهره',
  enable_2fa_to_use_touch_id_face_id: 'برای تأیید با اثر انگشت یا چهره، اول برنامهٔ رمزساز را روشن کنید.',
  enable_2fa: 'روشن کردن برنامهٔ رمزساز',
  use_google_authenticator_to_disable_touch_id: 'اثر انگشت یا چهره را با کد برنامهٔ رمزساز خاموش کنید.',
  submit_support_request: 'از پشتیبانی بخواهید خاموشش کند',
  settings_lost_touch_id_step_title_verify_account: 'تأیید کنید که خودتان هستید',
  settings_lost_touch_id_step_title_removal_verification: 'درخواست خاموش کردن',
  // The counterpart for turning off fingerprint or face confirmation, with identity document and
  // note. Unlike the authenticator titles it ends with the phrase itself and a full stop, so no
  // list is expected to follow. The guillemets are inside the bold and mark where the phrase
  // begins and ends, while the full stop stays outside both. The {' '} after the colon is needed
  // because the line breaks before the bold tag.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      برای خاموش کردن اثر انگشت یا چهره، با مدرک شناسایی و برگه‌ای که این را روی آن نوشته‌اید سلفی بگیرید:{' '}
      <VText bold>«{handWrittenContent}»</VText>.
    </VText>
  ),
  // Leaves out the identity document and asks only for the note in the selfie. The layout of the
  // phrase, with its guillemets, bold and outer full stop, is the same as above and should be kept
  // in step.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      برای خاموش کردن اثر انگشت یا چهره، با برگه‌ای که این را روی آن نوشته‌اید سلفی بگیرید:{' '}
      <VText bold>«{handWrittenContent}»</VText>.
    </VText>
  ),

  // Lost phones
  recovery_title: 'گوشی خود را گم کرده‌اید؟',
  recovery_text:
    'بررسی می‌کنیم که خودتان باشید، بعد برنامهٔ رمزساز را خاموش می‌کنیم. تا 24 ساعت پس از آن، نمی‌توانید پول یا رمزارز برداشت یا ارسال کنید. در این مدت فقط وقتی می‌توانید بفروشید که پول به حساب بانکی‌ای بیاید که قبلاً هم خریداران به آن پرداخت کرده‌اند.',
  recovery_start: 'شروع بررسی',
  recovery_verify_first: 'اول احراز هویت کنید. آن وقت مطمئن می‌شویم که درخواست از خودتان است.',
  recovery_verify_now: 'احراز هویت',
  recovery_we_check: 'بررسی می‌کنیم',
  recovery_send: 'ارسال درخواست',
  recovery_selfie_required: 'سلفی خود را اضافه کنید.',
  // The date stands between "this request" and "reached us" with no preposition before it, so the
  // value has to read well there by itself. Nothing is formatted here: a raw timestamp would be
  // printed as it is. The text also tells someone who didn't send the request to cancel it, which
  // is what recovery_cancel offers.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `این درخواست ${date} به ما رسید. سلفی را بررسی می‌کنیم و نتیجه را به شما ایمیل می‌کنیم. اگر از شما نبوده، درخواست را لغو کنید.`,
  recovery_cancel: 'لغو این درخواست',
  feedback_open: 'بگویید چطور بود',
  feedback_title: 'چطور پیش رفت؟',
  feedback_easy: 'سریع و راحت بود',
  feedback_slow: 'زیاد طول کشید',
  feedback_unclear: 'نمی‌دانستم چه کار کنم',
  feedback_other: 'چیز دیگر',
  feedback_comment: 'چه چیزی را بهتر کنیم؟',
  feedback_comment_optional: 'چه چیزی را بهتر کنیم؟ (اختیاری)',
  feedback_send: 'ارسال',
  feedback_thanks: 'متشکریم. با آن بهتر می‌شویم.',
  feedback_not_sent: 'ارسال نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',

  // Codes that settings ask for
  setting_not_now: 'الان نه',
  setting_needs_authenticator: 'این کار کد برنامهٔ رمزساز می‌خواهد. اول آن را روشن کنید.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'با VPN آمده‌اید، اما حسابتان هنوز اجازهٔ دسترسی با VPN نمی‌دهد.',
  allow_access_from_any_ips: 'اجازه به هر VPN',
  allow_access_from_these_ips: 'اجازه فقط به VPN با این نشانی‌های IP',
  allowed_ips_example: 'مثلاً 1.0.0.1، 1.0.0.2',
  change_vpn_list_success_notice: 'تنظیمات VPN ذخیره شد.',
  vpn_access_text: 'VPN جای شما را پنهان می‌کند، از ما هم. فقط اگر خودتان از آن استفاده می‌کنید اجازه دهید.',
  vpn_access_allow: 'باز کردن حسابم با VPN',
  recent_logins_text: 'حسابتان از این نشانی‌های IP باز شده است. یکی را نمی‌شناسید؟ آن دستگاه را خارج کنید.',
  recent_logins_to_devices: 'دیدن دستگاه‌های من',
  trusted_devices: 'دستگاه‌های مورد اعتماد',
  no_trusted_devices: 'دستگاه مورد اعتمادی نیست',
  trusted: 'مورد اعتماد',
  untrust: 'پایان اعتماد',
  current_device: 'این دستگاه',
  devices_logged_out: 'همهٔ دستگاه‌های دیگر از حساب خارج شدند.',
  logout_others: 'خروج از همه جای دیگر',
  logout_others_confirmation: 'همهٔ دستگاه‌ها جز این یکی از حساب خارج شوند؟',
  login_history: 'تاریخچهٔ ورود',
  logout_device_confirmation: 'دستگاه زیر از حساب خارج شود؟',
  untrust_device_confirmation: 'اعتماد به دستگاه زیر تمام شود؟ از این پس باید روی آن دوباره کد وارد کنید.',

  // Profile and codes
  updateSuccess: 'پروفایل شما ذخیره شد.',
  profile_name: 'نام در پروفایل',
  profile_name_seen: 'وقتی آن را ذخیره کنید، کاربران دیگر در پروفایلتان می‌بینند.',
  profile_name_short: '2 نویسه یا بیشتر وارد کنید.',
  profile_volume: 'حجم معامله‌های شما',
  profile_volume_exact: 'همه می‌توانند ببینند',
  profile_volume_hidden: 'فقط خودتان می‌بینید',
  uploadDocuments: 'بارگذاری مدارک',
  uploadOtherDocuments: 'بارگذاری مدارک دیگر',
  referral_code_text:
    'دوستی شما را دعوت کرده است؟ کد دعوت یا نام کاربری او را وارد کنید. اگر آن را پس از اولین معامله‌تان وارد کنید، پاداشی ندارد.',
  change_referral_code_success_notice:
    'ثبت شد که چه کسی شما را دعوت کرده است. اگر پیش از این معامله کرده‌اید، این دعوت پاداشی ندارد.',
  anti_phishing_text: 'کدی انتخاب کنید که فقط شما و ما بدانیم. در همهٔ ایمیل‌های ما می‌آید تا ایمیل جعلی را بشناسید.',
  // Shows the saved code after a colon, exactly as passed. An empty code would leave the line
  // hanging after the colon, so this fits only an account that has one. The permitted form, 4 to
  // 20 letters or digits, is described separately in anti_phishing_form.
  anti_phishing_current: ({ code }: Values<'code'>) => `کد فعلی شما: ${code}`,
  anti_phishing_new: 'کد جدید',
  anti_phishing_form: 'از 4 تا 20 حرف یا رقم استفاده کنید.',
  change_anti_phishing_code_success_notice: 'کد ضد فیشینگ شما ذخیره شد. آن را در همهٔ ایمیل‌های ما می‌بینید.',

  // Notifications
  notification_settings_text: 'انتخاب کنید وقتی مشغول کار دیگری هستید چه چیزهایی را خبر دهیم.',
  notification_settings_trades: 'معامله‌ای پیش می‌رود',
  notification_settings_messages: 'کاربری به من پیام می‌دهد',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `حساب شما ${time} بسته می‌شود. هنوز پول یا رمزارزی اینجا دارید؟ پس تا آن را برداشت نکرده‌اید، حساب را نگه دارید.`,
  cancel_close_account_request: 'حسابم بماند',
  close_account_text: 'پس از 30 روز حسابتان را برای همیشه می‌بندیم. تا آن موقع می‌توانید نظرتان را عوض کنید.',
  close_account_before: 'اول معامله‌هایتان را تمام کنید و همهٔ پول و رمزارزتان را برداشت کنید.',
  close_account_question: 'حسابتان بسته شود؟',
  close_account_consequence:
    'همهٔ پول و رمزارزتان را برداشت کرده‌اید؟ وقتی بستن حساب را بخواهید، شاید دیگر نتوانید. حساب پس از 30 روز بسته می‌شود و تا آن موقع می‌توانید نظرتان را عوض کنید.',
  close_account_reason: 'چه شد که این تصمیم را گرفتید؟ (اختیاری)',
  deactivate_account_text:
    'گوشی خود را گم کرده‌اید، یا کس دیگری وارد حسابتان شده است؟ آن را قفل کنید. همهٔ دستگاه‌های دیگر از حساب خارج می‌شوند و تا تیم پشتیبانی قفل را باز نکند، هیچ‌کس نمی‌تواند معامله یا برداشت کند.',
  deactivate_account_question: 'حسابتان قفل شود؟',
  deactivate_account_consequence:
    'فقط تیم پشتیبانی می‌تواند قفل آن را باز کند. اگر برای معامله‌ای که هنوز باز است پول فرستاده‌اید، بعد از این همان معامله را باز کنید و به ما بگویید که پرداخت کرده‌اید.',
  account_deactivated:
    'حساب شما قفل است. هیچ‌کس نمی‌تواند معامله یا برداشت کند. برای باز کردن قفل، به تیم پشتیبانی بنویسید.',
  deactivation_reason_for_leaving: 'چرا می‌خواهید حسابتان را قفل کنید؟',
  deactivation_reason_phone: 'گوشی‌ام را گم کرده‌ام',
  deactivation_reason_other: 'چیز دیگر',
  deactivation_reason_other_placeholder: 'بنویسید چه شده است',

  // API keys and connected apps
  need_to_verify_for_using_api: 'برای استفاده از API احراز هویت کنید.',
  // The non-breaking space after the link keeps the short object marker on the same line as the
  // link's last word; with an ordinary space it could wrap and start a line alone. The line break
  // after that marker becomes a normal space. The terms are linked here because the sentence asks
  // people to read them before they create a key.
  not_generated_api_key_yet: () => (
    <VText>
      هنوز کلید API ندارید. پیش از ساختن آن، <ExternalLink href="/policy-api">شرایط خدمات API</ExternalLink>&nbsp;را
      بخوانید.
    </VText>
  ),
  api_keys_intro: 'برنامه‌هایی که یکی از این کلیدها را دارند می‌توانند از حسابتان استفاده کنند. کلید را به هیچ‌کس ندهید.',
  api_key_create: 'ساختن کلید API',
  // Builds a label from the id alone, so id '7' gives 'کلید 7'. The rename and revoke entries take
  // a finished name instead, and this label can be passed to them as that name.
  api_key_name: ({ id }: Values<'id'>) => `کلید ${id}`,
  // For a key that has been used at least once. Both moments are inserted as ready text, creation
  // first, then last use, with a middle dot between them.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `ساخته‌شده: ${created} · آخرین استفاده: ${used}`,
  // For a key with no use yet. It's a separate entry so that the line says so in words instead of
  // leaving nothing after the "last used" label. The first half matches api_key_used, which keeps
  // rows in a list of keys alike.
  api_key_unused: ({ created }: Values<'created'>) => `ساخته‌شده: ${created} · هنوز استفاده نشده`,
  api_key_rename: 'تغییر نام',
  // Carries the key's name, unlike the bare api_key_rename, so that it still makes sense when
  // several keys are listed and the label is read away from its row.
  api_key_rename_one: ({ name }: Values<'name'>) => `تغییر نام: ${name}`,
  api_key_name_label: 'نام',
  api_key_name_save: 'ذخیره',
  api_key_revoke: 'باطل کردن',
  // The guillemets set the name apart from the question, which matters because a key can be
  // renamed and its name may itself contain several words. With the label from api_key_name for id
  // '7' it reads '«کلید 7» باطل شود؟'. The consequence is told separately in
  // api_key_revoke_warning.
  api_key_revoke_question: ({ name }: Values<'name'>) => `«${name}» باطل شود؟`,
  api_key_revoke_warning: 'برنامه‌هایی که از این کلید استفاده می‌کنند همان لحظه از کار می‌افتند. این کار برگشت‌پذیر نیست.',
  // Repeats the wording of api_key_name in front of "is ready", so that a new key is announced
  // under the same label it can have in the list. If that label changes, change this one with it.
  api_key_new: ({ id }: Values<'id'>) => `کلید ${id} آماده است`,
  api_key_new_guide:
    'همین حالا آن را کپی کنید و در جای امنی نگه دارید. فقط همین یک بار نشانش می‌دهیم و هر کس آن را داشته باشد می‌تواند از حسابتان استفاده کند.',
  api_key_secret: 'کلید API',
  api_key_saved: 'این کلید را ذخیره کردم',
  api_proceed_verify:
    'با کلید API، برنامه‌های خودتان می‌توانند از حسابتان استفاده کنند. برای همین اول باید بدانیم شما که هستید.',
  api_proceed_ready: 'با کلید API، برنامه‌های خودتان می‌توانند از حسابتان استفاده کنند.',
  app_authorization_remove_app_successfully: 'آن برنامه دیگر به حسابتان دسترسی ندارد.',
  app_authorization_access: 'برنامه‌هایی که می‌توانند از حسابتان استفاده کنند',
  app_authorization_none: 'هیچ برنامه‌ای به حسابتان دسترسی ندارد. کلیدهای API صفحهٔ جداگانه دارند.',
  app_authorization_remove: 'حذف',
  // Names the app whose access is about to end. app_authorization_remove_warning refers to it only
  // as "that app", so the two belong together and the warning is unclear without this question.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `دسترسی ${app} حذف شود؟`,
  app_authorization_remove_warning:
    'با حذف دسترسی، آن برنامه دیگر نمی‌تواند از حسابتان استفاده کند. برای اتصال دوباره، از خود آن برنامه شروع کنید.',
  // The app's name opens the sentence, so the caution about text direction at login_invited holds
  // here too, above all for Latin names. The text below says "that app" and relies on this title
  // to have named it.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} می‌خواهد از حسابتان استفاده کند`,
  app_authorize_text:
    'اگر اجازه دهید، آن برنامه تا وقتی در تنظیمات حذفش نکنید می‌تواند از حسابتان استفاده کند. فقط به برنامه‌هایی اجازه دهید که به آن‌ها اعتماد دارید.',
  app_authorize_site: 'وب‌سایت برنامه',
  app_authorize_user: 'حساب شما در آنجا',
  app_authorize_back: 'بعد شما را می‌بریم به',
  app_authorize_allow: 'اجازه می‌دهم',
  app_authorize_refuse: 'اجازه نمی‌دهم',
  app_authorize_incomplete: 'این لینک کامل نیست. به آن برنامه برگردید و از همان‌جا دوباره شروع کنید.',

  // Terms and policies
  cano_title_root_terms_of_service: 'شرایط خدمات',
  cano_title_root_privacy_policy: 'سیاست حریم خصوصی',
  cano_title_root_trading_policy: 'قوانین معاملهٔ P2P',
  cano_title_root_api_terms_of_service: 'شرایط API',
  cano_title_root_aml: 'مبارزه با پول‌شویی',
  // Only adds the word for version in front, so the value should be the bare number or date,
  // without a prefix of its own.
  version: ({ version }: Values<'version'>) => `نسخهٔ ${version}`,
  // The preposition "from" is already in the text, unlike in recovery_waiting, so the value should
  // be the date alone. Passing one that brings its own preposition would double it.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `لازم‌الاجرا از ${effectiveDate}`,
  // The country is placed in the Persian phrase untranslated, so it has to arrive as a readable
  // name in the reader's language; a country code would be shown as it stands.
  site_country_policy_title: ({ country }: Values<'country'>) => `معامله در ${country}`,
  site_country_policy_agree: 'می‌پذیرم',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      شما را به صفحهٔ نظر دادن می‌بریم. اگر اتفاقی نیفتاد،{' '}
      <Translator type="link" props={linkProps}>
        همین حالا بازش کنید
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'سفارش فروش شما تأیید شد.',
};
