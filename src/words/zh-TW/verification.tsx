/*
 * Supplies the Traditional Chinese wording for proving a phone number, identity documents, a face
 * and a bank account, and for showing the level reached. The texts follow a user from the choice
 * of a document through photos and videos to the result, with separate wording for waiting,
 * acceptance and refusal at several stages. Functions typed with Values return strings and those
 * typed with Nodes return markup, mainly where a code or number has to stand out. Several
 * instructions show one verification code, together with the date and email address, so a caller
 * must give them the same values during one check. The site's name in the video texts comes from
 * siteName() each time such a text is built.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Keys are looked up exactly as spelled, and the spelling is mixed: addPhone stands beside
 * phone_remove. Renaming one means renaming it in the English table and at its uses. The first
 * entry returns a fragment, so its paragraphs and list reach the page side by side without a
 * wrapper of their own.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>照片必須符合以下條件：</P>
      <Ul>
        <Li>照片未經編輯。</Li>
        <Li>畫面清晰，不模糊。</Li>
        <Li>能看到證件正本的四個角，不是影本。</Li>
        <Li>拿著紙的手臂清晰可見。</Li>
        <Li>紙上的字是手寫的。</Li>
      </Ul>
      <P>有一條不符合，照片就無法通過。</P>
    </>
  ),
  // The document kind is set in after the colon as it comes, so it has to be a Chinese display
  // name and not an internal code. A missing value would print as "undefined", since this is a
  // template string.
  note_before_upload: ({ docType }: Values<'docType'>) => `上傳之前：${docType}`,
  // The accepted documents are listed in the sentence itself, so a change in what is accepted has
  // to be made here too. The line break after 或 adds no space, because JSX trims it.
  verify_front_voter_id_instruction: () => (
    <VText>
      請給您的<VText bold>選民證</VText>、<VText bold>Aadhaar 卡</VText>、<VText bold>護照</VText>或
      <VText bold>駕照</VText>的正面和背面各拍一張照片。
    </VText>
  ),
  // Gives the directions and, inside the quotation marks, the words to be spoken. Those words
  // appear again in man_hold_id_video_instruction, so an edit to one has to be repeated in the
  // other, or users would be shown two different sentences to say. The code is bold and coloured
  // so it can be found while reading aloud.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      請把身分證或護照舉到臉旁，錄一段影片並說：「今天是 {current_date}。我想用電子郵件 {your_email} 在 {siteName()}{' '}
      購買加密貨幣。我的驗證碼是{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      。」
    </VText>
  ),
  // Only the words to be spoken, without directions or quotation marks. The date, email address
  // and code must match those passed to verify_man_hold_id_video_instruction.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      今天是 {current_date}。我想用電子郵件 {your_email} 在 {siteName()} 購買加密貨幣。我的驗證碼是{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
    </VText>
  ),
  // The quoted part is what the user copies by hand: email address, date and code, in that order
  // with single spaces between. As a plain string it cannot highlight the code, unlike the video
  // texts. The corner quotation marks only show where the handwriting begins and ends.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `請把證件放在一張紙上，紙上手寫「${your_email} ${current_date} ${random_instruction}」。`,
  // The parameter is spelled randomInstruction here and in the next two texts, but
  // random_instruction in the three above. A caller holding one code has to pass it under the name
  // each text uses.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      您驗證這些證件的驗證碼是{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      。
    </VText>
  ),
  // Asks for the code to be spoken, so it suits a video only;
  // notice_about_document_verification_code just states the code and fits photos as well.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      請在影片中說出驗證碼{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      。
    </VText>
  ),
  // Ends with a label and a colon but no time, so the time left has to be rendered directly after
  // it. The label is a quoted string because JSX would otherwise trim the space at its start.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        您的驗證碼{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · 剩餘時間：'}
    </VText>
  ),
  // The number and its unit are bold together, so pass a bare number: 5 reads "約 5 分鐘 內". The
  // sentence already says "usually" and "about", so a range or an estimate mark is not needed.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      我們通常會在約{' '}
      <VText bold type="l2">
        {minutes} 分鐘
      </VText>
      內審核證件
    </VText>
  ),
  // The parameter type joins a displayed value with a callback: quota goes into the sentence,
  // while onClick is handed to the link. The link has no href, so that handler is the only thing
  // here that makes it lead anywhere. The quota needs its currency, because the text names none.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      您現在可以在每日 {quota} 的限額內買賣加密貨幣。{'  '}
      <ExternalLink onClick={onClick}>(查看限額)</ExternalLink>
    </VText>
  ),
  // The two phone numbers are easy to confuse: the message goes from userPhoneNumber to
  // messengerPhoneNumber, inside the app named by messengerApp. Exchanging them would tell users
  // to write to themselves. The message is bold because it has to be sent exactly as displayed.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      要驗證您的號碼，請把訊息 <VText bold>{message}</VText> 從 <VText bold>{userPhoneNumber}</VText> 傳送到{' '}
      <VText bold>{messengerPhoneNumber}</VText> 的 {messengerApp}。
    </VText>
  ),
  // The sentence states the condition first and the gift second: verify this number, then receive
  // coin_amount from sender. The amount must include its coin, such as "5 USDT".
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `驗證 ${phone_number}，即可收到 ${sender} 轉來的 ${coin_amount}。`,

  // Shared by several of these pages
  sure_phone_request_support_notice: '還沒收到驗證碼？請點選「請客服協助」。',
  // The size limits are bare numbers, since MB is in the sentence: 10 and 50 read "10 MB" and "50
  // MB". The extensions come as one finished list, because nothing here joins or separates them.
  // The bullet list divides the text, so the format line appears below it.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      請上傳以下任一檔案：
      <Ul>
        <Li>銀行開立的帳戶證明函，或其他帳戶證明</Li>
        <Li>您銀行 App 中個人資料頁的螢幕錄影，顯示您的姓名、證件號碼和手機號碼</Li>
      </Ul>
      檔案格式：{extensions}。圖片最大 {uploadImageSizeLimitInMB} MB，影片最大 {uploadVideoSizeLimitInMB} MB。
    </VText>
  ),
  // Unlike bank_proof_description, this adds no unit, so the size is passed as "10 MB" and not as
  // 10.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `每個檔案最大 ${max_size}`,
  // One of three wordings around the same level. For level 2 this gives the action "驗證升到 2 級",
  // kyc_gives_level gives the outcome "可升到 2 級", and level_name gives just "2 級".
  kyc_level: ({ level }: Values<'level'>) => `驗證升到 ${level} 級`,
  ekyc_identity_verification: '身分驗證',
  kyc_gives_level: ({ level }: Values<'level'>) => `可升到 ${level} 級`,
  level_name: ({ level }: Values<'level'>) => `${level} 級`,
  verify_now_button: '立即驗證',

  // Your phone number
  addPhone: '新增您的手機號碼',
  needAddPhone: '您的帳戶還沒有手機號碼。',
  phone_verification_transaction_purpose: '我們會用簡訊把驗證碼傳給您。其他用戶只能看到您的號碼已驗證。',
  sure_phone_resend: '再傳一次驗證碼',
  verify_phone: '驗證您的手機號碼',
  verify_phone_now: '驗證手機號碼',
  verify_now_to_proceed_with_transaction: '只需一分鐘。提領和交易都需要它。',
  phone_field: '手機號碼',
  phone_number_missing: '請輸入您的手機號碼。',
  phone_code_request: '用簡訊傳送驗證碼',
  // For a code sent by text message. The number is printed as passed, so any hiding or grouping of
  // digits has to happen before the call.
  phone_code_texted: ({ number }: Values<'number'>) => `我們已用簡訊把驗證碼傳到 ${number}。`,
  // For a code read out in a phone call. The channel chooses between this and phone_code_texted,
  // since the user has to know whether to watch for a message or answer the phone.
  phone_code_called: ({ number }: Values<'number'>) => `我們正在撥打 ${number}，告訴您驗證碼。`,
  phone_code_incomplete: '請輸入驗證碼的全部 6 位數字。',
  phone_code_check: '驗證號碼',
  phone_use_other_number: '使用其他號碼',
  phone_support_request: '請客服協助',
  phone_support_requested: '我們已通知客服，客服會寄電子郵件給您。',
  phoneRequestRemoval: '移除您的手機號碼',
  phone_code_awaited: ({ number }: Values<'number'>) => `請輸入我們傳到 ${number} 的驗證碼。`,
  phone_remove: '移除',
  phone_remove_consequence:
    '在您驗證另一個號碼之前，不能交易或提領。驗證之後，還要再過 24 小時，才能提領或轉出錢和幣。',
  phone_remove_needs_authenticator: '要移除號碼，需要驗證器的驗證碼。請先在設定中開啟。',
  phone_authenticator_settings: '開啟驗證器',
  phone_authenticator_code: '驗證器中的驗證碼',
  phone_wrong_authenticator_code: '驗證碼不正確。請輸入驗證器中最新的驗證碼。',
  phone_removed: '您的手機號碼已移除。',

  // What stands at the top of pages
  access_limited: '您帳戶的部分功能已停用。',
  you_need: '要恢復全部功能：',
  verify_now: '完成身分驗證',
  account_coin_transfer_temporarily_disabled:
    '為保護您，目前不能提領或轉出錢和幣。如果買家已向您付款，您仍可以把幣轉給買家。恢復提領和轉出的時間：',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) => `您的 ${service} 正在等待核准。預定核准時間：`,
  // The device name ends the sentence. When there is no name, new_device_unknown is worded so that
  // it can fill this place.
  new_device_signed_in: ({ device }: Values<'device'>) => `您的帳戶在新裝置上開啟：${device}。`,
  new_device_unknown: '未知裝置',
  new_device_check: '不是您？請查看您的裝置',
  verify_phone_alert_message_0: '請驗證手機號碼，再進行交易和轉幣。',
  verify_phone_alert_message_1: '交易和轉幣都需要驗證手機號碼。一則簡訊即可完成。',
  verify_phone_alert_message_2: '保護您的帳戶：請驗證手機號碼。',
  verify_phone_alert_message_3: '手機號碼驗證之前，您不能與他人交易。',
  verify_document_alert_message_0: '請完成身分驗證，再與他人交易。',
  verify_document_alert_message_1: '要與他人交易，請完成身分驗證。只需證件和幾分鐘時間。',
  verify_document_alert_message_2: '經我們確認身分的用戶，更受他人信任。請完成身分驗證。',
  verify_document_alert_message_3: '證件就在手邊？請現在完成身分驗證。',
  verify_document_now: '身分驗證',

  // Documents
  verify_document: '驗證您的證件',
  verify_document_description: '請準備好身分證、護照或駕照。大約需要 3 分鐘，只有審核人員能看到您的證件。',
  verify_face_description: '接下來請做臉部驗證，不到一分鐘即可完成。',
  document_rejected: '您的證件未通過',
  kyc_rejected_description: '我們無法再接收您的證件。如果您認為有誤，我們的客服會與您一起重新查證。',
  rejected: '未通過',
  rejected_reason: '原因',
  portrait_photo: '您的臉部照片',
  // The step number is passed in instead of being written into the text, so one step can be second
  // in one sequence and third in another. The caller has to count the steps it really displays,
  // starting at 1, to avoid gaps.
  select_country_step: ({ number }: Values<'number'>) => `第 ${number} 步：簽發證件的國家`,
  // The PAN card is asked for in India, as document_pan_why says. In a sequence without this step,
  // the later ones take lower numbers: the document kind would be step 2 instead of step 3.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的 PAN 卡`,
  select_id_type_step: ({ number }: Values<'number'>) => `第 ${number} 步：證件種類`,
  upload_id_image_step: ({ number }: Values<'number'>) => `第 ${number} 步：證件照片`,
  enter_personal_info_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的資訊`,
  // For the live face check. A still photo of the face has its own label, upload_face_image_step,
  // and the two need to be told apart when a sequence is put together.
  liveness_detection_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的臉部`,
  // Belongs with document_dob_why, which explains that the document shows no date of birth and
  // another file is needed. It is therefore a step for some documents, not for every user.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的出生日期`,
  select_country_document: '您的證件是哪個國家簽發的？',
  select_document_type: '您手邊的證件',
  choose_upload_id_method: '您想如何新增證件？',
  upload_image_from_device: '上傳照片',
  id_photo: '證件照片',
  face_photo: '臉部照片',
  id_acceptable_criteria_1: '四個角都在照片裡。',
  id_acceptable_criteria_2: '每個字都能看清。',
  id_unacceptable_criteria_1: '不要影本、掃描檔或螢幕截圖。',
  id_unacceptable_criteria_2: '文字上不要有手指或反光。',
  id_unacceptable_criteria_3: '不要過期的證件。',
  face_acceptable_criteria_1: '整張臉都在照片裡，光線足夠。',
  face_unacceptable_criteria_1: '不要戴帽子、口罩或太陽眼鏡。',
  face_unacceptable_criteria_2: '不要使用濾鏡或修圖。',
  face_unacceptable_criteria_3: '不要翻拍照片或證件。',
  good_picture: '合格',
  id_blurred: '模糊',
  id_covered: '有遮擋',
  id_glare: '反光',
  face_wearing_accessories: '臉部被遮擋',
  face_blurred: '模糊',
  face_id_captured: '翻拍證件',
  verify_id_header: '您的證件',
  verify_face_header: '您的臉部照片',
  verify_pan_card_header: 'PAN 卡',
  verify_liveness_detection_face_header: '臉部驗證',
  verify_dob_proof_header: '出生日期證明',
  verify_id_over_paper_header: '證件與手寫紙條合照',
  verify_front_voter_id_header: '證件正面',
  verify_back_voter_id_header: '證件背面',
  verify_man_hold_id_video_header: '您手持證件的影片',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: '用其他方式驗證',
  feedback_placeholder: '出了什麼問題？（選填）',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的臉部照片`,
  document_country_why: '每個國家的證件不同，我們會依該國規則審核。',
  document_kind_why: '請選擇一種仍在有效期內、就在您手邊的證件。',
  document_pan_why: '在印度交易加密貨幣，需要您的 PAN 卡。一張照片就夠了，只需一分鐘。',
  document_id_why: '它能證明確實是您本人，只有審核人員能看到。一張照片就夠了，只需一分鐘。',
  document_face_why: '我們會與證件上的照片比對，防止他人冒用您的證件。只需幾秒鐘。',
  document_about_you_why: '請完全依照證件填寫。只需一分鐘。',
  document_dob_why: '您的證件上沒有出生日期。請新增一份有出生日期的檔案，例如護照或出生證明。',
  document_last_name: '姓',
  document_first_name: '名（含中間名）',
  document_date_of_birth: '出生日期',
  nin_slip: 'NIN 單據',
  documents_hand_in: '送出審核',
  document_received: '我們已收到您的證件。',
  documents_not_loaded: '證件載入失敗。請檢查網路後重試。',
  documents_to_next_level: '繼續升到下一級',

  // Documents for level 2
  verify_voter_id_header: '證件的正面和背面',
  documents_asked_first: '先確認一次身分，就可以繼續。',
  documents_once_more: '您的證件已通過。再確認一次，就可以繼續。',
  document_paper_why: '它能證明證件是真的，今天就在您手中，只有審核人員能看到。大約需要 2 分鐘。',
  document_paper_how: '請在一張紙上手寫這些內容，把證件放在上面，拍一張合照。',
  document_voter_id_why: '每面一張照片就夠了，只需一分鐘。只有審核人員能看到。',
  document_video_why: '它能證明沒有他人冒用您的證件，只有審核人員能看到。幾秒鐘就夠了。',
  document_new_code: '取得新的驗證碼',

  // Photos and videos of documents, before they are sent
  document_take_image: '拍照',
  document_retake_image: '重新拍照',
  document_choose_image: '選擇照片',
  document_choose_other_image: '選擇其他照片',
  document_take_video: '錄製影片',
  document_retake_video: '重新錄製',
  document_choose_video: '選擇影片',
  document_choose_other_video: '選擇其他影片',
  document_your_photo: '您的照片',
  document_your_video: '您的影片',
  document_no_camera: '無法使用相機。請在設定中允許，或選擇照片。',
  document_no_camera_video: '無法使用相機。請在設定中允許，或選擇影片。',
  document_too_dark: '這張照片似乎太暗，看不清。請在光線更好的地方重拍。',
  document_too_blurred: '這張照片似乎模糊。請拿穩手機重拍。',
  document_too_small: '這張照片似乎太小，看不清。請靠近一些，或選擇原圖。',
  document_send_anyway: '仍然使用',
  document_send_again: '重新傳送',
  document_sending: '傳送中',
  document_uploaded: '已上傳',

  // After the documents were handed in
  documents_checking: '我們正在審核您的證件',
  documents_checking_leave: '您可以離開此頁面。審核會繼續，有結果會通知您。',
  documents_checking_go_on: '通過後，您可以在這裡繼續。',
  documents_checking_next: '全部通過後，您就可以與他人交易。',
  documents_checking_one_more: '要與他人交易，您還需要送出更多資料。',
  documents_phone_missing: '請同時驗證手機號碼：與他人交易需要它。',
  documents_accepted: '您的證件已通過',
  documents_accepted_next: '您現在可以與他人交易。',
  documents_accepted_one_more: '再確認一次，您就可以與他人交易。',
  documents_refused: '部分證件需要重新送出',
  documents_refused_next: '只需重新送出這裡列出的。其他的仍然有效。',
  documents_send_again: '重新送出',
  documents_see_levels: '查看您的等級',

  // A check of the face
  liveness_reason: '看一下鏡頭，我們就能知道確實是您本人。大約需要 20 秒，只有審核人員能看到。',
  liveness_start: '開始臉部驗證',
  liveness_done_here: '此裝置上的步驟已完成',
  liveness_go_back: '請回到您開始的那台裝置，在那裡繼續。',
  id_show_to_camera: '將證件對準鏡頭',
  id_waiting: '我們正在核對您的證件。',
  liveness_verification_waiting_message: '我們正在核對您的影片。',
  liveness_verification_error_message: '驗證沒有成功。請重試，或把此編號傳給客服：',
  liveness_verification_not_supported_media: '這裡無法使用相機。請換一個瀏覽器，或用帶相機的手機繼續。',
  scan_qr_code_or_copy_link_on_another_device: '用手機掃描此碼，或在手機上開啟此連結',
  ekyc_too_many_failed_message: '多次嘗試都沒有成功。您可以用其他方式驗證。',
  verify_level_2_documents_guide_1: '請準備好證件正本，不要影本。',
  verify_level_2_documents_guide_2: '請找一個明亮、沒有反光的地方。',
  verify_level_2_documents_guide_3: '請摘下帽子、口罩和太陽眼鏡。',
  verify_level_2_documents_guide_4: '大約需要 3 分鐘。期間請勿關閉頁面。',
  verify_level_2_click_verification_button: '請點選按鈕，拍攝您的證件和臉部。',
  sumsub_access_token_is_expired: '已逾時。請重新開始驗證。',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `我同意由 ${provider} 接收我的證件和臉部照片，該公司替我們審核證件。`,
  ekyc_provider_agreement_missed: '請勾選此項，再繼續。',
  // States as information what ekyc_provider_agreement words as the user's consent. Both say that
  // documents and face photos go to the provider, so a change in what is passed on has to be made
  // in both. The provider's name opens the sentence and must be a readable name.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider} 會接收您的證件和臉部照片，該公司替我們審核證件。`,
  ekyc_take_photos: '拍攝照片',
  ekyc_check_failed: '驗證沒有成功。請再試一次，最好在明亮的地方。',

  // The app's own camera
  ekyc_face_verification: '您的臉部',
  ekyc_result: '結果',
  ekyc_step_not_support_on_current_version: '請更新 App 來完成此步驟',
  ekyc_capture_side_description: '請把這一面放進框內：',
  ekyc_frontside_of_identity: '證件正面',
  ekyc_backside_of_identity: '證件背面',
  ekyc_get_app: '下載 App',
  ekyc_only_reviewers: '只有審核人員能看到。',
  ekyc_choose_document: '您手邊有哪種證件？',
  ekyc_choose_document_help: '請使用正本：影本和螢幕截圖不會通過。',
  ekyc_photo_page: '有您照片的那一頁',
  ekyc_capture_help: '請在光線足夠的地方，把證件放在深色平面上，手指不要擋住文字。',
  ekyc_check_photo: '四個角都在照片裡嗎？每個字都能看清嗎？',
  ekyc_retake: '重拍',
  ekyc_use_photo: '使用照片',
  ekyc_change: '變更',
  ekyc_typed_help: '我們會與您的證件核對。只需一分鐘。',
  ekyc_document_ready: '您的證件已準備好',
  ekyc_hand_in: '送出審核',
  ekyc_no_camera: '無法使用相機',
  ekyc_no_camera_help: '請允許 Vantorix 使用相機，並關閉其他正在使用相機的 App，然後重試。您也可以不用相機完成驗證。',
  ekyc_open_settings: '開啟設定',
  ekyc_face_why: '這能證明證件是您的。大約需要 5 秒，您不用點選任何按鈕。',
  ekyc_face_by_hand: '此裝置無法自動辨識您的臉部。請確認臉部填滿圓圈，然後開始：我們會在三秒內拍三張照片。',
  ekyc_face_start: '拍攝照片',
  // Typed with a real number instead of Values. It is printed unchanged, so 3 gives "3 秒" and 2.5
  // would give "2.5 秒"; a countdown in whole seconds has to be rounded beforehand.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} 秒`,
  ekyc_face_missing: '請看向圓圈',
  ekyc_face_not_alone: '畫面中只能有您一個人',
  ekyc_face_cut_off: '請稍微後退',
  ekyc_face_found: '請保持不動',
  ekyc_face_recording: '請一直看著這裡',
  ekyc_face_outside: '請把臉部移到圓圈裡',
  ekyc_face_ready: '您的照片已準備好',
  ekyc_face_too_dark: '光線太暗，看不清您的臉部。請開燈，或面向窗戶。',
  ekyc_face_not_sent: '您的照片沒有傳送',
  mde_cannot_process_file: '照片儲存失敗。請檢查網路後重試。',
  wrong_orientation: '請把手機拿直。',
  vantorix_ekyc_not_supported: '驗證需要使用我們手機 App 的相機。請在手機上開啟 Vantorix 繼續。',
  vantorix_ekyc_only_support_newest_version: '請更新 App，再完成身分驗證。',
  update: '更新 App',
  upgrade_mobile_app_message: '此功能需要最新版 App。更新只需一分鐘。',

  // How far one is
  more_details: '詳情',
  learn_more: '了解更多',
  kyc_verified_level_at: '目前達到：',
  kyc_market_quota_title: '刊登廣告',
  kyc_market_quota_desc1: '較大金額：',
  and: '和',
  kyc_market_quota_desc2: '（其他等級：較小金額或無法刊登）',
  kyc_levels_open: '您可以做什麼',
  kyc_level_0_opens: '接收幣',
  kyc_level_1_opens: '儲值和提領',
  kyc_level_1b_opens: '與上一級相同。再確認一次，就可以與他人交易',
  kyc_level_2_opens: '與他人交易',
  kyc_buying_limits: '向他人買幣',
  // The limit is per day, and the amount needs its currency. A level without a limit uses
  // kyc_no_limit, so no special value such as 0 has to be given a meaning here.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `每天最多 ${amount}`,
  // The wording includes the level itself: 2 reads "level 2 and above". Pass the lowest level that
  // qualifies, not the one below it.
  kyc_levels_from: ({ level }: Values<'level'>) => `${level} 級及以上`,
  kyc_no_limit: '沒有每日限額',
  kyc_at_level: ({ level }: Values<'level'>) => `您現在是 ${level} 級`,
  // Prints finished items before the total, so done 3 and all 5 give "已完成 3/5". Nothing checks the
  // pair, so the caller has to keep done no larger than all and count both over the same items.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `已完成 ${done}/${all}`,
  kyc_item_phone: '手機號碼',
  kyc_item_documents: '您的證件',
  kyc_item_full_documents: '證件與手寫紙條合照',
  kyc_item_bank: '銀行帳戶',
  kyc_item_long_time_trader: '長期用戶',
  kyc_item_peers: '受他人信任',
  kyc_next_phone: '下一步是手機號碼。儲值和提領都需要它。',
  kyc_next_phone_coins: '下一步是手機號碼。提領加密貨幣和與他人交易都需要它。',
  kyc_next_basic_documents: '下一步是證件，分兩步。與他人交易，兩步都需要完成。',
  kyc_next_documents: '下一步是證件。與他人交易需要它。',
  kyc_next_full_documents: '下一步是再確認一次證件。與他人交易需要它。',
  kyc_next_bank: '下一步是銀行帳戶。之後其他用戶能看到它已經過確認。',
  kyc_refused: '您的證件未通過。請查看需要變更的內容，然後重新送出。',
  kyc_refused_bank: '您的銀行帳戶驗證未通過。請查看原因，然後重試。',
  kyc_in_review: '我們正在審核您送出的內容。您可以離開此頁面，結果會顯示在這裡。',
  kyc_done_for_now: '目前都完成了。繼續交易，等級還會提高。',
  kyc_verify_bank: '驗證您的銀行帳戶',
  kyc_time_phone: '大約一分鐘。我們會用簡訊把驗證碼傳給您。',
  kyc_time_documents: '大約 3 分鐘。請準備好身分證或護照。',
  kyc_time_documents_india: '大約 4 分鐘。請準備好 PAN 卡，以及身分證或護照。',
  kyc_time_full_documents: '大約 3 分鐘。請準備好證件和紙筆。',
  kyc_time_bank: '大約一分鐘。請準備好帳號。',
  kyc_time_bank_proof: '大約 3 分鐘。請準備好帳號，以及帳戶屬於您的證明。',
  kyc_privacy: '只有審核人員能看到您的證件。',
  kyc_questions: '關於驗證的問題',
  kyc_rating_open: '告訴我們您的感受',
  kyc_rating_title: '身分驗證的體驗如何？',
  // The scale of 5 is fixed in the text and only the score changes: 4 gives "4 星（滿分 5 星）". A
  // rating with another maximum would need this sentence changed too.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} 星（滿分 5 星）`,
  kyc_rating_comment: '我們應該改進什麼？（選填）',
  kyc_rating_send: '傳送',
  kyc_rating_thanks: '謝謝您。我們會依此讓驗證更簡單。',
  kyc_rating_not_sent: '傳送失敗。請檢查網路後重試。',

  // Your bank account
  bank_not_verifiable_explanation_1: '您的證件暫時通過。我們還在繼續審核。',
  bank_not_verifiable_explanation_2: '審核完成後，您可以在這裡驗證銀行帳戶。',
  bank_proof: '帳戶屬於您的證明',
  bank_verification_mismatched_warn: '此帳戶的戶名與您證件上的姓名不同。請使用您本人名下的帳戶。',
  bank_verification_mismatched_warns: '姓名仍然不符。您還有一次機會。',
  bank_verification_over_mismatched: '姓名不符。請聯絡客服驗證您的銀行帳戶。',
  bank_verification_intro: '必須是您本人名下的帳戶。我們只核對姓名，不會扣款。',
  // Takes the name from the identity document, not the one typed for the bank account, so that the
  // user can compare them. When they differ, bank_name_differs gives the warning that repeated
  // mistakes leave the check to support staff.
  bank_name_on_id: ({ name }: Values<'name'>) => `證件上的姓名：${name}`,
  bank_name_differs: '這與您證件上的姓名不同。輸錯幾次後，只有我們的客服才能驗證您的帳戶。',
  bank_proof_remove: '移除此檔案',
  bank_documents_first: '戶名必須與您的證件一致。證件驗證後，您可以在這裡新增帳戶。',
  bank_verifying: '我們正在核對您的帳戶',
  bank_verifying_next: '您可以離開此頁面，核對會繼續。',
  bank_verified: '您的銀行帳戶已驗證',
  bank_verified_next: '其他用戶現在能看到，您有本人名下的銀行帳戶。',
  bank_refused: '您的銀行帳戶驗證未通過',

  // Sharing the result with another wallet
  share_kyc_title: '分享您的結果',
  share_kyc_result: '同意並分享',
  share_kyc_result_term_1: '您的錢包 App 想知道您是否已完成身分驗證。我們只告訴它是或否，絕不提供您的證件。',
  share_phone_status_term: '您的錢包 App 想知道您的手機號碼是否已驗證。我們只告訴它是或否，絕不提供號碼。',
  share_kyc_wallet: '答覆會傳送到此錢包：',
  share_kyc_later: '稍後再說',
  share_kyc_done: '完成。我們一有結果，您的錢包 App 就會收到答覆。',
  share_kyc_result_error: '您的結果分享失敗。請檢查網路後重試。',
};
