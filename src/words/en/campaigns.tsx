import type { Values } from '@/i18n/table';

/** Campaigns, each with texts of its own. */ import { VText } from '@/ui/kit/VText';

export const campaigns = {
  // Playing
  request_switch_new_version: 'Update the app to play this game.',

  // Friendship race
  race_title: 'Friendship race',
  race_text: 'When friends you invited swap, you move ahead. The more they swap, the further you get.',
  race_swap: 'Swap now',
  race_rules: 'How the race works',
  race_friends: ({ count }: Values<'count'>) => `Friends: ${count}`,
  race_reward: ({ amount }: Values<'amount'>) => `Your reward, in your wallet: ${amount}`,

  // Lucky wheel
  wheel_title: 'Lucky wheel',
  wheel_open: 'Show the wheel',
  wheel_spin: 'Spin the wheel',
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Gifts on the wheel: ${gifts}`,
  wheel_has_turn: 'You have a turn today.',
  wheel_no_turn: 'You have no turn left today. Come back tomorrow.',
  wheel_part_kyc: ({ percent }: Values<'percent'>) => `${percent}% is yours once your identity is verified to level 2.`,
  wheel_part_sale: ({ percent }: Values<'percent'>) => `${percent}% is yours when you sell coins for rand.`,
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% is in your wallet.`,
  wheel_parts_until: ({ time }: Values<'time'>) => `You have until ${time}.`,
  wheel_next_kyc: 'Verify your identity',
  wheel_next_sale: 'Sell coins for rand',
  solvira_win_gift_title: 'You won',
  solvira_unlock_des: "It's in your wallet.",
  solvira_unlock_reward_now: 'Open wallet',

  // Every campaign
  load_more: 'Show more',
  solvira_register_with_email: 'Create account with your email',

  // Coupons
  coupon_code: 'Coupon code',
  coupon_code_required: 'Enter the code of your coupon.',
  coupon_use: 'Use coupon',
  coupon_use_successfully: 'Coupon used. What you got is in your wallet.',
  coupon_log_in: 'Log in to use your coupon',
  coupon_until: ({ date }: Values<'date'>) => `You can use coupons until ${date}.`,
  coupon_over: 'This campaign is over. Its coupons no longer work.',
  coupon_rules: 'What you get',
  coupon_video: 'Watch the video',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `You can take part until ${date}.`,
  may_daily: 'Boxes of the day',
  may_trade: 'Boxes for trades',
  may_left: ({ count }: Values<'count'>) => `Left to open: ${count}`,
  may_next: ({ time }: Values<'time'>) => `New ones arrive on ${time}.`,
  may_over: 'This campaign is over. What you have won is in your wallet.',
  may_last: 'These are the last ones.',
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Your first trade with someone brings one if it's at least ${least}. You have traded ${traded} so far.`,
  may_open: 'Open a box',
  may_gifts: 'Your gifts',
  may_no_gifts: 'None yet. What you win goes straight to your wallet.',

  // Spin to win
  spin_business_title: 'Get paid in coins',
  spin_business_text: 'Your customers pay with their phone. You get the money in your wallet.',
  spin_payday_title: 'Invest a little every payday',
  spin_payday_text: 'Choose your coins and begin with an amount that you can spare.',
  spin_rand_title: 'Turn coins into rand',
  spin_rand_text: 'See what you get before you swap, fee included.',

  // A handbook about coins
  handbook_get: 'Get the handbook',
  handbook_open: 'Open the handbook',
  phone_is_required: 'Enter your phone number.',
  phone_invalid: 'Enter digits only, without spaces or signs.',
  solvira_crypto_handbook_op_1: 'Before you begin',
  solvira_crypto_handbook_op_1_1: 'What a coin is',
  solvira_crypto_handbook_op_1_2: 'Where coins are kept',
  solvira_crypto_handbook_op_1_3: 'Why prices move',
  solvira_crypto_handbook_op_2: 'Your first coins',
  solvira_crypto_handbook_op_2_1: 'How to choose an offer',
  solvira_crypto_handbook_op_2_2: 'How to pay the seller',
  solvira_crypto_handbook_op_2_3: 'What it costs',
  solvira_crypto_handbook_op_3: 'Keep what you have',
  solvira_crypto_handbook_op_3_1: 'Login links and codes',
  solvira_crypto_handbook_op_3_2: 'How to spot a fraud',
  solvira_crypto_handbook_op_3_3: 'What a dispute is',
  solvira_crypto_handbook_op_4: 'The next steps',
  solvira_crypto_handbook_op_4_1: 'Buy a little every month',
  solvira_crypto_handbook_op_4_2: 'When to sell',

  // Morvane
  mrv_intro_text: 'Learn about coins, earn with them and grow with people who do the same.',
  mrv_activities_title: 'What you can do',
  mrv_activities_content_post_one: 'Answer a question under a post.',
  mrv_activities_title_two: 'Review a post',
  mrv_activities_content_post_two: 'Tell others what you think of it.',
  mrv_join_now: 'Join in',
  mrv_comming_soon: 'Coming soon',
  mrv_core_value_title: 'What it is about',
  mrv_core_values_01_des: 'Understand what you buy before you buy it.',
  mrv_core_values_02_des: 'Earn with what you know.',
  mrv_core_values_03_des: 'Go further together with others.',
  mrv_about_op_1: 'Start small',
  mrv_about_op_1_sub: 'Begin with an amount that you can spare.',
  mrv_about_op_2: 'One app',
  mrv_about_op_2_sub: 'Buy, sell, swap and invest in the same place.',
  mrv_about_op_3: 'Your own currency',
  mrv_about_op_3_sub: 'Pay and get paid in the money of your country.',
  mrv_about_op_4: 'Forum',
  mrv_about_op_4_sub: 'Ask, answer and read what others have learned.',
  mrv_about_op_5: 'Reviews',
  mrv_about_op_5_sub: 'See what others say about a trader before you trade.',
  mrv_about_op_6: 'Support',
  mrv_about_op_6_sub: 'Our support team answers day and night.',

  // Solvira
  solvira_confidence: 'Confidence',
  solvira_self_control: 'Self-control',
  solvira_earn_money: 'Earn money',
  solvira_intro_desc: 'For women who decide about their own money. Learn about coins, ask others, begin small.',
  solvira_join_fb: 'Join us on Facebook',
  solvira_featured_activities: 'Take part',
  solvira_featured_activities_sub_one: 'Each activity has a post in our forum.',
  solvira_featured_activities_sub_two: 'It says how to take part.',
  solvira_featured_activities_title: 'Photo contest',
  solvira_content_post_one: 'Show with one photo what money of your own means to you.',
  solvira_content_post_two_title: 'Live talks',
  solvira_content_post_two: 'Women who trade coins answer your questions.',
  solvira_content_post_three_title: 'The Solvira wheel',
  solvira_content_post_three: 'How it works, and what you can win.',
  solvira_join_now: 'Read how',
  solvira_core_value: 'What Solvira stands for',
  solvira_core_value_sub: 'Know your money, and decide for yourself.',
  solvira_core_value_intro_one: 'Know the words and the steps before you spend anything.',
  solvira_core_value_intro_two: 'Decide first how much you can spare, and keep to it.',
  solvira_core_value_intro_three: 'Sell at a price that you choose, and know the fee beforehand.',
  solvira_crypto_handbook: 'Handbook about coins',
  solvira_about_op_1: 'From a small amount',
  solvira_about_op_1_sub: 'You choose how much.',
  solvira_about_op_2: 'On your phone',
  solvira_about_op_2_sub: 'Your coins and trades, wherever you are.',
  solvira_about_op_3: 'With your own bank',
  solvira_about_op_3_sub: 'Pay and get paid in your own currency.',
  solvira_about_op_4: 'With others',
  solvira_about_op_4_sub: 'Read and ask in our forum.',
  solvira_about_op_5: 'With people you choose',
  solvira_about_op_5_sub: 'Read the reviews of a trader first.',
  solvira_about_op_6: 'With help',
  solvira_about_op_6_sub: 'Our support team answers day and night.',

  // Investment contest
  investment_contest_title: 'Investment contest',
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Take on the challenges of our coin trading contest <VText bold>without any capital</VText>. On your own or in a
        team, you can win <VText bold>a real prize of more than 4,000 USD!</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Invest <VText bold>0 USD</VText>, get more than <VText bold>4,000 USD</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: 'Sign up',
  investment_contest_over: ({ date }: Values<'date'>) =>
    `This contest ended on ${date}. You can sign up for the next one.`,
  investment_contest_capital: 'Without money of your own',
  investment_contest_capital_text: 'Everyone begins with the same amount. No one pays it in.',
  investment_contest_profit: 'The highest profit in percent wins',
  investment_contest_profit_text: 'Each week has its own boards, for people and for teams.',
  investment_contest_risk: 'Before you trade with your own money',
  investment_contest_risk_text:
    'Prices fall as fast as they rise. What went well in a contest can cost you money later.',
  investment_contest_rule: 'Rules',
  investment_contest_rule_participants: 'Who can take part',
  investment_contest_rule_participants_condition: 'anyone with a Vantorix account, alone or in a team',
  investment_contest_rule_registration_period: 'Time to sign up',
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `until ${date}`,
  investment_contest_rule_learn_more: 'All rules',
  investment_contest_boards: 'Leader boards',
  investment_contest_no_boards: 'The first week has yet to begin.',
  investment_contest_board_users: 'People',
  investment_contest_board_teams: 'Teams',
  investment_contest_board_name: 'Name',
  investment_contest_board_members: 'Members',
  investment_contest_board_profit: 'Profit',
  investment_contest_team_challenge: 'Team challenge',
  investment_contest_team_challenge_challenge: 'What to do',
  investment_contest_team_challenge_reward: 'What your team gets',
  investment_contest_team_challenge_invite_friend: 'Invite a friend to the team',
  investment_contest_team_challenge_profit: ' (profit)',
  investment_contest_team_challenge_join_now: 'Sign up with your team',
  investment_contest_partner: 'Partners',
  investment_contest_about_us: 'About Vantorix',
  investment_contest_about_us_established: 'People have traded coins with each other here since 2014.',
  investment_contest_about_us_trading_platform: "We lock the seller's coins until the payment is confirmed.",
  investment_contest_about_us_join_now: 'Sign up now',
};
