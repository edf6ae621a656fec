import type { Nodes, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';

export const wallet = {
  // Wallets and their actions
  wallets: 'Wallets',
  dashboard_menu_wallet: 'Wallets',
  coin_name: 'Coin',
  action: 'Action',
  available: 'Available',
  frozen: 'Locked',
  detail: 'Details',
  dashboard_swap: 'Swap',
  supply: 'Lend',
  mine_kovra: 'Mine KOVRA',
  rewards: 'rewards',
  amount_other_coin: 'Choose another coin',
  view_balance: 'See your balance',
  hide_zero_balances: 'Hide empty',
  swap_to: 'Swap to',
  wallet_total: 'Your total balance',
  wallet_other_coin: 'Show it in another coin',
  wallet_show_balances: 'Show balances',
  wallet_hide_balances: 'Hide balances',
  wallet_last_day: 'in 24 hours',
  wallet_liability: 'You owe',
  wallet_nothing_yet: 'Nothing here yet. What you buy or receive appears here at once.',
  wallet_buy_first: 'Buy your first coin',
  wallet_none_found: 'No such currency here',
  wallet_not_loaded: 'Your balances could not be loaded. Your money is safe.',
  wallet_partly_loaded: 'Some balances could not be loaded, so there is no total.',
  wallet_not_current: ({ time }: Values<'time'>) => `These balances are from ${time}. Newer ones could not be loaded.`,
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Where you sent ${coin} lately`,
  coin_detail_learn_and_earn: 'Learn and earn',
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Verify your identity to use your ${currency} wallet.`,
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      To unlock your balance, send us a photo of yourself holding your ID and a sheet of paper on which you wrote '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),

  // Money of countries
  money_vnd: 'Vietnamese dong',
  money_ngn: 'Nigerian naira',
  money_zar: 'South African rand',
  money_inr: 'Indian rupee',
  money_idr: 'Indonesian rupiah',
  money_php: 'Philippine peso',
  money_khr: 'Cambodian riel',
  money_lak: 'Lao kip',
  money_thb: 'Thai baht',
  money_gbp: 'British pound',
  money_usd: 'US dollar',

  // Deposit coins
  deposit_network_notice: 'Choose the network that you send from. Coins sent on another network are lost.',
  withdrawal_network_notice: 'Choose a network that the receiving address accepts.',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Your ${coin} wallet`,
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Deposit at least <VText bold>{min}</VText>. Anything below <VText bold>{min}</VText> does not arrive.
    </VText>
  ),
  no_deposits: 'No deposits yet',
  to: 'To',
  created_at: 'Date',

  // Withdraw coins
  withdraw_to_address: 'To an address',
  withdraw_to_address_description: 'Your own wallet elsewhere, or somebody else’s',
  withdraw_to_user: 'To a Vantorix user',
  withdraw_to_user_description: 'By username, at once and free of charge',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Withdraw ${coin}`,
  address: 'Address',
  destination_tag: 'Destination tag',
  fee: 'Fee',
  fees_free: 'free',
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Withdrawal fee (${COIN})`,
  button_submit: 'Continue',
  network_auto_match_notice: 'We found the network of this address.',
  network_manual_match_required: 'Choose the network of this address. Ask the receiver if you are not sure.',
  network_restricted_messsage: 'This network is closed for now. Choose another one or come back later.',
  network_congestion_exclamation: 'This network is busy',
  network_congestion_warning: 'Your coins are safe, but they may take some hours to arrive.',
  i_got_it: 'I understand',
  withdrawal_you_receive: 'The receiver gets',
  withdraw_to: 'To',
  receiver_name: 'Receiver',
  receiver_name_not_found: 'Nobody found under this address. Please check it.',
  donate_message_title: 'Message',
  donate_phone_number_warning: 'Check the phone number. Whoever owns it can take the coins.',
  do_not_withdraw_to_crowdfund_or_ico: 'Do not send to a crowdfund or token sale. You would not get its tokens.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Send now',
  disclaimer: 'Please note',
  derivative_disclaimer_body:
    'You are sending to an outside exchange for derivatives. You can lose everything you put in, and Vantorix cannot bring it back.',
  derivatives_disclaimer_read_and_agreed: 'I understand the risk',
  give_coin_gift_req_success: 'Your gift is ready. Confirm it to send it.',
  lucky_gift_not_confirmed_warning: 'This gift is not confirmed yet',

  // Saved addresses
  manage_saved_addresses: 'Manage saved addresses',
  create_saved_address: 'Save this address',
  create_saved_address_successfully: 'The address is saved.',
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} is deleted.`,
  universal_address_title: 'An address for every coin',
  universal_address_content: 'This address can receive all coins of its network.',
  withdrawal_whitelist: 'Withdraw to saved addresses only',
  withdrawal_whitelist_setting_notice_title: 'When this is on:',
  withdrawal_whitelist_setting_notice_message_1: 'Coins can be sent to your saved addresses only.',
  withdrawal_whitelist_setting_notice_message_2: 'A new address has to be confirmed with your authenticator app.',

  // History
  coin_wallet_deposit: 'Deposits',
  coin_wallet_withdrawal: 'Withdrawals',
  coin_withdrawal: 'Withdrawals',
  coin_gift: 'Gifts',
  changes: 'Changes',
  no_changes: 'Nothing has moved here yet',
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>All withdrawals as {downloadType}</VText>
  ),
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Finished withdrawals as {downloadType}</VText>
  ),
  withdrawal_completion_time: 'This withdrawal took',
  withdrawal_processing_time: 'This withdrawal has been under way for',
  fiat_deposit_ownership_proof_dialog_title: 'Show that the account is yours',
  fiat_deposit_ownership_proof_instruction:
    'Record a short video: open your banking app and show your name and this payment.',
  add_ownership_proof_success_notice: 'Your video has arrived. We will check it and tell you.',
  transaction_trade_operation: 'P2P trade',
  transaction_fiat_withdrawal_operation: 'Withdrawal',
  transaction_deposit_fiat_operation: 'Deposit',
  transaction_coin_withdrawal_operation: 'Coin withdrawal',
  transaction_coin_deposit_operation: 'Coin deposit',
  transaction_coin_gift_operation: 'Coin gift',
  transaction_amm_order_operation: 'Swap',
  transaction_limit_order_operation: 'Swap at your price',
  transaction_add_liquidity_operation: 'Added to a pool',
  transaction_remove_liquidity_operation: 'Taken from a pool',
  transaction_open_investment_operation: 'Investment opened',
  transaction_close_investment_operation: 'Investment closed',
  received_charge: 'Payment received',
  paid_charge: 'Payment sent',

  // Where a deposit or withdrawal stands
  status_pending: 'In progress',
  status_in_progress: 'In progress',
  status_running: 'In progress',
  status_awaiting: 'Waiting',
  status_fiat_awaiting: 'Waiting to be sent',
  status_awaiting_unconfirmed: 'Waiting for your confirmation',
  status_unconfirmed: 'Waiting for your confirmation',
  status_confirmed: 'Confirmed',
  status_ready: 'Ready',
  status_scheduled: 'Planned',
  status_informed: 'Reported as paid',
  status_verifying: 'Being checked',
  status_verified: 'Checked',
  status_approved: 'Approved',
  status_processed: 'Done',
  status_completed: 'Done',
  status_received: 'Received',
  status_refunding: 'Being refunded',
  status_refunded: 'Refunded',
  status_rejected: 'Rejected',
  status_expired: 'Expired',
  status_error: 'Failed',
  status_failed: 'Failed',
  status_illegal: 'Stopped',
  status_locked: 'Locked',
  status_locked_due_to_unverified_ownership: 'Show that the account is yours',
  status_ownership_verifying: 'Your proof is being checked',
  status_reflect_data_pending: 'Being matched',
  status_removal_requested: 'Removal requested',
  status_verify_failed: 'Check failed',
  status_unknown: 'Unknown',

  // Fees
  deposit_or_withdraw_coin: 'Deposit or withdraw coins',
  deposit_or_withdraw_fiat: 'Deposit or withdraw',
  deposit_fee_each_coin: 'Deposit fee',
  withdrawal_fee_each_coin: 'Withdrawal fee',
  withdraw_fee: 'Withdrawal fee',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Fees change with how busy each network is.',
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Your bank may charge a fee of its own for sending ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Deposit ${currency}`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Withdraw ${currency}`,
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `The ${currency} wallet is not available in ${country} yet.`,
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `You cannot open a ${currency} wallet right now. Please contact support.`,
  link_account_unsuccessfully: 'Your bank account was not linked. Please try again.',
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `You can buy ${currency} now.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `You can sell ${currency} now.`,
  go_to_buy_and_sell: 'Go to the market',
  send_fiat_to_direct_downline: ({ fiatCurrency }: Values<'fiatCurrency'>) => `Send ${fiatCurrency} to your team`,
};
