/*
 * Supplies the French wording for a user's account: logging in and signing up, confirming actions,
 * security settings, lost phones, closing or blocking the account, and API access. An entry is a
 * plain string, a function that builds a string from values, or a function that returns JSX when
 * part of the sentence is bold, a link or a list. The functions hold no state and take no
 * decisions: where several wordings exist for one situation, the caller picks the key and passes
 * the arguments in a single object. Many entries are read together on one screen, as title, text
 * and buttons, so a change to one can make its neighbours wrong.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The type comes from the English table, so the two have to change together: a renamed key or
 * argument there has to be followed here. English is imported as a type and vanishes at run time.
 * Some facts are repeated in full sentences and must stay equal: the 24 hours without withdrawals
 * stand in trust_this_device_text, money_stops_then and recovery_text, and the 30 days before
 * closing in close_account_text and close_account_consequence. Double quotes surround text that
 * contains an apostrophe, which avoids escaping it.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Se connecter ou créer un compte',
  login_intro: 'Nous vous envoyons un lien par e-mail. Pas besoin de mot de passe.',
  login_send_link: 'Recevoir un lien de connexion',
  // The company name goes in unchanged, so 'Google' gives 'Continuer avec Google'. "Avec" has one
  // form before any name, so no elision or article has to be worked out. The next entry spells
  // Google out instead, because its advice about the browser concerns that one login.
  login_with_company: ({ company }: Values<'company'>) => `Continuer avec ${company}`,
  login_google_needs_browser: 'Pour continuer avec Google, ouvrez cette page dans votre navigateur.',
  login_promise: 'Achetez et vendez des cryptos entre particuliers',
  login_promise_locked: "Les cryptos sont d'abord bloquées",
  login_promise_locked_text: 'Tant que la transaction est ouverte, le vendeur ne peut pas toucher aux cryptos.',
  login_promise_fees: 'Pas de frais cachés',
  login_promise_fees_text: 'Vous voyez tous nos frais avant de confirmer.',
  login_promise_support: 'Nous sommes là pour vous aider',
  login_promise_support_text:
    'Si une transaction se passe mal, notre service client examine les preuves des deux côtés et tranche.',
  login_check_email: 'Consultez vos e-mails',
  login_link_sent: "Nous vous avons envoyé un lien de connexion. Ouvrez l'e-mail et appuyez sur le lien.",
  login_link_late: 'Cela peut prendre une minute. Toujours rien ? Regardez dans vos courriers indésirables.',
  login_link_private: 'Ne partagez pas ce lien : il ouvre votre compte. Nous ne vous le demanderons jamais.',
  login_send_again: "Renvoyer l'e-mail",
  login_link_sent_again:
    'Nous vous avons envoyé un nouvel e-mail. Utilisez le lien du plus récent : les anciens ne fonctionnent plus.',
  // Here name is the account already open in this browser, not one that a link wants to open. With
  // 'linh_92' it reads 'Vous utilisez déjà le compte linh_92'. There is no final full stop, so it
  // suits a heading rather than running text.
  login_already: ({ name }: Values<'name'>) => `Vous utilisez déjà le compte ${name}`,
  // Takes the same account name as login_already and words the choice to keep using it. Pass both
  // the same value, or the heading and the button would speak of two different accounts.
  login_stay: ({ name }: Values<'name'>) => `Continuer avec le compte ${name}`,
  logout_question: 'Se déconnecter ?',
  logout_question_text: 'Vous avez ouvert un lien qui vous déconnecte.',
  logout_yes: 'Se déconnecter',
  logout_no: 'Ne pas se déconnecter',
  // Here name is the account that the link would open, the opposite of login_already. The question
  // goes with login_as_text, which warns that the link was not requested here, so the name is what
  // lets the reader recognise their own account.
  login_as: ({ name }: Values<'name'>) => `Ouvrir le compte ${name} ?`,
  login_as_text: "Ce lien n'a pas été demandé ici. Continuez seulement s'il s'agit de votre propre compte.",
  // The name is the account in use now, which will be logged out, while login_as and login_as_yes
  // name the one about to be opened. Swapping them would announce the wrong logout: moving from
  // 'linh_92' to 'marc_7', this entry gets 'linh_92' and the other two get 'marc_7'. It also
  // promises that the logout comes first, so the login flow has to keep that order.
  login_as_instead: ({ name }: Values<'name'>) =>
    `Vous utilisez déjà le compte ${name}. Nous allons d'abord vous en déconnecter.`,
  // Button that answers the question in login_as, so it needs the same name. The refusal beside
  // it, login_as_no, takes no name and says that the account is not the reader's.
  login_as_yes: ({ name }: Values<'name'>) => `Ouvrir le compte ${name}`,
  login_as_no: "Ce n'est pas moi",
  login_other_email: 'Utiliser une autre adresse e-mail',
  login_username_title: "Choisissez votre nom d'utilisateur",
  login_username_intro: "C'est le nom que les autres utilisateurs voient.",
  login_invitation_unknown:
    "Ce lien d'invitation ne fonctionne pas. Vous pouvez quand même créer un compte, ou demander un nouveau lien à votre ami.",
  login_invited_already:
    "Vous avez déjà un compte. Si un ami vous a invité et que vous n'avez encore fait aucune transaction, saisissez son code de parrainage dans vos paramètres.",
  // For an invitation whose sender is known but where no reward is to be mentioned. The name opens
  // the sentence and is not capitalised, so a username such as 'linh_92' appears exactly as
  // written.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} vous invite sur Vantorix.`,
  // For a known sender and a reward. The text adds no currency, so amount must arrive formatted
  // with its unit: 'linh_92' and '5 USDT' give '... Vous pouvez recevoir 5 USDT en achetant ou en
  // vendant ici ...'. The wording says "can receive", since the reward depends on later steps that
  // are explained once the account is ready.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} vous invite sur Vantorix. Vous pouvez recevoir ${amount} en achetant ou en vendant ici : nous vous dirons comment dès que votre compte sera prêt.`,
  login_invited_room:
    "S'il reste une place dans son groupe de minage KOVRA, vous pouvez le rejoindre. Miner ne coûte rien.",
  // For a reward without a sender's name: "Quelqu'un" takes the place of referrer. Calling
  // login_invited_for without a name would print 'undefined' at the start of the sentence, so the
  // caller has to choose this key instead. As there, amount carries its own currency.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Quelqu'un vous a invité : vous pouvez recevoir ${amount}. Nous vous dirons comment dès que votre compte sera prêt.`,
  login_create_account: 'Créer un compte',
  login_referral_title: 'Qui vous a invité ?',
  login_referral_intro:
    "Il semble qu'un lien d'invitation vous ait amené ici. Vérifiez qui l'a envoyé, ou continuez sans nom.",
  login_referral_nobody: "Personne ne m'a invité",
  account_username_is_required: "Saisissez un nom d'utilisateur.",
  account_invalid_username:
    'Utilisez de 3 à 20 lettres minuscules, chiffres ou tirets bas, en commençant par une lettre.',
  account_policy_is_required: 'Acceptez les conditions pour créer votre compte.',
  account_referral_is_required: "Saisissez un code de parrainage ou un nom d'utilisateur.",
  account_ready: 'Votre compte est prêt',
  account_ready_phone:
    "Vérifiez votre numéro de téléphone, et vous pourrez déposer et retirer de l'argent. Cela prend une minute.",
  account_ready_phone_coins:
    'Il vous faut un numéro de téléphone vérifié pour retirer des cryptos. Cela prend une minute.',
  account_phone_later: 'Plus tard',
  account_email: 'E-mail',
  // Returns JSX because the address is set in bold inside the sentence, so it cannot serve where a
  // plain string is needed, such as a placeholder. The line break between "appuyez" and "sur" is
  // only layout: JSX joins the two lines with one space. The full stop stays outside the bold part
  // so that it does not look like part of the address.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Nous avons envoyé un lien de connexion à <VText bold>{email}</VText>. Ouvrez l'e-mail sur cet appareil et appuyez
      sur le lien.
    </VText>
  ),
  account_username_required: "Choisissez un nom d'utilisateur pour créer votre compte.",
  account_username_required_placeholder: 'Par exemple, linh_92',
  account_referrer_required_placeholder: "Nom d'utilisateur de votre ami",
  referrer: 'Invitation de',
  referral_code: 'Code de parrainage',
  referral_code_or_username: "Code de parrainage ou nom d'utilisateur",
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      les{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Conditions d'utilisation
      </ExternalLink>
      &nbsp;et la{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Politique de confidentialité
      </ExternalLink>
      &nbsp;de Vantorix.
    </VText>
  ),
  // A whole sentence with its own subject, whereas vantorix_term starts in lower case and needs
  // words before it. Both repeat the same two links, so a changed policy path has to be edited in
  // both. JSX drops the line break after each closing link tag; the &nbsp; that follows survives
  // and supplies the space, and it also keeps "et" and "de" on the same line as the end of the
  // link.
  vantorix_term_agreement: () => (
    <VText>
      J'ai lu et j'accepte les{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Conditions d'utilisation
      </ExternalLink>
      &nbsp;et la{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Politique de confidentialité
      </ExternalLink>
      &nbsp;de Vantorix.
    </VText>
  ),
  // The full stop on a line of its own still sits directly against the link, because JSX removes
  // line breaks and indentation around text. Adding {' '} before it would put a visible gap there.
  // This version says that the account is ready, so a title with the same message, such as
  // account_ready, would repeat it.
  registration_complete_desc: () => (
    <VText>
      Votre compte est prêt. Pour acheter et vendre entre particuliers, <Link href="/kyc">vérifiez votre identité</Link>
      .
    </VText>
  ),
  // Asks for the same identity check as registration_complete_desc but leaves out the news that
  // the account is ready, and says that it takes a few minutes. The {' '} after "pour" is needed
  // because the link starts on the next line; without it the text would read 'pourvérifier votre
  // identité'.
  register_complete_description: () => (
    <VText>
      Pour acheter et vendre entre particuliers, prenez quelques minutes pour{' '}
      <ExternalLink href="/kyc">vérifier votre identité</ExternalLink>.
    </VText>
  ),
  // The bold words stand for the choice that the browser's own dialog offers, so they have to
  // resemble what the user will see there and are not free to be reworded for style. The
  // application name also appears in login_launching_desktop and should match it.
  click_to_launch_desktop_app: () => (
    <VText>
      Quand votre navigateur vous le demande, choisissez <VText bold>Ouvrir Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Ouverture de Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: "Code d'authentification",
  authenticator_code_placeholder: "Saisissez le code à 6 chiffres de votre application d'authentification.",
  authenticator_code_invalid: 'Saisissez les 6 chiffres.',
  action_denied: "Nous avons tout annulé. Si quelqu'un d'autre utilise votre compte, bloquez ce compte maintenant.",
  trust_this_device: 'Faire confiance à cet appareil',
  trust_this_device_text:
    "L'argent pourra alors partir d'ici sans code, jusqu'à votre déconnexion. Pendant les premières 24 heures, vous ne pouvez ni retirer ni payer. Vous ne pouvez vendre que si l'on vous paie sur un compte bancaire où un acheteur vous a déjà payé, et il faut encore un code.",
  use_touch_id_enabled_device_to_confirm_action:
    'Confirmez sur le téléphone où vous utilisez votre empreinte ou votre visage.',
  confirm_on_touch_id_phone:
    'Vous ne pouvez pas confirmer ici. Recommencez sur le téléphone où vous utilisez votre empreinte ou votre visage.',
  confirm_it_is_you: "Confirmez que c'est vous",
  confirm_code_mailed: 'Nous vous avons envoyé un code à 6 chiffres par e-mail.',
  confirm_mailed_code: 'Code reçu par e-mail',
  confirm_by_touch_id: 'Confirmez avec votre empreinte ou votre visage.',
  confirm_coin_withdrawal: 'Confirmez votre retrait',
  confirm_coin_gift: 'Confirmez votre cadeau',
  confirm_fiat_withdrawal: 'Confirmez votre retrait',
  confirm_payout_account: 'Confirmez votre nouveau compte de retrait',
  confirm_api_key: 'Confirmez votre nouvelle clé API',
  confirm_authorized_app: "Confirmez l'accès de cette application",
  confirm_peer_certificate: 'Confirmez que vous faites confiance à cette personne',
  confirm_offer: 'Confirmez votre annonce',
  action_confirmation_not_found: 'Demande introuvable. Elle a peut-être expiré.',
  confirm_take_back: 'Ne pas envoyer',
  action_confirmation_over:
    "Cette demande n'est pas en attente sur ce compte. L'avez-vous faite sur un autre ? Connectez-vous à cet autre compte. Sinon, rien n'a été envoyé ni modifié, et vous pouvez recommencer depuis le début.",
  action_verification_cancelled_successfully:
    "Nous avons annulé cette demande. Si quelqu'un d'autre utilise votre compte, bloquez ce compte maintenant.",
  action_verification_not_cancelled: "Impossible d'annuler cette demande. Ouvrez à nouveau le lien de notre e-mail.",
  action_verification_not_found_or_expired:
    "Cette demande n'est plus ouverte. Si elle ne venait pas de vous, quelqu'un d'autre est entré dans votre compte : bloquez ce compte maintenant.",

  // Settings
  settings_page_info: 'Gérez votre compte, sa sécurité et vos notifications.',
  setting_on: 'Activé',
  setting_off: 'Désactivé',
  settings_section_account: 'Compte',
  settings_section_security: 'Sécurité',
  settings_section_other: 'Plus',
  settings_section_authenticator_auth: "Application d'authentification",
  settings_section_touch_id: 'Empreinte ou visage',
  settings_section_notifications: 'Notifications',
  settings_section_profile: 'Profil',
  settings_section_other_blacklist: 'Utilisateurs bloqués',
  settings_section_other_recent_used_ips: 'Connexions récentes',
  anti_phishing_code: 'Code anti-hameçonnage',
  saved_addresses: 'Adresses enregistrées',
  vpn_access: 'Accès par VPN',
  device_management: 'Appareils',
  api_access: 'Accès API',
  deactivate_my_account: 'Bloquer mon compte',
  close_my_account: 'Fermer mon compte',

  // Authenticator app
  authenticator_off_text:
    "Les codes d'une application sur votre téléphone protègent votre argent, même si quelqu'un accède à vos e-mails. Cela prend deux minutes.",
  authenticator_on_text:
    "Avant que votre argent ou vos cryptos partent chez quelqu'un d'autre, nous demandons un code de votre application d'authentification. Sur les appareils de confiance, c'est vous qui choisissez.",
  authenticator_is_on: "L'application d'authentification est activée.",
  authenticator_is_off: "L'application d'authentification est désactivée.",
  authenticator_turn_off: 'Désactiver',
  authenticator_leave_on: 'La garder activée',
  authenticator_mailed_guide:
    "Nous vous avons aussi envoyé un code à 6 chiffres par e-mail. Il nous montre que c'est bien vous.",
  money_stops_then:
    "Pendant les 24 heures qui suivent cette étape, vous ne pourrez ni retirer ni envoyer d'argent ou de cryptos. Vous ne pourrez vendre que si l'on vous paie sur un compte bancaire où un acheteur vous a déjà payé.",
  authenticator_turn_off_guide:
    "Ensuite, seul votre e-mail protégera votre compte. Saisissez un code de votre application d'authentification pour la désactiver.",
  authenticator_turn_off_guide_touch_id:
    "Ensuite, vous ne pourrez confirmer les retraits et les autres changements que sur le téléphone qui connaît votre empreinte ou votre visage. Saisissez un code de votre application d'authentification pour la désactiver.",
  scan_authenticator_qr_code_title: "Ajoutez Vantorix à l'application",
  authenticator_key_guide:
    "L'application est sur ce téléphone, ou vous ne pouvez pas scanner ? Copiez-y cette clé. Nous ne l'affichons que maintenant : ne la partagez avec personne.",
  authenticator_key: 'Clé',
  authenticator_code_wrong:
    "Ce code n'est pas le bon. Saisissez le plus récent de votre application d'authentification.",
  download_authenticator_application_title: "Installez une application d'authentification",
  // First of three setup steps: install the application, scan the QR code, enter the code. Its
  // last sentence sends readers who already have an application to the next step, so the scanning
  // step has to come right after this one. The matching heading is the plain string
  // download_authenticator_application_title.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Une application d'authentification</VText> affiche un nouveau code toutes les 30 secondes : personne
      ne peut prendre votre argent avec votre seul e-mail. Vous en avez déjà une ? Passez à l'étape suivante.
    </VText>
  ),
  // Second step, which assumes that the application is installed. It covers scanning alone;
  // someone whose application is on the same phone, or who cannot scan, is served by
  // authenticator_key_guide, which offers the key to copy instead. The two texts therefore belong
  // on the same step.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Scannez ce code QR</VText> avec votre application d'authentification pour ajouter Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Saisissez le code',
  // Last step, which works only after the key has been added by scanning or copying, since the
  // application shows no code for Vantorix before that. The length of 6 digits is also written in
  // authenticator_code_placeholder and authenticator_code_invalid, so all three have to change
  // together.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Saisissez les 6 chiffres</VText> que votre application d'authentification affiche pour Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Activer',
  turn_on_authenticator_warning:
    "Seul votre e-mail protège votre compte. Activez aussi l'application d'authentification.",
  turn_on_now: 'Activer maintenant',
  enable_authenticator_now: "Activer l'application d'authentification",
  settings_profile_authenticator_action_verification_submitted:
    "On nous a demandé de désactiver votre application d'authentification, et nous vérifions que c'était bien vous. Sinon, annulez la demande maintenant.",
  require_otp_on_trusted_device: 'Demander un code aussi sur les appareils de confiance',
  require_otp_on_trusted_device_reason: "Plus sûr quand d'autres peuvent utiliser votre ordinateur ou votre téléphone.",
  require_otp_on_trusted_device_on:
    'Une fois cette option activée, retirer, vendre et payer demandent un code, même sur un appareil de confiance.',
  require_otp_on_trusted_device_off:
    'Une fois cette option désactivée, retirer, vendre et payer ne demandent pas de code sur un appareil de confiance.',
  change_setting_delayed:
    'Un changement précédent de vos réglages de sécurité est encore en cours. Réessayez quand il sera terminé.',
  change_setting: 'Confirmez ce changement',
  change_setting_success_notice: 'Votre changement est enregistré.',
  // The wording for a selfie that shows both an identity document and a handwritten sheet. It ends
  // with a colon and announces conditions, so
  // settings_lost_authenticator_disable_authenticator_message_content has to follow it directly.
  // handWrittenContent is the exact text the user must copy by hand, and bold sets it apart from
  // the instructions. If it is empty, the sentence stops after "écrit" and the user has nothing to
  // copy.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Pour désactiver l'application d'authentification, prenez un selfie en tenant votre pièce d'identité et une feuille
      où vous avez écrit <VText bold>{handWrittenContent}</VText>. Votre photo doit remplir ces conditions :
    </VText>
  ),
  // The same request without the identity document: only the sheet is held. The caller chooses
  // between the two, as nothing here checks which one applies. The {' '} is needed because the
  // bold text begins on a new line; without it 'Vantorix 12' would appear as 'écritVantorix 12'.
  // In the longer version the space stands on the same line as the tag, so JSX keeps it.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Pour désactiver l'application d'authentification, prenez un selfie en tenant une feuille où vous avez écrit{' '}
      <VText bold>{handWrittenContent}</VText>. Votre photo doit remplir ces conditions :
    </VText>
  ),
  // The list that completes either of the two preceding titles. "Elle" refers to the photo named
  // at the end of those titles, so the list makes no sense alone. Its conditions mention the sheet
  // and the arm but not the identity document, which is why one list fits both versions; a
  // condition about the document would be wrong for the version that skips it.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Elle n'a pas été retouchée.</Li>
        <Li>Elle est nette, pas floue.</Li>
        <Li>Le bras qui tient la feuille est bien visible.</Li>
        <Li>Les mots sur la feuille sont écrits à la main.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    "Confirmez les retraits et les autres changements avec votre empreinte ou votre visage au lieu d'un code.",
  touch_id_changed:
    "Les empreintes ou les visages de ce téléphone ont changé : il ne confirme donc plus pour vous. Dans les paramètres, désactivez l'empreinte ou le visage, puis réactivez-les.",
  touch_id_is_on: 'La confirmation par empreinte ou visage est activée.',
  touch_id_is_off: 'La confirmation par empreinte ou visage est désactivée.',
  touch_id_turn_off: "Désactiver l'empreinte ou le visage",
  touch_id_turn_off_prompt: "Désactiver l'empreinte ou le visage pour Vantorix",
  touch_id_on_here:
    'Vous confirmez les retraits et les autres changements avec votre empreinte ou votre visage sur ce téléphone.',
  touch_id_on_elsewhere:
    "L'empreinte ou le visage est activé, mais cet appareil ne peut pas s'en servir pour confirmer. Vous avez perdu votre téléphone, modifié ses empreintes ou ses visages, ou changé de téléphone ? Désactivez cette option ici, puis réactivez-la sur le téléphone que vous utilisez.",
  touch_id_not_available:
    "Cet appareil ne peut pas vérifier votre empreinte ou votre visage. S'il a un capteur, configurez-le d'abord dans ses réglages.",
  settings_profile_touch_id_enable: "Activer l'empreinte ou le visage",
  enable_2fa_to_use_touch_id_face_id:
    "Pour confirmer avec votre empreinte ou votre visage, activez d'abord l'application d'authentification.",
  enable_2fa: "Activer l'application d'authentification",
  use_google_authenticator_to_disable_touch_id:
    "Désactivez l'empreinte ou le visage avec un code de votre application d'authentification.",
  submit_support_request: 'Demander la désactivation au service client',
  settings_lost_touch_id_step_title_verify_account: "Confirmez que c'est vous",
  settings_lost_touch_id_step_title_removal_verification: 'Demande de désactivation',
  // Counterpart of the authenticator request, for turning off fingerprint or face confirmation. It
  // ends with a full stop and promises no list of conditions, so it can stand alone. The quotation
  // marks stay outside the bold text, which shows that they are not part of what has to be copied.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Pour désactiver l'empreinte ou le visage, prenez un selfie en tenant votre pièce d'identité et une feuille où vous
      avez écrit « <VText bold>{handWrittenContent}</VText> ».
    </VText>
  ),
  // The version without the identity document. The opening quotation mark ends its line here, and
  // JSX would strip an ordinary space in that position, so &nbsp; keeps the gap that French puts
  // after «. In the previous entry the mark and the tag share a line, and a normal space is
  // enough.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Pour désactiver l'empreinte ou le visage, prenez un selfie en tenant une feuille où vous avez écrit «&nbsp;
      <VText bold>{handWrittenContent}</VText> ».
    </VText>
  ),

  // Lost phones
  recovery_title: 'Téléphone perdu ?',
  recovery_text:
    "Nous vérifions que c'est bien vous, puis nous désactivons l'application d'authentification. Pendant les 24 heures qui suivent, vous ne pourrez ni retirer ni envoyer d'argent ou de cryptos. Vous ne pourrez vendre que si l'on vous paie sur un compte bancaire où un acheteur vous a déjà payé.",
  recovery_start: 'Commencer la vérification',
  recovery_verify_first: "Vérifiez d'abord votre identité. Nous serons ainsi certains que la demande vient de vous.",
  recovery_verify_now: 'Vérifier mon identité',
  recovery_we_check: 'Nous vérifions',
  recovery_send: 'Envoyer la demande',
  recovery_selfie_required: 'Ajoutez votre selfie.',
  // The sentence already contains "le", so date must be a calendar date without an article: '3
  // mai' gives 'Nous avons reçu cette demande le 3 mai', while a relative word such as 'hier'
  // would give 'le hier'. The end tells the reader to cancel a request they did not make, so
  // recovery_cancel should be within reach on the same screen.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Nous avons reçu cette demande le ${date}. Nous vérifions le selfie et vous enverrons le résultat par e-mail. Si elle ne vient pas de vous, annulez-la.`,
  recovery_cancel: 'Annuler cette demande',
  feedback_open: "Dites-nous comment ça s'est passé",
  feedback_title: "Comment ça s'est passé ?",
  feedback_easy: "C'était simple et rapide",
  feedback_slow: "C'était trop long",
  feedback_unclear: 'Je ne savais pas quoi faire',
  feedback_other: 'Autre chose',
  feedback_comment: 'Que devrions-nous améliorer ?',
  feedback_comment_optional: 'Que devrions-nous améliorer ? (facultatif)',
  feedback_send: 'Envoyer',
  feedback_thanks: 'Merci. Cela nous aidera à faire mieux.',
  feedback_not_sent: "L'envoi a échoué. Vérifiez votre connexion et réessayez.",

  // Codes that settings ask for
  setting_not_now: 'Pas maintenant',
  setting_needs_authenticator: "Il faut pour cela un code d'une application d'authentification. Activez-la d'abord.",

  // Where the account can be opened from
  turn_on_vpn_access_allowance: "Vous utilisez un VPN, mais votre compte n'autorise pas encore l'accès par VPN.",
  allow_access_from_any_ips: 'Autoriser tous les VPN',
  allow_access_from_these_ips: 'Autoriser seulement les VPN avec ces adresses IP',
  allowed_ips_example: 'Par exemple, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Vos réglages VPN sont enregistrés.',
  vpn_access_text: 'Un VPN cache où vous êtes, à nous aussi. Autorisez-le seulement si vous en utilisez un vous-même.',
  vpn_access_allow: 'Ouvrir mon compte par un VPN',
  recent_logins_text:
    "Votre compte a été ouvert depuis ces adresses IP. Vous n'en reconnaissez pas une ? Déconnectez l'appareil.",
  recent_logins_to_devices: 'Voir mes appareils',
  trusted_devices: 'Appareils de confiance',
  no_trusted_devices: 'Aucun appareil de confiance',
  trusted: 'De confiance',
  untrust: 'Ne plus faire confiance',
  current_device: 'Cet appareil',
  devices_logged_out: 'Tous les autres appareils sont déconnectés.',
  logout_others: 'Se déconnecter partout ailleurs',
  logout_others_confirmation: 'Déconnecter tous les appareils sauf celui-ci ?',
  login_history: 'Historique des connexions',
  logout_device_confirmation: "Déconnecter l'appareil ci-dessous ?",
  untrust_device_confirmation:
    "Ne plus faire confiance à l'appareil ci-dessous ? Vous devrez de nouveau y saisir des codes.",

  // Profile and codes
  updateSuccess: 'Votre profil est enregistré.',
  profile_name: 'Nom sur votre profil',
  profile_name_seen: 'Les autres utilisateurs le verront sur votre profil dès que vous enregistrerez.',
  profile_name_short: 'Saisissez au moins 2 caractères.',
  profile_volume: 'Montant de vos transactions',
  profile_volume_exact: 'Visible par tous',
  profile_volume_hidden: 'Visible seulement par vous',
  uploadDocuments: 'Envoyer vos documents',
  uploadOtherDocuments: "Envoyer d'autres documents",
  referral_code_text:
    "Un ami vous a invité ? Saisissez son code de parrainage ou son nom d'utilisateur. Si vous le saisissez après votre première transaction, il ne donne droit à aucune récompense.",
  change_referral_code_success_notice:
    'Votre parrainage est enregistré. Si vous avez déjà fait une transaction, il ne donne droit à aucune récompense.',
  anti_phishing_text:
    'Choisissez un code que seuls vous et nous connaissons. Il figure dans chacun de nos e-mails : vous reconnaissez ainsi les faux.',
  // Meant for an account that already has a code, as a missing value would be printed as
  // 'undefined'. The code is inserted unchanged, so 'Soleil42' gives 'Votre code actuel :
  // Soleil42'. Its letters must not be altered for display, because the user compares it with the
  // code in the emails.
  anti_phishing_current: ({ code }: Values<'code'>) => `Votre code actuel : ${code}`,
  anti_phishing_new: 'Nouveau code',
  anti_phishing_form: 'Utilisez de 4 à 20 lettres ou chiffres.',
  change_anti_phishing_code_success_notice:
    'Votre code anti-hameçonnage est enregistré. Vous le verrez dans chacun de nos e-mails.',

  // Notifications
  notification_settings_text: 'Choisissez ce que nous vous signalons pendant que vous faites autre chose.',
  notification_settings_trades: 'Une transaction avance',
  notification_settings_messages: "Quelqu'un m'écrit",

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Votre compte fermera le ${time}. Il vous reste de l'argent ou des cryptos ici ? Alors gardez votre compte jusqu'à ce que vous ayez tout retiré.`,
  cancel_close_account_request: 'Garder mon compte',
  close_account_text: "Après 30 jours, nous fermons votre compte définitivement. D'ici là, vous pouvez changer d'avis.",
  close_account_before: "D'abord, terminez vos transactions et retirez tout votre argent et toutes vos cryptos.",
  close_account_question: 'Fermer votre compte ?',
  close_account_consequence:
    "Avez-vous retiré tout votre argent et toutes vos cryptos ? Une fois la fermeture demandée, ce ne sera peut-être plus possible. Le compte ferme dans 30 jours, et d'ici là vous pouvez changer d'avis.",
  close_account_reason: "Qu'est-ce qui vous a décidé ? (facultatif)",
  deactivate_account_text:
    "Vous avez perdu votre téléphone, ou quelqu'un d'autre utilise votre compte ? Bloquez-le. Tous les autres appareils sont déconnectés, et personne ne peut acheter, vendre ni retirer tant que notre service client ne l'a pas débloqué.",
  deactivate_account_question: 'Bloquer votre compte ?',
  deactivate_account_consequence:
    "Seul notre service client pourra le débloquer. Si vous avez envoyé de l'argent pour une transaction encore ouverte, ouvrez-la ensuite et dites-nous que vous avez payé.",
  account_deactivated:
    'Votre compte est bloqué. Personne ne peut acheter, vendre ni retirer. Pour le débloquer, écrivez à notre service client.',
  deactivation_reason_for_leaving: 'Pourquoi voulez-vous bloquer votre compte ?',
  deactivation_reason_phone: "J'ai perdu mon téléphone",
  deactivation_reason_other: 'Autre chose',
  deactivation_reason_other_placeholder: "Dites-nous ce qui s'est passé",

  // API keys and connected apps
  need_to_verify_for_using_api: "Vérifiez votre identité pour utiliser l'API.",
  // Shown in place of the list when there are no keys. The {' '} and the &nbsp; keep the link
  // apart from the words on both sides: the first replaces a space lost at the line break, the
  // second ties "avant" to the end of the link.
  not_generated_api_key_yet: () => (
    <VText>
      Vous n'avez pas encore de clé API. Lisez les{' '}
      <ExternalLink href="/policy-api">Conditions d'utilisation de l'API</ExternalLink>&nbsp;avant d'en créer une.
    </VText>
  ),
  api_keys_intro:
    "Les programmes qui ont l'une de ces clés peuvent utiliser votre compte. Ne partagez une clé avec personne.",
  api_key_create: 'Créer une clé API',
  // Builds a readable name from an id, so '7' gives 'Clé 7'. The result is an ordinary string and
  // can itself be passed as name to api_key_rename_one or api_key_revoke_question.
  api_key_name: ({ id }: Values<'id'>) => `Clé ${id}`,
  // Needs both dates, already formatted, because the text adds no article or conversion. With '3
  // mai' and '9 mai' it gives 'Créée : 3 mai · Dernière utilisation : 9 mai'. A key with no
  // recorded use belongs to api_key_unused; here a missing date would be printed as 'null' or
  // 'undefined'.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) =>
    `Créée : ${created} · Dernière utilisation : ${used}`,
  // The case where there is no last use to show. It begins with the same 'Créée : ' and the same
  // separator as api_key_used, so rows of both kinds line up in a list; change the two together.
  api_key_unused: ({ created }: Values<'created'>) => `Créée : ${created} · Pas encore utilisée`,
  api_key_rename: 'Renommer',
  // Names the key as well as the action, which tells several rename controls apart where the bare
  // api_key_rename would read the same on every row. The colon lets the name follow without any
  // grammar depending on it.
  api_key_rename_one: ({ name }: Values<'name'>) => `Renommer : ${name}`,
  api_key_name_label: 'Nom',
  api_key_name_save: 'Enregistrer',
  api_key_revoke: 'Révoquer',
  // Quotes mark where the name begins and ends, which matters because a name may be several words:
  // 'Clé 7' gives 'Révoquer "Clé 7" ?'. Show it with api_key_revoke_warning, which carries the
  // part that the question leaves out: programs stop at once and the step is final.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Révoquer "${name}" ?`,
  api_key_revoke_warning:
    "Les programmes qui utilisent cette clé cesseront de fonctionner tout de suite. C'est définitif.",
  // Takes the id, not the key itself. The same id in api_key_name gives the matching label, so '7'
  // reads 'La clé 7 est prête' here and 'Clé 7' there. api_key_new_guide has to accompany it,
  // since it tells the user that the key is displayed this one time.
  api_key_new: ({ id }: Values<'id'>) => `La clé ${id} est prête`,
  api_key_new_guide:
    "Copiez-la maintenant et gardez-la en lieu sûr. Nous ne l'affichons que cette fois, et quiconque l'a peut utiliser votre compte.",
  api_key_secret: 'Clé API',
  api_key_saved: "J'ai enregistré cette clé",
  api_proceed_verify:
    "Avec une clé API, vos propres programmes peuvent utiliser votre compte. C'est pourquoi nous devons d'abord savoir qui vous êtes.",
  api_proceed_ready: 'Avec une clé API, vos propres programmes peuvent utiliser votre compte.',
  app_authorization_remove_app_successfully: "L'application n'a plus accès à votre compte.",
  app_authorization_access: 'Applications qui peuvent utiliser votre compte',
  app_authorization_none: "Aucune application n'a accès à votre compte. Les clés API ont leur propre page.",
  app_authorization_remove: "Retirer l'accès",
  // The name follows "à" directly, with no article, so pass the bare application name: 'Agenda'
  // gives "Retirer l'accès à Agenda ?". The warning below it says "l'application" instead of
  // repeating the name, which avoids having to know the gender of the name.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Retirer l'accès à ${app} ?`,
  app_authorization_remove_warning:
    "L'application ne pourra plus utiliser votre compte. Pour la reconnecter, partez de l'application.",
  // Heading of the consent screen. The name starts the sentence unchanged, so its own capital
  // letter is what the reader sees. It says who is asking but not what is granted:
  // app_authorize_text explains that access lasts until it is withdrawn in the settings, so the
  // two should be shown together before the choice to allow or refuse.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} veut utiliser votre compte`,
  app_authorize_text:
    "Si vous l'autorisez, l'application pourra utiliser votre compte jusqu'à ce que vous lui retiriez l'accès dans vos paramètres. N'autorisez que des applications de confiance.",
  app_authorize_site: "Site de l'application",
  app_authorize_user: 'Votre compte là-bas',
  app_authorize_back: 'Ensuite, nous vous amenons à',
  app_authorize_allow: 'Autoriser',
  app_authorize_refuse: 'Ne pas autoriser',
  app_authorize_incomplete: "Ce lien est incomplet. Retournez dans l'application et recommencez depuis là.",

  // Terms and policies
  cano_title_root_terms_of_service: "Conditions d'utilisation",
  cano_title_root_privacy_policy: 'Politique de confidentialité',
  cano_title_root_trading_policy: 'Règles des transactions P2P',
  cano_title_root_api_terms_of_service: "Conditions de l'API",
  cano_title_root_aml: 'Lutte contre le blanchiment',
  // The word is added here, so pass the bare number or label: '3' gives 'Version 3', while 'v3'
  // would give 'Version v3'.
  version: ({ version }: Values<'version'>) => `Version ${version}`,
  // Starts in lower case and has no full stop, so it reads as the continuation of a line and not
  // as a sentence of its own. The text supplies "le", so effectiveDate must be a date without an
  // article: '3 mai' gives 'en vigueur depuis le 3 mai'.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `en vigueur depuis le ${effectiveDate}`,
  // Parentheses let any country name fit unchanged: 'France' gives 'Acheter et vendre (France)'.
  // Written into the sentence, the name would need the right preposition, as in "en France", "au
  // Canada" or "aux États-Unis", which cannot be derived from the name alone.
  site_country_policy_title: ({ country }: Values<'country'>) => `Acheter et vendre (${country})`,
  site_country_policy_agree: 'Accepter',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Nous vous amenons à la page des avis. Si rien ne se passe,{' '}
      <Translator type="link" props={linkProps}>
        ouvrez-la maintenant
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Votre ordre de vente est confirmé.',
};
