/*
 * Supplies the Traditional Chinese wording for trading between users: opening a trade, asking to
 * trade in another country, quick buying and selling, following trades, chat, deposits, publishing
 * an offer and payment details. Fixed sentences are plain strings, while sentences with variable
 * parts are functions that take one object of named values, so a value can stand wherever Chinese
 * word order wants it. Entries that need bold text, a pressable link or a button's name return
 * VText elements instead of strings. The table keeps no state and formats no numbers itself, so
 * amounts must arrive ready to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The English table comes in through a type import and serves here for its shape alone, so it adds
 * nothing to this module at run time. Keys and placeholder names are the contract with the code
 * that looks texts up. Wording can change freely, but a renamed key or placeholder has to change
 * in the English table and at its callers too.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: '請驗證手機號碼，再開始這筆交易。',
  account_verification_is_required_to_buy: '請完成身分驗證，再開始這筆交易。',
  trade_require_kyc_message: '請完成身分驗證，再開始這筆交易。',
  buyer_sending_bank_name_label: '您用哪家銀行付款？',
  buyer_sending_bank_name_confirming_label: '我的銀行與賣家的不同。我明白款項可能要到下一個工作天才入帳。',
  other_bank: '其他銀行',
  choose_transfer_bank: '選擇您的銀行',
  choose_transfer_bank_description: '我們會顯示最適合您銀行的賣家帳戶，讓款項更快入帳。',
  deposit_from_bank_name: '付款銀行',
  // Typed with Nodes and built as markup because the code sits inside a nested bold VText. In a
  // template string an element passed as errorCode would turn into "[object Object]".
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      為您尋找交易對方時出錯了。如果反覆出現，請把此編號告訴客服：<VText bold>{errorCode}</VText>。
    </VText>
  ),

  trade_change_amount: '修改金額',
  // The spaces around the value set a Latin username apart from the Chinese characters. They
  // belong to the wording, so callers pass the name without padding.
  trade_buying_from: ({ username }: Values<'username'>) => `向 ${username} 買`,
  trade_selling_to: ({ username }: Values<'username'>) => `賣給 ${username}`,
  trade_how_it_goes: '接下來的步驟',
  trade_ready_to_open: '可以開始交易了',
  trade_open: '開始交易',
  // Tells the buyer the order that protects them: the seller's coin is locked when the trade
  // opens, and payment waits until the trade page asks for it. Rewording must not suggest paying
  // earlier.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `交易開始時，我們會為您鎖定賣家的 ${coin}。交易頁面提示付款後，您再付款。`,
  // The seller's side of the same lock. It names both ways the coin can reach the buyer: the
  // seller confirms the payment, or support does so after a dispute.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `買家付款之前，我們會鎖定您的 ${coin}。只有付款確認後，買家才會收到：由您確認，如有申訴，則由我們的客服確認。`,
  trade_pay_from_own_account: '請用您本人名下的帳戶付款，轉帳備註中不要提到幣或加密貨幣。',
  trade_do_not_explain_again: '我知道了，不再顯示。',
  // The text adds no currency, so money has to carry its own: "500 TWD" reads as 500 TWD leaving
  // the wallet as soon as the trade opens.
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `您一開始交易，${money} 就會從您的錢包扣除。`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `您會立即收到 ${coin}，不用再付其他款項。`,
  // The unit 分鐘 is part of the sentence, so minutes is a bare number such as 15. The second half
  // matters to the buyer: while the trade waits for money, no coin is locked for them.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `如果您的錢包餘額不足，交易最多等待 ${minutes} 分鐘，直到您的錢到位。在此之前，幣不會為您鎖定。`,
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) => `您的 ${coin} 會自動轉給買家，不用您操作。`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} 會從買家的錢包轉入您的錢包。`,
  // The same wait as seen by the seller. It needs coin as well as minutes, because it ends by
  // saying that the coin still belongs to the seller until the money arrives.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `如果買家的錢包餘額不足，交易最多等待 ${minutes} 分鐘，直到錢到位。在此之前，${coin} 仍歸您所有。`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `立即支付 ${money}`,
  // Expects the quantity and the coin together, for example "100 USDT", as the counterpart of the
  // pay label above. A bare symbol would lose the amount being sold.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `賣出 ${coins}`,
  trade_card_to_pay_with: '您用哪種禮品卡付款？',
  trade_card_to_get: '您想要哪種禮品卡？',
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `交易開始時，我們會為您鎖定賣家的 ${coin}。交易頁面提示後，您再傳送序號。`,
  trade_card_send_code_there: '請在交易頁面上傳送禮品卡的序號。我們的客服也能在那裡看到，方便幫助您。',
  // Values are matched by name, so the sentence can use minutes before coin although the type
  // lists them the other way round. The limit covers both sending the code and confirming it;
  // after that the coin returns to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `您有 ${minutes} 分鐘傳送序號並確認。逾時後，${coin} 會退回賣家。`,
  // Shown to the side that gives up the coin. Redeeming comes first because the transfer cannot be
  // undone, so a card with less than its full value has to be noticed before that step.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `請先兌換禮品卡，拿到全部面額後，再把 ${coin} 轉給買家。轉出後無法收回。`,
  trade_open_accepts_terms: '開始交易，即表示您同意這些條款。',
  trade_terms_of: ({ username }: Values<'username'>) => `${username} 的交易條款`,
  trade_your_bank: '您的銀行',
  trade_choose_bank: '選擇銀行',
  trade_service_to_pay_with: '您用哪一個付款？',
  trade_known_accounts: '您儲存的帳戶：',
  trade_where_you_are_paid: '您想用哪個帳戶收款？',
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) => `只有 ${username} 和我們的客服能看到。`,
  offer_publish_needs_phone: '請驗證手機號碼，再刊登廣告。',
  offer_publish_needs_documents: '廣告刊登前，請先完成身分驗證。您填寫的內容都會保留。',
  trade_search: '名稱、金額或交易編號',
  trade_verify_phone: '您的手機號碼',
  trade_opening: '正在開始交易',
  trade_opening_description: '需要幾秒鐘。請先不要付款。',
  trade_none_prepared: '還沒有可以開始的交易。請先選擇一筆報價。',
  trade_choose_offer: '查看報價',

  // Trading across countries
  document_type: '證件',
  note: '備註',
  submit_cross_country_trade_request_success: '我們已收到您的申請。結果會顯示在這裡。',
  document_photo: '證件照片',
  document_photo_required: '請新增證件照片。',
  passport: '護照',
  driving_license: '駕照',
  national_id: '身分證',
  // There are no spaces around country, unlike around usernames and coin symbols, because a
  // Chinese name runs on with the text: "日本" gives 在日本交易. A name in Latin letters would touch its
  // neighbours.
  cross_country_request_title: ({ country }: Values<'country'>) => `在${country}交易`,
  // Two countries are involved, but one is a value: the country that issued the document is
  // described in words, and country is the additional one being asked for.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `您可以在簽發您證件的國家刊登買幣廣告。如果也想在${country}刊登，請向我們送出一份證件。審核後，結果會顯示在這裡。`,
  // An application belongs to the market currently chosen, which is why the text sends the user to
  // switch market before asking for another country.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `您已經可以在${country}交易。要申請其他國家，請先切換到該國市場。`,
  cross_country_request_send: '送出申請',
  cross_country_request_pending: '審核中',
  cross_country_request_pending_text: '我們正在審核您的證件。您可以離開此頁面，有結果會通知您。',
  cross_country_request_approved: '已通過',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `您現在可以在${country}交易。`,
  cross_country_request_rejected: '未通過',
  cross_country_request_rejected_text: '我們無法接受這份證件。您可以送出另一份。',
  cross_country_request_again: '送出另一份證件',
  cross_country_request_sent_at: '送出時間',
  cross_country_request_none: ({ country }: Values<'country'>) => `您還沒有申請在${country}交易。`,
  cross_country_request_ask: '立即申請',
  cross_country_request_not_loaded: '您的申請載入失敗。',

  // Best offers for an amount
  noOffers: '目前沒有報價。刊登自己的廣告，讓別人來找您。',
  // Here amount and currency are separate and the text joins them with a space: "1,000" and "TWD"
  // become 1,000 TWD. An amount that already names its currency would show it twice.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `目前沒有 ${amount} ${currency} 的報價。換個金額試試，或刊登自己的廣告。`,
  no_ads_text: '這裡還沒有廣告',
  create_advertisement: '刊登廣告',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency} 錢包`,
  secure: '即時',
  upgrade_kyc_guide_message: '請完成身分驗證，再進行買賣。',
  price_impact: '價格影響',
  price_impact_warning: '價格影響較大',
  price_impact_explanation: '大額訂單會影響價格。這裡顯示您的價格比市價差多少。',
  // The value brings its own percent sign, as no % follows it here: "3.5%" is right, while a bare
  // 3.5 would read like a price difference.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `您要付的價格比市價高 ${formattedPriceImpactPercentage}。`,
  // 低 already states the direction, so the percentage has to come without a minus sign. "-2%"
  // would read as a negative amount below the market.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `您得到的價格比市價低 ${formattedPriceImpactPercentage}。`,
  agree_to_buy_with_worse_price: '我同意以此價格買入',
  agree_to_sell_with_worse_price: '我同意以此價格賣出',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `目前沒有其他用戶出售 ${amount}。`,
  // Takes the amount as one finished piece, currency included, unlike
  // noOffersWithAmountAndCurrency, which receives the two apart.
  quick_no_offers: ({ amount }: Values<'amount'>) => `目前沒有人接受 ${amount}。換個金額或付款方式試試。`,
  // near is the amount to try instead and must be above amount for the advice to make sense: with
  // amount "100 TWD" and near "500 TWD", the user is told to try 500 TWD or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) => `目前沒有人接受 ${amount}。請試試 ${near} 或更多。`,
  // The reverse case: near lies below amount, and the advice is to try that or less. Swapping this
  // entry with the one above would send the user the wrong way.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) => `目前沒有人接受 ${amount}。請試試 ${near} 或更少。`,
  // Says that the order was sent, not that it was filled, so the text does not promise coins that
  // have yet to arrive.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `您買入 ${coinCurrency} 的訂單已送出。`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `您賣出 ${coinCurrency} 的訂單已送出。`,
  // Despite the success in the key, the deposit is still open at this point: the wording says that
  // the money is awaited and asks the user to send it.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `我們正在等您儲值 ${currency}。請轉出款項來完成儲值。`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `您用 ${formattedFiatAmount} 買入約 ${formattedCoinAmount}。`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `買入 ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `賣出 ${coin}`,
  // 約 stands before the money here, whereas the buying sentence puts it before the coins. What the
  // user gives is stated as exact, and what they receive as approximate.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `您賣出 ${formattedCoinAmount}，約得 ${formattedFiatAmount}。`,
  quick_pool_fee: '手續費，已包含',
  quick_pool_explanation: '您是與 Vantorix 交易，不是與其他用戶。訂單一成交，您的錢包就會付款和收款。',
  quick_see_offer: '查看完整報價',
  // The coin arrives as quantity and symbol apart, but the total arrives whole with its currency.
  // For "3,200 TWD", "100" and "USDT" the question reads: pay 3,200 TWD to buy 100 USDT from this
  // user?
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `用 ${totalAmountFormatted} 向 ${user} 買入 ${coinAmount} ${coinCurrency}？`,
  // Uses the same values as the purchase question, but here the total is what the user receives.
  // The sentence has to keep that direction, since it is the last thing read before agreeing.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `以 ${totalAmountFormatted} 把 ${coinAmount} ${coinCurrency} 賣給 ${user}？`,
  // The two amounts are different sides of one deposit: fiatAmountFormatted is what the user
  // transfers to the other person, and fiatTokenAmountFormatted is what lands in the wallet.
  // Exchanging them would misstate the deal when the figures differ.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `向 ${user} 轉帳 ${fiatAmountFormatted}，您的錢包收到 ${fiatTokenAmountFormatted}？`,
  // Mirrors the deposit: the token amount now leaves the wallet and the fiat amount reaches the
  // bank account. The values keep their meaning while their roles in the sentence are reversed.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `從您的錢包向 ${user} 轉出 ${fiatTokenAmountFormatted}，您的銀行帳戶收到 ${fiatAmountFormatted}？`,
  // For a withdrawal paid out by something other than a bank account: method fills the place where
  // the sentence above says 銀行帳戶.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `從您的錢包向 ${user} 轉出 ${fiatTokenAmountFormatted}，透過 ${method} 收到 ${fiatAmountFormatted}？`,
  // 約 marks the coins as an estimate, while the money paid is stated as it is. Dropping it would
  // turn the estimate into a promise.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `用 ${formattedFiatAmount} 買入約 ${formattedCoinAmount}？`,
  // When selling, the estimate moves to the money received, matching you_sell_coin.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `賣出 ${formattedCoinAmount}，約得 ${formattedFiatAmount}？`,
  // Takes no values but is still a function, so the elements are created when the text is asked
  // for. The explicit {' '} keeps the gap before the link, because JSX drops whitespace that
  // contains a line break. openTradingPolicy is handed over uncalled, to run on the press rather
  // than while rendering.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      我已閱讀並同意{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        P2P 服務條款
      </VText>
    </VText>
  ),
  insufficient_balance: '餘額不足',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `您的 ${coin} 可用餘額不足`,
  // totalAmount is the money to add and brings its own currency; coin is what the user wants to
  // buy with it. The two are normally different currencies, so one cannot stand in for the other.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `請儲值 ${totalAmount}。錢包餘額足夠後，您就可以買入 ${coin}。`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `儲值 ${coin}`,
  kyc_required_notice: '請完成身分驗證，再開始這筆交易。',

  // My trades
  dashboard_escrow_active_trades: '進行中的交易',
  dashboard_escrow_disputed_trades: '申訴中的交易',
  dashboard_escrow_closed_trades: '已取消的交易',
  dashboard_escrow_completed_trades: '已完成的交易',
  reference: '交易編號',
  tradesNotFound: '這裡還沒有交易',
  download_csv_button: '把清單寄到我的信箱',
  download_trade_history_notice: '我們正在準備清單。幾分鐘後會寄到您的信箱。',
  download_trade_history_error: '清單準備失敗。請稍後重試。',
  time_remaining: '剩餘時間',
  // Chinese nouns have no plural form, so one template with the measure word 則 serves 1 and 20
  // alike. No separate singular is needed.
  trade_unread_messages: ({ count }: Values<'count'>) => `新訊息：${count} 則`,
  banker_open_trades: ({ count }: Values<'count'>) => `作為代理進行中的交易：${count} 筆`,
  banker_commission_now: '您的佣金',
  banker_commission_next: '交易增多後的佣金',
  value: '金額',
  tradeValue: '價值',
  time: '時間',
  tradePrefixBuyer: '（您買入）',
  tradePrefixSeller: '（您賣出）',

  // Followed trades
  follow: '追蹤',
  unfollow: '取消追蹤',
  followed_trades: '交易',
  // Refers to the button by its key, follow, instead of typing the label out, so the hint stays
  // tied to that entry. The line breaks around ButtonName leave no spaces, since JSX trims them,
  // and the quotation marks close tightly around the name.
  followed_none: () => (
    <VText>
      在已完成的交易上選擇「
      <ButtonName of="follow" />
      」，這裡就會顯示它今天值多少。
    </VText>
  ),
  followed_swaps: '兌換',
  followed_bought: ({ value }: Values<'value'>) => `已買入：${value}`,
  followed_sold: ({ value }: Values<'value'>) => `已賣出：${value}`,
  followed_worth_now: '現在價值',
  followed_buys_now: '這筆錢現在能買',
  trade_back_now: '現在反向交易',
  follow_trade_success: '您已追蹤這筆交易。',
  follow_trade_not_success: '追蹤失敗。請重試。',
  unfollow_trade_success: '您已取消追蹤這筆交易。',
  unfollow_trade_not_success: '操作未成功，您仍在追蹤這筆交易。請重試。',

  // Where the money of a trade goes
  trade_where_to_pay: '付款到這裡',
  trade_where_you_paid: '您付款到這裡',
  trade_where_you_get_paid: '您在這裡收款',
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} 在這裡收款`,
  trade_deposit_needs_details: '請多提供一些轉帳資訊，方便我們尋找',
  trade_faster_next_time: '讓下一筆交易更快',

  // Chat
  chat_with: '聊天：',
  quick_our_offer: 'Vantorix 的報價',
  chat_system: '系統',
  chat_auto_reply: '（自動回覆）',
  trade_status: '交易',
  opening: '進行中',
  trade_dispute: '申訴中',
  unknown: '未知',
  view_file: '開啟檔案',
  live_chat_enable_placeholder: '寫訊息',
  live_chat_disable_placeholder: '此聊天已關閉',
  // The limit is mentioned before the actual length, the reverse of the order in the type. With
  // most 500 and length 620 it says that 500 characters are allowed and 620 were written; mixing
  // them up would make nonsense of the advice to shorten.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `一則訊息最多 ${most} 個字元，您寫了 ${length} 個。請縮短，或分成兩則傳送。`,
  chat_support_team: '客服',
  chat_message_unreadable: '無法顯示這則訊息。',
  chat_unreadable: '目前無法顯示此聊天。交易不受影響。',
  chat_empty: '還沒有訊息',
  chat_new_messages: '新訊息',
  chat_earlier_messages: '更早的訊息',
  today: '今天',
  yesterday: '昨天',
  chat_sending: '傳送中…',
  chat_not_sent: '未傳送',
  chat_send_again: '重新傳送',
  chat_picture: '聊天中的圖片',
  chat_open_picture: '查看完整圖片',
  chat_add_picture: '新增圖片',
  chat_another_picture: '選擇其他圖片',
  chat_contact_warning: '這是電話號碼、電子郵件地址或其他聊天 App 嗎？只有在這裡達成的約定，我們才能提供幫助。',
  chat_no_contact: '不是，是其他內容',

  // Paying for an offer
  deposit_at_partner: '透過我們的支付合作夥伴線上付款',
  fiat_deposit_select_method: '您想如何付款？',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `您儲值 ${amount}。`,
  no_deposit_methods_available: '目前無法儲值此金額。換個金額試試，或稍後再來。',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: '或付款給正在提領、金額與此相同或更少的用戶',
  // Works like followed_none: the button is named through its key, escrow_create_offer, between
  // tight quotation marks. That is why this variant is a function returning markup while the
  // neighbouring ones are strings.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      目前無法儲值此金額。請點選「
      <ButtonName of="escrow_create_offer" />
      」，讓別人來找您。
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    '或付款給正在提領、金額與此相同或更少的用戶',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: '或付款給正在提領的用戶。部分付款可以得到獎勵。',
  link_an_account: '綁定銀行帳戶',
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `轉帳 ${amount} 到 ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `您會得到 ${amount} 獎勵`,
  deposit_no_withdrawals: '目前沒有人提領此金額或更少的金額。',
  deposit_linked_accounts: '您綁定的帳戶',
  // banks is inserted as one piece, so the names should already be joined in the Chinese manner,
  // such as with 、. A raw array would be turned into text with bare commas.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `您可以綁定這些銀行的帳戶：${banks}。`,

  // Publishing an offer
  offer_offer_created_successfully: '您的廣告已刊登。',
  offer_offer_created_successfully_and_adjusted: '您的廣告已刊登。我們依您目前的限額調低了數量。',
  offer_offer_created_successfully_and_disabled_due_to_aml: '您的廣告已儲存，但因您已達到目前等級的限額而關閉。',
  offer_offer_updated_successfully: '您的廣告已儲存。',
  offer_offer_updated_successfully_and_adjusted: '您的廣告已儲存。我們依您目前的限額調低了數量。',
  offer_offer_updated_successfully_and_disabled_due_to_aml: '您的廣告已儲存，但因您已達到目前等級的限額而關閉。',
  offer_title_sell: ({ coin }: Values<'coin'>) => `賣出 ${coin} 的廣告`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `買入 ${coin} 的廣告`,
  offer_total_amount_sell: '您要賣多少',
  offer_total_amount_buy: '您要買多少',
  offer_fee: '手續費',
  // An estimate for the whole quantity at the price entered now, so the amount has to be worked
  // out again when either of them changes.
  offer_sells_for: ({ amount }: Values<'amount'>) => `以您目前的價格，全部賣出後您得到 ${amount}。`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `以您目前的價格，全部買入後您付出 ${amount}。`,
  // The placeholder is COIN in capitals, and property names are case-sensitive: passing coin would
  // print "undefined" between the brackets. The two minimum-amount texts further down follow the
  // same spelling.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `單筆最大交易量（${COIN}）`,
  offer_largest_below_smallest: '最大值小於最小值。請修改其中一個。',
  offer_total_below_smallest: '這個數量小於您的單筆最小交易量。請輸入更大的數量，或調低最小值。',
  // The next four labels show one price from both sides. On a sell offer the taker is the buyer,
  // who pays; on a buy offer the taker is the seller, who receives. Hence 付 here and 得 in the
  // following one.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `買家每 ${coin} 付`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `賣家每 ${coin} 得`,
  // For the person who publishes the offer the verbs turn round: their sell offer brings money in
  // (得) and their buy offer costs money (付). The labels end on the verb so that the figure can
  // follow.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `您每 ${coin} 得`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `您每 ${coin} 付`,
  offer_dollar_rate: '您的美元匯率（每 1 美元）',
  // The text supplies both the 1 and 美元, so rate is a bare figure: coin "BTC" and rate "60,000"
  // say that 1 BTC is now worth 60,000 dollars.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `1 ${coin} 現在值 ${rate} 美元。您的價格會隨之變動。`,
  offer_margin: '市價的百分比',
  offer_market_price: ({ price }: Values<'price'>) => `市價：${price}`,
  offer_seen_by_buyers: '買家看到的樣子',
  offer_seen_by_sellers: '賣家看到的樣子',
  offer_fee_included: '含手續費',
  offer_best_now: '目前最佳報價',
  offers_by_side: '方向',
  offers_by_state: '狀態',
  offer_column_offer: '廣告',
  offer_column_price: '您的價格',
  offer_column_limits: '每筆交易',
  offer_column_payment: '付款方式',
  offer_column_seen: '對他人顯示',
  // place counts from 1, as 第 makes it a rank: place 3 and count 40 mean third among 40 offers.
  // offer_place_far says the same kind of thing without a number.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `價格在 ${count} 筆報價中排第 ${place}`,
  offer_place_far: '很多報價的價格更好',
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `您在 ${bank} 延長授權之前，沒有人能看到此廣告`,
  // The percent sign is written here, so percent is a bare number, unlike the price impact values.
  // One digit too many makes a price about ten times the market: 1,000 against 100 is 900% above.
  offer_price_far_above: ({ percent }: Values<'percent'>) => `這比市價高 ${percent}%。是不是多輸了一位數？`,
  // One digit too few leaves about a tenth of the market price: 10 against 100 is 90% below.
  // percent is positive, because 低 already gives the direction.
  offer_price_far_below: ({ percent }: Values<'percent'>) => `這比市價低 ${percent}%。是不是少輸了一位數？`,
  offer_look_again: '上面有幾項需要再檢查一下。',
  offer_publishing: '正在刊登您的廣告',
  offer_publishing_description: '需要幾秒鐘。',
  offer_none_prepared: '還沒有可以刊登的廣告。請先建立一則。',
  offer_step_1_description: '幣別和付款方式',
  offer_step_2_description: '價格和數量',
  offer_step_3_description: '交易條款',
  offer_unit_price: '單價',
  offer_enter_your_price: '您的價格',
  offer_order_limit: '單筆最小和最大交易量',
  offer_currency: '計價貨幣',
  offer_unit_price_explain:
    '您買賣一個幣付出或得到的價格。如有手續費，買家在此價格上另付，賣家則從中扣除，所以其他人看到的價格可能略有不同。',
  offer_payment_time_explain: '買家要在這段時間內付款並確認已付款。如果逾時，交易會取消，幣會退回賣家。',
  offer_payment_account: '您的收款帳戶',
  offer_choose_banks: '選擇銀行',
  offer_bank_missing: '請至少選擇一家銀行。',
  offer_choose_gift_cards: '選擇禮品卡',
  offer_gift_card_missing: '請至少選擇一種禮品卡。',
  offer_choose_services: '選擇支付服務',
  offer_service_missing: '請至少選擇一種支付服務。',
  offer_payment_account_missing: '請選擇收款帳戶，或新增新帳戶。',
  offer_payment_account_forget: '從清單中移除此帳戶？您的廣告會繼續使用它。',
  offer_payment_account_new: '新帳戶',
  offer_tags: '標籤',
  offer_auto_reply: '自動訊息',
  offer_auto_reply_explain: '交易一開始，對方就會收到。',
  // Addressed to an advertiser who offers more coin than they have available, so the buying in the
  // key is the other party's. Judge by the wording, not the key, when choosing between this text
  // and the next.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `您沒有這麼多可用的 ${coin}。請調低數量，或儲值更多。`,
  // The opposite case: the advertiser buys, and their fiat wallet sets the limit. maxQuantity is
  // counted in coin, not in fiat: "300" with USDT and TWD says that the TWD wallet is enough for
  // 300 USDT.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `您的 ${fiat} 錢包夠買 ${maxQuantity} ${coin}。請調低數量，或儲值更多 ${fiat}。`,
  // Both bounds are shares of the market price and need their own percent sign: min "80%" and max
  // "120%" give a range from 80% to 120% of it. The sentence names min first although the type
  // lists max first.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) => `請選擇市價 ${min} 至 ${max} 之間的價格。`,
  preview: '預覽',
  offer_form_preview_text: '看看其他人眼中的廣告。',
  offer_price_type_fixed: '固定價格',
  offer_price_type_dynamic: '隨市場浮動',
  offer_max_coin_price: '您願付的最高價',
  offer_min_coin_price: '您接受的最低價',
  offer_reference_exchange: '市價來源',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `單筆最小交易量（${COIN}）`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `至少 ${amount} ${COIN}`,
  payment_time_limit: '付款期限',
  // Built as markup because rate is shown bold and coloured inside the sentence. exchange is used
  // twice, which is fine for a node, as React can render the same element in two places. The
  // full-width brackets close around rate without stray spaces because JSX trims the line breaks.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      這是依 {exchange} 目前匯率計算的 {coin} 價格（匯率：
      <VText bold color="primary">
        {rate}
      </VText>
      ）。<VText color="base-light">{exchange} 的匯率一變，價格也隨之變動。</VText>
    </VText>
  ),
  offers_explain_terms: '告訴對方您看重什麼，例如您接受哪些銀行。',
  terms_of_trade_invalid: '請填寫您對此付款方式的交易條款。',
  allow_user_level_from: '對方的最低等級',
  not_set: '任何等級',
  advertisements: '廣告',
  market_buy_price: '市場買幣價',
  market_sell_price: '市場賣幣價',
  accept_bad_buy_price: '我同意以高於市價的價格買入',
  accept_bad_sell_price: '我同意以低於市價的價格賣出',

  // Payment details
  buy_more_than_missing: '您也可以多買一些。剩餘部分會留在您的錢包裡。',
  trade_payment_details: '收款資訊',
  vantorix_wallet: 'Vantorix 錢包',
  bank_name: '銀行',
  bank_account_number: '帳號',
  bank_account_name: '戶名',
  payment_method: '付款方式',
  ifsc_code: 'IFSC 代碼',
  document_id_number: '證件號碼',
  phone_number: '手機號碼',
  account_holder_looking: '正在向銀行查詢戶名…',
  account_holder_unknown: '查不到此帳戶的戶名。請先核對帳號，再自行輸入戶名。',
  linked_account: '已綁定的銀行帳戶',
  linked_accounts_none: '您目前沒有可用的已綁定銀行帳戶。',
  // The sample number is passed in, so its format can suit the account being entered, whereas the
  // e-mail hint below has its sample written into the text.
  account_check_phone: ({ example }: Values<'example'>) => `請輸入完整的手機號碼，例如 ${example}。`,
  account_check_email: '請輸入電子郵件地址，例如 linh@example.com。',
  trade_check_account_number: '這看起來不對。請從您的銀行 App 中複製。',
  invalid_bank_account_number: '此帳號看起來不對。請檢查後重試。',
  add_new: '新增',
  p2p_banking_notice_info: '選擇一個已綁定的銀行帳戶，銀行通知入帳後，我們就替您把幣轉給買家。',
  alipay_email: '支付寶帳號',
  alipay_qr_url: '支付寶 QR 碼',
  wechat_qr_url: '微信 QR 碼',
  offer_alipay_email: '支付寶帳號',
  offer_alipay_email_explain: '您支付寶帳號的電子郵件或手機號碼',
  offer_alipay_qr_url: '支付寶 QR 碼',
  offer_alipay_qr_url_explain: '供他人掃描、向您付款的圖片',
  offer_wechat_qr_url: '微信 QR 碼',
  offer_wechat_qr_url_explain: '供他人掃描、向您付款的圖片',
};
