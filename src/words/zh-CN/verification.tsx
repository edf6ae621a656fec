/*
 * Holds the Simplified Chinese words for proving who a user is: phone, documents, face, bank
 * account, the levels these lead to, and sharing the result with another wallet. Fixed wording is
 * a plain string; wording with a gap is a function that the caller runs with named values.
 * Functions that use Values fill a template literal and return a string, while those that use
 * Nodes return markup in which a gap can hold an element. The table keeps no state and has no
 * conditions, so the caller picks the key that fits the case and passes values already formatted
 * for display.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * The type is built from the English table, which is imported as a type only, so no English text
 * is loaded at run time through this import. Keys and argument names are the contract with the
 * callers; only the Chinese wording can change freely. Plain strings are fixed when the module
 * loads, but the functions run on each call, which is why siteName() is called inside them and not
 * up here.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>照片必须符合以下条件：</P>
      <Ul>
        <Li>照片未经编辑。</Li>
        <Li>画面清晰，不模糊。</Li>
        <Li>能看到证件原件的四个角，不是复印件。</Li>
        <Li>拿着纸的手臂清晰可见。</Li>
        <Li>纸上的字是手写的。</Li>
      </Ul>
      <P>有一条不符合，照片就无法通过。</P>
    </>
  ),
  // The document name lands after a colon and is not translated on the way, so it has to arrive in
  // Chinese: 护照 gives “上传之前：护照”.
  note_before_upload: ({ docType }: Values<'docType'>) => `上传之前：${docType}`,
  // The bold names sit directly against 、 and 或 because Chinese puts no space there. JSX drops the
  // line break after 或, so 护照 and 驾驶证 stay joined by that one character. Moving a bold name to a
  // new line is harmless, but adding {' '} would open a visible gap.
  verify_front_voter_id_instruction: () => (
    <VText>
      请给您的<VText bold>选民证</VText>、<VText bold>Aadhaar 卡</VText>、<VText bold>护照</VText>或
      <VText bold>驾驶证</VText>的正面和背面各拍一张照片。
    </VText>
  ),
  // The part inside “ ” is what the user says aloud, and man_hold_id_video_instruction repeats it
  // without the request around it. Change both together, or the user is told two different
  // sentences. The {' '} pieces stand at line ends because JSX removes white space next to a line
  // break; without them the site name would stick to 购买 and the code to the word before it. The
  // final 。” stays outside the green text so that it does not look like part of the code.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      请把身份证或护照举到脸旁，录一段视频并说：“今天是 {current_date}。我想用邮箱 {your_email} 在 {siteName()}{' '}
      购买加密货币。我的验证码是{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      。”
    </VText>
  ),
  // Only the sentence to be spoken, with no quotation marks and no request to hold up a document.
  // It ends on the code itself, without 。, so nothing after it can be mistaken for a character of
  // the code. The values are the same three as in verify_man_hold_id_video_instruction and have to
  // be given the same content, since the user speaks one sentence.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      今天是 {current_date}。我想用邮箱 {your_email} 在 {siteName()} 购买加密货币。我的验证码是{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
    </VText>
  ),
  // Returns a string, so the three values must be text: an element here would be printed as
  // [object Object]. They are joined by single spaces in the order email, date, code, whatever
  // order the caller names them in. With E, D and 4821 the user is asked to write “E D 4821”. The
  // quotation marks show where the handwriting begins and ends.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `请把证件放在一张纸上，纸上手写“${your_email} ${current_date} ${random_instruction}”。`,
  // The argument is randomInstruction here, but random_instruction in the video and paper texts
  // above. The spelling is part of each function's contract, so a value passed under the other
  // name does not reach the gap.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      您认证这些证件的验证码是{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      。
    </VText>
  ),
  // Asks for the code to be spoken in the video, while notice_about_document_verification_code
  // only tells the user which code belongs to the documents. Use this one just where a video is
  // being made.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      请在视频中说出验证码{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      。
    </VText>
  ),
  // Ends with an open colon, so the caller has to put the remaining time right behind it. The last
  // piece is a quoted string in braces because it starts with a space, which JSX would strip at
  // the beginning of a line. The code is green inside an outer bold text, so the label and the
  // code stand out together while the time label stays plain.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        您的验证码{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · 剩余时间：'}
    </VText>
  ),
  // Takes the bare number, since 分钟 is added here: 5 reads “我们通常会在约 5 分钟内审核证件”. No {' '} follows
  // the bold part, because 分钟内 must read as one phrase and the line break between them vanishes.
  // The size l2 is set on both the outer and the inner text, so change the two together.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      我们通常会在约{' '}
      <VText bold type="l2">
        {minutes} 分钟
      </VText>
      内审核证件
    </VText>
  ),
  // onClick is added to the type by hand because it is a function and not something to display.
  // The link is given no address here, so what opens is up to the caller's handler. The two spaces
  // before the link are in braces, as JSX would drop them at the line end. quota needs its
  // currency, since the sentence adds none.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      您现在可以在每日 {quota} 的限额内买卖加密货币。{'  '}
      <ExternalLink onClick={onClick}>(查看限额)</ExternalLink>
    </VText>
  ),
  // The two phone numbers are easy to swap: userPhoneNumber is the one the message is sent from,
  // messengerPhoneNumber the one it goes to. With M, A, B and W for message, user number, target
  // number and app, it reads “请把消息 M 从 A 发送到 B 的 W。”. The message is bold without quotation marks,
  // so nobody copies a mark along with it.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      要验证您的号码，请把消息 <VText bold>{message}</VText> 从 <VText bold>{userPhoneNumber}</VText> 发送到{' '}
      <VText bold>{messengerPhoneNumber}</VText> 的 {messengerApp}。
    </VText>
  ),
  // coin_amount goes in unchanged and no coin name is added, so pass the amount together with its
  // unit: “0.01 BTC”, not “0.01”. sender is the person who gave the coins, and phone_number is the
  // number still to be verified.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `验证 ${phone_number}，即可收到 ${sender} 转来的 ${coin_amount}。`,

  // Shared by several of these pages
  sure_phone_request_support_notice: '还没收到验证码？请点击“请客服协助”。',
  // MB is written into the sentence, so both limits must be bare numbers: 10 reads “图片最大 10 MB”,
  // while “10 MB” would show the unit twice. extensions is one ready-made piece, so a list of file
  // types has to be joined with its separators before it is passed. The figures are only displayed
  // here and have to match the limits the upload applies.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      请上传以下任一文件：
      <Ul>
        <Li>银行出具的账户确认函，或其他账户证明</Li>
        <Li>您银行应用中个人资料页的录屏，显示您的姓名、证件号码和手机号</Li>
      </Ul>
      文件格式：{extensions}。图片最大 {uploadImageSizeLimitInMB} MB，视频最大 {uploadVideoSizeLimitInMB} MB。
    </VText>
  ),
  // Unlike bank_proof_description, this adds no unit, so max_size must carry its own: “5 MB” gives
  // “每个文件最大 5 MB”, and a bare 5 would leave the reader without a unit.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `每个文件最大 ${max_size}`,
  // Names a level as something to reach: level 2 gives “认证升到 2 级”. The word 级 is added here, so
  // pass the level alone.
  kyc_level: ({ level }: Values<'level'>) => `认证升到 ${level} 级`,
  ekyc_identity_verification: '身份认证',
  // Tells what a step can lead to, with 可 for “can”: it is a possibility, not a statement that the
  // user has the level. For the level already held there is kyc_at_level.
  kyc_gives_level: ({ level }: Values<'level'>) => `可升到 ${level} 级`,
  // The bare name, for places that bring their own sentence. Put into kyc_level or kyc_at_level it
  // would double the ending, as in “2 级 级”; those take the level itself.
  level_name: ({ level }: Values<'level'>) => `${level} 级`,
  verify_now_button: '立即认证',

  // Your phone number
  addPhone: '添加您的手机号',
  needAddPhone: '您的账户还没有手机号。',
  phone_verification_transaction_purpose: '我们会用短信把验证码发给您。其他用户只能看到您的号码已验证。',
  sure_phone_resend: '再发一个验证码',
  verify_phone: '验证您的手机号',
  verify_phone_now: '验证手机号',
  verify_now_to_proceed_with_transaction: '只需一分钟。提现和交易都需要它。',
  phone_field: '手机号',
  phone_number_missing: '请输入您的手机号。',
  phone_code_request: '用短信发送验证码',
  // Says the code has already been sent by text message. Choose between this and phone_code_called
  // by how the code really went out, or the user waits in the wrong place.
  phone_code_texted: ({ number }: Values<'number'>) => `我们已用短信把验证码发到 ${number}。`,
  // Worded as a call in progress, so it suits the moment of dialling. Once the call may be over,
  // phone_code_awaited is the better fit, because it does not say that anything is still
  // happening.
  phone_code_called: ({ number }: Values<'number'>) => `我们正在拨打 ${number}，告诉您验证码。`,
  phone_code_incomplete: '请输入验证码的全部 6 位数字。',
  phone_code_check: '验证号码',
  phone_use_other_number: '使用其他号码',
  phone_support_request: '请客服协助',
  phone_support_requested: '我们已通知客服，客服会给您发邮件。',
  phoneRequestRemoval: '移除您的手机号',
  // Asks for the code without saying whether it came by text or by call, so it holds for both
  // ways.
  phone_code_awaited: ({ number }: Values<'number'>) => `请输入我们发到 ${number} 的验证码。`,
  phone_remove: '移除',
  phone_remove_consequence:
    '在您验证另一个号码之前，不能交易或提现。验证之后，还要再过 24 小时，才能提现或转出钱和币。',
  phone_remove_needs_authenticator: '要移除号码，需要身份验证器的验证码。请先在设置中开启。',
  phone_authenticator_settings: '开启身份验证器',
  phone_authenticator_code: '身份验证器中的验证码',
  phone_wrong_authenticator_code: '验证码不正确。请输入身份验证器中最新的验证码。',
  phone_removed: '您的手机号已移除。',

  // What stands at the top of pages
  access_limited: '您账户的部分功能已停用。',
  you_need: '要恢复全部功能：',
  verify_now: '完成身份认证',
  account_coin_transfer_temporarily_disabled:
    '为保护您，目前不能提现或转出钱和币。如果买家已向您付款，您仍可以把币转给买家。恢复提现和转出的时间：',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) => `您的 ${service} 正在等待批准。预定批准时间：`,
  // The device name comes last, after a colon, so names of any length or script fit without
  // disturbing the grammar. When there is no name, the wording of new_device_unknown fits the gap:
  // “您的账户在新设备上打开：未知设备。” An undefined value would be printed as the word undefined.
  new_device_signed_in: ({ device }: Values<'device'>) => `您的账户在新设备上打开：${device}。`,
  new_device_unknown: '未知设备',
  new_device_check: '不是您？请查看您的设备',
  verify_phone_alert_message_0: '请验证手机号，再进行交易和转币。',
  verify_phone_alert_message_1: '交易和转币都需要验证手机号。一条短信即可完成。',
  verify_phone_alert_message_2: '保护您的账户：请验证手机号。',
  verify_phone_alert_message_3: '手机号验证之前，您不能与他人交易。',
  verify_document_alert_message_0: '请完成身份认证，再与他人交易。',
  verify_document_alert_message_1: '要与他人交易，请完成身份认证。只需证件和几分钟时间。',
  verify_document_alert_message_2: '经我们核实身份的用户，更受他人信任。请完成身份认证。',
  verify_document_alert_message_3: '证件就在手边？请现在完成身份认证。',
  verify_document_now: '身份认证',

  // Documents
  verify_document: '认证您的证件',
  verify_document_description: '请准备好身份证、护照或驾驶证。大约需要 3 分钟，只有审核人员能看到您的证件。',
  verify_face_description: '接下来请做面部核验，不到一分钟即可完成。',
  document_rejected: '您的证件未通过',
  kyc_rejected_description: '我们无法再接收您的证件。如果您认为有误，我们的客服会与您一起重新核查。',
  rejected: '未通过',
  rejected_reason: '原因',
  portrait_photo: '您的面部照片',
  // The step titles take their number from the caller because the order is not fixed here. If a
  // PAN card step comes in as number 2, the choice of document moves from 2 to 3 and its title
  // needs no change. 第 and 步 are already in the text, so pass a plain number.
  select_country_step: ({ number }: Values<'number'>) => `第 ${number} 步：签发证件的国家`,
  // PAN stays in Latin letters, as on the card. document_pan_why ties this step to trading in
  // India, so steps after it need different numbers depending on whether it is shown.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的 PAN 卡`,
  // Chooses the kind of document. It belongs before upload_id_image_step, as the photo asked for
  // there depends on this choice.
  select_id_type_step: ({ number }: Values<'number'>) => `第 ${number} 步：证件种类`,
  upload_id_image_step: ({ number }: Values<'number'>) => `第 ${number} 步：证件照片`,
  // The details typed here have to match the document exactly, as document_about_you_why tells the
  // user.
  enter_personal_info_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的信息`,
  // Used for the live check of the face. A still photo of the face has its own title,
  // upload_face_image_step, so the two should not be exchanged.
  liveness_detection_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的面部`,
  // Goes with document_dob_why, which explains that the identity document shows no date of birth.
  // The step is therefore not needed for everyone, and the numbering has to allow for its absence.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的出生日期`,
  select_country_document: '您的证件是哪个国家签发的？',
  select_document_type: '您手边的证件',
  choose_upload_id_method: '您想怎样添加证件？',
  upload_image_from_device: '上传照片',
  id_photo: '证件照片',
  face_photo: '面部照片',
  id_acceptable_criteria_1: '四个角都在照片里。',
  id_acceptable_criteria_2: '每个字都能看清。',
  id_unacceptable_criteria_1: '不要复印件、扫描件或截图。',
  id_unacceptable_criteria_2: '文字上不要有手指或反光。',
  id_unacceptable_criteria_3: '不要过期的证件。',
  face_acceptable_criteria_1: '整张脸都在照片里，光线充足。',
  face_unacceptable_criteria_1: '不要戴帽子、口罩或墨镜。',
  face_unacceptable_criteria_2: '不要使用滤镜或修图。',
  face_unacceptable_criteria_3: '不要翻拍照片或证件。',
  good_picture: '合格',
  id_blurred: '模糊',
  id_covered: '有遮挡',
  id_glare: '反光',
  face_wearing_accessories: '面部被遮挡',
  face_blurred: '模糊',
  face_id_captured: '翻拍证件',
  verify_id_header: '您的证件',
  verify_face_header: '您的面部照片',
  verify_pan_card_header: 'PAN 卡',
  verify_liveness_detection_face_header: '面部核验',
  verify_dob_proof_header: '出生日期证明',
  verify_id_over_paper_header: '证件与手写纸条合照',
  verify_front_voter_id_header: '证件正面',
  verify_back_voter_id_header: '证件背面',
  verify_man_hold_id_video_header: '您手持证件的视频',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: '用其他方式认证',
  feedback_placeholder: '出了什么问题？（选填）',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `第 ${number} 步：您的面部照片`,
  document_country_why: '每个国家的证件不同，我们会按该国规则审核。',
  document_kind_why: '请选择一种仍在有效期内、就在您手边的证件。',
  document_pan_why: '在印度交易加密货币，需要您的 PAN 卡。一张照片就够了，只需一分钟。',
  document_id_why: '它能证明确实是您本人，只有审核人员能看到。一张照片就够了，只需一分钟。',
  document_face_why: '我们会与证件上的照片对比，防止他人冒用您的证件。只需几秒钟。',
  document_about_you_why: '请完全按照证件填写。只需一分钟。',
  document_dob_why: '您的证件上没有出生日期。请添加一份有出生日期的文件，例如护照或出生证明。',
  document_last_name: '姓',
  document_first_name: '名（含中间名）',
  document_date_of_birth: '出生日期',
  nin_slip: 'NIN 凭条',
  documents_hand_in: '提交审核',
  document_received: '我们已收到您的证件。',
  documents_not_loaded: '证件加载失败。请检查网络后重试。',
  documents_to_next_level: '继续升到下一级',

  // Documents for level 2
  verify_voter_id_header: '证件的正面和背面',
  documents_asked_first: '先核实一次身份，就可以继续。',
  documents_once_more: '您的证件已通过。再核实一次，就可以继续。',
  document_paper_why: '它能证明证件是真的，今天就在您手中，只有审核人员能看到。大约需要 2 分钟。',
  document_paper_how: '请在一张纸上手写这些内容，把证件放在上面，拍一张合照。',
  document_voter_id_why: '每面一张照片就够了，只需一分钟。只有审核人员能看到。',
  document_video_why: '它能证明没有他人冒用您的证件，只有审核人员能看到。几秒钟就够了。',
  document_new_code: '获取新的验证码',

  // Photos and videos of documents, before they are sent
  document_take_image: '拍照',
  document_retake_image: '重新拍照',
  document_choose_image: '选择照片',
  document_choose_other_image: '选择其他照片',
  document_take_video: '录制视频',
  document_retake_video: '重新录制',
  document_choose_video: '选择视频',
  document_choose_other_video: '选择其他视频',
  document_your_photo: '您的照片',
  document_your_video: '您的视频',
  document_no_camera: '无法使用相机。请在设置中允许，或选择照片。',
  document_no_camera_video: '无法使用相机。请在设置中允许，或选择视频。',
  document_too_dark: '这张照片似乎太暗，看不清。请在光线更好的地方重拍。',
  document_too_blurred: '这张照片似乎模糊。请拿稳手机重拍。',
  document_too_small: '这张照片似乎太小，看不清。请靠近一些，或选择原图。',
  document_send_anyway: '仍然使用',
  document_send_again: '重新发送',
  document_sending: '发送中',
  document_uploaded: '已上传',

  // After the documents were handed in
  documents_checking: '我们正在审核您的证件',
  documents_checking_leave: '您可以离开此页面。审核会继续，有结果会通知您。',
  documents_checking_go_on: '通过后，您可以在这里继续。',
  documents_checking_next: '全部通过后，您就可以与他人交易。',
  documents_checking_one_more: '要与他人交易，您还需要提交更多资料。',
  documents_phone_missing: '请同时验证手机号：与他人交易需要它。',
  documents_accepted: '您的证件已通过',
  documents_accepted_next: '您现在可以与他人交易。',
  documents_accepted_one_more: '再核实一次，您就可以与他人交易。',
  documents_refused: '部分证件需要重新提交',
  documents_refused_next: '只需重新提交这里列出的。其他的仍然有效。',
  documents_send_again: '重新提交',
  documents_see_levels: '查看您的等级',

  // A check of the face
  liveness_reason: '看一下镜头，我们就能知道确实是您本人。大约需要 20 秒，只有审核人员能看到。',
  liveness_start: '开始面部核验',
  liveness_done_here: '此设备上的步骤已完成',
  liveness_go_back: '请回到您开始的那台设备，在那里继续。',
  id_show_to_camera: '把证件对准相机',
  id_waiting: '我们正在核对您的证件。',
  liveness_verification_waiting_message: '我们正在核对您的视频。',
  liveness_verification_error_message: '核验没有成功。请重试，或把此编号发给客服：',
  liveness_verification_not_supported_media: '这里无法使用相机。请换一个浏览器，或用带相机的手机继续。',
  scan_qr_code_or_copy_link_on_another_device: '用手机扫描此码，或在手机上打开此链接',
  ekyc_too_many_failed_message: '多次尝试都没有成功。您可以用其他方式认证。',
  verify_level_2_documents_guide_1: '请准备好证件原件，不要复印件。',
  verify_level_2_documents_guide_2: '请找一个明亮、没有反光的地方。',
  verify_level_2_documents_guide_3: '请摘下帽子、口罩和墨镜。',
  verify_level_2_documents_guide_4: '大约需要 3 分钟。期间请勿关闭页面。',
  verify_level_2_click_verification_button: '请点击按钮，拍摄您的证件和面部。',
  sumsub_access_token_is_expired: '已超时。请重新开始核验。',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `我同意由 ${provider} 接收我的证件和面部照片，该公司替我们审核证件。`,
  ekyc_provider_agreement_missed: '请勾选此项，再继续。',
  // Only informs the user, whereas ekyc_provider_agreement is the user's own statement beginning
  // with 我同意 and goes with a box to tick. Where consent is needed, this sentence does not replace
  // it. Both name the same recipient and the same data, so keep them in step. 该公司 points back to
  // provider, which must therefore be the name of a company.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider} 会接收您的证件和面部照片，该公司替我们审核证件。`,
  ekyc_take_photos: '拍摄照片',
  ekyc_check_failed: '核验没有成功。请再试一次，最好在明亮的地方。',

  // The app's own camera
  ekyc_face_verification: '您的面部',
  ekyc_result: '结果',
  ekyc_step_not_support_on_current_version: '请更新应用来完成此步骤',
  ekyc_capture_side_description: '请把这一面放进框内：',
  ekyc_frontside_of_identity: '证件正面',
  ekyc_backside_of_identity: '证件背面',
  ekyc_get_app: '下载应用',
  ekyc_only_reviewers: '只有审核人员能看到。',
  ekyc_choose_document: '您手边有哪种证件？',
  ekyc_choose_document_help: '请使用原件：复印件和截图不会通过。',
  ekyc_photo_page: '有您照片的那一页',
  ekyc_capture_help: '请在光线充足的地方，把证件放在深色平面上，手指不要挡住文字。',
  ekyc_check_photo: '四个角都在照片里吗？每个字都能看清吗？',
  ekyc_retake: '重拍',
  ekyc_use_photo: '使用照片',
  ekyc_change: '更改',
  ekyc_typed_help: '我们会与您的证件核对。只需一分钟。',
  ekyc_document_ready: '您的证件已就绪',
  ekyc_hand_in: '提交审核',
  ekyc_no_camera: '无法使用相机',
  ekyc_no_camera_help: '请允许 Vantorix 使用相机，并关闭其他正在使用相机的应用，然后重试。您也可以不用相机完成认证。',
  ekyc_open_settings: '打开设置',
  ekyc_face_why: '这能证明证件是您的。大约需要 5 秒，您不用点击任何按钮。',
  ekyc_face_by_hand: '此设备无法自动识别您的面部。请确认面部填满圆圈，然后开始：我们会在三秒内拍三张照片。',
  ekyc_face_start: '拍摄照片',
  // Typed as a plain number instead of Values, and printed without rounding: 3 gives “3 秒”, but
  // 2.4 would give “2.4 秒”, so a countdown has to round first. Chinese has no plural form, so 1
  // needs no case of its own.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} 秒`,
  ekyc_face_missing: '请看向圆圈',
  ekyc_face_not_alone: '画面中只能有您一个人',
  ekyc_face_cut_off: '请稍微后退',
  ekyc_face_found: '请保持不动',
  ekyc_face_recording: '请一直看着这里',
  ekyc_face_outside: '请把面部移到圆圈里',
  ekyc_face_ready: '您的照片已就绪',
  ekyc_face_too_dark: '光线太暗，看不清您的面部。请开灯，或面向窗户。',
  ekyc_face_not_sent: '您的照片没有发送',
  mde_cannot_process_file: '照片保存失败。请检查网络后重试。',
  wrong_orientation: '请竖直拿手机。',
  vantorix_ekyc_not_supported: '认证需要使用我们手机应用的相机。请在手机上打开 Vantorix 继续。',
  vantorix_ekyc_only_support_newest_version: '请更新应用，再完成身份认证。',
  update: '更新应用',
  upgrade_mobile_app_message: '此功能需要最新版应用。更新只需一分钟。',

  // How far one is
  more_details: '详情',
  learn_more: '了解更多',
  kyc_verified_level_at: '目前达到：',
  kyc_market_quota_title: '发布广告',
  kyc_market_quota_desc1: '较大金额：',
  and: '和',
  kyc_market_quota_desc2: '（其他等级：较小金额或不可发布）',
  kyc_levels_open: '您可以做什么',
  kyc_level_0_opens: '接收币',
  kyc_level_1_opens: '充值和提现',
  kyc_level_1b_opens: '与上一级相同。再核实一次，就可以与他人交易',
  kyc_level_2_opens: '与他人交易',
  kyc_buying_limits: '向他人买币',
  // amount needs its currency. For a level without a limit use kyc_no_limit instead, since an
  // empty or undefined amount would still produce a sentence about a daily maximum.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `每天最多 ${amount}`,
  // Means this level and those above it, so pass the lowest one that qualifies: 2 gives “2 级及以上”.
  kyc_levels_from: ({ level }: Values<'level'>) => `${level} 级及以上`,
  kyc_no_limit: '没有每日限额',
  // States the level the user holds now, in contrast to kyc_level, which names one still to be
  // reached.
  kyc_at_level: ({ level }: Values<'level'>) => `您现在是 ${level} 级`,
  // Prints the two counts with a slash and calculates nothing: done 3 and all 5 give “已完成 3/5”.
  // The caller has to count both over the same list of items, or done could exceed all.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `已完成 ${done}/${all}`,
  kyc_item_phone: '手机号',
  kyc_item_documents: '您的证件',
  kyc_item_full_documents: '证件与手写纸条合照',
  kyc_item_bank: '银行账户',
  kyc_item_long_time_trader: '长期用户',
  kyc_item_peers: '受他人信任',
  kyc_next_phone: '下一步是手机号。充值和提现都需要它。',
  kyc_next_phone_coins: '下一步是手机号。提币和与他人交易都需要它。',
  kyc_next_basic_documents: '下一步是证件，分两步。与他人交易，两步都需要完成。',
  kyc_next_documents: '下一步是证件。与他人交易需要它。',
  kyc_next_full_documents: '下一步是再核实一次证件。与他人交易需要它。',
  kyc_next_bank: '下一步是银行账户。之后其他用户能看到它已经过核实。',
  kyc_refused: '您的证件未通过。请查看需要更改的内容，然后重新提交。',
  kyc_refused_bank: '您的银行账户验证未通过。请查看原因，然后重试。',
  kyc_in_review: '我们正在审核您提交的内容。您可以离开此页面，结果会显示在这里。',
  kyc_done_for_now: '目前都完成了。继续交易，等级还会提高。',
  kyc_verify_bank: '验证您的银行账户',
  kyc_time_phone: '大约一分钟。我们会用短信把验证码发给您。',
  kyc_time_documents: '大约 3 分钟。请准备好身份证或护照。',
  kyc_time_documents_india: '大约 4 分钟。请准备好 PAN 卡，以及身份证或护照。',
  kyc_time_full_documents: '大约 3 分钟。请准备好证件和纸笔。',
  kyc_time_bank: '大约一分钟。请准备好账号。',
  kyc_time_bank_proof: '大约 3 分钟。请准备好账号，以及账户属于您的证明。',
  kyc_privacy: '只有审核人员能看到您的证件。',
  kyc_questions: '关于认证的问题',
  kyc_rating_open: '告诉我们您的感受',
  kyc_rating_title: '身份认证的体验怎么样？',
  // The maximum of 5 is part of the text, so score has to be on a scale to five: 4 gives “4 星（满分 5
  // 星）”. A different number of stars would need new wording here.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} 星（满分 5 星）`,
  kyc_rating_comment: '我们应该改进什么？（选填）',
  kyc_rating_send: '发送',
  kyc_rating_thanks: '谢谢您。我们会据此让认证更简单。',
  kyc_rating_not_sent: '发送失败。请检查网络后重试。',

  // Your bank account
  bank_not_verifiable_explanation_1: '您的证件暂时通过。我们还在继续审核。',
  bank_not_verifiable_explanation_2: '审核完成后，您可以在这里验证银行账户。',
  bank_proof: '账户属于您的证明',
  bank_verification_mismatched_warn: '此账户的户名与您证件上的姓名不同。请使用您本人名下的账户。',
  bank_verification_mismatched_warns: '姓名仍然不符。您还有一次机会。',
  bank_verification_over_mismatched: '姓名不符。请联系客服验证您的银行账户。',
  bank_verification_intro: '必须是您本人名下的账户。我们只核对姓名，不会扣款。',
  // Shows the name as it stands on the document so that the user can compare it with the account
  // holder. Pass it unaltered: bank_name_differs warns that after several mismatches only support
  // can verify the account.
  bank_name_on_id: ({ name }: Values<'name'>) => `证件上的姓名：${name}`,
  bank_name_differs: '这与您证件上的姓名不同。输错几次后，只有我们的客服才能验证您的账户。',
  bank_proof_remove: '移除此文件',
  bank_documents_first: '户名必须与您的证件一致。证件认证后，您可以在这里添加账户。',
  bank_verifying: '我们正在核对您的账户',
  bank_verifying_next: '您可以离开此页面，核对会继续。',
  bank_verified: '您的银行账户已验证',
  bank_verified_next: '其他用户现在能看到，您有本人名下的银行账户。',
  bank_refused: '您的银行账户验证未通过',

  // Sharing the result with another wallet
  share_kyc_title: '分享您的结果',
  share_kyc_result: '同意并分享',
  share_kyc_result_term_1: '您的钱包应用想知道您是否已完成身份认证。我们只告诉它是或否，绝不提供您的证件。',
  share_phone_status_term: '您的钱包应用想知道您的手机号是否已验证。我们只告诉它是或否，绝不提供号码。',
  share_kyc_wallet: '答复会发送到此钱包：',
  share_kyc_later: '暂不',
  share_kyc_done: '完成。我们一有结果，您的钱包应用就会收到答复。',
  share_kyc_result_error: '您的结果分享失败。请检查网络后重试。',
};
