/*
 * Provides the Russian wording for confirming a phone number, an identity document, a face and a
 * bank account, and for the account levels these checks lead to. Fixed instructions are strings,
 * whereas functions insert codes, numbers, dates and names that the caller supplies; the ones that
 * highlight a value return markup and the others return a finished string. No entry decides which
 * check comes next or whether one has passed, so the caller has to choose the text that fits the
 * user's state. Some entries are parts of one message, such as a sentence ending in a colon with a
 * time to follow, and they make sense only when put together in that order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Checked against the English table through its type, so the two need the same keys and value
 * names. Names of values follow no single style: the code to be spoken or written is
 * random_instruction in some entries and randomInstruction in others, and a caller has to use the
 * spelling of the entry it calls. Two entries go beyond named values, one taking a click handler
 * and one a plain number.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Фото должно соответствовать этим условиям:</P>
      <Ul>
        <Li>Оно не обработано.</Li>
        <Li>Оно чёткое, не размытое.</Li>
        <Li>Видны все четыре угла самого документа, а не копии.</Li>
        <Li>Хорошо видна рука, которая держит лист.</Li>
        <Li>Слова на листе написаны от руки.</Li>
      </Ul>
      <P>Если хоть одно условие не выполнено, мы не сможем принять фото.</P>
    </>
  ),
  // The document name comes after a colon, so it can be passed in its dictionary form without a
  // Russian case ending: «паспорт» gives «Перед загрузкой: паспорт».
  note_before_upload: ({ docType }: Values<'docType'>) => `Перед загрузкой: ${docType}`,
  // Asks for two photos, front and back, of one document out of the four listed. The explicit
  // space after the first comma is needed because the next bold name starts on a new line, and JSX
  // would otherwise join them; the last two names need none, since their spaces fall inside a
  // line.
  verify_front_voter_id_instruction: () => (
    <VText>
      Сделайте по одному фото лицевой и обратной стороны вашего документа: <VText bold>карты избирателя</VText>,{' '}
      <VText bold>карты Aadhaar</VText>, <VText bold>паспорта</VText> или <VText bold>водительских прав</VText>.
    </VText>
  ),
  // The words to be said stand between «», with the opening mark in the first part of the text and
  // the closing one after the coloured code. Both marks must survive an edit, since they show the
  // user where the spoken part begins and ends. The spoken sentence repeats the one in
  // man_hold_id_video_instruction, so a change in one belongs in the other too. The site name is
  // read through siteName() whenever the entry is rendered.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Держите удостоверение личности или паспорт рядом с лицом, запишите видео и скажите: «Сегодня {current_date}. Я
      хочу купить криптовалюту на {siteName()} с адресом почты {your_email}. Мой код:{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ».
    </VText>
  ),
  // Contains only what the user says, without quotation marks or the instruction to record a
  // video. It can therefore stand alone as a text to read aloud, where the entry before it gives
  // the whole task. The code is bold and coloured because it is the part that changes from one
  // user to another.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Сегодня {current_date}. Я хочу купить криптовалюту на {siteName()} с адресом почты {your_email}. Мой код:{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Shows exactly what to write on the paper, in the order email, date, code, with single spaces
  // between them. Anything added inside the quotation marks would be copied by hand as well. This
  // one is a template string, so the values have to be plain text; an element would show up as
  // "[object Object]".
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Положите документ на лист бумаги, на котором вы написали «${your_email} ${current_date} ${random_instruction}».`,
  // Speaks of documents in general, so it fits when the code belongs to several uploads. The full
  // stop stands on its own line but still follows the code directly, because JSX removes the line
  // break and indentation before it.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Ваш код для проверки этих документов:{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // Tells the user to say the code aloud, so it fits a video and not a sheet of paper. The code is
  // styled the same way as in the other instructions, which helps people recognise it from one
  // step to the next.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Произнесите в видео код{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // Ends with a colon and no time, so the remaining time has to be shown right after it, with its
  // own gap. The last part is written as a string expression because its leading space would be
  // lost if it were ordinary JSX text at the start of a line. The outer bold covers «Ваш код» and
  // the code, but not the words about the time.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Ваш код{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Осталось времени:'}
    </VText>
  ),
  // The abbreviation «мин» stays the same after any number, so 1, 3 and 5 all read correctly where
  // the full word would need three forms. The inner text repeats type="l2" so that the bold part
  // asks for the same style as the sentence around it. «Обычно» and «примерно» make this an
  // estimate, not a deadline.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Обычно мы проверяем документы примерно за{' '}
      <VText bold type="l2">
        {minutes} мин
      </VText>
    </VText>
  ),
  // Besides the quota it takes a handler, which is why the type is extended beyond Nodes. The link
  // has no target of its own and relies on that handler entirely, so the caller decides how the
  // limits are shown. The quota needs its currency, as the sentence only says that it is a daily
  // limit.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Теперь вы можете покупать и продавать криптовалюту с дневным лимитом {quota}.{' '}
      <ExternalLink onClick={onClick}>(Смотреть лимиты)</ExternalLink>
    </VText>
  ),
  // Here the user sends the message, and the two numbers must not be exchanged: userPhoneNumber is
  // the one to send from, messengerPhoneNumber the one to send to. The message is in bold because
  // it has to be copied into the messenger. The app's name comes last and follows «в», so a name
  // that doesn't change its ending reads best.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Чтобы подтвердить номер, отправьте сообщение <VText bold>{message}</VText> с номера{' '}
      <VText bold>{userPhoneNumber}</VText> на <VText bold>{messengerPhoneNumber}</VText> в {messengerApp}.
    </VText>
  ),
  // The amount must include its coin. The sender follows «от», which asks for the genitive, but
  // the text inserts the name as it is, so a user name fits better than a Russian first name. "5
  // USDT" and "user1" give «чтобы получить 5 USDT от user1».
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Подтвердите ${phone_number}, чтобы получить ${coin_amount} от ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'Кода всё нет? Нажмите «Обратиться в поддержку».',
  // The two size limits are separate because images and videos are allowed different sizes, and
  // both are bare numbers since «МБ» is written here: 10 and 50 give «до 10 МБ, видео – до 50 МБ».
  // The extensions arrive as one finished list, already separated by commas. The list offers a
  // choice, so one of the two proofs is enough, and the opening line has to keep saying so.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Загрузите один из этих документов:
      <Ul>
        <Li>Письмо из банка, подтверждающее ваш счёт, или другое подтверждение счёта</Li>
        <Li>Запись экрана с вашим профилем в банковском приложении, где видны имя, номер документа и номер телефона</Li>
      </Ul>
      Форматы файлов: {extensions}. Изображения – до {uploadImageSizeLimitInMB} МБ, видео – до{' '}
      {uploadVideoSizeLimitInMB} МБ.
    </VText>
  ),
  // Unlike bank_proof_description, this text adds no unit, so the size comes as "10 МБ". The limit
  // applies to each file, not to the upload as a whole.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `До ${max_size} на файл`,
  // Phrased as an action the user can take, with the level as its goal. The level follows
  // «уровня», so a bare number such as 2 fits without an ending.
  kyc_level: ({ level }: Values<'level'>) => `Подтвердить данные для уровня ${level}`,
  ekyc_identity_verification: 'Подтвердите личность',
  // Names the level gained by finishing a check, so the value is the level afterwards and not the
  // present one.
  kyc_gives_level: ({ level }: Values<'level'>) => `Даёт вам уровень ${level}`,
  // The neutral name of a level, for places that neither promise it nor ask for anything. The
  // wording matches the other level texts, so a user meets the same «Уровень 2» throughout.
  level_name: ({ level }: Values<'level'>) => `Уровень ${level}`,
  verify_now_button: 'Подтвердить сейчас',

  // Your phone number
  addPhone: 'Добавить номер телефона',
  needAddPhone: 'В вашем аккаунте ещё нет номера телефона.',
  phone_verification_transaction_purpose: 'Мы пришлём вам код по СМС. Другие увидят только, что ваш номер подтверждён.',
  sure_phone_resend: 'Отправить другой код',
  verify_phone: 'Подтвердить номер телефона',
  verify_phone_now: 'Подтвердить номер телефона',
  verify_now_to_proceed_with_transaction: 'Это займёт минуту. Номер нужен для выводов и сделок.',
  phone_field: 'Номер телефона',
  phone_number_missing: 'Введите номер телефона.',
  phone_code_request: 'Прислать код по СМС',
  // For a code sent by text message. The number should be the one the code was really sent to,
  // since this line lets the user notice a mistyped digit before waiting in vain.
  phone_code_texted: ({ number }: Values<'number'>) => `Мы отправили код по СМС на ${number}.`,
  // For a code given in a phone call. It uses the present tense because the call is still coming,
  // while the text message version reports something already done. Choosing the wrong one would
  // have the user watching for a message that never arrives.
  phone_code_called: ({ number }: Values<'number'>) => `Мы звоним на ${number}, чтобы сообщить код.`,
  phone_code_incomplete: 'Введите все 6 цифр кода.',
  phone_code_check: 'Подтвердить номер',
  phone_use_other_number: 'Указать другой номер',
  phone_support_request: 'Обратиться в поддержку',
  phone_support_requested: 'Мы сообщили службе поддержки. Вам напишут на почту.',
  phoneRequestRemoval: 'Удалить номер телефона',
  // Asks for a code that is already on its way and doesn't mention a text message, so it holds on
  // to the number while leaving the channel open. The length of the code is stated in
  // phone_code_incomplete, which speaks of 6 digits; a different length would have to be changed
  // there.
  phone_code_awaited: ({ number }: Values<'number'>) => `Введите код, который мы отправили на ${number}.`,
  phone_remove: 'Удалить',
  phone_remove_consequence:
    'Вы не сможете заключать сделки и выводить деньги, пока не подтвердите другой номер. После этого пройдёт ещё 24 часа, прежде чем можно будет выводить или отправлять деньги и криптовалюту.',
  phone_remove_needs_authenticator:
    'Чтобы удалить номер, нужен код из приложения-аутентификатора. Сначала включите его в настройках.',
  phone_authenticator_settings: 'Включить приложение-аутентификатор',
  phone_authenticator_code: 'Код из приложения-аутентификатора',
  phone_wrong_authenticator_code: 'Код неверный. Введите самый новый из приложения-аутентификатора.',
  phone_removed: 'Номер телефона удалён.',

  // What stands at the top of pages
  access_limited: 'Некоторые функции вашего аккаунта выключены.',
  you_need: 'Чтобы снова пользоваться всем:',
  verify_now: 'Подтвердите личность',
  account_coin_transfer_temporarily_disabled:
    'Чтобы защитить вас, мы временно остановили вывод и отправку денег и криптовалюты. Если покупатель вам заплатил, вы по-прежнему можете передать ему криптовалюту. Выводить и отправлять снова можно будет с:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `Операция ждёт одобрения: ${service}. Время одобрения:`,
  // The device comes after a colon and keeps its dictionary form. When no name is known,
  // new_device_unknown is worded to fill this place: it starts with a small letter because it
  // continues the sentence, giving «на новом устройстве: неизвестное устройство.».
  new_device_signed_in: ({ device }: Values<'device'>) => `Ваш аккаунт открыли на новом устройстве: ${device}.`,
  new_device_unknown: 'неизвестное устройство',
  new_device_check: 'Это были не вы? Проверьте свои устройства',
  verify_phone_alert_message_0: 'Подтвердите номер телефона, чтобы заключать сделки и отправлять криптовалюту.',
  verify_phone_alert_message_1:
    'Чтобы заключать сделки и отправлять криптовалюту, нужен подтверждённый номер телефона. Достаточно одного СМС.',
  verify_phone_alert_message_2: 'Защитите аккаунт: подтвердите номер телефона.',
  verify_phone_alert_message_3: 'Вы не сможете заключать сделки с другими, пока номер телефона не подтверждён.',
  verify_document_alert_message_0: 'Подтвердите личность, чтобы заключать сделки с другими людьми.',
  verify_document_alert_message_1:
    'Чтобы заключать сделки с другими людьми, подтвердите личность. Нужны документ и несколько минут.',
  verify_document_alert_message_2: 'Люди доверяют тем, чью личность мы проверили. Подтвердите свою.',
  verify_document_alert_message_3: 'Документ под рукой? Подтвердите личность сейчас.',
  verify_document_now: 'Подтвердить личность',

  // Documents
  verify_document: 'Подтвердить документ',
  verify_document_description:
    'Приготовьте удостоверение личности, паспорт или водительские права. Это займёт около 3 минут, и увидят их только те, кто проверяет документы.',
  verify_face_description: 'Теперь покажите лицо. Это займёт меньше минуты.',
  document_rejected: 'Мы не смогли принять ваши документы',
  kyc_rejected_description:
    'Мы не можем принять от вас новые документы. Если вы считаете это ошибкой, служба поддержки ещё раз разберётся вместе с вами.',
  rejected: 'Отклонено',
  rejected_reason: 'Причина',
  portrait_photo: 'Фото вашего лица',
  // The step titles take their number from the caller, because the steps differ between users and
  // a fixed number would be wrong for some. If no PAN card is needed, for example, the kind of
  // document can be step 2 instead of step 3. The order of the keys here says nothing about the
  // order on the page.
  select_country_step: ({ number }: Values<'number'>) => `Шаг ${number}: Страна документа`,
  // Concerns the Indian PAN card, which document_pan_why explains. Where this step is left out,
  // the numbers after it have to move up by one, and that is up to the caller.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Шаг ${number}: Ваша карта PAN`,
  // Comes before the photo step in meaning, because the kind of document decides what has to be
  // photographed.
  select_id_type_step: ({ number }: Values<'number'>) => `Шаг ${number}: Вид документа`,
  // Names the document only in general terms, so the same title serves a passport, an identity
  // card or a driving licence.
  upload_id_image_step: ({ number }: Values<'number'>) => `Шаг ${number}: Фото документа`,
  // Covers the details the user types in. They have to match the document word for word, as
  // document_about_you_why asks, so this step makes most sense with the document still at hand.
  enter_personal_info_step: ({ number }: Values<'number'>) => `Шаг ${number}: О вас`,
  // Deliberately close to upload_face_image_step in wording, but the two are separate: that one
  // asks for a photo of the face, this one for a live look into the camera.
  liveness_detection_step: ({ number }: Values<'number'>) => `Шаг ${number}: Ваше лицо`,
  // An extra step for documents that don't show a date of birth, as document_dob_why says. Since
  // it applies only to some users, the total number of steps can't be assumed.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Шаг ${number}: Дата вашего рождения`,
  select_country_document: 'Какая страна выдала ваш документ?',
  select_document_type: 'Документ, который у вас с собой',
  choose_upload_id_method: 'Как вы хотите добавить документ?',
  upload_image_from_device: 'Отправить фото',
  id_photo: 'фото вашего документа',
  face_photo: 'фото вашего лица',
  id_acceptable_criteria_1: 'На фото видны все четыре угла.',
  id_acceptable_criteria_2: 'Можно прочитать каждое слово.',
  id_unacceptable_criteria_1: 'Никаких копий, сканов и снимков экрана.',
  id_unacceptable_criteria_2: 'Никаких пальцев и бликов на тексте.',
  id_unacceptable_criteria_3: 'Никаких просроченных документов.',
  face_acceptable_criteria_1: 'Лицо видно целиком, при хорошем свете.',
  face_unacceptable_criteria_1: 'Никаких шапок, масок и тёмных очков.',
  face_unacceptable_criteria_2: 'Никаких фильтров и обработанных фото.',
  face_unacceptable_criteria_3: 'Никаких фото с фотографии или документа.',
  good_picture: 'Хорошо',
  id_blurred: 'Размыто',
  id_covered: 'Закрыто',
  id_glare: 'Блики',
  face_wearing_accessories: 'Лицо закрыто',
  face_blurred: 'Размыто',
  face_id_captured: 'Фото документа',
  verify_id_header: 'Ваш документ',
  verify_face_header: 'Фото вашего лица',
  verify_pan_card_header: 'Карта PAN',
  verify_liveness_detection_face_header: 'Проверка лица',
  verify_dob_proof_header: 'Подтверждение даты рождения',
  verify_id_over_paper_header: 'Ваш документ на листе с надписью от руки',
  verify_front_voter_id_header: 'Лицевая сторона документа',
  verify_back_voter_id_header: 'Обратная сторона документа',
  verify_man_hold_id_video_header: 'Видео с вами и вашим документом',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Подтвердить другим способом',
  feedback_placeholder: 'Что пошло не так? (необязательно)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Шаг ${number}: Фото вашего лица`,
  document_country_why: 'В каждой стране свои документы, и мы проверяем ваш по её правилам.',
  document_kind_why: 'Выберите действующий документ, который у вас с собой.',
  document_pan_why: 'Для сделок с криптовалютой в Индии нужна карта PAN. Достаточно одного фото: это займёт минуту.',
  document_id_why:
    'Так мы видим, что это действительно вы, а документ видят только те, кто его проверяет. Достаточно одного фото: это займёт минуту.',
  document_face_why:
    'Мы сравниваем его с фото в документе, чтобы им не мог воспользоваться никто другой. Это займёт несколько секунд.',
  document_about_you_why: 'Напишите всё точно так, как в документе. Это займёт минуту.',
  document_dob_why:
    'В вашем документе нет даты рождения. Добавьте документ, где она есть, например паспорт или свидетельство о рождении.',
  document_last_name: 'Фамилия',
  document_first_name: 'Имя и средние имена',
  document_date_of_birth: 'Дата рождения',
  nin_slip: 'Справка NIN',
  documents_hand_in: 'Отправить на проверку',
  document_received: 'Ваш документ получен.',
  documents_not_loaded: 'Не удалось загрузить ваши документы. Проверьте соединение и попробуйте ещё раз.',
  documents_to_next_level: 'Перейти к следующему уровню',

  // Documents for level 2
  verify_voter_id_header: 'Обе стороны документа',
  documents_asked_first: 'Одна проверка личности, и можно продолжать.',
  documents_once_more: 'Ваш документ принят. Ещё одна проверка, и можно продолжать.',
  document_paper_why:
    'Так видно, что документ настоящий и сегодня у вас в руках, а увидят его только те, кто проверяет. Понадобится около 2 минут.',
  document_paper_how:
    'Напишите эти слова от руки на листе бумаги. Положите на него документ и сфотографируйте их вместе.',
  document_voter_id_why:
    'Достаточно по одному фото каждой стороны: это займёт минуту. Увидят их только те, кто проверяет.',
  document_video_why:
    'Так видно, что вашим документом не пользуется никто другой, а увидят видео только те, кто проверяет. Достаточно нескольких секунд.',
  document_new_code: 'Получить новый код',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Сделать фото',
  document_retake_image: 'Сделать другое фото',
  document_choose_image: 'Выбрать фото',
  document_choose_other_image: 'Выбрать другое фото',
  document_take_video: 'Записать видео',
  document_retake_video: 'Записать другое видео',
  document_choose_video: 'Выбрать видео',
  document_choose_other_video: 'Выбрать другое видео',
  document_your_photo: 'Ваше фото',
  document_your_video: 'Ваше видео',
  document_no_camera: 'Не удалось включить камеру. Разрешите доступ к ней в настройках или выберите фото.',
  document_no_camera_video: 'Не удалось включить камеру. Разрешите доступ к ней в настройках или выберите видео.',
  document_too_dark: 'Фото, похоже, слишком тёмное, текст не прочитать. Сделайте его ещё раз при хорошем свете.',
  document_too_blurred: 'Фото, похоже, размытое. Держите телефон неподвижно и сделайте его ещё раз.',
  document_too_small: 'Фото, похоже, слишком мелкое, текст не прочитать. Подойдите ближе или выберите исходное фото.',
  document_send_anyway: 'Всё равно отправить',
  document_send_again: 'Отправить снова',
  document_sending: 'Отправляется',
  document_uploaded: 'Загружено',

  // After the documents were handed in
  documents_checking: 'Мы проверяем ваши документы',
  documents_checking_leave: 'Страницу можно закрыть. Проверка продолжится, и мы сообщим вам.',
  documents_checking_go_on: 'Как только их примут, вы сможете продолжить прямо здесь.',
  documents_checking_next: 'Когда всё будет принято, вы сможете заключать сделки с другими.',
  documents_checking_one_more: 'Чтобы заключать сделки с другими, нужно будет отправить ещё документы.',
  documents_phone_missing: 'Подтвердите и номер телефона: он нужен для сделок с другими.',
  documents_accepted: 'Ваши документы приняты',
  documents_accepted_next: 'Теперь вы можете заключать сделки с другими.',
  documents_accepted_one_more: 'Ещё одна проверка, и вы сможете заключать сделки с другими.',
  documents_refused: 'Некоторые документы нужно отправить ещё раз',
  documents_refused_next: 'Нужно повторить только то, что указано здесь. Всё остальное остаётся принятым.',
  documents_send_again: 'Отправить снова',
  documents_see_levels: 'Смотреть уровни',

  // A check of the face
  liveness_reason:
    'Взгляд в камеру показывает нам, что это действительно вы. Это займёт около 20 секунд, и увидят запись только те, кто проверяет документы.',
  liveness_start: 'Начать проверку лица',
  liveness_done_here: 'На этом устройстве всё',
  liveness_go_back: 'Вернитесь к устройству, на котором начали. Продолжить можно там.',
  id_show_to_camera: 'Показать документ камере',
  id_waiting: 'Проверяем ваш документ.',
  liveness_verification_waiting_message: 'Проверяем ваше видео.',
  liveness_verification_error_message:
    'Проверка не удалась. Попробуйте ещё раз или отправьте службе поддержки этот номер:',
  liveness_verification_not_supported_media:
    'Здесь нельзя использовать камеру. Продолжите в другом браузере или на телефоне с камерой.',
  scan_qr_code_or_copy_link_on_another_device: 'Отсканируйте код телефоном или откройте на нём эту ссылку',
  ekyc_too_many_failed_message: 'После нескольких попыток не получилось. Можно подтвердить другим способом.',
  verify_level_2_documents_guide_1: 'Держите документ при себе: настоящий, не копию.',
  verify_level_2_documents_guide_2: 'Найдите светлое место без бликов.',
  verify_level_2_documents_guide_3: 'Снимите головной убор, маску и тёмные очки.',
  verify_level_2_documents_guide_4: 'Понадобится около 3 минут. Не закрывайте страницу в это время.',
  verify_level_2_click_verification_button: 'Нажмите кнопку, чтобы сфотографировать документ и лицо.',
  sumsub_access_token_is_expired: 'Время вышло. Начните проверку заново.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Я соглашаюсь, что ${provider}, компания, которая проверяет для нас документы, получит фото моего документа и лица.`,
  ekyc_provider_agreement_missed: 'Поставьте отметку, чтобы продолжить.',
  // States as a fact what ekyc_provider_agreement states as the user's consent. Both name the same
  // recipient and the same data, photos of the document and the face, so if what is handed over
  // changes, the two texts must change together. The company's name opens the sentence, so it
  // needs no Russian case ending.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, компания, которая проверяет для нас документы, получит фото вашего документа и лица.`,
  ekyc_take_photos: 'Сделать фото',
  ekyc_check_failed: 'Проверка не удалась. Попробуйте ещё раз, по возможности в светлом месте.',

  // The app's own camera
  ekyc_face_verification: 'Ваше лицо',
  ekyc_result: 'Результат',
  ekyc_step_not_support_on_current_version: 'Обновите приложение для этого шага',
  ekyc_capture_side_description: 'Поместите эту сторону в рамку:',
  ekyc_frontside_of_identity: 'Лицевая сторона документа',
  ekyc_backside_of_identity: 'Обратная сторона документа',
  ekyc_get_app: 'Скачать приложение',
  ekyc_only_reviewers: 'Это увидят только те, кто проверяет документы.',
  ekyc_choose_document: 'Какой документ у вас с собой?',
  ekyc_choose_document_help: 'Используйте настоящий: копия или снимок экрана будут отклонены.',
  ekyc_photo_page: 'Страница с вашей фотографией',
  ekyc_capture_help: 'Положите его на тёмную поверхность при хорошем свете и не закрывайте текст пальцами.',
  ekyc_check_photo: 'Все четыре угла в кадре и каждое слово читается?',
  ekyc_retake: 'Переснять',
  ekyc_use_photo: 'Взять это фото',
  ekyc_change: 'Изменить',
  ekyc_typed_help: 'Мы сравним это с вашим документом. Это займёт минуту.',
  ekyc_document_ready: 'Ваш документ готов',
  ekyc_hand_in: 'Отправить на проверку',
  ekyc_no_camera: 'Не удалось включить камеру',
  ekyc_no_camera_help:
    'Разрешите Vantorix доступ к камере и закройте другие приложения, которые её используют. Затем попробуйте ещё раз. Подтвердить личность можно и без камеры.',
  ekyc_open_settings: 'Открыть настройки',
  ekyc_face_why: 'Так видно, что документ ваш. Это займёт около 5 секунд, нажимать ничего не нужно.',
  ekyc_face_by_hand:
    'Это устройство не может само найти ваше лицо. Проверьте, что оно заполняет круг, и начните: мы сделаем три фото за три секунды.',
  ekyc_face_start: 'Сфотографировать меня',
  // Typed as a plain number instead of through Values, so a text such as "3 с" is rejected by the
  // type check and the unit can't appear twice. The abbreviation «с» fits every number: 3 gives «3
  // с», with no choice between «секунда», «секунды» and «секунд».
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} с`,
  ekyc_face_missing: 'Смотрите в круг',
  ekyc_face_not_alone: 'В кадре должны быть только вы',
  ekyc_face_cut_off: 'Отодвиньтесь немного назад',
  ekyc_face_found: 'Не двигайтесь',
  ekyc_face_recording: 'Продолжайте смотреть сюда',
  ekyc_face_outside: 'Поместите лицо в круг',
  ekyc_face_ready: 'Ваши фото готовы',
  ekyc_face_too_dark: 'Слишком темно, лицо плохо видно. Включите свет или повернитесь к окну.',
  ekyc_face_not_sent: 'Ваши фото не отправлены',
  mde_cannot_process_file: 'Не удалось сохранить это фото. Проверьте соединение и попробуйте ещё раз.',
  wrong_orientation: 'Держите телефон вертикально.',
  vantorix_ekyc_not_supported:
    'Подтверждение проходит с камерой нашего приложения. Чтобы продолжить, откройте Vantorix на телефоне.',
  vantorix_ekyc_only_support_newest_version: 'Обновите приложение, чтобы подтвердить личность.',
  update: 'Обновить приложение',
  upgrade_mobile_app_message: 'Это работает начиная с последней версии приложения. Обновление займёт минуту.',

  // How far one is
  more_details: 'Подробности',
  learn_more: 'Подробнее',
  kyc_verified_level_at: 'Достигнуто:',
  kyc_market_quota_title: 'Создание объявлений',
  kyc_market_quota_desc1: 'Более крупные суммы:',
  and: 'и',
  kyc_market_quota_desc2: '(на других уровнях суммы меньше или объявления недоступны)',
  kyc_levels_open: 'Что вам доступно',
  kyc_level_0_opens: 'Получать криптовалюту',
  kyc_level_1_opens: 'Вносить и выводить',
  kyc_level_1b_opens: 'То же самое. Ещё одна проверка – и доступны сделки с другими',
  kyc_level_2_opens: 'Заключать сделки с другими',
  kyc_buying_limits: 'Покупка криптовалюты у других людей',
  // The amount needs its currency, while «в день» is added here. Where there is no cap,
  // kyc_no_limit takes the place of this entry; passing zero or an empty text would read as a
  // limit of nothing or as a broken sentence.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `До ${amount} в день`,
  // The level named is included: 2 gives «Уровень 2 и выше», which covers level 2 itself. The
  // value should thus be the lowest level to which something applies.
  kyc_levels_from: ({ level }: Values<'level'>) => `Уровень ${level} и выше`,
  kyc_no_limit: 'Без дневного лимита',
  // Speaks of the level the user holds now, in contrast to kyc_gives_level, which announces one
  // still to be gained. Placing the value after the colon lets it stand without an ending.
  kyc_at_level: ({ level }: Values<'level'>) => `Ваш уровень: ${level}`,
  // The finished count comes first and the total second: done 2 and all 5 give «Готово: 2 из 5».
  // Neither number is checked, so the caller has to count both over the same set of items, or the
  // line could show more done than there are.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `Готово: ${done} из ${all}`,
  kyc_item_phone: 'Номер телефона',
  kyc_item_documents: 'Ваш документ',
  kyc_item_full_documents: 'Ваш документ на листе с надписью от руки',
  kyc_item_bank: 'Банковский счёт',
  kyc_item_long_time_trader: 'Сделки на протяжении долгого времени',
  kyc_item_peers: 'Доверие других',
  kyc_next_phone: 'Дальше – номер телефона. Он нужен, чтобы вносить и выводить деньги.',
  kyc_next_phone_coins: 'Дальше – номер телефона. Он нужен, чтобы выводить криптовалюту и заключать сделки с другими.',
  kyc_next_basic_documents: 'Дальше – документ, в два шага. Оба нужны, чтобы заключать сделки с другими.',
  kyc_next_documents: 'Дальше – документ. Он нужен, чтобы заключать сделки с другими.',
  kyc_next_full_documents: 'Дальше – ещё одна проверка документа. Она нужна, чтобы заключать сделки с другими.',
  kyc_next_bank: 'Дальше – банковский счёт. Другие увидят, что он проверен.',
  kyc_refused: 'Мы не смогли принять ваши документы. Посмотрите, что изменить, и отправьте их снова.',
  kyc_refused_bank: 'Не удалось подтвердить ваш банковский счёт. Посмотрите причину и попробуйте ещё раз.',
  kyc_in_review: 'Мы проверяем то, что вы отправили. Страницу можно закрыть: результат появится здесь.',
  kyc_done_for_now: 'Пока это всё. Если есть следующие уровни, они откроются по мере ваших сделок.',
  kyc_verify_bank: 'Подтвердить банковский счёт',
  kyc_time_phone: 'Около минуты. Мы пришлём код по СМС.',
  kyc_time_documents: 'Около 3 минут. Приготовьте удостоверение личности или паспорт.',
  kyc_time_documents_india: 'Около 4 минут. Приготовьте карту PAN и удостоверение личности или паспорт.',
  kyc_time_full_documents: 'Около 3 минут. Приготовьте документ, ручку и бумагу.',
  kyc_time_bank: 'Около минуты. Приготовьте номер счёта.',
  kyc_time_bank_proof: 'Около 3 минут. Приготовьте номер счёта и подтверждение, что счёт ваш.',
  kyc_privacy: 'Увидят их только те, кто проверяет документы.',
  kyc_questions: 'Вопросы о подтверждении личности',
  kyc_rating_open: 'Рассказать, как всё прошло',
  kyc_rating_title: 'Легко ли было подтвердить личность?',
  // The scale of 5 is part of the text, so a rating with another number of stars would need a new
  // wording. Putting «Звёзд» before the number keeps one form for every score: 1 gives «Звёзд: 1
  // из 5» and 4 gives «Звёзд: 4 из 5».
  kyc_rating_score: ({ score }: Values<'score'>) => `Звёзд: ${score} из 5`,
  kyc_rating_comment: 'Что нам улучшить? (необязательно)',
  kyc_rating_send: 'Отправить',
  kyc_rating_thanks: 'Спасибо. Благодаря вам это станет проще.',
  kyc_rating_not_sent: 'Не удалось отправить. Проверьте соединение и попробуйте ещё раз.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'Ваши документы приняты временно. Мы ещё проверяем их.',
  bank_not_verifiable_explanation_2: 'После этого вы сможете подтвердить здесь банковский счёт.',
  bank_proof: 'Подтверждение, что счёт ваш',
  bank_verification_mismatched_warn:
    'Имя владельца счёта не совпадает с именем в вашем документе. Укажите счёт на своё имя.',
  bank_verification_mismatched_warns: 'Имена всё ещё не совпадают. У вас осталась одна попытка.',
  bank_verification_over_mismatched:
    'Имена не совпали. Чтобы подтвердить банковский счёт, напишите в службу поддержки.',
  bank_verification_intro:
    'Счёт должен быть открыт на ваше имя. Мы проверяем только имя: со счёта ничего не списывается.',
  // Shows the name from the document so that the user can compare it with the account holder's
  // name before sending. That matters because bank_name_differs warns that after several wrong
  // attempts only support can confirm the account. The name should be passed exactly as it was
  // read from the document, since a tidied version would hide the very difference the user is
  // meant to spot.
  bank_name_on_id: ({ name }: Values<'name'>) => `В вашем документе: ${name}`,
  bank_name_differs:
    'Это не то имя, что в вашем документе. После нескольких неверных попыток подтвердить счёт сможет только служба поддержки.',
  bank_proof_remove: 'Убрать этот файл',
  bank_documents_first:
    'Имя владельца счёта должно совпадать с документом. Добавить счёт можно будет здесь, когда личность будет подтверждена.',
  bank_verifying: 'Проверяем ваш счёт',
  bank_verifying_next: 'Страницу можно закрыть, проверка продолжится.',
  bank_verified: 'Ваш банковский счёт подтверждён',
  bank_verified_next: 'Теперь другие видят, что у вас есть банковский счёт на ваше имя.',
  bank_refused: 'Не удалось подтвердить ваш банковский счёт',

  // Sharing the result with another wallet
  share_kyc_title: 'Поделиться результатом',
  share_kyc_result: 'Согласиться и поделиться',
  share_kyc_result_term_1:
    'Ваше приложение-кошелёк спрашивает, подтверждена ли ваша личность. Мы сообщаем ему «да» или «нет», но никогда не передаём документы.',
  share_phone_status_term:
    'Ваше приложение-кошелёк спрашивает, подтверждён ли ваш номер телефона. Мы сообщаем ему «да» или «нет», но никогда не передаём сам номер.',
  share_kyc_wallet: 'Ответ уйдёт в этот кошелёк:',
  share_kyc_later: 'Не сейчас',
  share_kyc_done: 'Готово. Ваше приложение-кошелёк получит ответ, как только он у нас появится.',
  share_kyc_result_error: 'Не удалось поделиться результатом. Проверьте соединение и попробуйте ещё раз.',
};
