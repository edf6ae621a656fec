/*
 * Collects the wording of the whole trade page: states, countdowns, payment steps, disputes,
 * withdrawal addresses, chat and ratings. It starts by spreading in p2pTradeNow, so callers find
 * both sets in one table. Text with plain blanks is built as a string, while sentences with bold
 * parts, links or button names return markup. Sentences refer to buttons by key, so renaming a key
 * such as trade_mark_as_paid means following it into both tables.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread stands first, so a key written again below would replace the one from p2pTradeNow.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: '開始',
  trade_seller_deposit: '幣已鎖定',
  trade_wait_for_buyer: '買家接受',
  trade_seller_wait_for_payment: '買家付款',
  trade_seller_fiat_token_wait_for_payment: '您收款',
  // The blank is spelled COIN in capitals, and names are case-sensitive: a value passed as coin
  // would leave undefined in the text.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `轉出 ${COIN}`,
  status_aborted: '未開始',
  status_processing: '進行中',
  trade_status_stopped: '已停止',
  status_delivered: '已送達',
  statusAwaiting: '等待幣入帳',
  statusAwaitingFiat: '等待儲值',
  statusUnpaid: '等待付款',
  statusPaid: '已標記付款',
  statusReleased: '已完成',
  processing: '正在確認付款',
  money_transfer: '轉出款項',
  buyer_notices_payment: '買家表示已付款',
  trade_decided_by_support: '由客服裁決',
  the_buyer_canceled: '買家已取消',
  trade_canceled_automatically: '已自動取消',
  trade_cancelled_title: '這筆交易已結束',
  trade_cancelled_automatically_title: '已逾時，這筆交易已取消',
  invalid_recipient: '收款人帳戶不存在',
  trade_disputed_title: '申訴中',
  trade_seller_unpaid: '等待付款',
  trade_seller_unpaid_fiat_token: '等待買家向您付款',
  fiat_deposit_step_complete_title: '已完成',
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `您儲值了 ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `您買入了 ${coin}`,
  // Selling a token that stands for a currency is shown as a withdrawal, and buying one as a
  // deposit. Ordinary coins keep the words for buying and selling.
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `您提領了 ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `您賣出了 ${coin}`,
  // This and the three after it repeat the titles above with an amount: 0.5 and 'BTC' give '您儲值了
  // 0.5 BTC'. The amount is printed as it comes, so rounding is left to the caller.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您儲值了 ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您買入了 ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您提領了 ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您賣出了 ${amount} ${coin}`,
  transaction_successful: '已完成',
  transaction_failed: '已取消',
  transaction_processing: '進行中',
  pickingBuyerStatusUnpaid: '接受交易',
  pickingBuyerStatusPicked: '轉出款項',
  pickingBuyerStatusUnpicked: '您沒有接受交易',
  pickingSellerStatusUnpaid: '等待買家接受',
  pickingSellerStatusPicked: '買家正在付款',
  pickingSellerStatusUnpicked: '買家沒有接受交易',

  // What has to happen now, and how long there is
  trade_time_left: '付款剩餘時間',
  time_left_to_transfer: '轉帳剩餘時間',
  time_left_to_pick: '接受交易的剩餘時間',
  trade_receiving_time_left: '買家付款的剩餘時間',
  trade_receiving_time_left_fiat_token: '買家向您付款的剩餘時間',
  trade_confirm_in_time: '確認付款的剩餘時間',
  trade_deposit_seller_message: '轉入幣的剩餘時間',
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      賣家確認您付款的<VText bold>剩餘時間</VText>
    </VText>
  ),
  trade_disputed_buyer_title_message: '我們的客服正在查證這筆交易。',
  trade_disputed_seller_title_message: '我們的客服正在查證這筆交易。',
  trade_disputed_buyer_warning:
    '如果您已付款，請現在就把付款證明的圖片傳到聊天中。沒有證明，幣可能會退回賣家。不要在此聊天之外達成任何約定。',
  trade_disputed_only_here: '不要在此聊天之外達成任何約定。',
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} 目前無法交易，我們的客服正在查證這筆交易。幣會一直鎖定。`,
  // The seller has nothing to do while the buyer tops up, and is paid automatically once the money
  // arrives.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      買家正在儲值 {CURRENCY}，用來買您的 {coin}。款項一入帳，<VText bold>您就會自動收到付款</VText>。您不用做任何事。
    </VText>
  ),
  // JSX drops whitespace at a line break, so {' '} is what keeps a space before the bold username.
  // trade_deposit_time_left differs in its reason for the transfer: starting the trade instead of
  // safekeeping.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      請把 <VText bold>{coin_amount}</VText> {coin} 轉到下方地址，我們會為這筆交易保管。網路確認儲值後，您與{' '}
      <VText bold>{buyer_username}</VText> 的交易立即開始。
    </VText>
  ),
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      請把 <VText bold>{coin_amount}</VText> {coin} 轉到下方地址，以便開始交易。網路確認儲值後，您與{' '}
      <VText bold>{buyer_username}</VText> 的交易立即開始。
    </VText>
  ),
  // A deposit that comes too late still belongs to the buyer: the trade is cancelled and the money
  // goes to the wallet of that currency.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `請依下方說明儲值 ${CURRENCY}。如果入帳太晚，交易會取消，款項會進入您的 ${CURRENCY} 錢包。`,
  // payment_window is a bare number of minutes used twice: 30 gives '30 分鐘' in both places. Paying
  // is not enough by itself; without the press in time the coin returns to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      您有 {payment_window} 分鐘向賣家付款並點選「
      <ButtonName of="trade_mark_as_paid" />
      」。如果您付了款，卻沒有在 {payment_window} 分鐘內點選「
      <ButtonName of="trade_mark_as_paid" />
      」，{coin} 會退回賣家，您可能會損失這筆錢。
    </VText>
  ),
  // Puts the money before the button, as pressing it hands the coin over for good.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      款項進入您的帳戶後，才能點選「
      <ButtonName of="trade_release" />
      」。點選後，您的 {coin} 會轉給買家，無法收回。
    </VText>
  ),
  // Gives the whole order in one text: transfer in full, add the proof, then mark as paid. The
  // next two entries split the proof and the marking into separate steps.
  trade_unpaid_buyer_warning: () => (
    <VText>
      請先全額轉帳。然後新增「
      <ButtonName of="upload_proof" />
      」，並點選「
      <ButtonName of="trade_mark_as_paid" />
      」，交易才能準時完成。
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      付款後，請新增「
      <ButtonName of="upload_proof" />
      」。
    </VText>
  ),
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      然後點選「
      <ButtonName of="trade_mark_as_paid" />
      」，讓賣家知道。
    </VText>
  ),
  // The label comes in as button_text instead of being named by key. The 15 minutes are part of
  // the sentence, so another period needs new wording. The line break after 15 turns into a single
  // space.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      付款後，請點選下方的「<VText bold>{button_text}</VText>」。否則交易會在 15
      分鐘後自動取消，您可能會損失已轉出的錢。
    </VText>
  ),
  // The order is reopen first, then mark as paid. A buyer who has paid must not pay again, and
  // support is the way out if reopening fails.
  trade_reopen_alert: () => (
    <VText>
      已經付款了？請點選「
      <ButtonName of="trade_reopen" />
      」，再點選「
      <ButtonName of="trade_mark_as_paid" />
      」。請勿再次付款。如果無法重新開啟，或有其他問題，請點選「
      <ButtonName of="contact_support" />
      」。
    </VText>
  ),
  trade_only_this_account: '只能付款到這筆交易中顯示的帳戶。如果訊息或交易條款中寫了別的帳戶，請勿付款到那裡。',
  // Money sent at night may show up the next morning, after the time for the trade has run out.
  // Marking as paid at once and adding proof keeps the coin from going back before then.
  trade_banks_rest_at_night: () => (
    <VText>
      深夜跨行轉帳，可能隔天早上才入帳。轉出款項後，請立即點選「
      <ButtonName of="trade_mark_as_paid" />
      」，並新增付款證明。沒有證明，幣可能在款項入帳前就退回給賣家。
    </VText>
  ),
  trade_content_transfer_exactly: () => (
    <VText>
      請<VText bold>一字不差地複製</VText>轉帳備註，以便查到您的付款。
    </VText>
  ),
  // Ties the payment to accounts linked with one phone number; a transfer from elsewhere is to be
  // taken as possible fraud.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        警告：
      </VText>
      只接受與手機號碼 {phone_number} 綁定的帳戶付來的款項。其他來源可能是詐騙。
    </VText>
  ),
  // Asks for the zeros to be counted because one missing digit is easy to overlook: 100,000 looks
  // much like 1,000,000 but is a tenth of it.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>小心詐騙。</VText>
      詐騙者可能只轉來遠低於約定的金額。轉出幣之前，請在您的帳戶中核對金額，數清每一個「0」。
    </VText>
  ),
  go_to_merchant_charge: '返回您的付款',
  go_to_investments: '返回您的投資',

  // Buttons and their questions
  trade_mark_as_paid: '我已付款給賣家',
  trade_release: '我已收到款項',
  trade_cancel: '取消交易',
  remittance_trade_cancel: '取消轉帳',
  trade_reopen: '重新開啟交易',
  boolean_yes: '是',
  boolean_no: '否',
  other_confirmation: '請確認',
  trade_confirm_fully_paid: '您已經全額轉帳了嗎？',
  trade_not_yet_received_payment: '我沒有收到款項',
  view_your_balance: '查看餘額',
  back_to_your_investment: '返回您的投資',
  back_to_page: ({ page }: Values<'page'>) => `返回：${page}`,
  complete_your_order: '完成您的訂單',
  trade_remind: '提醒',
  trade_remind_username_via: ({ username }: Values<'username'>) => `用什麼方式提醒 ${username}？`,
  report_a_user: ({ username }: Values<'username'>) => `檢舉 ${username}`,
  reported: '已檢舉',
  // Promises that the report is read by support alone, so the text must not be shown to the
  // reported user.
  report_dialog_desc: ({ username }: Values<'username'>) => `請告訴我們 ${username} 做了什麼。只有我們的客服能看到。`,
  DIALOGS_CLOSE: '關閉',
  DIALOGS_NOTIFICATION: '提示',
  fiat_agency_registration: '成為代理',

  // Disputes
  dispute_trade_dispute: '提出申訴',
  dispute_trade_confirm_have_problem: '出了什麼問題？',
  dispute_trade_confirm_dont_see_deposit: '我沒有收到付款',
  dispute_trade_confirm_dont_see_depositor_name: '沒有付款人姓名，或姓名不符',
  dispute_trade_buyer_sent_incorrect_amount: '買家轉來的金額不對',
  dispute_trade_send_money_from_suspicious_account: '款項來自可疑帳戶',
  dispute_trade_already_paid: '我已付款，但賣家沒有放幣',
  dispute_have_successful_remittance_receipt: '我有付款證明，顯示付款成功',
  dispute_trade_already_paid_with_successful_remittance_receipt: '我已付款並有付款證明，但賣家沒有放幣',
  dispute_trade_information_payment_is_incorrect: '賣家的收款資訊有誤',
  dispute_trade_dispute_not_to_negotiate: '我申訴是因為確有問題，不是為了重新議價',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} 會轉入您選擇的 Vantorix 錢包。`,
  btc_credited: ({ coin }: Values<'coin'>) => `您的 ${coin} 已到錢包。`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `接收 ${coin} 的地址`,
  // Ends without a time: it is the label of a countdown, and the remaining time has to follow it.
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `距離 ${coin} 轉出還有`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `您的 ${coin} 已轉到此地址`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      交易完成後，您的 {coin} 會轉到 <VText bold>{address}</VText>。
    </VText>
  ),
  // The no-break space keeps the address and the words after it from being parted at a line end.
  // For coins whose address needs a tag as well; trade_btc_will_be_withdrawn_to serves the rest.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      交易完成後，您的 {coin} 會轉到地址 <VText bold>{address}</VText>&nbsp;並附上地址標籤{' '}
      <VText bold>{destination_tag}</VText>
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>目前價格：</VText>
      {currentPrice}。<VText>您將得到 {receiveCoin}。</VText>
    </VText>
  ),
  your_coin_withdrawal_address: '您的幣將轉到',
  // Asks for a check after pasting, because malware can swap an address while it is copied.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `請核對這是您的 ${COIN} 地址。如果您的裝置中了病毒，地址可能在複製時被替換。`,
  deposit_address: '儲值地址',
  choose_network: '選擇網路',
  // Coins sent over another network are described as lost, so network must be the one the shown
  // address belongs to. If that is not known, trade_deposit_network_unknown tells the seller not
  // to send yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `只能透過 ${network} 網路轉 ${coin}。透過其他網路轉來的幣會遺失。`,
  trade_deposit_network_unknown: '請先不要轉幣。我們無法確定這個地址屬於哪個網路。請先聯絡客服。',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `交易 ${ref}`,
  trade_ref_title: '交易編號',
  trade_trade_with: '交易對方',
  trade_deposit_code: '儲值編號',
  withdrawal_code: ({ ref }: Values<'ref'>) => `提領 ${ref}`,
  quantity_sent: '您轉出',
  quantity_received: '您收到',
  deposit_fee: '儲值手續費',
  estimated_transfer_fee: '預估轉帳手續費',
  transaction_tds_deduction_operation: '稅款（TDS）',
  p2p_trade_amount_before_tds_deduction: '稅前',
  supported_fiat_point: '獎勵',
  copied_to_clipboard: '已複製',
  live_chat: '聊天',
  trade_to: '轉到',
  trade_to_fiat_token: '轉入您的錢包',
  trade_fiat_amount_as_buyer: '您付款',
  trade_fiat_amount_as_seller: '您收到',
  trade_fiat_amount_as_maker_buyer: '您轉出',
  trade_fiat_amount_as_taker_buyer: '您儲值',
  trade_fiat_amount_as_taker_seller: '您提領',
  similar_vtxes: '已入帳的款項',
  transaction_amount: '金額',
  transaction_description: '備註',

  // Paying
  bank_payment_ref: '轉帳備註',
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `賣家使用 ${bank_name}。如果您也有這家銀行的帳戶，請用它付款：通常立即入帳。`,
  // Names two banks: the first has no account to take this payment, the second is where to pay
  // instead, perhaps with a longer wait.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `${bank_name} 沒有帳戶可以接收這筆付款。請轉到 ${suggested_bank_name}；入帳時間可能較長。`,
  // Explains that a buyer without enough balance does not tie up the seller's coin, which stays
  // free to be sold to others. The entry for buyers links to the same help article.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      賣幣時使用您的 <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} 錢包</ExternalLink>
      ，只要買家餘額足夠，交易就會即時完成。如果餘額不足，我們不會鎖定您的幣，您可以賣給別人。
    </VText>
  ),
  // A late deposit is not lost but added to the balance, where it can make the next trade instant.
  // The {' '} after currency keeps the space that the line break would drop.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      付款時使用您的 <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} 錢包</ExternalLink>
      ，只要儲值準時入帳，交易就會即時完成。如果入帳晚了，我們會把 {currency}{' '}
      計入您的餘額，您的下一筆交易就可以即時完成。
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `這筆交易已結束，但您儲值的 ${currency} 不會遺失。入帳後，我們會計入您的錢包。`,
  ready_to_transfer: '我準備好付款了',
  i_will_input_amount: '我會轉帳的準確金額',
  i_will_input_memo: '我會填寫的轉帳備註',
  please_input: ({ value }: Values<'value'>) => `請輸入 ${value}`,
  // The note has to be the memo alone. Crypto words are ruled out, and the examples show which
  // kind is meant.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      轉帳備註請填寫 <VText bold>{memo}</VText>，不要寫任何與加密貨幣有關的內容，例如 Vantorix、BTC、USDT 或 ETH。
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>請上傳銀行的轉帳確認。上面必須顯示金額、日期和雙方姓名。</Li>
      </Ul>
    </VText>
  ),
  // The sentence to be written on the receipt must stay the same as in
  // cash_deposit_verification_instruction, where the payment is checked against it. With seller
  // 'amy', ref 'T12' and COIN 'BTC' it starts '向 amy T12 在' and ends '購買 BTC (IRREVERSIBLE)'.
  // Tearing the paper comes after writing, and the photo has to show both halves.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          在收據上寫：「向 {seller} {ref} 在 {siteName()} 購買 {COIN} (IRREVERSIBLE)」
        </Li>
        <Li>把收據撕成兩半。</Li>
        <Li>兩半都拍進一張清晰的照片，並上傳到這裡。</Li>
      </Ol>
    </VText>
  ),
  // Lists what the photo must show before the payment can be confirmed: the sentence, in any
  // language, and both halves. The fragment groups the paragraph and the list without adding an
  // element around them.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>只有收據照片顯示以下內容時，才能確認付款：</VText>
      <Ol>
        <Li>
          寫有「向 {seller} {ref} 在 {siteName()} 購買 {COIN} (IRREVERSIBLE)」，任何語言均可
        </Li>
        <Li>撕開的兩半收據都清晰可見</Li>
      </Ol>
    </>
  ),
  payment_receipt: '付款證明',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `給 ${user} 傳訊息`,
  upload_proof: '付款證明',
  chat_picture_seen_by: '買家能看到這張圖片；如有申訴，我們的客服也能看到。',
  upload_proof_desc: '付款證明的圖片能幫助賣家核對您的付款，也能在申訴中作為證據。',
  // Comes with the partner's pictures and reminds the reader that they can be forged; money in the
  // account is what counts.
  trade_proofs_of: ({ partner }: Values<'partner'>) => `${partner} 傳來的圖片。圖片可以偽造，請確認款項確實已入帳。`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} 還沒有新增付款證明的圖片。`,
  check_receipt_proof: '這是我的付款證明',
  other_proof: '這是其他內容',
  images_only: '僅限圖片',
  card_code: '禮品卡序號 ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} 的評價`,
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} 還沒有評價這筆交易。`,
  trade_feedback_positive: '好評',
  trade_feedback_neutral: '普通',
  trade_feedback_negative: '負評',
  trade_feedback_unrated: '未評價',
  trade_feedback_approved: '已公開',
  trade_feedback_rejected: '未通過',
  trade_feedback_pending: '審核中',
  review_invitation_mobile_app: '喜歡 Vantorix 嗎？請在 App 商店給我們評分。',

  // Ways to remind
  remind_via_app: 'App 內提醒',
  remind_via_phone: '打電話',
};
