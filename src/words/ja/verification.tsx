/*
 * Holds the Japanese wording for verifying a phone number, identity documents, a face and a bank
 * account, and for the levels reached that way, as one object read by key. Fixed sentences are
 * plain strings; those with values or markup are functions that the caller must call. Functions
 * typed with Values return a template string, while those typed with Nodes return JSX and accept
 * elements as values. The code, date and email that a person must write or say are passed in, so
 * the caller has to give the same ones to the instruction and to whatever repeats them. Nothing is
 * checked or counted here, and apart from siteName() the texts depend only on their arguments.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Checked against a type derived from the English table, so an entry renamed or given other
 * arguments there may have to follow here. A value missing at run time shows differently by kind:
 * a template string prints the word undefined, whereas JSX leaves a gap.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>写真は次の条件を満たす必要があります：</P>
      <Ul>
        <Li>加工していないこと。</Li>
        <Li>ぼやけず、鮮明であること。</Li>
        <Li>コピーではなく、書類そのものの四隅がすべて写っていること。</Li>
        <Li>紙を持つ腕がはっきり写っていること。</Li>
        <Li>紙の文字が手書きであること。</Li>
      </Ul>
      <P>すべての条件を満たさない写真は受け付けられません。</P>
    </>
  ),
  // docType ends the line as a label after the colon, so it should be a document name already in
  // Japanese and not an internal identifier.
  note_before_upload: ({ docType }: Values<'docType'>) => `アップロードの前に：${docType}`,
  // Despite the key, any one of four documents will do, and two photos are asked for, one of each
  // side. JSX removes the line break after 、, so the list runs on without a space.
  verify_front_voter_id_instruction: () => (
    <VText>
      <VText bold>有権者証</VText>、<VText bold>Aadhaarカード</VText>、<VText bold>パスポート</VText>、
      <VText bold>運転免許証</VText> のいずれかの、表と裏の写真を1枚ずつ撮ってください。
    </VText>
  ),
  // Gives the whole task: hold the document beside the face, film, and say the sentence inside the
  // quotation marks. That sentence is the one man_hold_id_video_instruction returns alone, so the
  // two must be changed together or people will be told to say two different things. siteName() is
  // called inside the function, so the name is read each time the text is built and not once when
  // the module loads.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      身分証明書かパスポートを顔の横に持って動画を撮り、次のように話してください：「今日は{current_date}
      です。メールアドレス{your_email}で、{siteName()}で暗号資産を購入します。コードは{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>{' '}
      です。」
    </VText>
  ),
  // Only the words to be spoken, without quotation marks or instructions, so it can stand by
  // itself as something to read out. The {' '} on both sides of the code is needed because JSX
  // drops spaces next to a line break, and the code would otherwise touch the words around it.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      今日は{current_date}です。メールアドレス{your_email}で、{siteName()}で暗号資産を購入します。コードは{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>{' '}
      です。
    </VText>
  ),
  // The person copies what stands between the quotation marks: email, date and code, in that order
  // and with one space between them. Changing the order or adding words here changes what appears
  // on the paper. It is a plain string, so the code cannot be highlighted as it is in the video
  // instructions.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `「${your_email} ${current_date} ${random_instruction}」と手書きした紙の上に、本人確認書類を置いてください。`,
  // The argument is randomInstruction here and in the next two entries, but random_instruction in
  // the three before. The spelling matters: a value passed under the other name is not picked up,
  // and the sentence would show no code.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      これらの書類の確認コードは{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      です。
    </VText>
  ),
  // Asks for the code to be read aloud in the video, while notice_about_document_verification_code
  // only states it. Choose by what the person has to do, since a code shown without this request
  // may never be spoken.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      動画の中で、コード{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      を読み上げてください。
    </VText>
  ),
  // Ends with the label for the time left, so the caller has to put the remaining time directly
  // after it. The label is a string expression because JSX would trim the space in front of the
  // dot if it were plain text at the start of a line.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        コード{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · 残り時間：'}
    </VText>
  ),
  // 約 and 分 are in the text, so minutes is a bare figure: 5 gives 約5分. Both the outer and the
  // inner element name the type l2; changing only one would set the bold part in a different type
  // from the rest of the sentence.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      書類の審査は、通常
      <VText bold type="l2">
        約{minutes}分
      </VText>
      で終わります
    </VText>
  ),
  // onClick is typed beside Nodes because it is a function and not something to display. The link
  // has no href, so without the handler it would lead nowhere. quota needs its currency, and the
  // text already says that it is per day.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      1日{quota}までコインを売買できるようになりました。<ExternalLink onClick={onClick}>（限度額を見る）</ExternalLink>
    </VText>
  ),
  // The message goes from the person to the service, the opposite way to phone_code_texted. から
  // follows userPhoneNumber and へ follows messengerPhoneNumber, so mixing up the two would tell
  // people to write to their own number. The message is shown in bold exactly as passed, since it
  // is what they have to send.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      電話番号を認証するには、メッセージ <VText bold>{message}</VText> を <VText bold>{userPhoneNumber}</VText> から{' '}
      <VText bold>{messengerPhoneNumber}</VText> へ、{messengerApp}で送ってください。
    </VText>
  ),
  // さん is added after sender, so the name should come without a title. coin_amount must name its
  // coin, as the sentence does not.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `${sender}さんからの${coin_amount}を受け取るには、${phone_number}を認証してください。`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'コードが届きませんか？「サポートに依頼」を押してください。',
  // Both size limits are bare numbers, because MB is in the text: 10 and 50 give 10 MB for images
  // and 50 MB for videos. extensions is placed as it is, so a list needs its separators already in
  // it. Two kinds of proof are offered, and one of them is a screen recording, which is why a
  // video limit is stated too.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      次の書類のいずれかをアップロードしてください：
      <Ul>
        <Li>口座を証明する銀行の書面など、口座の証明書類</Li>
        <Li>銀行のアプリのプロフィール画面の録画（お名前、身分証明書の番号、電話番号が表示されているもの）</Li>
      </Ul>
      ファイル形式：{extensions}、画像は{uploadImageSizeLimitInMB} MBまで、動画は{uploadVideoSizeLimitInMB} MBまでです。
    </VText>
  ),
  // Here the unit belongs to the value, unlike in bank_proof_description: pass "10 MB" to get
  // 1ファイル10 MBまで. A bare 10 would leave the reader without a unit.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `1ファイル${max_size}まで`,
  // level is the one the person wants to reach, not the one they have; for the present level use
  // kyc_at_level.
  kyc_level: ({ level }: Values<'level'>) => `レベル${level}に進むには確認が必要です`,
  ekyc_identity_verification: '本人確認',
  // Names the level that a check leads to, so it is again the level after the step and not before
  // it.
  kyc_gives_level: ({ level }: Values<'level'>) => `レベル${level}になります`,
  // The word レベル is added here and in the other level texts, so pass only the level itself: 2
  // gives レベル2, while "レベル2" would double the word.
  level_name: ({ level }: Values<'level'>) => `レベル${level}`,
  verify_now_button: '今すぐ確認',

  // Your phone number
  addPhone: '電話番号を追加',
  needAddPhone: 'アカウントに電話番号がまだありません。',
  phone_verification_transaction_purpose:
    'SMSでコードをお送りします。ほかのトレーダーには、認証済みであることだけが表示されます。',
  sure_phone_resend: '別のコードを送る',
  verify_phone: '電話番号を認証',
  verify_phone_now: '電話番号を認証する',
  verify_now_to_proceed_with_transaction: '1分ほどで終わります。出金と取引に必要です。',
  phone_field: '電話番号',
  phone_number_missing: '電話番号を入力してください。',
  phone_code_request: 'SMSでコードを受け取る',
  // Says that the SMS has already gone out, so show it only once the request has succeeded.
  phone_code_texted: ({ number }: Values<'number'>) => `${number}にSMSでコードをお送りしました。`,
  // Unlike the SMS text, this speaks of a call still to come, so it can be shown before the phone
  // rings.
  phone_code_called: ({ number }: Values<'number'>) => `${number}に電話をかけて、コードをお伝えします。`,
  phone_code_incomplete: '6桁のコードをすべて入力してください。',
  phone_code_check: '番号を認証',
  phone_use_other_number: '別の番号を使う',
  phone_support_request: 'サポートに依頼',
  phone_support_requested: 'サポートチームに伝えました。メールでご連絡します。',
  phoneRequestRemoval: '電話番号を削除',
  // Names no way of delivery, so it fits both a code sent by SMS and one given in a call.
  phone_code_awaited: ({ number }: Values<'number'>) => `${number}に送ったコードを入力してください。`,
  phone_remove: '削除',
  phone_remove_consequence:
    '別の番号を認証するまで、取引と出金ができません。認証した後も、さらに24時間、お金もコインも、出金・送金できません。',
  phone_remove_needs_authenticator:
    '番号を削除するには、認証アプリのコードが必要です。先に、設定で認証アプリをオンにしてください。',
  phone_authenticator_settings: '認証アプリをオンにする',
  phone_authenticator_code: '認証アプリのコード',
  phone_wrong_authenticator_code: 'コードが正しくありません。認証アプリの最新のコードを入力してください。',
  phone_removed: '電話番号を削除しました。',

  // What stands at the top of pages
  access_limited: 'お客様のアカウントでは、一部の機能がオフになっています。',
  you_need: 'すべての機能をまた使うには：',
  verify_now: '本人確認をする',
  account_coin_transfer_temporarily_disabled:
    'お客様を守るため、現在、お金もコインも、出金・送金できません。買い手から代金を受け取っている場合、コインを渡すことはできます。出金と送金を再開できる日時：',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) => `${service}は承認待ちです。承認の時刻：`,
  // device closes the sentence after a colon, so it should be a readable name. new_device_unknown
  // is worded to stand in the same place when there is no name to give.
  new_device_signed_in: ({ device }: Values<'device'>) => `新しい端末でアカウントが開かれました：${device}。`,
  new_device_unknown: '不明な端末',
  new_device_check: 'お心当たりがなければ、端末をご確認ください',
  verify_phone_alert_message_0: '取引とコインの送金には、電話番号の認証が必要です。',
  verify_phone_alert_message_1: '取引とコインの送金には、認証済みの電話番号が必要です。SMS一度で認証できます。',
  verify_phone_alert_message_2: 'アカウントを守るため、電話番号を認証してください。',
  verify_phone_alert_message_3: '電話番号を認証するまで、ほかの人と取引できません。',
  verify_document_alert_message_0: 'ほかの人と取引するには、本人確認をしてください。',
  verify_document_alert_message_1:
    'ほかの人と取引するには、本人確認をしてください。必要なのは、本人確認書類と数分の時間です。',
  verify_document_alert_message_2: '本人確認が済んでいる人は、トレーダーから信頼されます。ぜひ本人確認をしてください。',
  verify_document_alert_message_3: '本人確認書類がお手元にありますか？今すぐ本人確認をしてください。',
  verify_document_now: '本人確認をする',

  // Documents
  verify_document: '本人確認書類の確認',
  verify_document_description:
    '身分証明書、パスポート、運転免許証のいずれかをご用意ください。3分ほどで終わり、書類を見るのは審査の担当者だけです。',
  verify_face_description: '次は顔の確認です。1分もかかりません。',
  document_rejected: '書類は承認されませんでした',
  kyc_rejected_description:
    '新しい書類は受け付けられません。間違いだと思われる場合は、サポートチームが一緒にもう一度確認します。',
  rejected: '却下',
  rejected_reason: '理由',
  portrait_photo: '顔写真',
  // The number is passed in because the set of steps is not the same for everyone, so the caller
  // must count the steps it really shows. With country, document type and photo only, the photo is
  // step 3; with a PAN card step after the country, it becomes step 4.
  select_country_step: ({ number }: Values<'number'>) => `ステップ${number}：書類の発行国`,
  // Belongs to India, where document_pan_why says the card is needed. Where it is left out, the
  // numbers after it must move up by one so that the person sees no gap.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `ステップ${number}：PANカード`,
  select_id_type_step: ({ number }: Values<'number'>) => `ステップ${number}：書類の種類`,
  upload_id_image_step: ({ number }: Values<'number'>) => `ステップ${number}：書類の写真`,
  // The details entered here must match the document, as document_about_you_why tells the person,
  // so the step makes sense only when the document is at hand.
  enter_personal_info_step: ({ number }: Values<'number'>) => `ステップ${number}：お客様の情報`,
  // This is the live check in front of the camera; a still photo of the face has its own title in
  // upload_face_image_step.
  liveness_detection_step: ({ number }: Values<'number'>) => `ステップ${number}：顔の確認`,
  // Needed only when the chosen document shows no date of birth, which is the reason
  // document_dob_why gives. Whether it appears can therefore depend on an earlier step, and any
  // total shown beside the numbers has to allow for that.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `ステップ${number}：生年月日`,
  select_country_document: '本人確認書類はどの国のものですか？',
  select_document_type: 'お手元にある書類',
  choose_upload_id_method: '書類をどのように追加しますか？',
  upload_image_from_device: '写真を送る',
  id_photo: '本人確認書類の写真',
  face_photo: '顔写真',
  id_acceptable_criteria_1: '四隅がすべて写っている。',
  id_acceptable_criteria_2: 'すべての文字が読める。',
  id_unacceptable_criteria_1: 'コピー、スキャン、スクリーンショットは使えません。',
  id_unacceptable_criteria_2: '文字に指や反射がかかっていないこと。',
  id_unacceptable_criteria_3: '期限切れの書類は使えません。',
  face_acceptable_criteria_1: '明るい場所で、顔全体が写っている。',
  face_unacceptable_criteria_1: '帽子、マスク、サングラスは外してください。',
  face_unacceptable_criteria_2: 'フィルターや加工した写真は使えません。',
  face_unacceptable_criteria_3: '写真や書類を撮った写真は使えません。',
  good_picture: 'よい例',
  id_blurred: 'ピンぼけ',
  id_covered: '隠れている',
  id_glare: '反射あり',
  face_wearing_accessories: '隠れている',
  face_blurred: 'ピンぼけ',
  face_id_captured: '書類の写真',
  verify_id_header: '本人確認書類',
  verify_face_header: '顔写真',
  verify_pan_card_header: 'PANカード',
  verify_liveness_detection_face_header: '顔の確認',
  verify_dob_proof_header: '生年月日の証明',
  verify_id_over_paper_header: '手書きの紙に置いた本人確認書類',
  verify_front_voter_id_header: '書類の表',
  verify_back_voter_id_header: '書類の裏',
  verify_man_hold_id_video_header: '書類を持った動画',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: '別の方法で確認',
  feedback_placeholder: 'どのような問題がありましたか？（任意）',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `ステップ${number}：顔写真`,
  document_country_why: '書類は国ごとに異なるため、その国の規則で確認します。',
  document_kind_why: 'お手元にある、有効期限内のものを選んでください。',
  document_pan_why: 'インドでは、コインの取引にPANカードが必要です。写真1枚で足ります。1分ほどで終わります。',
  document_id_why:
    'ご本人であることを確かめるためのもので、見るのは審査の担当者だけです。写真1枚で足ります。1分ほどで終わります。',
  document_face_why: 'ほかの人が使えないように、書類の写真と見比べます。数秒で終わります。',
  document_about_you_why: 'すべて書類のとおりに入力してください。1分ほどで終わります。',
  document_dob_why:
    'お客様の書類には生年月日がありません。パスポートや出生証明書など、記載のある書類を追加してください。',
  document_last_name: '姓',
  document_first_name: '名・ミドルネーム',
  document_date_of_birth: '生年月日',
  nin_slip: 'NINスリップ',
  documents_hand_in: '審査に送る',
  document_received: '書類を受け取りました。',
  documents_not_loaded: '書類を読み込めませんでした。通信環境を確認して、もう一度お試しください。',
  documents_to_next_level: '次のレベルへ進む',

  // Documents for level 2
  verify_voter_id_header: '本人確認書類の両面',
  documents_asked_first: '一度の本人確認で、先に進めます。',
  documents_once_more: '書類は承認されました。あと一度の確認で、続けられます。',
  document_paper_why:
    '書類が本物で、今日お手元にあることを確かめます。見るのは審査の担当者だけです。2分ほどかかります。',
  document_paper_how: 'この言葉を紙に手書きしてください。その上に書類を置き、両方を1枚の写真に撮ってください。',
  document_voter_id_why: '各面の写真1枚ずつで足ります。1分ほどで終わります。見るのは審査の担当者だけです。',
  document_video_why:
    'ほかの人が書類を使っていないことを確かめます。見るのは審査の担当者だけです。数秒の動画で足ります。',
  document_new_code: '新しいコードを取得',

  // Photos and videos of documents, before they are sent
  document_take_image: '写真を撮る',
  document_retake_image: '写真を撮り直す',
  document_choose_image: '写真を選ぶ',
  document_choose_other_image: '別の写真を選ぶ',
  document_take_video: '動画を撮る',
  document_retake_video: '動画を撮り直す',
  document_choose_video: '動画を選ぶ',
  document_choose_other_video: '別の動画を選ぶ',
  document_your_photo: '写真',
  document_your_video: '動画',
  document_no_camera: 'カメラを使えません。設定で許可するか、写真を選んでください。',
  document_no_camera_video: 'カメラを使えません。設定で許可するか、動画を選んでください。',
  document_too_dark: '写真が暗く、読み取りにくいようです。明るい場所で撮り直してください。',
  document_too_blurred: '写真がぼやけているようです。スマートフォンを動かさずに撮り直してください。',
  document_too_small: '写真が小さく、読み取りにくいようです。近づいて撮るか、元の写真を選んでください。',
  document_send_anyway: 'このまま使う',
  document_send_again: 'もう一度送る',
  document_sending: '送信中',
  document_uploaded: 'アップロード済み',

  // After the documents were handed in
  documents_checking: '書類を審査しています',
  documents_checking_leave: 'このページを閉じてもかまいません。審査は続き、結果をお知らせします。',
  documents_checking_go_on: '承認され次第、ここから続けられます。',
  documents_checking_next: 'すべて承認されると、ほかの人と取引できます。',
  documents_checking_one_more: 'ほかの人と取引するには、追加の書類もお送りいただく必要があります。',
  documents_phone_missing: '電話番号も認証してください。ほかの人との取引に必要です。',
  documents_accepted: '書類は承認されました',
  documents_accepted_next: 'ほかの人と取引できるようになりました。',
  documents_accepted_one_more: 'あと一度の確認で、ほかの人と取引できます。',
  documents_refused: '一部の書類をもう一度お送りください',
  documents_refused_next: '必要なのは、ここに表示されているものだけです。ほかは承認されたままです。',
  documents_send_again: 'もう一度送る',
  documents_see_levels: '自分のレベルを見る',

  // A check of the face
  liveness_reason:
    'カメラを見ていただくことで、ご本人であることを確かめます。20秒ほどで終わり、見るのは審査の担当者だけです。',
  liveness_start: '顔の確認を始める',
  liveness_done_here: 'この端末での操作は終わりです',
  liveness_go_back: '始めた端末に戻ってください。そこで続けられます。',
  id_show_to_camera: '書類をカメラに見せてください',
  id_waiting: '書類を確認しています。',
  liveness_verification_waiting_message: '動画を確認しています。',
  liveness_verification_error_message:
    '確認できませんでした。もう一度お試しいただくか、この番号をサポートチームに送ってください：',
  liveness_verification_not_supported_media:
    'ここではカメラを使えません。別のブラウザーか、カメラ付きのスマートフォンで続けてください。',
  scan_qr_code_or_copy_link_on_another_device: 'スマートフォンでコードを読み取るか、このリンクを開いてください',
  ekyc_too_many_failed_message: '何度か試しましたが、確認できませんでした。別の方法で確認できます。',
  verify_level_2_documents_guide_1: '本人確認書類をご用意ください。コピーではなく、実物が必要です。',
  verify_level_2_documents_guide_2: '明るく、反射のない場所を選んでください。',
  verify_level_2_documents_guide_3: '帽子、マスク、サングラスを外してください。',
  verify_level_2_documents_guide_4: '3分ほどかかります。その間、ページを閉じないでください。',
  verify_level_2_click_verification_button: 'ボタンを押して、書類と顔の写真を撮ってください。',
  sumsub_access_token_is_expired: '時間切れになりました。最初からやり直してください。',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Vantorixに代わって書類を確認する会社${provider}が、書類と顔の写真を受け取ることに同意します。`,
  ekyc_provider_agreement_missed: '続けるには、このボックスにチェックを入れてください。',
  // Tells the person who receives the documents, where ekyc_provider_agreement has them consent to
  // it. Use the other one beside a checkbox, since ekyc_provider_agreement_missed asks for a tick.
  // Apart from the ending the two sentences are the same, so what is said to be shared must be
  // kept equal in both.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `Vantorixに代わって書類を確認する会社${provider}が、書類と顔の写真を受け取ります。`,
  ekyc_take_photos: '写真を撮る',
  ekyc_check_failed: '確認できませんでした。できれば明るい場所で、もう一度お試しください。',

  // The app's own camera
  ekyc_face_verification: '顔の確認',
  ekyc_result: '結果',
  ekyc_step_not_support_on_current_version: 'このステップにはアプリの更新が必要です',
  ekyc_capture_side_description: 'この面を枠に合わせてください：',
  ekyc_frontside_of_identity: '書類の表',
  ekyc_backside_of_identity: '書類の裏',
  ekyc_get_app: 'アプリを入手',
  ekyc_only_reviewers: '見るのは審査の担当者だけです。',
  ekyc_choose_document: 'どの書類がお手元にありますか？',
  ekyc_choose_document_help: '実物を使ってください。コピーやスクリーンショットは受け付けられません。',
  ekyc_photo_page: '写真のあるページ',
  ekyc_capture_help: '明るい場所で暗い色の面に置き、文字に指がかからないようにしてください。',
  ekyc_check_photo: '四隅がすべて写っていて、すべての文字が読めますか？',
  ekyc_retake: '撮り直す',
  ekyc_use_photo: 'この写真を使う',
  ekyc_change: '変更',
  ekyc_typed_help: '書類と見比べます。1分ほどで終わります。',
  ekyc_document_ready: '書類の準備ができました',
  ekyc_hand_in: '審査に送る',
  ekyc_no_camera: 'カメラを使えません',
  ekyc_no_camera_help:
    'Vantorixにカメラの使用を許可し、カメラを使っているほかのアプリを閉じてから、もう一度お試しください。カメラなしでも確認できます。',
  ekyc_open_settings: '設定を開く',
  ekyc_face_why: '書類がご本人のものであることを確かめます。5秒ほどで終わり、何も押す必要はありません。',
  ekyc_face_by_hand:
    'この端末では、顔を自動で見つけられません。顔が円いっぱいに入っているのを確かめてから始めてください。3秒間に3枚の写真を撮ります。',
  ekyc_face_start: '写真を撮る',
  // seconds is typed as a number directly instead of through Values. It is printed without
  // rounding, so 2.4 would read 2.4秒; pass whole seconds for a countdown. Japanese needs no
  // separate form for one second.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds}秒`,
  ekyc_face_missing: '円の中を見てください',
  ekyc_face_not_alone: 'お一人だけで写ってください',
  ekyc_face_cut_off: '少し離れてください',
  ekyc_face_found: 'そのまま動かないでください',
  ekyc_face_recording: 'ここを見続けてください',
  ekyc_face_outside: '顔を円の中に入れてください',
  ekyc_face_ready: '写真の準備ができました',
  ekyc_face_too_dark: '暗くて顔がよく見えません。明かりをつけるか、窓のほうを向いてください。',
  ekyc_face_not_sent: '写真は送られていません',
  mde_cannot_process_file: 'この写真を保存できませんでした。通信環境を確認して、もう一度お試しください。',
  wrong_orientation: 'スマートフォンを縦に持ってください。',
  vantorix_ekyc_not_supported:
    '本人確認には、スマートフォンアプリのカメラを使います。スマートフォンでVantorixを開いて続けてください。',
  vantorix_ekyc_only_support_newest_version: '本人確認をするには、アプリを更新してください。',
  update: 'アプリを更新',
  upgrade_mobile_app_message: 'アプリの最新バージョンから利用できます。更新は1分ほどで終わります。',

  // How far one is
  more_details: '詳細',
  learn_more: '詳しく見る',
  kyc_verified_level_at: '現在の到達レベル：',
  kyc_market_quota_title: 'オファーの作成',
  kyc_market_quota_desc1: 'より大きな金額：',
  and: 'と',
  kyc_market_quota_desc2: '（ほかのレベル：より少ない金額、または作成不可）',
  kyc_levels_open: 'できること',
  kyc_level_0_opens: 'コインの受け取り',
  kyc_level_1_opens: '入金と出金',
  kyc_level_1b_opens: '同じ内容です。あと一度の確認で、ほかの人と取引できます',
  kyc_level_2_opens: 'ほかの人との取引',
  kyc_buying_limits: 'ほかの人からのコインの購入',
  // amount needs its currency. When there is no limit, use kyc_no_limit; an empty amount would
  // leave 1日まで, which does not say that buying is unlimited.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `1日${amount}まで`,
  // 以上 includes the level itself, so with 2 the feature is open at level 2 and not only above it.
  kyc_levels_from: ({ level }: Values<'level'>) => `レベル${level}以上`,
  kyc_no_limit: '1日の上限なし',
  // States the level already reached, so it should change only after a check is accepted and not
  // when documents are handed in.
  kyc_at_level: ({ level }: Values<'level'>) => `現在のレベルは${level}です`,
  // The total comes first in Japanese: done 2 and all 5 give 5件中2件完了. Since the arguments are
  // taken by name, the order in the call does not matter, but swapping the names would claim 5
  // done out of 2.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${all}件中${done}件完了`,
  kyc_item_phone: '電話番号',
  kyc_item_documents: '本人確認書類',
  kyc_item_full_documents: '手書きの紙に置いた本人確認書類',
  kyc_item_bank: '銀行口座',
  kyc_item_long_time_trader: '長年のトレーダー',
  kyc_item_peers: 'ほかの人からの信頼',
  kyc_next_phone: '次は電話番号です。お金の入金と出金に必要です。',
  kyc_next_phone_coins: '次は電話番号です。コインの出金と、ほかの人との取引に必要です。',
  kyc_next_basic_documents: '次は本人確認書類です。二つのステップがあり、ほかの人との取引には両方が必要です。',
  kyc_next_documents: '次は本人確認書類です。ほかの人との取引に必要です。',
  kyc_next_full_documents: '次は書類の確認がもう一度あります。ほかの人との取引に必要です。',
  kyc_next_bank: '次は銀行口座です。確認済みであることが、ほかのトレーダーに表示されます。',
  kyc_refused: '書類は承認されませんでした。直すところを確かめて、もう一度送ってください。',
  kyc_refused_bank: '銀行口座を確認できませんでした。理由を確かめて、もう一度お試しください。',
  kyc_in_review: 'お送りいただいたものを審査しています。このページを閉じてもかまいません。結果はここに表示されます。',
  kyc_done_for_now: '現在必要なものはすべて終わりました。この先のレベルがある場合は、取引を重ねると進みます。',
  kyc_verify_bank: '銀行口座を確認',
  kyc_time_phone: '1分ほど。SMSでコードをお送りします。',
  kyc_time_documents: '3分ほど。身分証明書かパスポートをご用意ください。',
  kyc_time_documents_india: '4分ほど。PANカードと、身分証明書かパスポートをご用意ください。',
  kyc_time_full_documents: '3分ほど。本人確認書類、ペン、紙をご用意ください。',
  kyc_time_bank: '1分ほど。口座番号をご用意ください。',
  kyc_time_bank_proof: '3分ほど。口座番号と、ご本人の口座であることの証明をご用意ください。',
  kyc_privacy: '書類を見るのは審査の担当者だけです。',
  kyc_questions: '本人確認についての質問',
  kyc_rating_open: 'ご感想をお聞かせください',
  kyc_rating_title: '本人確認はいかがでしたか？',
  // The five is fixed in the text, so a score of 4 reads 5つ星中4. A rating scale of another length
  // would need this sentence changed along with it.
  kyc_rating_score: ({ score }: Values<'score'>) => `5つ星中${score}`,
  kyc_rating_comment: '改善してほしいこと（任意）',
  kyc_rating_send: '送信',
  kyc_rating_thanks: 'ありがとうございます。もっと簡単にするために役立てます。',
  kyc_rating_not_sent: '送信できませんでした。通信環境を確認して、もう一度お試しください。',

  // Your bank account
  bank_not_verifiable_explanation_1: '書類は仮に承認されています。審査はまだ続いています。',
  bank_not_verifiable_explanation_2: '審査が終わると、ここで銀行口座を確認できます。',
  bank_proof: 'ご本人の口座であることの証明',
  bank_verification_mismatched_warn:
    'この口座の名義は、本人確認書類の名前と異なります。ご本人名義の口座を使ってください。',
  bank_verification_mismatched_warns: '名前がまだ一致しません。試せるのはあと1回です。',
  bank_verification_over_mismatched: '名前が一致しませんでした。銀行口座の確認は、サポートチームにご連絡ください。',
  bank_verification_intro: 'ご本人名義の口座が必要です。確認するのは名前だけで、口座からは何も引き落とされません。',
  // Shows the name from the identity document, not the one the bank gives, so that the person can
  // compare the two before sending. bank_name_differs warns that several mistakes leave the check
  // to the support team, so a wrong name here could use up attempts.
  bank_name_on_id: ({ name }: Values<'name'>) => `書類の名前：${name}`,
  bank_name_differs: '書類の名前と異なります。何度か間違えると、口座を確認できるのはサポートチームだけになります。',
  bank_proof_remove: 'このファイルを外す',
  bank_documents_first:
    '口座の名義は、書類の名前と一致する必要があります。本人確認が終わると、ここで口座を追加できます。',
  bank_verifying: '口座を確認しています',
  bank_verifying_next: 'このページを閉じても、確認は続きます。',
  bank_verified: '銀行口座を確認しました',
  bank_verified_next: 'ご本人名義の銀行口座があることが、ほかのトレーダーに表示されます。',
  bank_refused: '銀行口座を確認できませんでした',

  // Sharing the result with another wallet
  share_kyc_title: '結果の共有',
  share_kyc_result: '同意して共有',
  share_kyc_result_term_1:
    'ウォレットアプリが、本人確認が済んでいるかを尋ねています。お伝えするのは「はい」か「いいえ」だけで、書類は決して渡しません。',
  share_phone_status_term:
    'ウォレットアプリが、電話番号が認証済みかを尋ねています。お伝えするのは「はい」か「いいえ」だけで、番号は決して渡しません。',
  share_kyc_wallet: '回答はこのウォレットに送られます：',
  share_kyc_later: '今はしない',
  share_kyc_done: '完了しました。回答は、わかり次第ウォレットアプリに届きます。',
  share_kyc_result_error: '結果を共有できませんでした。通信環境を確認して、もう一度お試しください。',
};
