/*
 * Holds the Japanese wording for logging in, signing up, confirming actions, security settings,
 * devices, API keys and closing an account, typed against the English table, which is imported as
 * a type and so adds nothing at run time. Fixed text is a plain string, and wording that depends
 * on a value is a function. Functions taking Values return template strings, while those taking
 * Nodes return markup, so a caller has to know which kind it gets before using the result where
 * plain text is needed. No state is shared and no call order matters, because each function builds
 * its result from its arguments.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The type argument comes from the English table, so a key or a placeholder name is part of a
 * shared contract: changing one here means changing it there and at its callers, while the
 * Japanese text can change freely.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'ログイン・アカウント作成',
  login_intro: 'リンクをメールでお送りします。パスワードは不要です。',
  login_send_link: 'ログインリンクをメールで受け取る',
  // The particle で joins the name without a space, as Japanese needs: 'Google' gives 'Googleで続ける'.
  // A trailing space in the argument would show.
  login_with_company: ({ company }: Values<'company'>) => `${company}で続ける`,
  login_google_needs_browser: 'Googleで続けるには、このページをブラウザーで開いてください。',
  login_promise: 'ほかの人とコインを売買',
  login_promise_locked: 'コインを先にロック',
  login_promise_locked_text: '取引の間、売り手はコインに触れられません。',
  login_promise_fees: '隠れた手数料なし',
  login_promise_fees_text: '手数料は、確定する前にすべて表示されます。',
  login_promise_support: 'いつでもサポート',
  login_promise_support_text: '取引で問題が起きたときは、サポートチームが双方の証拠を見て判断します。',
  login_check_email: 'メールをご確認ください',
  login_link_sent: 'ログインリンクをお送りしました。メールを開いて、リンクを押してください。',
  login_link_late: '届くまで1分ほどかかることがあります。届かないときは、迷惑メールフォルダーをご確認ください。',
  login_link_private:
    'リンクを誰にも教えないでください。アカウントを開けるリンクです。Vantorixがお尋ねすることは決してありません。',
  login_send_again: 'メールをもう一度送る',
  login_link_sent_again:
    'もう一度メールをお送りしました。最新のメールのリンクを使ってください。以前のリンクは使えなくなりました。',
  // The name comes first because として follows what it marks: 'taro_1' gives 'taro_1としてログイン中です'. An
  // empty name would leave a sentence that starts with a particle.
  login_already: ({ name }: Values<'name'>) => `${name}としてログイン中です`,
  // Repeats the 'name + として' pattern of login_already, so both texts point at the same account
  // when given the same name.
  login_stay: ({ name }: Values<'name'>) => `${name}として続ける`,
  logout_question: 'ログアウトしますか？',
  logout_question_text: 'ログアウトするリンクを開きました。',
  logout_yes: 'ログアウト',
  logout_no: 'ログアウトしない',
  // The name is that of the account the link would open, not the one in use now. It is what lets
  // the reader judge the warning in login_as_text about a link that this device did not request.
  login_as: ({ name }: Values<'name'>) => `${name}としてログインしますか？`,
  login_as_text: 'このリンクは、この端末で請求されたものではありません。ご自身のアカウントの場合だけ続けてください。',
  // Here the name is the account that is logged in at present, unlike in login_as and
  // login_as_yes, where it is the one about to be opened. Mixing the two up would tell the reader
  // that the wrong account gets logged out.
  login_as_instead: ({ name }: Values<'name'>) => `現在${name}としてログインしています。先にログアウトします。`,
  // Takes the same name as login_as, so that the answer repeats the account in the question.
  login_as_yes: ({ name }: Values<'name'>) => `${name}としてログイン`,
  login_as_no: '自分ではありません',
  login_other_email: '別のメールアドレスを使う',
  login_username_title: 'ユーザー名を決める',
  login_username_intro: 'ほかのトレーダーに表示される名前です。',
  login_invitation_unknown:
    'この招待リンクは使えません。アカウントはこのまま作成できます。友達に新しいリンクを頼むこともできます。',
  login_invited_already:
    'すでにアカウントをお持ちです。友達に招待され、まだ取引をしていない場合は、設定でその人の紹介コードを入力してください。',
  // The polite さん is added here, so the argument has to be the bare name: 'hana' gives
  // 'hanaさんから…', and 'hanaさん' would double it. This wording promises no reward; login_invited_for
  // is the one that names an amount.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer}さんからVantorixへの招待です。`,
  // Both values go in as they are, with no number formatting. The amount is followed directly by
  // を, so it has to carry its own unit: 'hana' and '500円' give 'hanaさんから…' and then '500円を受け取れます'.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer}さんからVantorixへの招待です。ここで取引すると、${amount}を受け取れます。アカウントの準備ができたら、方法をご案内します。`,
  login_invited_room: '相手のKOVRAマイニングルームに空きがあれば、参加できます。マイニングに費用はかかりません。',
  // Makes the same promise as the second half of login_invited_for but names no inviter, so it
  // fits where the amount is known and the referrer is not. The amount again needs its unit.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `招待が届いています。${amount}を受け取れます。アカウントの準備ができたら、方法をご案内します。`,
  login_create_account: 'アカウント作成',
  login_referral_title: 'どなたの招待ですか？',
  login_referral_intro: '招待リンクからお越しのようです。送った人を確認するか、名前なしで続けてください。',
  login_referral_nobody: '招待されていません',
  account_username_is_required: 'ユーザー名を入力してください。',
  account_invalid_username: '英小文字、数字、アンダースコアを使い、英小文字で始まる3〜20文字にしてください。',
  account_policy_is_required: 'アカウントを作成するには、規約に同意してください。',
  account_referral_is_required: '紹介コードかユーザー名を入力してください。',
  account_ready: 'アカウントの準備ができました',
  account_ready_phone: '電話番号を認証すると、お金を入出金できます。1分ほどで終わります。',
  account_ready_phone_coins: 'コインの出金には、電話番号の認証が必要です。1分ほどで終わります。',
  account_phone_later: '後で',
  account_email: 'メールアドレス',
  // The address is a node set in bold. The space after the closing tag survives because text
  // follows it on the same line; JSX drops whitespace only where it touches a line break.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      <VText bold>{email}</VText> にログインリンクをお送りしました。この端末でメールを開いて、リンクを押してください。
    </VText>
  ),
  account_username_required: 'アカウントを作成するには、ユーザー名を決めてください。',
  account_username_required_placeholder: '例：linh_92',
  account_referrer_required_placeholder: '友達のユーザー名',
  referrer: '招待した人',
  referral_code: '紹介コード',
  referral_code_or_username: '紹介コードまたはユーザー名',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorixの{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        利用規約
      </ExternalLink>{' '}
      と{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        プライバシーポリシー
      </ExternalLink>
      。
    </VText>
  ),
  // Links the same two documents as vantorix_term, but ends with 'を読み、同意します', which makes it a
  // full statement of consent instead of the end of another sentence. The explicit {' '} pieces
  // keep the gaps around the links, since JSX would drop a space next to a line break. If a policy
  // path changes, both entries need the new one.
  vantorix_term_agreement: () => (
    <VText>
      Vantorixの{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        利用規約
      </ExternalLink>{' '}
      と{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        プライバシーポリシー
      </ExternalLink>{' '}
      を読み、同意します。
    </VText>
  ),
  // Says first that the account is ready and then asks for identity verification. The spaces
  // around the link sit inside one line of text, so they are kept; wrapping the line at the link
  // would remove them.
  registration_complete_desc: () => (
    <VText>
      アカウントの準備ができました。ほかの人と取引するには、<Link href="/kyc">本人確認</Link> をしてください。
    </VText>
  ),
  // Leaves out the news that the account is ready and instead says the check takes a few minutes,
  // so it suits a place where registration has already been confirmed. It points to the same /kyc
  // path as registration_complete_desc, and the two have to move together.
  register_complete_description: () => (
    <VText>
      ほかの人と取引するには、数分で終わる <ExternalLink href="/kyc">本人確認</ExternalLink> をしてください。
    </VText>
  ),
  // The bold words quote the choice the reader should look for in the browser's own prompt. The
  // brackets 「」 stay outside the bold and touch it without spaces, so they read as quotation marks
  // around the label.
  click_to_launch_desktop_app: () => (
    <VText>
      ブラウザーに確認が表示されたら、「<VText bold>Vantorix Desktopを開く</VText>」を選んでください。
    </VText>
  ),
  login_launching_desktop: 'Vantorix Desktopを起動しています',

  // Confirming an action with a code or a touch
  enter_authenticator_code: '認証アプリのコード',
  authenticator_code_placeholder: '認証アプリの6桁のコードを入力してください。',
  authenticator_code_invalid: '6桁すべてを入力してください。',
  action_denied: 'キャンセルしました。ほかの人がアカウントに入っている場合は、今すぐロックしてください。',
  trust_this_device: 'この端末を信頼する',
  trust_this_device_text:
    'ログアウトするまで、この端末からはコードなしでお金を動かせるようになります。最初の24時間は、出金と支払いはできません。この間に売却できるのは、買い手から代金を受け取ったことのある銀行口座で受け取る場合だけで、その際もコードが必要です。',
  use_touch_id_enabled_device_to_confirm_action: '指紋か顔で認証しているスマートフォンで確定してください。',
  confirm_on_touch_id_phone:
    'ここでは確定できません。指紋か顔で認証しているスマートフォンで、最初からやり直してください。',
  confirm_it_is_you: 'ご本人であることの確認',
  confirm_code_mailed: '6桁のコードをメールでお送りしました。',
  confirm_mailed_code: 'メールで届いたコード',
  confirm_by_touch_id: '指紋か顔で確定してください。',
  confirm_coin_withdrawal: '出金の確定',
  confirm_coin_gift: 'ギフトの確定',
  confirm_fiat_withdrawal: '出金の確定',
  confirm_payout_account: '新しい受け取り口座の確定',
  confirm_api_key: '新しいAPIキーの確定',
  confirm_authorized_app: 'このアプリのアクセスの確定',
  confirm_peer_certificate: 'トレーダーを信頼することの確定',
  confirm_offer: 'オファーの確定',
  action_confirmation_not_found: 'この申請が見つかりません。期限が切れた可能性があります。',
  confirm_take_back: '送らない',
  action_confirmation_over:
    'このアカウントに、進行中のこの申請はありません。別のアカウントで始めた場合は、そちらでログインしてください。そうでなければ、何も送られず、何も変わっていません。最初からやり直せます。',
  action_verification_cancelled_successfully:
    'この申請をキャンセルしました。ほかの人がアカウントに入っている場合は、今すぐロックしてください。',
  action_verification_not_cancelled: 'この申請をキャンセルできませんでした。メールのリンクをもう一度開いてください。',
  action_verification_not_found_or_expired:
    'この申請はすでに終了しています。身に覚えがない場合は、ほかの人がアカウントに入っています。今すぐロックしてください。',

  // Settings
  settings_page_info: 'アカウント、セキュリティ、通知を管理します。',
  setting_on: 'オン',
  setting_off: 'オフ',
  settings_section_account: 'アカウント',
  settings_section_security: 'セキュリティ',
  settings_section_other: 'その他',
  settings_section_authenticator_auth: '認証アプリ',
  settings_section_touch_id: '指紋・顔',
  settings_section_notifications: '通知',
  settings_section_profile: 'プロフィール',
  settings_section_other_blacklist: 'ブロック中のトレーダー',
  settings_section_other_recent_used_ips: '最近のログイン',
  anti_phishing_code: 'フィッシング対策コード',
  saved_addresses: '保存したアドレス',
  vpn_access: 'VPNの利用',
  device_management: '端末',
  api_access: 'APIの利用',
  deactivate_my_account: 'アカウントをロック',
  close_my_account: 'アカウントを閉鎖',

  // Authenticator app
  authenticator_off_text:
    'スマートフォンのアプリに表示されるコードが、メールを誰かに見られてもお金を守ります。設定は2分で終わります。',
  authenticator_on_text:
    'お金やコインがほかの人に渡る前に、認証アプリのコードをお尋ねします。信頼する端末では、お尋ねするかどうかを選べます。',
  authenticator_is_on: '認証アプリはオンです。',
  authenticator_is_off: '認証アプリはオフです。',
  authenticator_turn_off: 'オフにする',
  authenticator_leave_on: 'オンのままにする',
  authenticator_mailed_guide: 'メールでも6桁のコードをお送りしました。ご本人であることの確認に使います。',
  money_stops_then:
    'この手続きの後24時間は、お金もコインも、出金・送金できません。この間に売却できるのは、買い手から代金を受け取ったことのある銀行口座で受け取る場合だけです。',
  authenticator_turn_off_guide:
    'オフにすると、アカウントを守るのはメールだけになります。オフにするには、認証アプリのコードを入力してください。',
  authenticator_turn_off_guide_touch_id:
    'オフにすると、出金などの変更を確定できるのは、指紋か顔を登録したスマートフォンだけになります。オフにするには、認証アプリのコードを入力してください。',
  scan_authenticator_qr_code_title: 'アプリにVantorixを追加',
  authenticator_key_guide:
    '認証アプリがこのスマートフォンにある場合や、読み取れない場合は、このキーをアプリにコピーしてください。表示されるのは今だけです。誰にも教えないでください。',
  authenticator_key: 'キー',
  authenticator_code_wrong: 'コードが正しくありません。認証アプリの最新のコードを入力してください。',
  download_authenticator_application_title: '認証アプリを入手',
  // The {' '} after the bold term is needed because the text goes on in a new line, where JSX
  // would otherwise join the two. The 30 seconds named here hold only while the authenticator keys
  // use that time step.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>認証アプリ</VText>{' '}
      は30秒ごとに新しいコードを表示します。メールだけでは、誰もお金を持ち出せなくなります。すでにお持ちの方は、次のステップに進んでください。
    </VText>
  ),
  // Bold runs up to て, so the whole first action stands out, and the comma follows it with no
  // space. The key for people who cannot scan is explained in authenticator_key_guide.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>このQRコードを認証アプリで読み取って</VText>、Vantorixを追加してください。
    </VText>
  ),
  enter_authenticator_code_title: 'コードを入力',
  // The six digits are also stated in authenticator_code_placeholder and
  // authenticator_code_invalid. A different code length would have to be changed in all three, or
  // the instructions would contradict each other.
  enter_authenticator_code_guide: () => (
    <VText>
      認証アプリに表示されるVantorixの <VText bold>6桁の数字を入力</VText> してください。
    </VText>
  ),
  settings_enable_authenticator_btn: 'オンにする',
  turn_on_authenticator_warning: 'アカウントを守っているのはメールだけです。認証アプリもオンにしてください。',
  turn_on_now: '今すぐオンにする',
  enable_authenticator_now: '認証アプリをオンにする',
  settings_profile_authenticator_action_verification_submitted:
    '認証アプリをオフにする申請があり、ご本人によるものか確認しています。お心当たりがなければ、今すぐ申請をキャンセルしてください。',
  require_otp_on_trusted_device: '信頼する端末でもコードを求める',
  require_otp_on_trusted_device_reason: 'ほかの人がパソコンやスマートフォンを使える場合に、より安全です。',
  require_otp_on_trusted_device_on: 'オンにすると、信頼する端末でも、出金、売却、支払いにコードが必要になります。',
  require_otp_on_trusted_device_off: 'オフにすると、信頼する端末では、出金、売却、支払いにコードが不要になります。',
  change_setting_delayed: '前回のセキュリティ設定の変更がまだ処理中です。終わってから、もう一度お試しください。',
  change_setting: 'この変更を確定',
  change_setting_success_notice: '変更を保存しました。',
  // handWrittenContent is the exact wording the person has to copy onto paper, so it is passed in
  // and set in bold instead of being translated here. The text ends in a colon and leads into
  // settings_lost_authenticator_disable_authenticator_message_content, which has to be shown after
  // it for the sentence to make sense.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      認証アプリをオフにするには、本人確認書類と手書きの紙を持って、自撮り写真を撮ってください。紙に書く言葉は{' '}
      <VText bold>{handWrittenContent}</VText>、写真の条件は次のとおりです：
    </VText>
  ),
  // Same request as the entry above without 本人確認書類, for a photo that needs the handwritten paper
  // but no identity document. The caller picks between them; nothing here decides it. It also ends
  // in a colon and needs the list of conditions after it.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      認証アプリをオフにするには、手書きの紙を持って、自撮り写真を撮ってください。紙に書く言葉は{' '}
      <VText bold>{handWrittenContent}</VText>、写真の条件は次のとおりです：
    </VText>
  ),
  // The conditions that both titles above announce with their closing colon. Each item ends in こと,
  // which makes it read as a condition that the photo meets; a new item should keep that form.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>加工していないこと。</Li>
        <Li>ぼやけず、鮮明であること。</Li>
        <Li>紙を持つ腕がはっきり写っていること。</Li>
        <Li>紙の文字が手書きであること。</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text: '出金などの変更を、コードの代わりに指紋か顔で確定できます。',
  touch_id_changed:
    'このスマートフォンの指紋か顔の登録が変わったため、ここでは確定できなくなりました。「設定」で、指紋・顔をオフにしてから、もう一度オンにしてください。',
  touch_id_is_on: '指紋・顔での確定はオンです。',
  touch_id_is_off: '指紋・顔での確定はオフです。',
  touch_id_turn_off: '指紋・顔をオフにする',
  touch_id_turn_off_prompt: 'Vantorixの指紋・顔をオフにする',
  touch_id_on_here: 'このスマートフォンでは、出金などの変更を指紋か顔で確定します。',
  touch_id_on_elsewhere:
    '指紋・顔はオンですが、この端末では確定に使えません。スマートフォンをなくした、指紋や顔の登録を変えた、新しい端末に替えた場合は、ここでオフにしてから、お使いのスマートフォンでもう一度オンにしてください。',
  touch_id_not_available:
    'この端末では、指紋や顔を確認できません。センサーがある場合は、先に端末の設定で登録してください。',
  settings_profile_touch_id_enable: '指紋・顔をオンにする',
  enable_2fa_to_use_touch_id_face_id: '指紋か顔で確定するには、先に認証アプリをオンにしてください。',
  enable_2fa: '認証アプリをオンにする',
  use_google_authenticator_to_disable_touch_id: '認証アプリのコードで、指紋・顔をオフにしてください。',
  submit_support_request: 'オフにするようサポートに依頼',
  settings_lost_touch_id_step_title_verify_account: 'ご本人の確認',
  settings_lost_touch_id_step_title_removal_verification: 'オフにする申請',
  // The brackets are inside the bold here because they mark where the words to copy begin and end.
  // The line break before と is dropped by JSX, so the particle follows the closing bracket
  // directly: 'A1' gives '「A1」と手書きした紙'.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      指紋・顔をオフにするには、本人確認書類と、<VText bold>「{handWrittenContent}」</VText>
      と手書きした紙を持って、自撮り写真を撮ってください。
    </VText>
  ),
  // The variant without the identity document, chosen by the caller as with the authenticator
  // texts. Apart from that omission it matches the entry above, so an edit to one usually belongs
  // in the other.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      指紋・顔をオフにするには、<VText bold>「{handWrittenContent}」</VText>
      と手書きした紙を持って、自撮り写真を撮ってください。
    </VText>
  ),

  // Lost phones
  recovery_title: 'スマートフォンをなくしましたか？',
  recovery_text:
    'ご本人であることを確認してから、認証アプリをオフにします。その後24時間は、お金もコインも、出金・送金できません。この間に売却できるのは、買い手から代金を受け取ったことのある銀行口座で受け取る場合だけです。',
  recovery_start: '確認を始める',
  recovery_verify_first: '先に本人確認をしてください。申請がご本人からのものだと確かめられます。',
  recovery_verify_now: '本人確認をする',
  recovery_we_check: 'Vantorixの確認',
  recovery_send: '申請を送る',
  recovery_selfie_required: '自撮り写真を追加してください。',
  // The date is followed by に, so it should be a formatted calendar date or time; a relative word
  // such as 昨日 would read wrongly. The text also tells someone who did not send the request to
  // cancel it, which is what recovery_cancel offers.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `${date}にこの申請を受け付けました。自撮り写真を確認し、結果をメールでお知らせします。お心当たりがなければ、申請をキャンセルしてください。`,
  recovery_cancel: 'この申請をキャンセル',
  feedback_open: 'ご感想をお聞かせください',
  feedback_title: 'いかがでしたか？',
  feedback_easy: '早くて簡単だった',
  feedback_slow: '時間がかかりすぎた',
  feedback_unclear: '何をすればよいかわからなかった',
  feedback_other: 'その他',
  feedback_comment: '改善してほしいことは何ですか？',
  feedback_comment_optional: '改善してほしいこと（任意）',
  feedback_send: '送信',
  feedback_thanks: 'ありがとうございます。改善に役立てます。',
  feedback_not_sent: '送信できませんでした。通信環境を確認して、もう一度お試しください。',

  // Codes that settings ask for
  setting_not_now: '今はしない',
  setting_needs_authenticator: '認証アプリのコードが必要です。先に認証アプリをオンにしてください。',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'VPNを使用していますが、お客様のアカウントはまだVPNからの利用を許可していません。',
  allow_access_from_any_ips: 'すべてのVPNを許可',
  allow_access_from_these_ips: '次のIPアドレスのVPNだけを許可',
  allowed_ips_example: '例：1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'VPNの設定を保存しました。',
  vpn_access_text: 'VPNは居場所を隠し、Vantorixにも見えなくなります。ご自身がVPNを使う場合だけ許可してください。',
  vpn_access_allow: 'VPNからアカウントを開く',
  recent_logins_text:
    '次のIPアドレスから、アカウントが開かれました。心当たりのないものがあれば、その端末をログアウトしてください。',
  recent_logins_to_devices: '自分の端末を見る',
  trusted_devices: '信頼する端末',
  no_trusted_devices: '信頼する端末はありません',
  trusted: '信頼済み',
  untrust: '信頼をやめる',
  current_device: 'この端末',
  devices_logged_out: 'ほかのすべての端末からログアウトしました。',
  logout_others: 'ほかの端末からすべてログアウト',
  logout_others_confirmation: 'この端末以外のすべての端末からログアウトしますか？',
  login_history: 'ログイン履歴',
  logout_device_confirmation: '下の端末からログアウトしますか？',
  untrust_device_confirmation: '下の端末を信頼するのをやめますか？その端末では、またコードの入力が必要になります。',

  // Profile and codes
  updateSuccess: 'プロフィールを保存しました。',
  profile_name: 'プロフィールの名前',
  profile_name_seen: '保存すると、ほかのトレーダーがお客様のプロフィールで見られます。',
  profile_name_short: '2文字以上で入力してください。',
  profile_volume: '取引高',
  profile_volume_exact: '全員に表示',
  profile_volume_hidden: '自分だけに表示',
  uploadDocuments: '書類をアップロード',
  uploadOtherDocuments: '別の書類をアップロード',
  referral_code_text:
    '友達に招待されましたか？その人の紹介コードかユーザー名を入力してください。最初の取引の後に入力しても、報酬はありません。',
  change_referral_code_success_notice:
    '招待した人を保存しました。すでに取引をしている場合、この招待による報酬はありません。',
  anti_phishing_text:
    'お客様とVantorixだけが知るコードを決めてください。Vantorixからのすべてのメールに記載されるので、偽のメールと見分けられます。',
  // The code is added unchanged after a full-width colon, which brings its own spacing: 'abc123'
  // gives '現在のコード：abc123'. That example also fits the 4 to 20 letters and digits asked for in
  // anti_phishing_form.
  anti_phishing_current: ({ code }: Values<'code'>) => `現在のコード：${code}`,
  anti_phishing_new: '新しいコード',
  anti_phishing_form: '英数字4〜20文字にしてください。',
  change_anti_phishing_code_success_notice:
    'フィッシング対策コードを保存しました。Vantorixからのすべてのメールに記載されます。',

  // Notifications
  notification_settings_text: 'ほかのことをしている間に、何をお知らせするかを選んでください。',
  notification_settings_trades: '取引が進んだとき',
  notification_settings_messages: 'トレーダーからメッセージが届いたとき',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `アカウントは${time}に閉鎖されます。お金やコインが残っている場合は、出金が終わるまでアカウントを残してください。`,
  cancel_close_account_request: 'アカウントを残す',
  close_account_text: '30日後にアカウントを完全に閉鎖します。それまでは取りやめることができます。',
  close_account_before: '先に取引を終わらせ、お金とコインをすべて出金してください。',
  close_account_question: 'アカウントを閉鎖しますか？',
  close_account_consequence:
    'お金とコインをすべて出金しましたか？閉鎖を申請すると、出金できなくなる場合があります。アカウントは30日後に閉鎖され、それまでは取りやめることができます。',
  close_account_reason: '閉鎖を決めた理由（任意）',
  deactivate_account_text:
    'スマートフォンをなくした場合や、ほかの人がアカウントに入っている場合は、アカウントをロックしてください。ほかのすべての端末からログアウトし、サポートチームがロックを解除するまで、誰も取引や出金ができなくなります。',
  deactivate_account_question: 'アカウントをロックしますか？',
  deactivate_account_consequence:
    'ロックを解除できるのはサポートチームだけです。進行中の取引ですでに送金した場合は、ロックした後にその取引を開き、支払ったことを知らせてください。',
  account_deactivated:
    'アカウントはロックされています。誰も取引や出金ができません。ロックを解除するには、サポートチームにご連絡ください。',
  deactivation_reason_for_leaving: 'アカウントをロックする理由は何ですか？',
  deactivation_reason_phone: 'スマートフォンをなくした',
  deactivation_reason_other: 'その他',
  deactivation_reason_other_placeholder: '何があったか教えてください',

  // API keys and connected apps
  need_to_verify_for_using_api: 'APIを使うには、本人確認をしてください。',
  // The line break after the link is dropped by JSX, so &nbsp; supplies the gap before をお読みください.
  // Unlike {' '}, it also keeps the particle from being separated from the link when the text
  // wraps.
  not_generated_api_key_yet: () => (
    <VText>
      APIキーはまだありません。作成する前に、<ExternalLink href="/policy-api">API利用規約</ExternalLink>
      &nbsp;をお読みください。
    </VText>
  ),
  api_keys_intro: 'このキーを持つプログラムは、お客様のアカウントを使えます。キーを誰にも教えないでください。',
  api_key_create: 'APIキーを作成',
  // Builds a label for a key from its id: '12' gives 'キー12'. The result can serve as the name in
  // api_key_rename_one and api_key_revoke_question.
  api_key_name: ({ id }: Values<'id'>) => `キー${id}`,
  // Both times are inserted as given, so they have to be formatted beforehand. An empty value for
  // used would leave '最終使用：' with nothing after it; a key without any use belongs to
  // api_key_unused.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `作成：${created} · 最終使用：${used}`,
  // Keeps the layout of api_key_used, with 未使用 in place of the last use, so rows of used and
  // unused keys line up in wording.
  api_key_unused: ({ created }: Values<'created'>) => `作成：${created} · 未使用`,
  api_key_rename: '名前を変更',
  // Adds the key's name to the plain api_key_rename, which tells several rename controls apart:
  // 'キー12' gives '名前を変更：キー12'.
  api_key_rename_one: ({ name }: Values<'name'>) => `名前を変更：${name}`,
  api_key_name_label: '名前',
  api_key_name_save: '保存',
  api_key_revoke: '無効にする',
  // The name can be changed by the user, so 「」 marks where it ends and the question begins: 'bot'
  // gives '「bot」を無効にしますか？'. Revoking cannot be undone, as api_key_revoke_warning says, so the
  // reader must be able to recognise the key.
  api_key_revoke_question: ({ name }: Values<'name'>) => `「${name}」を無効にしますか？`,
  api_key_revoke_warning: 'このキーを使うプログラムは、すぐに動かなくなります。取り消せません。',
  // Names the new key in the same form as api_key_name, so it can be found again under that label.
  // It takes the id and not the key itself, which api_key_new_guide says is shown this one time.
  api_key_new: ({ id }: Values<'id'>) => `キー${id}ができました`,
  api_key_new_guide:
    '今すぐコピーして、安全な場所に保管してください。表示されるのは今回だけです。このキーを持つ人は誰でもアカウントを使えます。',
  api_key_secret: 'APIキー',
  api_key_saved: 'このキーを保管しました',
  api_proceed_verify: 'APIキーがあれば、ご自身のプログラムからアカウントを使えます。そのため、先に本人確認が必要です。',
  api_proceed_ready: 'APIキーがあれば、ご自身のプログラムからアカウントを使えます。',
  app_authorization_remove_app_successfully: 'このアプリは、お客様のアカウントにアクセスできなくなりました。',
  app_authorization_access: 'アカウントを使えるアプリ',
  app_authorization_none: 'アカウントにアクセスできるアプリはありません。APIキーは別のページにあります。',
  app_authorization_remove: '外す',
  // The app's name stands without brackets and runs into の: 'Notes' gives 'Notesのアクセスを外しますか？'.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `${app}のアクセスを外しますか？`,
  app_authorization_remove_warning:
    'このアプリはアカウントを使えなくなります。もう一度連携するには、アプリから始めてください。',
  // The app is the subject of the sentence, so an empty name would leave a request for access from
  // nobody. The reader decides on the strength of this name and the details labelled by the
  // entries below.
  app_authorize_title: ({ app }: Values<'app'>) => `${app}がアカウントの利用を求めています`,
  app_authorize_text:
    '許可すると、設定で外すまで、このアプリはお客様のアカウントを使えます。信頼できるアプリだけを許可してください。',
  app_authorize_site: 'アプリのウェブサイト',
  app_authorize_user: 'アプリでのアカウント',
  app_authorize_back: '次に移動するページ',
  app_authorize_allow: '許可する',
  app_authorize_refuse: '許可しない',
  app_authorize_incomplete: 'このリンクは不完全です。アプリに戻り、もう一度始めてください。',

  // Terms and policies
  cano_title_root_terms_of_service: '利用規約',
  cano_title_root_privacy_policy: 'プライバシーポリシー',
  cano_title_root_trading_policy: 'P2P取引ポリシー',
  cano_title_root_api_terms_of_service: 'API利用規約',
  cano_title_root_aml: 'マネーロンダリング防止',
  // The parameter has the same name as the key, but inside the function it is the value passed in.
  // The word is added here, so the argument is the bare number: '3' gives 'バージョン3'.
  version: ({ version }: Values<'version'>) => `バージョン${version}`,
  // No date formatting happens here. The value should arrive already written the Japanese way,
  // because から有効 is simply attached to it.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `${effectiveDate}から有効`,
  // Expects the country's Japanese name, not a code: 'ベトナム' gives 'ベトナムでの取引', while 'VN' would be
  // shown as it is.
  site_country_policy_title: ({ country }: Values<'country'>) => `${country}での取引`,
  site_country_policy_agree: '同意する',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      評価のページに移動しています。何も起きないときは、
      <Translator type="link" props={linkProps}>
        今すぐ開いてください
      </Translator>
      。
    </Translator>
  ),
  sell_order_verified: '売り注文を確定しました。',
};
