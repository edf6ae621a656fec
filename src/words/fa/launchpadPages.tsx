/*
 * Holds the Persian wording for the Artuvo launchpad pages as one flat table from key to words.
 * Plain wording is stored as a string, while wording that needs bold parts, links or a computed
 * address is a function without arguments that builds its result when called. The English table is
 * imported for its type alone, so it shapes this one at compile time and adds nothing at run time.
 * Steps of a guide belong together by the number in their keys, not by position: some stand far
 * below their siblings, so search by key before adding or renumbering one.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * The type is derived from the English table through Translated, so a key is added, renamed or
 * removed in both tables together. Entries that call an address helper stay functions: as plain
 * values they would run the helper once, while the module loads, instead of at each call.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      در درآمد فیلم، موسیقی و آثار هنری سهیم شوید. بیشتر در{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // Only the step label is inside the inner bold VText, the instruction is not. The number in the
  // label is typed by hand and has to agree with the one at the end of the key, since nothing
  // computes it.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>مرحلهٔ 1:</VText> به Vantorix بروید و ایمیل خود را وارد کنید.
    </VText>
  ),
  // The sign-in link is the one mailed to the address entered in step 1, which is why this step
  // has no link of its own.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>مرحلهٔ 2:</VText> لینک ورودی را که به شما ایمیل می‌کنیم باز کنید.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>مرحلهٔ 3:</VText> نام کاربری انتخاب کنید، و حسابتان آماده است.
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>مرحلهٔ 1:</VText> تنظیمات حساب را باز کنید و احراز هویت را انتخاب کنید.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>مرحلهٔ 2:</VText> شمارهٔ تلفن خود را تأیید کنید.
    </VText>
  ),
  // The line break inside this sentence is only formatting: JSX joins wrapped text with a single
  // space. An explicit space is needed only where a line ends next to a tag or an expression, as
  // in the header description above.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>مرحلهٔ 3:</VText> کارت شناسایی، گذرنامه یا گواهینامهٔ رانندگی خود را آماده کنید و مراحل صفحه را دنبال
      کنید.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>مرحلهٔ 4:</VText> تا بررسی اطلاعاتتان صبر کنید. همین که تأیید شدید خبرتان می‌کنیم.
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>مرحلهٔ 1:</VText> به کیف پول‌هایتان بروید و ارزی را که می‌خواهید واریز کنید انتخاب کنید.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>مرحلهٔ 2:</VText> وارد کنید چقدر می‌خواهید واریز کنید.
    </VText>
  ),
  // Step 3 of this guide stands near the end of the table, beside the first USDT step, so the gap
  // in the numbers here is not a missing translation. The confirmation comes after the transfer,
  // because the user confirms that the money has already been sent.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>مرحلهٔ 4:</VText> انتقال بانکی را دقیقاً با اطلاعاتی که Vantorix می‌دهد انجام دهید، بعد تأیید کنید که پول
      را فرستاده‌اید.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>مرحلهٔ 5:</VText> صبر کنید تا پول به کیف پولتان برسد.
    </VText>
  ),
  // The second half of the USDT guide; step 1, which opens the conversion page and picks the money
  // to spend, is further down. The order matters to the wording: the amount entered here is in the
  // money chosen there.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>مرحلهٔ 2:</VText> مبلغ را وارد کنید، USDT را انتخاب کنید و تأیید کنید. USDT خریده شد.
    </VText>
  ),
  // The link has a path without a host, so it stays on whichever site shows the page. The space
  // between the label and the link survives because both stand on one line.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>مرحلهٔ 1:</VText> <ExternalLink href="/nft/artuvo-projects">لانچ‌پد</ExternalLink> را باز کنید
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>مرحلهٔ 2:</VText> پروژه‌ای انتخاب کنید و بخوانید چه دارد.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>مرحلهٔ 3:</VText> وارد کنید چند NFT می‌خواهید بخرید.
    </VText>
  ),
  // The price is taken from the USDT wallet, so the buyer needs USDT before this step. That makes
  // the deposit and USDT guides the groundwork for this one.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>مرحلهٔ 4:</VText> قیمت را بررسی و تأیید کنید. آن را از کیف پول USDT شما برمی‌داریم و NFTها همان لحظه مال
      شماست.
    </VText>
  ),
  // One answer holds a whole four-step guide, so its steps are typed into the text instead of
  // having keys of their own. Each '\n' puts a real line break into the text, which JSX would
  // otherwise fold into a space. Selling opens only once the project's own sale has ended, and an
  // order can be cancelled until someone accepts it.
  artuvo_faq_3_answer: () => (
    <VText>
      وقتی فروش خود پروژه تمام شود، می‌توانید NFTهایتان را در صفحهٔ آن به دیگران بفروشید:{'\n'}مرحلهٔ 1: پروژه را باز کنید
      و فروش را انتخاب کنید.{'\n'}مرحلهٔ 2: وارد کنید چند NFT می‌فروشید و قیمت هر کدام چقدر است.{'\n'}مرحلهٔ 3: ببینید چه
      می‌گیرید و تأیید کنید.{'\n'}مرحلهٔ 4: سفارش را در همان صفحه دنبال کنید. تا وقتی کسی آن را نپذیرفته می‌توانید لغوش
      کنید.
    </VText>
  ),
  // The bullets are plain hyphens after '\n', not list elements, so a new point needs both. The
  // total of 100,000,000 is also written out in artuvo_qelta_total, and the two have to be changed
  // together.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA توکن زیست‌بوم Artuvo است.{'\n'}- با QELTA، کسانی که در Artuvo سرمایه می‌گذارند و کسانی که در آن کار می‌کنند با
      هم آن را اداره می‌کنند و رشد می‌دهند.{'\n'}- QELTA برای Artuvo مثل سهام برای یک شرکت است.{'\n'}در کل 100,000,000
      QELTA هست. کار QELTA این است:{'\n'}- QELTA به همهٔ دارندگان NFT پروژه‌ها پاداش می‌دهد.{'\n'}- QELTA به دارندگانش در
      ادارهٔ زیست‌بوم حق رأی می‌دهد.{'\n'}- QELTA به دارندگانش سهمی از سود می‌دهد.{'\n'}- با داشتن NFTهای Artuvo، QELTA
      می‌گیرید، یا رمزارزهای دیگر را به آن تبدیل می‌کنید.
    </VText>
  ),
  // This answer promises no profit and no return of the money paid, in line with
  // artuvo_faq_2_answer and artuvo_launchpad_note. A softer wording here would contradict both.
  artuvo_faq_18_answer: () => (
    <VText>
      نه. کسی به شما قول سود نمی‌دهد و آنچه پرداخته‌اید برایتان نگه داشته نمی‌شود:{'\n'}- اگر پروژه درآمد خوبی داشته باشد،
      سهم شما ممکن است از آنچه پرداخته‌اید بیشتر شود.{'\n'}- اگر درآمدش کم باشد، کمتر از آنچه پرداخته‌اید یا هیچ پس
      می‌گیرید.{'\n'}- QELTA هم می‌گیرید. ارزشش ممکن است بالا یا پایین برود.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      دربارهٔ Artuvo، پروژه‌ها و توکنش بیشتر بخوانید: <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'به‌زودی',
  artuvo_demo_video: 'ویدیوی نمونه',
  artuvo_exclusive_sale: 'فروش ویژه',
  artuvo_final_sale: 'فروش نهایی',
  artuvo_coming_soon_at: 'شروع فروش:',
  artuvo_date_unknown: 'اعلام می‌شود',
  artuvo_sale_begins_in: 'زمان مانده',
  artuvo_dont_know_how_to_invest: 'تازه‌کار هستید؟',
  artuvo_guide: 'هر مرحله را توضیح می‌دهیم، از ساختن حساب تا اولین NFT.',
  artuvo_read_instructions: 'خواندن راهنما',
  artuvo_what_are_qelta_tokens: 'QELTA چیست؟',
  artuvo_qelta_description: 'توکن Artuvo. هر کس آن را داشته باشد در ادارهٔ Artuvo حق رأی و از سودش سهم دارد.',
  artuvo_swap_qelta_at_vantorix: 'در Vantorix می‌توانید رمزارزهای دیگر را به QELTA تبدیل کنید.',
  artuvo_investment_guide: 'روش سرمایه‌گذاری',
  artuvo_live_and_detailed_support: 'همهٔ مرحله‌ها، و پاسخ پرسش‌های پرتکرار.',
  artuvo_step_details_link: 'بیشتر در این باره:',
  table_of_content: 'در این صفحه',
  artuvo_buy_order_placed: 'سفارش شما ثبت شد.',
  artuvo_bought: 'NFTها را خریدید.',
  artuvo_order_under_way:
    'سفارش قبلی شما هنوز در حال ثبت است، پس این یکی ثبت نشد. پیش از سفارش دوباره ببینید قبلی چه شد.',
  project: 'پروژه',
  total_price: 'جمع',
  closed: 'بسته',
  artuvo_whole_nfts: 'فقط NFT کامل معامله می‌شود. عدد صحیح وارد کنید.',
  amount_exceeds_limit: 'بیشترین مقداری که می‌توانید وارد کنید',

  artuvo_launchpad_title: 'در درآمد یک فیلم سهیم شوید',
  artuvo_launchpad_note:
    'NFT یک پروژهٔ هنری را بخرید و در درآمدش سهیم شوید. ممکن است آنچه پرداخته‌اید از دست برود: هیچ‌کس نمی‌داند یک فیلم چطور پیش می‌رود.',
  artuvo_no_projects: 'الان پروژه‌ای نیست. پروژهٔ بعدی اینجا دیده می‌شود.',
  artuvo_still_unsure: 'هنوز مطمئن نیستید؟',
  artuvo_ask_support: 'پیش از خرید از تیم پشتیبانی بپرسید. هر روز پاسخ می‌دهند.',
  artuvo_qelta_shares: 'QELTA چطور تقسیم می‌شود',
  artuvo_qelta_formula: 'QELTA شما = QELTA آن ماه × NFTهای شما ÷ همهٔ NFTها',
  artuvo_qelta_total: '100,000,000 QELTA هست. بیشتر ساخته نمی‌شود.',

  // What newspapers write
  artuvo_in_the_press: 'در رسانه‌ها',
  artuvo_news_ferry_title: 'یک کشتی، یک رود و 2,300 صاحب',
  artuvo_news_ferry_text:
    'فیلم کشتی 41 روی کشتی‌ای گرفته شد که هیچ‌وقت از کار نایستاد. خرجش را کسانی داده‌اند که NFTهایش را دارند، بیشترشان با کمتر از 50 دلار. خبرنگار ما با چند نفرشان از رود گذشت و پرسید چه انتظاری دارند. بیشترشان گفتند: دیدن نامشان در پایان فیلم.',
  artuvo_news_owners_title: 'یک آهنگ مال کیست؟',
  artuvo_news_owners_text:
    'وقتی آلبوم رادیو باران پخش شود، به صاحبانش پول می‌رسد. اینکه برای یک آهنگ چقدر کم است، و برای یک سال چقدر می‌شود.',
  artuvo_news_risk_title: 'پیش از خریدن بخشی از یک فیلم این را بخوانید',
  artuvo_news_risk_text:
    'بیشتر فیلم‌ها کمتر از خرجشان درآمد دارند. پنج پرسش که هر پروژه باید بتواند پاسخ دهد، و اینکه اگر نتواند یعنی چه.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'از ساختن حساب تا اولین NFT',
  artuvo_questions: 'پرسش و پاسخ',
  artuvo_register_an_account_in_vantorix: 'ثبت‌نام',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'احراز هویت',
  // Returns what helpArticle gives and no markup, unlike the step entries, so the caller has to
  // build the link around it. The number selects the article and differs for each guide, so it
  // must be changed when an entry is copied.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'واریز پول',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'خرید USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'خرید NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between steps 2 and 4 of the deposit guide above. It asks for the account the money is
  // sent from, not the one it goes to; the receiving details come in step 4.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>مرحلهٔ 3:</VText> حساب بانکی‌ای را که پول را از آن می‌فرستید انتخاب کنید.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>مرحلهٔ 1:</VText> صفحهٔ تبدیل را باز کنید و پول کیف پولتان را انتخاب کنید.
    </VText>
  ),
  // Starts a second way to get USDT, buying from another user instead of converting wallet money,
  // so its steps count from 1 again under a separate key prefix.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>مرحلهٔ 1:</VText> بازار USDT را باز کنید و فروشنده‌ای را انتخاب کنید.
    </VText>
  ),
  // The USDT arrives when the seller confirms the payment, not when the buyer pays, and the text
  // says so in that order to set the right expectation.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>مرحلهٔ 2:</VText> همان‌طور که در معامله نوشته شده به فروشنده پرداخت کنید. وقتی فروشنده پرداختتان را
      تأیید کرد، USDT در کیف پولتان است.
    </VText>
  ),
  artuvo_faq_1_question: 'وقتی NFT یک پروژه را دارم، صاحب چه هستم؟',
  artuvo_faq_1_answer: 'سهمی از درآمد پروژه. صاحب خود فیلم نیستید: اینکه از آن چه ساخته شود با سازندگان آن است.',
  artuvo_faq_2_question: 'ممکن است پول از دست بدهم؟',
  artuvo_faq_2_answer:
    'بله. خیلی از پروژه‌های هنری کمتر از خرجشان درآمد دارند، و آن وقت NFTهایتان کمتر از آنچه پرداخته‌اید برمی‌گردانند. فقط پولی را بگذارید که به آن نیاز ندارید.',
  artuvo_faq_3_question: 'چطور NFTهایم را بفروشم؟',
  artuvo_faq_15_question: 'QELTA به چه درد می‌خورد؟',
  artuvo_faq_18_question: 'مثل پس‌انداز در بانک است؟',
  artuvo_faq_20_question: 'کجا بیشتر بخوانم؟',
};
