/*
 * Holds the Lao wording for proving who one is: phone number, identity documents, face, bank
 * account, the levels these lead to and the notices about them. Entries are fixed strings,
 * functions that fill a template string, or functions that return markup, so a caller must know
 * which kind it is using. Values are inserted as given, which leaves the formatting of dates,
 * amounts and limits to the caller. Several entries show the same personal code in different
 * sentences, and they agree only if they are given the same value.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Some fixed texts are only beginnings: account_coin_transfer_temporarily_disabled and
 * liveness_verification_error_message end in a colon, and the time or the reference number has to
 * be placed right after them. Others carry a rule in their wording, such as the 6 digits in
 * phone_code_incomplete or the 24 hours in phone_remove_consequence; these are literals, so a
 * change of the rule means editing the text as well. The list in conditions asks for a visible arm
 * and handwritten paper, so it does not suit a plain photo of a document.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>ຮູບຂອງທ່ານຕ້ອງຕົງຕາມເງື່ອນໄຂຕໍ່ໄປນີ້:</P>
      <Ul>
        <Li>ບໍ່ໄດ້ຕັດຕໍ່.</Li>
        <Li>ຄົມຊັດ, ບໍ່ມົວ.</Li>
        <Li>ເຫັນຄົບທັງສີ່ມຸມຂອງເອກະສານສະບັບຈິງ, ບໍ່ແມ່ນສຳເນົາ.</Li>
        <Li>ເຫັນແຂນທີ່ຖືເຈ້ຍຢ່າງຊັດເຈນ.</Li>
        <Li>ຂໍ້ຄວາມໃນເຈ້ຍຂຽນດ້ວຍມື.</Li>
      </Ul>
      <P>ພວກເຮົາບໍ່ສາມາດຮັບຮູບທີ່ຂາດເງື່ອນໄຂຂໍ້ໃດຂໍ້ໜຶ່ງ.</P>
    </>
  ),
  // The document name ends the line after a colon, so pass a name that can stand alone, such as
  // ບັດ PAN.
  note_before_upload: ({ docType }: Values<'docType'>) => `ກ່ອນອັບໂຫຼດ: ${docType}`,
  // Asks for two photos, front and back, although the key speaks of the front. Any one of four
  // documents will do: voter card, Aadhaar card, passport or driving licence. The space expression
  // after the comma is needed because JSX trims the end of a source line.
  verify_front_voter_id_instruction: () => (
    <VText>
      ຖ່າຍຮູບດ້ານໜ້າ 1 ຮູບ ແລະ ດ້ານຫຼັງ 1 ຮູບ ຂອງ <VText bold>ບັດຜູ້ມີສິດເລືອກຕັ້ງ</VText>, <VText bold>ບັດ Aadhaar</VText>,{' '}
      <VText bold>ໜັງສືຜ່ານແດນ</VText> ຫຼື <VText bold>ໃບຂັບຂີ່</VText> ຂອງທ່ານ.
    </VText>
  ),
  // Gives the whole task: hold the document beside the face, film, and say the quoted sentence.
  // That sentence stands again in man_hold_id_video_instruction, so change both together, or the
  // user is asked to say two different things. The final full stop and quotation mark have their
  // own source line, but JSX trims the indentation, so they still follow the code directly.
  // siteName() runs at each call, so the name is not fixed when the table is loaded.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      ຖືບັດປະຈຳຕົວ ຫຼື ໜັງສືຜ່ານແດນໄວ້ຂ້າງໃບໜ້າ, ຖ່າຍວິດີໂອ ແລ້ວເວົ້າວ່າ: "ມື້ນີ້ວັນທີ {current_date}. ຂ້ອຍຕ້ອງການຊື້ຄຣິບໂຕຢູ່ {siteName()} ດ້ວຍອີເມວ{' '}
      {your_email}. ລະຫັດຂອງຂ້ອຍແມ່ນ{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // Holds just the words to be spoken, without quotation marks or directions. Pass the same date,
  // email and code as to verify_man_hold_id_video_instruction. The space expression before the
  // coloured code keeps it apart from the word in front of it.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      ມື້ນີ້ວັນທີ {current_date}. ຂ້ອຍຕ້ອງການຊື້ຄຣິບໂຕຢູ່ {siteName()} ດ້ວຍອີເມວ {your_email}. ລະຫັດຂອງຂ້ອຍແມ່ນ{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Returns a plain string, so the code cannot be coloured as it is in the video texts. The note
  // to write by hand runs in the order email, date, code with one space between them: for E, D and
  // C the user reads 'E D C'. The single quotes show where the note begins and ends and are not
  // part of it.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `ວາງເອກະສານປະຈຳຕົວຂອງທ່ານໄວ້ເທິງເຈ້ຍທີ່ທ່ານຂຽນວ່າ '${your_email} ${current_date} ${random_instruction}'.`,
  // Tells the user the code without saying what to do with it. The parameter is randomInstruction
  // here and in the next two entries, but random_instruction in the longer instructions above, so
  // an object built for one group does not fit the other.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      ລະຫັດຢືນຢັນເອກະສານຂອງທ່ານແມ່ນ{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The code stands in the middle of the sentence, so a space expression is needed on both sides;
  // at the line breaks JSX would otherwise join it to the Lao words.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      ບອກລະຫັດ{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      ໃນວິດີໂອຂອງທ່ານ.
    </VText>
  ),
  // Despite the key, the text does not say that the code has expired. It shows the code and ends
  // with the label for the time left and a colon, so a countdown has to follow. The label is a
  // string expression because its leading space comes after a line break, where JSX would drop it
  // from plain text.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        ລະຫັດຂອງທ່ານ{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · ເວລາທີ່ເຫຼືອ:'}
    </VText>
  ),
  // The unit is in the text, so minutes is a bare number or range: 5 gives 5 ນາທີ in bold. The l2
  // type is set on both the outer and the inner VText, so change them together.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      ປົກກະຕິພວກເຮົາກວດເອກະສານໃນປະມານ{' '}
      <VText bold type="l2">
        {minutes} ນາທີ
      </VText>
    </VText>
  ),
  // Nodes describes the values to be shown, so the click handler is added to the type through an
  // intersection. The link is given no href, which leaves it to onClick to open the limits it
  // mentions. The quota is a daily limit and needs its currency.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      ຕອນນີ້ທ່ານຊື້ ແລະ ຂາຍຫຼຽນໄດ້ແລ້ວ, ວົງເງິນຕໍ່ມື້ແມ່ນ {quota}. <ExternalLink onClick={onClick}>(ເບິ່ງວົງເງິນ)</ExternalLink>
    </VText>
  ),
  // Here the user sends the message, the reverse of the SMS codes further down. The two numbers
  // must not be exchanged: userPhoneNumber follows the word for from, messengerPhoneNumber the
  // word for to. The message is bold so that the user can see exactly where it begins and ends.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      ເພື່ອຢືນຢັນເບີໂທຂອງທ່ານ, ໃຫ້ສົ່ງຂໍ້ຄວາມ <VText bold>{message}</VText> ຈາກເບີ <VText bold>{userPhoneNumber}</VText> ໄປຫາ{' '}
      <VText bold>{messengerPhoneNumber}</VText> ທາງ {messengerApp}.
    </VText>
  ),
  // The text names phone number, amount and sender in that order; the order of the parameters does
  // not matter, as they are matched by name. The amount must include its coin, 5 USDT and not 5.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) => `ຢືນຢັນເບີ ${phone_number} ເພື່ອຮັບ ${coin_amount} ຈາກ ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'ຍັງບໍ່ໄດ້ຮັບລະຫັດບໍ່? ກົດ "ຂໍໃຫ້ທີມຊ່ວຍເຫຼືອ".',
  // MB is written in the text, so the sizes are bare numbers: 10 and 50 give 10 MB for photos and
  // 50 MB for videos. All file types share one slot, so the caller joins them first, for example
  // JPG, PNG, MP4. The user needs one of the two listed proofs, not both.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      ອັບໂຫຼດເອກະສານອັນໃດອັນໜຶ່ງຕໍ່ໄປນີ້:
      <Ul>
        <Li>ໜັງສືຈາກທະນາຄານທີ່ຢັ້ງຢືນບັນຊີຂອງທ່ານ, ຫຼື ຫຼັກຖານອື່ນກ່ຽວກັບບັນຊີ</Li>
        <Li>ວິດີໂອບັນທຶກໜ້າຈໍຂໍ້ມູນສ່ວນຕົວຂອງທ່ານໃນແອັບທະນາຄານ, ທີ່ເຫັນຊື່, ເລກບັດປະຈຳຕົວ ແລະ ເບີໂທຂອງທ່ານ</Li>
      </Ul>
      ປະເພດໄຟລ໌: {extensions}. ຮູບບໍ່ເກີນ {uploadImageSizeLimitInMB} MB, ວິດີໂອບໍ່ເກີນ {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Unlike bank_proof_description, this adds no unit, so max_size has to be complete: 10 MB and
  // not 10.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `ແຕ່ລະໄຟລ໌ບໍ່ເກີນ ${max_size}`,
  // Takes the level to be reached, not the present one: somebody at level 1 who verifies for level
  // 2 gets 2. The present level belongs in kyc_at_level.
  kyc_level: ({ level }: Values<'level'>) => `ຢືນຢັນເພື່ອຂຶ້ນລະດັບ ${level}`,
  ekyc_identity_verification: 'ຢືນຢັນຕົວຕົນ',
  kyc_gives_level: ({ level }: Values<'level'>) => `ໄດ້ຂຶ້ນລະດັບ ${level}`,
  // The word for level is part of the text, so pass only 2; a value that already contains the word
  // would repeat it.
  level_name: ({ level }: Values<'level'>) => `ລະດັບ ${level}`,
  verify_now_button: 'ຢືນຢັນດຽວນີ້',

  // Your phone number
  addPhone: 'ເພີ່ມເບີໂທຂອງທ່ານ',
  needAddPhone: 'ບັນຊີຂອງທ່ານຍັງບໍ່ມີເບີໂທ.',
  phone_verification_transaction_purpose: 'ພວກເຮົາຈະສົ່ງລະຫັດໃຫ້ທ່ານທາງ SMS. ຜູ້ຊື້ຂາຍຄົນອື່ນຈະເຫັນພຽງວ່າ ເບີຂອງທ່ານຢືນຢັນແລ້ວ.',
  sure_phone_resend: 'ສົ່ງລະຫັດໃໝ່',
  verify_phone: 'ຢືນຢັນເບີໂທຂອງທ່ານ',
  verify_phone_now: 'ຢືນຢັນເບີໂທ',
  verify_now_to_proceed_with_transaction: 'ໃຊ້ເວລາ 1 ນາທີ. ຕ້ອງຢືນຢັນກ່ອນຈຶ່ງຖອນ ແລະ ຊື້ຂາຍໄດ້.',
  phone_field: 'ເບີໂທ',
  phone_number_missing: 'ປ້ອນເບີໂທຂອງທ່ານ.',
  phone_code_request: 'ສົ່ງລະຫັດທາງ SMS',
  // Says that an SMS has been sent. If the code is given by voice, use phone_code_called, or the
  // user waits for a message that does not come.
  phone_code_texted: ({ number }: Values<'number'>) => `ພວກເຮົາສົ່ງລະຫັດທາງ SMS ໄປຫາ ${number} ແລ້ວ.`,
  // Describes a call going on now, so it fits only while the phone can be expected to ring.
  phone_code_called: ({ number }: Values<'number'>) => `ພວກເຮົາກຳລັງໂທຫາ ${number} ເພື່ອບອກລະຫັດໃຫ້ທ່ານ.`,
  phone_code_incomplete: 'ປ້ອນລະຫັດໃຫ້ຄົບ 6 ຕົວເລກ.',
  phone_code_check: 'ຢືນຢັນເບີ',
  phone_use_other_number: 'ໃຊ້ເບີອື່ນ',
  phone_support_request: 'ຂໍໃຫ້ທີມຊ່ວຍເຫຼືອ',
  phone_support_requested: 'ພວກເຮົາແຈ້ງທີມຊ່ວຍເຫຼືອແລ້ວ. ທີມງານຈະຕອບທ່ານທາງອີເມວ.',
  phoneRequestRemoval: 'ລຶບເບີໂທຂອງທ່ານ',
  // Asks for the code without naming SMS, so it also works where the code field is shown again and
  // the way of sending is not repeated. A code with too few digits is answered by
  // phone_code_incomplete.
  phone_code_awaited: ({ number }: Values<'number'>) => `ປ້ອນລະຫັດທີ່ພວກເຮົາສົ່ງໄປຫາ ${number}.`,
  phone_remove: 'ລຶບ',
  phone_remove_consequence: 'ທ່ານຈະຊື້ຂາຍ ຫຼື ຖອນບໍ່ໄດ້ຈົນກວ່າຈະຢືນຢັນເບີໃໝ່. ຫຼັງຈາກຢືນຢັນແລ້ວ, ຕ້ອງລໍຖ້າອີກ 24 ຊົ່ວໂມງ ຈຶ່ງຖອນ ຫຼື ສົ່ງເງິນ ຫຼື ຫຼຽນໄດ້.',
  phone_remove_needs_authenticator: 'ເພື່ອລຶບເບີໂທ, ພວກເຮົາຕ້ອງການລະຫັດຈາກແອັບ Authenticator ຂອງທ່ານ. ເປີດໃຊ້ແອັບນີ້ໃນການຕັ້ງຄ່າກ່ອນ.',
  phone_authenticator_settings: 'ເປີດໃຊ້ແອັບ Authenticator',
  phone_authenticator_code: 'ລະຫັດຈາກແອັບ Authenticator ຂອງທ່ານ',
  phone_wrong_authenticator_code: 'ລະຫັດນີ້ບໍ່ຖືກຕ້ອງ. ປ້ອນລະຫັດຫຼ້າສຸດຈາກແອັບ Authenticator ຂອງທ່ານ.',
  phone_removed: 'ລຶບເບີໂທຂອງທ່ານແລ້ວ.',

  // What stands at the top of pages
  access_limited: 'ບາງຢ່າງໃນບັນຊີຂອງທ່ານຖືກປິດໄວ້.',
  you_need: 'ເພື່ອກັບມາໃຊ້ໄດ້ທຸກຢ່າງ:',
  verify_now: 'ຢືນຢັນຕົວຕົນ',
  account_coin_transfer_temporarily_disabled:
    'ເພື່ອປົກປ້ອງທ່ານ, ຕອນນີ້ທ່ານຍັງຖອນ ຫຼື ສົ່ງເງິນ ຫຼື ຫຼຽນບໍ່ໄດ້. ຖ້າຜູ້ຊື້ຈ່າຍເງິນໃຫ້ທ່ານແລ້ວ, ທ່ານຍັງມອບຫຼຽນໃຫ້ຜູ້ຊື້ໄດ້. ທ່ານຈະຖອນ ແລະ ສົ່ງໄດ້ອີກຕັ້ງແຕ່:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) => `${service} ຂອງທ່ານກຳລັງລໍຖ້າການອະນຸມັດ. ເວລາອະນຸມັດ:`,
  // The device name stands between a colon and a full stop. When no name is known,
  // new_device_unknown is worded as a noun and fits this slot, while an empty value would leave
  // the two marks side by side.
  new_device_signed_in: ({ device }: Values<'device'>) => `ບັນຊີຂອງທ່ານຖືກເປີດໃນອຸປະກອນໃໝ່: ${device}.`,
  new_device_unknown: 'ອຸປະກອນທີ່ບໍ່ຮູ້ຈັກ',
  new_device_check: 'ບໍ່ແມ່ນທ່ານບໍ່? ກວດອຸປະກອນຂອງທ່ານ',
  verify_phone_alert_message_0: 'ຢືນຢັນເບີໂທຂອງທ່ານ ເພື່ອຊື້ຂາຍ ແລະ ສົ່ງຫຼຽນ.',
  verify_phone_alert_message_1: 'ຕ້ອງມີເບີໂທທີ່ຢືນຢັນແລ້ວ ຈຶ່ງຊື້ຂາຍ ແລະ ສົ່ງຫຼຽນໄດ້. SMS ດຽວກໍຢືນຢັນໄດ້.',
  verify_phone_alert_message_2: 'ປົກປ້ອງບັນຊີຂອງທ່ານ: ຢືນຢັນເບີໂທ.',
  verify_phone_alert_message_3: 'ທ່ານຍັງຊື້ຂາຍກັບຄົນອື່ນບໍ່ໄດ້ ຈົນກວ່າຈະຢືນຢັນເບີໂທ.',
  verify_document_alert_message_0: 'ຢືນຢັນຕົວຕົນເພື່ອຊື້ຂາຍກັບຄົນອື່ນ.',
  verify_document_alert_message_1: 'ເພື່ອຊື້ຂາຍກັບຄົນອື່ນ, ໃຫ້ຢືນຢັນຕົວຕົນ. ກຽມເອກະສານປະຈຳຕົວ ແລະ ເວລາບໍ່ເທົ່າໃດນາທີ.',
  verify_document_alert_message_2: 'ຜູ້ຊື້ຂາຍໄວ້ໃຈຄົນທີ່ພວກເຮົາກວດຕົວຕົນແລ້ວ. ຢືນຢັນຕົວຕົນຂອງທ່ານ.',
  verify_document_alert_message_3: 'ມີເອກະສານປະຈຳຕົວຢູ່ກັບຕົວບໍ່? ຢືນຢັນຕົວຕົນດຽວນີ້.',
  verify_document_now: 'ຢືນຢັນຕົວຕົນ',

  // Documents
  verify_document: 'ຢືນຢັນເອກະສານປະຈຳຕົວ',
  verify_document_description:
    'ກຽມບັດປະຈຳຕົວ, ໜັງສືຜ່ານແດນ ຫຼື ໃບຂັບຂີ່ຂອງທ່ານໄວ້. ໃຊ້ເວລາປະມານ 3 ນາທີ, ແລະ ມີແຕ່ຜູ້ທີ່ກວດເອກະສານຂອງທ່ານເທົ່ານັ້ນທີ່ເຫັນ.',
  verify_face_description: 'ຕອນນີ້ໃຫ້ສະແດງໃບໜ້າຂອງທ່ານ. ໃຊ້ເວລາບໍ່ຮອດ 1 ນາທີ.',
  document_rejected: 'ພວກເຮົາຮັບເອກະສານຂອງທ່ານບໍ່ໄດ້',
  kyc_rejected_description: 'ພວກເຮົາຮັບເອກະສານໃໝ່ຈາກທ່ານບໍ່ໄດ້ແລ້ວ. ຖ້າທ່ານຄິດວ່າມີຄວາມຜິດພາດ, ທີມຊ່ວຍເຫຼືອຈະກວດຄືນໃໝ່ນຳທ່ານ.',
  rejected: 'ບໍ່ຜ່ານ',
  rejected_reason: 'ເຫດຜົນ',
  portrait_photo: 'ຮູບໃບໜ້າຂອງທ່ານ',
  // The number is passed in because the steps vary: the PAN card is for India, and proof of the
  // date of birth is for documents that do not show it. Number only the steps a user really gets,
  // so that somebody without the PAN step sees 1, 2, 3 and no gap.
  select_country_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ປະເທດທີ່ອອກເອກະສານ`,
  // Belongs to the Indian case explained in document_pan_why. When this step is left out, the
  // numbers passed to the titles after it move down by one.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ບັດ PAN ຂອງທ່ານ`,
  // Relies on the country chosen in select_country_step, since documents differ by country, so it
  // has to come after that step.
  select_id_type_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ປະເພດເອກະສານ`,
  upload_id_image_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ຮູບເອກະສານປະຈຳຕົວ`,
  enter_personal_info_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ຂໍ້ມູນຂອງທ່ານ`,
  // Names the face without mentioning a photo, which suits a live check. Where a picture of the
  // face is handed in, upload_face_image_step is the matching title.
  liveness_detection_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ໃບໜ້າຂອງທ່ານ`,
  // The title gives only the date of birth; that a document is wanted, such as a passport or birth
  // certificate, is said in document_dob_why, so show the two together.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ວັນເດືອນປີເກີດ`,
  select_country_document: 'ເອກະສານປະຈຳຕົວຂອງທ່ານອອກໂດຍປະເທດໃດ?',
  select_document_type: 'ເອກະສານທີ່ທ່ານມີຢູ່ກັບຕົວ',
  choose_upload_id_method: 'ທ່ານຢາກເພີ່ມເອກະສານປະຈຳຕົວແນວໃດ?',
  upload_image_from_device: 'ສົ່ງຮູບ',
  id_photo: 'ຮູບເອກະສານປະຈຳຕົວຂອງທ່ານ',
  face_photo: 'ຮູບໃບໜ້າຂອງທ່ານ',
  id_acceptable_criteria_1: 'ເຫັນຄົບທັງສີ່ມຸມໃນຮູບ.',
  id_acceptable_criteria_2: 'ອ່ານໄດ້ທຸກຕົວໜັງສື.',
  id_unacceptable_criteria_1: 'ບໍ່ຮັບສຳເນົາ, ຮູບສະແກນ ຫຼື ຮູບໜ້າຈໍ.',
  id_unacceptable_criteria_2: 'ບໍ່ໃຫ້ນິ້ວມື ຫຼື ແສງສະທ້ອນບັງຕົວໜັງສື.',
  id_unacceptable_criteria_3: 'ບໍ່ຮັບເອກະສານທີ່ໝົດອາຍຸແລ້ວ.',
  face_acceptable_criteria_1: 'ເຫັນໝົດທັງໃບໜ້າ, ມີແສງພຽງພໍ.',
  face_unacceptable_criteria_1: 'ບໍ່ໃສ່ໝວກ, ຜ້າອັດປາກ ຫຼື ແວ່ນຕາກັນແດດ.',
  face_unacceptable_criteria_2: 'ບໍ່ໃຊ້ຟິວເຕີ ຫຼື ຮູບທີ່ຕັດຕໍ່.',
  face_unacceptable_criteria_3: 'ບໍ່ຖ່າຍຈາກຮູບອື່ນ ຫຼື ຈາກບັດປະຈຳຕົວ.',
  good_picture: 'ດີ',
  id_blurred: 'ມົວ',
  id_covered: 'ຖືກບັງ',
  id_glare: 'ແສງສະທ້ອນ',
  face_wearing_accessories: 'ໃບໜ້າຖືກບັງ',
  face_blurred: 'ມົວ',
  face_id_captured: 'ຖ່າຍຈາກບັດ',
  verify_id_header: 'ເອກະສານປະຈຳຕົວຂອງທ່ານ',
  verify_face_header: 'ຮູບໃບໜ້າຂອງທ່ານ',
  verify_pan_card_header: 'ບັດ PAN',
  verify_liveness_detection_face_header: 'ກວດໃບໜ້າ',
  verify_dob_proof_header: 'ຫຼັກຖານວັນເດືອນປີເກີດ',
  verify_id_over_paper_header: 'ເອກະສານປະຈຳຕົວເທິງເຈ້ຍທີ່ຂຽນດ້ວຍມື',
  verify_front_voter_id_header: 'ດ້ານໜ້າຂອງບັດ',
  verify_back_voter_id_header: 'ດ້ານຫຼັງຂອງບັດ',
  verify_man_hold_id_video_header: 'ວິດີໂອຂອງທ່ານຖືບັດປະຈຳຕົວ',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'ຢືນຢັນດ້ວຍວິທີອື່ນ',
  feedback_placeholder: 'ມີບັນຫາຫຍັງ? (ບໍ່ບັງຄັບ)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}: ຮູບໃບໜ້າຂອງທ່ານ`,
  document_country_why: 'ແຕ່ລະປະເທດມີເອກະສານບໍ່ຄືກັນ, ພວກເຮົາຈຶ່ງກວດເອກະສານຂອງທ່ານຕາມກົດຂອງປະເທດນັ້ນ.',
  document_kind_why: 'ເລືອກອັນທີ່ຍັງບໍ່ໝົດອາຍຸ ແລະ ມີຢູ່ກັບຕົວ.',
  document_pan_why: 'ປະເທດອິນເດຍຕ້ອງການບັດ PAN ເມື່ອທ່ານຊື້ຂາຍຫຼຽນ. ຮູບດຽວກໍພໍ: ໃຊ້ເວລາ 1 ນາທີ.',
  document_id_why: 'ມັນບອກພວກເຮົາວ່າແມ່ນທ່ານແທ້, ແລະ ມີແຕ່ຜູ້ທີ່ກວດເອກະສານເທົ່ານັ້ນທີ່ເຫັນ. ຮູບດຽວກໍພໍ: ໃຊ້ເວລາ 1 ນາທີ.',
  document_face_why: 'ພວກເຮົາທຽບກັບຮູບໃນເອກະສານປະຈຳຕົວ, ເພື່ອບໍ່ໃຫ້ຄົນອື່ນເອົາໄປໃຊ້. ໃຊ້ເວລາບໍ່ເທົ່າໃດວິນາທີ.',
  document_about_you_why: 'ຂຽນທຸກຢ່າງໃຫ້ຄືກັນກັບໃນເອກະສານປະຈຳຕົວ. ໃຊ້ເວລາ 1 ນາທີ.',
  document_dob_why: 'ເອກະສານປະຈຳຕົວຂອງທ່ານບໍ່ໄດ້ບອກວັນເດືອນປີເກີດ. ເພີ່ມເອກະສານທີ່ມີວັນເດືອນປີເກີດ, ເຊັ່ນ ໜັງສືຜ່ານແດນ ຫຼື ໃບແຈ້ງເກີດ.',
  document_last_name: 'ນາມສະກຸນ',
  document_first_name: 'ຊື່ ແລະ ຊື່ກາງ',
  document_date_of_birth: 'ວັນເດືອນປີເກີດ',
  nin_slip: 'ໃບ NIN',
  documents_hand_in: 'ສົ່ງໄປກວດ',
  document_received: 'ພວກເຮົາໄດ້ຮັບເອກະສານຂອງທ່ານແລ້ວ.',
  documents_not_loaded: 'ໂຫຼດເອກະສານຂອງທ່ານບໍ່ໄດ້. ກວດອິນເຕີເນັດ ແລ້ວລອງໃໝ່.',
  documents_to_next_level: 'ໄປລະດັບຕໍ່ໄປ',

  // Documents for level 2
  verify_voter_id_header: 'ທັງສອງດ້ານຂອງບັດ',
  documents_asked_first: 'ກວດຕົວຕົນຂອງທ່ານເທື່ອດຽວ, ແລ້ວກໍສືບຕໍ່ໄດ້.',
  documents_once_more: 'ເອກະສານປະຈຳຕົວຂອງທ່ານຜ່ານແລ້ວ. ກວດອີກຢ່າງດຽວ, ແລ້ວກໍສືບຕໍ່ໄດ້.',
  document_paper_why:
    'ມັນບອກວ່າເອກະສານປະຈຳຕົວຂອງທ່ານເປັນຂອງແທ້ ແລະ ຢູ່ໃນມືທ່ານມື້ນີ້, ແລະ ມີແຕ່ຜູ້ທີ່ກວດເອກະສານເທົ່ານັ້ນທີ່ເຫັນ. ໃຊ້ເວລາປະມານ 2 ນາທີ.',
  document_paper_how: 'ຂຽນຂໍ້ຄວາມນີ້ດ້ວຍມືໃສ່ເຈ້ຍ. ວາງເອກະສານປະຈຳຕົວໄວ້ເທິງເຈ້ຍ, ແລ້ວຖ່າຍທັງສອງໃນຮູບດຽວກັນ.',
  document_voter_id_why: 'ດ້ານລະຮູບດຽວກໍພໍ: ໃຊ້ເວລາ 1 ນາທີ. ມີແຕ່ຜູ້ທີ່ກວດເອກະສານເທົ່ານັ້ນທີ່ເຫັນ.',
  document_video_why: 'ມັນບອກວ່າບໍ່ມີຄົນອື່ນໃຊ້ເອກະສານຂອງທ່ານ, ແລະ ມີແຕ່ຜູ້ທີ່ກວດເອກະສານເທົ່ານັ້ນທີ່ເຫັນ. ບໍ່ເທົ່າໃດວິນາທີກໍພໍ.',
  document_new_code: 'ຂໍລະຫັດໃໝ່',

  // Photos and videos of documents, before they are sent
  document_take_image: 'ຖ່າຍຮູບ',
  document_retake_image: 'ຖ່າຍຮູບໃໝ່',
  document_choose_image: 'ເລືອກຮູບ',
  document_choose_other_image: 'ເລືອກຮູບອື່ນ',
  document_take_video: 'ຖ່າຍວິດີໂອ',
  document_retake_video: 'ຖ່າຍວິດີໂອໃໝ່',
  document_choose_video: 'ເລືອກວິດີໂອ',
  document_choose_other_video: 'ເລືອກວິດີໂອອື່ນ',
  document_your_photo: 'ຮູບຂອງທ່ານ',
  document_your_video: 'ວິດີໂອຂອງທ່ານ',
  document_no_camera: 'ພວກເຮົາໃຊ້ກ້ອງຂອງທ່ານບໍ່ໄດ້. ອະນຸຍາດໃຫ້ໃຊ້ກ້ອງໃນການຕັ້ງຄ່າ, ຫຼື ເລືອກຮູບທີ່ມີແລ້ວ.',
  document_no_camera_video: 'ພວກເຮົາໃຊ້ກ້ອງຂອງທ່ານບໍ່ໄດ້. ອະນຸຍາດໃຫ້ໃຊ້ກ້ອງໃນການຕັ້ງຄ່າ, ຫຼື ເລືອກວິດີໂອທີ່ມີແລ້ວ.',
  document_too_dark: 'ຮູບນີ້ເບິ່ງຄືວ່າມືດເກີນໄປຈົນອ່ານບໍ່ໄດ້. ຖ່າຍໃໝ່ໃນບ່ອນທີ່ແຈ້ງກວ່ານີ້.',
  document_too_blurred: 'ຮູບນີ້ເບິ່ງຄືວ່າມົວ. ຖືໂທລະສັບໃຫ້ນິ້ງ ແລ້ວຖ່າຍໃໝ່.',
  document_too_small: 'ຮູບນີ້ເບິ່ງຄືວ່ານ້ອຍເກີນໄປຈົນອ່ານບໍ່ໄດ້. ຖ່າຍໃກ້ກວ່ານີ້, ຫຼື ເລືອກຮູບຕົ້ນສະບັບ.',
  document_send_anyway: 'ໃຊ້ຮູບນີ້ເລີຍ',
  document_send_again: 'ສົ່ງໃໝ່',
  document_sending: 'ກຳລັງສົ່ງ',
  document_uploaded: 'ອັບໂຫຼດແລ້ວ',

  // After the documents were handed in
  documents_checking: 'ພວກເຮົາກຳລັງກວດເອກະສານຂອງທ່ານ',
  documents_checking_leave: 'ທ່ານອອກຈາກໜ້ານີ້ໄດ້. ພວກເຮົາກວດຕໍ່ ແລະ ຈະແຈ້ງໃຫ້ທ່ານຮູ້.',
  documents_checking_go_on: 'ເມື່ອເອກະສານຜ່ານແລ້ວ, ທ່ານສືບຕໍ່ຢູ່ບ່ອນນີ້ໄດ້ເລີຍ.',
  documents_checking_next: 'ເມື່ອທຸກຢ່າງຜ່ານແລ້ວ, ທ່ານຈະຊື້ຂາຍກັບຄົນອື່ນໄດ້.',
  documents_checking_one_more: 'ເພື່ອຊື້ຂາຍກັບຄົນອື່ນ, ທ່ານຕ້ອງສົ່ງເອກະສານເພີ່ມອີກ.',
  documents_phone_missing: 'ຢືນຢັນເບີໂທຂອງທ່ານນຳ: ຕ້ອງມີເບີທີ່ຢືນຢັນແລ້ວ ຈຶ່ງຊື້ຂາຍກັບຄົນອື່ນໄດ້.',
  documents_accepted: 'ເອກະສານຂອງທ່ານຜ່ານແລ້ວ',
  documents_accepted_next: 'ຕອນນີ້ທ່ານຊື້ຂາຍກັບຄົນອື່ນໄດ້ແລ້ວ.',
  documents_accepted_one_more: 'ກວດອີກຢ່າງດຽວ, ແລ້ວທ່ານຈະຊື້ຂາຍກັບຄົນອື່ນໄດ້.',
  documents_refused: 'ມີເອກະສານທີ່ຕ້ອງສົ່ງໃໝ່',
  documents_refused_next: 'ສົ່ງໃໝ່ສະເພາະທີ່ມີໃນລາຍການນີ້. ນອກນັ້ນຜ່ານແລ້ວ.',
  documents_send_again: 'ສົ່ງໃໝ່',
  documents_see_levels: 'ເບິ່ງລະດັບຂອງທ່ານ',

  // A check of the face
  liveness_reason: 'ພຽງເບິ່ງເຂົ້າກ້ອງ ພວກເຮົາກໍຮູ້ວ່າແມ່ນທ່ານແທ້. ໃຊ້ເວລາປະມານ 20 ວິນາທີ, ແລະ ມີແຕ່ຜູ້ທີ່ກວດເອກະສານຂອງທ່ານເທົ່ານັ້ນທີ່ເຫັນ.',
  liveness_start: 'ເລີ່ມກວດໃບໜ້າ',
  liveness_done_here: 'ສຳເລັດແລ້ວໃນອຸປະກອນນີ້',
  liveness_go_back: 'ກັບໄປອຸປະກອນທີ່ທ່ານເລີ່ມ. ທ່ານສືບຕໍ່ຢູ່ບ່ອນນັ້ນໄດ້.',
  id_show_to_camera: 'ຍື່ນເອກະສານປະຈຳຕົວໃສ່ກ້ອງ',
  id_waiting: 'ພວກເຮົາກຳລັງກວດເອກະສານປະຈຳຕົວຂອງທ່ານ.',
  liveness_verification_waiting_message: 'ພວກເຮົາກຳລັງກວດວິດີໂອຂອງທ່ານ.',
  liveness_verification_error_message: 'ກວດບໍ່ສຳເລັດ. ລອງໃໝ່, ຫຼື ສົ່ງເລກອ້າງອີງນີ້ໃຫ້ທີມຊ່ວຍເຫຼືອ:',
  liveness_verification_not_supported_media: 'ພວກເຮົາໃຊ້ກ້ອງຢູ່ບ່ອນນີ້ບໍ່ໄດ້. ສືບຕໍ່ໃນບຣາວເຊີອື່ນ, ຫຼື ໃນໂທລະສັບທີ່ມີກ້ອງ.',
  scan_qr_code_or_copy_link_on_another_device: 'ໃຊ້ໂທລະສັບສະແກນລະຫັດນີ້, ຫຼື ເປີດລິ້ງນີ້ໃນໂທລະສັບ',
  ekyc_too_many_failed_message: 'ລອງຫຼາຍເທື່ອແລ້ວກໍຍັງບໍ່ໄດ້. ທ່ານຢືນຢັນດ້ວຍວິທີອື່ນໄດ້.',
  verify_level_2_documents_guide_1: 'ກຽມເອກະສານປະຈຳຕົວໄວ້: ສະບັບຈິງ, ບໍ່ແມ່ນສຳເນົາ.',
  verify_level_2_documents_guide_2: 'ຊອກບ່ອນທີ່ແຈ້ງ ແລະ ບໍ່ມີແສງສະທ້ອນ.',
  verify_level_2_documents_guide_3: 'ຖອດໝວກ, ຜ້າອັດປາກ ແລະ ແວ່ນຕາກັນແດດອອກ.',
  verify_level_2_documents_guide_4: 'ໃຊ້ເວລາປະມານ 3 ນາທີ. ຢ່າປິດໜ້ານີ້ໃນລະຫວ່າງນັ້ນ.',
  verify_level_2_click_verification_button: 'ກົດປຸ່ມເພື່ອຖ່າຍຮູບເອກະສານປະຈຳຕົວ ແລະ ໃບໜ້າຂອງທ່ານ.',
  sumsub_access_token_is_expired: 'ໝົດເວລາແລ້ວ. ເລີ່ມກວດໃໝ່.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `ຂ້ອຍຍິນຍອມໃຫ້ ${provider}, ບໍລິສັດທີ່ກວດເອກະສານໃຫ້ Vantorix, ຮັບຮູບເອກະສານປະຈຳຕົວ ແລະ ຮູບໃບໜ້າຂອງຂ້ອຍ.`,
  ekyc_provider_agreement_missed: 'ໝາຍໃສ່ຊ່ອງນີ້ເພື່ອສືບຕໍ່.',
  // States in our own voice what ekyc_provider_agreement has the user accept in the first person.
  // Both list the same two things, photos of the document and of the face, so a change in what is
  // handed over must be made in both. This text only informs, so it cannot stand in for the
  // agreement where the user has to tick a box.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, ບໍລິສັດທີ່ກວດເອກະສານໃຫ້ພວກເຮົາ, ຈະໄດ້ຮັບຮູບເອກະສານປະຈຳຕົວ ແລະ ຮູບໃບໜ້າຂອງທ່ານ.`,
  ekyc_take_photos: 'ຖ່າຍຮູບຂອງທ່ານ',
  ekyc_check_failed: 'ກວດບໍ່ສຳເລັດ. ລອງອີກເທື່ອໜຶ່ງ, ຖ້າເປັນໄປໄດ້ໃຫ້ຢູ່ບ່ອນທີ່ແຈ້ງ.',

  // The app's own camera
  ekyc_face_verification: 'ໃບໜ້າຂອງທ່ານ',
  ekyc_result: 'ຜົນກວດ',
  ekyc_step_not_support_on_current_version: 'ອັບເດດແອັບເພື່ອເຮັດຂັ້ນຕອນນີ້',
  ekyc_capture_side_description: 'ວາງດ້ານນີ້ໃຫ້ພໍດີໃນກອບ:',
  ekyc_frontside_of_identity: 'ດ້ານໜ້າຂອງບັດ',
  ekyc_backside_of_identity: 'ດ້ານຫຼັງຂອງບັດ',
  ekyc_get_app: 'ດາວໂຫຼດແອັບ',
  ekyc_only_reviewers: 'ມີແຕ່ຜູ້ທີ່ກວດເອກະສານຂອງທ່ານເທົ່ານັ້ນທີ່ເຫັນ.',
  ekyc_choose_document: 'ທ່ານມີເອກະສານໃດຢູ່ກັບຕົວ?',
  ekyc_choose_document_help: 'ໃຊ້ສະບັບຈິງ: ສຳເນົາ ຫຼື ຮູບໜ້າຈໍຈະບໍ່ຜ່ານ.',
  ekyc_photo_page: 'ໜ້າທີ່ມີຮູບຂອງທ່ານ',
  ekyc_capture_help: 'ວາງໄວ້ເທິງພື້ນສີເຂັ້ມໃນບ່ອນທີ່ແຈ້ງ, ແລະ ຢ່າໃຫ້ນິ້ວມືບັງຕົວໜັງສື.',
  ekyc_check_photo: 'ເຫັນຄົບທັງສີ່ມຸມ, ແລະ ອ່ານໄດ້ທຸກຕົວໜັງສືບໍ່?',
  ekyc_retake: 'ຖ່າຍໃໝ່',
  ekyc_use_photo: 'ໃຊ້ຮູບນີ້',
  ekyc_change: 'ປ່ຽນ',
  ekyc_typed_help: 'ພວກເຮົາຈະທຽບກັບເອກະສານປະຈຳຕົວຂອງທ່ານ. ໃຊ້ເວລາ 1 ນາທີ.',
  ekyc_document_ready: 'ເອກະສານປະຈຳຕົວຂອງທ່ານພ້ອມແລ້ວ',
  ekyc_hand_in: 'ສົ່ງໄປກວດ',
  ekyc_no_camera: 'ພວກເຮົາໃຊ້ກ້ອງຂອງທ່ານບໍ່ໄດ້',
  ekyc_no_camera_help: 'ອະນຸຍາດໃຫ້ Vantorix ໃຊ້ກ້ອງ, ແລະ ປິດແອັບອື່ນທີ່ກຳລັງໃຊ້ກ້ອງ. ຈາກນັ້ນລອງໃໝ່. ທ່ານຍັງຢືນຢັນແບບບໍ່ໃຊ້ກ້ອງກໍໄດ້.',
  ekyc_open_settings: 'ເປີດການຕັ້ງຄ່າ',
  ekyc_face_why: 'ນີ້ບອກວ່າເອກະສານປະຈຳຕົວເປັນຂອງທ່ານແທ້. ໃຊ້ເວລາປະມານ 5 ວິນາທີ, ແລະ ທ່ານບໍ່ຕ້ອງກົດຫຍັງ.',
  ekyc_face_by_hand: 'ອຸປະກອນນີ້ຊອກໃບໜ້າຂອງທ່ານເອງບໍ່ໄດ້. ເບິ່ງໃຫ້ໃບໜ້າເຕັມວົງມົນ, ແລ້ວກົດເລີ່ມ: ພວກເຮົາຈະຖ່າຍສາມຮູບໃນສາມວິນາທີ.',
  ekyc_face_start: 'ຖ່າຍຮູບຂ້ອຍ',
  // Typed with a plain number instead of Values. Nothing is rounded, so 2.4 would appear as 2.4
  // ວິນາທີ and a countdown has to pass whole seconds. Lao uses the same noun for one and for many,
  // so 1 needs no separate form.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} ວິນາທີ`,
  ekyc_face_missing: 'ເບິ່ງເຂົ້າໃນວົງມົນ',
  ekyc_face_not_alone: 'ໃນຮູບຕ້ອງມີແຕ່ທ່ານຄົນດຽວ',
  ekyc_face_cut_off: 'ຖອຍອອກໜ້ອຍໜຶ່ງ',
  ekyc_face_found: 'ຢູ່ນິ້ງໆ',
  ekyc_face_recording: 'ເບິ່ງບ່ອນນີ້ໄວ້',
  ekyc_face_outside: 'ຍັບໃບໜ້າເຂົ້າໃນວົງມົນ',
  ekyc_face_ready: 'ຮູບຂອງທ່ານພ້ອມແລ້ວ',
  ekyc_face_too_dark: 'ມືດເກີນໄປ, ເຫັນໃບໜ້າຂອງທ່ານບໍ່ຊັດ. ເປີດໄຟ, ຫຼື ຫັນໜ້າໄປທາງປ່ອງຢ້ຽມ.',
  ekyc_face_not_sent: 'ຍັງບໍ່ໄດ້ສົ່ງຮູບຂອງທ່ານ',
  mde_cannot_process_file: 'ບັນທຶກຮູບນີ້ບໍ່ໄດ້. ກວດອິນເຕີເນັດ ແລ້ວລອງໃໝ່.',
  wrong_orientation: 'ຖືໂທລະສັບຕັ້ງຂຶ້ນ.',
  vantorix_ekyc_not_supported: 'ການຢືນຢັນນີ້ໃຊ້ກ້ອງໃນແອັບໂທລະສັບຂອງພວກເຮົາ. ເປີດ Vantorix ໃນໂທລະສັບເພື່ອສືບຕໍ່.',
  vantorix_ekyc_only_support_newest_version: 'ອັບເດດແອັບເພື່ອຢືນຢັນຕົວຕົນ.',
  update: 'ອັບເດດແອັບ',
  upgrade_mobile_app_message: 'ອັນນີ້ໃຊ້ໄດ້ໃນແອັບເວີຊັນຫຼ້າສຸດຂຶ້ນໄປ. ອັບເດດໃຊ້ເວລາ 1 ນາທີ.',

  // How far one is
  more_details: 'ລາຍລະອຽດ',
  learn_more: 'ອ່ານເພີ່ມ',
  kyc_verified_level_at: 'ຮອດປັດຈຸບັນ:',
  kyc_market_quota_title: 'ການລົງປະກາດ',
  kyc_market_quota_desc1: 'ຈຳນວນທີ່ຫຼາຍກວ່າ:',
  and: 'ແລະ',
  kyc_market_quota_desc2: '(ລະດັບອື່ນ: ຈຳນວນໜ້ອຍກວ່າ ຫຼື ລົງປະກາດບໍ່ໄດ້)',
  kyc_levels_open: 'ສິ່ງທີ່ທ່ານເຮັດໄດ້',
  kyc_level_0_opens: 'ຮັບຫຼຽນ',
  kyc_level_1_opens: 'ຝາກ ແລະ ຖອນ',
  kyc_level_1b_opens: 'ຄືກັນ. ກວດອີກຢ່າງດຽວ, ແລ້ວທ່ານຈະຊື້ຂາຍກັບຄົນອື່ນໄດ້',
  kyc_level_2_opens: 'ຊື້ຂາຍກັບຄົນອື່ນ',
  kyc_buying_limits: 'ການຊື້ຫຼຽນຈາກຄົນອື່ນ',
  // The text says per day, so pass the daily limit with its currency. For a level without a limit
  // use kyc_no_limit, as 0 would read as a real limit of nothing.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `ບໍ່ເກີນ ${amount} ຕໍ່ມື້`,
  // Includes the given level itself: 3 means level 3 and those above it. It suits levels that can
  // be described together in one line.
  kyc_levels_from: ({ level }: Values<'level'>) => `ລະດັບ ${level} ຂຶ້ນໄປ`,
  kyc_no_limit: 'ບໍ່ຈຳກັດວົງເງິນຕໍ່ມື້',
  kyc_at_level: ({ level }: Values<'level'>) => `ທ່ານຢູ່ລະດັບ ${level}`,
  // The total counts finished items too, not just those that remain: two finished and three open
  // give ສຳເລັດ 2 ໃນ 5, so all is 5.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `ສຳເລັດ ${done} ໃນ ${all}`,
  kyc_item_phone: 'ເບີໂທ',
  kyc_item_documents: 'ເອກະສານປະຈຳຕົວ',
  kyc_item_full_documents: 'ເອກະສານປະຈຳຕົວເທິງເຈ້ຍທີ່ຂຽນດ້ວຍມື',
  kyc_item_bank: 'ບັນຊີທະນາຄານ',
  kyc_item_long_time_trader: 'ຜູ້ຊື້ຂາຍມາດົນ',
  kyc_item_peers: 'ຄົນອື່ນໄວ້ໃຈ',
  kyc_next_phone: 'ຕໍ່ໄປແມ່ນເບີໂທຂອງທ່ານ. ຕ້ອງມີເບີໂທ ຈຶ່ງຝາກ ແລະ ຖອນເງິນໄດ້.',
  kyc_next_phone_coins: 'ຕໍ່ໄປແມ່ນເບີໂທຂອງທ່ານ. ຕ້ອງມີເບີໂທ ຈຶ່ງຖອນຫຼຽນ ແລະ ຊື້ຂາຍກັບຄົນອື່ນໄດ້.',
  kyc_next_basic_documents: 'ຕໍ່ໄປແມ່ນເອກະສານປະຈຳຕົວ, ມີສອງຂັ້ນຕອນ. ຕ້ອງຜ່ານທັງສອງ ຈຶ່ງຊື້ຂາຍກັບຄົນອື່ນໄດ້.',
  kyc_next_documents: 'ຕໍ່ໄປແມ່ນເອກະສານປະຈຳຕົວ. ຕ້ອງມີເອກະສານນີ້ ຈຶ່ງຊື້ຂາຍກັບຄົນອື່ນໄດ້.',
  kyc_next_full_documents: 'ຕໍ່ໄປແມ່ນກວດເອກະສານປະຈຳຕົວອີກຢ່າງດຽວ. ຕ້ອງຜ່ານກ່ອນ ຈຶ່ງຊື້ຂາຍກັບຄົນອື່ນໄດ້.',
  kyc_next_bank: 'ຕໍ່ໄປແມ່ນບັນຊີທະນາຄານຂອງທ່ານ. ຈາກນັ້ນຜູ້ຊື້ຂາຍຄົນອື່ນຈະເຫັນວ່າບັນຊີນີ້ກວດແລ້ວ.',
  kyc_refused: 'ພວກເຮົາຮັບເອກະສານຂອງທ່ານບໍ່ໄດ້. ເບິ່ງວ່າຕ້ອງແກ້ຫຍັງ, ແລ້ວສົ່ງໃໝ່.',
  kyc_refused_bank: 'ພວກເຮົາຢືນຢັນບັນຊີທະນາຄານຂອງທ່ານບໍ່ໄດ້. ເບິ່ງເຫດຜົນ, ແລ້ວລອງໃໝ່.',
  kyc_in_review: 'ພວກເຮົາກຳລັງກວດສິ່ງທີ່ທ່ານສົ່ງມາ. ທ່ານອອກຈາກໜ້ານີ້ໄດ້: ຜົນກວດຈະຢູ່ບ່ອນນີ້.',
  kyc_done_for_now: 'ຕອນນີ້ຄົບແລ້ວ. ລະດັບຕໍ່ໆໄປ ຖ້າມີ, ຈະໄດ້ມາເມື່ອທ່ານຊື້ຂາຍ.',
  kyc_verify_bank: 'ຢືນຢັນບັນຊີທະນາຄານຂອງທ່ານ',
  kyc_time_phone: 'ປະມານ 1 ນາທີ. ພວກເຮົາຈະສົ່ງລະຫັດໃຫ້ທ່ານທາງ SMS.',
  kyc_time_documents: 'ປະມານ 3 ນາທີ. ກຽມບັດປະຈຳຕົວ ຫຼື ໜັງສືຜ່ານແດນໄວ້.',
  kyc_time_documents_india: 'ປະມານ 4 ນາທີ. ກຽມບັດ PAN, ແລະ ບັດປະຈຳຕົວ ຫຼື ໜັງສືຜ່ານແດນໄວ້.',
  kyc_time_full_documents: 'ປະມານ 3 ນາທີ. ກຽມເອກະສານປະຈຳຕົວ, ບິກ ແລະ ເຈ້ຍໄວ້.',
  kyc_time_bank: 'ປະມານ 1 ນາທີ. ກຽມເລກບັນຊີຂອງທ່ານໄວ້.',
  kyc_time_bank_proof: 'ປະມານ 3 ນາທີ. ກຽມເລກບັນຊີ ແລະ ຫຼັກຖານວ່າບັນຊີເປັນຂອງທ່ານໄວ້.',
  kyc_privacy: 'ມີແຕ່ຜູ້ທີ່ກວດເອກະສານຂອງທ່ານເທົ່ານັ້ນທີ່ເຫັນ.',
  kyc_questions: 'ຄຳຖາມກ່ຽວກັບການຢືນຢັນ',
  kyc_rating_open: 'ບອກພວກເຮົາວ່າເປັນແນວໃດ',
  kyc_rating_title: 'ການຢືນຢັນຕົວຕົນເປັນແນວໃດ?',
  // The scale of five is fixed in the wording, so score must not go above 5: 4 gives 4 ໃນ 5 ດາວ. A
  // different number of stars means changing this text.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} ໃນ 5 ດາວ`,
  kyc_rating_comment: 'ພວກເຮົາຄວນປັບປຸງຫຍັງ? (ບໍ່ບັງຄັບ)',
  kyc_rating_send: 'ສົ່ງ',
  kyc_rating_thanks: 'ຂອບໃຈ. ພວກເຮົາຈະເອົາໄປປັບປຸງໃຫ້ງ່າຍຂຶ້ນ.',
  kyc_rating_not_sent: 'ສົ່ງບໍ່ໄດ້. ກວດອິນເຕີເນັດ ແລ້ວລອງໃໝ່.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'ເອກະສານຂອງທ່ານຜ່ານຊົ່ວຄາວແລ້ວ. ພວກເຮົາຍັງກຳລັງກວດຢູ່.',
  bank_not_verifiable_explanation_2: 'ເມື່ອກວດແລ້ວ, ທ່ານຢືນຢັນບັນຊີທະນາຄານຢູ່ບ່ອນນີ້ໄດ້.',
  bank_proof: 'ຫຼັກຖານວ່າບັນຊີເປັນຂອງທ່ານ',
  bank_verification_mismatched_warn: 'ຊື່ບັນຊີນີ້ບໍ່ຕົງກັບຊື່ໃນເອກະສານປະຈຳຕົວ. ໃຊ້ບັນຊີທີ່ເປັນຊື່ຂອງທ່ານເອງ.',
  bank_verification_mismatched_warns: 'ຊື່ຍັງບໍ່ຕົງກັນ. ທ່ານລອງໄດ້ອີກເທື່ອດຽວ.',
  bank_verification_over_mismatched: 'ຊື່ບໍ່ຕົງກັນ. ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອເພື່ອຢືນຢັນບັນຊີທະນາຄານຂອງທ່ານ.',
  bank_verification_intro: 'ຕ້ອງແມ່ນບັນຊີທີ່ເປັນຊື່ຂອງທ່ານເອງ. ພວກເຮົາກວດແຕ່ຊື່: ບໍ່ຕັດເງິນຈາກບັນຊີ.',
  // Shows the name on the identity document so that the user can compare it with the account name.
  // bank_name_differs reports a mismatch without giving either name, so this line is what tells
  // the user which name is expected.
  bank_name_on_id: ({ name }: Values<'name'>) => `ໃນເອກະສານປະຈຳຕົວ: ${name}`,
  bank_name_differs: 'ຊື່ນີ້ບໍ່ຕົງກັບຊື່ໃນເອກະສານປະຈຳຕົວ. ຖ້າຜິດສອງສາມເທື່ອ, ມີແຕ່ທີມຊ່ວຍເຫຼືອເທົ່ານັ້ນທີ່ຢືນຢັນບັນຊີຂອງທ່ານໄດ້.',
  bank_proof_remove: 'ເອົາໄຟລ໌ນີ້ອອກ',
  bank_documents_first: 'ຊື່ບັນຊີຕ້ອງຕົງກັບເອກະສານປະຈຳຕົວ. ເມື່ອຢືນຢັນເອກະສານແລ້ວ, ທ່ານເພີ່ມບັນຊີຢູ່ບ່ອນນີ້ໄດ້.',
  bank_verifying: 'ພວກເຮົາກຳລັງກວດບັນຊີຂອງທ່ານ',
  bank_verifying_next: 'ທ່ານອອກຈາກໜ້ານີ້ໄດ້, ພວກເຮົາຍັງກວດຕໍ່.',
  bank_verified: 'ບັນຊີທະນາຄານຂອງທ່ານຢືນຢັນແລ້ວ',
  bank_verified_next: 'ຕອນນີ້ຜູ້ຊື້ຂາຍຄົນອື່ນເຫັນວ່າ ທ່ານມີບັນຊີທະນາຄານທີ່ເປັນຊື່ຂອງທ່ານເອງ.',
  bank_refused: 'ພວກເຮົາຢືນຢັນບັນຊີທະນາຄານຂອງທ່ານບໍ່ໄດ້',

  // Sharing the result with another wallet
  share_kyc_title: 'ແຊຣ໌ຜົນກວດຂອງທ່ານ',
  share_kyc_result: 'ຍິນຍອມ ແລະ ແຊຣ໌',
  share_kyc_result_term_1:
    'ແອັບກະເປົາເງິນຂອງທ່ານຖາມວ່າ ຕົວຕົນຂອງທ່ານຢືນຢັນແລ້ວບໍ່. ພວກເຮົາຕອບແຕ່ວ່າແມ່ນ ຫຼື ບໍ່ແມ່ນ, ບໍ່ສົ່ງເອກະສານຂອງທ່ານເດັດຂາດ.',
  share_phone_status_term: 'ແອັບກະເປົາເງິນຂອງທ່ານຖາມວ່າ ເບີໂທຂອງທ່ານຢືນຢັນແລ້ວບໍ່. ພວກເຮົາຕອບແຕ່ວ່າແມ່ນ ຫຼື ບໍ່ແມ່ນ, ບໍ່ບອກເບີໂທເດັດຂາດ.',
  share_kyc_wallet: 'ຄຳຕອບຈະສົ່ງໄປຫາກະເປົາເງິນນີ້:',
  share_kyc_later: 'ໄວ້ພາຍຫຼັງ',
  share_kyc_done: 'ສຳເລັດແລ້ວ. ແອັບກະເປົາເງິນຂອງທ່ານຈະໄດ້ຄຳຕອບທັນທີທີ່ພວກເຮົາມີ.',
  share_kyc_result_error: 'ແຊຣ໌ຜົນກວດຂອງທ່ານບໍ່ໄດ້. ກວດອິນເຕີເນັດ ແລ້ວລອງໃໝ່.',
};
