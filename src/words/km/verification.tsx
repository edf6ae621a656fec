/*
 * Supplies the Khmer wording for identity, phone and bank verification as one object that screens
 * read by key. Fixed wording is a plain string, while wording that depends on a value is a
 * function that takes one object of named values and returns the finished text. Those functions
 * come in two kinds: the ones typed with Values build a string from a template literal, and the
 * ones typed with Nodes return markup, so a caller may hand them elements as well as text. The
 * table keeps no state and its entries can be used in any order. The English table is imported as
 * a type, so it shapes this one at compile time and adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Keys are the contract with the callers and stay as they are, in both naming styles; the wording
 * on the right is what may change. Turning a string into a function, or the reverse, also changes
 * how callers must use that entry, so it has to agree with the English table. Several strings end
 * in the Khmer colon ៖, for instance you_need, kyc_verified_level_at, share_kyc_wallet and
 * liveness_verification_error_message. They are lead-ins that make sense with something shown
 * right after them, so keep the colon last when rewording.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>រូបថតរបស់អ្នកត្រូវមានលក្ខខណ្ឌទាំងនេះ៖</P>
      <Ul>
        <Li>មិនបានកែច្នៃ។</Li>
        <Li>ច្បាស់ មិនព្រាល។</Li>
        <Li>ឃើញជ្រុងទាំងបួននៃឯកសារអត្តសញ្ញាណច្បាប់ដើម មិនមែនច្បាប់ចម្លង។</Li>
        <Li>ឃើញដៃដែលកាន់ក្រដាសយ៉ាងច្បាស់។</Li>
        <Li>ពាក្យលើក្រដាសសរសេរដោយដៃ។</Li>
      </Ul>
      <P>យើងមិនអាចទទួលយករូបថតដែលខ្វះលក្ខខណ្ឌណាមួយបានទេ។</P>
    </>
  ),
  // The value lands in a template literal, so it must be readable text already: an element would
  // print as [object Object] and undefined as the word undefined. The name comes last, after the
  // colon, which lets it be of any length without disturbing the sentence.
  note_before_upload: ({ docType }: Values<'docType'>) => `មុនពេលបង្ហោះ៖ ${docType}`,
  // Takes no values: the four accepted documents are written into the sentence, each in its own
  // bold element, so a change to that list has to be made here by hand. It asks for two pictures,
  // one of the front and one of the back. The {' '} after the last comma keeps the space that JSX
  // would otherwise drop at the line break.
  verify_front_voter_id_instruction: () => (
    <VText>
      ថតរូបផ្នែកខាងមុខមួយ និងផ្នែកខាងក្រោយមួយ នៃ <VText bold>ប័ណ្ណបោះឆ្នោត</VText>, <VText bold>ប័ណ្ណ Aadhaar</VText>,{' '}
      <VText bold>លិខិតឆ្លងដែន</VText> ឬ <VText bold>ប័ណ្ណបើកបរ</VText> របស់អ្នក។
    </VText>
  ),
  // Gives the whole task: hold the document near the face, record a video and say the quoted
  // sentence. What stands between the quotation marks is the same sentence that
  // man_hold_id_video_instruction returns alone, so the two must be reworded together or people
  // will be shown two different things to say. siteName() runs when the entry is called, not when
  // the table is loaded. The explicit {' '} pieces keep spaces at line ends, while the closing
  // mark follows the code without a space because JSX drops that line break.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      កាន់អត្តសញ្ញាណប័ណ្ណ ឬលិខិតឆ្លងដែន ជិតមុខរបស់អ្នក ថតវីដេអូ ហើយនិយាយថា៖ "ថ្ងៃនេះជាថ្ងៃទី {current_date}។ ខ្ញុំចង់ទិញគ្រីបតូនៅ {siteName()}{' '}
      ដោយប្រើអ៊ីមែល {your_email}។ កូដរបស់ខ្ញុំគឺ{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ។"
    </VText>
  ),
  // Just the words to be spoken, without the instruction around them and without quotation marks.
  // The date, the site name, the email and the code appear in the same order as in
  // verify_man_hold_id_video_instruction. The values are placed as JSX children, so the caller may
  // pass styled elements; the code gets its bold success colour here and needs no styling from
  // outside.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      ថ្ងៃនេះជាថ្ងៃទី {current_date}។ ខ្ញុំចង់ទិញគ្រីបតូនៅ {siteName()} ដោយប្រើអ៊ីមែល {your_email}។ កូដរបស់ខ្ញុំគឺ{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ។
    </VText>
  ),
  // Unlike the two video texts, this one returns a string, so its values must be plain text and
  // the code can't be highlighted. The order inside the single quotes is what people copy by hand:
  // email, then date, then code, with one space between them. With the values E, D and C the
  // quoted part reads 'E D C'. That differs from the order in which the parameters are listed, so
  // go by the template when changing it.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `ដាក់ឯកសារអត្តសញ្ញាណរបស់អ្នកលើក្រដាសមួយសន្លឹក ដែលអ្នកបានសរសេរថា '${your_email} ${current_date} ${random_instruction}'។`,
  // The code stands in its own element so that it can be bold and coloured while the sentence
  // around it stays normal. The space before it is written as {' '} because a line break next to a
  // tag yields none; the full stop after it relies on that same rule to sit directly against the
  // code.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      កូដរបស់អ្នកសម្រាប់ផ្ទៀងផ្ទាត់ឯកសារទាំងនេះគឺ{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      ។
    </VText>
  ),
  // Here the sentence goes on after the code, so a {' '} is needed on both sides of the
  // highlighted element. Without the second one the code would run into the following Khmer word.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      និយាយកូដ{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      ក្នុងវីដេអូរបស់អ្នក។
    </VText>
  ),
  // The text ends with a lead-in for the time left, which is not a parameter: the caller has to
  // show the countdown right after this element. The outer bold element covers the label and the
  // code, and the inner one adds the colour to the code alone. The last piece is a string in
  // braces because its leading space, before the dot, would be lost as ordinary JSX text at the
  // start of a line.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        កូដរបស់អ្នក{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · ពេលនៅសល់៖'}
    </VText>
  ),
  // The unit belongs to the sentence, so pass the bare number: 5 shows as 5 នាទી in bold. The
  // inner element repeats type="l2" next to bold, which states the same text size for the number
  // as for the words around it.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      ជាធម្មតា យើងពិនិត្យឯកសារក្នុងរយៈពេលប្រហែល{' '}
      <VText bold type="l2">
        {minutes} នាទី
      </VText>
    </VText>
  ),
  // onClick is not wording but behaviour, hence the extra type joined to Nodes: the caller decides
  // what happens when the bracketed words are pressed, and this entry just passes the handler on
  // to the link. The quota is described as a daily limit by the sentence, so it should hold the
  // amount with its currency and no "per day" of its own.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      ឥឡូវអ្នកអាចទិញ និងលក់កាក់បាន ដោយមានដែនកំណត់ប្រចាំថ្ងៃ {quota}។ <ExternalLink onClick={onClick}>(មើលដែនកំណត់)</ExternalLink>
    </VText>
  ),
  // Tells people to send a message themselves, so the two numbers have fixed roles that are easy
  // to swap: the message goes from userPhoneNumber to messengerPhoneNumber. The message and both
  // numbers are bold because they must be matched exactly; the name of the app stays in normal
  // weight at the end of the sentence.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      ដើម្បីផ្ទៀងផ្ទាត់លេខរបស់អ្នក សូមផ្ញើសារ <VText bold>{message}</VText> ពីលេខ <VText bold>{userPhoneNumber}</VText> ទៅលេខ{' '}
      <VText bold>{messengerPhoneNumber}</VText> តាម {messengerApp}។
    </VText>
  ),
  // Returns a string, so all three values are inserted as text. The sentence adds no unit after
  // the amount, so coin_amount must bring its own: "0.5 BTC" reads as receiving 0.5 BTC, whereas
  // "0.5" would leave the coin unnamed.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `សូមផ្ទៀងផ្ទាត់លេខ ${phone_number} ដើម្បីទទួល ${coin_amount} ពី ${sender}។`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'មិនទាន់បានកូដ? ចុច "ស្នើសុំជំនួយ"។',
  // Both limits are followed by MB in the wording, so pass bare numbers: 10 and 50 show as 10 MB
  // for an image and 50 MB for a video. The list of file types is inserted as given, so the caller
  // joins and formats it. The two list items are alternatives, since the opening sentence asks for
  // one of them; an added item should be enough on its own too.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      សូមបង្ហោះឯកសារមួយក្នុងចំណោមនេះ៖
      <Ul>
        <Li>លិខិតពីធនាគាររបស់អ្នក ដែលបញ្ជាក់អំពីគណនី ឬភស្តុតាងផ្សេងថាអ្នកជាម្ចាស់គណនី</Li>
        <Li>វីដេអូថតអេក្រង់ប្រវត្តិរូបរបស់អ្នកក្នុងកម្មវិធីធនាគារ ដែលឃើញឈ្មោះ លេខអត្តសញ្ញាណ និងលេខទូរសព្ទ</Li>
      </Ul>
      ប្រភេទឯកសារ៖ {extensions}។ រូបភាពមិនលើស {uploadImageSizeLimitInMB} MB, វីដេអូមិនលើស {uploadVideoSizeLimitInMB} MB។
    </VText>
  ),
  // Contrary to bank_proof_description, no unit is written here, so max_size has to include it:
  // "10 MB" gives a limit of 10 MB per file, while a bare 10 would say nothing about the unit.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `មិនលើស ${max_size} ក្នុងមួយឯកសារ`,
  // Phrased as a call to act, verifying in order to reach the level. Pass the level's number or
  // short name alone, because the word for level is already in the sentence.
  kyc_level: ({ level }: Values<'level'>) => `ផ្ទៀងផ្ទាត់ ដើម្បីឡើងដល់កម្រិត ${level}`,
  ekyc_identity_verification: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',
  // States what a step brings rather than asking for it, so it suits a description beside a step.
  // The word for level is included here as well; passing the result of level_name would print it
  // twice.
  kyc_gives_level: ({ level }: Values<'level'>) => `ឱ្យអ្នកឡើងដល់កម្រិត ${level}`,
  // The bare label: 2 gives "កម្រិត 2". Use it where a level stands alone, not as a value for the
  // neighbouring sentences, which write the word for level themselves.
  level_name: ({ level }: Values<'level'>) => `កម្រិត ${level}`,
  verify_now_button: 'ផ្ទៀងផ្ទាត់ឥឡូវ',

  // Your phone number
  addPhone: 'បន្ថែមលេខទូរសព្ទរបស់អ្នក',
  needAddPhone: 'គណនីរបស់អ្នកមិនទាន់មានលេខទូរសព្ទទេ។',
  phone_verification_transaction_purpose: 'យើងនឹងផ្ញើកូដជាសារទៅអ្នក។ អ្នកជួញដូរដទៃឃើញតែថា លេខរបស់អ្នកបានផ្ទៀងផ្ទាត់ហើយ។',
  sure_phone_resend: 'ផ្ញើកូដថ្មី',
  verify_phone: 'ផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នក',
  verify_phone_now: 'ផ្ទៀងផ្ទាត់លេខទូរសព្ទ',
  verify_now_to_proceed_with_transaction: 'ចំណាយពេលតែមួយនាទី។ អ្នកត្រូវការវា ដើម្បីដកប្រាក់ និងជួញដូរ។',
  phone_field: 'លេខទូរសព្ទ',
  phone_number_missing: 'សូមបញ្ចូលលេខទូរសព្ទរបស់អ្នក។',
  phone_code_request: 'ផ្ញើកូដមកខ្ញុំ',
  // For a code that has gone out as a text message, told as something finished. The number is
  // printed exactly as received, so any spacing or masking must be applied before the call.
  phone_code_texted: ({ number }: Values<'number'>) => `យើងបានផ្ញើសារដែលមានកូដទៅលេខ ${number}។`,
  // For a code told in a phone call. The sentence says the call is under way, so it fits while the
  // phone is about to ring and not afterwards. How long the code is stands elsewhere:
  // phone_code_incomplete has 6 digits written into its text and must change if the length does.
  phone_code_called: ({ number }: Values<'number'>) => `យើងកំពុងហៅទៅលេខ ${number} ដើម្បីប្រាប់កូដដល់អ្នក។`,
  phone_code_incomplete: 'សូមបញ្ចូលលេខកូដឱ្យគ្រប់ 6 ខ្ទង់។',
  phone_code_check: 'ផ្ទៀងផ្ទាត់លេខ',
  phone_use_other_number: 'ប្រើលេខផ្សេង',
  phone_support_request: 'ស្នើសុំជំនួយ',
  phone_support_requested: 'យើងបានប្រាប់ក្រុមជំនួយរបស់យើងហើយ។ គេនឹងសរសេរទៅអ្នកតាមអ៊ីមែល។',
  phoneRequestRemoval: 'ដកលេខទូរសព្ទរបស់អ្នកចេញ',
  // Asks for a code that was sent earlier and, unlike phone_code_texted, doesn't mention a text
  // message. That makes it usable when the screen is opened again while a code is still expected.
  phone_code_awaited: ({ number }: Values<'number'>) => `សូមបញ្ចូលកូដដែលយើងបានផ្ញើទៅលេខ ${number}។`,
  phone_remove: 'ដកចេញ',
  phone_remove_consequence:
    'អ្នកមិនអាចជួញដូរ ឬដកចេញបានទេ រហូតដល់អ្នកផ្ទៀងផ្ទាត់លេខផ្សេង។ បន្ទាប់ពីនោះ ត្រូវរង់ចាំ 24 ម៉ោងទៀត ទើបអាចដក ឬផ្ញើប្រាក់ ឬកាក់បាន។',
  phone_remove_needs_authenticator: 'ដើម្បីដកលេខរបស់អ្នកចេញ យើងត្រូវការកូដពីកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក។ សូមបើកវាក្នុងការកំណត់ជាមុនសិន។',
  phone_authenticator_settings: 'បើកកម្មវិធីផ្ទៀងផ្ទាត់',
  phone_authenticator_code: 'កូដពីកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក',
  phone_wrong_authenticator_code: 'កូដនេះមិនត្រឹមត្រូវទេ។ សូមបញ្ចូលកូដថ្មីបំផុតពីកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក។',
  phone_removed: 'លេខទូរសព្ទរបស់អ្នកត្រូវបានដកចេញហើយ។',

  // What stands at the top of pages
  access_limited: 'មុខងារខ្លះត្រូវបានបិទសម្រាប់គណនីរបស់អ្នក។',
  you_need: 'ដើម្បីប្រើបានទាំងអស់វិញ៖',
  verify_now: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',
  account_coin_transfer_temporarily_disabled:
    'ដើម្បីការពារអ្នក ឥឡូវនេះអ្នកមិនអាចដក ឬផ្ញើប្រាក់ ឬកាក់បានទេ។ បើអ្នកទិញបានបង់ប្រាក់ឱ្យអ្នកហើយ អ្នកនៅតែអាចប្រគល់កាក់ឱ្យគេបាន។ អ្នកអាចដក និងផ្ញើបានវិញចាប់ពី៖',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) => `${service} របស់អ្នកកំពុងរង់ចាំការអនុម័ត។ ពេលនឹងអនុម័ត៖`,
  // The device name is followed directly by the full stop, so it should come without punctuation
  // of its own. The question that asks whether it was really the reader is a separate entry,
  // new_device_check.
  new_device_signed_in: ({ device }: Values<'device'>) => `គណនីរបស់អ្នកត្រូវបានបើកលើឧបករណ៍ថ្មី៖ ${device}។`,
  new_device_unknown: 'ឧបករណ៍មិនស្គាល់',
  new_device_check: 'មិនមែនអ្នកទេ? ពិនិត្យឧបករណ៍របស់អ្នក',
  verify_phone_alert_message_0: 'ផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នក ដើម្បីជួញដូរ និងផ្ញើកាក់។',
  verify_phone_alert_message_1: 'ដើម្បីជួញដូរ និងផ្ញើកាក់ អ្នកត្រូវមានលេខទូរសព្ទដែលបានផ្ទៀងផ្ទាត់។ សារតែមួយគឺរួចរាល់។',
  verify_phone_alert_message_2: 'ការពារគណនីរបស់អ្នក៖ ផ្ទៀងផ្ទាត់លេខទូរសព្ទ។',
  verify_phone_alert_message_3: 'អ្នកមិនអាចជួញដូរជាមួយអ្នកដទៃបានទេ រហូតដល់លេខទូរសព្ទរបស់អ្នកបានផ្ទៀងផ្ទាត់។',
  verify_document_alert_message_0: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីជួញដូរជាមួយអ្នកដទៃ។',
  verify_document_alert_message_1: 'ដើម្បីជួញដូរជាមួយអ្នកដទៃ សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ។ អ្នកត្រូវការឯកសារអត្តសញ្ញាណ និងពេលប៉ុន្មាននាទី។',
  verify_document_alert_message_2: 'អ្នកជួញដូរជឿជាក់លើអ្នកដែលយើងបានពិនិត្យអត្តសញ្ញាណ។ សូមផ្ទៀងផ្ទាត់របស់អ្នកដែរ។',
  verify_document_alert_message_3: 'មានឯកសារអត្តសញ្ញាណនៅក្បែរ? ផ្ទៀងផ្ទាត់អត្តសញ្ញាណឥឡូវនេះ។',
  verify_document_now: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',

  // Documents
  verify_document: 'ផ្ទៀងផ្ទាត់ឯកសារអត្តសញ្ញាណ',
  verify_document_description:
    'សូមត្រៀមអត្តសញ្ញាណប័ណ្ណ លិខិតឆ្លងដែន ឬប័ណ្ណបើកបរ។ ចំណាយពេលប្រហែល 3 នាទី ហើយមានតែអ្នកពិនិត្យឯកសារទេដែលឃើញវា។',
  verify_face_description: 'ឥឡូវនេះ សូមបង្ហាញផ្ទៃមុខរបស់អ្នក។ ចំណាយពេលតិចជាងមួយនាទី។',
  document_rejected: 'យើងមិនអាចទទួលយកឯកសាររបស់អ្នកបានទេ',
  kyc_rejected_description: 'យើងមិនអាចទទួលឯកសារថ្មីពីអ្នកបានទៀតទេ។ បើអ្នកគិតថាមានការភាន់ច្រឡំ ក្រុមជំនួយរបស់យើងនឹងពិនិត្យវាម្ដងទៀតជាមួយអ្នក។',
  rejected: 'បានបដិសេធ',
  rejected_reason: 'មូលហេតុ',
  portrait_photo: 'រូបថតផ្ទៃមុខរបស់អ្នក',
  // This and the step titles below take their number from the caller instead of containing it,
  // because the wording fixes no order. If a step is left out, the caller renumbers the rest and
  // no text changes. A 1 gives "ជំហានទី 1៖" followed by the title.
  select_country_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ ប្រទេសនៃឯកសារអត្តសញ្ញាណ`,
  // The reason shown for this step, document_pan_why, speaks of a rule in India, so the step is
  // worded for one country. Flows without it need the following steps numbered one lower.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ ប័ណ្ណ PAN របស់អ្នក`,
  // Asks for the kind of document, which the photo step after it then relies on: its title just
  // says identity document and does not name the kind chosen here.
  select_id_type_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ ប្រភេទឯកសារអត្តសញ្ញាណ`,
  // Concerns the photo of the document itself. The picture of the person has two other titles,
  // liveness_detection_step for the face check and upload_face_image_step for a plain photo.
  upload_id_image_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ រូបថតឯកសារអត្តសញ្ញាណ`,
  // The title is kept as general as "about you"; the demand that the details match the document
  // exactly is made in document_about_you_why, so the two belong together.
  enter_personal_info_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ អំពីអ្នក`,
  // Says just "your face", with no mention of a photo, whereas upload_face_image_step does speak
  // of one. Keep that difference, or two distinct steps would carry the same title.
  liveness_detection_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ ផ្ទៃមុខរបស់អ្នក`,
  // Meant for documents that show no date of birth, as document_dob_why explains, so it is an
  // extra step and its number depends on what came before it.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ ថ្ងៃខែឆ្នាំកំណើត`,
  select_country_document: 'ឯកសារអត្តសញ្ញាណរបស់អ្នកមកពីប្រទេសណា?',
  select_document_type: 'ឯកសារអត្តសញ្ញាណដែលអ្នកមាននៅជាប់ខ្លួន',
  choose_upload_id_method: 'តើអ្នកចង់បន្ថែមឯកសារអត្តសញ្ញាណតាមវិធីណា?',
  upload_image_from_device: 'ផ្ញើរូបថត',
  id_photo: 'រូបថតឯកសារអត្តសញ្ញាណរបស់អ្នក',
  face_photo: 'រូបថតផ្ទៃមុខរបស់អ្នក',
  id_acceptable_criteria_1: 'ឃើញជ្រុងទាំងបួនក្នុងរូបថត។',
  id_acceptable_criteria_2: 'អានបានគ្រប់ពាក្យ។',
  id_unacceptable_criteria_1: 'មិនមែនច្បាប់ចម្លង រូបស្កេន ឬរូបថតអេក្រង់។',
  id_unacceptable_criteria_2: 'គ្មានម្រាមដៃ ឬពន្លឺចាំងលើអក្សរ។',
  id_unacceptable_criteria_3: 'មិនមែនឯកសារផុតកំណត់។',
  face_acceptable_criteria_1: 'ឃើញមុខទាំងមូលក្នុងរូបថត ហើយមានពន្លឺល្អ។',
  face_unacceptable_criteria_1: 'មិនពាក់មួក ម៉ាស់ ឬវ៉ែនតាខ្មៅ។',
  face_unacceptable_criteria_2: 'មិនប្រើហ្វីលទ័រ ឬរូបថតកែច្នៃ។',
  face_unacceptable_criteria_3: 'មិនមែនថតពីរូបថត ឬពីឯកសារអត្តសញ្ញាណ។',
  good_picture: 'ល្អ',
  id_blurred: 'ព្រាល',
  id_covered: 'បាំង',
  id_glare: 'ចាំងពន្លឺ',
  face_wearing_accessories: 'បាំងមុខ',
  face_blurred: 'ព្រាល',
  face_id_captured: 'ថតពីឯកសារ',
  verify_id_header: 'ឯកសារអត្តសញ្ញាណ',
  verify_face_header: 'រូបថតផ្ទៃមុខ',
  verify_pan_card_header: 'ប័ណ្ណ PAN',
  verify_liveness_detection_face_header: 'ពិនិត្យផ្ទៃមុខ',
  verify_dob_proof_header: 'ភស្តុតាងនៃថ្ងៃខែឆ្នាំកំណើត',
  verify_id_over_paper_header: 'ឯកសារអត្តសញ្ញាណលើក្រដាសសរសេរដៃ',
  verify_front_voter_id_header: 'ផ្នែកខាងមុខនៃឯកសារអត្តសញ្ញាណ',
  verify_back_voter_id_header: 'ផ្នែកខាងក្រោយនៃឯកសារអត្តសញ្ញាណ',
  verify_man_hold_id_video_header: 'វីដេអូអ្នកកាន់ឯកសារអត្តសញ្ញាណ',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'ផ្ទៀងផ្ទាត់តាមវិធីផ្សេង',
  feedback_placeholder: 'តើមានបញ្ហាអ្វី? (មិនចាំបាច់)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖ រូបថតផ្ទៃមុខ`,
  document_country_why: 'ប្រទេសនីមួយៗមានឯកសារផ្ទាល់ខ្លួន ដូច្នេះយើងពិនិត្យឯកសាររបស់អ្នកតាមច្បាប់ប្រទេសនោះ។',
  document_kind_why: 'សូមជ្រើសរើសឯកសារដែលនៅមានសុពលភាព ហើយអ្នកមាននៅជាប់ខ្លួន។',
  document_pan_why: 'ប្រទេសឥណ្ឌាតម្រូវឱ្យមានប័ណ្ណ PAN ពេលជួញដូរកាក់។ រូបថតតែមួយគ្រប់គ្រាន់ហើយ៖ ចំណាយពេលមួយនាទី។',
  document_id_why: 'វាបង្ហាញយើងថាជាអ្នកពិតប្រាកដ ហើយមានតែអ្នកពិនិត្យទេដែលឃើញវា។ រូបថតតែមួយគ្រប់គ្រាន់ហើយ៖ ចំណាយពេលមួយនាទី។',
  document_face_why: 'យើងប្រៀបធៀបវាជាមួយរូបលើឯកសារអត្តសញ្ញាណរបស់អ្នក ដើម្បីកុំឱ្យអ្នកផ្សេងយកទៅប្រើបាន។ ចំណាយពេលតែប៉ុន្មានវិនាទី។',
  document_about_you_why: 'សូមសរសេរឱ្យដូចលើឯកសារអត្តសញ្ញាណរបស់អ្នកទាំងស្រុង។ ចំណាយពេលមួយនាទី។',
  document_dob_why: 'ឯកសារអត្តសញ្ញាណរបស់អ្នកមិនបង្ហាញថ្ងៃខែឆ្នាំកំណើតទេ។ សូមបន្ថែមឯកសារដែលបង្ហាញវា ដូចជាលិខិតឆ្លងដែន ឬសំបុត្រកំណើត។',
  document_last_name: 'នាមត្រកូល',
  document_first_name: 'នាមខ្លួន និងនាមកណ្ដាល',
  document_date_of_birth: 'ថ្ងៃខែឆ្នាំកំណើត',
  nin_slip: 'ប័ណ្ណ NIN',
  documents_hand_in: 'ផ្ញើទៅពិនិត្យ',
  document_received: 'យើងបានទទួលឯកសាររបស់អ្នកហើយ។',
  documents_not_loaded: 'មិនអាចផ្ទុកឯកសាររបស់អ្នកបានទេ។ សូមពិនិត្យអ៊ីនធឺណិត រួចព្យាយាមម្ដងទៀត។',
  documents_to_next_level: 'បន្តទៅកម្រិតបន្ទាប់',

  // Documents for level 2
  verify_voter_id_header: 'ឯកសារអត្តសញ្ញាណទាំងសងខាង',
  documents_asked_first: 'ពិនិត្យអត្តសញ្ញាណម្ដង រួចអ្នកអាចបន្តបាន។',
  documents_once_more: 'ឯកសារអត្តសញ្ញាណរបស់អ្នកត្រូវបានទទួលយកហើយ។ នៅមានការពិនិត្យមួយទៀត រួចអ្នកអាចបន្តបាន។',
  document_paper_why:
    'វាបង្ហាញថា ឯកសារអត្តសញ្ញាណរបស់អ្នកជាច្បាប់ពិត ហើយនៅក្នុងដៃអ្នកថ្ងៃនេះ។ មានតែអ្នកពិនិត្យទេដែលឃើញវា។ ត្រូវការពេលប្រហែល 2 នាទី។',
  document_paper_how: 'សរសេរពាក្យទាំងនេះដោយដៃលើក្រដាសមួយសន្លឹក។ ដាក់ឯកសារអត្តសញ្ញាណលើវា រួចថតទាំងពីរក្នុងរូបតែមួយ។',
  document_voter_id_why: 'ថតម្ខាងមួយរូបគ្រប់គ្រាន់ហើយ៖ ចំណាយពេលមួយនាទី។ មានតែអ្នកពិនិត្យទេដែលឃើញវា។',
  document_video_why:
    'វាបង្ហាញថា គ្មានអ្នកផ្សេងប្រើឯកសារអត្តសញ្ញាណរបស់អ្នកទេ ហើយមានតែអ្នកពិនិត្យទេដែលឃើញវា។ ថតតែប៉ុន្មានវិនាទីគ្រប់គ្រាន់ហើយ។',
  document_new_code: 'យកកូដថ្មី',

  // Photos and videos of documents, before they are sent
  document_take_image: 'ថតរូប',
  document_retake_image: 'ថតរូបម្ដងទៀត',
  document_choose_image: 'ជ្រើសរើសរូបថត',
  document_choose_other_image: 'ជ្រើសរើសរូបថតផ្សេង',
  document_take_video: 'ថតវីដេអូ',
  document_retake_video: 'ថតវីដេអូម្ដងទៀត',
  document_choose_video: 'ជ្រើសរើសវីដេអូ',
  document_choose_other_video: 'ជ្រើសរើសវីដេអូផ្សេង',
  document_your_photo: 'រូបថតរបស់អ្នក',
  document_your_video: 'វីដេអូរបស់អ្នក',
  document_no_camera: 'មិនអាចប្រើកាមេរ៉ារបស់អ្នកបានទេ។ សូមអនុញ្ញាតក្នុងការកំណត់ ឬជ្រើសរើសរូបថតមួយ។',
  document_no_camera_video: 'មិនអាចប្រើកាមេរ៉ារបស់អ្នកបានទេ។ សូមអនុញ្ញាតក្នុងការកំណត់ ឬជ្រើសរើសវីដេអូមួយ។',
  document_too_dark: 'រូបថតនេះហាក់ងងឹតពេក អានមិនឃើញ។ សូមថតម្ដងទៀតនៅកន្លែងភ្លឺជាងនេះ។',
  document_too_blurred: 'រូបថតនេះហាក់ព្រាល។ សូមកាន់ទូរសព្ទឱ្យនឹង រួចថតម្ដងទៀត។',
  document_too_small: 'រូបថតនេះហាក់តូចពេក អានមិនឃើញ។ សូមចូលឱ្យជិតជាងនេះ ឬជ្រើសរើសរូបថតដើម។',
  document_send_anyway: 'នៅតែប្រើរូបនេះ',
  document_send_again: 'ផ្ញើម្ដងទៀត',
  document_sending: 'កំពុងផ្ញើ',
  document_uploaded: 'បានបង្ហោះ',

  // After the documents were handed in
  documents_checking: 'យើងកំពុងពិនិត្យឯកសាររបស់អ្នក',
  documents_checking_leave: 'អ្នកអាចចាកចេញពីទំព័រនេះបាន។ ការពិនិត្យនៅតែបន្ត ហើយយើងនឹងជូនដំណឹងអ្នក។',
  documents_checking_go_on: 'ពេលវាត្រូវបានទទួលយក អ្នកអាចបន្តពីទីនេះបានភ្លាម។',
  documents_checking_next: 'ពេលយើងទទួលយកទាំងអស់ហើយ អ្នកអាចជួញដូរជាមួយអ្នកដទៃបាន។',
  documents_checking_one_more: 'ដើម្បីជួញដូរជាមួយអ្នកដទៃ អ្នកត្រូវផ្ញើឯកសារបន្ថែមទៀត។',
  documents_phone_missing: 'សូមផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នកដែរ៖ អ្នកត្រូវការវា ដើម្បីជួញដូរជាមួយអ្នកដទៃ។',
  documents_accepted: 'ឯកសាររបស់អ្នកត្រូវបានទទួលយកហើយ',
  documents_accepted_next: 'ឥឡូវអ្នកអាចជួញដូរជាមួយអ្នកដទៃបានហើយ។',
  documents_accepted_one_more: 'នៅមានការពិនិត្យមួយទៀត រួចអ្នកអាចជួញដូរជាមួយអ្នកដទៃបាន។',
  documents_refused: 'ឯកសារខ្លះត្រូវផ្ញើម្ដងទៀត',
  documents_refused_next: 'យើងត្រូវការតែអ្វីដែលមានក្នុងបញ្ជីនេះម្ដងទៀត។ អ្វីផ្សេងទៀតនៅតែទទួលយកដដែល។',
  documents_send_again: 'ផ្ញើម្ដងទៀត',
  documents_see_levels: 'មើលកម្រិតរបស់អ្នក',

  // A check of the face
  liveness_reason: 'ការមើលទៅកាមេរ៉ាបង្ហាញយើងថាជាអ្នកពិតប្រាកដ។ ចំណាយពេលប្រហែល 20 វិនាទី ហើយមានតែអ្នកពិនិត្យឯកសារទេដែលឃើញវា។',
  liveness_start: 'ចាប់ផ្ដើមពិនិត្យផ្ទៃមុខ',
  liveness_done_here: 'រួចរាល់លើឧបករណ៍នេះ',
  liveness_go_back: 'សូមត្រឡប់ទៅឧបករណ៍ដែលអ្នកបានចាប់ផ្ដើម។ អ្នកអាចបន្តនៅទីនោះ។',
  id_show_to_camera: 'បង្ហាញឯកសារអត្តសញ្ញាណទៅកាមេរ៉ា',
  id_waiting: 'យើងកំពុងពិនិត្យឯកសារអត្តសញ្ញាណរបស់អ្នក។',
  liveness_verification_waiting_message: 'យើងកំពុងពិនិត្យវីដេអូរបស់អ្នក។',
  liveness_verification_error_message: 'ការពិនិត្យមិនបានសម្រេចទេ។ សូមព្យាយាមម្ដងទៀត ឬផ្ញើលេខយោងនេះទៅក្រុមជំនួយរបស់យើង៖',
  liveness_verification_not_supported_media: 'មិនអាចប្រើកាមេរ៉ានៅទីនេះបានទេ។ សូមបន្តក្នុងកម្មវិធីរុករកផ្សេង ឬលើទូរសព្ទដែលមានកាមេរ៉ា។',
  scan_qr_code_or_copy_link_on_another_device: 'ស្កេនកូដនេះដោយទូរសព្ទរបស់អ្នក ឬបើកតំណនេះនៅទីនោះ',
  ekyc_too_many_failed_message: 'បានព្យាយាមច្រើនដងហើយ នៅតែមិនបានសម្រេច។ អ្នកអាចផ្ទៀងផ្ទាត់តាមវិធីផ្សេង។',
  verify_level_2_documents_guide_1: 'សូមយកឯកសារអត្តសញ្ញាណមកជាមួយ៖ ច្បាប់ដើម មិនមែនច្បាប់ចម្លង។',
  verify_level_2_documents_guide_2: 'រកកន្លែងភ្លឺ ដែលគ្មានពន្លឺចាំង។',
  verify_level_2_documents_guide_3: 'ដោះមួក ម៉ាស់ និងវ៉ែនតាខ្មៅ។',
  verify_level_2_documents_guide_4: 'ត្រូវការពេលប្រហែល 3 នាទី។ កុំបិទទំព័រក្នុងពេលនោះ។',
  verify_level_2_click_verification_button: 'ចុចប៊ូតុង ដើម្បីថតរូបឯកសារអត្តសញ្ញាណ និងផ្ទៃមុខរបស់អ្នក។',
  sumsub_access_token_is_expired: 'អស់ពេលហើយ។ សូមចាប់ផ្ដើមការពិនិត្យម្ដងទៀត។',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `ខ្ញុំយល់ព្រមឱ្យ ${provider} ដែលជាក្រុមហ៊ុនពិនិត្យឯកសារឱ្យ Vantorix ទទួលរូបថតឯកសារអត្តសញ្ញាណ និងផ្ទៃមុខរបស់ខ្ញុំ។`,
  ekyc_provider_agreement_missed: 'សូមធីកប្រអប់នេះ ដើម្បីបន្ត។',
  // Informs the reader in the site's voice, while ekyc_provider_agreement says the same in the
  // reader's own voice as a consent. Both list what the provider receives, photos of the document
  // and of the face; if that list changes, both sentences must change together.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider} ដែលជាក្រុមហ៊ុនពិនិត្យឯកសារឱ្យយើង ទទួលរូបថតឯកសារអត្តសញ្ញាណ និងផ្ទៃមុខរបស់អ្នក។`,
  ekyc_take_photos: 'ថតរូបរបស់អ្នក',
  ekyc_check_failed: 'ការពិនិត្យមិនបានសម្រេចទេ។ សូមព្យាយាមម្ដងទៀត នៅកន្លែងភ្លឺ បើអាច។',

  // The app's own camera
  ekyc_face_verification: 'ផ្ទៃមុខរបស់អ្នក',
  ekyc_result: 'លទ្ធផល',
  ekyc_step_not_support_on_current_version: 'ធ្វើបច្ចុប្បន្នភាពកម្មវិធីសម្រាប់ជំហាននេះ',
  ekyc_capture_side_description: 'ដាក់ផ្នែកនេះឱ្យត្រូវក្នុងស៊ុម៖',
  ekyc_frontside_of_identity: 'ផ្នែកខាងមុខនៃឯកសារអត្តសញ្ញាណ',
  ekyc_backside_of_identity: 'ផ្នែកខាងក្រោយនៃឯកសារអត្តសញ្ញាណ',
  ekyc_get_app: 'ទាញយកកម្មវិធី',
  ekyc_only_reviewers: 'មានតែអ្នកពិនិត្យឯកសាររបស់អ្នកទេដែលឃើញវា។',
  ekyc_choose_document: 'អ្នកមានឯកសារអត្តសញ្ញាណណានៅជាប់ខ្លួន?',
  ekyc_choose_document_help: 'សូមប្រើច្បាប់ដើម៖ ច្បាប់ចម្លង ឬរូបថតអេក្រង់នឹងត្រូវបដិសេធ។',
  ekyc_photo_page: 'ទំព័រដែលមានរូបថតរបស់អ្នក',
  ekyc_capture_help: 'ដាក់វាលើផ្ទៃពណ៌ងងឹត នៅកន្លែងភ្លឺ ហើយកុំឱ្យម្រាមដៃបាំងអក្សរ។',
  ekyc_check_photo: 'តើឃើញជ្រុងទាំងបួនក្នុងរូបថត ហើយអានបានគ្រប់ពាក្យទេ?',
  ekyc_retake: 'ថតម្ដងទៀត',
  ekyc_use_photo: 'ប្រើរូបនេះ',
  ekyc_change: 'កែ',
  ekyc_typed_help: 'យើងប្រៀបធៀបវាជាមួយឯកសារអត្តសញ្ញាណរបស់អ្នក។ ចំណាយពេលមួយនាទី។',
  ekyc_document_ready: 'ឯកសារអត្តសញ្ញាណរបស់អ្នករួចរាល់ហើយ',
  ekyc_hand_in: 'ផ្ញើទៅពិនិត្យ',
  ekyc_no_camera: 'មិនអាចប្រើកាមេរ៉ារបស់អ្នកបានទេ',
  ekyc_no_camera_help:
    'សូមអនុញ្ញាតឱ្យ Vantorix ប្រើកាមេរ៉ា ហើយបិទកម្មវិធីផ្សេងដែលកំពុងប្រើវា។ បន្ទាប់មក ព្យាយាមម្ដងទៀត។ អ្នកក៏អាចផ្ទៀងផ្ទាត់ដោយមិនប្រើកាមេរ៉ាបានដែរ។',
  ekyc_open_settings: 'បើកការកំណត់',
  ekyc_face_why: 'វាបង្ហាញថា ឯកសារអត្តសញ្ញាណនេះជារបស់អ្នក។ ចំណាយពេលប្រហែល 5 វិនាទី ហើយអ្នកមិនបាច់ចុចអ្វីទេ។',
  ekyc_face_by_hand: 'ឧបករណ៍នេះរកផ្ទៃមុខរបស់អ្នកដោយខ្លួនឯងមិនបានទេ។ សូមពិនិត្យថា មុខរបស់អ្នកពេញរង្វង់ រួចចាប់ផ្ដើម៖ យើងថតបីរូបក្នុងបីវិនាទី។',
  ekyc_face_start: 'ថតរូបខ្ញុំ',
  // Typed with a plain number instead of Values, so a caller can pass a counter without converting
  // it first. Khmer nouns don't change with the number, so 1 and 3 need no separate forms: they
  // give "1 វិនាទី" and "3 វិនាទី". Rounding is left to the caller, and a fraction would be
  // printed as it is.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} វិនាទី`,
  ekyc_face_missing: 'មើលក្នុងរង្វង់',
  ekyc_face_not_alone: 'ត្រូវមានតែអ្នកម្នាក់ក្នុងរូប',
  ekyc_face_cut_off: 'ថយក្រោយបន្តិច',
  ekyc_face_found: 'នៅឱ្យស្ងៀម',
  ekyc_face_recording: 'បន្តមើលទីនេះ',
  ekyc_face_outside: 'រំកិលមុខឱ្យចូលក្នុងរង្វង់',
  ekyc_face_ready: 'រូបថតរបស់អ្នករួចរាល់ហើយ',
  ekyc_face_too_dark: 'ងងឹតពេក មើលមុខអ្នកមិនច្បាស់។ សូមបើកភ្លើង ឬបែរមុខទៅរកបង្អួច។',
  ekyc_face_not_sent: 'រូបថតរបស់អ្នកមិនទាន់បានផ្ញើទេ',
  mde_cannot_process_file: 'មិនអាចរក្សាទុករូបថតនេះបានទេ។ សូមពិនិត្យអ៊ីនធឺណិត រួចព្យាយាមម្ដងទៀត។',
  wrong_orientation: 'សូមកាន់ទូរសព្ទបញ្ឈរ។',
  vantorix_ekyc_not_supported: 'អ្នកផ្ទៀងផ្ទាត់ដោយប្រើកាមេរ៉ាក្នុងកម្មវិធីទូរសព្ទរបស់យើង។ សូមបើក Vantorix លើទូរសព្ទរបស់អ្នក ដើម្បីបន្ត។',
  vantorix_ekyc_only_support_newest_version: 'សូមធ្វើបច្ចុប្បន្នភាពកម្មវិធី ដើម្បីផ្ទៀងផ្ទាត់អត្តសញ្ញាណ។',
  update: 'ធ្វើបច្ចុប្បន្នភាព',
  upgrade_mobile_app_message: 'មុខងារនេះត្រូវការកម្មវិធីកំណែថ្មីបំផុត។ ការធ្វើបច្ចុប្បន្នភាពចំណាយពេលមួយនាទី។',

  // How far one is
  more_details: 'លម្អិត',
  learn_more: 'ស្វែងយល់បន្ថែម',
  kyc_verified_level_at: 'ឥឡូវអ្នកបានដល់៖',
  kyc_market_quota_title: 'ការបង្កើតប្រកាស',
  kyc_market_quota_desc1: 'ចំនួនធំជាង៖',
  and: 'និង',
  kyc_market_quota_desc2: '(កម្រិតផ្សេង៖ ចំនួនតូចជាង ឬបង្កើតមិនបាន)',
  kyc_levels_open: 'អ្វីដែលអ្នកអាចធ្វើបាន',
  kyc_level_0_opens: 'ទទួលកាក់',
  kyc_level_1_opens: 'ដាក់ចូល និងដកចេញ',
  kyc_level_1b_opens: 'ដូចមុន។ នៅមានការពិនិត្យមួយទៀត រួចអ្នកអាចជួញដូរជាមួយអ្នកដទៃបាន',
  kyc_level_2_opens: 'ជួញដូរជាមួយអ្នកដទៃ',
  kyc_buying_limits: 'ការទិញកាក់ពីអ្នកដទៃ',
  // The daily period is in the wording and the currency is not, so the amount must arrive
  // formatted with its currency. A level without a limit has its own text, kyc_no_limit, and
  // should use that in place of a very large or empty amount.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `រហូតដល់ ${amount} ក្នុងមួយថ្ងៃ`,
  // Means the given level and those above it: with 2, level 2 itself is included. Pass the lowest
  // level that qualifies, not the one below it.
  kyc_levels_from: ({ level }: Values<'level'>) => `ចាប់ពីកម្រិត ${level} ឡើងទៅ`,
  kyc_no_limit: 'គ្មានដែនកំណត់ប្រចាំថ្ងៃ',
  // Says where the reader stands now. A level of 0 is printed like any other number, since the
  // template makes no check for empty or zero values.
  kyc_at_level: ({ level }: Values<'level'>) => `អ្នកនៅកម្រិត ${level}`,
  // Khmer keeps the order done, then total: done 2 and all 5 give "រួចរាល់ 2 ក្នុងចំណោម 5". The
  // two values are not compared here, so keeping done within all is up to the caller.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `រួចរាល់ ${done} ក្នុងចំណោម ${all}`,
  kyc_item_phone: 'លេខទូរសព្ទ',
  kyc_item_documents: 'ឯកសារអត្តសញ្ញាណ',
  kyc_item_full_documents: 'ឯកសារអត្តសញ្ញាណលើក្រដាសសរសេរដៃ',
  kyc_item_bank: 'គណនីធនាគារ',
  kyc_item_long_time_trader: 'អ្នកជួញដូរយូរឆ្នាំ',
  kyc_item_peers: 'មានអ្នកទុកចិត្ត',
  kyc_next_phone: 'បន្ទាប់គឺលេខទូរសព្ទរបស់អ្នក។ អ្នកត្រូវការវា ដើម្បីដាក់ និងដកប្រាក់។',
  kyc_next_phone_coins: 'បន្ទាប់គឺលេខទូរសព្ទរបស់អ្នក។ អ្នកត្រូវការវា ដើម្បីដកកាក់ និងជួញដូរជាមួយអ្នកដទៃ។',
  kyc_next_basic_documents: 'បន្ទាប់គឺឯកសារអត្តសញ្ញាណរបស់អ្នក ជាពីរជំហាន។ អ្នកត្រូវការទាំងពីរ ដើម្បីជួញដូរជាមួយអ្នកដទៃ។',
  kyc_next_documents: 'បន្ទាប់គឺឯកសារអត្តសញ្ញាណរបស់អ្នក។ អ្នកត្រូវការវា ដើម្បីជួញដូរជាមួយអ្នកដទៃ។',
  kyc_next_full_documents: 'បន្ទាប់គឺការពិនិត្យឯកសារអត្តសញ្ញាណរបស់អ្នកម្ដងទៀត។ អ្នកត្រូវការវា ដើម្បីជួញដូរជាមួយអ្នកដទៃ។',
  kyc_next_bank: 'បន្ទាប់គឺគណនីធនាគាររបស់អ្នក។ ពេលនោះ អ្នកជួញដូរដទៃនឹងឃើញថា វាបានពិនិត្យហើយ។',
  kyc_refused: 'យើងមិនអាចទទួលយកឯកសាររបស់អ្នកបានទេ។ សូមមើលថាត្រូវកែអ្វី រួចផ្ញើម្ដងទៀត។',
  kyc_refused_bank: 'យើងមិនអាចផ្ទៀងផ្ទាត់គណនីធនាគាររបស់អ្នកបានទេ។ សូមមើលមូលហេតុ រួចព្យាយាមម្ដងទៀត។',
  kyc_in_review: 'យើងកំពុងពិនិត្យអ្វីដែលអ្នកបានផ្ញើ។ អ្នកអាចចាកចេញពីទំព័រនេះបាន៖ លទ្ធផលនឹងបង្ហាញនៅទីនេះ។',
  kyc_done_for_now: 'ឥឡូវគ្មានអ្វីត្រូវធ្វើទៀតទេ។ បើមានកម្រិតបន្ថែម អ្នកនឹងឡើងតាមការជួញដូររបស់អ្នក។',
  kyc_verify_bank: 'ផ្ទៀងផ្ទាត់គណនីធនាគាររបស់អ្នក',
  kyc_time_phone: 'ប្រហែលមួយនាទី។ យើងនឹងផ្ញើសារដែលមានកូដទៅអ្នក។',
  kyc_time_documents: 'ប្រហែល 3 នាទី។ សូមត្រៀមអត្តសញ្ញាណប័ណ្ណ ឬលិខិតឆ្លងដែន។',
  kyc_time_documents_india: 'ប្រហែល 4 នាទី។ សូមត្រៀមប័ណ្ណ PAN និងអត្តសញ្ញាណប័ណ្ណ ឬលិខិតឆ្លងដែន។',
  kyc_time_full_documents: 'ប្រហែល 3 នាទី។ សូមត្រៀមឯកសារអត្តសញ្ញាណ ប៊ិច និងក្រដាស។',
  kyc_time_bank: 'ប្រហែលមួយនាទី។ សូមត្រៀមលេខគណនីរបស់អ្នក។',
  kyc_time_bank_proof: 'ប្រហែល 3 នាទី។ សូមត្រៀមលេខគណនី និងភស្តុតាងថាគណនីនោះជារបស់អ្នក។',
  kyc_privacy: 'មានតែអ្នកពិនិត្យឯកសារទេដែលឃើញវា។',
  kyc_questions: 'សំណួរអំពីការផ្ទៀងផ្ទាត់',
  kyc_rating_open: 'ប្រាប់យើងថាវាយ៉ាងណា',
  kyc_rating_title: 'ការផ្ទៀងផ្ទាត់អត្តសញ្ញាណយ៉ាងម៉េចដែរ?',
  // The top of the scale is written into the text while the score is passed in: a score of 4 reads
  // as 4 stars out of 5. A control with a different number of stars would need this sentence
  // changed along with it.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} ផ្កាយ ក្នុងចំណោម 5`,
  kyc_rating_comment: 'តើយើងគួរធ្វើអ្វីឱ្យល្អជាងនេះ? (មិនចាំបាច់)',
  kyc_rating_send: 'ផ្ញើ',
  kyc_rating_thanks: 'សូមអរគុណ។ យើងនឹងប្រើវា ដើម្បីធ្វើឱ្យជំហាននេះងាយជាងមុន។',
  kyc_rating_not_sent: 'ផ្ញើមិនបានទេ។ សូមពិនិត្យអ៊ីនធឺណិត រួចព្យាយាមម្ដងទៀត។',

  // Your bank account
  bank_not_verifiable_explanation_1: 'ឯកសាររបស់អ្នកត្រូវបានទទួលយកជាបណ្ដោះអាសន្ន។ យើងនៅតែកំពុងពិនិត្យវា។',
  bank_not_verifiable_explanation_2: 'ពេលពិនិត្យរួច អ្នកអាចផ្ទៀងផ្ទាត់គណនីធនាគាររបស់អ្នកនៅទីនេះ។',
  bank_proof: 'ភស្តុតាងថាគណនីនេះជារបស់អ្នក',
  bank_verification_mismatched_warn: 'ឈ្មោះលើគណនីនេះមិនដូចឈ្មោះលើឯកសារអត្តសញ្ញាណរបស់អ្នកទេ។ សូមប្រើគណនីដែលជាឈ្មោះរបស់អ្នកផ្ទាល់។',
  bank_verification_mismatched_warns: 'ឈ្មោះនៅតែមិនដូចគ្នា។ អ្នកនៅសល់ឱកាសតែម្ដងទៀតប៉ុណ្ណោះ។',
  bank_verification_over_mismatched: 'ឈ្មោះមិនដូចគ្នាទេ។ សូមទាក់ទងក្រុមជំនួយរបស់យើង ដើម្បីផ្ទៀងផ្ទាត់គណនីធនាគាររបស់អ្នក។',
  bank_verification_intro: 'ត្រូវជាគណនីដែលជាឈ្មោះរបស់អ្នកផ្ទាល់។ យើងពិនិត្យតែឈ្មោះ៖ មិនដកប្រាក់ពីគណនីនោះទេ។',
  // Shows the name taken from the identity document, so that it can be compared with the one on
  // the bank account. Pass it exactly as it stands there: the neighbouring texts warn that a
  // differing name is refused and that repeated mismatches leave the matter to the support team,
  // so a shortened or reordered name would mislead.
  bank_name_on_id: ({ name }: Values<'name'>) => `លើឯកសារអត្តសញ្ញាណរបស់អ្នក៖ ${name}`,
  bank_name_differs: 'នេះមិនមែនជាឈ្មោះលើឯកសារអត្តសញ្ញាណរបស់អ្នកទេ។ បើខុសពីរបីដង មានតែក្រុមជំនួយរបស់យើងទេ ដែលអាចផ្ទៀងផ្ទាត់គណនីរបស់អ្នកបាន។',
  bank_proof_remove: 'ដកឯកសារនេះចេញ',
  bank_documents_first: 'ឈ្មោះលើគណនីត្រូវដូចឈ្មោះលើឯកសារអត្តសញ្ញាណរបស់អ្នក។ ពេលឯកសារនោះបានផ្ទៀងផ្ទាត់ អ្នកអាចបន្ថែមគណនីនៅទីនេះ។',
  bank_verifying: 'យើងកំពុងពិនិត្យគណនីរបស់អ្នក',
  bank_verifying_next: 'អ្នកអាចចាកចេញពីទំព័រនេះបាន ការពិនិត្យនៅតែបន្ត។',
  bank_verified: 'គណនីធនាគាររបស់អ្នកបានផ្ទៀងផ្ទាត់ហើយ',
  bank_verified_next: 'ឥឡូវអ្នកជួញដូរដទៃឃើញថា អ្នកមានគណនីធនាគារជាឈ្មោះរបស់អ្នកផ្ទាល់។',
  bank_refused: 'យើងមិនអាចផ្ទៀងផ្ទាត់គណនីធនាគាររបស់អ្នកបានទេ',

  // Sharing the result with another wallet
  share_kyc_title: 'ចែករំលែកលទ្ធផលរបស់អ្នក',
  share_kyc_result: 'យល់ព្រម និងចែករំលែក',
  share_kyc_result_term_1:
    'កម្មវិធីកាបូបរបស់អ្នកសួរថា អត្តសញ្ញាណរបស់អ្នកបានផ្ទៀងផ្ទាត់ឬនៅ។ យើងប្រាប់តែថាបាន ឬនៅ មិនដែលផ្ញើឯកសាររបស់អ្នកទេ។',
  share_phone_status_term: 'កម្មវិធីកាបូបរបស់អ្នកសួរថា លេខទូរសព្ទរបស់អ្នកបានផ្ទៀងផ្ទាត់ឬនៅ។ យើងប្រាប់តែថាបាន ឬនៅ មិនដែលប្រាប់លេខទេ។',
  share_kyc_wallet: 'ចម្លើយនឹងទៅកាន់កាបូបនេះ៖',
  share_kyc_later: 'ពេលក្រោយ',
  share_kyc_done: 'រួចរាល់។ កម្មវិធីកាបូបរបស់អ្នកនឹងទទួលចម្លើយ ពេលយើងមានវាភ្លាម។',
  share_kyc_result_error: 'ចែករំលែកលទ្ធផលរបស់អ្នកមិនបានទេ។ សូមពិនិត្យអ៊ីនធឺណិត រួចព្យាយាមម្ដងទៀត។',
};
