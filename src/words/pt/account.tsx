/*
 * Holds the Portuguese wording for signing in, signing up, confirming actions, settings, API keys
 * and policy titles, in one object typed against the English table. An entry is either a finished
 * string or a function that puts the caller's values into a sentence. Functions that return a
 * template string take Values, and those that set a value inside markup take Nodes; one entry near
 * the end takes link props instead. So the caller has to handle both plain text and rendered
 * elements. Nothing here keeps state and no entry calls another: sentences that belong together
 * are joined by whoever displays them.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The keys are the contract with the callers, so translate the values and leave the keys alone,
 * including the few in camelCase such as updateSuccess. English is imported as a type, which means
 * its wording is not loaded at run time through this import. Entries written as functions without
 * parameters still have to be called: their elements are created on each call, not once when the
 * module loads. Turning such an entry into a string, or a string into a function, changes what its
 * callers receive.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Entre ou crie uma conta',
  login_intro: 'Enviamos um link para seu e-mail. Você não precisa de senha.',
  login_send_link: 'Receber um link de acesso',
  // The name follows "com" directly, with no article, so it should arrive bare: "Google" gives
  // "Continuar com Google". An article inside the value would need a contraction or agreement that
  // this template cannot supply.
  login_with_company: ({ company }: Values<'company'>) => `Continuar com ${company}`,
  login_google_needs_browser: 'Para continuar com o Google, abra esta página no seu navegador.',
  login_promise: 'Compre e venda criptos com outras pessoas',
  login_promise_locked: 'Primeiro, as criptos são bloqueadas',
  login_promise_locked_text: 'Enquanto uma negociação está aberta, o vendedor não pode mexer nas criptos.',
  login_promise_fees: 'Sem taxas escondidas',
  login_promise_fees_text: 'Você vê todas as nossas taxas antes de confirmar.',
  login_promise_support: 'Estamos aqui para ajudar',
  login_promise_support_text:
    'Se algo der errado em uma negociação, nossa equipe de suporte analisa as provas dos dois lados e decide.',
  login_check_email: 'Confira seu e-mail',
  login_link_sent: 'Enviamos um link de acesso. Abra o e-mail e toque no link.',
  login_link_late: 'Pode levar um minuto. Ainda não chegou? Veja a caixa de spam.',
  login_link_private: 'Não compartilhe o link: ele abre sua conta. Nunca vamos pedir esse link a você.',
  login_send_again: 'Enviar o e-mail de novo',
  login_link_sent_again: 'Enviamos outro e-mail. Use o link do mais recente: os anteriores não funcionam mais.',
  // Here the name is that of the account already open. "Entrou como" agrees with "você" and not
  // with the name, so the sentence holds for a person of either gender.
  login_already: ({ name }: Values<'name'>) => `Você entrou como ${name}`,
  // Button wording that goes with the sentence above, so both should be given the same name. With
  // "ana" the pair reads "Você entrou como ana" and "Continuar como ana".
  login_stay: ({ name }: Values<'name'>) => `Continuar como ${name}`,
  logout_question: 'Sair da conta?',
  logout_question_text: 'Você abriu um link que encerra sua sessão.',
  logout_yes: 'Sair',
  logout_no: 'Continuar na conta',
  // Here the name is the account the link would open, not the one in use. The text after it warns
  // that the link was not requested here, so the name is what lets the reader notice someone
  // else's account before agreeing.
  login_as: ({ name }: Values<'name'>) => `Entrar como ${name}?`,
  login_as_text: 'Este link não foi pedido aqui. Só continue se esta for sua própria conta.',
  // This name is the account being left, the opposite of the question before it and the button
  // after it. If ana is signed in and opens a link for bia, this entry needs "ana" while the other
  // two need "bia". Passing the same name to the three of them would tell the reader that they are
  // leaving the account they are about to enter.
  login_as_instead: ({ name }: Values<'name'>) => `Você entrou como ${name}. Primeiro vamos sair dessa conta.`,
  // The same words as the question in login_as without the question mark, kept as a separate entry
  // because one is a heading and the other an answer. It needs the same name as that question, or
  // the reader agrees to something other than what was asked.
  login_as_yes: ({ name }: Values<'name'>) => `Entrar como ${name}`,
  login_as_no: 'Não sou eu',
  login_other_email: 'Usar outro e-mail',
  login_username_title: 'Escolha seu nome de usuário',
  login_username_intro: 'Este é o nome que os outros usuários veem.',
  login_invitation_unknown:
    'Este link de convite não funciona. Você pode criar uma conta mesmo assim ou pedir um link novo ao seu amigo.',
  login_invited_already:
    'Você já tem uma conta. Se um amigo convidou você e você ainda não fez nenhuma negociação, digite o código de convite dele nas configurações.',
  // Fits when the inviter is known but no amount can be named. It leaves the reward out
  // altogether, because a template string given a missing amount would print the word "undefined"
  // in the middle of the sentence.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} convida você para o Vantorix.`,
  // The longer form of login_invited, which needs both values. The amount goes in exactly as
  // given, so it must already carry its currency and formatting: "ana" and "R$ 50" give "ana
  // convida você para o Vantorix. Você pode ganhar R$ 50 negociando aqui". Keep "pode ganhar",
  // since the reward depends on trading and the sentence must not read as money already credited.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} convida você para o Vantorix. Você pode ganhar ${amount} negociando aqui: mostramos como assim que sua conta estiver pronta.`,
  login_invited_room:
    'Se a sala de mineração de KOVRA dessa pessoa ainda tiver lugar, você pode entrar nela. Minerar não custa nada.',
  // The counterpart for an invitation whose sender is not named: it takes the amount alone and
  // speaks of "um convite". Its closing promise, to show how once the account is ready, is the
  // same as in login_invited_for, so a change to that promise belongs in both entries.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Você recebeu um convite: pode ganhar ${amount}. Mostramos como assim que sua conta estiver pronta.`,
  login_create_account: 'Criar conta',
  login_referral_title: 'Quem convidou você?',
  login_referral_intro: 'Parece que você chegou por um link de convite. Confira quem o enviou ou continue sem um nome.',
  login_referral_nobody: 'Ninguém me convidou',
  account_username_is_required: 'Digite um nome de usuário.',
  account_invalid_username: 'Use de 3 a 20 letras minúsculas, algarismos ou sublinhados, começando com uma letra.',
  account_policy_is_required: 'Aceite os termos para criar sua conta.',
  account_referral_is_required: 'Digite um código de convite ou nome de usuário.',
  account_ready: 'Sua conta está pronta',
  account_ready_phone: 'Verifique seu celular, e você já pode depositar e sacar dinheiro. Leva um minuto.',
  account_ready_phone_coins: 'Você precisa de um celular verificado para sacar criptos. Leva um minuto.',
  account_phone_later: 'Mais tarde',
  account_email: 'E-mail',
  // The address is a node here because it sits inside a bold VText, which a template string could
  // not express. The full stop stays outside the bold part so that it does not look like the end
  // of the address. The text tells people to open the mail on this same device; keep that
  // instruction if the sentence is reworded.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Enviamos um link de acesso para <VText bold>{email}</VText>. Abra o e-mail neste aparelho e toque no link.
    </VText>
  ),
  account_username_required: 'Escolha um nome de usuário para criar sua conta.',
  account_username_required_placeholder: 'Por exemplo, linh_92',
  account_referrer_required_placeholder: 'Nome de usuário do seu amigo',
  referrer: 'Convite de',
  referral_code: 'Código de convite',
  referral_code_or_username: 'Código de convite ou nome de usuário',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      os{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Termos de Serviço
      </ExternalLink>
      &nbsp;e a{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Política de Privacidade
      </ExternalLink>
      &nbsp;do Vantorix.
    </VText>
  ),
  // A complete sentence with its own verb, whereas vantorix_term starts at "os" because another
  // sentence leads into it; the two cannot be swapped. Both link to the same two documents, so a
  // changed path has to be changed in both. JSX drops a line break together with the spaces around
  // it, which is why {' '} stands before each link and &nbsp; after it. Without them the words
  // would run into the link text. The links open in a new tab, which leaves the page with the
  // consent question where it was.
  vantorix_term_agreement: () => (
    <VText>
      Li e aceito os{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Termos de Serviço
      </ExternalLink>
      &nbsp;e a{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Política de Privacidade
      </ExternalLink>
      &nbsp;do Vantorix.
    </VText>
  ),
  // States that the account is ready before it asks for identity verification, so it can stand
  // alone after registration. The link covers just the words that name the action, and the full
  // stop stays outside it.
  registration_complete_desc: () => (
    <VText>
      Sua conta está pronta. Para negociar com outras pessoas, <Link href="/kyc">verifique sua identidade</Link>.
    </VText>
  ),
  // Leaves out the news that the account is ready, so it suits a place where a heading has already
  // said so. The explicit {' '} at the end of the line keeps "para" apart from the link, because
  // the line break itself yields no space.
  register_complete_description: () => (
    <VText>
      Para negociar com outras pessoas, tire alguns minutos para{' '}
      <ExternalLink href="/kyc">verificar sua identidade</ExternalLink>.
    </VText>
  ),
  // The bold words point at the choice in the browser's own prompt. They help only as long as they
  // match what the reader sees there, so the application name inside them should stay
  // untranslated.
  click_to_launch_desktop_app: () => (
    <VText>
      Quando seu navegador perguntar, escolha <VText bold>Abrir Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Abrindo o Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Código do autenticador',
  authenticator_code_placeholder: 'Digite o código de 6 dígitos do seu app autenticador.',
  authenticator_code_invalid: 'Digite os 6 dígitos.',
  action_denied: 'Cancelamos. Se outra pessoa estiver na sua conta, bloqueie a conta agora.',
  trust_this_device: 'Confiar neste aparelho',
  trust_this_device_text:
    'Assim, neste aparelho, o dinheiro sai sem código até você sair da conta. Nas primeiras 24 horas, você não pode sacar nem pagar. Só pode vender se receber em uma conta bancária na qual um comprador já pagou você, e isso ainda exige um código.',
  use_touch_id_enabled_device_to_confirm_action: 'Confirme no celular em que você usa sua digital ou seu rosto.',
  confirm_on_touch_id_phone:
    'Você não pode confirmar aqui. Comece de novo no celular em que você usa sua digital ou seu rosto.',
  confirm_it_is_you: 'Confirme que é você',
  confirm_code_mailed: 'Enviamos um código de 6 dígitos para seu e-mail.',
  confirm_mailed_code: 'Código que enviamos por e-mail',
  confirm_by_touch_id: 'Confirme com sua digital ou seu rosto.',
  confirm_coin_withdrawal: 'Confirme seu saque',
  confirm_coin_gift: 'Confirme seu presente',
  confirm_fiat_withdrawal: 'Confirme seu saque',
  confirm_payout_account: 'Confirme sua nova conta para receber',
  confirm_api_key: 'Confirme sua nova chave de API',
  confirm_authorized_app: 'Confirme o acesso deste app',
  confirm_peer_certificate: 'Confirme que você confia nesta pessoa',
  confirm_offer: 'Confirme seu anúncio',
  action_confirmation_not_found: 'Não encontramos este pedido. Ele pode ter expirado.',
  confirm_take_back: 'Não enviar',
  action_confirmation_over:
    'Este pedido não está aberto nesta conta. Você o iniciou em outra? Entre por lá. Se não, nada foi enviado nem alterado, e você pode começar de novo.',
  action_verification_cancelled_successfully:
    'Cancelamos este pedido. Se outra pessoa estiver na sua conta, bloqueie a conta agora.',
  action_verification_not_cancelled: 'Não conseguimos cancelar este pedido. Abra de novo o link do nosso e-mail.',
  action_verification_not_found_or_expired:
    'Este pedido não está mais aberto. Se não foi você que o fez, outra pessoa entrou na sua conta: bloqueie a conta agora.',

  // Settings
  settings_page_info: 'Gerencie sua conta, segurança e notificações.',
  setting_on: 'Ativado',
  setting_off: 'Desativado',
  settings_section_account: 'Conta',
  settings_section_security: 'Segurança',
  settings_section_other: 'Mais',
  settings_section_authenticator_auth: 'App autenticador',
  settings_section_touch_id: 'Digital ou rosto',
  settings_section_notifications: 'Notificações',
  settings_section_profile: 'Perfil',
  settings_section_other_blacklist: 'Usuários bloqueados',
  settings_section_other_recent_used_ips: 'Acessos recentes',
  anti_phishing_code: 'Código antiphishing',
  saved_addresses: 'Endereços salvos',
  vpn_access: 'Acesso por VPN',
  device_management: 'Aparelhos',
  api_access: 'Acesso à API',
  deactivate_my_account: 'Bloquear minha conta',
  close_my_account: 'Encerrar minha conta',

  // Authenticator app
  authenticator_off_text:
    'Os códigos de um app no seu celular protegem seu dinheiro, mesmo que alguém entre no seu e-mail. Leva dois minutos.',
  authenticator_on_text:
    'Antes de seu dinheiro ou suas criptos irem para outra pessoa, pedimos um código do seu app autenticador. Nos aparelhos de confiança, você escolhe.',
  authenticator_is_on: 'O app autenticador está ativado.',
  authenticator_is_off: 'O app autenticador está desativado.',
  authenticator_turn_off: 'Desativar',
  authenticator_leave_on: 'Deixar ativado',
  authenticator_mailed_guide: 'Também enviamos um código de 6 dígitos para seu e-mail. Ele nos mostra que é você.',
  money_stops_then:
    'Nas 24 horas depois deste passo, você não pode sacar nem enviar dinheiro ou criptos. Só pode vender se receber em uma conta bancária na qual um comprador já pagou você.',
  authenticator_turn_off_guide:
    'Depois disso, só seu e-mail vai proteger sua conta. Para desativar, digite um código do seu app autenticador.',
  authenticator_turn_off_guide_touch_id:
    'Depois disso, você só pode confirmar saques e outras alterações no celular que conhece sua digital ou seu rosto. Para desativar, digite um código do seu app autenticador.',
  scan_authenticator_qr_code_title: 'Adicione o Vantorix ao app',
  authenticator_key_guide:
    'O app está neste celular ou você não consegue ler o código? Copie esta chave para ele. Só a mostramos agora, então não a compartilhe com ninguém.',
  authenticator_key: 'Chave',
  authenticator_code_wrong: 'Este código não está certo. Digite o mais recente do seu app autenticador.',
  download_authenticator_application_title: 'Baixe um app autenticador',
  // The first of three guides that follow the order of the setup: get an app, scan the code, type
  // the digits. Each opens with its instruction or subject in bold. This one sends people who
  // already have an app to "o próximo passo", so it must be displayed ahead of the scanning step.
  // The wrapped line between "seu" and "dinheiro" needs no {' '}, because JSX joins two lines of
  // text with a single space; the explicit form is needed just where text meets an element.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Um app autenticador</VText> mostra um código novo a cada 30 segundos, então ninguém pode pegar seu
      dinheiro só com seu e-mail. Já tem um? Vá para o próximo passo.
    </VText>
  ),
  // Assumes the app from the previous guide is installed. Someone whose app is on the same phone
  // cannot scan the screen; authenticator_key_guide covers that case by offering the key to copy,
  // so the two texts belong together.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Leia este código QR</VText> com seu app autenticador para adicionar o Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Digite o código',
  // Names Vantorix because an authenticator app can list codes for several services at once. The
  // count of six also appears in authenticator_code_placeholder and authenticator_code_invalid, so
  // a different code length would mean changing those texts too.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Digite os 6 dígitos</VText> que seu app autenticador mostra para o Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Ativar',
  turn_on_authenticator_warning: 'Só seu e-mail protege sua conta. Ative também o app autenticador.',
  turn_on_now: 'Ativar agora',
  enable_authenticator_now: 'Ativar o app autenticador',
  settings_profile_authenticator_action_verification_submitted:
    'Recebemos um pedido para desativar seu app autenticador e estamos conferindo se foi você. Se não foi, cancele o pedido agora.',
  require_otp_on_trusted_device: 'Pedir código também nos aparelhos de confiança',
  require_otp_on_trusted_device_reason: 'Mais seguro quando outras pessoas podem usar seu computador ou celular.',
  require_otp_on_trusted_device_on:
    'Com isto ativado, sacar, vender e pagar exigem um código também em um aparelho de confiança.',
  require_otp_on_trusted_device_off:
    'Com isto desativado, sacar, vender e pagar não exigem código em um aparelho de confiança.',
  change_setting_delayed:
    'Uma alteração anterior nas suas configurações de segurança ainda está em andamento. Tente de novo quando ela terminar.',
  change_setting: 'Confirme esta alteração',
  change_setting_success_notice: 'Sua alteração foi salva.',
  // The value is the text the person has to copy onto paper, so it must be shown exactly as it
  // will be compared, without translated or added words. The bold type marks where it begins and
  // ends, and the full stop after it is outside. The paragraph ends in a colon and is incomplete
  // alone: the list of photo conditions has to follow it.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desativar o app autenticador, tire uma selfie segurando seu documento e uma folha de papel em que você
      escreveu <VText bold>{handWrittenContent}</VText>. Sua foto precisa atender a estas condições:
    </VText>
  ),
  // The same request without the identity document: the person holds the sheet of paper and
  // nothing else. Which of the two applies is the caller's choice. The colon again leads into the
  // list of conditions. Here the value starts a new line, so {' '} is needed to keep it apart from
  // "escreveu".
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desativar o app autenticador, tire uma selfie segurando uma folha de papel em que você escreveu{' '}
      <VText bold>{handWrittenContent}</VText>. Sua foto precisa atender a estas condições:
    </VText>
  ),
  // Completes either of the two paragraphs above, which works because no condition mentions the
  // identity document. "Ela" in the first two items refers back to "sua foto" in that paragraph,
  // so the list loses its subject if it is displayed alone or if the paragraph stops talking about
  // a photo. The other two items name their own subjects.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Ela não foi editada.</Li>
        <Li>Ela está nítida, sem borrões.</Li>
        <Li>O braço que segura o papel aparece por inteiro.</Li>
        <Li>As palavras no papel foram escritas à mão.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Confirme saques e outras alterações com sua digital ou seu rosto, em vez de um código.',
  touch_id_changed:
    'As digitais ou os rostos neste celular mudaram, então ele não confirma mais por você. Em Configurações, desative a digital ou o rosto e depois ative de novo.',
  touch_id_is_on: 'A confirmação por digital ou rosto está ativada.',
  touch_id_is_off: 'A confirmação por digital ou rosto está desativada.',
  touch_id_turn_off: 'Desativar digital ou rosto',
  touch_id_turn_off_prompt: 'Desativar digital ou rosto no Vantorix',
  touch_id_on_here: 'Você confirma saques e outras alterações com sua digital ou seu rosto neste celular.',
  touch_id_on_elsewhere:
    'A digital ou o rosto está ativado, mas este aparelho não pode confirmar com eles. Você perdeu o celular, mudou as digitais ou os rostos dele ou trocou de celular? Desative aqui e depois ative de novo no celular que você usa.',
  touch_id_not_available:
    'Este aparelho não consegue verificar sua digital ou seu rosto. Se ele tiver um sensor, configure-o primeiro nas configurações do aparelho.',
  settings_profile_touch_id_enable: 'Ativar digital ou rosto',
  enable_2fa_to_use_touch_id_face_id: 'Para confirmar com sua digital ou seu rosto, ative primeiro o app autenticador.',
  enable_2fa: 'Ativar o app autenticador',
  use_google_authenticator_to_disable_touch_id: 'Desative a digital ou o rosto com um código do seu app autenticador.',
  submit_support_request: 'Pedir ao suporte para desativar',
  settings_lost_touch_id_step_title_verify_account: 'Confirme que é você',
  settings_lost_touch_id_step_title_removal_verification: 'Pedir para desativar',
  // The request for turning off the fingerprint or face check. Unlike the authenticator version it
  // ends in a full stop and promises no list, so the photo conditions should not simply be placed
  // after it. The value is marked twice, by bold type and by single quotes; the quotes are not
  // part of what is to be written on the paper.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desativar a digital ou o rosto, tire uma selfie segurando seu documento e uma folha de papel em que você
      escreveu '<VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  // The variant without the identity document. The opening quote ends one line and the value
  // starts the next, yet they appear side by side because JSX removes the break. Adding {' '}
  // there, as is right elsewhere, would put a stray space inside the quotes and make it look like
  // part of the text to copy.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desativar a digital ou o rosto, tire uma selfie segurando uma folha de papel em que você escreveu '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Perdeu o celular?',
  recovery_text:
    'Conferimos que é você e depois desativamos o app autenticador. Nas 24 horas seguintes, você não pode sacar nem enviar dinheiro ou criptos. Só pode vender se receber em uma conta bancária na qual um comprador já pagou você.',
  recovery_start: 'Começar a verificação',
  recovery_verify_first: 'Verifique sua identidade primeiro. Assim podemos ter certeza de que é você quem pede.',
  recovery_verify_now: 'Verificar minha identidade',
  recovery_we_check: 'Nós conferimos',
  recovery_send: 'Enviar pedido',
  recovery_selfie_required: 'Adicione sua selfie.',
  // The date follows "em", so it should be a plain date with no article or weekday of its own. The
  // last sentence tells the reader to cancel a request that was not theirs, so it needs the
  // recovery_cancel button close by; without that button the advice leads nowhere.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Recebemos este pedido em ${date}. Estamos conferindo a selfie e vamos enviar o resultado por e-mail. Se não foi você, cancele o pedido.`,
  recovery_cancel: 'Cancelar este pedido',
  feedback_open: 'Conte como foi',
  feedback_title: 'Como foi?',
  feedback_easy: 'Foi rápido e fácil',
  feedback_slow: 'Demorou demais',
  feedback_unclear: 'Eu não sabia o que fazer',
  feedback_other: 'Outra coisa',
  feedback_comment: 'O que devemos melhorar?',
  feedback_comment_optional: 'O que devemos melhorar? (opcional)',
  feedback_send: 'Enviar',
  feedback_thanks: 'Obrigado. Vamos usar isto para melhorar.',
  feedback_not_sent: 'Não conseguimos enviar. Confira sua conexão e tente de novo.',

  // Codes that settings ask for
  setting_not_now: 'Agora não',
  setting_needs_authenticator: 'Isto exige um código de um app autenticador. Ative-o primeiro.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'Você está usando uma VPN, mas sua conta ainda não permite acesso por VPN.',
  allow_access_from_any_ips: 'Permitir qualquer VPN',
  allow_access_from_these_ips: 'Permitir só VPNs com estes endereços IP',
  allowed_ips_example: 'Por exemplo, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Suas configurações de VPN foram salvas.',
  vpn_access_text: 'Uma VPN esconde onde você está, também de nós. Só permita se você usar uma.',
  vpn_access_allow: 'Abrir minha conta por uma VPN',
  recent_logins_text: 'Sua conta foi aberta destes endereços IP. Não conhece algum? Desconecte esse aparelho.',
  recent_logins_to_devices: 'Ver meus aparelhos',
  trusted_devices: 'Aparelhos de confiança',
  no_trusted_devices: 'Nenhum aparelho de confiança',
  trusted: 'De confiança',
  untrust: 'Deixar de confiar',
  current_device: 'Este aparelho',
  devices_logged_out: 'Todos os outros aparelhos foram desconectados.',
  logout_others: 'Sair em todos os outros aparelhos',
  logout_others_confirmation: 'Sair em todos os aparelhos, menos neste?',
  login_history: 'Histórico de acessos',
  logout_device_confirmation: 'Sair da conta no aparelho abaixo?',
  untrust_device_confirmation: 'Deixar de confiar no aparelho abaixo? Você vai precisar digitar códigos nele de novo.',

  // Profile and codes
  updateSuccess: 'Seu perfil foi salvo.',
  profile_name: 'Nome no seu perfil',
  profile_name_seen: 'Os outros usuários o veem no seu perfil depois que você salva.',
  profile_name_short: 'Digite 2 caracteres ou mais.',
  profile_volume: 'Quanto você já negociou',
  profile_volume_exact: 'Todos podem ver',
  profile_volume_hidden: 'Só você pode ver',
  uploadDocuments: 'Enviar seus documentos',
  uploadOtherDocuments: 'Enviar outros documentos',
  referral_code_text:
    'Um amigo convidou você? Digite o código de convite ou o nome de usuário dele. Se você fizer isso depois da sua primeira negociação, o convite não dá recompensa.',
  change_referral_code_success_notice:
    'Registramos quem convidou você. Se você já fez alguma negociação, este convite não dá recompensa.',
  anti_phishing_text:
    'Escolha um código que só você e nós conhecemos. Ele aparece em todos os nossos e-mails, para você reconhecer um falso.',
  // Prints the code in full, since the reader needs it to compare with what our e-mails show.
  // There is no full stop after it, so nothing can be mistaken for a character of the code. A code
  // of the permitted form, 4 to 20 letters or digits, reads for instance "Seu código atual:
  // lua42".
  anti_phishing_current: ({ code }: Values<'code'>) => `Seu código atual: ${code}`,
  anti_phishing_new: 'Novo código',
  anti_phishing_form: 'Use de 4 a 20 letras ou algarismos.',
  change_anti_phishing_code_success_notice:
    'Seu código antiphishing foi salvo. Você vai vê-lo em todos os nossos e-mails.',

  // Notifications
  notification_settings_text: 'Escolha sobre o que avisamos enquanto você faz outra coisa.',
  notification_settings_trades: 'Uma negociação avança',
  notification_settings_messages: 'Um usuário escreve para mim',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Sua conta será encerrada em ${time}. Ainda tem dinheiro ou criptos aqui? Então mantenha sua conta até sacar tudo.`,
  cancel_close_account_request: 'Manter minha conta',
  close_account_text: 'Depois de 30 dias, encerramos sua conta de vez. Até lá, você pode mudar de ideia.',
  close_account_before: 'Primeiro, termine suas negociações e saque todo o seu dinheiro e suas criptos.',
  close_account_question: 'Encerrar sua conta?',
  close_account_consequence:
    'Você já sacou todo o seu dinheiro e suas criptos? Depois de pedir o encerramento, talvez não consiga mais. A conta é encerrada em 30 dias, e até lá você pode mudar de ideia.',
  close_account_reason: 'O que fez você decidir? (opcional)',
  deactivate_account_text:
    'Perdeu o celular, ou há outra pessoa na sua conta? Bloqueie a conta. Todos os outros aparelhos são desconectados, e ninguém pode negociar nem sacar até nossa equipe de suporte desbloqueá-la.',
  deactivate_account_question: 'Bloquear sua conta?',
  deactivate_account_consequence:
    'Só nossa equipe de suporte pode desbloqueá-la. Se você enviou dinheiro para uma negociação que ainda está aberta, abra essa negociação depois e avise que pagou.',
  account_deactivated:
    'Sua conta está bloqueada. Ninguém pode negociar nem sacar. Para desbloqueá-la, escreva para nossa equipe de suporte.',
  deactivation_reason_for_leaving: 'Por que você quer bloquear sua conta?',
  deactivation_reason_phone: 'Perdi meu celular',
  deactivation_reason_other: 'Outra coisa',
  deactivation_reason_other_placeholder: 'Conte o que aconteceu',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Verifique sua identidade para usar a API.',
  // Meant for an account that has no key yet, and it puts the API terms before the act of creating
  // one. The &nbsp; sits on the same line as the closing tag and keeps the word "antes" from being
  // separated from the link by a line wrap.
  not_generated_api_key_yet: () => (
    <VText>
      Você ainda não tem uma chave de API. Leia os{' '}
      <ExternalLink href="/policy-api">Termos de Serviço da API</ExternalLink>&nbsp;antes de criar uma.
    </VText>
  ),
  api_keys_intro: 'Programas que têm uma destas chaves podem usar sua conta. Não compartilhe uma chave com ninguém.',
  api_key_create: 'Criar chave de API',
  // Gives a key a readable label built from its id: 7 becomes "Chave 7". The questions further
  // down take a name instead, and this label can serve as that name for a key that nobody has
  // renamed.
  api_key_name: ({ id }: Values<'id'>) => `Chave ${id}`,
  // For a key that has been used at least once. Both moments are inserted as they come, so the
  // caller formats them for the reader beforehand, and in the same style, as they stand side by
  // side.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Criada: ${created} · Último uso: ${used}`,
  // For a key with no last use. It is an entry of its own because the template above would turn a
  // missing value into the word "undefined" or "null". The caller decides between them by whether
  // a last use exists.
  api_key_unused: ({ created }: Values<'created'>) => `Criada: ${created} · Ainda sem uso`,
  api_key_rename: 'Renomear',
  // The colon sets the name apart from the verb, so a name made of several words is not read as
  // part of the command: "Renomear: Chave 7".
  api_key_rename_one: ({ name }: Values<'name'>) => `Renomear: ${name}`,
  api_key_name_label: 'Nome',
  api_key_name_save: 'Salvar',
  api_key_revoke: 'Revogar',
  // The name is quoted because its owner can choose it freely, and quotes show where it ends
  // before the question mark. The warning that follows says revoking cannot be undone, so the
  // question has to identify the right key: "Chave 7" gives a question about that key and no
  // other.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Revogar "${name}"?`,
  api_key_revoke_warning: 'Os programas que usam esta chave param de funcionar na hora. Isso não pode ser desfeito.',
  // Takes the id and not a name, as a key that was just created has not been renamed yet. The
  // guide after it says the key is shown this one time, so this heading should appear while the
  // key itself is still on the screen.
  api_key_new: ({ id }: Values<'id'>) => `A chave ${id} está pronta`,
  api_key_new_guide:
    'Copie agora e guarde em um lugar seguro. Só a mostramos desta vez, e quem a tiver pode usar sua conta.',
  api_key_secret: 'Chave de API',
  api_key_saved: 'Salvei esta chave',
  api_proceed_verify:
    'Com uma chave de API, seus próprios programas podem usar sua conta. Por isso, precisamos saber primeiro quem você é.',
  api_proceed_ready: 'Com uma chave de API, seus próprios programas podem usar sua conta.',
  app_authorization_remove_app_successfully: 'O app não pode mais acessar sua conta.',
  app_authorization_access: 'Apps que podem usar sua conta',
  app_authorization_none: 'Nenhum app tem acesso à sua conta. As chaves de API ficam em uma página própria.',
  app_authorization_remove: 'Remover',
  // "De" is left uncontracted, which reads correctly for a bare application name of either gender.
  // The value should therefore come without an article.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Remover o acesso de ${app}?`,
  app_authorization_remove_warning: 'O app não poderá mais usar sua conta. Para conectá-lo de novo, comece pelo app.',
  // The name opens the sentence and is not altered, so its capitals are whatever the caller
  // passes. The page uses it to say who is asking for access, which makes it the key fact to read
  // before choosing between the allow and refuse labels below.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} quer usar sua conta`,
  app_authorize_text:
    'Se você permitir, o app pode usar sua conta até você removê-lo nas configurações. Só permita apps em que confia.',
  app_authorize_site: 'Site do app',
  app_authorize_user: 'Sua conta nele',
  app_authorize_back: 'Em seguida, levamos você para',
  app_authorize_allow: 'Permitir',
  app_authorize_refuse: 'Não permitir',
  app_authorize_incomplete: 'Este link está incompleto. Volte ao app e comece de novo por lá.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Termos de Serviço',
  cano_title_root_privacy_policy: 'Política de Privacidade',
  cano_title_root_trading_policy: 'Política de negociação P2P',
  cano_title_root_api_terms_of_service: 'Termos da API',
  cano_title_root_aml: 'Prevenção à lavagem de dinheiro',
  // The word "Versão" is supplied here, so the value should be the bare number: "3" gives "Versão
  // 3", while "v3" would say it twice.
  version: ({ version }: Values<'version'>) => `Versão ${version}`,
  // Starts in lower case because it is meant to continue a line, for example after the version
  // label. Put alone as a heading it would look cut off.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `em vigor desde ${effectiveDate}`,
  // The colon avoids a grammar problem: after "em", Portuguese contracts with an article that
  // depends on the country, as in "no Brasil" or "na França" but "em Portugal". With the name
  // after a colon, one template works for each of them.
  site_country_policy_title: ({ country }: Values<'country'>) => `Negociar neste país: ${country}`,
  site_country_policy_agree: 'Aceitar',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Levando você à página de avaliação. Se nada acontecer,{' '}
      <Translator type="link" props={linkProps}>
        abra agora
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Sua ordem de venda foi confirmada.',
};
