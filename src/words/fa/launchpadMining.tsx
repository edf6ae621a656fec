/*
 * Holds the Persian wording for mining KOVRA alone or in rooms, for the invitation challenge and
 * for the team a person has brought. Sentences with bold parts or links are functions that return
 * VText markup, even where they take no values; other sentences with values return plain strings,
 * and the rest are constants. Callers pass counts, ranks and amounts ready to show, since nothing
 * is worked out here. Two links are paths within the site, and the help links get their address
 * from helpArticle. No entry depends on another or on the order of use.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { helpArticle } from '@/ui/markup/addresses';
import type { launchpadMining as english } from '../en/launchpadMining';

/** Mining KOVRA, alone and together. */
export const launchpadMining: Translated<typeof english> = {
  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      برای هر دوستی که ثبت‌نام کند <VText bold>{bonus_new_signup} KOVRA</VText> بگیرید.
    </VText>
  ),
  // The bonus is for one new member and comes without its unit, as KOVRA stands beside it in the
  // bold part.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      پاداش هر عضو جدیدی که به اتاقتان بیاورید: <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  // Same layout for a newcomer to mining, who is not the same as a newly registered member; the
  // two bonuses are passed under different names so that they can differ.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      پاداش هر تازه‌کاری که به اتاقتان بیاورید: <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // The amount is what is still locked, not the whole reward. The text says that each verified
  // member releases a part, so the figure should fall as members verify.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA از پاداش‌هایتان قفل است. هر بار که یکی از اعضای این اتاق‌ها احراز هویت کند، بخشی از آن را دریافت می‌کنید.`,
  // Takes no values, yet is a function like the other entries with markup, so callers have to call
  // it to get the element. The explicit space keeps the bold ending apart from the word before it.
  expired_description: () => (
    <VText>
      اگر با تمام شدن مهلت هنوز <VText bold>اعضا کافی نباشند</VText>، اتاق خودکار بسته می‌شود و{' '}
      <VText bold>پاداشی از آن نمی‌گیرید</VText>. بعد می‌توانید اتاق دیگری بسازید یا به آن بپیوندید.
    </VText>
  ),
  expired_rule: 'اگر اتاقی تا پایان مهلت پر نشود، بدون پاداش بسته می‌شود.',
  // need_newbie is the number still lacking and not the total required: with 3 required and 1
  // present, pass 2. The text says "at least", because other free places may be filled by anyone.
  // It also explains who counts as a newcomer, so the message can stand alone.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      این اتاق وقتی همهٔ جاها پر شود شروع می‌کند. <VText bold>تازه‌کارهایی که هنوز لازم دارد، دست‌کم: {need_newbie}</VText>.
      تازه‌کار کسی است که هیچ‌وقت استخراج نکرده است.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      اعضایی که این اتاق هنوز لازم دارد: {need_newbie}. برای شروع استخراج، افراد بیشتری <VText bold>دعوت کنید</VText>.
    </VText>
  ),
  // Veterans are named first in the sentence although newbie_need comes first in the parameters;
  // the values are matched by name, so that order doesn't matter. With veteran_need 1 and
  // newbie_need 2 it asks for 1 veteran and 2 newcomers. Both are numbers still lacking.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      این اتاق وقتی همهٔ جاها پر شود شروع می‌کند. از میان کسانی که می‌پیوندند، هنوز دست‌کم{' '}
      <VText bold>
        {veteran_need} باسابقه و {newbie_need} تازه‌کار
      </VText>{' '}
      لازم است.
    </VText>
  ),
  // The reward of 1 KOVRA is part of the text here, whereas view_rule_detail2 gets its figure from
  // the caller. A change in this reward has to be made in the sentence.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> برای هر عضو جدیدی که به اتاق بیاورید
    </VText>
  ),
  // Here too the amount, 0.2 KOVRA, is fixed in the sentence.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> برای هر تازه‌کاری که به اتاق بیاورید
    </VText>
  ),
  // countInvited is the number of invitations still missing before the person is ranked. Somebody
  // who needs 2 and has 1 is shown 1. Other challenge entries use the same name for different
  // counts, so check each sentence before passing it.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      عضوهای جدیدی که هنوز باید دعوت کنید: <VText bold>{countInvited}</VText>. بعد رتبه می‌گیرید.
    </VText>
  ),
  room_challenge_verify: 'برای شرکت احراز هویت کنید',
  // The second argument asks for the help article in English, although the sentence around the
  // link is Persian. The explicit space separates the link from the full stop.
  room_challenge_need_kyc: () => (
    <VText>
      پیش از شرکت، احراز هویت را تا سطح 2 انجام دهید.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>روش احراز هویت</ExternalLink>
    </VText>
  ),
  // The threshold of 2 new members is written into the text, so it has to change along with the
  // rule that decides who is ranked.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      هنوز کسی در جدول برترین‌ها نیست. اولین نفر باشید: دست‌کم <VText bold>2 عضو جدید</VText> دعوت کنید.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      <VText bold>10 نفر برتر</VText> که بیشترین عضو جدید را دعوت کنند <VText bold>80%</VText> کل جایزه را می‌برند.
    </VText>
  ),
  // Here countInvited is the threshold one person has to reach to open the prize, not anybody's
  // progress. prizePool is shown as it is, so it has to bring its unit.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      جایزهٔ <VText bold>{prizePool}</VText>: وقتی باز می‌شود که کسی <VText bold>دست‌کم {countInvited}</VText> عضو جدید
      دعوت کرده باشد.
    </VText>
  ),
  // countInvited now means the newcomers the whole room still lacks, and nextPrizePool is the
  // prize that opens once they have come. The prize needs its unit.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      تازه‌کارهایی که این اتاق هنوز لازم دارد: <VText bold>{countInvited}</VText>. با آن‌ها جایزهٔ{' '}
      <VText bold>{nextPrizePool}</VText> باز می‌شود.
    </VText>
  ),
  // In this sentence countInvited is what the person has already achieved. The # sign is in the
  // text, so pass rank as a bare number: 3 is shown as #3.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      رتبهٔ شما: <VText bold>#{rank}</VText>. عضوهای جدیدی که دعوت کرده‌اید: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      تیم شما: <VText bold>{downliners_count}</VText> در <VText bold>سطح {tier}</VText> (از {from})
    </VText>
  ),
  // The link is a path within the site, so it breaks if that route is renamed without changing it
  // here.
  ambassador_need_kyc_lv2: () => (
    <VText>
      برای سفیر سطح 2 شدن، اول احراز هویت را تا سطح 2 انجام دهید.{' '}
      <ExternalLink href="/kovra/kyc">همین حالا احراز هویت کنید</ExternalLink>
    </VText>
  ),
  // kycReferralsNeed counts the verified team members still missing for the next level. The
  // sentence offers two ways on: the help article on verification, the same one as in
  // room_challenge_need_kyc, and the person's own team list, which is a path within the site.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      اعضای احراز هویت‌شدهٔ تیم که برای سطح بعدی هنوز لازم دارید: {kycReferralsNeed}. افراد بیشتری دعوت کنید و از آن‌ها
      بخواهید <ExternalLink href={helpArticle(2460994, 'en')}>KYC سطح 2</ExternalLink> را کامل کنند، یا{' '}
      <ExternalLink href="/kovra/kovra-downliners">فهرست تیمتان</ExternalLink> را باز کنید تا ببینید به چه کسی می‌توانید
      کمک کنید.
    </VText>
  ),
  // Two scales share one Persian word here: level 2 of verification, and levels 1 and 2 of the
  // team. tier_1 and tier_2 are bare percentages, so 20 and 5 read as 20% from the first team
  // level and 5% from the second. They have nothing to do with the entries of the same names
  // below, which are labels.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `وقتی شما و ${downlines} نفر از اعضای تیمتان احراز هویت را تا سطح 2 انجام داده باشید، ${tier_1}% KOVRA از سطح 1 و ${tier_2}% KOVRA از سطح 2 می‌گیرید.`,
  ambassador_what: 'سفیر کیست؟',
  ambassador_explained:
    'کسی که دیگران را به KOVRA می‌آورد. هر چه اعضای بیشتری از تیمتان احراز هویت کرده باشند، سطح سفیری شما بالاتر است.',
  // Shows a verification level as a word and a number, the same form as the team labels that
  // follow.
  downliner_kyc_level: ({ level }: Values<'level'>) => `سطح ${level}`,
  tier_1: 'سطح 1',
  tier_2: 'سطح 2',
  referral_no_friend: 'هنوز کسی اینجا نیست. برای آوردن دوستانتان لینک خود را بفرستید.',
  remind_downliners_kyc: 'یادآوری احراز هویت',
  remind_downliners_kyc_success: 'به تیمتان یادآوری کردیم.',

  // Mining alone
  mining_power: 'توان استخراج',
  get_boost: 'استخراج سریع‌تر',
  remind_friends_to_mine_kovra: 'یادآوری استخراج به دوستان',
  downlines: 'تیم شما',
  // Putting the number after a colon avoids wording that would have to agree with it, so 0 and 1
  // read as well as 20.
  downlines_active: ({ count }: Values<'count'>) => `در حال استخراج: ${count}`,
  // The other part of the team; together with downlines_active it should cover everybody once.
  downlines_inactive: ({ count }: Values<'count'>) => `بدون استخراج: ${count}`,
  // time is a length of time and not an hour of the day, because the word after it means "from
  // now". Pass what is left on the countdown, with its units.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `استخراج بعدی: ${time} دیگر`,
  mine_kovra_first: 'وارد شوید، بعد یک بار بزنید تا KOVRA به کیف پولتان استخراج شود.',
  mine_kovra_code: 'نشان دهید که خودتان هستید',
  mine_kovra_code_sent: 'گاهی بررسی می‌کنیم که یک انسان استخراج می‌کند. کدی برایتان پیامک کردیم.',
  mine_kovra_code_label: 'کد را وارد کنید',
  kovra_balance: 'KOVRA شما',
  // power is a rate per hour and an upper bound for mining alone, given without its unit. The room
  // reward comes on top and must not be included in it.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `به‌تنهایی می‌توانید ساعتی تا ${power} KOVRA استخراج کنید. در اتاقی با دوستانتان استخراج کنید تا پاداش اتاق را هم بگیرید.`,
  remind_friends_to_mine_kovra_success: 'به دوستانتان یادآوری کردیم.',

  // The coin and its network
  chain_coin_intro:
    'رمزارز شبکهٔ خودمان. استخراجش هزینه‌ای ندارد و آنچه به‌تنهایی استخراج کنید همان لحظه در کیف پول شماست.',
  how_to_mine_kovra: 'روش استخراج',
  how_to_mine_kovra_press: 'دکمه را بزنید',
  how_to_mine_kovra_press_text: 'هر بار که بزنید KOVRA به کیف پولتان می‌رود.',
  how_to_mine_kovra_wait: 'پس از شمارش معکوس برگردید',
  how_to_mine_kovra_wait_text: 'برنامهٔ گوشی یادآوری می‌کند که چه وقت دوباره می‌توانید استخراج کنید.',
  how_to_mine_kovra_together: 'دوستانتان را بیاورید',
  how_to_mine_kovra_together_text: 'با هم یک اتاق را پر کنید تا پاداش میان همهٔ افراد آن تقسیم شود.',
  crypto_journey: 'از اینجا به کجا',
  crypto_journey_swap: 'رمزارزهایی که خیلی‌ها بعد از این می‌گیرند',
  // coin is what the customer ends up with; the coin given in exchange isn't named.
  crypto_journey_get: ({ coin }: Values<'coin'>) => `تبدیل به ${coin}`,
  cryptocurrency_exchanged: 'رمزارز معامله‌شده',
  countries_supported: 'کشورها',
  customers_served: 'مشتریان',
  how_to_mine_kovra_tutorial: 'ببینید استخراج چطور انجام می‌شود',
  miners: 'استخراج‌کننده‌ها',
  total_mined: 'استخراج تا امروز',
  kovra_whitepaper_description: 'KOVRA چیست، چطور به وجود می‌آید و چقدر می‌ارزد.',

  // The challenge
  room_challenge_game_rules: 'قواعد',
  room_challenge_leaderboard: 'جدول برترین‌ها',
  summary_rules: 'خلاصهٔ قواعد',
  room_challenge_prize_upto: 'هر چه افراد بیشتری بپیوندند، جایزه بزرگ‌تر می‌شود.',
  room_challenge_expire_at: 'با صفر شدن شمارش معکوس، چالش تمام می‌شود.',
  room_challenge_kovra_reward:
    'بیشتر KOVRA به کسانی می‌رسد که بیشترین عضو جدید را می‌آورند. بقیه میان همهٔ افراد اتاق تقسیم می‌شود.',
  room_challenge_prize_detail: 'دیدن همهٔ جایزه‌ها',
  party_room_rankings: 'نتایج چالش قبلی',

  // Rooms
  rooms_title: 'با هم استخراج کنید',
  rooms_who_is_who: 'که کیست',
  room_own: 'اتاق شما',
  // names is one string that is already joined, so the caller chooses the separator. An empty one
  // would leave nothing after the colon.
  room_who_is_in: ({ names }: Values<'names'>) => `در این اتاق: ${names}`,
  // Promises one person's share before the room has mined, so pass the share and not the room's
  // total. KOVRA is in the text.
  room_you_get: ({ amount }: Values<'amount'>) => `پس از استخراج اتاق ${amount} KOVRA می‌گیرید`,
  room_reward_can_lock: 'بخشی از پاداش شما ممکن است قفل بماند تا همهٔ اعضای اتاق احراز هویت کنند.',
  room_if_not_full: 'اگر پر نشود چه؟',
  room_has_expired: 'اتاق قبلی شما به‌موقع پر نشد',
  // Label for joining, shown before it happens; room_joined confirms it afterwards.
  room_join_this: ({ id }: Values<'id'>) => `پیوستن به اتاق ${id}`,
  // The past-tense counterpart of room_you_get: amount is what the person actually received.
  room_has_mined: ({ amount }: Values<'amount'>) => `اتاق شما استخراج کرد و ${amount} KOVRA گرفتید.`,
  room_fills_within: 'مهلت پر شدن اتاق:',
  // Use the same form of id as in room_join_this, so that people recognise the room they chose.
  room_joined: ({ id }: Values<'id'>) => `به اتاق ${id} پیوستید.`,
  room_search: 'جستجو با شناسهٔ اتاق',
  room_not_found: 'اتاق بازی با این شناسه نیست. خصوصی است؟ از یکی از اعضا بخواهید دعوتتان کند.',
  room_show_locked: 'نمایش اتاق‌ها',
  // Here id names the room people are invited to; room_invite_this names the person instead.
  room_invite_to: ({ id }: Values<'id'>) => `دعوت دوستان به اتاق ${id}`,
  // Invites one person, so username has to be a single name.
  room_invite_this: ({ username }: Values<'username'>) => `دعوت ${username}`,
  room_invite_link: 'لینک دعوت',
  room_share_link: 'هم‌رسانی لینک',
  room_invitation: 'بیا با من در Vantorix استخراج KOVRA کن.',
  room_search_friend: 'جستجو با نام کاربری',
  room_picture: 'عکس اتاق (اختیاری)',
  room_private: 'اتاق خصوصی',
  // reward is the sum for all members together, as the text says. For 5 members who share 10
  // KOVRA, pass 10 and not 2, in contrast to room_you_get.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `اعضا: ${members} · پاداش همه با هم: ${reward} KOVRA`,
  room_challenge: 'چالش',
  room_challenge_ends_in: 'زمان مانده:',
  room_list: 'اتاق‌های باز',
  room_reward_shared: 'پاداش میان همهٔ اعضای اتاق تقسیم می‌شود.',
  room_reward: 'پاداش',
  room_newbie: 'تازه‌کارها',
  room_veteran: 'باسابقه‌ها',
  room_members: 'اعضا',
  room_mining: 'در حال استخراج',
  room_invite: 'دعوت',
  join: 'پیوستن',
  create_room: 'ساختن اتاق',
  quick_join: 'پیوستن سریع',
  miner_not_in_room: 'هنوز در اتاقی نیستید. اتاقی بسازید یا به اتاقی بپیوندید که به عضو نیاز دارد.',
  no_room_active: 'الان اتاق بازی نیست.',
  invite_friend_success: 'دوستتان دعوت شد.',
  invite_newbie_bonus: 'برای تازه‌کارهایی که دعوت کردید',
  invite_new_signup_user_bonus: 'برای عضوهای جدیدی که دعوت کردید',
  new_signup_user_bonus: 'پاداش خوش‌آمد شما',
  private_room_info_detail1: 'اتاق خصوصی در فهرست اتاق‌های باز نیست.',
  private_room_info_detail2: 'فقط کسانی می‌توانند بپیوندند که یکی از اعضا دعوتشان کند.',
  private_room_info_detail3: 'پس از ساختن اتاق نمی‌توانید این را تغییر دهید.',
  kovra_locked: 'KOVRA قفل‌شده',
  user_not_kyc: 'اعضایی که هنوز باید احراز هویت کنند',
  view_rule_detail1: 'وقتی اتاقی پر شود، همهٔ افراد آن با هم استخراج می‌کنند و پاداش میانشان تقسیم می‌شود.',
  veteran_description: 'کسانی که پیش‌تر استخراج کرده‌اند.',
  newbie_description: 'هیچ‌وقت استخراج نکرده‌اند.',
  newbie_description2: 'برای هر تازه‌کاری که به اتاقتان بیاورید پاداش می‌گیرید.',
  room_new_signup: 'عضوهای جدید',
  new_signup_description: 'کسانی که هیچ‌وقت استخراج نکرده‌اند و در 7 روز گذشته با لینک شما ثبت‌نام کرده‌اند.',
};
