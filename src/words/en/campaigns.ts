import type { Values } from '@/i18n/table';

/** Campaigns, each with texts of its own. */
export const campaigns = {
  // Playing
  request_switch_new_version: 'Update the app to play this game.',

  // Friendship race
  race_title: 'Friendship race',
  race_text: 'Friends whom you invited swap, and you move on: the more they swap, the further.',
  race_rules: 'How the race works',
  race_friends: ({ count }: Values<'count'>) => `Friends: ${count}`,
  race_reward: ({ amount }: Values<'amount'>) => `Your reward: ${amount}`,

  // Lucky wheel
  wheel_title: 'Lucky wheel',
  wheel_open: 'Show the wheel',
  wheel_spin: 'Spin the wheel',
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Gifts on the wheel: ${gifts}`,
  wheel_has_turn: 'You have a turn today.',
  wheel_no_turn: 'You have no turn left today. Come back tomorrow.',
  solvira_win_gift_title: 'You won',
  solvira_unlock_des: "It's in your wallet.",
  solvira_unlock_reward_now: 'Open wallet',

  // Every campaign
  load_more: 'Show more',
  solvira_register_with_email: 'Create account with your email',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `You can take part until ${date}.`,
  may_daily: 'Boxes of the day',
  may_trade: 'Boxes for trades',
  may_left: ({ count }: Values<'count'>) => `Left to open: ${count}`,
  may_next: ({ time }: Values<'time'>) => `New ones arrive on ${time}.`,
  may_last: 'These are the last ones.',
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Each trade of at least ${least} brings one. You have traded ${traded} so far.`,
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
  solvira_crypto_handbook_op_3_1: 'Passwords and codes',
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
  mrv_core_values_02_des: 'Turn what you know into income.',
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
};
