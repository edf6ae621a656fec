/*
 * Supplies the Persian wording for identity checks, from phone numbers and documents to the face,
 * the bank account and the passing of a result to a wallet. An entry is a plain string, a function
 * that returns a filled template string, or a function that returns markup. Callers hand the
 * changing parts in by name and get finished wording back, so the sentence structure stays here
 * and the values stay outside. Nothing here rounds, formats or checks a value: amounts, times and
 * limits print as they arrive. Entries that end in a colon expect the page to place something
 * right after them.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * The English table is imported as a type, so it ties this object to the English shape without
 * bringing English text in at run time. Keys and the names inside the braces are shared with
 * callers and must stay as they are, while the word order around a value is free to follow
 * Persian. Some keys carry identical text, for example verify_now, verify_now_button and
 * verify_document_now, so changing one leaves the others as they were. Fixed strings write digits
 * as 6 or 24, and a value passed in with Persian digits would mix the two styles.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>عکستان باید این شرایط را داشته باشد:</P>
      <Ul>
        <Li>دست‌کاری نشده باشد.</Li>
        <Li>واضح باشد، نه تار.</Li>
        <Li>هر چهار گوشهٔ خود مدرک شناسایی دیده شود، نه کپی آن.</Li>
        <Li>دستی که برگه را گرفته است کامل دیده شود.</Li>
        <Li>نوشتهٔ روی برگه دست‌نویس باشد.</Li>
      </Ul>
      <P>عکسی را که همهٔ این شرایط را نداشته باشد نمی‌پذیریم.</P>
    </>
  ),
  // The value follows a colon instead of sitting inside a sentence, so a document name of whatever
  // gender, number or length fits without a change to the words before it.
  note_before_upload: ({ docType }: Values<'docType'>) => `پیش از بارگذاری: ${docType}`,
  // Asks for two photos, front and back, of one of four documents. The commas and the word for
  // "or" stand outside the bold elements so that just the document names are emphasised. JSX drops
  // white space that contains a line break, which is why the explicit {' '} at the line end is
  // needed: without it the comma and the next name would touch.
  verify_front_voter_id_instruction: () => (
    <VText>
      یک عکس از رو و یک عکس از پشت <VText bold>کارت رأی‌دهی</VText>، <VText bold>کارت Aadhaar</VText>،{' '}
      <VText bold>گذرنامه</VText> یا <VText bold>گواهینامهٔ رانندگی</VText> خود بگیرید.
    </VText>
  ),
  // Tells the person what to do and then quotes the sentence to say aloud, between « and ». The
  // quoted words match man_hold_id_video_instruction, so a change to the sentence belongs in both
  // entries, or a person could be shown two different texts to speak. siteName() is called when
  // the entry is called, not when the module loads. The closing full stop and » come after the
  // code, outside its highlighted element.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      کارت شناسایی یا گذرنامه را کنار صورتتان بگیرید، ویدیو ضبط کنید و بگویید: «امروز {current_date} است. می‌خواهم در{' '}
      {siteName()} با ایمیل {your_email} رمزارز بخرم. کد من{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>{' '}
      است.»
    </VText>
  ),
  // The spoken sentence alone, without the holding instructions and without quotation marks, for a
  // place where it is read straight off. It takes the same three values as
  // verify_man_hold_id_video_instruction. The date, the site name and the email are plain, and the
  // code is the one part in bold and in the success colour, so it stands out while someone is
  // reading aloud.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      امروز {current_date} است. می‌خواهم در {siteName()} با ایمیل {your_email} رمزارز بخرم. کد من{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>{' '}
      است.
    </VText>
  ),
  // Returns a string, unlike the two video entries, so its values must be text or numbers: an
  // element put into a template literal would print as [object Object]. Inside « and » the order
  // is email, date, code, with one space between them. People copy this line by hand, so the order
  // and spacing here are what ends up on their paper.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `مدرک شناسایی را روی برگه‌ای بگذارید که این را روی آن نوشته‌اید: «${your_email} ${current_date} ${random_instruction}».`,
  // The parameter is spelled randomInstruction here, while the video and paper entries above use
  // random_instruction. Passing the other spelling leaves the value undefined, and React renders
  // nothing for undefined, so the sentence would appear with a gap where the code belongs.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      کد شما برای تأیید این مدارک{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      است.
    </VText>
  ),
  // A short reminder to say the code in the video, without the date, site and email that the full
  // spoken sentence has. The Persian verb comes last, so the code sits mid-sentence and needs an
  // explicit space on both sides.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      در ویدیو کد{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      را بگویید.
    </VText>
  ),
  // Ends in "time left:" and takes no time itself, so the caller has to put the remaining time
  // directly after this element. The last piece is written as a string in braces because its
  // leading space would be lost as plain JSX text after a line break. The outer bold element
  // covers the label and the code, and the inner one adds the colour to the code.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        کد شما{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · زمان مانده:'}
    </VText>
  ),
  // The word for minutes is part of the wording and sits inside the bold element with the number,
  // so pass a bare figure: 3 gives "3 دقیقه". Since the value is a node, a range such as 3–5 also
  // fits. The inner element repeats type="l2" so that the bold part asks for the same text style
  // as the sentence around it.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      معمولاً مدارک را در حدود{' '}
      <VText bold type="l2">
        {minutes} دقیقه
      </VText>{' '}
      بررسی می‌کنیم
    </VText>
  ),
  // onClick is added to the type by hand because it is a handler and not something to show. The
  // link gets that handler and no address here, so what opens is up to the caller. The wording
  // already says the limit is daily, so quota should be the amount with its currency and no "per
  // day" of its own.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      حالا می‌توانید با سقف روزانهٔ {quota} رمزارز بخرید و بفروشید.{' '}
      <ExternalLink onClick={onClick}>(دیدن سقف‌ها)</ExternalLink>
    </VText>
  ),
  // The direction matters: the person sends the message from userPhoneNumber to
  // messengerPhoneNumber. Swapping the two would still read well and would compile if both have
  // the same type, but it would tell people to write to their own number. The message and both
  // numbers are bold because they have to be matched exactly; the app name is plain.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      برای تأیید شماره، پیام <VText bold>{message}</VText> را از <VText bold>{userPhoneNumber}</VText> به{' '}
      <VText bold>{messengerPhoneNumber}</VText> در {messengerApp} بفرستید.
    </VText>
  ),
  // Reads as "to receive this amount from this sender, verify this number". No coin name is in the
  // wording, so coin_amount has to bring its own unit, as in "5 USDT". The number shown is the one
  // to be verified, not the sender's.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `برای گرفتن ${coin_amount} از ${sender}، شمارهٔ ${phone_number} را تأیید کنید.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'هنوز کدی نیامده؟ «درخواست پشتیبانی» را بزنید.',
  // The unit MB is written into the text after both limits, so the two sizes must be bare numbers:
  // 10 gives "10 MB", while "10 MB" would print the unit twice. The list holds alternatives, as
  // the line above it asks for one of these documents. The extensions value is followed by a full
  // stop and should come as a ready, separated list.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      یکی از این مدارک را بارگذاری کنید:
      <Ul>
        <Li>نامهٔ بانک که حسابتان را تأیید می‌کند، یا مدرک دیگری برای حساب</Li>
        <Li>ضبط صفحه از پروفایل شما در برنامهٔ بانک، با نام، شمارهٔ مدرک شناسایی و شمارهٔ تلفن</Li>
      </Ul>
      قالب فایل: {extensions}. عکس تا {uploadImageSizeLimitInMB} MB، ویدیو تا {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Unlike bank_proof_description, this text holds no unit, so max_size must carry it: "5 MB"
  // gives "هر فایل تا 5 MB", and a bare 5 would leave the size unclear.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `هر فایل تا ${max_size}`,
  // A heading for the verification that leads up to a level, so level is the target and not the
  // one already held. The word for level is in the text; pass 2, not the result of level_name, or
  // the word appears twice.
  kyc_level: ({ level }: Values<'level'>) => `احراز هویت برای رسیدن به سطح ${level}`,
  ekyc_identity_verification: 'احراز هویت',
  // Says what finishing a check brings: it takes the person to the given level. The verb contains
  // a zero-width non-joiner, an invisible character found in many words of this table. Retyping it
  // as a space splits the word, and dropping it joins letters that should stand apart.
  kyc_gives_level: ({ level }: Values<'level'>) => `شما را به سطح ${level} می‌رساند`,
  // The bare name of a level, for labels: 2 gives "سطح 2". A missing value in a template string
  // prints as the word undefined instead of staying blank, so the level has to be known before
  // this is called.
  level_name: ({ level }: Values<'level'>) => `سطح ${level}`,
  verify_now_button: 'احراز هویت',

  // Your phone number
  addPhone: 'افزودن شمارهٔ تلفن',
  needAddPhone: 'حساب شما هنوز شمارهٔ تلفن ندارد.',
  phone_verification_transaction_purpose:
    'کدی برایتان پیامک می‌کنیم. کاربران دیگر فقط می‌بینند که شماره‌تان تأیید شده است.',
  sure_phone_resend: 'ارسال کد دیگر',
  verify_phone: 'تأیید شمارهٔ تلفن',
  verify_phone_now: 'تأیید شمارهٔ تلفن',
  verify_now_to_proceed_with_transaction: 'یک دقیقه طول می‌کشد. برای برداشت و معامله لازم است.',
  phone_field: 'شمارهٔ تلفن',
  phone_number_missing: 'شمارهٔ تلفن خود را وارد کنید.',
  phone_code_request: 'دریافت کد با پیامک',
  // In the past tense, so it fits once the text message has been sent. It names the channel, which
  // makes it wrong for a code given by phone call; phone_code_called covers that case.
  phone_code_texted: ({ number }: Values<'number'>) => `کدی به ${number} پیامک کردیم.`,
  // In the present tense, because the call is still on its way when this is shown. The number sits
  // between the words for "to" and "we call", so it should be the number alone, without a label.
  phone_code_called: ({ number }: Values<'number'>) => `به ${number} زنگ می‌زنیم تا کد را بگوییم.`,
  phone_code_incomplete: 'هر 6 رقم کد را وارد کنید.',
  phone_code_check: 'تأیید شماره',
  phone_use_other_number: 'استفاده از شمارهٔ دیگر',
  phone_support_request: 'درخواست پشتیبانی',
  phone_support_requested: 'به تیم پشتیبانی خبر دادیم. با ایمیل به شما می‌نویسند.',
  phoneRequestRemoval: 'حذف شمارهٔ تلفن',
  // Says just that a code was sent, with no mention of a text message, and asks the person to
  // enter it. It names the number again so that a mistyped one can be noticed while waiting.
  phone_code_awaited: ({ number }: Values<'number'>) => `کدی را که به ${number} فرستادیم وارد کنید.`,
  phone_remove: 'حذف',
  phone_remove_consequence:
    'تا شمارهٔ دیگری را تأیید نکنید، نمی‌توانید معامله یا برداشت کنید. پس از آن هم تا 24 ساعت نمی‌توانید پول یا رمزارز برداشت یا ارسال کنید.',
  phone_remove_needs_authenticator: 'برای حذف شماره، کد برنامهٔ رمزساز را می‌خواهیم. اول آن را در تنظیمات روشن کنید.',
  phone_authenticator_settings: 'روشن کردن برنامهٔ رمزساز',
  phone_authenticator_code: 'کد برنامهٔ رمزساز',
  phone_wrong_authenticator_code: 'این کد درست نیست. تازه‌ترین کد برنامهٔ رمزساز را وارد کنید.',
  phone_removed: 'شمارهٔ تلفن شما حذف شد.',

  // What stands at the top of pages
  access_limited: 'بعضی از امکانات برای حساب شما خاموش است.',
  you_need: 'برای استفادهٔ دوباره از همه چیز:',
  verify_now: 'احراز هویت',
  account_coin_transfer_temporarily_disabled:
    'برای محافظت از شما، فعلاً نمی‌توانید پول یا رمزارز برداشت یا ارسال کنید. اگر خریداری به شما پرداخت کرده است، همچنان می‌توانید رمزارزش را تحویل دهید. برداشت و ارسال دوباره از این زمان ممکن است:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `${service} شما در انتظار تأیید است. زمان تأیید:`,
  // The device name goes between a colon and a full stop, so an empty name would leave the two
  // marks with nothing between them. new_device_unknown is a noun phrase that fits this place when
  // no name is known.
  new_device_signed_in: ({ device }: Values<'device'>) => `حسابتان روی دستگاه جدیدی باز شد: ${device}.`,
  new_device_unknown: 'دستگاه ناشناس',
  new_device_check: 'شما نبودید؟ دستگاه‌هایتان را ببینید',
  verify_phone_alert_message_0: 'برای معامله و ارسال رمزارز، شمارهٔ تلفن خود را تأیید کنید.',
  verify_phone_alert_message_1:
    'برای معامله و ارسال رمزارز به شمارهٔ تلفن تأییدشده نیاز دارید. با یک پیامک تأیید می‌شود.',
  verify_phone_alert_message_2: 'از حسابتان محافظت کنید: شمارهٔ تلفن خود را تأیید کنید.',
  verify_phone_alert_message_3: 'تا شمارهٔ تلفنتان تأیید نشود، نمی‌توانید با دیگران معامله کنید.',
  verify_document_alert_message_0: 'برای معامله با دیگران احراز هویت کنید.',
  verify_document_alert_message_1: 'برای معامله با دیگران احراز هویت کنید. به مدرک شناسایی و چند دقیقه وقت نیاز دارید.',
  verify_document_alert_message_2: 'کاربران به کسی اعتماد می‌کنند که هویتش را بررسی کرده باشیم. شما هم احراز هویت کنید.',
  verify_document_alert_message_3: 'مدرک شناسایی دم دستتان است؟ همین حالا احراز هویت کنید.',
  verify_document_now: 'احراز هویت',

  // Documents
  verify_document: 'تأیید مدرک شناسایی',
  verify_document_description:
    'کارت شناسایی، گذرنامه یا گواهینامهٔ رانندگی خود را آماده کنید. حدود 3 دقیقه طول می‌کشد و فقط کسانی که مدارک را بررسی می‌کنند آن‌ها را می‌بینند.',
  verify_face_description: 'حالا چهره‌تان را نشان دهید. کمتر از یک دقیقه طول می‌کشد.',
  document_rejected: 'مدارک شما پذیرفته نشد',
  kyc_rejected_description:
    'نمی‌توانیم مدارک جدیدی از شما بگیریم. اگر فکر می‌کنید اشتباهی شده است، تیم پشتیبانی دوباره آن را با شما بررسی می‌کند.',
  rejected: 'ردشده',
  rejected_reason: 'دلیل',
  portrait_photo: 'عکس چهرهٔ شما',
  // The position in the run comes from the caller, and no total or order is fixed in these
  // headings. A number of 2 gives "مرحلهٔ 2: کشور مدرک شناسایی". The linking mark is on the word
  // for step, so the number needs no ending of its own.
  select_country_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: کشور مدرک شناسایی`,
  // document_pan_why ties this card to trading in India, so the step does not suit every country.
  // That is a reason for its number to come from outside: adding or leaving out this step moves
  // those after it.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: کارت PAN شما`,
  select_id_type_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: نوع مدرک شناسایی`,
  // Covers the identity document itself. The photo of the person has its own heading,
  // upload_face_image_step, so the two texts must stay distinct enough to tell apart when they
  // appear in one run.
  upload_id_image_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: عکس مدرک شناسایی`,
  // Heads the typed details. document_about_you_why asks for them exactly as they stand on the
  // document, so the heading can stay as short as "about you".
  enter_personal_info_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: دربارهٔ شما`,
  // The heading just says "your face" and leaves out how the check works; liveness_reason explains
  // the look into the camera and how long it takes.
  liveness_detection_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: چهرهٔ شما`,
  // Goes with document_dob_why, which says that the identity document does not show the date of
  // birth and asks for another that does. The step therefore makes sense in that case and not as a
  // fixed part of the run.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: تاریخ تولد شما`,
  select_country_document: 'مدرک شناسایی شما از کدام کشور است؟',
  select_document_type: 'مدرک شناسایی‌ای که همراه دارید',
  choose_upload_id_method: 'مدرک شناسایی را چطور اضافه می‌کنید؟',
  upload_image_from_device: 'فرستادن عکس',
  id_photo: 'عکس مدرک شناسایی',
  face_photo: 'عکس چهرهٔ شما',
  id_acceptable_criteria_1: 'هر چهار گوشه در عکس باشد.',
  id_acceptable_criteria_2: 'همهٔ نوشته‌ها خوانا باشد.',
  id_unacceptable_criteria_1: 'کپی، اسکن یا اسکرین‌شات نباشد.',
  id_unacceptable_criteria_2: 'انگشت یا بازتاب نور روی نوشته نباشد.',
  id_unacceptable_criteria_3: 'تاریخ مدرک نگذشته باشد.',
  face_acceptable_criteria_1: 'تمام چهره در عکس باشد، در نور خوب.',
  face_unacceptable_criteria_1: 'بدون کلاه، ماسک یا عینک آفتابی.',
  face_unacceptable_criteria_2: 'بدون فیلتر یا دست‌کاری.',
  face_unacceptable_criteria_3: 'عکس از روی عکس یا مدرک نباشد.',
  good_picture: 'خوب',
  id_blurred: 'تار',
  id_covered: 'پوشیده',
  id_glare: 'بازتاب نور',
  face_wearing_accessories: 'چهرهٔ پوشیده',
  face_blurred: 'تار',
  face_id_captured: 'عکس از مدرک',
  verify_id_header: 'مدرک شناسایی شما',
  verify_face_header: 'عکس چهرهٔ شما',
  verify_pan_card_header: 'کارت PAN',
  verify_liveness_detection_face_header: 'بررسی چهره',
  verify_dob_proof_header: 'مدرک تاریخ تولد شما',
  verify_id_over_paper_header: 'مدرک شناسایی روی نوشتهٔ دست‌نویس',
  verify_front_voter_id_header: 'روی مدرک شناسایی',
  verify_back_voter_id_header: 'پشت مدرک شناسایی',
  verify_man_hold_id_video_header: 'ویدیوی شما با مدرک شناسایی',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'احراز هویت به روش دیگر',
  feedback_placeholder: 'چه مشکلی پیش آمد؟ (اختیاری)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}: عکس چهرهٔ شما`,
  document_country_why: 'هر کشور مدارک خودش را دارد و مدرک شما را با قواعد همان کشور بررسی می‌کنیم.',
  document_kind_why: 'مدرکی را انتخاب کنید که هنوز اعتبار دارد و همراهتان است.',
  document_pan_why: 'هند برای معاملهٔ رمزارز کارت PAN شما را می‌خواهد. یک عکس کافی است: یک دقیقه طول می‌کشد.',
  document_id_why:
    'نشان می‌دهد که واقعاً خودتان هستید و فقط کسانی که آن را بررسی می‌کنند می‌بینندش. یک عکس کافی است: یک دقیقه طول می‌کشد.',
  document_face_why:
    'آن را با عکس مدرک شناسایی مقایسه می‌کنیم تا هیچ‌کس دیگری نتواند از مدرکتان استفاده کند. چند ثانیه طول می‌کشد.',
  document_about_you_why: 'همه چیز را دقیقاً همان‌طور بنویسید که در مدرک شناسایی آمده است. یک دقیقه طول می‌کشد.',
  document_dob_why:
    'تاریخ تولد در مدرک شناسایی شما نیست. مدرکی اضافه کنید که آن را نشان دهد، مثل گذرنامه یا گواهی تولد.',
  document_last_name: 'نام خانوادگی',
  document_first_name: 'نام و نام‌های میانی',
  document_date_of_birth: 'تاریخ تولد',
  nin_slip: 'برگهٔ NIN',
  documents_hand_in: 'ارسال برای بررسی',
  document_received: 'مدرک شما رسید.',
  documents_not_loaded: 'مدارک شما دریافت نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
  documents_to_next_level: 'ادامه تا سطح بعدی',

  // Documents for level 2
  verify_voter_id_header: 'هر دو طرف مدرک شناسایی',
  documents_asked_first: 'یک بار هویتتان بررسی می‌شود و می‌توانید ادامه دهید.',
  documents_once_more: 'مدرک شناسایی شما پذیرفته شد. یک بررسی دیگر، و می‌توانید ادامه دهید.',
  document_paper_why:
    'نشان می‌دهد که مدرکتان واقعی است و امروز در دست شماست، و فقط کسانی که آن را بررسی می‌کنند می‌بینندش. حدود 2 دقیقه وقت بگذارید.',
  document_paper_how:
    'این کلمه‌ها را با دست روی یک برگه بنویسید. مدرک شناسایی را روی آن بگذارید و از هر دو با هم یک عکس بگیرید.',
  document_voter_id_why: 'از هر طرف یک عکس کافی است: یک دقیقه طول می‌کشد. فقط کسانی که آن‌ها را بررسی می‌کنند می‌بینندشان.',
  document_video_why:
    'نشان می‌دهد که کس دیگری از مدرک شما استفاده نمی‌کند و فقط کسانی که آن را بررسی می‌کنند می‌بینندش. چند ثانیه کافی است.',
  document_new_code: 'گرفتن کد جدید',

  // Photos and videos of documents, before they are sent
  document_take_image: 'گرفتن عکس',
  document_retake_image: 'گرفتن عکس دیگر',
  document_choose_image: 'انتخاب عکس',
  document_choose_other_image: 'انتخاب عکس دیگر',
  document_take_video: 'ضبط ویدیو',
  document_retake_video: 'ضبط ویدیوی دیگر',
  document_choose_video: 'انتخاب ویدیو',
  document_choose_other_video: 'انتخاب ویدیوی دیگر',
  document_your_photo: 'عکس شما',
  document_your_video: 'ویدیوی شما',
  document_no_camera: 'به دوربین دسترسی نداریم. در تنظیمات اجازه دهید یا عکسی انتخاب کنید.',
  document_no_camera_video: 'به دوربین دسترسی نداریم. در تنظیمات اجازه دهید یا ویدیویی انتخاب کنید.',
  document_too_dark: 'این عکس تاریک است و خوانده نمی‌شود. در نور بهتر دوباره بگیرید.',
  document_too_blurred: 'این عکس تار است. گوشی را ثابت نگه دارید و دوباره بگیرید.',
  document_too_small: 'این عکس کوچک است و خوانده نمی‌شود. نزدیک‌تر شوید یا عکس اصلی را انتخاب کنید.',
  document_send_anyway: 'استفاده از همین',
  document_send_again: 'ارسال دوباره',
  document_sending: 'در حال ارسال',
  document_uploaded: 'بارگذاری شد',

  // After the documents were handed in
  documents_checking: 'مدارک شما را بررسی می‌کنیم',
  documents_checking_leave: 'می‌توانید از این صفحه بروید. بررسی ادامه دارد و خبرتان می‌کنیم.',
  documents_checking_go_on: 'همین که پذیرفته شوند، می‌توانید همین‌جا ادامه دهید.',
  documents_checking_next: 'وقتی همه پذیرفته شود، می‌توانید با دیگران معامله کنید.',
  documents_checking_one_more: 'برای معامله با دیگران باید مدارک دیگری هم بفرستید.',
  documents_phone_missing: 'شمارهٔ تلفن خود را هم تأیید کنید: برای معامله با دیگران لازم است.',
  documents_accepted: 'مدارک شما پذیرفته شد',
  documents_accepted_next: 'حالا می‌توانید با دیگران معامله کنید.',
  documents_accepted_one_more: 'یک بررسی دیگر، و می‌توانید با دیگران معامله کنید.',
  documents_refused: 'بعضی از مدارک را باید دوباره بفرستید',
  documents_refused_next: 'فقط آنچه اینجا آمده دوباره لازم است. بقیه پذیرفته می‌ماند.',
  documents_send_again: 'ارسال دوباره',
  documents_see_levels: 'دیدن سطح‌های شما',

  // A check of the face
  liveness_reason:
    'با یک نگاه به دوربین می‌بینیم که واقعاً خودتان هستید. حدود 20 ثانیه طول می‌کشد و فقط کسانی که مدارکتان را بررسی می‌کنند آن را می‌بینند.',
  liveness_start: 'شروع بررسی چهره',
  liveness_done_here: 'کار روی این دستگاه تمام شد',
  liveness_go_back: 'به دستگاهی که از آن شروع کردید برگردید. می‌توانید همان‌جا ادامه دهید.',
  id_show_to_camera: 'مدرک شناسایی را جلوی دوربین بگیرید',
  id_waiting: 'مدرک شناسایی شما را بررسی می‌کنیم.',
  liveness_verification_waiting_message: 'ویدیوی شما را بررسی می‌کنیم.',
  liveness_verification_error_message:
    'بررسی انجام نشد. دوباره تلاش کنید یا این شمارهٔ پیگیری را برای تیم پشتیبانی بفرستید:',
  liveness_verification_not_supported_media:
    'اینجا به دوربین دسترسی نداریم. در مرورگر دیگری یا روی گوشی دوربین‌دار ادامه دهید.',
  scan_qr_code_or_copy_link_on_another_device: 'کد را با گوشی اسکن کنید یا این لینک را آنجا باز کنید',
  ekyc_too_many_failed_message: 'پس از چند بار تلاش انجام نشد. می‌توانید به روش دیگری احراز هویت کنید.',
  verify_level_2_documents_guide_1: 'مدرک شناسایی همراهتان باشد: خودش، نه کپی آن.',
  verify_level_2_documents_guide_2: 'جای روشنی بدون بازتاب نور پیدا کنید.',
  verify_level_2_documents_guide_3: 'کلاه، ماسک و عینک آفتابی را بردارید.',
  verify_level_2_documents_guide_4: 'حدود 3 دقیقه وقت بگذارید. در این مدت صفحه را نبندید.',
  verify_level_2_click_verification_button: 'دکمه را بزنید تا از مدرک شناسایی و چهره‌تان عکس بگیرید.',
  sumsub_access_token_is_expired: 'مهلت تمام شد. بررسی را از نو شروع کنید.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `می‌پذیرم که ${provider}، شرکتی که مدارک را برای ما بررسی می‌کند، عکس مدرک شناسایی و چهره‌ام را دریافت کند.`,
  ekyc_provider_agreement_missed: 'برای ادامه، این کادر را علامت بزنید.',
  // Tells the person what the company receives, in the second person. ekyc_provider_agreement
  // makes the same statement in the first person, as words to accept with a tick box. Both name
  // the same two things, the photo of the document and the face, so a change in what is passed on
  // must be made in both, or the notice and the consent would disagree.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}، شرکتی که مدارک را برای ما بررسی می‌کند، عکس مدرک شناسایی و چهره‌تان را دریافت می‌کند.`,
  ekyc_take_photos: 'عکس بگیرید',
  ekyc_check_failed: 'بررسی انجام نشد. یک بار دیگر امتحان کنید، اگر شد در جای روشن.',

  // The app's own camera
  ekyc_face_verification: 'چهرهٔ شما',
  ekyc_result: 'نتیجه',
  ekyc_step_not_support_on_current_version: 'برای این مرحله برنامه را به‌روز کنید',
  ekyc_capture_side_description: 'این طرف را در کادر جا دهید:',
  ekyc_frontside_of_identity: 'روی مدرک شناسایی',
  ekyc_backside_of_identity: 'پشت مدرک شناسایی',
  ekyc_get_app: 'دریافت برنامه',
  ekyc_only_reviewers: 'فقط کسانی که مدارکتان را بررسی می‌کنند این را می‌بینند.',
  ekyc_choose_document: 'کدام مدرک شناسایی همراهتان است؟',
  ekyc_choose_document_help: 'از خود مدرک استفاده کنید: کپی یا اسکرین‌شات رد می‌شود.',
  ekyc_photo_page: 'صفحه‌ای که عکستان در آن است',
  ekyc_capture_help: 'آن را در نور خوب روی سطحی تیره بگذارید و انگشتتان را از نوشته دور نگه دارید.',
  ekyc_check_photo: 'هر چهار گوشه در عکس هست و همهٔ نوشته‌ها خوانده می‌شود؟',
  ekyc_retake: 'دوباره بگیرید',
  ekyc_use_photo: 'همین عکس',
  ekyc_change: 'تغییر',
  ekyc_typed_help: 'این را با مدرک شناسایی شما مقایسه می‌کنیم. یک دقیقه طول می‌کشد.',
  ekyc_document_ready: 'مدرک شناسایی شما آماده است',
  ekyc_hand_in: 'ارسال برای بررسی',
  ekyc_no_camera: 'به دوربین دسترسی نداریم',
  ekyc_no_camera_help:
    'به Vantorix اجازهٔ استفاده از دوربین بدهید و برنامه‌های دیگری را که از آن استفاده می‌کنند ببندید. بعد دوباره تلاش کنید. بدون دوربین هم می‌توانید احراز هویت کنید.',
  ekyc_open_settings: 'باز کردن تنظیمات',
  ekyc_face_why: 'نشان می‌دهد که مدرک شناسایی مال شماست. حدود 5 ثانیه طول می‌کشد و لازم نیست دکمه‌ای بزنید.',
  ekyc_face_by_hand:
    'این دستگاه نمی‌تواند خودش چهره‌تان را پیدا کند. ببینید که چهره دایره را پر کرده باشد، بعد شروع کنید: در سه ثانیه سه عکس می‌گیریم.',
  ekyc_face_start: 'شروع عکس گرفتن',
  // Takes a real number, typed in place instead of through Values. Persian keeps the noun singular
  // after a numeral, so one form serves 1 and 5 alike and no plural rule is needed. Fractions are
  // not rounded: 2.4 prints as "2.4 ثانیه", so a countdown should pass whole seconds.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} ثانیه`,
  ekyc_face_missing: 'به دایره نگاه کنید',
  ekyc_face_not_alone: 'فقط خودتان در تصویر باشید',
  ekyc_face_cut_off: 'کمی عقب بروید',
  ekyc_face_found: 'ثابت بمانید',
  ekyc_face_recording: 'همچنان به اینجا نگاه کنید',
  ekyc_face_outside: 'چهره‌تان را داخل دایره بیاورید',
  ekyc_face_ready: 'عکس‌های شما آماده است',
  ekyc_face_too_dark: 'تاریک است و چهره‌تان خوب دیده نمی‌شود. چراغی روشن کنید یا رو به پنجره بایستید.',
  ekyc_face_not_sent: 'عکس‌هایتان ارسال نشد',
  mde_cannot_process_file: 'این عکس ذخیره نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
  wrong_orientation: 'گوشی را عمودی نگه دارید.',
  vantorix_ekyc_not_supported:
    'احراز هویت با دوربین برنامهٔ گوشی ما انجام می‌شود. برای ادامه، Vantorix را روی گوشی باز کنید.',
  vantorix_ekyc_only_support_newest_version: 'برای احراز هویت برنامه را به‌روز کنید.',
  update: 'به‌روزرسانی برنامه',
  upgrade_mobile_app_message: 'این از تازه‌ترین نسخهٔ برنامه به بعد کار می‌کند. به‌روزرسانی یک دقیقه طول می‌کشد.',

  // How far one is
  more_details: 'جزئیات',
  learn_more: 'بیشتر بدانید',
  kyc_verified_level_at: 'تا الان رسیده‌اید به:',
  kyc_market_quota_title: 'ثبت آگهی',
  kyc_market_quota_desc1: 'مبلغ‌های بیشتر:',
  and: 'و',
  kyc_market_quota_desc2: '(سطح‌های دیگر: مبلغ‌های کمتر یا هیچ)',
  kyc_levels_open: 'چه می‌توانید بکنید',
  kyc_level_0_opens: 'دریافت رمزارز',
  kyc_level_1_opens: 'واریز و برداشت',
  kyc_level_1b_opens: 'همان‌ها. یک بررسی دیگر، و می‌توانید با دیگران معامله کنید',
  kyc_level_2_opens: 'معامله با دیگران',
  kyc_buying_limits: 'خرید رمزارز از دیگران',
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `روزی تا ${amount}`,
  // Marks a lower bound that includes the level itself: 2 gives "سطح 2 و بالاتر", meaning level 2
  // and above. Pass the lowest level that qualifies, not the one below it.
  kyc_levels_from: ({ level }: Values<'level'>) => `سطح ${level} و بالاتر`,
  kyc_no_limit: 'بدون سقف روزانه',
  // States the level the person holds now, whereas kyc_level and kyc_gives_level speak of one
  // still to be reached. Mixing them up would promise or deny a level wrongly.
  kyc_at_level: ({ level }: Values<'level'>) => `در سطح ${level} هستید`,
  // The finished count comes first and the total second: done 2 and all 5 give "2 از 5 انجام شد".
  // Nothing compares the two, so the caller must count both over the same set of items. With
  // nothing finished it reads 0 of the total.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${done} از ${all} انجام شد`,
  kyc_item_phone: 'شمارهٔ تلفن',
  kyc_item_documents: 'مدرک شناسایی شما',
  kyc_item_full_documents: 'مدرک شناسایی روی نوشتهٔ دست‌نویس',
  kyc_item_bank: 'حساب بانکی',
  kyc_item_long_time_trader: 'کاربر باسابقه',
  kyc_item_peers: 'مورد اعتماد دیگران',
  kyc_next_phone: 'بعدی شمارهٔ تلفن شماست. برای واریز و برداشت پول لازم است.',
  kyc_next_phone_coins: 'بعدی شمارهٔ تلفن شماست. برای برداشت رمزارز و معامله با دیگران لازم است.',
  kyc_next_basic_documents: 'بعدی مدرک شناسایی شماست، در دو مرحله. هر دو برای معامله با دیگران لازم است.',
  kyc_next_documents: 'بعدی مدرک شناسایی شماست. برای معامله با دیگران لازم است.',
  kyc_next_full_documents: 'بعدی یک بررسی دیگر از مدرک شناسایی شماست. برای معامله با دیگران لازم است.',
  kyc_next_bank: 'بعدی حساب بانکی شماست. آن وقت کاربران دیگر می‌بینند که بررسی شده است.',
  kyc_refused: 'مدارک شما پذیرفته نشد. ببینید چه چیزی را باید تغییر دهید، بعد دوباره بفرستید.',
  kyc_refused_bank: 'حساب بانکی شما تأیید نشد. دلیلش را ببینید، بعد دوباره تلاش کنید.',
  kyc_in_review: 'آنچه فرستادید را بررسی می‌کنیم. می‌توانید از این صفحه بروید: نتیجه را همین‌جا می‌بینید.',
  kyc_done_for_now: 'فعلاً همین. اگر سطح دیگری باشد، با معامله کردن به دست می‌آید.',
  kyc_verify_bank: 'تأیید حساب بانکی',
  kyc_time_phone: 'حدود یک دقیقه. کدی برایتان پیامک می‌کنیم.',
  kyc_time_documents: 'حدود 3 دقیقه. کارت شناسایی یا گذرنامه را آماده کنید.',
  kyc_time_documents_india: 'حدود 4 دقیقه. کارت PAN و کارت شناسایی یا گذرنامه را آماده کنید.',
  kyc_time_full_documents: 'حدود 3 دقیقه. مدرک شناسایی، خودکار و کاغذ را آماده کنید.',
  kyc_time_bank: 'حدود یک دقیقه. شمارهٔ حساب را آماده کنید.',
  kyc_time_bank_proof: 'حدود 3 دقیقه. شمارهٔ حساب را آماده کنید، با مدرکی که نشان دهد حساب مال شماست.',
  kyc_privacy: 'فقط کسانی که مدارکتان را بررسی می‌کنند آن‌ها را می‌بینند.',
  kyc_questions: 'پرسش‌های احراز هویت',
  kyc_rating_open: 'بگویید چطور بود',
  kyc_rating_title: 'احراز هویت چطور بود؟',
  // The scale of 5 is written into the text, so a score of 4 gives "4 از 5 ستاره". If the number
  // of stars changes, this string has to change too, as the caller passes nothing but the score.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} از 5 ستاره`,
  kyc_rating_comment: 'چه چیزی را بهتر کنیم؟ (اختیاری)',
  kyc_rating_send: 'ارسال',
  kyc_rating_thanks: 'متشکریم. با آن این کار را آسان‌تر می‌کنیم.',
  kyc_rating_not_sent: 'ارسال نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'مدارک شما فعلاً پذیرفته شده است. هنوز آن‌ها را بررسی می‌کنیم.',
  bank_not_verifiable_explanation_2: 'وقتی تمام شد، می‌توانید حساب بانکی خود را اینجا تأیید کنید.',
  bank_proof: 'مدرکی که نشان دهد حساب مال شماست',
  bank_verification_mismatched_warn:
    'نام این حساب با نام مدرک شناسایی شما یکی نیست. از حسابی به نام خودتان استفاده کنید.',
  bank_verification_mismatched_warns: 'نام‌ها هنوز یکی نیست. یک بار دیگر می‌توانید تلاش کنید.',
  bank_verification_over_mismatched: 'نام‌ها یکی نبود. برای تأیید حساب بانکی با تیم پشتیبانی تماس بگیرید.',
  bank_verification_intro: 'باید حسابی به نام خودتان باشد. فقط نام را بررسی می‌کنیم: چیزی از آن برداشته نمی‌شود.',
  // Shows the name from the identity document, so that it can be compared with the name on the
  // bank account. bank_name_differs is the warning for when they do not match, and it says that
  // repeated mistakes leave the verification to support. Pass the name as the document has it,
  // since a tidied form could hide the difference.
  bank_name_on_id: ({ name }: Values<'name'>) => `در مدرک شناسایی: ${name}`,
  bank_name_differs:
    'این نام مدرک شناسایی شما نیست. پس از چند بار اشتباه، فقط تیم پشتیبانی می‌تواند حسابتان را تأیید کند.',
  bank_proof_remove: 'حذف این فایل',
  bank_documents_first:
    'نام صاحب حساب باید با مدرک شناسایی شما یکی باشد. وقتی مدرک شناسایی تأیید شد، می‌توانید حساب را اینجا اضافه کنید.',
  bank_verifying: 'حساب شما را بررسی می‌کنیم',
  bank_verifying_next: 'می‌توانید از این صفحه خارج شوید، بررسی ادامه دارد.',
  bank_verified: 'حساب بانکی شما تأیید شد',
  bank_verified_next: 'حالا کاربران دیگر می‌بینند که حساب بانکی‌ای به نام خودتان دارید.',
  bank_refused: 'حساب بانکی شما تأیید نشد',

  // Sharing the result with another wallet
  share_kyc_title: 'در میان گذاشتن نتیجه',
  share_kyc_result: 'می‌پذیرم، بفرستید',
  share_kyc_result_term_1:
    'برنامهٔ کیف پولتان می‌پرسد که هویتتان تأیید شده است یا نه. فقط بله یا نه می‌گوییم، هرگز مدارکتان را نمی‌دهیم.',
  share_phone_status_term:
    'برنامهٔ کیف پولتان می‌پرسد که شمارهٔ تلفنتان تأیید شده است یا نه. فقط بله یا نه می‌گوییم، هرگز شماره را نمی‌دهیم.',
  share_kyc_wallet: 'پاسخ به این کیف پول می‌رود:',
  share_kyc_later: 'الان نه',
  share_kyc_done: 'انجام شد. همین که پاسخ را داشته باشیم، به برنامهٔ کیف پولتان می‌رسد.',
  share_kyc_result_error: 'نتیجه فرستاده نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
};
