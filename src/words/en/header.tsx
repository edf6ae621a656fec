/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const header = {
  buy_crypto: 'Buy coins',
  lending: 'Loans',
  menu_learn: 'Coins explained',
  menu_buy_with_usd: 'Buy with USD',
  dashboard_menu_title: 'Wallet',
  dashboard_menu_total_value: 'Total value',
  dashboard_menu_swap_history: 'Swaps',
  dashboard_menu_swing_history: 'Investments',
  trading_history: 'Trades',
  view_profile: 'View profile',
  menu_verify_account: 'Verify your identity',
  menu_referral: 'Invite friends',
  header_settings: 'Settings',

  setting_notifications: 'Notification settings',

  customer_support_request_submitted: 'We have your message. Our support team will answer by email.',
  chat_request_name: 'Your name',
  chat_request_name_missing: 'Enter your name.',
  chat_request_email: 'Email for our answer',
  chat_request_content: 'How can we help?',
  chat_request_content_missing: 'Tell us what it is about.',
  chat_request_another: 'Write another message',
};
