/*
 * Holds the Japanese wording for taking payments in crypto: signing up as a merchant, products and
 * invoices, and the checkout a buyer goes through. Many checkout messages come in pairs, one for
 * the buyer and one for the merchant, describing the same event from either side. Amounts, coins,
 * names and times are passed in finished, and the texts only place them. Sentences with links,
 * lists or bold words are functions that return JSX, others with a value return a template string,
 * and the rest are plain strings. Mail and help addresses come from shared helpers, while links
 * within the site are written as paths.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * Source line breaks matter in the JSX texts. Between two lines of text a break becomes one space,
 * which would show as a gap inside a Japanese sentence, so some lines stay very long. Beside a tag
 * or a placeholder it vanishes, and {' '} is used where a gap is wanted.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      商品をオンラインで販売するには、<VText>{registerLink}</VText> を押して加盟店に登録してください。
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both placeholders are meant for finished links, wording included; the sentence adds only the
  // lead-in and the comma between them.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      ご自身のウェブサイトで支払いを受け取れます：<VText>{apiLink}</VText>、<VText>{pluginLink}</VText>
    </VText>
  ),
  // In Japanese the object comes before the verb, so the link opens the sentence and the words for
  // agreeing follow it. The {' '} keeps a gap that the line break after the closing tag would
  // otherwise swallow.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        加盟店利用規約
      </ExternalLink>{' '}
      に同意します
    </VText>
  ),
  // The examples for one choice of business type; the list below it serves the other. A kind of
  // business moved between the two changes what an applicant takes the choice to cover.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>オンラインショップ</Li>
        <Li>インターネットサービス</Li>
        <Li>観光、旅行、レンタル</Li>
        <Li>法人向けサービス</Li>
        <Li>ギャンブル</Li>
        <Li>ゲーム</Li>
        <Li>ウェブマーケティング・開発</Li>
        <Li>その他</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>分散型金融</Li>
        <Li>NFT</Li>
        <Li>暗号資産取引所</Li>
      </Ul>
    </VText>
  ),
  payments_and_invoices_description: () => (
    <VText>
      Vantorix Payのすべての機能で、暗号資産決済を受け付けられます。加盟店の登録は{' '}
      <ExternalLink href="/vantorix_pay">こちら</ExternalLink>。
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      まずは{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        よくある質問
      </ExternalLink>{' '}
      をご覧ください。お問い合わせ：
    </VText>
  ),
  // country is typed with Values although the result is JSX, so it is handled as plain text. The
  // article opens in a new tab, where noopener keeps the new page from reaching back to this one
  // through window.opener. One helper fills both the mailto target and the visible address, so
  // they cannot differ.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Payは、{country}ではまだ利用できません。詳しくは{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        この記事
      </ExternalLink>{' '}
      をご覧ください。ご質問は <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>{' '}
      までお送りください。
    </VText>
  ),
  // Two {'\n'} in a row leave an empty line before the link; the source's own line breaks would
  // not show.
  no_invoice: () => (
    <VText>
      暗号資産の請求書を作成して送る方法をご案内します。{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">詳しく見る</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      商品の代金を暗号資産で受け取る方法をご案内します。{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">詳しく見る</ExternalLink>
    </VText>
  ),
  // Two ways on for the reader: the help pages first, then mail for anything they don't answer.
  common_questions_description: () => (
    <VText>
      よくある質問への回答は{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        こちら
      </ExternalLink>{' '}
      です。そのほかのご用件は <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>{' '}
      までお送りください。お手伝いします。
    </VText>
  ),
  // Links to the same article as the message for unsupported countries, so if its path changes,
  // both have to follow.
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Payを使うと、ウェブサイト、商品ごとの支払いページ、請求書で、暗号資産決済を受け付けられます。詳しくは{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">この記事</ExternalLink> をご覧ください。
    </VText>
  ),
  // The break between the two Latin words of the service's name is harmless, since JSX turns it
  // into the single space the name needs. The answer sets two conditions, an account of level 1 or
  // higher and a business certificate, besides the legal limit by country.
  pg_faq_2_answer: () => (
    <VText>
      Vantorixが承認した事業者です。レベル1以上のVantorixアカウント（電話番号の認証で到達できます）と、事業証明書が必要です。加盟店の登録は{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">こちら</ExternalLink>。Vantorix
      Payを利用できるのは、暗号資産決済が合法な国だけです。
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>支払い方法は3つあります。お店によっては、使えない方法もあります。</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1：コインを購入</VText>
      </P>
      {'\n'}
      <P>お店が指定するコインを購入します。手に入り次第、そのコインをこの支払いに使います。</P>
      {'\n\n'}
      <P>
        <VText bold>2：Vantorixウォレット</VText>
      </P>
      {'\n'}
      <P>
        お持ちのコインで支払います。お店が別のコインを指定している場合は、お持ちのコインをスワップし、スワップ手数料をお支払いいただきます。
      </P>
      {'\n\n'}
      <P>
        <VText bold>3：別のウォレットから</VText>
      </P>
      {'\n'}
      <P>
        この支払いのために、コインをVantorixウォレットに入金します。お店が別のコインを指定している場合は、お持ちのコインをスワップし、スワップ手数料をお支払いいただきます。
      </P>
    </VText>
  ),
  // coin_currency appears twice, once as the unit and once in the wallet's name. With coin_amount
  // 5 and coin_currency USDT, the sentence says that 5 USDT will be taken from the USDT wallet.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      この支払いのために、<VText bold>{coin_amount}</VText> {coin_currency}を{coin_currency}
      ウォレットから引き落とします。
    </VText>
  ),
  // The reference stands in the middle of the sentence without spaces, so it should be short
  // enough to read as part of it.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `支払い${pendingChargeRef}がまだ終わっていません。続きから再開できます。`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `ほかのトレーダーのオファーを選び、${currencyName}でビットコインを売買します。売り手のビットコインは、支払いが確認されるまでVantorixがロックします。`,
  // The visible text names the site in front of /invest, but the target is a relative path, so the
  // reader stays on the host the page came from.
  common_questions_item_4_content: () => (
    <VText>
      アルトコインに投資するには、
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>{' '}
      でコインを選び、金額を入力して投資を作成してください。状況はダッシュボードで確認でき、いつでも終了できます。
    </VText>
  ),
  // Two forms of one currency: currency names the wallet, and currencyName is the word used three
  // times for the money itself. Swapping them would still compile but read oddly.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      はい。Vantorixの{currency}ウォレットがあれば、{currencyName}を入金し、{currencyName}
      を国内の銀行口座に出金できます。{currencyName}の入金と出金の手順は{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        こちら
      </ExternalLink>{' '}
      です。
    </VText>
  ),
  // Ol is the ordered list, in contrast to the Ul used for business types. coin goes in at two
  // points, receiving and protecting, and has to read well in both; the setup time and number of
  // users are fixed text.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      このウォレットが選ばれる理由：
      <Ol>
        <Li>5秒で準備完了：メールアドレスを入力すると、すぐに{coin}を受け取れます。</Li>
        <Li>はじめての方にも使いやすい。</Li>
        <Li>100,000人のVantorixの利用者が使い、確かめています。</Li>
        <Li>安全：認証アプリをオンにすると、{coin}をさらにしっかり守れます。</Li>
      </Ol>
    </VText>
  ),
  check_again: 'もう一度確認',
  login_required_before_making_payment: 'この支払いをするには、ログインするか、アカウントを作成してください。',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `${url}へ移動`,
  'Stay here': 'ここに残る',
  // The amount has to arrive with its currency already attached, as the sentence adds none. The
  // outer VText gives the color and the inner one the weight.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      この支払いのためにはじめて取引すると、
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      のキャッシュバックを受け取れます。
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `${coin_currency}を入金`,
  // Asks the buyer not to send again, because a transfer that is merely slow would then be paid
  // twice. Any rewording should keep that warning.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `上の${currency}ウォレットに、新しい入金はまだ届いていません。送金には時間がかかることがあるので、もう一度送らないでください。いつまでも届かないときは、サポートにご連絡ください。`,
  // Shown for a payment too small to be deposited in the chosen coin; since the minimum belongs to
  // that coin, changing the coin or the method can solve it.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `この支払いは、${currency}の最低入金額を下回っています。別のコインか支払い方法を選んでください。`,
  // amount is the most that one payment may be, not the sum the buyer tried to pay.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `1回に支払えるのは${amount}までです。支払いを数回に分けるようお店に頼むか、サポートチームにご連絡ください。`,
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `続けるには、レベル${level}までアカウントの確認を済ませてください。`,
  // The source coin comes first in the sentence though the parameters list the destination first:
  // source_coin BTC and destination_coin USDT read as the fee from BTC to USDT.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `${source_coin}から${destination_coin}へのスワップ手数料込み`,
  merchant_pay_to: ({ name }: Values<'name'>) => `${name}への支払い`,
  merchant_is_verified: '確認済みの加盟店',
  merchant_is_not_verified: 'この加盟店はVantorixが確認していません。ご存じの相手の場合だけ支払ってください。',
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `${amount}を支払う`,
  merchant_vantorix_coin_wallet: 'Vantorixウォレット',
  merchant_buy_coin: '今すぐコインを購入',
  merchant_deposit_coin: '別のウォレットから',
  merchant_network_fee: 'ネットワーク手数料（受取人の負担）',
  merchant_receives: '受取人が受け取る額',
  // Sets out when bought coins pay the shop by themselves: those in time are used without the
  // buyer coming back, while late ones stay in the wallet and the shop gets nothing. name is used
  // for both cases.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `コインが手に入り次第、${name}への支払いに使います。そのために戻ってくる必要はありません。遅れて届いたコインはウォレットに残り、${name}には支払われません。`,
  merchant_partner_offers: 'パートナーから購入',
  merchant_send_exactly: 'この数量ちょうどを送る',
  // amount is the new price, not the difference. The text also says that nothing has been taken
  // yet, so it fits only before a charge.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `確定する前にレートが変わりました。何も引き落とされていません。今の支払額は${amount}です。`,
  // seconds is a bare whole number, as the unit follows it directly: 9 reads as nine seconds.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `${seconds}秒後に新しいレート`,
  // Deposits can close while coins are already on their way, so the text separates two cases: wait
  // if something was sent, or go back and choose another method if not. Without the first case a
  // buyer might pay twice.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `現在、${coin}は入金できません。送ったコインがまだ届いていない場合は、届くまでお待ちください。もう一度支払わないでください。到着待ちのコインがない場合は、戻って別の支払い方法を選んでください。`,
  merchant_coin_sent: 'コインを送りました',
  merchant_other_way: '別の方法で支払う',
  merchant_keep_way: 'このまま待つ',
  // A warning given before the buyer switches methods, when staying with the deposit is still
  // possible.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `今、別の方法を選ぶと、後から届いたコインはウォレットに入り、${name}への支払いには使われません。`,
  // The same consequence stated as settled, without the condition "if you choose now", so it suits
  // the time after the switch.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `後から届いたコインはウォレットに入り、${name}への支払いには使われません。`,
  // received is what has arrived and missing is what remains. For a price of 10 USDT with 7 in,
  // they are 7 USDT and 3 USDT; the units have to come with the values.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received}が届き、ウォレットに入りました。この支払いには、あと${missing}必要です。`,
  // amount is only the excess: with 10 needed and 12 received, pass 2, not 12.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `必要な額より${amount}多く届きました。その分はウォレットに入りました。`,
  // The merchant's side of merchant_came_too_little. It says first that nothing has been paid, so
  // goods are not handed over on the strength of a part payment.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `まだ支払われていません。購入者は${received}を用意していますが、あと${missing}必要です。`,
  // The merchant's side of an overpayment. The excess belongs to the buyer, so it must not be
  // counted as income.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `必要な額より${amount}多く届きました。その分は購入者のものです。`,
  // For a payment that ran out before the full sum came in; amount is everything that did arrive,
  // and it stays the buyer's.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `全額が届く前に、支払いの受付が終了しました。届いた${amount}は購入者のものです。`,
  // The buyer's version of the message above, with the same amount, telling them that the coins
  // are in their wallet.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `全額が届く前に、支払いの受付が終了しました。届いた${amount}はウォレットに入りました。`,
  merchant_payment_pending: 'お支払いを待っています',
  merchant_payment_confirmed: 'お支払いを待っています',
  merchant_payment_pre_processing: '支払いを処理しています',
  merchant_payment_processing: '支払いを処理しています',
  merchant_payment_completed: '支払い済み',
  merchant_payment_cancelled: 'この支払いはキャンセルされました',
  merchant_pay_after_all: 'それでも支払いますか？新しい支払いをお店に頼んでください。ウォレットのコインを使えます。',
  merchant_open_wallet: 'ウォレットを開く',
  merchant_price: '価格',
  merchant_paid_with: '支払いに使ったコイン',
  merchant_payment_number: '支払い番号',
  merchant_payment_time: '作成日時',
  merchant_time_left: '支払うまでの残り時間',
  select_payment_method: 'どの方法で支払いますか？',
  select_coin_to_pay: 'どのコインで支払いますか？',
  select_coin_to_deposit: 'どのコインを入金しますか？',
  kyc_now: '今すぐ確認',
  account_verification_need: '先にアカウントの確認をしてください',
  swap_rate: 'レート',
  checking: '確認中',
  otherwise: 'または',
  payment_information: '支払いの詳細',
  order_information: 'ご注文',
  pending_payment_resume_title: '支払いを完了する',
  receiver: '受取人',
  merchant_pay: '支払う',
  merchant_amount_missing: '金額を入力してください。',
  merchant_payment_message: '受取人へのメッセージ（任意）',
  merchant_quantity_wrong: '数量を入力してください（例：2）。',

  // Payments and invoices
  payments: '支払い',
  no_payment: 'ここにはまだ支払いがありません。',
  view_details: '詳細を見る',
  download_charge_history_notice: 'この期間に完了した支払いの一覧をメールでお送りします。',
  create_new_invoice: '新しい請求書',
  create_invoice_successfully: '請求書を送りました。',
  merchant_invoices: '請求書',
  merchant_invoice: '請求書',
  merchant_invoice_payer: '誰に請求しますか？ユーザー名またはメールアドレス',
  merchant_invoice_payer_missing: 'ユーザー名かメールアドレスを入力してください。',
  merchant_invoice_description: '何の代金ですか？（任意）',
  merchant_send_invoice: '請求書を送る',
  merchant_check_amount: '商品を渡す前に、金額を確認してください。リンクで支払う人は、請求額を変えることができます。',
  merchant_payer: '支払う人',

  // A merchant's products and profile
  products: '商品',
  add_product_successfully: '商品を追加しました。',
  update_product_successfully: '変更を保存しました。',
  merchant_profile: '加盟店のプロフィール',
  logo: 'ロゴ',
  uploaded_file: '選んだファイル',
  preferred_payment_options_field_label: '支払い方法',
  preferred_payment_options_field_description: '購入者はここから選べます。何も選ばないと、すべての方法が使えます。',
  merchant_all_ways: 'すべて',
  vantorix_coin_wallet: 'Vantorixウォレット',
  deposit_coin: '別のウォレットから',
  merchant_your_shop: '自分のお店',
  merchant_settings: 'お店の設定',
  merchant_timeline_7d: '7日間',
  merchant_timeline_30d: '30日間',
  merchant_timeline_90d: '90日間',
  merchant_new_product: '新しい商品',
  merchant_edit_product: '商品を編集',
  merchant_add_product: '商品を追加',
  merchant_product: '商品',
  merchant_product_name: '名前',
  merchant_product_name_missing: '購入者にわかる名前を入力してください。',
  merchant_product_price_missing: '0より大きい価格を入力してください。',
  merchant_product_description: '説明（任意）',
  merchant_product_since: '追加日',
  merchant_product_link: '購入者向け',
  merchant_product_link_guide:
    'このリンクを送るか、コードを印刷してください。開いたページで、購入者が注文して支払います。',
  merchant_shop_link: '名前で支払いを受け取る',
  merchant_shop_link_guide: '購入者がレジでこのコードを読み取るか、リンクを開いて、自分で金額を入力します。',

  // Becoming a merchant
  website_url: 'ウェブサイト',
  website_url_field_description: '購入者がお店を見つける場所',
  business_location: '事業を行う国',
  business_certificate: '事業証明書',
  describe_further_about_your_business: '何を、誰に販売していますか？',
  create_merchant_registration_request_successfully: '登録の申し込みを受け付けました。',
  merchant_registration_title: '加盟店になる',
  merchant_registration_intro: '事業について教えてください。承認され次第、支払いを受け取れます。',
  merchant_registration_send: '登録を申し込む',
  merchant_website_missing: 'shop.comのようなアドレスを入力してください。',
  merchant_phone_missing: '連絡がつく電話番号を入力してください。',
  merchant_location_missing: '事業を行う国を選んでください。',
  merchant_location_closed: 'この国の事業者は、まだ支払いを受け取れません。',
  merchant_choose_country: '国を選択',
  merchant_certificate_missing: '事業証明書をアップロードしてください。',
  enterNumber: '電話番号',
  merchant_registration_result: '登録の状況',
  merchant_registration_pending: '事業を審査しています。結果がわかり次第、お知らせします。',
  merchant_registration_approved: '支払いを受け取れるようになりました。',
  merchant_registration_rejected:
    '現在、この事業ではまだ支払いを受け取れません。内容を変更して、もう一度登録を申し込めます。',
  merchant_open_dashboard: 'お店を開く',
  merchant_register_first: 'ここは、承認されたお店のためのページです。お店を登録するか、登録の状況をご確認ください。',
  merchant_leave_form: '保存せずに離れる',
  merchant_register_again: 'もう一度登録する',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'どこにいる購入者からも暗号資産決済を受け付け、着金を一つずつ確かめられます。',
  payment_gateway_subheading: 'すべての売り方を一つのアカウントで',
  payment_gateway_subheading_description: 'ウェブサイト、商品ごとの支払いページ、請求書で。',
  vantorix_pay_supports_coins_section_heading: 'コインは購入者が選ぶ',
  vantorix_pay_supports_coins_section_subheading: '受け取るのはUSDTか、価格の設定に使ったコインです。',
  integration: 'お店に追加する',
  integration_description: '売り方に合うものを選んでください。',
  common_questions: 'よくある質問',
  merchant_watch_video: 'しくみを動画で見る',
  merchant_gain_live: '着金がその場でわかる',
  merchant_gain_live_description:
    '支払いの一覧はすぐに更新されるので、購入者がまだその場にいるうちに、支払われたことがわかります。',
  merchant_gain_product: 'ウェブサイトがなくても売れる',
  merchant_gain_product_description: '商品ごとに専用のページがあります。リンクを送るか、コードを印刷してください。',
  merchant_gain_money: '自国の通貨で価格を設定',
  merchant_gain_money_description:
    'ウェブサイトに自国の通貨で表示した価格が、購入者の支払い時に正しいコインの数量になります。',
  merchant_gain_invoice: '請求書を送る',
  merchant_gain_invoice_description: 'Vantorixのアカウントを持つ購入者なら、ユーザー名かメールアドレスだけで送れます。',
  merchant_integration_api: 'ウェブサイトを連携',
  merchant_integration_plugin: '支払いボタンを追加',
  pg_faq_1_question: 'Vantorix Payとは何ですか？',
  pg_faq_2_question: '誰が支払いを受け取れますか？',
  pg_faq_3_question: '購入者に必要なものは何ですか？',
  pg_faq_3_answer:
    'Vantorixのアカウントです。金額が大きい場合は、本人確認も必要です。購入者は、持っているコインで支払うか、支払いのときに購入するか、別のウォレットから送ります。',
  pg_faq_4_question: 'お金はいつ受け取れますか？',
  pg_faq_4_answer: '支払いが完了し次第、コインがVantorixウォレットに入ります。',
};
