/*
 * Supplies the Chinese wording for an open trade: its state, countdowns, warnings, buttons,
 * disputes, payment details, proofs and feedback. The p2pTradeNow entries are spread in first, so
 * an entry written here replaces one with the same key. Fixed wording is a plain string, while
 * wording with gaps or markup is a function that builds its result on each call. Functions
 * returning a string take Values and those returning markup with gaps take Nodes, since an element
 * can sit inside markup but not inside a template literal. Some sentences refer to buttons by key
 * through ButtonName, so renaming a button's key also affects the warnings.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * Typed against the English table, whose import is type-only and so loads no English text at run
 * time. Argument names are case-sensitive: COIN and coin are two different arguments, and a
 * template literal handed the wrong one would print "undefined".
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: '开始',
  trade_seller_deposit: '币已锁定',
  trade_wait_for_buyer: '买家接受',
  trade_seller_wait_for_payment: '买家付款',
  trade_seller_fiat_token_wait_for_payment: '您收款',
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `转出 ${COIN}`,
  status_aborted: '未开始',
  status_processing: '进行中',
  trade_status_stopped: '已停止',
  status_delivered: '已送达',
  statusAwaiting: '等待币到账',
  statusAwaitingFiat: '等待充值',
  statusUnpaid: '等待付款',
  statusPaid: '已标记付款',
  statusReleased: '已完成',
  processing: '正在核实付款',
  money_transfer: '转出款项',
  buyer_notices_payment: '买家表示已付款',
  trade_decided_by_support: '由客服裁定',
  the_buyer_canceled: '买家已取消',
  trade_canceled_automatically: '已自动取消',
  trade_cancelled_title: '这笔交易已结束',
  trade_cancelled_automatically_title: '已超时，这笔交易已取消',
  invalid_recipient: '收款人账户不存在',
  trade_disputed_title: '申诉中',
  trade_seller_unpaid: '等待付款',
  trade_seller_unpaid_fiat_token: '等待买家向您付款',
  fiat_deposit_step_complete_title: '已完成',
  // These four titles without an amount differ by side and by asset. Buying a fiat token reads as
  // a top-up (充值) and selling one as a withdrawal (提现), while a coin is bought (买入) or sold (卖出).
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `您充值了 ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `您买入了 ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `您提现了 ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `您卖出了 ${coin}`,
  // The same four verbs, now with an amount: amount "0.5" and coin "ETH" give "您充值了 0.5 ETH". The
  // amount is printed as it comes, so rounding and separators must be settled by the caller.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您充值了 ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您买入了 ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您提现了 ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `您卖出了 ${amount} ${coin}`,
  transaction_successful: '已完成',
  transaction_failed: '已取消',
  transaction_processing: '进行中',
  pickingBuyerStatusUnpaid: '接受交易',
  pickingBuyerStatusPicked: '转出款项',
  pickingBuyerStatusUnpicked: '您没有接受交易',
  pickingSellerStatusUnpaid: '等待买家接受',
  pickingSellerStatusPicked: '买家正在付款',
  pickingSellerStatusUnpicked: '买家没有接受交易',

  // What has to happen now, and how long there is
  trade_time_left: '付款剩余时间',
  time_left_to_transfer: '转账剩余时间',
  time_left_to_pick: '接受交易的剩余时间',
  trade_receiving_time_left: '买家付款的剩余时间',
  trade_receiving_time_left_fiat_token: '买家向您付款的剩余时间',
  trade_confirm_in_time: '核实付款的剩余时间',
  trade_deposit_seller_message: '充币的剩余时间',
  // The bold tag touches the text on both sides because Chinese has no space between words; a line
  // break inside this sentence would not add one either, as JSX drops it.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      卖家确认您付款的<VText bold>剩余时间</VText>
    </VText>
  ),
  trade_disputed_buyer_title_message: '我们的客服正在核查这笔交易。',
  trade_disputed_seller_title_message: '我们的客服正在核查这笔交易。',
  trade_disputed_buyer_warning:
    '如果您已付款，请现在就把付款凭证的图片发到聊天中。没有凭证，币可能会退回卖家。不要在此聊天之外达成任何约定。',
  trade_disputed_only_here: '不要在此聊天之外达成任何约定。',
  // The text promises that the coins stay locked, so it fits only a trade whose coins are already
  // held.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} 目前无法交易，我们的客服正在核查这笔交易。币会一直锁定。`,
  // Written for the seller. CURRENCY is the money the buyer is topping up and coin is what the
  // reader sells; swapping them would still compile but reverse the meaning.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      买家正在充值 {CURRENCY}，用来买您的 {coin}。款项一到账，<VText bold>您就会自动收到付款</VText>。您不用做任何事。
    </VText>
  ),
  // JSX drops whitespace at a line break, so the explicit {' '} is what keeps a space between 与
  // and the bold user name.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      请把 <VText bold>{coin_amount}</VText> {coin} 转到下方地址，我们会为这笔交易保管。网络确认充值后，您与{' '}
      <VText bold>{buyer_username}</VText> 的交易立即开始。
    </VText>
  ),
  // Takes the same arguments as trade_deposit, but gives starting the trade as the reason to send.
  // No time is printed here despite the key, so a countdown has to be shown beside it.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      请把 <VText bold>{coin_amount}</VText> {coin} 转到下方地址，以便开始交易。网络确认充值后，您与{' '}
      <VText bold>{buyer_username}</VText> 的交易立即开始。
    </VText>
  ),
  // A string, not markup, so CURRENCY must be plain text. It appears twice: as the money to send
  // and as the name of the wallet that receives a late payment.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `请按下方说明充值 ${CURRENCY}。如果到账太晚，交易会取消，款项会进入您的 ${CURRENCY} 钱包。`,
  // payment_window is a bare number of minutes, because the unit 分钟 follows it in the text. With
  // 30 the reader sees 30 分钟 twice, once as the time allowed and once as the limit for pressing
  // the button.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      您有 {payment_window} 分钟向卖家付款并点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。如果您付了款，却没有在 {payment_window} 分钟内点击“
      <ButtonName of="trade_mark_as_paid" />
      ”，{coin} 会退回卖家，您可能会损失这笔钱。
    </VText>
  ),
  // Warns the seller before a step that can't be undone, so the order matters: first money in the
  // account, then the button. The quotation marks hug the button name because the line breaks
  // around it vanish.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      款项进入您的账户后，才能点击“
      <ButtonName of="trade_release" />
      ”。点击后，您的 {coin} 会转给买家，无法收回。
    </VText>
  ),
  // The steps are in working order: transfer in full, add the proof, then mark as paid. The next
  // two entries give the last two steps separately.
  trade_unpaid_buyer_warning: () => (
    <VText>
      请先足额转账。然后添加“
      <ButtonName of="upload_proof" />
      ”，并点击“
      <ButtonName of="trade_mark_as_paid" />
      ”，交易才能按时完成。
    </VText>
  ),
  // Only the proof step, for a place where the transfer has been explained already.
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      付款后，请添加“
      <ButtonName of="upload_proof" />
      ”。
    </VText>
  ),
  // Opens with 然后 ("then"), so it reads properly only after another step, such as the proof text
  // above.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      然后点击“
      <ButtonName of="trade_mark_as_paid" />
      ”，让卖家知道。
    </VText>
  ),
  // The button's label comes in as button_text instead of through ButtonName, so the caller must
  // pass the wording that is really on the button. The 15 minutes are fixed in the sentence,
  // unlike payment_window in mark_as_paid_on_time.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      付款后，请点击下方的“<VText bold>{button_text}</VText>”。否则交易会在 15 分钟后自动取消，您可能会损失已转出的钱。
    </VText>
  ),
  // For a buyer who paid before the trade closed. Reopening comes before marking as paid, and the
  // warning against paying twice stands between those steps and the advice to contact support.
  trade_reopen_alert: () => (
    <VText>
      已经付款了？请点击“
      <ButtonName of="trade_reopen" />
      ”，再点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。请勿再次付款。如果无法重新开启，或有其他问题，请点击“
      <ButtonName of="contact_support" />
      ”。
    </VText>
  ),
  trade_only_this_account: '只能付款到这笔交易中显示的账户。如果消息或交易条款中写了别的账户，请勿付款到那里。',
  // Explains why marking as paid can't wait for the money to arrive: a transfer between banks late
  // at night may land only the next morning, after the coins could have gone back.
  trade_banks_rest_at_night: () => (
    <VText>
      深夜跨行转账，可能第二天早上才到账。转出款项后，请立即点击“
      <ButtonName of="trade_mark_as_paid" />
      ”，并添加付款凭证。没有凭证，币可能在款项到账前就退回给卖家。
    </VText>
  ),
  // Asks for an exact copy because the memo is what the payment is looked up by.
  trade_content_transfer_exactly: () => (
    <VText>
      请<VText bold>原样复制</VText>转账附言，以便查到您的付款。
    </VText>
  ),
  // The danger colour covers only the word 警告：; the rest keeps the normal colour. Line breaks
  // inside the inner VText add no spaces round the word.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        警告：
      </VText>
      只接受与手机号 {phone_number} 绑定的账户付来的款项。其他来源可能是诈骗。
    </VText>
  ),
  // Tells the seller to count the zeros, since an amount such as 100,000 in place of 1,000,000 is
  // easy to misread. It belongs before the release, which can't be reversed.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>谨防诈骗。</VText>骗子可能只转来远低于约定的金额。转出币之前，请在您的账户中核对金额，数清每一个“0”。
    </VText>
  ),
  go_to_merchant_charge: '返回您的付款',
  go_to_investments: '返回您的投资',

  // Buttons and their questions
  trade_mark_as_paid: '我已付款给卖家',
  trade_release: '我已收到款项',
  trade_cancel: '取消交易',
  remittance_trade_cancel: '取消转账',
  trade_reopen: '重新开启交易',
  boolean_yes: '是',
  boolean_no: '否',
  other_confirmation: '请确认',
  trade_confirm_fully_paid: '您已经足额转账了吗？',
  trade_not_yet_received_payment: '我没有收到款项',
  view_your_balance: '查看余额',
  back_to_your_investment: '返回您的投资',
  // page is the visible title of the target, not a path, because it is printed straight after the
  // colon.
  back_to_page: ({ page }: Values<'page'>) => `返回：${page}`,
  complete_your_order: '完成您的订单',
  trade_remind: '提醒',
  trade_remind_username_via: ({ username }: Values<'username'>) => `用什么方式提醒 ${username}？`,
  report_a_user: ({ username }: Values<'username'>) => `举报 ${username}`,
  reported: '已举报',
  // States who can read the report, so this sentence has to change if reports become visible to
  // others.
  report_dialog_desc: ({ username }: Values<'username'>) => `请告诉我们 ${username} 做了什么。只有我们的客服能看到。`,
  DIALOGS_CLOSE: '关闭',
  DIALOGS_NOTIFICATION: '提示',
  fiat_agency_registration: '成为代理',

  // Disputes
  dispute_trade_dispute: '提交申诉',
  dispute_trade_confirm_have_problem: '出了什么问题？',
  dispute_trade_confirm_dont_see_deposit: '我没有收到付款',
  dispute_trade_confirm_dont_see_depositor_name: '付款人姓名缺失或不一致',
  dispute_trade_buyer_sent_incorrect_amount: '买家转来的金额不对',
  dispute_trade_send_money_from_suspicious_account: '款项来自可疑账户',
  dispute_trade_already_paid: '我已付款，但卖家没有放币',
  dispute_have_successful_remittance_receipt: '我有凭证，能证明付款成功',
  dispute_trade_already_paid_with_successful_remittance_receipt: '我已付款并有凭证，但卖家没有放币',
  dispute_trade_information_payment_is_incorrect: '卖家的收款信息有误',
  dispute_trade_dispute_not_to_negotiate: '我申诉是因为确有问题，不是为了重新议价',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} 会转入您选择的 Vantorix 钱包。`,
  // Despite btc in the key, the coin is an argument; passing "USDT" gives "您的 USDT 已到钱包。".
  btc_credited: ({ coin }: Values<'coin'>) => `您的 ${coin} 已到钱包。`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `接收 ${coin} 的地址`,
  // An unfinished phrase, "time until the coin is sent", meant to be followed by a countdown.
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `距离 ${coin} 转出还有`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `您的 ${coin} 已转到此地址`,
  // Speaks of the future, whereas trade_btc_withdrew_to above is for coins already sent. The
  // address is bold so that it can be checked.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      交易完成后，您的 {coin} 会转到 <VText bold>{address}</VText>。
    </VText>
  ),
  // For addresses that also need a tag. Without a destination_tag the sentence would end in
  // nothing, so use the entry above in that case. The &nbsp; keeps the address and the following
  // words from being split at that space.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      交易完成后，您的 {coin} 会转到地址 <VText bold>{address}</VText>&nbsp;并附上地址标签{' '}
      <VText bold>{destination_tag}</VText>
    </VText>
  ),
  // The labels have their own VText, while currentPrice sits directly in the outer one and can
  // bring its own styling.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>当前价格：</VText>
      {currentPrice}。<VText>您将得到 {receiveCoin}。</VText>
    </VText>
  ),
  your_coin_withdrawal_address: '您的币将转到',
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `请核对这是您的 ${COIN} 地址。如果您的设备中了病毒，地址可能在复制时被替换。`,
  deposit_address: '充值地址',
  choose_network: '选择网络',
  // Needs a known network name; when the network can't be determined,
  // trade_deposit_network_unknown tells the reader not to send anything.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `只能通过 ${network} 网络转 ${coin}。通过其他网络转来的币会丢失。`,
  trade_deposit_network_unknown: '请先不要转币。我们无法确定这个地址属于哪个网络。请先联系客服。',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `交易 ${ref}`,
  trade_ref_title: '交易编号',
  trade_trade_with: '交易对方',
  trade_deposit_code: '充值编号',
  withdrawal_code: ({ ref }: Values<'ref'>) => `提现 ${ref}`,
  quantity_sent: '您转出',
  quantity_received: '您收到',
  deposit_fee: '充值手续费',
  estimated_transfer_fee: '预计转账手续费',
  transaction_tds_deduction_operation: '税款（TDS）',
  p2p_trade_amount_before_tds_deduction: '税前',
  supported_fiat_point: '奖励',
  copied_to_clipboard: '已复制',
  live_chat: '聊天',
  trade_to: '转到',
  trade_to_fiat_token: '转入您的钱包',
  trade_fiat_amount_as_buyer: '您付款',
  trade_fiat_amount_as_seller: '您收到',
  trade_fiat_amount_as_maker_buyer: '您转出',
  trade_fiat_amount_as_taker_buyer: '您充值',
  trade_fiat_amount_as_taker_seller: '您提现',
  similar_vtxes: '已到账的款项',
  transaction_amount: '金额',
  transaction_description: '附言',

  // Paying
  bank_payment_ref: '转账附言',
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `卖家使用 ${bank_name}。如果您也有这家银行的账户，请用它付款：通常立即到账。`,
  // The two banks have opposite roles: bank_name is the one that can't take the payment,
  // suggested_bank_name the one to pay instead.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `${bank_name} 没有账户可以接收这笔付款。请转到 ${suggested_bank_name}；到账时间可能较长。`,
  // The seller's version, with a fallback when the buyer's balance is short. It passes the same
  // article number and 'en' to helpArticle as the buyer's version below, so change both links
  // together.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      卖币时使用您的 <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} 钱包</ExternalLink>,
      只要买家余额充足，交易就会即时完成。如果余额不足，我们不会锁定您的币，您可以卖给别人。
    </VText>
  ),
  // The buyer's version: a late top-up is credited to the balance and helps the next trade, not
  // this one.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      付款时使用您的 <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} 钱包</ExternalLink>,
      只要充值按时到账，交易就会即时完成。如果到账晚了，我们会把 {currency} 计入您的余额，您的下一笔交易就可以即时完成。
    </VText>
  ),
  // Only for a trade that has ended while its top-up is still under way; it promises a credit to
  // the wallet, not a reopened trade.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `这笔交易已结束，但您充值的 ${currency} 不会丢失。到账后，我们会计入您的钱包。`,
  ready_to_transfer: '我准备好付款了',
  i_will_input_amount: '我会转账的准确金额',
  i_will_input_memo: '我会填写的转账附言',
  please_input: ({ value }: Values<'value'>) => `请输入 ${value}`,
  // memo is bold because it must be typed as shown. The crypto names are examples of what to keep
  // out of a bank memo.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      转账附言请填写 <VText bold>{memo}</VText>，不要写任何与加密货币有关的内容，例如 Vantorix、BTC、USDT 或 ETH。
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>请上传银行的转账确认。上面必须显示金额、日期和双方姓名。</Li>
      </Ul>
    </VText>
  ),
  // The sentence to write on the receipt has to match the one in
  // cash_deposit_verification_instruction. siteName() is called when the text is built, not when
  // the module loads.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          在回执上写：“向 {seller} {ref} 在 {siteName()} 购买 {COIN} (IRREVERSIBLE)”
        </Li>
        <Li>把回执撕成两半。</Li>
        <Li>两半都拍进一张清晰的照片，并上传到这里。</Li>
      </Ol>
    </VText>
  ),
  // The checking side of the instruction above: same sentence, same argument order, both halves
  // visible. It accepts any language, so a receipt written in English also passes. A fragment is
  // the root here because the list stands beside the VText.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>只有回执照片显示以下内容时，才能确认付款：</VText>
      <Ol>
        <Li>
          写有“向 {seller} {ref} 在 {siteName()} 购买 {COIN} (IRREVERSIBLE)”，任何语言均可
        </Li>
        <Li>撕开的两半回执都清晰可见</Li>
      </Ol>
    </>
  ),
  payment_receipt: '付款凭证',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `给 ${user} 发消息`,
  upload_proof: '付款凭证',
  chat_picture_seen_by: '买家能看到这张图片；如有申诉，我们的客服也能看到。',
  upload_proof_desc: '付款凭证的图片能帮助卖家核对您的付款，也能在申诉中作为证据。',
  // Carries its own warning that pictures can be forged, so the reader is told to check the
  // account and not rely on the image.
  trade_proofs_of: ({ partner }: Values<'partner'>) => `${partner} 发来的图片。图片可以伪造，请核实款项确实已到账。`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} 还没有添加付款凭证的图片。`,
  check_receipt_proof: '这是我的付款凭证',
  other_proof: '这是其他内容',
  images_only: '仅限图片',
  card_code: '礼品卡卡密 ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} 的评价`,
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} 还没有评价这笔交易。`,
  trade_feedback_positive: '好评',
  trade_feedback_neutral: '中评',
  trade_feedback_negative: '差评',
  trade_feedback_unrated: '未评价',
  trade_feedback_approved: '已发布',
  trade_feedback_rejected: '未通过',
  trade_feedback_pending: '审核中',
  review_invitation_mobile_app: '喜欢 Vantorix 吗？请在应用商店给我们评分。',

  // Ways to remind
  remind_via_app: '应用内提醒',
  remind_via_phone: '打电话',
};
