/*
 * Holds the Portuguese wording for identity, phone and bank verification as one object keyed by
 * message name. Fixed texts are plain strings, while texts with gaps are functions that the caller
 * runs with the missing pieces. Functions typed with Values build a template string; those typed
 * with Nodes return markup, so a gap there can hold a rendered element. Nothing here keeps state
 * or decides which message to show. Some entries lean on each other's wording:
 * sure_phone_request_support_notice quotes the label in phone_support_request, so the two must
 * change together.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * The annotation checks this object against the type that Translated derives from the English
 * table, so names of keys and gaps are settled there and not here. The English table is imported
 * as a type alone and adds nothing at run time. Portuguese gender matters when editing: texts that
 * open with "Ela" speak of a photo or a check (foto, verificação), those with "Ele" of a document
 * or video (documento, vídeo). Texts ending in a colon, such as you_need, leave room for something
 * the page shows after them.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Sua foto precisa atender a estas condições:</P>
      <Ul>
        <Li>Ela não foi editada.</Li>
        <Li>Ela está nítida, sem borrões.</Li>
        <Li>Ela mostra os quatro cantos do próprio documento, não de uma cópia.</Li>
        <Li>O braço que segura o papel aparece por inteiro.</Li>
        <Li>As palavras no papel foram escritas à mão.</Li>
      </Ul>
      <P>Não podemos aceitar uma foto que não atenda a todas elas.</P>
    </>
  ),
  // The document type stands after a colon instead of inside the sentence, so it needs no article
  // or gender agreement. The lowercase id_photo text fits this gap and gives "Antes de enviar:
  // foto do seu documento".
  note_before_upload: ({ docType }: Values<'docType'>) => `Antes de enviar: ${docType}`,
  // The first three documents are masculine and share "do seu"; carteira is feminine, which is why
  // the last one needs its own "da sua". Reordering the list means moving these words too. JSX
  // drops whitespace around a line break, so each {' '} at a line end keeps two words apart, and
  // &nbsp; keeps "ou" on the same line as the word before it.
  verify_front_voter_id_instruction: () => (
    <VText>
      Tire uma foto da frente e uma do verso do seu <VText bold>título de eleitor</VText>,{' '}
      <VText bold>cartão Aadhaar</VText>, <VText bold>passaporte</VText>&nbsp;ou da sua{' '}
      <VText bold>carteira de motorista</VText>.
    </VText>
  ),
  // Tells the person what to do and then quotes the sentence to say in the video. The quotation
  // opens after "diga:" and closes after the final full stop, so both marks have to stay in
  // balance. The spoken words match man_hold_id_video_instruction exactly; change one and the
  // other must follow, or people are told two different sentences. siteName() is called when the
  // message is built, not when this module loads.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Segure sua carteira de identidade ou seu passaporte ao lado do rosto, grave um vídeo e diga: "Hoje é{' '}
      {current_date}. Quero comprar criptomoedas em {siteName()} com o e-mail {your_email}. Meu código é{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // The sentence to be spoken on its own, without the instruction or quotation marks around it.
  // With the code 4821 it ends in "Meu código é 4821." The full stop sits on its own source line,
  // yet no space appears before it, because JSX removes the line break and indentation. The {' '}
  // before the coloured code is there for the opposite reason: without it the code would stick to
  // "é".
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Hoje é {current_date}. Quero comprar criptomoedas em {siteName()} com o e-mail {your_email}. Meu código é{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // The quoted part is what has to be on the paper, in this order: e-mail, date, code, with one
  // space between them. The order in the text counts, not the order of the parameters. For the
  // date 05/03 and the code 4821 the quotation ends in "05/03 4821". These gaps are Values because
  // the result is a plain string; a rendered element put into a template string would turn into
  // "[object Object]".
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Coloque seu documento sobre uma folha de papel em que você escreveu '${your_email} ${current_date} ${random_instruction}'.`,
  // The gap is called randomInstruction here and random_instruction in the video and paper texts
  // above. Values are picked out by name, so a caller has to use the spelling of the message it
  // calls; under the other name the code would be undefined and React would render nothing in its
  // place.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Seu código para verificar estes documentos é{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The code stands in the middle of the sentence, so it needs an explicit space on both sides.
  // Dropping the second {' '} would turn "4821 no seu vídeo" into "4821no seu vídeo".
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Diga o código{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      no seu vídeo.
    </VText>
  ),
  // Despite the key's name, the text announces the time that is left, not that the code has run
  // out. It ends in a colon and takes no time as a parameter, so the remaining time has to be
  // shown after it by the caller. The last part is a string in braces because its leading space
  // would be lost as bare JSX text after a line break.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Seu código{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Tempo restante:'}
    </VText>
  ),
  // Number and noun share the bold element, so "10 minutos" is emphasised as a whole. The type l2
  // is set on both the outer and the inner VText; change the two together to keep the line in one
  // text style.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Normalmente analisamos os documentos em cerca de{' '}
      <VText bold type="l2">
        {minutes} minutos
      </VText>
    </VText>
  ),
  // Nodes covers the quota alone, so the click handler is added to the parameter type by an
  // intersection. No address is passed to ExternalLink here: what "(Ver limites)" opens is up to
  // the onClick it receives. The text says the limit is daily, so quota has to be an amount per
  // day, with its currency included.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Agora você pode comprar e vender criptos com um limite diário de {quota}.{' '}
      <ExternalLink onClick={onClick}>(Ver limites)</ExternalLink>
    </VText>
  ),
  // The direction of the message depends on which number goes where: the text is sent from
  // userPhoneNumber to messengerPhoneNumber. Swapping the two would still compile, since both are
  // gaps of the same kind, but would send people to their own number. The message text is what
  // they have to type, so it should be passed exactly as expected. Each &nbsp; keeps the short
  // word after a bold part from starting a new line.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Para verificar seu número, envie a mensagem <VText bold>{message}</VText>&nbsp;de{' '}
      <VText bold>{userPhoneNumber}</VText>&nbsp;para <VText bold>{messengerPhoneNumber}</VText>&nbsp;pelo{' '}
      {messengerApp}.
    </VText>
  ),
  // The sentence adds no unit, so coin_amount has to bring its own: "0,01 BTC" gives "para receber
  // 0,01 BTC de" followed by the sender. All three gaps go in unchanged, which leaves the
  // formatting of the phone number and amount to the caller.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Verifique ${phone_number} para receber ${coin_amount} de ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'O código ainda não chegou? Toque em "Pedir ajuda ao suporte".',
  // Both limits are bare numbers, because the text itself writes "MB" after them: 10 and 50 give
  // "Imagens de até 10 MB, vídeos de até 50 MB." Passing "10 MB" would print the unit twice. The
  // extensions arrive as one ready list, since no separators are added here. The two limits are
  // separate because the proof may be a picture or a screen recording.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Envie um destes documentos:
      <Ul>
        <Li>Uma carta do seu banco que confirme sua conta, ou outro comprovante da conta</Li>
        <Li>Uma gravação de tela do seu perfil no app do banco, mostrando seu nome, número do documento e celular</Li>
      </Ul>
      Formatos de arquivo: {extensions}. Imagens de até {uploadImageSizeLimitInMB} MB, vídeos de até{' '}
      {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Unlike the limits in bank_proof_description, max_size has to carry its unit, as none is
  // written here: "10 MB" gives "Até 10 MB por arquivo".
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Até ${max_size} por arquivo`,
  // An invitation that names the level still to be reached, so it takes the target and not the
  // level the person already has.
  kyc_level: ({ level }: Values<'level'>) => `Verifique para chegar ao nível ${level}`,
  ekyc_identity_verification: 'Verifique sua identidade',
  // States what a finished check brings, again with the target level: 2 gives "Leva você ao nível
  // 2".
  kyc_gives_level: ({ level }: Values<'level'>) => `Leva você ao nível ${level}`,
  // Just the label of a level, with a capital letter for standing alone. Inside sentences the
  // other entries write "nível" in lower case themselves, so this result is not meant to be
  // spliced into them.
  level_name: ({ level }: Values<'level'>) => `Nível ${level}`,
  verify_now_button: 'Verificar agora',

  // Your phone number
  addPhone: 'Adicionar seu celular',
  needAddPhone: 'Sua conta ainda não tem um número de celular.',
  phone_verification_transaction_purpose:
    'Vamos enviar um código por SMS. Os outros usuários só veem que seu número foi verificado.',
  sure_phone_resend: 'Enviar outro código',
  verify_phone: 'Verificar seu celular',
  verify_phone_now: 'Verificar celular',
  verify_now_to_proceed_with_transaction: 'Leva um minuto. Você precisa disso para saques e negociações.',
  phone_field: 'Celular',
  phone_number_missing: 'Digite seu número de celular.',
  phone_code_request: 'Receber um código por SMS',
  // For a code that went out by SMS. The number is shown exactly as passed; no digits are hidden
  // or grouped here.
  phone_code_texted: ({ number }: Values<'number'>) => `Enviamos um código por SMS para ${number}.`,
  // The counterpart of phone_code_texted for a code read out in a call. It speaks of a call in
  // progress, so it fits while the phone is ringing and not afterwards.
  phone_code_called: ({ number }: Values<'number'>) => `Estamos ligando para ${number} para informar um código.`,
  phone_code_incomplete: 'Digite os 6 dígitos do código.',
  phone_code_check: 'Verificar número',
  phone_use_other_number: 'Usar outro número',
  phone_support_request: 'Pedir ajuda ao suporte',
  phone_support_requested: 'Avisamos nossa equipe de suporte. Ela vai escrever para seu e-mail.',
  phoneRequestRemoval: 'Remover seu celular',
  // Names no SMS or call, so it asks for the code without depending on which of the two was used.
  phone_code_awaited: ({ number }: Values<'number'>) => `Digite o código que enviamos para ${number}.`,
  phone_remove: 'Remover',
  phone_remove_consequence:
    'Você não pode negociar nem sacar até verificar outro número. Depois disso, ainda leva 24 horas para você poder sacar ou enviar dinheiro ou criptos.',
  phone_remove_needs_authenticator:
    'Para remover seu número, precisamos de um código do seu app autenticador. Ative o app primeiro nas suas configurações.',
  phone_authenticator_settings: 'Ativar o app autenticador',
  phone_authenticator_code: 'Código do seu app autenticador',
  phone_wrong_authenticator_code: 'Este código não está certo. Digite o mais recente do seu app autenticador.',
  phone_removed: 'Seu número de celular foi removido.',

  // What stands at the top of pages
  access_limited: 'Alguns recursos estão desativados na sua conta.',
  you_need: 'Para voltar a usar tudo:',
  verify_now: 'Verificar sua identidade',
  account_coin_transfer_temporarily_disabled:
    'Para sua proteção, você não pode sacar nem enviar dinheiro ou criptos por enquanto. Se um comprador já pagou, você ainda pode entregar as criptos a ele. Você vai poder sacar e enviar de novo a partir de:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `Aguardando aprovação: ${service}. Horário da aprovação:`,
  // The device comes after a colon and before the full stop, so a name without an article fits.
  // When no name is known, new_device_unknown is worded for this gap, in lower case: "em um
  // aparelho novo: um aparelho desconhecido."
  new_device_signed_in: ({ device }: Values<'device'>) => `Sua conta foi aberta em um aparelho novo: ${device}.`,
  new_device_unknown: 'um aparelho desconhecido',
  new_device_check: 'Não foi você? Confira seus aparelhos',
  verify_phone_alert_message_0: 'Verifique seu celular para negociar e enviar criptos.',
  verify_phone_alert_message_1:
    'Para negociar e enviar criptos, você precisa de um celular verificado. Basta um SMS para verificá-lo.',
  verify_phone_alert_message_2: 'Proteja sua conta: verifique seu celular.',
  verify_phone_alert_message_3: 'Você só pode negociar com outras pessoas depois de verificar seu celular.',
  verify_document_alert_message_0: 'Verifique sua identidade para negociar com outras pessoas.',
  verify_document_alert_message_1:
    'Para negociar com outras pessoas, verifique sua identidade. Você precisa do seu documento e de alguns minutos.',
  verify_document_alert_message_2: 'Os usuários confiam em quem teve a identidade verificada. Verifique a sua.',
  verify_document_alert_message_3: 'Está com seu documento? Verifique sua identidade agora.',
  verify_document_now: 'Verificar identidade',

  // Documents
  verify_document: 'Verificar seu documento',
  verify_document_description:
    'Tenha em mãos sua carteira de identidade, seu passaporte ou sua carteira de motorista. Leva cerca de 3 minutos, e só quem faz a análise vê seus documentos.',
  verify_face_description: 'Agora mostre seu rosto. Leva menos de um minuto.',
  document_rejected: 'Não pudemos aceitar seus documentos',
  kyc_rejected_description:
    'Não podemos receber novos documentos seus. Se você acha que isto é um engano, nossa equipe de suporte vai rever o caso com você.',
  rejected: 'Recusado',
  rejected_reason: 'Motivo',
  portrait_photo: 'Foto do seu rosto',
  // In this and the other step titles the number comes from the caller, as some steps apply only
  // to some people. If a step is left out, the caller has to number the remaining ones without a
  // gap.
  select_country_step: ({ number }: Values<'number'>) => `Passo ${number}: País do seu documento`,
  // document_pan_why ties this step to India, so the steps behind it shift: with the PAN card as
  // step 2 the next title starts with "Passo 3", without it with "Passo 2".
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Passo ${number}: Seu cartão PAN`,
  // Concerns the kind of document, not its country, which select_country_step asks for.
  select_id_type_step: ({ number }: Values<'number'>) => `Passo ${number}: Tipo de documento`,
  // Covers the photo of the document; upload_face_image_step is the matching title for the photo
  // of the face.
  upload_id_image_step: ({ number }: Values<'number'>) => `Passo ${number}: Foto do seu documento`,
  // The details typed here are to match the document letter for letter, as document_about_you_why
  // tells the person.
  enter_personal_info_step: ({ number }: Values<'number'>) => `Passo ${number}: Seus dados`,
  // Says only "Seu rosto", while upload_face_image_step speaks of a photo, so the two titles are
  // not interchangeable.
  liveness_detection_step: ({ number }: Values<'number'>) => `Passo ${number}: Seu rosto`,
  // Needed when the document does not show the date of birth, which is the reason document_dob_why
  // gives.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Passo ${number}: Sua data de nascimento`,
  select_country_document: 'De que país é seu documento?',
  select_document_type: 'O documento que está com você',
  choose_upload_id_method: 'Como você quer adicionar seu documento?',
  upload_image_from_device: 'Enviar uma foto',
  id_photo: 'foto do seu documento',
  face_photo: 'foto do seu rosto',
  id_acceptable_criteria_1: 'Os quatro cantos aparecem na foto.',
  id_acceptable_criteria_2: 'Dá para ler todas as palavras.',
  id_unacceptable_criteria_1: 'Sem cópias, digitalizações ou capturas de tela.',
  id_unacceptable_criteria_2: 'Sem dedos ou reflexos sobre o texto.',
  id_unacceptable_criteria_3: 'Sem documentos vencidos.',
  face_acceptable_criteria_1: 'Seu rosto inteiro aparece na foto, com boa luz.',
  face_unacceptable_criteria_1: 'Sem chapéu, máscara ou óculos escuros.',
  face_unacceptable_criteria_2: 'Sem filtros ou fotos editadas.',
  face_unacceptable_criteria_3: 'Sem foto de outra foto ou de um documento.',
  good_picture: 'Boa',
  id_blurred: 'Borrada',
  id_covered: 'Coberta',
  id_glare: 'Com reflexo',
  face_wearing_accessories: 'Rosto coberto',
  face_blurred: 'Borrada',
  face_id_captured: 'Foto de um documento',
  verify_id_header: 'Seu documento',
  verify_face_header: 'Foto do seu rosto',
  verify_pan_card_header: 'Cartão PAN',
  verify_liveness_detection_face_header: 'Verificação do rosto',
  verify_dob_proof_header: 'Comprovante da sua data de nascimento',
  verify_id_over_paper_header: 'Seu documento sobre um papel escrito à mão',
  verify_front_voter_id_header: 'Frente do seu documento',
  verify_back_voter_id_header: 'Verso do seu documento',
  verify_man_hold_id_video_header: 'Vídeo seu com o documento',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Verificar de outra forma',
  feedback_placeholder: 'O que deu errado? (opcional)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Passo ${number}: Foto do seu rosto`,
  document_country_why: 'Cada país tem seus próprios documentos, então conferimos o seu pelas regras dele.',
  document_kind_why: 'Escolha um que ainda esteja válido e que esteja com você.',
  document_pan_why: 'A Índia pede seu cartão PAN para negociar criptos. Basta uma foto: leva um minuto.',
  document_id_why: 'Ele nos mostra que é você, e só quem o confere pode vê-lo. Basta uma foto: leva um minuto.',
  document_face_why:
    'Comparamos com a foto do seu documento, para que ninguém mais possa usá-lo. Leva alguns segundos.',
  document_about_you_why: 'Escreva tudo exatamente como está no seu documento. Leva um minuto.',
  document_dob_why:
    'Seu documento não mostra quando você nasceu. Adicione um que mostre, como seu passaporte ou sua certidão de nascimento.',
  document_last_name: 'Sobrenome',
  document_first_name: 'Nome',
  document_date_of_birth: 'Data de nascimento',
  nin_slip: 'Comprovante NIN',
  documents_hand_in: 'Enviar para análise',
  document_received: 'Recebemos seu documento.',
  documents_not_loaded: 'Não conseguimos carregar seus documentos. Confira sua conexão e tente de novo.',
  documents_to_next_level: 'Continuar para o próximo nível',

  // Documents for level 2
  verify_voter_id_header: 'Os dois lados do seu documento',
  documents_asked_first: 'Uma verificação da sua identidade, e você pode continuar.',
  documents_once_more: 'Seu documento foi aceito. Mais uma verificação, e você pode continuar.',
  document_paper_why:
    'Ela mostra que seu documento é verdadeiro e está nas suas mãos hoje, e só quem a confere pode vê-la. Reserve cerca de 2 minutos.',
  document_paper_how:
    'Escreva estas palavras à mão em uma folha de papel. Coloque seu documento sobre ela e tire uma foto dos dois.',
  document_voter_id_why: 'Basta uma foto de cada lado: leva um minuto. Só quem as confere pode vê-las.',
  document_video_why:
    'Ele mostra que ninguém mais usa seu documento, e só quem o confere pode vê-lo. Bastam alguns segundos.',
  document_new_code: 'Receber um código novo',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Tirar uma foto',
  document_retake_image: 'Tirar outra foto',
  document_choose_image: 'Escolher uma foto',
  document_choose_other_image: 'Escolher outra foto',
  document_take_video: 'Gravar um vídeo',
  document_retake_video: 'Gravar outro vídeo',
  document_choose_video: 'Escolher um vídeo',
  document_choose_other_video: 'Escolher outro vídeo',
  document_your_photo: 'Sua foto',
  document_your_video: 'Seu vídeo',
  document_no_camera: 'Não conseguimos usar sua câmera. Permita o acesso nas configurações ou escolha uma foto.',
  document_no_camera_video: 'Não conseguimos usar sua câmera. Permita o acesso nas configurações ou escolha um vídeo.',
  document_too_dark: 'Esta foto parece escura demais para ler. Tire de novo com mais luz.',
  document_too_blurred: 'Esta foto parece borrada. Segure o celular firme e tire de novo.',
  document_too_small: 'Esta foto parece pequena demais para ler. Chegue mais perto ou escolha a foto original.',
  document_send_anyway: 'Usar mesmo assim',
  document_send_again: 'Enviar de novo',
  document_sending: 'Enviando',
  document_uploaded: 'Enviado',

  // After the documents were handed in
  documents_checking: 'Estamos conferindo seus documentos',
  documents_checking_leave: 'Você pode sair desta página. A análise continua, e nós avisamos você.',
  documents_checking_go_on: 'Assim que eles forem aceitos, você pode continuar aqui mesmo.',
  documents_checking_next: 'Quando tudo for aceito, você poderá negociar com outras pessoas.',
  documents_checking_one_more: 'Para negociar com outras pessoas, você também precisará enviar mais documentos.',
  documents_phone_missing: 'Verifique também seu celular: você precisa dele para negociar com outras pessoas.',
  documents_accepted: 'Seus documentos foram aceitos',
  documents_accepted_next: 'Agora você pode negociar com outras pessoas.',
  documents_accepted_one_more: 'Mais uma verificação, e você poderá negociar com outras pessoas.',
  documents_refused: 'Alguns documentos precisam ser enviados de novo',
  documents_refused_next: 'Só precisamos de novo do que está nesta lista. Todo o resto continua aceito.',
  documents_send_again: 'Enviar de novo',
  documents_see_levels: 'Ver seus níveis',

  // A check of the face
  liveness_reason:
    'Basta olhar para a câmera: assim sabemos que é você. Leva cerca de 20 segundos, e só quem confere seus documentos vê isso.',
  liveness_start: 'Começar a verificação do rosto',
  liveness_done_here: 'Neste aparelho, é só isso',
  liveness_go_back: 'Volte ao aparelho em que você começou. Você pode continuar nele.',
  id_show_to_camera: 'Mostrar seu documento para a câmera',
  id_waiting: 'Estamos conferindo seu documento.',
  liveness_verification_waiting_message: 'Estamos conferindo seu vídeo.',
  liveness_verification_error_message:
    'A verificação não deu certo. Tente de novo ou envie esta referência à nossa equipe de suporte:',
  liveness_verification_not_supported_media:
    'Não conseguimos usar uma câmera aqui. Continue em outro navegador ou em um celular com câmera.',
  scan_qr_code_or_copy_link_on_another_device: 'Leia o código com seu celular ou abra este link nele',
  ekyc_too_many_failed_message: 'Não deu certo depois de várias tentativas. Você pode verificar de outra forma.',
  verify_level_2_documents_guide_1: 'Tenha seu documento em mãos: o original, não uma cópia.',
  verify_level_2_documents_guide_2: 'Procure um lugar claro e sem reflexos.',
  verify_level_2_documents_guide_3: 'Tire chapéu, máscara e óculos escuros.',
  verify_level_2_documents_guide_4: 'Reserve cerca de 3 minutos. Não feche a página nesse tempo.',
  verify_level_2_click_verification_button: 'Toque no botão para tirar fotos do seu documento e do seu rosto.',
  sumsub_access_token_is_expired: 'O tempo acabou. Comece a verificação de novo.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Concordo que ${provider}, uma empresa que confere documentos para o Vantorix, receba fotos do meu documento e do meu rosto.`,
  ekyc_provider_agreement_missed: 'Marque esta caixa para continuar.',
  // Informs the person in the second person, whereas ekyc_provider_agreement has them consent in
  // the first. Both name the same recipient and the same photos, of the document and of the face,
  // so a change to what is shared has to reach both texts. The provider's name opens the sentence
  // and should be passed as it is to be written there.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, uma empresa que confere documentos para nós, recebe fotos do seu documento e do seu rosto.`,
  ekyc_take_photos: 'Tirar suas fotos',
  ekyc_check_failed: 'A verificação não deu certo. Tente mais uma vez, se possível em um lugar claro.',

  // The app's own camera
  ekyc_face_verification: 'Seu rosto',
  ekyc_result: 'Resultado',
  ekyc_step_not_support_on_current_version: 'Atualize o app para este passo',
  ekyc_capture_side_description: 'Encaixe este lado na moldura:',
  ekyc_frontside_of_identity: 'Frente do seu documento',
  ekyc_backside_of_identity: 'Verso do seu documento',
  ekyc_get_app: 'Baixar o app',
  ekyc_only_reviewers: 'Só quem confere seus documentos vê isto.',
  ekyc_choose_document: 'Qual documento está com você?',
  ekyc_choose_document_help: 'Use o original: uma cópia ou captura de tela será recusada.',
  ekyc_photo_page: 'A página com sua foto',
  ekyc_capture_help: 'Coloque-o sobre uma superfície escura, com boa luz, e não deixe os dedos sobre o texto.',
  ekyc_check_photo: 'Os quatro cantos aparecem na foto, e você consegue ler todas as palavras?',
  ekyc_retake: 'Tirar de novo',
  ekyc_use_photo: 'Usar foto',
  ekyc_change: 'Alterar',
  ekyc_typed_help: 'Comparamos isto com seu documento. Leva um minuto.',
  ekyc_document_ready: 'Seu documento está pronto',
  ekyc_hand_in: 'Enviar para análise',
  ekyc_no_camera: 'Não conseguimos usar sua câmera',
  ekyc_no_camera_help:
    'Permita que o Vantorix use a câmera e feche outros apps que a estejam usando. Depois tente de novo. Você também pode verificar sem a câmera.',
  ekyc_open_settings: 'Abrir configurações',
  ekyc_face_why: 'Isto mostra que o documento é seu. Leva cerca de 5 segundos, e você não precisa tocar em nada.',
  ekyc_face_by_hand:
    'Este aparelho não consegue encontrar seu rosto sozinho. Confira se ele preenche o círculo e comece: tiramos três fotos em três segundos.',
  ekyc_face_start: 'Tirar minhas fotos',
  // Picks the singular for exactly 1 and the plural otherwise: 1 gives "1 segundo", 3 gives "3
  // segundos", and 0 gives "0 segundos". The parameter is typed as a number instead of through
  // Values because the strict comparison needs one; the string "1" would fail it and come out as
  // "1 segundos".
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => (seconds === 1 ? '1 segundo' : `${seconds} segundos`),
  ekyc_face_missing: 'Olhe para o círculo',
  ekyc_face_not_alone: 'Só você deve aparecer na imagem',
  ekyc_face_cut_off: 'Afaste-se um pouco',
  ekyc_face_found: 'Não se mexa',
  ekyc_face_recording: 'Continue olhando para cá',
  ekyc_face_outside: 'Coloque seu rosto dentro do círculo',
  ekyc_face_ready: 'Suas fotos estão prontas',
  ekyc_face_too_dark: 'Está escuro demais para ver bem seu rosto. Acenda uma luz ou olhe na direção de uma janela.',
  ekyc_face_not_sent: 'Suas fotos não foram enviadas',
  mde_cannot_process_file: 'Não conseguimos salvar esta foto. Confira sua conexão e tente de novo.',
  wrong_orientation: 'Segure o celular na vertical.',
  vantorix_ekyc_not_supported:
    'A verificação é feita com a câmera do nosso app para celular. Abra o Vantorix no seu celular para continuar.',
  vantorix_ekyc_only_support_newest_version: 'Atualize o app para verificar sua identidade.',
  update: 'Atualizar o app',
  upgrade_mobile_app_message: 'Isto funciona a partir da versão mais nova do app. A atualização leva um minuto.',

  // How far one is
  more_details: 'Detalhes',
  learn_more: 'Saiba mais',
  kyc_verified_level_at: 'Alcançado até agora:',
  kyc_market_quota_title: 'Criar anúncios',
  kyc_market_quota_desc1: 'Valores maiores:',
  and: 'e',
  kyc_market_quota_desc2: '(outros níveis: valores menores ou nenhum)',
  kyc_levels_open: 'O que você pode fazer',
  kyc_level_0_opens: 'Receber criptos',
  kyc_level_1_opens: 'Depositar e sacar',
  kyc_level_1b_opens: 'O mesmo. Mais uma verificação, e você pode negociar com outras pessoas',
  kyc_level_2_opens: 'Negociar com outras pessoas',
  kyc_buying_limits: 'Comprar criptos de outras pessoas',
  // A daily ceiling, with the currency expected inside amount. A level without a ceiling has its
  // own text, kyc_no_limit, so no special amount is needed to stand for "unlimited".
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Até ${amount} por dia`,
  // Marks something open from a given level upwards, so the lowest level that qualifies has to be
  // passed: 2 gives "Nível 2 e acima".
  kyc_levels_from: ({ level }: Values<'level'>) => `Nível ${level} e acima`,
  kyc_no_limit: 'Sem limite diário',
  // Takes the level already reached, in contrast to kyc_level, which takes the next one to aim
  // for.
  kyc_at_level: ({ level }: Values<'level'>) => `Você está no nível ${level}`,
  // The finished count comes first and the total second: done 2 and all 5 give "2 de 5
  // concluídos". Neither is checked against the other, so the caller has to count both over the
  // same set of items.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${done} de ${all} concluídos`,
  kyc_item_phone: 'Celular',
  kyc_item_documents: 'Seu documento',
  kyc_item_full_documents: 'Seu documento sobre um papel escrito à mão',
  kyc_item_bank: 'Conta bancária',
  kyc_item_long_time_trader: 'Usuário de longa data',
  kyc_item_peers: 'Outras pessoas confiam',
  kyc_next_phone: 'Agora vem seu celular. Você precisa dele para depositar e sacar dinheiro.',
  kyc_next_phone_coins: 'Agora vem seu celular. Você precisa dele para sacar criptos e negociar com outras pessoas.',
  kyc_next_basic_documents:
    'Agora vem seu documento, em dois passos. Você precisa dos dois para negociar com outras pessoas.',
  kyc_next_documents: 'Agora vem seu documento. Você precisa dele para negociar com outras pessoas.',
  kyc_next_full_documents:
    'Agora vem mais uma verificação do seu documento. Você precisa dela para negociar com outras pessoas.',
  kyc_next_bank: 'Agora vem sua conta bancária. Os outros usuários passam a ver que ela foi verificada.',
  kyc_refused: 'Não pudemos aceitar seus documentos. Veja o que mudar e envie de novo.',
  kyc_refused_bank: 'Não conseguimos verificar sua conta bancária. Veja o motivo e tente de novo.',
  kyc_in_review: 'Estamos conferindo o que você enviou. Você pode sair desta página: o resultado vai aparecer aqui.',
  kyc_done_for_now: 'Por enquanto, é só isso. Se ainda houver níveis, eles vêm conforme você negocia.',
  kyc_verify_bank: 'Verificar sua conta bancária',
  kyc_time_phone: 'Cerca de um minuto. Vamos enviar um código por SMS.',
  kyc_time_documents: 'Cerca de 3 minutos. Tenha em mãos sua carteira de identidade ou seu passaporte.',
  kyc_time_documents_india:
    'Cerca de 4 minutos. Tenha em mãos seu cartão PAN e sua carteira de identidade ou seu passaporte.',
  kyc_time_full_documents: 'Cerca de 3 minutos. Tenha em mãos seu documento, caneta e papel.',
  kyc_time_bank: 'Cerca de um minuto. Tenha em mãos o número da sua conta.',
  kyc_time_bank_proof: 'Cerca de 3 minutos. Tenha em mãos o número da conta e um comprovante de que ela é sua.',
  kyc_privacy: 'Só quem confere seus documentos pode vê-los.',
  kyc_questions: 'Dúvidas sobre a verificação',
  kyc_rating_open: 'Conte como foi',
  kyc_rating_title: 'Como foi verificar sua identidade?',
  // The top of the scale is written into the text, so only the score varies: 4 gives "4 de 5
  // estrelas". A rating with another number of stars would need this wording changed as well. The
  // plural also holds for a score of 1, because "estrelas" goes with the 5.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} de 5 estrelas`,
  kyc_rating_comment: 'O que devemos melhorar? (opcional)',
  kyc_rating_send: 'Enviar',
  kyc_rating_thanks: 'Obrigado. Vamos usar isto para facilitar o processo.',
  kyc_rating_not_sent: 'Não conseguimos enviar. Confira sua conexão e tente de novo.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'Seus documentos foram aceitos por enquanto. Ainda estamos conferindo.',
  bank_not_verifiable_explanation_2: 'Quando terminarmos, você pode verificar sua conta bancária aqui.',
  bank_proof: 'Comprovante de que a conta é sua',
  bank_verification_mismatched_warn: 'O nome nesta conta não é o nome do seu documento. Use uma conta no seu nome.',
  bank_verification_mismatched_warns: 'Os nomes ainda não coincidem. Você tem mais uma tentativa.',
  bank_verification_over_mismatched:
    'Os nomes não coincidiram. Fale com nossa equipe de suporte para verificar sua conta bancária.',
  bank_verification_intro: 'Precisa ser uma conta no seu nome. Só conferimos o nome: nada é retirado dela.',
  // Shows the name taken from the document so that it can be compared with the name on the bank
  // account. It is inserted unchanged; altering its case or accents on the way would make that
  // comparison misleading, since bank_documents_first asks for the two names to be the same.
  bank_name_on_id: ({ name }: Values<'name'>) => `No seu documento: ${name}`,
  bank_name_differs:
    'Este não é o nome do seu documento. Depois de algumas tentativas erradas, só nossa equipe de suporte pode verificar sua conta.',
  bank_proof_remove: 'Remover este arquivo',
  bank_documents_first:
    'O nome da conta precisa ser igual ao do seu documento. Você pode adicionar a conta aqui quando seu documento estiver verificado.',
  bank_verifying: 'Estamos conferindo sua conta',
  bank_verifying_next: 'Você pode sair desta página, a conferência continua.',
  bank_verified: 'Sua conta bancária foi verificada',
  bank_verified_next: 'Os outros usuários agora veem que você tem uma conta bancária no seu nome.',
  bank_refused: 'Não conseguimos verificar sua conta bancária',

  // Sharing the result with another wallet
  share_kyc_title: 'Compartilhar seu resultado',
  share_kyc_result: 'Aceitar e compartilhar',
  share_kyc_result_term_1:
    'Seu app de carteira pergunta se sua identidade foi verificada. Respondemos sim ou não, nunca enviamos seus documentos.',
  share_phone_status_term:
    'Seu app de carteira pergunta se seu celular foi verificado. Respondemos sim ou não, nunca informamos o número.',
  share_kyc_wallet: 'A resposta vai para esta carteira:',
  share_kyc_later: 'Agora não',
  share_kyc_done: 'Pronto. Seu app de carteira recebe a resposta assim que a tivermos.',
  share_kyc_result_error: 'Não conseguimos compartilhar seu resultado. Confira sua conexão e tente de novo.',
};
