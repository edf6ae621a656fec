/*
 * Supplies the Japanese wording shown while a peer-to-peer trade is under way: its status,
 * deadlines, warnings, buttons, disputes, payment proofs and ratings. Fixed phrases are plain
 * strings. Entries typed with Values return a template string, while entries typed with Nodes, or
 * taking no argument, return markup so that parts of a sentence can be bold, linked or tied to a
 * button. The words from p2pTradeNow are merged in first and the table is typed against its
 * English counterpart, which is imported as a type only and so adds nothing at run time. Nothing
 * here keeps state; a sentence is built when its entry is called.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread has to stay at the top: in an object literal the later key wins, so an entry written
 * below replaces one of the same name from p2pTradeNow. Moved to the end, the spread would win
 * instead.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: '開始',
  trade_seller_deposit: 'コインをロック',
  trade_wait_for_buyer: '買い手が引き受ける',
  trade_seller_wait_for_payment: '買い手が支払う',
  trade_seller_fiat_token_wait_for_payment: '代金を受け取る',
  // COIN opens the sentence and the particle follows directly, so BTC gives "BTCを渡す". No space or
  // unit is added around the value.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `${COIN}を渡す`,
  status_aborted: '開始されず',
  status_processing: '進行中',
  trade_status_stopped: '停止',
  status_delivered: '届きました',
  statusAwaiting: 'コイン待ち',
  statusAwaitingFiat: '入金待ち',
  statusUnpaid: '支払い待ち',
  statusPaid: '支払いの連絡あり',
  statusReleased: '完了',
  processing: '支払いの確認中',
  money_transfer: 'お金を送る',
  buyer_notices_payment: '買い手から支払いの連絡あり',
  trade_decided_by_support: 'サポートチームが判断しました',
  the_buyer_canceled: '買い手がキャンセルしました',
  trade_canceled_automatically: '自動キャンセル',
  trade_cancelled_title: 'この取引は終了しました',
  trade_cancelled_automatically_title: '時間切れのため、この取引はキャンセルされました',
  invalid_recipient: '受取人の口座が存在しません',
  trade_disputed_title: '異議申し立て中',
  trade_seller_unpaid: '支払いを待っています',
  trade_seller_unpaid_fiat_token: '買い手からの支払いを待っています',
  fiat_deposit_step_complete_title: '完了',
  // The next four titles name just the coin, the four after them an amount as well. Both sets run
  // in the same order: deposited, bought, withdrawn, sold. A change of wording in one set usually
  // belongs in the other too.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `${coin}を入金しました`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `${coin}を購入しました`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `${coin}を出金しました`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `${coin}を売却しました`,
  // The template puts one space between amount and coin, so the amount should arrive without its
  // unit: 0.5 and BTC give "0.5 BTCを入金しました", while "0.5 BTC" as the amount would name the coin
  // twice.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin}を入金しました`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin}を購入しました`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin}を出金しました`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin}を売却しました`,
  transaction_successful: '完了',
  transaction_failed: 'キャンセル済み',
  transaction_processing: '進行中',
  pickingBuyerStatusUnpaid: '取引を引き受けてください',
  pickingBuyerStatusPicked: 'お金を送ってください',
  pickingBuyerStatusUnpicked: '取引を引き受けませんでした',
  pickingSellerStatusUnpaid: '買い手が引き受けるのを待っています',
  pickingSellerStatusPicked: '買い手が支払っています',
  pickingSellerStatusUnpicked: '買い手は取引を引き受けませんでした',

  // What has to happen now, and how long there is
  trade_time_left: '支払うまでの残り時間',
  time_left_to_transfer: '送金するまでの残り時間',
  time_left_to_pick: '引き受けるまでの残り時間',
  trade_receiving_time_left: '買い手が支払うまでの残り時間',
  trade_receiving_time_left_fiat_token: '買い手がお客様に支払うまでの残り時間',
  trade_confirm_in_time: '着金を確認するまでの残り時間',
  trade_deposit_seller_message: 'コインを入金するまでの残り時間',
  // JSX drops whitespace around a line break but keeps a space inside a line. The space before the
  // bold words therefore survives, while the breaks at both ends of the sentence add nothing.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      売り手が支払いを確認するまでの <VText bold>残り時間</VText>
    </VText>
  ),
  trade_disputed_buyer_title_message: 'サポートチームがこの取引を確認しています。',
  trade_disputed_seller_title_message: 'サポートチームがこの取引を確認しています。',
  trade_disputed_buyer_warning:
    '支払い済みの場合は、支払いの控えの画像を今すぐチャットで送ってください。控えがないと、コインが売り手に戻ることがあります。このチャットの外では何も約束しないでください。',
  trade_disputed_only_here: 'このチャットの外では何も約束しないでください。',
  // Tells the buyer two things at once: why support has stepped in, and that the coins stay locked
  // meanwhile. Without the second sentence a blocked seller could look like lost money.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller}さんは現在取引できないため、サポートチームがこの取引を確認しています。コインはロックされたままです。`,
  // Addressed to the seller, whose coin is being paid for. It says that the payout happens by
  // itself on arrival, so the reader isn't left looking for a button to press.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      買い手が{CURRENCY}を入金しています。お客様の{coin}の代金です。届き次第、
      <VText bold>代金が自動的に支払われます</VText>。お客様のお手続きは必要ありません。
    </VText>
  ),
  // Differs from trade_deposit_time_left in saying who holds the coins during the trade; that one
  // opens with the purpose of the deposit instead. Both end with the same sentence, that the trade
  // starts once the network confirms the deposit, so keep those endings alike.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      下のアドレスに <VText bold>{coin_amount}</VText> {coin}を送ってください。取引のためにVantorixが預かります。
      <VText bold>{buyer_username}</VText> さんとの取引は、ネットワークが入金を承認し次第始まります。
    </VText>
  ),
  // The honorific さん stands outside the bold name and belongs to the sentence. Pass the bare
  // username, or the honorific appears twice.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      取引を始めるため、下のアドレスに <VText bold>{coin_amount}</VText> {coin}を送ってください。
      <VText bold>{buyer_username}</VText> さんとの取引は、ネットワークが入金を承認し次第始まります。
    </VText>
  ),
  // CURRENCY fills two places: what to deposit, and the wallet that receives money arriving too
  // late. The late case matters because the trade is cancelled but the money is kept for the user.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `下の案内に従って${CURRENCY}を入金してください。期限を過ぎて届いた場合、取引はキャンセルされ、お金は${CURRENCY}ウォレットに入ります。`,
  // payment_window is followed by 分 both times, so it must be a bare number: 15 reads "15分以内". The
  // deadline covers two acts, paying and pressing the button, and the second sentence spells out
  // that paying alone doesn't stop the coin from going back to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      {payment_window}分以内に売り手に支払い、「
      <ButtonName of="trade_mark_as_paid" />
      」を押してください。支払っても{payment_window}分以内に「
      <ButtonName of="trade_mark_as_paid" />
      」を押さないと、{coin}は売り手に戻り、お金を失うおそれがあります。
    </VText>
  ),
  // ButtonName refers to the button by its key in this table, so renaming trade_release means
  // changing it here too. The wording must keep both halves of the warning: press only after the
  // money has arrived, and it can't be undone.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      「<ButtonName of="trade_release" />
      」は、必ずお金が口座に届いてから押してください。押すと{coin}が買い手に渡り、取り消せません。
    </VText>
  ),
  // Gives the buyer's steps in their required order: send the full amount, add the proof, then
  // report the payment. The next two entries split off the last two steps as separate sentences,
  // so a change to the order concerns all three.
  trade_unpaid_buyer_warning: () => (
    <VText>
      先に全額を送金してください。その後、「
      <ButtonName of="upload_proof" />
      」を追加して「
      <ButtonName of="trade_mark_as_paid" />
      」を押すと、取引が時間内に完了します。
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      支払ったら、「
      <ButtonName of="upload_proof" />
      」を追加してください。
    </VText>
  ),
  // The line breaks between the Japanese brackets and ButtonName leave no gap, because JSX trims
  // them. Putting the bracket and a space on the same line as the element would make that space
  // visible.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      次に「
      <ButtonName of="trade_mark_as_paid" />
      」を押して、売り手に知らせてください。
    </VText>
  ),
  // Here the caller passes the button's label as button_text instead of a key being named. The 15
  // minutes are part of the sentence, unlike payment_window in mark_as_paid_on_time, so this text
  // doesn't follow a different time limit.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      支払ったら、下の「<VText bold>{button_text}</VText>
      」を押してください。押さないと、取引は15分後に自動的にキャンセルされ、送ったお金を失うおそれがあります。
    </VText>
  ),
  // For a buyer who paid but whose trade has closed. Reopening comes before reporting the payment,
  // and the plea not to pay again stands between those steps and the support fallback so that it
  // is read before anyone sends money twice.
  trade_reopen_alert: () => (
    <VText>
      すでに支払いましたか？「
      <ButtonName of="trade_reopen" />
      」を押し、次に「
      <ButtonName of="trade_mark_as_paid" />
      」を押してください。もう一度支払わないでください。取引を再開できない場合や、そのほかのご用件は、「
      <ButtonName of="contact_support" />
      」を押してください。
    </VText>
  ),
  trade_only_this_account:
    'この取引に表示されている口座にだけ支払ってください。メッセージや取引条件に別の口座が書かれていても、そこには支払わないでください。',
  // Asks for the button to be pressed right after sending, not on arrival, because an overnight
  // transfer may outlast the payment deadline. The receipt bridges the hours in which the seller
  // can't yet see the money.
  trade_banks_rest_at_night: () => (
    <VText>
      夜遅くにほかの銀行へ振り込むと、翌朝まで届かないことがあります。送金したらすぐに「
      <ButtonName of="trade_mark_as_paid" />
      」を押し、支払いの控えを追加してください。控えがないと、お金が届く前にコインが売り手に戻ることがあります。
    </VText>
  ),
  trade_content_transfer_exactly: () => (
    <VText>
      支払いを見つけられるように、振込メッセージを <VText bold>そのまま正確に</VText> コピーしてください。
    </VText>
  ),
  // The &nbsp; is needed: an ordinary space at the start of that line would be trimmed by JSX, and
  // the red label would touch the sentence that follows.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        警告：
      </VText>
      &nbsp;電話番号{phone_number}に紐づく口座からのお金だけを受け取ってください。それ以外は詐欺の可能性があります。
    </VText>
  ),
  // The space inside the bold element, after the exclamation mark, is what separates it from the
  // next sentence, since the line break after the closing tag disappears. The advice to count the
  // zeros targets amounts that look right but are a digit short.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>詐欺にご注意ください！ </VText>
      約束よりずっと少ない金額を送ってくる詐欺があります。コインを渡す前に口座で金額を調べ、「0」の数をすべて数えてください。
    </VText>
  ),
  go_to_merchant_charge: '支払いに戻る',
  go_to_investments: '投資に戻る',

  // Buttons and their questions
  trade_mark_as_paid: '売り手に支払いました',
  trade_release: '代金を受け取りました',
  trade_cancel: '取引をキャンセル',
  remittance_trade_cancel: '送金をキャンセル',
  trade_reopen: '取引を再開する',
  boolean_yes: 'はい',
  boolean_no: 'いいえ',
  other_confirmation: 'ご確認ください',
  trade_confirm_fully_paid: '全額を送金しましたか？',
  trade_not_yet_received_payment: '代金を受け取っていません',
  view_your_balance: '残高を見る',
  back_to_your_investment: '投資に戻る',
  // The page name follows a colon instead of being worked into the sentence, so a title of any
  // form fits without a particle after it.
  back_to_page: ({ page }: Values<'page'>) => `戻る：${page}`,
  complete_your_order: '注文を完了する',
  trade_remind: '催促する',
  trade_remind_username_via: ({ username }: Values<'username'>) => `${username}さんにどの方法で催促しますか？`,
  report_a_user: ({ username }: Values<'username'>) => `${username}さんを通報`,
  reported: '通報済み',
  // The promise that only the support team reads the report is part of the text; it has to be
  // reworded if reports ever become visible to others.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `${username}さんが何をしたか教えてください。サポートチームだけが読みます。`,
  DIALOGS_CLOSE: '閉じる',
  DIALOGS_NOTIFICATION: 'お知らせ',
  fiat_agency_registration: 'エージェントになる',

  // Disputes
  dispute_trade_dispute: '異議を申し立てる',
  dispute_trade_confirm_have_problem: 'どのような問題がありましたか？',
  dispute_trade_confirm_dont_see_deposit: '支払いを受け取っていません',
  dispute_trade_confirm_dont_see_depositor_name: '送金者の名前がない、または違う',
  dispute_trade_buyer_sent_incorrect_amount: '買い手が間違った金額を送った',
  dispute_trade_send_money_from_suspicious_account: '不審な口座から送金された',
  dispute_trade_already_paid: '支払ったのに、売り手がコインを渡さない',
  dispute_have_successful_remittance_receipt: '支払いの完了を示す控えがあります',
  dispute_trade_already_paid_with_successful_remittance_receipt: '支払って控えもあるのに、売り手がコインを渡さない',
  dispute_trade_information_payment_is_incorrect: '売り手の支払先の情報が間違っている',
  dispute_trade_dispute_not_to_negotiate: '価格の再交渉ではなく、実際に問題があるため異議を申し立てます',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin}は、選択したVantorixのウォレットに入ります。`,
  // Despite the key, the coin is an argument: ETH gives "ETHがウォレットに入りました。". The same holds for the
  // neighbouring entries whose keys mention btc.
  btc_credited: ({ coin }: Values<'coin'>) => `${coin}がウォレットに入りました。`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `${coin}の受け取りアドレス`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `${coin}が送られるまでの時間`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `${coin}はこのアドレスに送られました`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      取引が完了すると、{coin}は <VText bold>{address}</VText> に送られます。
    </VText>
  ),
  // The variant for coins whose address needs a destination tag as well;
  // trade_btc_will_be_withdrawn_to has the same sentence without it. The tag is bold like the
  // address because both must be right for the coins to arrive.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      取引が完了すると、{coin}は <VText bold>{address}</VText>&nbsp;に送られます。宛先タグ：
      <VText bold>{destination_tag}</VText>。
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>現在の価格：</VText>
      {currentPrice}。<VText>受け取り：{receiveCoin}。</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'コインの送り先',
  // Asks for the address to be compared after pasting, since malware can swap a copied address and
  // a coin transfer can't be called back.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `ご自身の${COIN}アドレスか確かめてください。端末がウイルスに感染していると、コピーしたときにアドレスがすり替えられている可能性があります。`,
  deposit_address: '入金アドレス',
  choose_network: 'ネットワークを選択',
  // Names both network and coin, because an address alone doesn't show which network it belongs
  // to. When the network can't be determined, the next entry tells the reader to send nothing yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `${network}ネットワークで${coin}だけを送ってください。ほかのネットワークで送ったコインは失われます。`,
  trade_deposit_network_unknown:
    'まだ何も送らないでください。このアドレスがどのネットワークのものか確認できません。先にサポートチームにご連絡ください。',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `取引${ref}`,
  trade_ref_title: '取引番号',
  trade_trade_with: '取引相手',
  trade_deposit_code: '入金番号',
  withdrawal_code: ({ ref }: Values<'ref'>) => `出金${ref}`,
  quantity_sent: '送る額',
  quantity_received: '受け取る額',
  deposit_fee: '入金手数料',
  estimated_transfer_fee: '送金手数料（概算）',
  transaction_tds_deduction_operation: '税金（TDS）',
  p2p_trade_amount_before_tds_deduction: '税引前',
  supported_fiat_point: 'ボーナス',
  copied_to_clipboard: 'コピーしました',
  live_chat: 'チャット',
  trade_to: '宛先',
  trade_to_fiat_token: 'ウォレットへ',
  trade_fiat_amount_as_buyer: '支払う額',
  trade_fiat_amount_as_seller: '受け取る額',
  trade_fiat_amount_as_maker_buyer: '送る額',
  trade_fiat_amount_as_taker_buyer: '入金する額',
  trade_fiat_amount_as_taker_seller: '出金する額',
  similar_vtxes: '届いた支払い',
  transaction_amount: '金額',
  transaction_description: 'メッセージ',

  // Paying
  bank_payment_ref: '振込メッセージ',
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `売り手の銀行は${bank_name}です。同じ銀行に口座をお持ちなら、そこから支払うと、通常すぐに届きます。`,
  // bank_name is the bank that can't take this payment and suggested_bank_name the one to use
  // instead. Swapping them would send the buyer to the wrong bank.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `${bank_name}にはこの支払いを受け取れる口座がありません。${suggested_bank_name}に送金してください。時間がかかることがあります。`,
  // The explicit {' '} keeps a space after the link, which the line break would otherwise swallow.
  // The sentence also covers a buyer with too little balance: the seller's coins stay unlocked and
  // can be sold to someone else.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      売却に <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency}ウォレット</ExternalLink>{' '}
      を使うと、買い手に十分な残高があれば、取引はすぐに完了します。残高が足りない場合、お客様のコインはロックされないので、ほかの人に売却できます。
    </VText>
  ),
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      支払いに <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency}ウォレット</ExternalLink>{' '}
      を使うと、入金が時間内に届けば、取引はすぐに完了します。遅れた場合は{currency}
      を残高に加えるので、次の取引をすぐに完了できます。
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `この取引は終了しましたが、${currency}の入金は失われません。届き次第、ウォレットに加えます。`,
  ready_to_transfer: '支払う準備ができました',
  i_will_input_amount: 'この金額ちょうどを送ります',
  i_will_input_memo: 'この振込メッセージを使います',
  please_input: ({ value }: Values<'value'>) => `${value}を入力してください`,
  // The memo is shown in bold, to be used as it stands. The words that follow are examples of what
  // to keep out of the transfer message, not a complete list.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      振込メッセージには <VText bold>{memo}</VText>{' '}
      を使い、Vantorix、BTC、USDT、ETHなど、暗号資産に関することは何も書かないでください。
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>銀行の振込完了の控えをアップロードしてください。金額、日付、両者の名前が写っている必要があります。</Li>
      </Ul>
    </VText>
  ),
  // The words the buyer writes on the receipt are the ones the seller looks for in
  // cash_deposit_verification_instruction, so change both together. Tearing the receipt after
  // writing on it marks it as used for this one trade.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          控えに次のように書いてください：「{seller} {ref}から{siteName()}で{COIN}を購入（IRREVERSIBLE）」
        </Li>
        <Li>控えを半分に破ってください。</Li>
        <Li>両方の半分がはっきり写った写真を撮り、ここにアップロードしてください。</Li>
      </Ol>
    </VText>
  ),
  // The seller's half of the cash check. It accepts the phrase in any language, since buyer and
  // seller may read the site in different ones, but still asks for both torn halves to be clearly
  // visible.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>控えの写真に次のものが写っている場合だけ、支払いを確定してください：</VText>
      <Ol>
        <Li>
          「{seller} {ref}から{siteName()}で{COIN}を購入（IRREVERSIBLE）」という言葉（どの言語でも可）
        </Li>
        <Li>破った控えの両方の半分が、はっきりと</Li>
      </Ol>
    </>
  ),
  payment_receipt: '支払いの控え',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `${user}さんにメッセージ`,
  upload_proof: '支払いの控え',
  chat_picture_seen_by: 'この画像は買い手に見えます。異議申し立てがあれば、サポートチームにも見えます。',
  upload_proof_desc: '控えの画像があると、売り手が支払いを確認しやすくなり、異議申し立てのときには証拠になります。',
  // Shown with the partner's pictures, and reminds the reader that a picture proves nothing by
  // itself: the money has to be seen in the account. trade_no_proofs_of is the wording for when
  // there are none yet.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `${partner}さんからの画像です。画像は偽造できるので、本当に着金しているか確かめてください。`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner}さんは、控えの画像をまだ追加していません。`,
  check_receipt_proof: 'これは自分の支払いの控えです',
  other_proof: 'これは別のものです',
  images_only: '画像のみ',
  card_code: 'ギフトカードのコード ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user}さんからの評価`,
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user}さんは、この取引をまだ評価していません。`,
  trade_feedback_positive: 'よい',
  trade_feedback_neutral: '普通',
  trade_feedback_negative: '悪い',
  trade_feedback_unrated: '未評価',
  trade_feedback_approved: '公開済み',
  trade_feedback_rejected: '不承認',
  trade_feedback_pending: '審査中',
  review_invitation_mobile_app: 'Vantorixはいかがですか？ストアでアプリを評価してください。',

  // Ways to remind
  remind_via_app: 'アプリで',
  remind_via_phone: '電話で',
};
