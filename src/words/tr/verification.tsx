/*
 * Holds the Turkish wording for proving who one is: phone number, identity documents, face check,
 * bank account, the levels reached, and sharing the result with another wallet. A caller looks up
 * an entry by key; fixed texts are mostly strings, and texts with gaps are functions taking one
 * object of named values. Values go into template strings, Nodes into markup where a part such as
 * a code can stand out. The site's name is fetched through siteName while the video sentences are
 * being built. The texts decide nothing: which step, level or refusal applies is settled by the
 * caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Some texts lean on others or on behaviour elsewhere and have to change along with it.
 * sure_phone_request_support_notice quotes the label phone_support_request word for word.
 * phone_code_incomplete names 6 digits, and ekyc_face_by_hand promises three photos in three
 * seconds, so both become false if the code length or the camera's timing changes. The first
 * entry, conditions, returns a fragment because its paragraphs and list are siblings; the caller
 * supplies the container around them.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Fotoğrafınız şu koşulları karşılamalı:</P>
      <Ul>
        <Li>Üzerinde oynanmamış olmalı.</Li>
        <Li>Bulanık değil, net olmalı.</Li>
        <Li>Kopyanın değil, kimliğin kendisinin dört köşesi de görünmeli.</Li>
        <Li>Kâğıdı tutan kol açıkça görünmeli.</Li>
        <Li>Kâğıttaki sözler elle yazılmış olmalı.</Li>
      </Ul>
      <P>Bunların tümünü karşılamayan bir fotoğrafı kabul edemeyiz.</P>
    </>
  ),
  // docType follows a colon in mid-sentence, so it reads best in lower case. id_photo and
  // face_photo are worded that way and give, for example, "Yüklemeden önce: kimliğinizin
  // fotoğrafı".
  note_before_upload: ({ docType }: Values<'docType'>) => `Yüklemeden önce: ${docType}`,
  // Asks for two photos, front and back, of one of four documents, although the key speaks of the
  // front alone. The line that begins with veya needs its non-breaking space, because JSX drops
  // the line break before it and the word would stick to the bold text.
  verify_front_voter_id_instruction: () => (
    <VText>
      <VText bold>Seçmen kartınızın</VText>, <VText bold>Aadhaar kartınızın</VText>, <VText bold>pasaportunuzun</VText>
      &nbsp;veya <VText bold>sürücü belgenizin</VText>&nbsp;ön ve arka yüzünün birer fotoğrafını çekin.
    </VText>
  ),
  // Tells the user how to hold the ID and then gives the sentence to speak in quotation marks.
  // That sentence must stay word for word the same as in man_hold_id_video_instruction, or users
  // would see two different things to say. The full stop and closing quote sit on a line of their
  // own but still touch the code, since JSX turns that line break into nothing. siteName is called
  // inside the function, so the name is looked up when the sentence is built and not when the
  // module loads.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Kimliğinizi veya pasaportunuzu yüzünüzün yanında tutun, video çekin ve şunu söyleyin: "Bugünün tarihi{' '}
      {current_date}. {your_email} e-posta adresimle {siteName()} üzerinden kripto para almak istiyorum. Kodum{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // The spoken words alone, with no instruction around them and no quotation marks. Where both
  // entries are used for one video, they need the same date, address and code; otherwise the user
  // may read out a code that differs from the one in the instruction.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Bugünün tarihi {current_date}. {your_email} e-posta adresimle {siteName()} üzerinden kripto para almak istiyorum.
      Kodum{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Returns a string, so the code cannot be highlighted as it is in the video texts. What stands
  // in quotes is what the user copies by hand: email, date and code, in this order, with single
  // spaces between them. The date is printed as given, so the format passed in is the format that
  // ends up on the paper. Reordering the three changes what people write.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Kimliğinizi, üzerine elle "${your_email} ${current_date} ${random_instruction}" yazdığınız bir kâğıdın üstüne koyun.`,
  // The value is spelled randomInstruction here and in the next two entries, but
  // random_instruction in the video and paper texts above, so one argument object does not fit
  // both groups.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Bu belgeleri doğrulama kodunuz:{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The code comes before the noun kodunu, which bears the case ending. The code itself thus stays
  // free of endings, and no suffix can be mistaken for part of what has to be said.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Videonuzda{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      kodunu söyleyin.
    </VText>
  ),
  // Ends in a colon with no slot for the time left, so the caller has to place the time directly
  // after it. The last piece is a string in braces because its leading space would be cut off if
  // it were plain JSX text on a new line. The wording says that time remains, so it does not suit
  // a code that has already run out.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Kodunuz{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Kalan süre:'}
    </VText>
  ),
  // The type l2 is set on the bold part as well as on the text around it; a change of size has to
  // be made in both places. Turkish keeps the noun in the singular after a number, so 1 and 5 both
  // go with dakika and no plural form is needed.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Belgeleri genellikle yaklaşık{' '}
      <VText bold type="l2">
        {minutes} dakika
      </VText>{' '}
      içinde inceliyoruz
    </VText>
  ),
  // onClick is added to the type separately because it is a function to run and not something to
  // print. The link is given no address, so the handler passed in is what opens the limits. quota
  // needs its own unit: the sentence adds none.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Artık günlük {quota} limitle coin alıp satabilirsiniz.{' '}
      <ExternalLink onClick={onClick}>(Limitleri gör)</ExternalLink>
    </VText>
  ),
  // Two phone numbers appear and their roles differ: userPhoneNumber is the one to send from
  // (numarasından), messengerPhoneNumber the one to send to (numarasına). Exchanged, they would
  // tell users to write to themselves, and both are passed in the same way, so no type error would
  // show it. message is the exact text to send and has to be the one the receiving side expects.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      <VText bold>{message}</VText>&nbsp;mesajını <VText bold>{userPhoneNumber}</VText>&nbsp;numarasından{' '}
      <VText bold>{messengerPhoneNumber}</VText>&nbsp;numarasına gönderin; numaranızı doğrulamak için bunu{' '}
      {messengerApp} üzerinden yapın.
    </VText>
  ),
  // The endings sit on the fixed nouns kullanıcısından and numarasını, so a sender or number of
  // any sound fits. coin_amount has to include the coin: '5 USDT' gives "kullanıcısından 5 USDT
  // almak için".
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `${sender} kullanıcısından ${coin_amount} almak için ${phone_number} numarasını doğrulayın.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'Kod hâlâ gelmedi mi? "Müşteri desteği iste" düğmesine basın.',
  // The two limits are bare numbers, because MB is written here: 10 and 50 give "en fazla 10 MB"
  // for pictures and "en fazla 50 MB" for videos. They should be the limits the upload applies, or
  // users will prepare files that are turned down. extensions is a finished list with its
  // separators. The list items are alternatives, as the first line asks for one of them.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Şu belgelerden birini yükleyin:
      <Ul>
        <Li>Bankanızın hesabınızı doğrulayan bir yazısı veya hesabın başka bir kanıtı</Li>
        <Li>
          Bankacılık uygulamanızdaki profilinizin adınızı, kimlik numaranızı ve telefon numaranızı gösteren ekran kaydı
        </Li>
      </Ul>
      Dosya biçimleri: {extensions}. Resimler en fazla {uploadImageSizeLimitInMB} MB, videolar en fazla{' '}
      {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Adds no unit, unlike bank_proof_description, so pass '10 MB' and not 10.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Dosya başına en fazla ${max_size}`,
  // level is the level the verification is for, not the one already held; kyc_at_level states the
  // latter.
  kyc_level: ({ level }: Values<'level'>) => `Seviye ${level} için doğrulama`,
  ekyc_identity_verification: 'Kimliğinizi doğrulayın',
  // Placing the level after a colon spares it a case ending, which in Turkish would change with
  // the number: 1'i but 3'ü.
  kyc_gives_level: ({ level }: Values<'level'>) => `Kazandırdığı seviye: ${level}`,
  // Gives the name of a level alone, "Seviye 2" for '2'. kyc_level and kyc_levels_from write the
  // word Seviye themselves, so handing them this result would print "Seviye Seviye 2". They take
  // the bare level.
  level_name: ({ level }: Values<'level'>) => `Seviye ${level}`,
  verify_now_button: 'Şimdi doğrula',

  // Your phone number
  addPhone: 'Telefon numaranızı ekleyin',
  needAddPhone: 'Hesabınızda henüz telefon numarası yok.',
  phone_verification_transaction_purpose:
    'Size SMS ile bir kod göndereceğiz. Diğer kullanıcılar yalnızca numaranızın doğrulandığını görür.',
  sure_phone_resend: 'Kodu tekrar gönder',
  verify_phone: 'Telefon numaranızı doğrulayın',
  verify_phone_now: 'Telefon numarasını doğrula',
  verify_now_to_proceed_with_transaction: 'Bir dakika sürer. Çekmek ve işlem yapmak için gerekir.',
  phone_field: 'Telefon numarası',
  phone_number_missing: 'Telefon numaranızı girin.',
  phone_code_request: 'SMS ile kod gönder',
  // Worded in the past, so it is true once the message has been sent and not while the request is
  // still running.
  phone_code_texted: ({ number }: Values<'number'>) => `${number} numarasına SMS ile bir kod gönderdik.`,
  // For a code that is spoken in a call. It is in the present tense because the phone is about to
  // ring, whereas phone_code_texted reports something finished.
  phone_code_called: ({ number }: Values<'number'>) => `Kodu söylemek için ${number} numarasını arıyoruz.`,
  phone_code_incomplete: 'Kodun 6 hanesini de girin.',
  phone_code_check: 'Numarayı doğrula',
  phone_use_other_number: 'Başka numara kullan',
  phone_support_request: 'Müşteri desteği iste',
  phone_support_requested: 'Destek ekibimize bildirdik. Size e-postayla yazacaklar.',
  phoneRequestRemoval: 'Telefon numaranızı kaldırın',
  // Asks for a code sent earlier and does not mention SMS, so it stays right when the user comes
  // back to a code that is still awaited.
  phone_code_awaited: ({ number }: Values<'number'>) => `${number} numarasına gönderdiğimiz kodu girin.`,
  phone_remove: 'Kaldır',
  phone_remove_consequence:
    'Başka bir numara doğrulayana kadar işlem yapamaz ve para çekemezsiniz. Ondan sonra para veya coin çekip gönderebilmeniz için 24 saat daha geçmesi gerekir.',
  phone_remove_needs_authenticator:
    'Numaranızı kaldırmak için doğrulama uygulamanızın kodu gerekir. Önce uygulamayı ayarlarınızdan açın.',
  phone_authenticator_settings: 'Doğrulama uygulamasını aç',
  phone_authenticator_code: 'Doğrulama uygulamanızdaki kod',
  phone_wrong_authenticator_code: 'Bu kod doğru değil. Doğrulama uygulamanızdaki en yeni kodu girin.',
  phone_removed: 'Telefon numaranız kaldırıldı.',

  // What stands at the top of pages
  access_limited: 'Hesabınız için bazı özellikler kapalı.',
  you_need: 'Her şeyi yeniden kullanmak için:',
  verify_now: 'Kimliğinizi doğrulayın',
  account_coin_transfer_temporarily_disabled:
    'Sizi korumak için şimdilik para veya coin çekemez ve gönderemezsiniz. Bir alıcı size ödeme yaptıysa coinlerini yine de teslim edebilirsiniz. Yeniden çekip gönderebileceğiniz zaman:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) => `Onay bekliyor: ${service}. Onay zamanı:`,
  // The device follows a colon and is closed by a full stop. new_device_unknown is worded in lower
  // case and fits the gap when no name is known: "Hesabınız yeni bir cihazda açıldı: bilinmeyen
  // bir cihaz."
  new_device_signed_in: ({ device }: Values<'device'>) => `Hesabınız yeni bir cihazda açıldı: ${device}.`,
  new_device_unknown: 'bilinmeyen bir cihaz',
  new_device_check: 'Siz değil miydiniz? Cihazlarınızı kontrol edin',
  verify_phone_alert_message_0: 'İşlem yapmak ve coin göndermek için telefon numaranızı doğrulayın.',
  verify_phone_alert_message_1:
    'İşlem yapmak ve coin göndermek için doğrulanmış bir telefon numarası gerekir. Tek bir SMS yeter.',
  verify_phone_alert_message_2: 'Hesabınızı koruyun: telefon numaranızı doğrulayın.',
  verify_phone_alert_message_3: 'Telefon numaranız doğrulanana kadar başkalarıyla işlem yapamazsınız.',
  verify_document_alert_message_0: 'Başkalarıyla işlem yapmak için kimliğinizi doğrulayın.',
  verify_document_alert_message_1:
    'Başkalarıyla işlem yapmak için kimliğinizi doğrulayın. Kimliğiniz ve birkaç dakika yeter.',
  verify_document_alert_message_2:
    'Kullanıcılar, kimliğini kontrol ettiğimiz kişilere güvenir. Siz de kimliğinizi doğrulayın.',
  verify_document_alert_message_3: 'Kimliğiniz yanınızda mı? Kimliğinizi şimdi doğrulayın.',
  verify_document_now: 'Kimliği doğrula',

  // Documents
  verify_document: 'Kimliğinizi doğrulayın',
  verify_document_description:
    'Kimlik kartınızı, pasaportunuzu veya sürücü belgenizi hazırlayın. Yaklaşık 3 dakika sürer ve belgelerinizi yalnızca onları kontrol edenler görür.',
  verify_face_description: 'Şimdi yüzünüzü gösterin. Bir dakikadan kısa sürer.',
  document_rejected: 'Belgelerinizi kabul edemedik',
  kyc_rejected_description:
    'Sizden yeni belge alamıyoruz. Bunun bir hata olduğunu düşünüyorsanız destek ekibimiz sizinle birlikte yeniden bakar.',
  rejected: 'Reddedildi',
  rejected_reason: 'Neden',
  portrait_photo: 'Yüzünüzün fotoğrafı',
  // number comes from the caller, so the key settles the title but not the position: where a step
  // is left out, the later ones can move up. The full stop after the figure is how Turkish writes
  // an ordinal, so 1 gives "1. Adım", the first step. Pass the bare number, as '1.' would print
  // two stops.
  select_country_step: ({ number }: Values<'number'>) => `${number}. Adım: Kimliğinizin ülkesi`,
  // A step for India, where document_pan_why says this card is asked for. In a flow without it,
  // the numbers of the following steps have to be counted without it as well.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `${number}. Adım: PAN kartınız`,
  select_id_type_step: ({ number }: Values<'number'>) => `${number}. Adım: Kimlik türü`,
  upload_id_image_step: ({ number }: Values<'number'>) => `${number}. Adım: Kimliğinizin fotoğrafı`,
  enter_personal_info_step: ({ number }: Values<'number'>) => `${number}. Adım: Bilgileriniz`,
  // Title for the check in front of the camera. upload_face_image_step is the one for a photo of
  // the face, so the two are not interchangeable even though both are about the face.
  liveness_detection_step: ({ number }: Values<'number'>) => `${number}. Adım: Yüzünüz`,
  // Belongs to IDs that do not show a date of birth, the reason document_dob_why gives to the
  // user. It asks for a further document and not for the date to be typed in.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `${number}. Adım: Doğum tarihiniz`,
  select_country_document: 'Kimliğiniz hangi ülkeden?',
  select_document_type: 'Yanınızdaki kimlik',
  choose_upload_id_method: 'Kimliğinizi nasıl eklemek istersiniz?',
  upload_image_from_device: 'Fotoğraf gönder',
  id_photo: 'kimliğinizin fotoğrafı',
  face_photo: 'yüzünüzün fotoğrafı',
  id_acceptable_criteria_1: 'Dört köşe de fotoğrafta.',
  id_acceptable_criteria_2: 'Her sözcük okunabiliyor.',
  id_unacceptable_criteria_1: 'Kopya, tarama veya ekran görüntüsü olmaz.',
  id_unacceptable_criteria_2: 'Yazıların üstünde parmak veya yansıma olmaz.',
  id_unacceptable_criteria_3: 'Süresi dolmuş belge olmaz.',
  face_acceptable_criteria_1: 'Yüzünüzün tamamı iyi ışıkta fotoğrafta.',
  face_unacceptable_criteria_1: 'Şapka, maske veya güneş gözlüğü olmaz.',
  face_unacceptable_criteria_2: 'Filtre veya üzerinde oynanmış fotoğraf olmaz.',
  face_unacceptable_criteria_3: 'Fotoğrafın veya kimliğin fotoğrafı olmaz.',
  good_picture: 'İyi',
  id_blurred: 'Bulanık',
  id_covered: 'Kapatılmış',
  id_glare: 'Parlama',
  face_wearing_accessories: 'Yüz kapalı',
  face_blurred: 'Bulanık',
  face_id_captured: 'Kimliğin fotoğrafı',
  verify_id_header: 'Kimliğiniz',
  verify_face_header: 'Yüzünüzün fotoğrafı',
  verify_pan_card_header: 'PAN kartı',
  verify_liveness_detection_face_header: 'Yüz kontrolü',
  verify_dob_proof_header: 'Doğum tarihinizin kanıtı',
  verify_id_over_paper_header: 'El yazısı not üzerinde kimliğiniz',
  verify_front_voter_id_header: 'Kimliğinizin ön yüzü',
  verify_back_voter_id_header: 'Kimliğinizin arka yüzü',
  verify_man_hold_id_video_header: 'Kimliğinizle videonuz',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Başka bir yolla doğrula',
  feedback_placeholder: 'Sorun neydi? (isteğe bağlı)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `${number}. Adım: Yüzünüzün fotoğrafı`,
  document_country_why: 'Her ülkenin kendi belgeleri vardır, sizinkileri o ülkenin kurallarına göre kontrol ederiz.',
  document_kind_why: 'Hâlâ geçerli olan ve yanınızda bulunan birini seçin.',
  document_pan_why: 'Hindistan, coin işlemlerinde PAN kartınızı ister. Bir fotoğraf yeter: Bir dakika sürer.',
  document_id_why:
    'Gerçekten siz olduğunuzu gösterir ve yalnızca kontrol edenler görür. Bir fotoğraf yeter: Bir dakika sürer.',
  document_face_why:
    'Kimliğinizi başkası kullanamasın diye kimliğinizdeki fotoğrafla karşılaştırırız. Birkaç saniye sürer.',
  document_about_you_why: 'Her şeyi tam olarak kimliğinizdeki gibi yazın. Bir dakika sürer.',
  document_dob_why:
    'Kimliğinizde doğum tarihiniz yazmıyor. Yazan bir belge ekleyin, örneğin pasaportunuzu veya doğum belgenizi.',
  document_last_name: 'Soyadı',
  document_first_name: 'Adı ve ikinci adları',
  document_date_of_birth: 'Doğum tarihi',
  nin_slip: 'NIN belgesi',
  documents_hand_in: 'Kontrole gönder',
  document_received: 'Belgenizi aldık.',
  documents_not_loaded: 'Belgeleriniz yüklenemedi. Bağlantınızı kontrol edip tekrar deneyin.',
  documents_to_next_level: 'Sonraki seviyeye geç',

  // Documents for level 2
  verify_voter_id_header: 'Kimliğinizin iki yüzü',
  documents_asked_first: 'Kimliğinizin tek bir kontrolünden sonra devam edebilirsiniz.',
  documents_once_more: 'Kimliğiniz kabul edildi. Bir kontrol daha, sonra devam edebilirsiniz.',
  document_paper_why:
    'Kimliğinizin gerçek olduğunu ve bugün elinizde bulunduğunu gösterir, yalnızca kontrol edenler görür. Yaklaşık 2 dakika ayırın.',
  document_paper_how:
    'Bu sözleri bir kâğıda elle yazın. Kimliğinizi kâğıdın üstüne koyun ve ikisinin tek bir fotoğrafını çekin.',
  document_voter_id_why: 'Her yüzün bir fotoğrafı yeter: Bir dakika sürer. Yalnızca onları kontrol edenler görür.',
  document_video_why:
    'Kimliğinizi başkasının kullanmadığını gösterir, yalnızca kontrol edenler görür. Birkaç saniye yeter.',
  document_new_code: 'Yeni kod al',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Fotoğraf çek',
  document_retake_image: 'Yeniden fotoğraf çek',
  document_choose_image: 'Fotoğraf seç',
  document_choose_other_image: 'Başka fotoğraf seç',
  document_take_video: 'Video çek',
  document_retake_video: 'Yeniden video çek',
  document_choose_video: 'Video seç',
  document_choose_other_video: 'Başka video seç',
  document_your_photo: 'Fotoğrafınız',
  document_your_video: 'Videonuz',
  document_no_camera: 'Kameranız kullanılamıyor. Ayarlarınızdan izin verin veya bir fotoğraf seçin.',
  document_no_camera_video: 'Kameranız kullanılamıyor. Ayarlarınızdan izin verin veya bir video seçin.',
  document_too_dark: 'Bu fotoğraf okunamayacak kadar karanlık görünüyor. Daha iyi ışıkta tekrar çekin.',
  document_too_blurred: 'Bu fotoğraf bulanık görünüyor. Telefonunuzu sabit tutup tekrar çekin.',
  document_too_small: 'Bu fotoğraf okunamayacak kadar küçük görünüyor. Yaklaşın veya asıl fotoğrafı seçin.',
  document_send_anyway: 'Yine de kullan',
  document_send_again: 'Tekrar gönder',
  document_sending: 'Gönderiliyor',
  document_uploaded: 'Yüklendi',

  // After the documents were handed in
  documents_checking: 'Belgelerinizi kontrol ediyoruz',
  documents_checking_leave: 'Bu sayfadan ayrılabilirsiniz. Kontrol sürer, size haber vereceğiz.',
  documents_checking_go_on: 'Kabul edilir edilmez buradan devam edebilirsiniz.',
  documents_checking_next: 'Hepsi kabul edilince başkalarıyla işlem yapabilirsiniz.',
  documents_checking_one_more: 'Başkalarıyla işlem yapmak için ek belgeler de göndermeniz gerekir.',
  documents_phone_missing: 'Telefon numaranızı da doğrulayın: Başkalarıyla işlem yapmak için gerekir.',
  documents_accepted: 'Belgeleriniz kabul edildi',
  documents_accepted_next: 'Artık başkalarıyla işlem yapabilirsiniz.',
  documents_accepted_one_more: 'Bir kontrol daha, sonra başkalarıyla işlem yapabilirsiniz.',
  documents_refused: 'Bazı belgeleri yeniden göndermeniz gerekiyor',
  documents_refused_next: 'Yalnızca burada yazanlar yeniden gerekiyor. Diğer her şey kabul edilmiş kalır.',
  documents_send_again: 'Tekrar gönder',
  documents_see_levels: 'Seviyelerinizi görün',

  // A check of the face
  liveness_reason:
    'Kameraya bakmanız, gerçekten siz olduğunuzu gösterir. Yaklaşık 20 saniye sürer ve yalnızca belgelerinizi kontrol edenler görür.',
  liveness_start: 'Yüz kontrolünü başlat',
  liveness_done_here: 'Bu cihazda yapılacaklar bitti',
  liveness_go_back: 'Başladığınız cihaza dönün. Orada devam edebilirsiniz.',
  id_show_to_camera: 'Kimliğinizi kameraya gösterin',
  id_waiting: 'Kimliğinizi kontrol ediyoruz.',
  liveness_verification_waiting_message: 'Videonuzu kontrol ediyoruz.',
  liveness_verification_error_message: 'Kontrol yapılamadı. Tekrar deneyin veya destek ekibimize şu numarayı gönderin:',
  liveness_verification_not_supported_media:
    'Burada kamera kullanılamıyor. Başka bir tarayıcıda veya kameralı bir telefonda devam edin.',
  scan_qr_code_or_copy_link_on_another_device: 'Kodu telefonunuzla tarayın veya bu bağlantıyı orada açın',
  ekyc_too_many_failed_message: 'Birkaç denemeden sonra olmadı. Başka bir yolla doğrulayabilirsiniz.',
  verify_level_2_documents_guide_1: 'Kimliğiniz yanınızda olsun: kopyası değil, aslı.',
  verify_level_2_documents_guide_2: 'Yansıma olmayan aydınlık bir yer bulun.',
  verify_level_2_documents_guide_3: 'Şapka, maske ve güneş gözlüğünü çıkarın.',
  verify_level_2_documents_guide_4: 'Yaklaşık 3 dakika ayırın. Bu sırada sayfayı kapatmayın.',
  verify_level_2_click_verification_button: 'Kimliğinizin ve yüzünüzün fotoğrafını çekmek için düğmeye basın.',
  sumsub_access_token_is_expired: 'Süre doldu. Kontrolü yeniden başlatın.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Bizim adımıza belgeleri kontrol eden ${provider} şirketinin kimliğimin ve yüzümün fotoğraflarını almasını kabul ediyorum.`,
  ekyc_provider_agreement_missed: 'Devam etmek için bu kutuyu işaretleyin.',
  // Informs the user in the second person, while ekyc_provider_agreement words the same facts as a
  // consent in the first person. Both say that photos of the ID and the face go to the provider,
  // so a change in what is passed on has to be made in both. The ending hangs on şirketine, which
  // lets provider be any name.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `Kimliğinizin ve yüzünüzün fotoğrafları, bizim adımıza belgeleri kontrol eden ${provider} şirketine gider.`,
  ekyc_take_photos: 'Fotoğraflarınızı çekin',
  ekyc_check_failed: 'Kontrol yapılamadı. Mümkünse aydınlık bir yerde bir kez daha deneyin.',

  // The app's own camera
  ekyc_face_verification: 'Yüzünüz',
  ekyc_result: 'Sonuç',
  ekyc_step_not_support_on_current_version: 'Bu adım için uygulamayı güncelleyin',
  ekyc_capture_side_description: 'Bu yüzü çerçeveye sığdırın:',
  ekyc_frontside_of_identity: 'Kimliğinizin ön yüzü',
  ekyc_backside_of_identity: 'Kimliğinizin arka yüzü',
  ekyc_get_app: 'Uygulamayı indir',
  ekyc_only_reviewers: 'Bunu yalnızca belgelerinizi kontrol edenler görür.',
  ekyc_choose_document: 'Yanınızda hangi kimlik var?',
  ekyc_choose_document_help: 'Aslını kullanın: Kopya veya ekran görüntüsü reddedilir.',
  ekyc_photo_page: 'Fotoğrafınızın olduğu sayfa',
  ekyc_capture_help: 'İyi ışıkta koyu bir yüzeye koyun ve parmaklarınızı yazıların üstünden çekin.',
  ekyc_check_photo: 'Dört köşe de fotoğrafta mı, her sözcüğü okuyabiliyor musunuz?',
  ekyc_retake: 'Tekrar çek',
  ekyc_use_photo: 'Fotoğrafı kullan',
  ekyc_change: 'Değiştir',
  ekyc_typed_help: 'Bunu kimliğinizle karşılaştırırız. Bir dakika sürer.',
  ekyc_document_ready: 'Kimliğiniz hazır',
  ekyc_hand_in: 'İncelemeye gönder',
  ekyc_no_camera: 'Kameranız kullanılamıyor',
  ekyc_no_camera_help:
    'Vantorix için kamera izni verin ve kamerayı kullanan diğer uygulamaları kapatın. Sonra tekrar deneyin. Kamera olmadan da doğrulayabilirsiniz.',
  ekyc_open_settings: 'Ayarları aç',
  ekyc_face_why: 'Bu, kimliğin size ait olduğunu gösterir. Yaklaşık 5 saniye sürer ve hiçbir şeye basmanız gerekmez.',
  ekyc_face_by_hand:
    'Bu cihaz yüzünüzü kendisi bulamıyor. Yüzünüzün daireyi doldurduğunu kontrol edip başlatın: Üç saniyede üç fotoğraf çekeriz.',
  ekyc_face_start: 'Fotoğraflarımı çek',
  // Takes a real number through its own type instead of Values. It is printed as it comes, so a
  // countdown should pass whole seconds: 3 gives "3 saniye", while 2.5 would appear with a point
  // where Turkish writes a comma.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} saniye`,
  ekyc_face_missing: 'Dairenin içine bakın',
  ekyc_face_not_alone: 'Görüntüde yalnızca siz olmalısınız',
  ekyc_face_cut_off: 'Biraz geri çekilin',
  ekyc_face_found: 'Kıpırdamayın',
  ekyc_face_recording: 'Buraya bakmaya devam edin',
  ekyc_face_outside: 'Yüzünüzü dairenin içine getirin',
  ekyc_face_ready: 'Fotoğraflarınız hazır',
  ekyc_face_too_dark: 'Ortam karanlık, yüzünüz iyi görünmüyor. Işığı açın veya pencereye doğru bakın.',
  ekyc_face_not_sent: 'Fotoğraflarınız gönderilmedi',
  mde_cannot_process_file: 'Bu fotoğraf kaydedilemedi. Bağlantınızı kontrol edip tekrar deneyin.',
  wrong_orientation: 'Telefonunuzu dik tutun.',
  vantorix_ekyc_not_supported:
    "Doğrulama, telefon uygulamamızın kamerasıyla yapılır. Devam etmek için telefonunuzda Vantorix'i açın.",
  vantorix_ekyc_only_support_newest_version: 'Kimliğinizi doğrulamak için uygulamayı güncelleyin.',
  update: 'Uygulamayı güncelle',
  upgrade_mobile_app_message: 'Bu, uygulamanın en yeni sürümünden itibaren çalışır. Güncelleme bir dakika sürer.',

  // How far one is
  more_details: 'Ayrıntılar',
  learn_more: 'Daha fazla bilgi',
  kyc_verified_level_at: 'Şu ana kadar ulaşılan:',
  kyc_market_quota_title: 'İlan verme',
  kyc_market_quota_desc1: 'Daha yüksek tutarlar:',
  and: 've',
  kyc_market_quota_desc2: '(diğer seviyeler: daha düşük tutarlar veya ilan yok)',
  kyc_levels_open: 'Yapabilecekleriniz',
  kyc_level_0_opens: 'Size gönderilen coinleri almak',
  kyc_level_1_opens: 'Yatırmak ve çekmek',
  kyc_level_1b_opens: 'Aynısı. Bir kontrol daha, sonra başkalarıyla işlem yapabilirsiniz',
  kyc_level_2_opens: 'Başkalarıyla işlem yapmak',
  kyc_buying_limits: 'Başkalarından coin satın alma',
  // The limit per day, with its currency in the amount. A level without a limit has its own text,
  // kyc_no_limit, so the caller must choose between the two and not pass a very large amount here.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Günde en fazla ${amount}`,
  // Covers the level and those above it: '2' gives "Seviye 2 ve üstü". It is true for a limit that
  // stays the same from there upwards; if a higher level has another limit, each needs its own
  // line.
  kyc_levels_from: ({ level }: Values<'level'>) => `Seviye ${level} ve üstü`,
  kyc_no_limit: 'Günlük limit yok',
  // States the level held now. It wants the bare level, because the word Seviyeniz is already in
  // the text.
  kyc_at_level: ({ level }: Values<'level'>) => `Seviyeniz: ${level}`,
  // The finished count goes before the slash and the total after it: 2 of 5 gives "Tamamlanan:
  // 2/5". Both have to be counted over the same list of items, or the first could exceed the
  // second.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `Tamamlanan: ${done}/${all}`,
  kyc_item_phone: 'Telefon numarası',
  kyc_item_documents: 'Kimliğiniz',
  kyc_item_full_documents: 'El yazısı not üzerinde kimliğiniz',
  kyc_item_bank: 'Banka hesabı',
  kyc_item_long_time_trader: 'Uzun süredir işlem yapan',
  kyc_item_peers: 'Başkalarının güveni',
  kyc_next_phone: 'Sırada telefon numaranız var. Para yatırıp çekmek için gerekir.',
  kyc_next_phone_coins: 'Sırada telefon numaranız var. Coin çekmek ve başkalarıyla işlem yapmak için gerekir.',
  kyc_next_basic_documents: 'Sırada iki adımda kimliğiniz var. Başkalarıyla işlem yapmak için ikisi de gerekir.',
  kyc_next_documents: 'Sırada kimliğiniz var. Başkalarıyla işlem yapmak için gerekir.',
  kyc_next_full_documents: 'Sırada kimliğinizin bir kontrolü daha var. Başkalarıyla işlem yapmak için gerekir.',
  kyc_next_bank: 'Sırada banka hesabınız var. Ardından diğer kullanıcılar kontrol edildiğini görür.',
  kyc_refused: 'Belgelerinizi kabul edemedik. Neyi değiştireceğinize bakın, sonra tekrar gönderin.',
  kyc_refused_bank: 'Banka hesabınız doğrulanamadı. Nedenine bakın, sonra tekrar deneyin.',
  kyc_in_review: 'Gönderdiklerinizi kontrol ediyoruz. Bu sayfadan ayrılabilirsiniz: Sonucu burada göreceksiniz.',
  kyc_done_for_now: 'Şimdilik bu kadar. Sonraki seviyeler işlem yaptıkça gelir.',
  kyc_verify_bank: 'Banka hesabınızı doğrulayın',
  kyc_time_phone: 'Yaklaşık bir dakika. Size SMS ile bir kod göndereceğiz.',
  kyc_time_documents: 'Yaklaşık 3 dakika. Kimlik kartınızı veya pasaportunuzu hazırlayın.',
  kyc_time_documents_india: 'Yaklaşık 4 dakika. PAN kartınızı ve kimlik kartınızı veya pasaportunuzu hazırlayın.',
  kyc_time_full_documents: 'Yaklaşık 3 dakika. Kimliğinizi, kalem ve kâğıt hazırlayın.',
  kyc_time_bank: 'Yaklaşık bir dakika. Hesap numaranızı hazırlayın.',
  kyc_time_bank_proof: 'Yaklaşık 3 dakika. Hesap numaranızı ve hesabın size ait olduğunun kanıtını hazırlayın.',
  kyc_privacy: 'Belgelerinizi yalnızca onları kontrol edenler görür.',
  kyc_questions: 'Doğrulama hakkında sorular',
  kyc_rating_open: 'Nasıl geçtiğini anlatın',
  kyc_rating_title: 'Kimliğinizi doğrulamak nasıldı?',
  // The scale of five is fixed in the words, so score has to lie on a scale up to 5. Turkish names
  // the total first: 4 gives "5 üzerinden 4 yıldız". A rating with another number of stars would
  // need a new sentence and not just another value.
  kyc_rating_score: ({ score }: Values<'score'>) => `5 üzerinden ${score} yıldız`,
  kyc_rating_comment: 'Neyi daha iyi yapalım? (isteğe bağlı)',
  kyc_rating_send: 'Gönder',
  kyc_rating_thanks: 'Teşekkürler. Bunu kolaylaştırmak için kullanacağız.',
  kyc_rating_not_sent: 'Gönderilemedi. Bağlantınızı kontrol edip tekrar deneyin.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'Belgeleriniz şimdilik kabul edildi. Hâlâ kontrol ediyoruz.',
  bank_not_verifiable_explanation_2: 'Bu tamamlanınca banka hesabınızı burada doğrulayabilirsiniz.',
  bank_proof: 'Hesabın size ait olduğunun kanıtı',
  bank_verification_mismatched_warn: 'Bu hesaptaki ad kimliğinizdeki ad değil. Kendi adınıza olan bir hesap kullanın.',
  bank_verification_mismatched_warns: 'Adlar hâlâ uyuşmuyor. Bir deneme hakkınız kaldı.',
  bank_verification_over_mismatched: 'Adlar uyuşmadı. Banka hesabınızı doğrulamak için destek ekibimize yazın.',
  bank_verification_intro:
    'Kendi adınıza olan bir hesap olmalı. Yalnızca adı kontrol ederiz: Hesaptan hiçbir şey alınmaz.',
  // Shows the name that the bank account has to match, so it must be the one on the ID and not a
  // display name. bank_name_differs and the mismatch warnings speak of the same comparison, and a
  // different name here would send the user after the wrong spelling, at the cost of an attempt.
  bank_name_on_id: ({ name }: Values<'name'>) => `Kimliğinizde: ${name}`,
  bank_name_differs:
    'Bu, kimliğinizdeki ad değil. Birkaç yanlış denemeden sonra hesabınızı yalnızca destek ekibimiz doğrulayabilir.',
  bank_proof_remove: 'Bu dosyayı kaldır',
  bank_documents_first: 'Hesaptaki ad kimliğinizle uyuşmalı. Kimliğiniz doğrulanınca hesabı buradan ekleyebilirsiniz.',
  bank_verifying: 'Hesabınızı kontrol ediyoruz',
  bank_verifying_next: 'Bu sayfadan ayrılabilirsiniz, kontrol sürer.',
  bank_verified: 'Banka hesabınız doğrulandı',
  bank_verified_next: 'Diğer kullanıcılar artık kendi adınıza bir banka hesabınız olduğunu görür.',
  bank_refused: 'Banka hesabınız doğrulanamadı',

  // Sharing the result with another wallet
  share_kyc_title: 'Sonucunuzu paylaşın',
  share_kyc_result: 'Kabul et ve paylaş',
  share_kyc_result_term_1:
    'Cüzdan uygulamanız kimliğinizin doğrulanıp doğrulanmadığını soruyor. Yalnızca evet veya hayır deriz, belgelerinizi asla vermeyiz.',
  share_phone_status_term:
    'Cüzdan uygulamanız telefon numaranızın doğrulanıp doğrulanmadığını soruyor. Yalnızca evet veya hayır deriz, numarayı asla vermeyiz.',
  share_kyc_wallet: 'Yanıt şu cüzdana gider:',
  share_kyc_later: 'Şimdi değil',
  share_kyc_done: 'Tamam. Sonuç gelir gelmez cüzdan uygulamanız yanıtı alır.',
  share_kyc_result_error: 'Sonucunuz paylaşılamadı. Bağlantınızı kontrol edip tekrar deneyin.',
};
