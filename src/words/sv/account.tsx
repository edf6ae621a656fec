/*
 * Holds the Swedish words for logging in, signing up, confirming actions, settings, API keys and
 * connected apps. Plain strings serve where nothing is filled in or marked; texts with values are
 * functions that return a template string, and texts with bold words, links or lists are functions
 * that return elements. The functions keep no state and format nothing: they put what the caller
 * passes into the sentence, so amounts, dates and names must arrive ready to show. The English
 * table is imported as a type alone, so its words are not loaded along with these.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The type of this object is built from the English account table, so keys and parameters have to
 * be kept in step with it. The shapeOf helpers in the tests call function entries with strings
 * such as '{amount}' for every parameter. An entry should therefore just insert its values:
 * calling a number or date method on one would throw there.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Logga in eller skapa konto',
  login_intro: 'Vi mejlar dig en länk. Inget lösenord behövs.',
  login_send_link: 'Mejla mig en inloggningslänk',
  // The value goes in unchanged: '{company}' gives 'Fortsätt med {company}', which shapes.test.tsx
  // reduces to 'text, {company}'. Rewording the sentence keeps that shape, while dropping the
  // value changes it.
  login_with_company: ({ company }: Values<'company'>) => `Fortsätt med ${company}`,
  login_google_needs_browser: 'Öppna sidan i din webbläsare för att fortsätta med Google.',
  login_promise: 'Köp och sälj krypto med andra',
  login_promise_locked: 'Kryptovalutan låses först',
  login_promise_locked_text: 'Medan en affär pågår kommer säljaren inte åt kryptovalutan.',
  login_promise_fees: 'Inga dolda avgifter',
  login_promise_fees_text: 'Du ser alla våra avgifter innan du bekräftar.',
  login_promise_support: 'Vi finns här och hjälper dig',
  login_promise_support_text: 'Om en affär går fel granskar kundtjänst bevisen från båda sidor och avgör.',
  login_check_email: 'Kolla din e-post',
  login_link_sent: 'Vi har skickat en inloggningslänk till dig. Öppna mejlet och tryck på länken.',
  login_link_late: 'Det kan ta en minut. Har det fortfarande inte kommit? Titta i skräpposten.',
  login_link_private: 'Dela inte länken: den öppnar ditt konto. Vi ber dig aldrig om den.',
  login_send_again: 'Skicka mejlet igen',
  login_link_sent_again:
    'Vi har skickat ett nytt mejl. Använd länken i det senaste: äldre länkar fungerar inte längre.',
  // Belongs with login_stay, which offers to go on with the account named here. Both need the same
  // name, or the statement and the offer would speak of two accounts.
  login_already: ({ name }: Values<'name'>) => `Du är inloggad som ${name}`,
  // Takes the account that is already logged in. login_as_yes is the wording for an account that a
  // link is about to open.
  login_stay: ({ name }: Values<'name'>) => `Fortsätt som ${name}`,
  logout_question: 'Vill du logga ut?',
  logout_question_text: 'Du öppnade en länk som loggar ut dig.',
  logout_yes: 'Logga ut',
  logout_no: 'Förbli inloggad',
  // Here name is the account that the opened link would log in to. login_as_text adds that the
  // link was not requested from this place, so the name is what lets readers tell whether the
  // account is their own.
  login_as: ({ name }: Values<'name'>) => `Vill du logga in som ${name}?`,
  login_as_text: 'Länken har inte beställts härifrån. Fortsätt bara om det här är ditt eget konto.',
  // Here name is the account that is logged in now and will be logged out, not the one in
  // login_as. With 'old_1' logged in and a link for 'new_2', this says 'Du är inloggad som old_1'
  // while the question asks about 'new_2'.
  login_as_instead: ({ name }: Values<'name'>) => `Du är inloggad som ${name}. Vi loggar ut dig först.`,
  // Answers the question in login_as, so it takes the same name as that one. The name given to
  // login_as_instead would offer the very account that is to be logged out.
  login_as_yes: ({ name }: Values<'name'>) => `Logga in som ${name}`,
  login_as_no: 'Det är inte jag',
  login_other_email: 'Använd en annan e-postadress',
  login_username_title: 'Välj ditt användarnamn',
  login_username_intro: 'Det här namnet ser andra användare.',
  login_invitation_unknown:
    'Inbjudningslänken fungerar inte. Du kan skapa ett konto ändå, eller be din vän om en ny länk.',
  login_invited_already:
    'Du har redan ett konto. Om en vän har bjudit in dig och du inte har gjort någon affär än, ange din väns inbjudningskod i inställningarna.',
  // The wording for a known inviter when no amount is promised. The value opens the sentence, so
  // an empty one would leave ' bjuder in dig till Vantorix.' with a space in front and nobody
  // inviting.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} bjuder in dig till Vantorix.`,
  // The union names two parameters that are both needed, not a choice between them. 'linh_92' and
  // '50 kr' give 'linh_92 bjuder in dig till Vantorix. Du kan få 50 kr för att handla här', and so
  // on. No currency or digit grouping is added here, so amount must already carry them.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} bjuder in dig till Vantorix. Du kan få ${amount} för att handla här: vi visar hur när ditt konto är klart.`,
  login_invited_room:
    'Om rummet där din vän utvinner KOVRA fortfarande har en ledig plats kan du gå med. Det kostar inget att utvinna.',
  // Makes the promise of login_invited_for without saying who invited the reader, for when just
  // the amount is to be told. Both say that the way to get it is shown once the account is ready,
  // so a change to that promise belongs in both.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Du är inbjuden: du kan få ${amount}. Vi visar hur när ditt konto är klart.`,
  login_create_account: 'Skapa konto',
  login_referral_title: 'Vem bjöd in dig?',
  login_referral_intro:
    'Det ser ut som att en inbjudningslänk ledde dig hit. Kontrollera vem som skickade den, eller fortsätt utan namn.',
  login_referral_nobody: 'Ingen bjöd in mig',
  account_username_is_required: 'Ange ett användarnamn.',
  account_invalid_username: 'Använd 3 till 20 små bokstäver, siffror eller understreck, och börja med en bokstav.',
  account_policy_is_required: 'Godkänn villkoren för att skapa ditt konto.',
  account_referral_is_required: 'Ange en inbjudningskod eller ett användarnamn.',
  account_ready: 'Ditt konto är klart',
  account_ready_phone: 'Verifiera ditt telefonnummer, så kan du sätta in och ta ut pengar. Det tar en minut.',
  account_ready_phone_coins: 'Du behöver ett verifierat telefonnummer för att ta ut krypto. Det tar en minut.',
  account_phone_later: 'Senare',
  account_email: 'E-post',
  // The address is passed as a node because it sits inside a bold element, which a template string
  // could not hold. shapes.test.tsx reads this entry as 'bold {email}, element, {email}', so
  // taking the value out of the bold text changes its shape.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Vi har skickat en inloggningslänk till <VText bold>{email}</VText>. Öppna mejlet på den här enheten och tryck på
      länken.
    </VText>
  ),
  account_username_required: 'Välj ett användarnamn för att skapa ditt konto.',
  account_username_required_placeholder: 'Till exempel linh_92',
  account_referrer_required_placeholder: 'Din väns användarnamn',
  referrer: 'Inbjuden av',
  referral_code: 'Inbjudningskod',
  referral_code_or_username: 'Inbjudningskod eller användarnamn',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorix{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        användarvillkor
      </ExternalLink>
      &nbsp;och{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        integritetspolicy
      </ExternalLink>
      .
    </VText>
  ),
  // A full sentence of consent, with the same two links as vantorix_term, so a changed address has
  // to be changed in both. JSX drops the line breaks around the links: {' '} and &nbsp; are what
  // keep the words apart, and the full stop touches the link. In shapes.test.tsx the two links
  // give 'link to our site' three times, once from the set of pieces and twice from the counted
  // ones.
  vantorix_term_agreement: () => (
    <VText>
      Jag har läst och godkänner Vantorix{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        användarvillkor
      </ExternalLink>
      &nbsp;och{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        integritetspolicy
      </ExternalLink>
      .
    </VText>
  ),
  // The space before the link survives because it stands on the same line as the text. This one
  // uses Link, while register_complete_description opens the same address with ExternalLink. The
  // tests look at href and not at the component, so swapping the two would not show there.
  registration_complete_desc: () => (
    <VText>
      Ditt konto är klart. För att handla med andra, <Link href="/kyc">verifiera din identitet</Link>.
    </VText>
  ),
  // Says nothing about the account being ready, unlike registration_complete_desc, so it suits a
  // place where that has been said already. The link covers just the words for verifying an
  // identity, and the full stop stays outside it.
  register_complete_description: () => (
    <VText>
      För att handla med andra, ta några minuter och <ExternalLink href="/kyc">verifiera din identitet</ExternalLink>.
    </VText>
  ),
  // The bold words stand for the choice that the browser offers, so they are meant to be
  // recognised there and not read as part of the sentence. Bold text without a value counts as a
  // piece too: the shape in shapes.test.tsx is 'bold, element'.
  click_to_launch_desktop_app: () => (
    <VText>
      När webbläsaren frågar, välj <VText bold>Öppna Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Vantorix Desktop startar',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Kod från autentiseringsappen',
  authenticator_code_placeholder: 'Ange den 6-siffriga koden från din autentiseringsapp.',
  authenticator_code_invalid: 'Ange alla 6 siffror.',
  action_denied: 'Vi har avbrutit det. Om någon annan är inne på ditt konto, lås det nu.',
  trust_this_device: 'Lita på den här enheten',
  trust_this_device_text:
    'Då skickas pengar härifrån utan kod tills du loggar ut. De första 24 timmarna kan du inte ta ut eller betala. Under tiden kan du bara sälja om du får betalt till ett bankkonto där köpare har betalat dig förut, och det kräver fortfarande en kod.',
  use_touch_id_enabled_device_to_confirm_action:
    'Bekräfta det här på telefonen där du använder ditt fingeravtryck eller ansikte.',
  confirm_on_touch_id_phone:
    'Du kan inte bekräfta det här på den här enheten. Börja om på telefonen där du använder ditt fingeravtryck eller ansikte.',
  confirm_it_is_you: 'Bekräfta att det är du',
  confirm_code_mailed: 'Vi har mejlat dig en 6-siffrig kod.',
  confirm_mailed_code: 'Koden i vårt mejl',
  confirm_by_touch_id: 'Bekräfta med ditt fingeravtryck eller ansikte.',
  confirm_coin_withdrawal: 'Bekräfta ditt uttag',
  confirm_coin_gift: 'Bekräfta din gåva',
  confirm_fiat_withdrawal: 'Bekräfta ditt uttag',
  confirm_payout_account: 'Bekräfta ditt nya utbetalningskonto',
  confirm_api_key: 'Bekräfta din nya API-nyckel',
  confirm_authorized_app: 'Bekräfta appens åtkomst',
  confirm_peer_certificate: 'Bekräfta att du litar på den här användaren',
  confirm_offer: 'Bekräfta din annons',
  action_confirmation_not_found: 'Vi hittade inte begäran. Den kan ha gått ut.',
  confirm_take_back: 'Skicka inte',
  action_confirmation_over:
    'Begäran finns inte öppen på det här kontot. Började du på ett annat? Logga in där. Om inte har inget skickats eller ändrats, och du kan börja om.',
  action_verification_cancelled_successfully:
    'Vi har avbrutit begäran. Om någon annan är inne på ditt konto, lås det nu.',
  action_verification_not_cancelled: 'Det gick inte att avbryta begäran. Öppna länken i vårt mejl igen.',
  action_verification_not_found_or_expired:
    'Begäran är inte längre öppen. Om den inte kom från dig har någon annan varit inne på ditt konto. Lås det nu.',

  // Settings
  settings_page_info: 'Hantera konto, säkerhet och aviseringar.',
  setting_on: 'På',
  setting_off: 'Av',
  settings_section_account: 'Konto',
  settings_section_security: 'Säkerhet',
  settings_section_other: 'Mer',
  settings_section_authenticator_auth: 'Autentiseringsapp',
  settings_section_touch_id: 'Fingeravtryck eller ansikte',
  settings_section_notifications: 'Aviseringar',
  settings_section_profile: 'Profil',
  settings_section_other_blacklist: 'Blockerade användare',
  settings_section_other_recent_used_ips: 'Senaste inloggningar',
  anti_phishing_code: 'Kod mot nätfiske',
  saved_addresses: 'Sparade adresser',
  vpn_access: 'VPN-åtkomst',
  device_management: 'Enheter',
  api_access: 'API-åtkomst',
  deactivate_my_account: 'Lås mitt konto',
  close_my_account: 'Avsluta mitt konto',

  // Authenticator app
  authenticator_off_text:
    'Koder från en app i din telefon skyddar dina pengar, även om någon kommer in i din e-post. Det tar två minuter.',
  authenticator_on_text:
    'Innan dina pengar eller din krypto går till någon annan ber vi om en kod från din autentiseringsapp. På betrodda enheter väljer du själv.',
  authenticator_is_on: 'Autentiseringsappen är på.',
  authenticator_is_off: 'Autentiseringsappen är av.',
  authenticator_turn_off: 'Stäng av',
  authenticator_leave_on: 'Låt den vara på',
  authenticator_mailed_guide: 'Vi har också mejlat dig en 6-siffrig kod. Den visar oss att det verkligen är du.',
  money_stops_then:
    'I 24 timmar efter det här steget kan du inte ta ut eller skicka pengar eller krypto. Under tiden kan du bara sälja om du får betalt till ett bankkonto där köpare har betalat dig förut.',
  authenticator_turn_off_guide:
    'Efter det här skyddas ditt konto bara av din e-post. Ange en kod från din autentiseringsapp för att stänga av den.',
  authenticator_turn_off_guide_touch_id:
    'Efter det här kan du bekräfta uttag och andra ändringar bara på telefonen som känner ditt fingeravtryck eller ansikte. Ange en kod från din autentiseringsapp för att stänga av den.',
  scan_authenticator_qr_code_title: 'Lägg till Vantorix i appen',
  authenticator_key_guide:
    'Finns appen på den här telefonen, eller kan du inte skanna? Kopiera nyckeln till appen. Vi visar den bara nu, så dela den inte med någon.',
  authenticator_key: 'Nyckel',
  authenticator_code_wrong: 'Koden är fel. Ange den senaste från din autentiseringsapp.',
  download_authenticator_application_title: 'Hämta en autentiseringsapp',
  // The first of three steps: get an app, scan the code, enter the digits. Its last sentence sends
  // readers who have an app to the next step, so it holds only while the scanning step follows.
  // JSX joins the two lines of text with one space, so the wrap between 'din' and 'e-post' does
  // not show.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>En autentiseringsapp</VText> visar en ny kod var 30:e sekund, så ingen kan ta dina pengar med bara din
      e-post. Har du redan en? Gå till nästa steg.
    </VText>
  ),
  // The second step, which takes for granted that an app is installed. A reader who cannot scan,
  // or who has the app on the same phone, is served by authenticator_key_guide, which tells them
  // to copy the key instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Skanna QR-koden</VText> med din autentiseringsapp för att lägga till Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Ange koden',
  // The last step, where the reader types what the app shows after the scan. The number 6 also
  // stands in authenticator_code_placeholder and authenticator_code_invalid, so another code
  // length means changing all of them together.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Ange de 6 siffrorna</VText> som din autentiseringsapp visar för Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Slå på',
  turn_on_authenticator_warning: 'Bara din e-post skyddar ditt konto. Slå på autentiseringsappen också.',
  turn_on_now: 'Slå på nu',
  enable_authenticator_now: 'Slå på autentiseringsappen',
  settings_profile_authenticator_action_verification_submitted:
    'Någon har bett oss stänga av din autentiseringsapp, och vi kontrollerar att det var du. Om det inte var du, avbryt begäran nu.',
  require_otp_on_trusted_device: 'Be om en kod även på betrodda enheter',
  require_otp_on_trusted_device_reason: 'Säkrare när andra kan använda din dator eller telefon.',
  require_otp_on_trusted_device_on:
    'När det här är på krävs en kod för att ta ut, sälja och betala även på en betrodd enhet.',
  require_otp_on_trusted_device_off:
    'När det här är av krävs ingen kod för att ta ut, sälja och betala på en betrodd enhet.',
  change_setting_delayed:
    'En tidigare ändring av dina säkerhetsinställningar pågår fortfarande. Försök igen när den är klar.',
  change_setting: 'Bekräfta ändringen',
  change_setting_success_notice: 'Din ändring har sparats.',
  // Asks for a selfie with both an identity document and a handwritten paper. The reader has to
  // copy the value by hand, which is why it is set in bold. The text ends with a colon because the
  // conditions are an entry of their own,
  // settings_lost_authenticator_disable_authenticator_message_content, and have to be shown right
  // after it.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      För att stänga av autentiseringsappen tar du en selfie där du håller upp din id-handling och ett papper där du har
      skrivit <VText bold>{handWrittenContent}</VText>. Fotot måste uppfylla de här villkoren:
    </VText>
  ),
  // The version for when no identity document has to be held up: it asks for the paper alone and
  // leads to the same list of conditions. The {' '} is needed because JSX drops the line break
  // before the bold element. Without it 'skrivit' would run straight into the value.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      För att stänga av autentiseringsappen tar du en selfie där du håller upp ett papper där du har skrivit{' '}
      <VText bold>{handWrittenContent}</VText>. Fotot måste uppfylla de här villkoren:
    </VText>
  ),
  // Completes either of the two titles before it. No condition mentions the identity document, so
  // one list serves both; a condition about the document would be wrong after the second title.
  // shapes.test.tsx counts the Li elements directly inside Ul, here 'list of 4', so wrapping them
  // in another element would hide them from the count, and a fifth condition would need one in
  // English too.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Det är inte redigerat.</Li>
        <Li>Det är skarpt, inte suddigt.</Li>
        <Li>Armen som håller papperet syns tydligt.</Li>
        <Li>Orden på papperet är skrivna för hand.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Bekräfta uttag och andra ändringar med ditt fingeravtryck eller ansikte i stället för en kod.',
  touch_id_changed:
    'Fingeravtrycken eller ansiktena på telefonen har ändrats, så den bekräftar inte längre åt dig. Stäng av fingeravtryck eller ansikte i inställningarna, och slå sedan på det igen.',
  touch_id_is_on: 'Bekräftelse med fingeravtryck eller ansikte är på.',
  touch_id_is_off: 'Bekräftelse med fingeravtryck eller ansikte är av.',
  touch_id_turn_off: 'Stäng av fingeravtryck eller ansikte',
  touch_id_turn_off_prompt: 'Stäng av fingeravtryck eller ansikte för Vantorix',
  touch_id_on_here: 'Du bekräftar uttag och andra ändringar med ditt fingeravtryck eller ansikte på den här telefonen.',
  touch_id_on_elsewhere:
    'Fingeravtryck eller ansikte är på, men den här enheten kan inte bekräfta med det. Har du tappat bort telefonen, ändrat dess fingeravtryck eller ansikten, eller skaffat en ny? Stäng av det här, och slå sedan på det igen på telefonen du använder.',
  touch_id_not_available:
    'Enheten kan inte läsa ditt fingeravtryck eller ansikte. Om den har en sensor, ställ först in den i enhetens inställningar.',
  settings_profile_touch_id_enable: 'Slå på fingeravtryck eller ansikte',
  enable_2fa_to_use_touch_id_face_id:
    'Slå först på autentiseringsappen för att kunna bekräfta med ditt fingeravtryck eller ansikte.',
  enable_2fa: 'Slå på autentiseringsappen',
  use_google_authenticator_to_disable_touch_id:
    'Stäng av fingeravtryck eller ansikte med en kod från din autentiseringsapp.',
  submit_support_request: 'Be kundtjänst stänga av det',
  settings_lost_touch_id_step_title_verify_account: 'Bekräfta att det är du',
  settings_lost_touch_id_step_title_removal_verification: 'Be om att stänga av det',
  // The counterpart of the authenticator title for fingerprint or face, with the identity document
  // asked for as well. It ends with a full stop, not a colon, so it stands by itself without a
  // list after it. The quote marks are plain text outside the bold element and touch it, which
  // shows where the words to copy begin and end.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      För att stänga av fingeravtryck eller ansikte tar du en selfie där du håller upp din id-handling och ett papper
      där du har skrivit "<VText bold>{handWrittenContent}</VText>".
    </VText>
  ),
  // Asks for the paper but not the identity document. The opening quote mark ends its line on
  // purpose of layout alone: JSX drops the line break and indent after it, so it still touches the
  // value. A {' '} there, as in the authenticator version, would put a gap inside the quotes.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      För att stänga av fingeravtryck eller ansikte tar du en selfie där du håller upp ett papper där du har skrivit "
      <VText bold>{handWrittenContent}</VText>".
    </VText>
  ),

  // Lost phones
  recovery_title: 'Har du tappat bort telefonen?',
  recovery_text:
    'Vi kontrollerar att det är du och stänger sedan av autentiseringsappen. I 24 timmar efter det kan du inte ta ut eller skicka pengar eller krypto. Under tiden kan du bara sälja om du får betalt till ett bankkonto där köpare har betalat dig förut.',
  recovery_start: 'Starta kontrollen',
  recovery_verify_first: 'Verifiera din identitet först. Då kan vi vara säkra på att det är du som frågar.',
  recovery_verify_now: 'Verifiera min identitet',
  recovery_we_check: 'Vi kontrollerar',
  recovery_send: 'Skicka begäran',
  recovery_selfie_required: 'Lägg till din selfie.',
  // The date follows the noun with no preposition, so it must read as Swedish on its own: 'i går'
  // gives 'Vi fick begäran i går.' A raw date object would be printed in its long English form.
  // The closing advice to cancel relies on recovery_cancel being within reach.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Vi fick begäran ${date}. Vi granskar selfien och mejlar dig resultatet. Om det inte var du, avbryt begäran.`,
  recovery_cancel: 'Avbryt begäran',
  feedback_open: 'Berätta hur det gick',
  feedback_title: 'Hur gick det?',
  feedback_easy: 'Det gick snabbt och enkelt',
  feedback_slow: 'Det tog för lång tid',
  feedback_unclear: 'Jag visste inte vad jag skulle göra',
  feedback_other: 'Något annat',
  feedback_comment: 'Vad borde vi göra bättre?',
  feedback_comment_optional: 'Vad borde vi göra bättre? (valfritt)',
  feedback_send: 'Skicka',
  feedback_thanks: 'Tack. Vi använder det för att bli bättre.',
  feedback_not_sent: 'Det gick inte att skicka. Kontrollera anslutningen och försök igen.',

  // Codes that settings ask for
  setting_not_now: 'Inte nu',
  setting_needs_authenticator: 'Det här kräver en kod från en autentiseringsapp. Slå på den först.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'Du använder en VPN, men ditt konto tillåter inte VPN-åtkomst än.',
  allow_access_from_any_ips: 'Tillåt alla VPN',
  allow_access_from_these_ips: 'Tillåt bara VPN med de här IP-adresserna',
  allowed_ips_example: 'Till exempel 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Dina VPN-inställningar har sparats.',
  vpn_access_text: 'En VPN döljer var du är, även för oss. Tillåt det bara om du själv använder en.',
  vpn_access_allow: 'Öppna mitt konto via en VPN',
  recent_logins_text:
    'Ditt konto har öppnats från de här IP-adresserna. Känner du inte igen någon? Logga ut den enheten.',
  recent_logins_to_devices: 'Se mina enheter',
  trusted_devices: 'Betrodda enheter',
  no_trusted_devices: 'Inga betrodda enheter',
  trusted: 'Betrodd',
  untrust: 'Sluta lita på',
  current_device: 'Den här enheten',
  devices_logged_out: 'Alla andra enheter är utloggade.',
  logout_others: 'Logga ut överallt annars',
  logout_others_confirmation: 'Vill du logga ut alla enheter utom den här?',
  login_history: 'Inloggningshistorik',
  logout_device_confirmation: 'Vill du logga ut på enheten nedan?',
  untrust_device_confirmation: 'Vill du sluta lita på enheten nedan? Då måste du ange koder på den igen.',

  // Profile and codes
  updateSuccess: 'Din profil har sparats.',
  profile_name: 'Namn på din profil',
  profile_name_seen: 'Andra användare ser det på din profil när du har sparat det.',
  profile_name_short: 'Ange 2 tecken eller fler.',
  profile_volume: 'Hur mycket du har handlat',
  profile_volume_exact: 'Alla kan se det',
  profile_volume_hidden: 'Bara du kan se det',
  uploadDocuments: 'Ladda upp dina dokument',
  uploadOtherDocuments: 'Ladda upp andra dokument',
  referral_code_text:
    'Har en vän bjudit in dig? Ange din väns inbjudningskod eller användarnamn. Om du gör det efter din första affär ger det ingen belöning.',
  change_referral_code_success_notice:
    'Vi har sparat vem som bjöd in dig. Om du redan har gjort en affär ger det ingen belöning.',
  anti_phishing_text:
    'Välj en kod som bara du och vi känner till. Den står i alla mejl från oss, så att du kan skilja dem från falska.',
  // Shows the code in full, since readers compare it with the one in their mails. The value comes
  // last after a colon, so it needs no grammar around it. The limit of 4 to 20 letters or digits
  // is stated in anti_phishing_form and is not checked here.
  anti_phishing_current: ({ code }: Values<'code'>) => `Din kod nu: ${code}`,
  anti_phishing_new: 'Ny kod',
  anti_phishing_form: 'Använd 4 till 20 bokstäver eller siffror.',
  change_anti_phishing_code_success_notice: 'Din kod mot nätfiske har sparats. Du ser den i alla mejl från oss.',

  // Notifications
  notification_settings_text: 'Välj vad vi ska säga till om medan du gör något annat.',
  notification_settings_trades: 'Något händer i en affär',
  notification_settings_messages: 'En användare skriver till mig',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Ditt konto avslutas ${time}. Har du fortfarande pengar eller krypto här? Behåll då kontot tills du har tagit ut allt.`,
  cancel_close_account_request: 'Behåll mitt konto',
  close_account_text: 'Efter 30 dagar avslutar vi ditt konto för gott. Tills dess kan du ändra dig.',
  close_account_before: 'Avsluta först dina affärer, och ta ut alla dina pengar och all din krypto.',
  close_account_question: 'Vill du avsluta ditt konto?',
  close_account_consequence:
    'Har du tagit ut alla dina pengar och all din krypto? När du har bett oss avsluta kontot är det inte säkert att du kan göra det. Kontot avslutas om 30 dagar, och tills dess kan du ändra dig.',
  close_account_reason: 'Vad fick dig att bestämma dig? (valfritt)',
  deactivate_account_text:
    'Har du tappat bort telefonen, eller är någon annan inne på ditt konto? Lås det. Alla andra enheter loggas ut, och ingen kan handla eller ta ut förrän kundtjänst låser upp det.',
  deactivate_account_question: 'Vill du låsa ditt konto?',
  deactivate_account_consequence:
    'Bara kundtjänst kan låsa upp det. Om du har skickat pengar för en affär som fortfarande pågår, öppna den affären efteråt och säg till att du har betalat.',
  account_deactivated: 'Ditt konto är låst. Ingen kan handla eller ta ut. Skriv till kundtjänst för att låsa upp det.',
  deactivation_reason_for_leaving: 'Varför vill du låsa ditt konto?',
  deactivation_reason_phone: 'Jag har tappat bort telefonen',
  deactivation_reason_other: 'Något annat',
  deactivation_reason_other_placeholder: 'Berätta vad som hände',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Verifiera din identitet för att använda API:et.',
  // The line break after the link is dropped by JSX, so &nbsp; is what separates it from 'innan'.
  // It also keeps the last word of the link and 'innan' on the same line of the screen. The reader
  // is pointed to the terms before creating a first key.
  not_generated_api_key_yet: () => (
    <VText>
      Du har ingen API-nyckel än. Läs våra <ExternalLink href="/policy-api">API-användarvillkor</ExternalLink>
      &nbsp;innan du skapar en.
    </VText>
  ),
  api_keys_intro: 'Program som har en av de här nycklarna kan använda ditt konto. Dela inte en nyckel med någon.',
  api_key_create: 'Skapa API-nyckel',
  // Names a key by its id: 7 gives 'Nyckel 7'. api_key_new starts with the same words, so a change
  // here belongs there too, or one key would go by two names.
  api_key_name: ({ id }: Values<'id'>) => `Nyckel ${id}`,
  // For a key that has been used. Both moments are put in as given, so they must be formatted for
  // a Swedish reader beforehand. A key without a last use takes api_key_unused, which avoids an
  // empty space after 'Senast använd:'.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Skapad: ${created} · Senast använd: ${used}`,
  // Opens just like api_key_used, up to the dot in the middle, so used and unused keys read alike
  // in a list. There is no parameter for the last use, because there is none to tell.
  api_key_unused: ({ created }: Values<'created'>) => `Skapad: ${created} · Inte använd än`,
  api_key_rename: 'Byt namn',
  // Says which key is renamed, where api_key_rename gives the bare action. The colon lets any name
  // follow without being inflected: 'Nyckel 7' gives 'Byt namn: Nyckel 7'.
  api_key_rename_one: ({ name }: Values<'name'>) => `Byt namn: ${name}`,
  api_key_name_label: 'Namn',
  api_key_name_save: 'Spara',
  api_key_revoke: 'Återkalla',
  // The quotes mark where the name ends, since a name can hold spaces: 'Nyckel 7' gives 'Vill du
  // återkalla "Nyckel 7"?'. They need no escaping inside the backticks. api_key_revoke_warning
  // carries the consequence, that programs with the key stop at once and that it cannot be undone.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Vill du återkalla "${name}"?`,
  api_key_revoke_warning: 'Program som använder nyckeln slutar genast att fungera. Det går inte att ångra.',
  // Announces the key by its id and not by a name. It goes with api_key_new_guide, which says that
  // the key is shown this once, so the two have to appear while the key itself is still on the
  // screen.
  api_key_new: ({ id }: Values<'id'>) => `Nyckel ${id} är klar`,
  api_key_new_guide:
    'Kopiera den nu och förvara den på ett säkert ställe. Vi visar den bara den här gången, och alla som har den kan använda ditt konto.',
  api_key_secret: 'API-nyckel',
  api_key_saved: 'Jag har sparat nyckeln',
  api_proceed_verify:
    'Med en API-nyckel kan dina egna program använda ditt konto. Därför behöver vi först veta vem du är.',
  api_proceed_ready: 'Med en API-nyckel kan dina egna program använda ditt konto.',
  app_authorization_remove_app_successfully: 'Appen har inte längre åtkomst till ditt konto.',
  app_authorization_access: 'Appar som kan använda ditt konto',
  app_authorization_none: 'Ingen app har åtkomst till ditt konto. API-nycklar har en egen sida.',
  app_authorization_remove: 'Ta bort',
  // Placing the name after 'för' spares it a Swedish genitive ending, so any app name fits
  // unchanged. The warning that follows says that connecting again starts from the app, which is
  // why the question is asked before access is taken away.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Vill du ta bort åtkomsten för ${app}?`,
  app_authorization_remove_warning:
    'Appen kommer inte längre att kunna använda ditt konto. Börja från appen om du vill ansluta den igen.',
  // The name opens the sentence and is not capitalised here, so it appears just as it is passed.
  // app_authorize_text tells the reader that access lasts until the app is removed in the
  // settings, where app_authorization_remove_question should name the app in the same way.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} vill använda ditt konto`,
  app_authorize_text:
    'Om du tillåter det kan appen använda ditt konto tills du tar bort den i inställningarna. Tillåt bara appar du litar på.',
  app_authorize_site: 'Appens webbplats',
  app_authorize_user: 'Ditt konto där',
  app_authorize_back: 'Sedan skickas du till',
  app_authorize_allow: 'Tillåt',
  app_authorize_refuse: 'Tillåt inte',
  app_authorize_incomplete: 'Länken är inte fullständig. Gå tillbaka till appen och börja om därifrån.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Användarvillkor',
  cano_title_root_privacy_policy: 'Integritetspolicy',
  cano_title_root_trading_policy: 'Regler för P2P-handel',
  cano_title_root_api_terms_of_service: 'API-användarvillkor',
  cano_title_root_aml: 'Åtgärder mot penningtvätt',
  // Takes the version as it is and adds just the word: '2.1' gives 'Version 2.1'. The word is
  // spelled alike in Swedish and English, so this entry looks untranslated but is not.
  version: ({ version }: Values<'version'>) => `Version ${version}`,
  // Starts with a small letter, so it reads on from other words, such as those of version, and
  // does not open a line by itself. 'Sedan' means since, so it suits a date on which the terms are
  // already in force.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `gäller sedan ${effectiveDate}`,
  // The country follows 'i' directly, so it has to be passed by its Swedish name: 'Tyskland' gives
  // 'Handla i Tyskland'. Nothing here translates a country code.
  site_country_policy_title: ({ country }: Values<'country'>) => `Handla i ${country}`,
  site_country_policy_agree: 'Godkänn',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Du skickas till omdömessidan. Om inget händer,{' '}
      <Translator type="link" props={linkProps}>
        öppna den nu
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Din säljorder har bekräftats.',
};
