/*
 * Supplies the Japanese wording around a trade rather than inside it: the checks before opening
 * one, quick trades and their confirmations, trade lists, followed trades, chat, deposits,
 * publishing an offer and payment details. Fixed phrases are plain strings; entries typed with
 * Values build a template string, and the few that need bold text, a button name or a link return
 * markup. The table is typed against the English one, imported as a type only. It holds no state
 * and does no formatting, so amounts, prices and percentages have to arrive ready to print.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * Keys are shared with the English table through the type, so an entry is renamed there and here
 * together; only the text on the right belongs to Japanese.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'この取引を始めるには、電話番号を認証してください。',
  account_verification_is_required_to_buy: 'この取引を始めるには、本人確認をしてください。',
  trade_require_kyc_message: 'この取引を始めるには、本人確認をしてください。',
  buyer_sending_bank_name_label: 'どの銀行から支払いますか？',
  buyer_sending_bank_name_confirming_label:
    '私の銀行は売り手の銀行と異なります。お金が届くのが翌営業日になる場合があることを理解しています。',
  other_bank: 'ほかの銀行',
  choose_transfer_bank: '銀行を選択',
  choose_transfer_bank_description: 'ご利用の銀行に最も適した売り手の口座を表示するので、お金がより早く届きます。',
  deposit_from_bank_name: '支払い元',
  // The code is set in bold so that the reader can quote it to support. The full stop stays
  // outside the bold element, so it isn't taken for part of the code.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      取引相手を探しているときに問題が発生しました。繰り返し発生する場合は、サポートチームにこの番号をお伝えください：
      <VText bold>{errorCode}</VText>。
    </VText>
  ),

  trade_change_amount: '金額を変更',
  // The particle carries the direction: から marks the person bought from, に in the next entry the
  // person sold to. Swapping them would reverse the meaning of the trade.
  trade_buying_from: ({ username }: Values<'username'>) => `${username}さんから購入`,
  trade_selling_to: ({ username }: Values<'username'>) => `${username}さんに売却`,
  trade_how_it_goes: 'この後の流れ',
  trade_ready_to_open: '取引を開始できます',
  trade_open: '取引を開始',
  // For the buyer: the seller's coin is locked when the trade opens, and payment must wait for the
  // trade page to ask for it. trade_your_coin_locked tells the seller the same event from the
  // other side.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `取引が始まると、売り手の${coin}はお客様のためにロックされます。支払うのは、必ず取引画面で案内が出てからにしてください。`,
  // Names the only two who can let the coin go after payment: the seller, or support in a dispute.
  // It reassures the seller that locking isn't yet handing over.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `お客様の${coin}は、買い手が支払う前にロックされます。買い手に渡るのは、お客様か、異議申し立ての場合はサポートチームが、支払いを確認した後だけです。`,
  trade_pay_from_own_account:
    'ご本人名義の口座から支払ってください。振込メッセージには、コインや暗号資産のことを書かないでください。',
  trade_do_not_explain_again: '理解しました。今後は表示しない。',
  // money is printed as it comes, so it needs its currency: "5,000円" gives
  // "すぐに5,000円がウォレットから引き落とされます". It warns that opening the trade is itself the payment, with no
  // later step to confirm it.
  trade_wallet_pays_now: ({ money }: Values<'money'>) =>
    `取引を開始すると、すぐに${money}がウォレットから引き落とされます。`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `${coin}をすぐに受け取れます。ほかに支払うものはありません。`,
  // The case where the wallet balance falls short. minutes is a bare number, so 30 reads "最大30分間",
  // and the reader learns that the coin isn't reserved while the trade waits for the deposit.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `ウォレットの残高が足りない場合、取引は最大${minutes}分間、入金を待ちます。それまで、コインはお客様のためにロックされません。`,
  // Wallet trades settle without the seller pressing a release button, which differs from bank
  // transfers, where the seller confirms the payment first.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `お客様の${coin}は自動的に買い手に渡ります。ご自身で渡す操作は不要です。`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) =>
    `買い手のウォレットから${money}がお客様のウォレットに届きます。`,
  // The seller's view of trade_wallet_can_wait: the same wait for a deposit, but worded as the
  // coin remaining the seller's own until the money is there.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `買い手のウォレットの残高が足りない場合、取引は最大${minutes}分間、入金を待ちます。それまで、${coin}はお客様のものです。`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `今すぐ${money}を支払う`,
  // coins is the whole quantity with its unit, such as "0.5 BTC", unlike coin in the entries
  // above, which is just the name. The template adds no number of its own.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `${coins}を売却`,
  trade_card_to_pay_with: 'どのギフトカードで支払いますか？',
  trade_card_to_get: 'どのギフトカードを受け取りますか？',
  // The gift card form of trade_coin_locked_for_you. The locking is the same, but what must wait
  // for the trade page is sending the code, because a code that has been read can't be taken back.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `取引が始まると、売り手の${coin}はお客様のためにロックされます。コードを送るのは、必ず取引画面で案内が出てからにしてください。`,
  trade_card_send_code_there:
    'ギフトカードのコードは、取引のページで送ってください。サポートチームもそこで見られるので、お手伝いできます。',
  // The time limit covers sending the code and confirming it. With 15 and BTC it says that both
  // must happen within 15 minutes, after which the BTC returns to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `${minutes}分以内にコードを送り、確定してください。それを過ぎると、${coin}は売り手に戻ります。`,
  // Redeeming comes before releasing because releasing is final: a card that proves empty or
  // already used afterwards would leave the seller without coin or money.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `先にギフトカードを引き換え、必ず全額を受け取ってから${coin}を渡してください。取り消せません。`,
  trade_open_accepts_terms: '取引を開始すると、この取引条件に同意したことになります。',
  trade_terms_of: ({ username }: Values<'username'>) => `${username}さんの取引条件`,
  trade_your_bank: 'ご利用の銀行',
  trade_choose_bank: '銀行を選択',
  trade_service_to_pay_with: 'どれで支払いますか？',
  trade_known_accounts: '保存した口座：',
  trade_where_you_are_paid: '代金をどこで受け取りますか？',
  // States exactly who sees the payout account, the partner and support, so the text depends on
  // who is really shown it.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `${username}さんとサポートチームだけに表示されます。`,
  offer_publish_needs_phone: 'オファーを公開するには、電話番号を認証してください。',
  offer_publish_needs_documents: '公開の前に、本人確認をお願いします。入力した内容はそのまま残ります。',
  trade_search: '名前、金額、取引番号',
  trade_verify_phone: '電話番号',
  trade_opening: '取引を開始しています',
  trade_opening_description: '数秒かかります。まだ何も支払わないでください。',
  trade_none_prepared: '開始できる取引がまだありません。先にオファーを選んでください。',
  trade_choose_offer: 'オファーを見る',

  // Trading across countries
  document_type: '書類',
  note: '備考',
  submit_cross_country_trade_request_success: '申請を受け付けました。結果はここに表示されます。',
  document_photo: '書類の写真',
  document_photo_required: '書類の写真を追加してください。',
  passport: 'パスポート',
  driving_license: '運転免許証',
  national_id: '国の身分証明書',
  cross_country_request_title: ({ country }: Values<'country'>) => `${country}で取引する`,
  // Explains the default, offers in the country that issued the identity document, before asking
  // for papers for another one. The country passed in is the additional one being requested.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `買いオファーは、本人確認書類を発行した国で作成できます。${country}でも作成するには、書類を送ってください。審査の結果はここに表示されます。`,
  // For a country that is already open to the user. Another one is requested by switching to that
  // country's market first, so the request follows the market in view and isn't chosen here.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `${country}ではすでに取引できます。別の国を申請するには、先にその国のマーケットに切り替えてください。`,
  cross_country_request_send: '申請を送る',
  cross_country_request_pending: '審査中',
  cross_country_request_pending_text: '書類を審査しています。このページを閉じてもかまいません。結果をお知らせします。',
  cross_country_request_approved: '承認済み',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `${country}で取引できるようになりました。`,
  cross_country_request_rejected: '承認されませんでした',
  cross_country_request_rejected_text: 'この書類は承認できませんでした。別の書類を送れます。',
  cross_country_request_again: '別の書類を送る',
  cross_country_request_sent_at: '送信日',
  cross_country_request_none: ({ country }: Values<'country'>) => `${country}での取引は、まだ申請していません。`,
  cross_country_request_ask: '今すぐ申請',
  cross_country_request_not_loaded: '申請を読み込めませんでした。',

  // Best offers for an amount
  noOffers: '現在、オファーはありません。ご自身でオファーを作成して、相手を待つこともできます。',
  // amount and currency come separately and are joined with a space, so 5000 and JPY read "5000
  // JPY". The quick_ entries further down take one amount with its currency already in it.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `現在、${amount} ${currency}のオファーはありません。別の金額を試すか、ご自身でオファーを作成してください。`,
  no_ads_text: 'ここにはまだオファーがありません',
  create_advertisement: 'オファーを作成',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency}ウォレット`,
  secure: '即時',
  upgrade_kyc_guide_message: '売買するには、本人確認をしてください。',
  price_impact: '価格への影響',
  price_impact_warning: '価格への影響が大きい',
  price_impact_explanation:
    '大きな注文は価格を動かします。これは、お客様の価格が市場価格よりどれだけ不利かを示します。',
  // The text adds no percent sign, so the value must bring it: "3.2%" gives
  // "市場価格より3.2%高く支払うことになります。". offer_price_far_above does the opposite and adds the sign itself.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `市場価格より${formattedPriceImpactPercentage}高く支払うことになります。`,
  // For a seller a bad price means receiving less, so this measures the shortfall in what comes
  // in, where the buying entry measures the excess paid. Both expect a positive figure, as the
  // direction is in the words.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `受け取る額が市場価格より${formattedPriceImpactPercentage}少なくなります。`,
  agree_to_buy_with_worse_price: 'この価格での購入に同意します',
  agree_to_sell_with_worse_price: 'この価格での売却に同意します',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `現在、${amount}を売っているほかのユーザーはいません。`,
  // The general answer when nobody takes the amount and there is no nearby figure to suggest.
  // quick_try_more and quick_try_less are for when such a figure is known.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `現在、${amount}を受け付けている人はいません。別の金額か支払い方法をお試しください。`,
  // near is the smallest amount worth trying, and 以上 includes it: with 1,000円 asked and 5,000円
  // near, the reader is told to try 5,000円 or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `現在、${amount}を受け付けている人はいません。${near}以上でお試しください。`,
  // The mirror case, where near is the largest amount worth trying and 以下 includes it: 900,000円
  // asked with 500,000円 near suggests 500,000円 or less.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `現在、${amount}を受け付けている人はいません。${near}以下でお試しください。`,
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `${coinCurrency}の購入を注文しました。`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `${coinCurrency}の売却を注文しました。`,
  // Says that the deposit is still awaited, although the key speaks of success: what succeeded is
  // creating it, and it completes when the user sends the money.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `${currency}の入金をお待ちしています。お金を送ると完了します。`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `約${formattedCoinAmount}を${formattedFiatAmount}で購入します。`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `${coin}を購入`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `${coin}を売却`,
  // 約 stands before whichever side is an estimate. Selling fixes the coin and estimates the money;
  // you_buy_coin fixes the money and estimates the coin. Moving the word would promise an exact
  // figure on the wrong side.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `${formattedCoinAmount}を約${formattedFiatAmount}で売却します。`,
  quick_pool_fee: '手数料（込み）',
  quick_pool_explanation:
    'ほかのトレーダーではなく、Vantorixとの取引です。注文が成立すると、すぐにウォレットで支払いと受け取りが行われます。',
  quick_see_offer: 'オファーの全体を見る',
  // The coin amount is joined with its currency here, but the total is printed alone, so
  // totalAmountFormatted has to include its own currency. With Ann, 0.5, BTC and 5,000,000円 it
  // asks "Annさんから0.5 BTCを5,000,000円で購入しますか？".
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `${user}さんから${coinAmount} ${coinCurrency}を${totalAmountFormatted}で購入しますか？`,
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `${user}さんに${coinAmount} ${coinCurrency}を${totalAmountFormatted}で売却しますか？`,
  // Two amounts move in opposite directions: fiatAmountFormatted is what the user sends to the
  // partner, fiatTokenAmountFormatted what arrives in the wallet. In quick_withdraw_confirmation
  // the roles are reversed.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `${user}さんに${fiatAmountFormatted}を送り、ウォレットに${fiatTokenAmountFormatted}を受け取りますか？`,
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `ウォレットから${user}さんに${fiatTokenAmountFormatted}を送り、銀行口座に${fiatAmountFormatted}を受け取りますか？`,
  // Used when the money comes by a named method; quick_withdraw_confirmation says bank account
  // outright. Apart from that the two sentences match, so edit them together.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `ウォレットから${user}さんに${fiatTokenAmountFormatted}を送り、${method}で${fiatAmountFormatted}を受け取りますか？`,
  // Asks the question that you_buy_coin states, with the same 約 before the coin amount. The
  // selling counterpart below puts it before the money.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `約${formattedCoinAmount}を${formattedFiatAmount}で購入しますか？`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `${formattedCoinAmount}を約${formattedFiatAmount}で売却しますか？`,
  // openTradingPolicy is handed over as a function, not called, so it runs on a press of the
  // coloured words and not while the sentence is drawn. The {' '} on both sides keep the link
  // apart from the Japanese text, which the line breaks alone would not.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Vantorixの{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        P2P利用規約
      </VText>{' '}
      を読み、同意します
    </VText>
  ),
  insufficient_balance: '残高が足りません',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `利用可能な${coin}が足りません`,
  // totalAmount is the money to deposit and coin what it will buy, so the two are not
  // interchangeable. The purchase becomes possible once the wallet balance covers it.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `${totalAmount}を入金してください。ウォレットの残高がそろえば、${coin}を購入できます。`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `${coin}を入金`,
  kyc_required_notice: 'この取引を始めるには、本人確認をしてください。',

  // My trades
  dashboard_escrow_active_trades: '進行中の取引',
  dashboard_escrow_disputed_trades: '異議申し立て中の取引',
  dashboard_escrow_closed_trades: 'キャンセルした取引',
  dashboard_escrow_completed_trades: '完了した取引',
  reference: '取引番号',
  tradesNotFound: 'ここにはまだ取引がありません',
  download_csv_button: 'この一覧をメールで受け取る',
  download_trade_history_notice: '一覧を準備しています。数分でメールが届きます。',
  download_trade_history_error: '一覧を準備できませんでした。しばらくしてから、もう一度お試しください。',
  time_remaining: '残り時間',
  // The count follows a colon, so no counter word is needed and the text reads properly for any
  // number, zero included.
  trade_unread_messages: ({ count }: Values<'count'>) => `新着メッセージ：${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `エージェントとして進行中の取引：${count}`,
  banker_commission_now: 'コミッション',
  banker_commission_next: '取引が増えた後のコミッション',
  value: '金額',
  tradeValue: '価値',
  time: '時刻',
  tradePrefixBuyer: '（購入）',
  tradePrefixSeller: '（売却）',

  // Followed trades
  follow: 'フォロー',
  unfollow: 'フォローをやめる',
  followed_trades: '取引',
  // The button is named by its key, follow, which is defined a few lines above; renaming that
  // entry means changing it here. This text fills the list while it is empty and explains how to
  // add a trade.
  followed_none: () => (
    <VText>
      完了した取引で「
      <ButtonName of="follow" />
      」を選ぶと、今ならいくらになるかをここで見られます。
    </VText>
  ),
  followed_swaps: 'スワップ',
  followed_bought: ({ value }: Values<'value'>) => `購入：${value}`,
  followed_sold: ({ value }: Values<'value'>) => `売却：${value}`,
  followed_worth_now: '現在の価値',
  followed_buys_now: 'その代金で今買える量',
  trade_back_now: '今すぐ反対の取引をする',
  follow_trade_success: 'この取引をフォローしました。',
  follow_trade_not_success: 'この取引をフォローできませんでした。もう一度お試しください。',
  unfollow_trade_success: 'この取引のフォローをやめました。',
  unfollow_trade_not_success: '完了できなかったため、この取引のフォローは続いています。もう一度お試しください。',

  // Where the money of a trade goes
  trade_where_to_pay: '支払先',
  trade_where_you_paid: '支払った先',
  trade_where_you_get_paid: '代金の受け取り先',
  // The partner's side of the pair; trade_where_you_get_paid just above is for the reader's own
  // account.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner}さんの受け取り先`,
  trade_deposit_needs_details: '送金を見つけられるように、詳しく教えてください',
  trade_faster_next_time: '次の取引をもっと速く',

  // Chat
  chat_with: 'チャット：',
  quick_our_offer: 'Vantorixのオファー',
  chat_system: 'システム',
  chat_auto_reply: '（自動返信）',
  trade_status: '取引',
  opening: '進行中',
  trade_dispute: '異議申し立て中',
  unknown: '不明',
  view_file: 'ファイルを開く',
  live_chat_enable_placeholder: 'メッセージを入力',
  live_chat_disable_placeholder: 'このチャットは終了しました',
  // most is the limit and length the present size: 1,050 characters against a limit of 1,000 gives
  // both numbers, so the reader can work out that 50 must go.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `メッセージは最大${most}文字です。現在${length}文字あります。短くするか、二つに分けて送ってください。`,
  chat_support_team: 'サポートチーム',
  chat_message_unreadable: 'このメッセージは表示できません。',
  chat_unreadable: '現在、このチャットを表示できません。取引に影響はありません。',
  chat_empty: 'メッセージはまだありません',
  chat_new_messages: '新着メッセージ',
  chat_earlier_messages: '以前のメッセージ',
  today: '今日',
  yesterday: '昨日',
  chat_sending: '送信中…',
  chat_not_sent: '未送信',
  chat_send_again: 'もう一度送る',
  chat_picture: 'チャットの画像',
  chat_open_picture: '画像全体を見る',
  chat_add_picture: '画像を追加',
  chat_another_picture: '別の画像を選ぶ',
  chat_contact_warning:
    '電話番号、メールアドレス、別のチャットアプリですか？お手伝いできるのは、ここで決めたことだけです。',
  chat_no_contact: 'いいえ、別のものです',

  // Paying for an offer
  deposit_at_partner: 'オンライン（決済パートナー経由）',
  fiat_deposit_select_method: 'どの方法で支払いますか？',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `${amount}を入金します。`,
  no_deposit_methods_available:
    '現在、この金額を入金する方法がありません。別の金額を試すか、しばらくしてからお越しください。',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'または、この金額以下を出金する人に支払う',
  // Offers a way out when no method fits the amount: publish an offer and wait for someone.
  // no_deposit_methods_available describes the same situation but suggests another amount or
  // coming back later.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      現在、この金額を入金する方法がありません。「
      <ButtonName of="escrow_create_offer" />
      」を押して、相手を待つこともできます。
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'または、この金額以下を出金する人に支払う',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'または、出金する人に支払うこともできます。ボーナスが付く支払いもあります。',
  link_an_account: '銀行口座を連携',
  // The bank comes before the amount in the sentence although amount is listed first in the
  // arguments. Values are picked by name, so Japanese can order them freely.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `${bankName}に${amount}を送る`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `ボーナス${amount}を受け取れます`,
  deposit_no_withdrawals: '現在、この金額以下を出金する人はいません。',
  deposit_linked_accounts: '連携した口座',
  // banks is printed as one piece of text. When it names several banks, the separators between
  // them have to be in it already.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `${banks}の口座を連携できます。`,

  // Publishing an offer
  offer_offer_created_successfully: 'オファーを公開しました。',
  offer_offer_created_successfully_and_adjusted: 'オファーを公開しました。現在の限度額に合わせて数量を減らしました。',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'オファーを保存しましたが、現在のレベルの限度額に達しているためオフになっています。',
  offer_offer_updated_successfully: 'オファーを保存しました。',
  offer_offer_updated_successfully_and_adjusted: 'オファーを保存しました。現在の限度額に合わせて数量を減らしました。',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'オファーを保存しましたが、現在のレベルの限度額に達しているためオフになっています。',
  offer_title_sell: ({ coin }: Values<'coin'>) => `${coin}の売りオファー`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `${coin}の買いオファー`,
  offer_total_amount_sell: '売る数量',
  offer_total_amount_buy: '買う数量',
  offer_fee: '手数料',
  // Both totals apply to the whole offer at the present price, so they assume that everything
  // sells or is bought. The wording says so because a partly filled offer brings a smaller sum.
  offer_sells_for: ({ amount }: Values<'amount'>) => `現在の価格では、すべて売れると${amount}を受け取ります。`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `現在の価格では、すべて買うと${amount}を支払います。`,
  // The largest amount for a single trade, not for the whole offer; offer_minimum_amount is the
  // other end of the same range.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `1回の最大取引量（${COIN}）`,
  offer_largest_below_smallest: '最大が最小を下回っています。どちらかを変更してください。',
  offer_total_below_smallest: '最小取引量を下回っています。数量を増やすか、最小取引量を下げてください。',
  // Four labels for one price seen from two sides. On a selling offer the taker is the buyer who
  // pays and the maker the user who receives; on a buying offer the taker receives and the maker
  // pays. The figures can differ because the fee lies between them.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `買い手が支払う額（1 ${coin}あたり）`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `売り手が受け取る額（1 ${coin}あたり）`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `自分が受け取る額（1 ${coin}あたり）`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `自分が支払う額（1 ${coin}あたり）`,
  offer_dollar_rate: '1米ドルあたりのレート',
  // The template writes the 1 before the coin and the dollar unit after the rate, so rate is a
  // plain figure: BTC and 60,000 read "1 BTCは60,000米ドルです".
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `現在、1 ${coin}は${rate}米ドルです。価格はこれに合わせて動きます。`,
  offer_margin: '市場価格に対する割合（%）',
  offer_market_price: ({ price }: Values<'price'>) => `市場価格：${price}`,
  offer_seen_by_buyers: '買い手にはこう表示されます',
  offer_seen_by_sellers: '売り手にはこう表示されます',
  offer_fee_included: '手数料込み',
  offer_best_now: '現在の最良のオファー',
  offers_by_side: '売り・買い',
  offers_by_state: '状態',
  offer_column_offer: 'オファー',
  offer_column_price: '自分の価格',
  offer_column_limits: '1回の取引',
  offer_column_payment: '支払い方法',
  offer_column_seen: 'ほかの人への表示',
  // Japanese puts the total first, so count is printed before place: place 2 of count 15 becomes
  // "15件中2位". Copying the argument order would turn the ranking round.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `価格の順位：${count}件中${place}位`,
  offer_place_far: 'もっとよい価格のオファーが多数あります',
  // Explains an offer that is published yet hidden, and names the remedy: renewing consent at that
  // bank makes it visible again.
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `${bank}で同意を更新するまで、このオファーは誰にも表示されません`,
  // The percent sign is in the template, so percent is a bare number: 900 gives "900%高くなっています". It
  // is worded as a question because an extra digit is likely but not certain.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `市場価格より${percent}%高くなっています。桁が多くありませんか？`,
  // Expects the distance below the market as a positive number, since 安く already gives the
  // direction: 90, not -90. The question here is about a missing digit instead of an extra one.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `市場価格より${percent}%安くなっています。桁が足りなくありませんか？`,
  offer_look_again: '上の項目に、見直しが必要なところがあります。',
  offer_publishing: 'オファーを公開しています',
  offer_publishing_description: '数秒かかります。',
  offer_none_prepared: '公開するオファーがまだありません。先に作成してください。',
  offer_step_1_description: 'コインと支払い',
  offer_step_2_description: '価格と数量',
  offer_step_3_description: '取引条件',
  offer_unit_price: 'コイン1枚の価格',
  offer_enter_your_price: '自分の価格',
  offer_order_limit: '1回の取引の最小と最大',
  offer_currency: '価格の通貨',
  offer_unit_price_explain:
    'コイン1枚につき受け取る額、または支払う額です。手数料がある場合、買い手には上乗せされ、売り手からは差し引かれるので、ほかの人に見える価格は少し違うことがあります。',
  offer_payment_time_explain:
    '買い手は、この時間内に支払い、支払ったことを知らせます。過ぎると取引はキャンセルされ、コインは売り手に戻ります。',
  offer_payment_account: '代金の受け取り先',
  offer_choose_banks: '銀行を選択',
  offer_bank_missing: '銀行を一つ以上選んでください。',
  offer_choose_gift_cards: 'ギフトカードを選択',
  offer_gift_card_missing: 'ギフトカードを一つ以上選んでください。',
  offer_choose_services: 'サービスを選択',
  offer_service_missing: '決済サービスを一つ以上選んでください。',
  offer_payment_account_missing: '代金の受け取り先を選ぶか、新しい口座を追加してください。',
  offer_payment_account_forget: 'この口座を一覧から外しますか？すでにあるオファーではそのまま使われます。',
  offer_payment_account_new: '新しい口座',
  offer_tags: 'タグ',
  offer_auto_reply: '自動メッセージ',
  offer_auto_reply_explain: '取引が始まると、すぐに相手に送られます。',
  // Speaks to someone offering the coin, whose own coin balance is the limit. The next entry is
  // for someone whose fiat wallet sets the limit, so judge the two by their text when choosing
  // one.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `利用可能な${coin}がそれほどありません。数量を減らすか、さらに入金してください。`,
  // fiat fills two places, the wallet that limits the purchase and the currency to add.
  // maxQuantity is the most that balance can buy, so with 0.2, BTC and JPY the reader may lower
  // the quantity to 0.2 BTC or deposit more JPY.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `${fiat}ウォレットの残高で買えるのは${maxQuantity} ${coin}です。数量を減らすか、${fiat}をさらに入金してください。`,
  // The sentence runs from min to max, although max is listed first. Both need their percent sign:
  // "80%" and "120%" give "市場価格の80%から120%まで".
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `市場価格の${min}から${max}までの価格を選んでください。`,
  preview: 'プレビュー',
  offer_form_preview_text: 'ほかの人に見えるとおりに、オファーを確かめられます。',
  offer_price_type_fixed: '固定価格',
  offer_price_type_dynamic: '市場に連動',
  offer_max_coin_price: '支払ってもよい最高価格',
  offer_min_coin_price: '売ってもよい最低価格',
  offer_reference_exchange: '市場価格の参照元',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `1回の最小取引量（${COIN}）`,
  // 以上 includes the amount itself, so a trade of exactly that size still qualifies.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `${amount} ${COIN}以上`,
  payment_time_limit: '支払い期限',
  // exchange appears twice, first as the source of the price and then as the reason why it moves.
  // The rate is bold inside full-width brackets, with the closing one on the line after the
  // element so that no gap appears before it.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      現在の{exchange}のレートによる{coin}の価格です（レート：
      <VText bold color="primary">
        {rate}
      </VText>
      ）。<VText color="base-light">{exchange}のレートが変わるたびに変わります。</VText>
    </VText>
  ),
  offers_explain_terms: '利用できる銀行など、取引相手に伝えたい大切なことを書いてください。',
  terms_of_trade_invalid: 'この支払い方法の取引条件を入力してください。',
  allow_user_level_from: '取引相手の最低レベル',
  not_set: 'レベルを問わない',
  advertisements: 'オファー',
  market_buy_price: '市場の購入価格',
  market_sell_price: '市場の売却価格',
  accept_bad_buy_price: '市場価格より高く購入することに同意します',
  accept_bad_sell_price: '市場価格より安く売却することに同意します',

  // Payment details
  buy_more_than_missing: 'それより多く買うこともできます。残りはウォレットに入ります。',
  trade_payment_details: '支払いの詳細',
  vantorix_wallet: 'Vantorixウォレット',
  bank_name: '銀行',
  bank_account_number: '口座番号',
  bank_account_name: '口座名義',
  payment_method: '支払い方法',
  ifsc_code: 'IFSCコード',
  document_id_number: '本人確認書類の番号',
  phone_number: '電話番号',
  account_holder_looking: '口座の名義を銀行に問い合わせています…',
  account_holder_unknown:
    'この口座の名義を確認できませんでした。口座番号を確認してから、名義をご自身で入力してください。',
  linked_account: '連携した銀行口座',
  linked_accounts_none: '現在利用できる連携済みの銀行口座はありません。',
  // The sample number comes from the caller, so it can suit the country in question, while the
  // email hint that follows has its sample written into the text.
  account_check_phone: ({ example }: Values<'example'>) => `電話番号を最後まで入力してください（例：${example}）。`,
  account_check_email: 'メールアドレスを入力してください（例：linh@example.com）。',
  trade_check_account_number: '正しくないようです。銀行のアプリからコピーしてください。',
  invalid_bank_account_number: 'この口座番号は正しくないようです。確認して、もう一度お試しください。',
  add_new: '新しく追加',
  p2p_banking_notice_info:
    '連携した銀行口座を選ぶと、その銀行が入金を知らせたときに、Vantorixが代わりにコインを買い手に渡します。',
  alipay_email: 'Alipayアカウント',
  alipay_qr_url: 'AlipayのQRコード',
  wechat_qr_url: 'WeChatのQRコード',
  offer_alipay_email: 'Alipayアカウント',
  offer_alipay_email_explain: 'Alipayアカウントのメールアドレスか電話番号',
  offer_alipay_qr_url: 'AlipayのQRコード',
  offer_alipay_qr_url_explain: '相手が支払うときに読み取るコードの画像',
  offer_wechat_qr_url: 'WeChatのQRコード',
  offer_wechat_qr_url_explain: '相手が支払うときに読み取るコードの画像',
};
