/*
 * Gives the Thai wording for proving who one is: by phone number, documents, a check of the face
 * and a bank account, along with the levels this leads to. Most entries are plain strings fixed
 * when the module loads; those with values or markup are functions that the caller runs on
 * display, which is also when siteName is asked for the name to show. Several entries describe one
 * task from different sides, such as the title, the reason and the sentence to speak or write, so
 * a change to what is asked for usually touches more than one of them. Step numbers, codes, dates
 * and limits come from the caller, who also chooses the sentence for the current state.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Keys are looked up by their exact spelling, and the table mixes styles: addPhone and
 * phoneRequestRemoval stand beside verify_phone and phone_remove. Renaming one for the sake of
 * uniformity would part it from the English type it is checked against. The first entry,
 * conditions, returns a fragment, so its two paragraphs and the list reach the caller's layout
 * without a wrapper of their own.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>รูปของคุณต้องเป็นไปตามเงื่อนไขเหล่านี้:</P>
      <Ul>
        <Li>ไม่ผ่านการตัดต่อ</Li>
        <Li>คมชัด ไม่เบลอ</Li>
        <Li>เห็นมุมทั้งสี่ของบัตรประจำตัวตัวจริง ไม่ใช่สำเนา</Li>
        <Li>เห็นแขนที่ถือกระดาษชัดเจน</Li>
        <Li>ข้อความบนกระดาษเขียนด้วยมือ</Li>
      </Ul>
      <P>เรารับรูปที่ไม่ครบทุกข้อไม่ได้</P>
    </>
  ),
  // The document type goes in as it comes, so it should already be the Thai name and not an
  // internal code.
  note_before_upload: ({ docType }: Values<'docType'>) => `ก่อนอัปโหลด: ${docType}`,
  // Asks for two photos, front and back, of one document, although the key speaks of the front.
  // The four choices are bold and separated by spaces, with "or" before the last, so the explicit
  // space at the end of the first line is what divides the second name from the third.
  verify_front_voter_id_instruction: () => (
    <VText>
      ถ่ายรูปด้านหน้าหนึ่งรูปและด้านหลังหนึ่งรูปของ <VText bold>บัตรผู้มีสิทธิเลือกตั้ง</VText> <VText bold>บัตร Aadhaar</VText>{' '}
      <VText bold>หนังสือเดินทาง</VText> หรือ <VText bold>ใบขับขี่</VText> ของคุณ
    </VText>
  ),
  // Gives the pose first and then, in quote marks, the sentence to say on video. The closing quote
  // mark stands on a line of its own in the source, yet appears directly after the code, because
  // JSX drops the line breaks around it. The quoted part has to match
  // man_hold_id_video_instruction word for word; otherwise people would be given two different
  // sentences to speak. The date is spoken aloud, so a form that reads well in Thai is best.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      ถือบัตรประจำตัวหรือหนังสือเดินทางไว้ข้างใบหน้า อัดวิดีโอแล้วพูดว่า: "วันนี้วันที่ {current_date} ฉันต้องการซื้อคริปโตบน {siteName()} ด้วยอีเมล{' '}
      {your_email} รหัสของฉันคือ{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      "
    </VText>
  ),
  // The sentence to speak by itself, without the pose and the quote marks of
  // verify_man_hold_id_video_instruction. Date, email and code must be the same values in both, or
  // the person might say a code other than the one expected. Colour and bold are reserved for the
  // code, the part that has to be repeated exactly.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      วันนี้วันที่ {current_date} ฉันต้องการซื้อคริปโตบน {siteName()} ด้วยอีเมล {your_email} รหัสของฉันคือ{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
    </VText>
  ),
  // Returns a plain string, hence Values, where the two video entries return markup. The text to
  // write by hand is the email, the date and the code in that order, with single spaces between
  // them. The single quotes show where it starts and ends, so values that contain a quote mark
  // would blur that border. This entry cannot highlight the code as its neighbours do.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `วางบัตรประจำตัวของคุณบนกระดาษที่คุณเขียนด้วยมือว่า '${your_email} ${current_date} ${random_instruction}'`,
  // The parameter is spelled randomInstruction here and in the next two entries, but
  // random_instruction in the video and paper instructions above. Arguments are matched by name,
  // so a call copied from one group to the other has to rename the value.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      รหัสสำหรับยืนยันเอกสารเหล่านี้คือ{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
    </VText>
  ),
  // The code stands in the middle of the sentence, between "say the code" and "in your video". It
  // therefore needs an explicit space on each side, where the entry before needs one in front
  // alone. Keep both when changing the wording, or the code will run into the Thai letters, which
  // have no spaces between words to set it off.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      พูดรหัส{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      ในวิดีโอของคุณ
    </VText>
  ),
  // Ends with "time left:" and no value, so the caller has to place the remaining time right after
  // it. That time must belong to the very code shown, because a new code brings a new deadline.
  // The last part is written as a string expression to keep its leading space, which JSX would
  // drop from ordinary text at the start of a line.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        รหัสของคุณ{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · เวลาที่เหลือ:'}
    </VText>
  ),
  // The unit is part of the sentence, so minutes is passed bare: 10 gives "10 นาที", and a range
  // such as "5–10" works as well. Both the outer and the inner VText state the type l2, so the
  // bold part matches the rest whether or not VText hands its type down.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      ปกติเราตรวจเอกสารในเวลาประมาณ{' '}
      <VText bold type="l2">
        {minutes} นาที
      </VText>
    </VText>
  ),
  // The one entry here that takes a handler. onClick is not something to display, so it is joined
  // to the Nodes type instead of being listed in it. The link has no href: what a click does, such
  // as opening the limits, depends entirely on the function passed in. The quota is an amount per
  // day and needs its currency, since the sentence supplies "per day" but no unit.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      ตอนนี้คุณซื้อขายเหรียญได้ในวงเงินวันละ {quota} <ExternalLink onClick={onClick}>(ดูวงเงิน)</ExternalLink>
    </VText>
  ),
  // Here the user sends the message, the reverse of phone_code_texted, where the code is sent to
  // the user. The direction is carried by the two numbers: from userPhoneNumber, to
  // messengerPhoneNumber. Both have the same type, so exchanging them would compile and tell
  // people to write to their own number. The app's name comes last and is the one value that is
  // not bold.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      หากต้องการยืนยันเบอร์ของคุณ ให้ส่งข้อความ <VText bold>{message}</VText> จาก <VText bold>{userPhoneNumber}</VText> ไปที่{' '}
      <VText bold>{messengerPhoneNumber}</VText> ทาง {messengerApp}
    </VText>
  ),
  // The amount must name its coin, as in "5 ETH", because the template adds no unit. The number
  // shown should be the one the gift was sent to, as the sentence ties receiving it to verifying
  // exactly that number.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `ยืนยันเบอร์ ${phone_number} เพื่อรับ ${coin_amount} จาก ${sender}`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'ยังไม่ได้รหัส? กด "ขอความช่วยเหลือ"',
  // Either of the two listed proofs is enough; the opening line says so. The unit MB is in the
  // text, so the limits are plain numbers of megabytes: 10 for photos and 50 for videos read as
  // "10 MB" and "50 MB", while a byte count would be printed as megabytes. The two limits have the
  // same type and are easily exchanged. The extensions arrive as one ready list, separators
  // included.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      อัปโหลดเอกสารอย่างใดอย่างหนึ่ง:
      <Ul>
        <Li>หนังสือจากธนาคารที่รับรองบัญชีของคุณ หรือหลักฐานบัญชีอื่น</Li>
        <Li>วิดีโอบันทึกหน้าจอโปรไฟล์ของคุณในแอปธนาคาร ที่เห็นชื่อ เลขบัตรประจำตัว และเบอร์โทรศัพท์</Li>
      </Ul>
      รูปแบบไฟล์: {extensions} รูปไม่เกิน {uploadImageSizeLimitInMB} MB วิดีโอไม่เกิน {uploadVideoSizeLimitInMB} MB
    </VText>
  ),
  // Unlike bank_proof_description, this expects the unit within the value: "10 MB", not 10.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `ไม่เกิน ${max_size} ต่อไฟล์`,
  // Takes the level to be reached, not the one the user has: someone at level 1 is shown 2. For
  // the present level there is kyc_at_level.
  kyc_level: ({ level }: Values<'level'>) => `ยืนยันเพื่อเลื่อนเป็นระดับ ${level}`,
  ekyc_identity_verification: 'ยืนยันตัวตน',
  // States what a step brings, so the level is the one gained by finishing it.
  kyc_gives_level: ({ level }: Values<'level'>) => `ได้ระดับ ${level}`,
  // The bare name of a level, with nothing about whether it has been reached; that has to be clear
  // from where it is shown.
  level_name: ({ level }: Values<'level'>) => `ระดับ ${level}`,
  verify_now_button: 'ยืนยันเลย',

  // Your phone number
  addPhone: 'เพิ่มเบอร์โทรศัพท์ของคุณ',
  needAddPhone: 'บัญชีของคุณยังไม่มีเบอร์โทรศัพท์',
  phone_verification_transaction_purpose: 'เราจะส่งรหัสให้คุณทาง SMS ผู้ซื้อขายคนอื่นเห็นแค่ว่าเบอร์ของคุณยืนยันแล้ว',
  sure_phone_resend: 'ส่งรหัสอีกครั้ง',
  verify_phone: 'ยืนยันเบอร์โทรศัพท์ของคุณ',
  verify_phone_now: 'ยืนยันเบอร์โทรศัพท์',
  verify_now_to_proceed_with_transaction: 'ใช้เวลาหนึ่งนาที จำเป็นสำหรับการถอนและซื้อขาย',
  phone_field: 'เบอร์โทรศัพท์',
  phone_number_missing: 'กรอกเบอร์โทรศัพท์ของคุณ',
  phone_code_request: 'ขอรหัสทาง SMS',
  // For a code sent by SMS. The wording says it is already on its way, so it fits once sending has
  // succeeded.
  phone_code_texted: ({ number }: Values<'number'>) => `เราส่งรหัสทาง SMS ไปที่ ${number} แล้ว`,
  // For a code told by phone call. It is worded as happening now, while phone_code_texted speaks
  // of something done, so the choice depends on how the code was requested.
  phone_code_called: ({ number }: Values<'number'>) => `เรากำลังโทรไปที่ ${number} เพื่อบอกรหัส`,
  phone_code_incomplete: 'กรอกรหัสให้ครบ 6 หลัก',
  phone_code_check: 'ยืนยันเบอร์',
  phone_use_other_number: 'ใช้เบอร์อื่น',
  phone_support_request: 'ขอความช่วยเหลือ',
  phone_support_requested: 'เราแจ้งทีมช่วยเหลือแล้ว ทีมจะเขียนถึงคุณทางอีเมล',
  phoneRequestRemoval: 'นำเบอร์โทรศัพท์ของคุณออก',
  // Names neither SMS nor call, so it suits both ways of getting the code. The expected length is
  // not a parameter anywhere: phone_code_incomplete has 6 digits written into its text, and a code
  // of another length would need that string changed too.
  phone_code_awaited: ({ number }: Values<'number'>) => `กรอกรหัสที่เราส่งไปที่ ${number}`,
  phone_remove: 'นำออก',
  phone_remove_consequence: 'คุณจะซื้อขายหรือถอนไม่ได้จนกว่าจะยืนยันเบอร์อื่น หลังจากนั้นต้องรออีก 24 ชั่วโมงจึงจะถอนหรือส่งเงินและเหรียญได้',
  phone_remove_needs_authenticator: 'หากต้องการนำเบอร์ออก เราต้องใช้รหัสจากแอป Authenticator ของคุณ กรุณาเปิดใช้แอปในการตั้งค่าก่อน',
  phone_authenticator_settings: 'เปิดใช้แอป Authenticator',
  phone_authenticator_code: 'รหัสจากแอป Authenticator ของคุณ',
  phone_wrong_authenticator_code: 'รหัสนี้ไม่ถูกต้อง กรอกรหัสล่าสุดจากแอป Authenticator ของคุณ',
  phone_removed: 'นำเบอร์โทรศัพท์ของคุณออกแล้ว',

  // What stands at the top of pages
  access_limited: 'บางอย่างถูกปิดไว้สำหรับบัญชีของคุณ',
  you_need: 'เพื่อให้ใช้ได้ทุกอย่างอีกครั้ง:',
  verify_now: 'ยืนยันตัวตน',
  account_coin_transfer_temporarily_disabled:
    'เพื่อปกป้องคุณ ตอนนี้คุณยังถอนหรือส่งเงินและเหรียญไม่ได้ ถ้าผู้ซื้อจ่ายเงินให้คุณแล้ว คุณยังส่งมอบเหรียญให้ผู้ซื้อได้ คุณจะถอนและส่งได้อีกครั้งตั้งแต่:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) => `${service} ของคุณกำลังรออนุมัติ เวลาอนุมัติ:`,
  // The sentence ends in the device name, so an empty value would leave a bare colon;
  // new_device_unknown is the wording for a device that has no name to show. The alerts numbered
  // _0 to _3 further down are each complete by themselves, so any one of them can be shown without
  // the others.
  new_device_signed_in: ({ device }: Values<'device'>) => `บัญชีของคุณถูกเปิดบนอุปกรณ์ใหม่: ${device}`,
  new_device_unknown: 'อุปกรณ์ที่ไม่รู้จัก',
  new_device_check: 'ไม่ใช่คุณ? ตรวจดูอุปกรณ์ของคุณ',
  verify_phone_alert_message_0: 'ยืนยันเบอร์โทรศัพท์ของคุณเพื่อซื้อขายและส่งเหรียญ',
  verify_phone_alert_message_1: 'การซื้อขายและส่งเหรียญต้องใช้เบอร์โทรศัพท์ที่ยืนยันแล้ว ยืนยันได้ด้วย SMS เดียว',
  verify_phone_alert_message_2: 'ปกป้องบัญชีของคุณ: ยืนยันเบอร์โทรศัพท์',
  verify_phone_alert_message_3: 'คุณซื้อขายกับคนอื่นไม่ได้จนกว่าจะยืนยันเบอร์โทรศัพท์',
  verify_document_alert_message_0: 'ยืนยันตัวตนเพื่อซื้อขายกับคนอื่น',
  verify_document_alert_message_1: 'หากต้องการซื้อขายกับคนอื่น ให้ยืนยันตัวตน ใช้บัตรประจำตัวและเวลาไม่กี่นาที',
  verify_document_alert_message_2: 'ผู้ซื้อขายไว้วางใจคนที่เราตรวจตัวตนแล้ว ยืนยันตัวตนของคุณ',
  verify_document_alert_message_3: 'มีบัตรประจำตัวอยู่กับตัวไหม? ยืนยันตัวตนเลย',
  verify_document_now: 'ยืนยันตัวตน',

  // Documents
  verify_document: 'ยืนยันบัตรประจำตัวของคุณ',
  verify_document_description:
    'เตรียมบัตรประจำตัว หนังสือเดินทาง หรือใบขับขี่ให้พร้อม ใช้เวลาประมาณ 3 นาที และมีแค่คนที่ตรวจเอกสารของคุณที่เห็น',
  verify_face_description: 'ขั้นต่อไปคือแสดงใบหน้าของคุณ ใช้เวลาไม่ถึงหนึ่งนาที',
  document_rejected: 'เอกสารของคุณไม่ผ่าน',
  kyc_rejected_description: 'เรารับเอกสารใหม่จากคุณไม่ได้ ถ้าคุณคิดว่าเป็นความผิดพลาด ทีมช่วยเหลือของเราจะดูอีกครั้งพร้อมกับคุณ',
  rejected: 'ไม่ผ่าน',
  rejected_reason: 'เหตุผล',
  portrait_photo: 'รูปใบหน้าของคุณ',
  // This and the next six entries share one frame, a step number and a subject. The number comes
  // from the caller because not everyone passes through the same steps: where the PAN card is not
  // asked for, the document type moves from step 3 to step 2 with no change to the wording. Count
  // from 1, as the number is shown as given. upload_face_image_step further down uses the same
  // frame and should change along with these.
  select_country_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: ประเทศของบัตรประจำตัว`,
  // Belongs to India, as document_pan_why explains. When it is left out, the numbers after it have
  // to close up.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: บัตร PAN ของคุณ`,
  select_id_type_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: ประเภทเอกสาร`,
  upload_id_image_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: รูปบัตรประจำตัว`,
  // The details typed here are compared with the identity card, which document_about_you_why tells
  // the reader, so they should be written exactly as on the card.
  enter_personal_info_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: ข้อมูลของคุณ`,
  // Covers the live check of the face; for a still photo of the face there is
  // upload_face_image_step.
  liveness_detection_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: ใบหน้าของคุณ`,
  // Needed when the identity card shows no date of birth, as document_dob_why says. Whether this
  // step exists is thus known once the card is, and a total number of steps announced earlier may
  // grow by one.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: วันเกิดของคุณ`,
  select_country_document: 'บัตรประจำตัวของคุณออกโดยประเทศไหน?',
  select_document_type: 'เอกสารที่คุณมีอยู่กับตัว',
  choose_upload_id_method: 'คุณต้องการเพิ่มบัตรประจำตัวด้วยวิธีไหน?',
  upload_image_from_device: 'ส่งรูป',
  id_photo: 'รูปบัตรประจำตัวของคุณ',
  face_photo: 'รูปใบหน้าของคุณ',
  id_acceptable_criteria_1: 'เห็นมุมทั้งสี่ในรูป',
  id_acceptable_criteria_2: 'อ่านได้ทุกคำ',
  id_unacceptable_criteria_1: 'ไม่ใช้สำเนา ภาพสแกน หรือภาพหน้าจอ',
  id_unacceptable_criteria_2: 'ไม่มีนิ้วหรือแสงสะท้อนบังข้อความ',
  id_unacceptable_criteria_3: 'ไม่ใช้เอกสารที่หมดอายุ',
  face_acceptable_criteria_1: 'เห็นใบหน้าทั้งหมดในรูป แสงสว่างพอ',
  face_unacceptable_criteria_1: 'ไม่ใส่หมวก หน้ากาก หรือแว่นกันแดด',
  face_unacceptable_criteria_2: 'ไม่ใช้ฟิลเตอร์หรือรูปที่ตัดต่อ',
  face_unacceptable_criteria_3: 'ไม่ถ่ายจากรูปอื่นหรือจากบัตรประจำตัว',
  good_picture: 'ดี',
  id_blurred: 'เบลอ',
  id_covered: 'ถูกบัง',
  id_glare: 'แสงสะท้อน',
  face_wearing_accessories: 'ใบหน้าถูกบัง',
  face_blurred: 'เบลอ',
  face_id_captured: 'ถ่ายจากบัตร',
  verify_id_header: 'บัตรประจำตัวของคุณ',
  verify_face_header: 'รูปใบหน้าของคุณ',
  verify_pan_card_header: 'บัตร PAN',
  verify_liveness_detection_face_header: 'ตรวจใบหน้า',
  verify_dob_proof_header: 'หลักฐานวันเกิดของคุณ',
  verify_id_over_paper_header: 'บัตรประจำตัวของคุณบนกระดาษที่เขียนด้วยมือ',
  verify_front_voter_id_header: 'ด้านหน้าของบัตรประจำตัว',
  verify_back_voter_id_header: 'ด้านหลังของบัตรประจำตัว',
  verify_man_hold_id_video_header: 'วิดีโอของคุณพร้อมบัตรประจำตัว',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'ยืนยันด้วยวิธีอื่น',
  feedback_placeholder: 'มีอะไรผิดพลาด? (ไม่บังคับ)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}: รูปใบหน้าของคุณ`,
  document_country_why: 'แต่ละประเทศมีเอกสารไม่เหมือนกัน เราจึงตรวจเอกสารของคุณตามกฎของประเทศนั้น',
  document_kind_why: 'เลือกเอกสารที่ยังไม่หมดอายุและมีอยู่กับตัว',
  document_pan_why: 'อินเดียกำหนดให้ใช้บัตร PAN เมื่อซื้อขายเหรียญ รูปเดียวก็พอ: ใช้เวลาหนึ่งนาที',
  document_id_why: 'เพื่อให้เรารู้ว่าเป็นคุณจริงๆ และมีแค่คนที่ตรวจเท่านั้นที่เห็น รูปเดียวก็พอ: ใช้เวลาหนึ่งนาที',
  document_face_why: 'เราเทียบกับรูปในบัตรประจำตัว เพื่อไม่ให้คนอื่นใช้บัตรของคุณ ใช้เวลาไม่กี่วินาที',
  document_about_you_why: 'เขียนทุกอย่างให้ตรงกับบัตรประจำตัว ใช้เวลาหนึ่งนาที',
  document_dob_why: 'บัตรประจำตัวของคุณไม่มีวันเกิด ให้เพิ่มเอกสารที่มีวันเกิด เช่น หนังสือเดินทางหรือสูติบัตร',
  document_last_name: 'นามสกุล',
  document_first_name: 'ชื่อและชื่อกลาง',
  document_date_of_birth: 'วันเกิด',
  nin_slip: 'ใบ NIN',
  documents_hand_in: 'ส่งให้ตรวจ',
  document_received: 'เราได้รับเอกสารของคุณแล้ว',
  documents_not_loaded: 'โหลดเอกสารของคุณไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  documents_to_next_level: 'ไปต่อระดับถัดไป',

  // Documents for level 2
  verify_voter_id_header: 'บัตรประจำตัวทั้งสองด้าน',
  documents_asked_first: 'ตรวจตัวตนของคุณครั้งเดียว แล้วคุณจะทำต่อได้',
  documents_once_more: 'บัตรประจำตัวของคุณผ่านแล้ว เหลือตรวจอีกอย่างเดียว แล้วคุณจะทำต่อได้',
  document_paper_why: 'เพื่อแสดงว่าบัตรประจำตัวเป็นของจริงและอยู่ในมือคุณวันนี้ มีแค่คนที่ตรวจเท่านั้นที่เห็น ใช้เวลาประมาณ 2 นาที',
  document_paper_how: 'เขียนข้อความนี้ด้วยมือบนกระดาษ วางบัตรประจำตัวบนกระดาษ แล้วถ่ายรูปเดียวให้เห็นทั้งสองอย่าง',
  document_voter_id_why: 'ด้านละรูปก็พอ: ใช้เวลาหนึ่งนาที มีแค่คนที่ตรวจเท่านั้นที่เห็น',
  document_video_why: 'เพื่อแสดงว่าไม่มีคนอื่นใช้บัตรประจำตัวของคุณ มีแค่คนที่ตรวจเท่านั้นที่เห็น ไม่กี่วินาทีก็พอ',
  document_new_code: 'ขอรหัสใหม่',

  // Photos and videos of documents, before they are sent
  document_take_image: 'ถ่ายรูป',
  document_retake_image: 'ถ่ายรูปใหม่',
  document_choose_image: 'เลือกรูป',
  document_choose_other_image: 'เลือกรูปอื่น',
  document_take_video: 'อัดวิดีโอ',
  document_retake_video: 'อัดวิดีโอใหม่',
  document_choose_video: 'เลือกวิดีโอ',
  document_choose_other_video: 'เลือกวิดีโออื่น',
  document_your_photo: 'รูปของคุณ',
  document_your_video: 'วิดีโอของคุณ',
  document_no_camera: 'ใช้กล้องของคุณไม่ได้ ให้อนุญาตในการตั้งค่าหรือเลือกรูป',
  document_no_camera_video: 'ใช้กล้องของคุณไม่ได้ ให้อนุญาตในการตั้งค่าหรือเลือกวิดีโอ',
  document_too_dark: 'รูปนี้ดูมืดเกินไปจนอ่านไม่ออก ให้ถ่ายใหม่ในที่สว่างกว่านี้',
  document_too_blurred: 'รูปนี้ดูเบลอ ถือโทรศัพท์ให้นิ่งแล้วถ่ายใหม่',
  document_too_small: 'รูปนี้ดูเล็กเกินไปจนอ่านไม่ออก ให้ถ่ายใกล้ขึ้นหรือเลือกรูปต้นฉบับ',
  document_send_anyway: 'ใช้รูปนี้',
  document_send_again: 'ส่งอีกครั้ง',
  document_sending: 'กำลังส่ง',
  document_uploaded: 'อัปโหลดแล้ว',

  // After the documents were handed in
  documents_checking: 'เรากำลังตรวจเอกสารของคุณ',
  documents_checking_leave: 'คุณออกจากหน้านี้ได้ เราจะตรวจต่อแล้วแจ้งให้ทราบ',
  documents_checking_go_on: 'ทันทีที่เอกสารผ่าน คุณทำต่อได้ที่นี่เลย',
  documents_checking_next: 'เมื่อทุกอย่างผ่านแล้ว คุณจะซื้อขายกับคนอื่นได้',
  documents_checking_one_more: 'หากต้องการซื้อขายกับคนอื่น คุณต้องส่งเอกสารเพิ่มด้วย',
  documents_phone_missing: 'ยืนยันเบอร์โทรศัพท์ของคุณด้วย: จำเป็นสำหรับการซื้อขายกับคนอื่น',
  documents_accepted: 'เอกสารของคุณผ่านแล้ว',
  documents_accepted_next: 'ตอนนี้คุณซื้อขายกับคนอื่นได้แล้ว',
  documents_accepted_one_more: 'เหลือตรวจอีกอย่างเดียว แล้วคุณจะซื้อขายกับคนอื่นได้',
  documents_refused: 'เอกสารบางอย่างต้องส่งใหม่',
  documents_refused_next: 'ส่งใหม่เฉพาะรายการที่เราแจ้งที่นี่ อย่างอื่นยังผ่านอยู่',
  documents_send_again: 'ส่งอีกครั้ง',
  documents_see_levels: 'ดูระดับของคุณ',

  // A check of the face
  liveness_reason: 'การมองกล้องช่วยให้เรารู้ว่าเป็นคุณจริงๆ ใช้เวลาประมาณ 20 วินาที และมีแค่คนที่ตรวจเอกสารของคุณที่เห็น',
  liveness_start: 'เริ่มตรวจใบหน้า',
  liveness_done_here: 'บนอุปกรณ์นี้เสร็จแล้ว',
  liveness_go_back: 'กลับไปที่อุปกรณ์ที่คุณเริ่มไว้ แล้วทำต่อที่นั่น',
  id_show_to_camera: 'หันบัตรประจำตัวของคุณให้กล้อง',
  id_waiting: 'เรากำลังตรวจบัตรประจำตัวของคุณ',
  liveness_verification_waiting_message: 'เรากำลังตรวจวิดีโอของคุณ',
  liveness_verification_error_message: 'ตรวจไม่สำเร็จ กรุณาลองอีกครั้ง หรือส่งเลขอ้างอิงนี้ให้ทีมช่วยเหลือของเรา:',
  liveness_verification_not_supported_media: 'ใช้กล้องที่นี่ไม่ได้ ให้ทำต่อในเบราว์เซอร์อื่นหรือบนโทรศัพท์ที่มีกล้อง',
  scan_qr_code_or_copy_link_on_another_device: 'สแกน QR ด้วยโทรศัพท์ของคุณ หรือเปิดลิงก์นี้บนโทรศัพท์',
  ekyc_too_many_failed_message: 'ลองหลายครั้งแล้วยังไม่สำเร็จ คุณยืนยันด้วยวิธีอื่นได้',
  verify_level_2_documents_guide_1: 'เตรียมบัตรประจำตัวไว้กับตัว: ตัวจริง ไม่ใช่สำเนา',
  verify_level_2_documents_guide_2: 'หาที่สว่างและไม่มีแสงสะท้อน',
  verify_level_2_documents_guide_3: 'ถอดหมวก หน้ากาก และแว่นกันแดด',
  verify_level_2_documents_guide_4: 'เผื่อเวลาประมาณ 3 นาที ระหว่างนั้นอย่าปิดหน้านี้',
  verify_level_2_click_verification_button: 'กดปุ่มเพื่อถ่ายรูปบัตรประจำตัวและใบหน้าของคุณ',
  sumsub_access_token_is_expired: 'หมดเวลาแล้ว กรุณาเริ่มตรวจใหม่',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `ฉันยอมรับให้ ${provider} ซึ่งเป็นบริษัทที่ตรวจเอกสารให้เรา ได้รับรูปบัตรประจำตัวและใบหน้าของฉัน`,
  ekyc_provider_agreement_missed: 'ทำเครื่องหมายในช่องนี้เพื่อดำเนินการต่อ',
  // Tells the reader what the outside company receives, without asking for anything. The entry
  // ekyc_provider_agreement says the same in the first person as the user's consent, and
  // ekyc_provider_agreement_missed asks for its box to be ticked. This one cannot stand in for
  // that consent. If what is handed over changes, both sentences have to change together, since
  // each names the photos of the card and of the face.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider} ซึ่งเป็นบริษัทที่ตรวจเอกสารให้เรา จะได้รับรูปบัตรประจำตัวและใบหน้าของคุณ`,
  ekyc_take_photos: 'ถ่ายรูปของคุณ',
  ekyc_check_failed: 'ตรวจไม่สำเร็จ กรุณาลองอีกครั้ง ในที่สว่างถ้าเป็นไปได้',

  // The app's own camera
  ekyc_face_verification: 'ใบหน้าของคุณ',
  ekyc_result: 'ผลการตรวจ',
  ekyc_step_not_support_on_current_version: 'อัปเดตแอปสำหรับขั้นตอนนี้',
  ekyc_capture_side_description: 'จัดด้านนี้ให้พอดีกรอบ:',
  ekyc_frontside_of_identity: 'ด้านหน้าของบัตรประจำตัว',
  ekyc_backside_of_identity: 'ด้านหลังของบัตรประจำตัว',
  ekyc_get_app: 'ดาวน์โหลดแอป',
  ekyc_only_reviewers: 'มีแค่คนที่ตรวจเอกสารของคุณที่เห็น',
  ekyc_choose_document: 'คุณมีเอกสารไหนอยู่กับตัว?',
  ekyc_choose_document_help: 'ใช้ตัวจริง: สำเนาหรือภาพหน้าจอจะไม่ผ่าน',
  ekyc_photo_page: 'หน้าที่มีรูปของคุณ',
  ekyc_capture_help: 'วางบนพื้นสีเข้มในที่สว่าง และอย่าให้นิ้วบังข้อความ',
  ekyc_check_photo: 'เห็นมุมทั้งสี่ในรูปและอ่านได้ทุกคำหรือไม่?',
  ekyc_retake: 'ถ่ายใหม่',
  ekyc_use_photo: 'ใช้รูปนี้',
  ekyc_change: 'เปลี่ยน',
  ekyc_typed_help: 'เราเทียบข้อมูลนี้กับบัตรประจำตัวของคุณ ใช้เวลาหนึ่งนาที',
  ekyc_document_ready: 'บัตรประจำตัวของคุณพร้อมแล้ว',
  ekyc_hand_in: 'ส่งให้ตรวจ',
  ekyc_no_camera: 'ใช้กล้องของคุณไม่ได้',
  ekyc_no_camera_help: 'อนุญาตให้ Vantorix ใช้กล้อง และปิดแอปอื่นที่ใช้กล้องอยู่ แล้วลองอีกครั้ง หรือยืนยันโดยไม่ใช้กล้องก็ได้',
  ekyc_open_settings: 'เปิดการตั้งค่า',
  ekyc_face_why: 'เพื่อแสดงว่าบัตรประจำตัวเป็นของคุณ ใช้เวลาประมาณ 5 วินาที และคุณไม่ต้องกดอะไร',
  ekyc_face_by_hand: 'อุปกรณ์นี้หาใบหน้าของคุณเองไม่ได้ จัดใบหน้าให้เต็มวงกลมแล้วกดเริ่ม: เราจะถ่ายสามรูปในสามวินาที',
  ekyc_face_start: 'ถ่ายรูปของฉัน',
  // Typed as a plain number and not through Values, so the caller passes the count itself and no
  // formatted text. Nothing is rounded: 2.4 would appear as 2.4, so a countdown should hand over
  // whole seconds. One form serves every count, because Thai nouns do not change in the plural: 1
  // วินาที, 3 วินาที. The instruction ekyc_face_by_hand promises three photos in three seconds, so
  // its text has to follow if that timing changes.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} วินาที`,
  ekyc_face_missing: 'มองเข้าไปในวงกลม',
  ekyc_face_not_alone: 'ในภาพควรมีแค่คุณคนเดียว',
  ekyc_face_cut_off: 'ถอยออกเล็กน้อย',
  ekyc_face_found: 'อยู่นิ่งๆ',
  ekyc_face_recording: 'มองตรงนี้ต่อไป',
  ekyc_face_outside: 'ขยับใบหน้าเข้ามาในวงกลม',
  ekyc_face_ready: 'รูปของคุณพร้อมแล้ว',
  ekyc_face_too_dark: 'มืดเกินไปจนเห็นใบหน้าไม่ชัด ให้เปิดไฟหรือหันไปทางหน้าต่าง',
  ekyc_face_not_sent: 'ยังไม่ได้ส่งรูปของคุณ',
  mde_cannot_process_file: 'บันทึกรูปนี้ไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  wrong_orientation: 'ถือโทรศัพท์ในแนวตั้ง',
  vantorix_ekyc_not_supported: 'การยืนยันนี้ใช้กล้องในแอปบนโทรศัพท์ของเรา เปิด Vantorix บนโทรศัพท์ของคุณเพื่อดำเนินการต่อ',
  vantorix_ekyc_only_support_newest_version: 'อัปเดตแอปเพื่อยืนยันตัวตน',
  update: 'อัปเดตแอป',
  upgrade_mobile_app_message: 'ต้องใช้แอปเวอร์ชันล่าสุด การอัปเดตใช้เวลาหนึ่งนาที',

  // How far one is
  more_details: 'รายละเอียด',
  learn_more: 'ดูเพิ่มเติม',
  kyc_verified_level_at: 'ระดับที่ถึงแล้ว:',
  kyc_market_quota_title: 'การลงประกาศ',
  kyc_market_quota_desc1: 'จำนวนที่มากกว่า:',
  and: 'และ',
  kyc_market_quota_desc2: '(ระดับอื่น: จำนวนน้อยกว่า หรือลงประกาศไม่ได้)',
  kyc_levels_open: 'สิ่งที่คุณทำได้',
  kyc_level_0_opens: 'รับเหรียญ',
  kyc_level_1_opens: 'ฝากและถอน',
  kyc_level_1b_opens: 'เหมือนเดิม ตรวจอีกอย่างเดียว แล้วคุณจะซื้อขายกับคนอื่นได้',
  kyc_level_2_opens: 'ซื้อขายกับคนอื่น',
  kyc_buying_limits: 'การซื้อเหรียญจากคนอื่น',
  // A ceiling per day, with the currency inside the value. Where there is no ceiling, kyc_no_limit
  // is the text to show; a zero passed here would read as "at most 0 per day", the very opposite.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `ไม่เกิน ${amount} ต่อวัน`,
  // Includes the level itself: 2 means level 2 and higher.
  kyc_levels_from: ({ level }: Values<'level'>) => `ระดับ ${level} ขึ้นไป`,
  kyc_no_limit: 'ไม่จำกัดต่อวัน',
  // Takes the level held at present, in contrast to kyc_level and kyc_gives_level, which look
  // ahead to the next one.
  kyc_at_level: ({ level }: Values<'level'>) => `คุณอยู่ระดับ ${level}`,
  // Finished items come first, then the total: 2 and 5 read as "2 of 5 done". Both are needed from
  // the same list, as nothing here checks that done stays within all. Items that do not apply to a
  // person should be missing from both counts, or the total could never be reached.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `เสร็จแล้ว ${done} จาก ${all}`,
  kyc_item_phone: 'เบอร์โทรศัพท์',
  kyc_item_documents: 'บัตรประจำตัว',
  kyc_item_full_documents: 'บัตรประจำตัวคู่กระดาษเขียนมือ',
  kyc_item_bank: 'บัญชีธนาคาร',
  kyc_item_long_time_trader: 'ซื้อขายมานาน',
  kyc_item_peers: 'คนอื่นไว้วางใจ',
  kyc_next_phone: 'ต่อไปคือเบอร์โทรศัพท์ของคุณ จำเป็นสำหรับการฝากและถอนเงิน',
  kyc_next_phone_coins: 'ต่อไปคือเบอร์โทรศัพท์ของคุณ จำเป็นสำหรับการถอนเหรียญและซื้อขายกับคนอื่น',
  kyc_next_basic_documents: 'ต่อไปคือบัตรประจำตัว มีสองขั้นตอน ต้องผ่านทั้งสองจึงจะซื้อขายกับคนอื่นได้',
  kyc_next_documents: 'ต่อไปคือบัตรประจำตัว จำเป็นสำหรับการซื้อขายกับคนอื่น',
  kyc_next_full_documents: 'ต่อไปคือการตรวจบัตรประจำตัวอีกครั้งเดียว จำเป็นสำหรับการซื้อขายกับคนอื่น',
  kyc_next_bank: 'ต่อไปคือบัญชีธนาคารของคุณ ผู้ซื้อขายคนอื่นจะเห็นว่าบัญชีตรวจแล้ว',
  kyc_refused: 'เอกสารของคุณไม่ผ่าน ดูว่าต้องแก้อะไร แล้วส่งใหม่อีกครั้ง',
  kyc_refused_bank: 'ยืนยันบัญชีธนาคารของคุณไม่สำเร็จ ดูเหตุผล แล้วลองอีกครั้ง',
  kyc_in_review: 'เรากำลังตรวจสิ่งที่คุณส่ง คุณออกจากหน้านี้ได้: ผลจะแสดงที่นี่',
  kyc_done_for_now: 'ตอนนี้ครบแล้ว ระดับที่สูงกว่านี้จะมาเมื่อคุณซื้อขาย',
  kyc_verify_bank: 'ยืนยันบัญชีธนาคารของคุณ',
  kyc_time_phone: 'ประมาณหนึ่งนาที เราจะส่งรหัสให้คุณทาง SMS',
  kyc_time_documents: 'ประมาณ 3 นาที เตรียมบัตรประจำตัวหรือหนังสือเดินทางให้พร้อม',
  kyc_time_documents_india: 'ประมาณ 4 นาที เตรียมบัตร PAN พร้อมกับบัตรประจำตัวหรือหนังสือเดินทาง',
  kyc_time_full_documents: 'ประมาณ 3 นาที เตรียมบัตรประจำตัว ปากกา และกระดาษให้พร้อม',
  kyc_time_bank: 'ประมาณหนึ่งนาที เตรียมเลขที่บัญชีให้พร้อม',
  kyc_time_bank_proof: 'ประมาณ 3 นาที เตรียมเลขที่บัญชีและหลักฐานว่าบัญชีเป็นของคุณให้พร้อม',
  kyc_privacy: 'มีแค่คนที่ตรวจเอกสารของคุณที่เห็น',
  kyc_questions: 'คำถามเรื่องการยืนยันตัวตน',
  kyc_rating_open: 'บอกเราว่าเป็นอย่างไร',
  kyc_rating_title: 'การยืนยันตัวตนเป็นอย่างไรบ้าง?',
  // The 5 is part of the sentence, so the score has to be on a scale of five stars. A value from a
  // ten-point scale would read as "8 of 5".
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} จาก 5 ดาว`,
  kyc_rating_comment: 'เราควรปรับปรุงอะไร? (ไม่บังคับ)',
  kyc_rating_send: 'ส่ง',
  kyc_rating_thanks: 'ขอบคุณ เราจะนำไปทำให้ง่ายขึ้น',
  kyc_rating_not_sent: 'ส่งไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',

  // Your bank account
  bank_not_verifiable_explanation_1: 'เอกสารของคุณผ่านชั่วคราว เรายังตรวจสอบอยู่',
  bank_not_verifiable_explanation_2: 'เมื่อตรวจเสร็จแล้ว คุณยืนยันบัญชีธนาคารได้ที่นี่',
  bank_proof: 'หลักฐานว่าบัญชีเป็นของคุณ',
  bank_verification_mismatched_warn: 'ชื่อบัญชีนี้ไม่ตรงกับชื่อในบัตรประจำตัว ให้ใช้บัญชีในชื่อของคุณเอง',
  bank_verification_mismatched_warns: 'ชื่อยังไม่ตรงกัน คุณลองได้อีกครั้งเดียว',
  bank_verification_over_mismatched: 'ชื่อไม่ตรงกัน ให้ติดต่อทีมช่วยเหลือของเราเพื่อยืนยันบัญชีธนาคารของคุณ',
  bank_verification_intro: 'ต้องเป็นบัญชีในชื่อของคุณเอง เราตรวจแค่ชื่อ: ไม่มีการหักเงินจากบัญชี',
  // Shows the name from the identity card so that it can be compared with the name on the account.
  // Pass it exactly as it is on the card, since shortening or reordering it would make a correct
  // account look wrong. That matters because, as bank_name_differs warns, after two or three
  // mistakes the account can be verified by the support team alone.
  bank_name_on_id: ({ name }: Values<'name'>) => `ในบัตรประจำตัว: ${name}`,
  bank_name_differs: 'ชื่อนี้ไม่ตรงกับชื่อในบัตรประจำตัว ถ้าผิดสองสามครั้ง จะมีแค่ทีมช่วยเหลือของเราที่ยืนยันบัญชีให้คุณได้',
  bank_proof_remove: 'นำไฟล์นี้ออก',
  bank_documents_first: 'ชื่อบัญชีต้องตรงกับบัตรประจำตัว คุณเพิ่มบัญชีได้ที่นี่เมื่อยืนยันบัตรประจำตัวแล้ว',
  bank_verifying: 'เรากำลังตรวจบัญชีของคุณ',
  bank_verifying_next: 'คุณออกจากหน้านี้ได้ เราจะตรวจต่อ',
  bank_verified: 'ยืนยันบัญชีธนาคารของคุณแล้ว',
  bank_verified_next: 'ตอนนี้ผู้ซื้อขายคนอื่นเห็นว่าคุณมีบัญชีธนาคารในชื่อของคุณเอง',
  bank_refused: 'ยืนยันบัญชีธนาคารของคุณไม่สำเร็จ',

  // Sharing the result with another wallet
  share_kyc_title: 'แชร์ผลของคุณ',
  share_kyc_result: 'ยอมรับและแชร์',
  share_kyc_result_term_1: 'แอปกระเป๋าเงินของคุณถามว่าคุณยืนยันตัวตนแล้วหรือไม่ เราตอบแค่ใช่หรือไม่ ไม่ส่งเอกสารของคุณ',
  share_phone_status_term: 'แอปกระเป๋าเงินของคุณถามว่าคุณยืนยันเบอร์โทรศัพท์แล้วหรือไม่ เราตอบแค่ใช่หรือไม่ ไม่บอกเบอร์',
  share_kyc_wallet: 'คำตอบจะไปที่กระเป๋านี้:',
  share_kyc_later: 'ไว้ทีหลัง',
  share_kyc_done: 'เสร็จแล้ว แอปกระเป๋าเงินของคุณจะได้คำตอบทันทีที่เรามีผล',
  share_kyc_result_error: 'แชร์ผลของคุณไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
};
