/*
 * Supplies the English wording for the Artuvo pages: the header, project sales, press pieces, and
 * a guide from opening an account to owning and selling NFTs. The guide is made of short series
 * whose step numbers are typed into the texts, so whoever shows them has to pick the keys in the
 * right order. Entries ending in _details return the address of a help article instead of words to
 * read. Most of the rest are plain strings, with functions where a text needs bold words, links or
 * line breaks.
 */
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';

/**
 * A question and its answer belong together by the number in their keys, even where they stand far
 * apart in the table. The numbers have gaps, so they can't be counted through from 1. Some answers
 * are strings and others functions that return elements, so code that shows them must handle both.
 */
export const launchpadPages = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Share in what films, music and art earn. Find out more at{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // First of three steps that follow one another: the email address entered here receives the
  // login link of step 2, and the username comes last.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> Go to Vantorix and enter your email address.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Open the login link we email you.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Step 3:</VText> Choose a username, and your account is ready.
    </VText>
  ),
  // Starts the series on identity, which has four steps. The number is part of the wording, so
  // adding or removing a step means renumbering the ones after it.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> Open your account settings and choose to verify your identity.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Verify your phone number.
    </VText>
  ),
  // The documents are named before the reader follows the steps on the page, so that they are at
  // hand when asked for.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Step 3:</VText> Have your ID card, passport or driving licence ready, and follow the steps on the
      page.
    </VText>
  ),
  // The last step asks for nothing but patience: the result comes as a message once the check is
  // done.
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Step 4:</VText> Wait while we check your details. We'll let you know as soon as you're verified.
    </VText>
  ),
  // Opens the deposit series of five steps. Its third step stands further down, among the guide's
  // titles, and has to be shown between the second and the fourth.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> Go to your wallets and choose the currency you want to deposit.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Enter how much you want to deposit.
    </VText>
  ),
  // The order matters to the reader: first the transfer with the given details, then the
  // confirmation that the money was sent.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Step 4:</VText> Make the bank transfer with exactly the details Vantorix gives you, then confirm that
      you've sent the money.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Step 5:</VText> Wait for the money to arrive in your wallet.
    </VText>
  ),
  // Completes the swap that begins with artuvo_how_to_buy_usdt_step_1 further down. After this
  // step the USDT is bought, with no seller to wait for.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Enter an amount, choose USDT and confirm. Your USDT is bought.
    </VText>
  ),
  // The link goes to a page on the same site, so its path has to follow if that page moves.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> Open the <ExternalLink href="/nft/artuvo-projects">Launchpad</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Choose a project and read what it offers.
    </VText>
  ),
  // Only whole numbers make sense here, as artuvo_whole_nfts tells people who enter something
  // else.
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Step 3:</VText> Enter how many NFTs you want to buy.
    </VText>
  ),
  // Describes a purchase that is settled at once from the USDT wallet. The market's text
  // 'project.presale.paid-from-wallet' makes the same promise, so the two should be changed
  // together.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Step 4:</VText> Check the price and confirm. We take it from your USDT wallet, and the NFTs are yours
      right away.
    </VText>
  ),
  // JSX folds the line breaks of the source into spaces, so each break meant for the reader is
  // written as {'\n'}. Without these, the four steps would run together in one paragraph. They
  // describe selling to other people, which is possible only after the project's own sale has
  // ended.
  artuvo_faq_3_answer: () => (
    <VText>
      Once a project's own sale is over, you can sell your NFTs to other people on its page:{'\n'}Step 1: Open the
      project and choose to sell.{'\n'}Step 2: Enter how many NFTs you're selling and the price of each.{'\n'}Step 3:
      Check what you get, and confirm.{'\n'}Step 4: Follow your order on the same page. You can cancel it until someone
      takes it.
    </VText>
  ),
  // The list is plain text with a hyphen and a written line break for each point. A {'\n'} at the
  // start of a source line works like one in the middle, because JSX removes the indentation
  // before it. The total of 100,000,000 is repeated in artuvo_qelta_total, and the two have to
  // agree.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA is the token of the Artuvo ecosystem.{'\n'}- With QELTA, the people who invest in Artuvo and the people who
      work there run and grow it together.{'\n'}- QELTA is to Artuvo what stock is to a company.{'\n'}There are
      100,000,000 QELTA in total. This is what QELTA does:{'\n'}- QELTA rewards everyone who holds the projects' NFTs.
      {'\n'}- QELTA gives its holders a vote in how the ecosystem is run.{'\n'}- QELTA gives its holders a share of the
      profits.{'\n'}- You get QELTA by owning Artuvo's NFTs, or you swap other coins for it.
    </VText>
  ),
  // Sets out both outcomes after a clear "No". Someone who paid 100 and whose share comes to 60 is
  // 40 short, and QELTA isn't a fixed compensation because its own worth moves.
  artuvo_faq_18_answer: () => (
    <VText>
      No. No one promises you interest, and what you paid isn't kept for you:{'\n'}- If the project earns well, your
      share can come to more than you paid.{'\n'}- If it earns little, you get back less than you paid, or nothing.
      {'\n'}- You also get QELTA. What it's worth can rise and fall.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Read more about Artuvo, its projects and its token at{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Coming soon',
  artuvo_demo_video: 'Demo Video',
  artuvo_exclusive_sale: 'Exclusive Sale',
  artuvo_final_sale: 'Final Sale',
  artuvo_coming_soon_at: 'Start of the sale:',
  artuvo_date_unknown: 'TBA',
  artuvo_sale_begins_in: 'Time left',
  artuvo_dont_know_how_to_invest: 'New to this?',
  artuvo_guide: 'We explain every step, from your account to your first NFT.',
  artuvo_read_instructions: 'Read the guide',
  artuvo_what_are_qelta_tokens: 'What is QELTA?',
  artuvo_qelta_description:
    'The token of Artuvo. Whoever holds it has a vote in how Artuvo is run, and a share of its profits.',
  artuvo_swap_qelta_at_vantorix: 'You can swap other coins for QELTA on Vantorix.',
  artuvo_investment_guide: 'How to invest',
  artuvo_live_and_detailed_support: 'Every step, and answers to what people ask most.',
  artuvo_step_details_link: 'More about this:',
  table_of_content: 'On this page',
  artuvo_buy_order_placed: 'Your order has been placed.',
  artuvo_bought: "You've bought the NFTs.",
  artuvo_order_under_way:
    "Your last order is still being placed, so this one wasn't. See how the last one went before you order again.",
  project: 'Project',
  total_price: 'Total',
  closed: 'Closed',
  artuvo_whole_nfts: 'Only whole NFTs are traded. Enter a whole number.',
  amount_exceeds_limit: 'The most you can enter',

  artuvo_launchpad_title: 'Share in what a film earns',
  artuvo_launchpad_note:
    'Buy NFTs of a creative project and share in what it earns. You can also lose what you paid: no one knows how a film will do.',
  artuvo_no_projects: 'No projects right now. The next one will show up here.',
  artuvo_still_unsure: 'Still unsure?',
  artuvo_ask_support: 'Ask our support team before you buy. They answer every day.',
  artuvo_qelta_shares: 'How QELTA is shared out',
  artuvo_qelta_formula: 'Your QELTA = QELTA of the month × your NFTs ÷ all NFTs',
  artuvo_qelta_total: 'There are 100,000,000 QELTA. No more will be made.',

  // What newspapers write
  artuvo_in_the_press: 'In the press',
  artuvo_news_ferry_title: 'A ferry, a river and 2,300 owners',
  artuvo_news_ferry_text:
    'Ferry 41 was filmed on a ferry that never stopped working. It is paid for by people who own its NFTs, most of them with less than 50 dollars. Our reporter crossed the river with some of them and asked what they expect. Most said: to see their name at the end of the film.',
  artuvo_news_owners_title: 'Who owns a song?',
  artuvo_news_owners_text:
    'When the album Rain Radio is played, its owners are paid. How little that is for one song, and how much for a year of them.',
  artuvo_news_risk_title: 'Read this before you buy a part of a film',
  artuvo_news_risk_text:
    "Most films earn less than they cost. Five questions that each project should be able to answer, and what it means when it can't.",

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'From your account to your first NFT',
  artuvo_questions: 'Questions and answers',
  artuvo_register_an_account_in_vantorix: 'Create an account',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Verify your identity',
  // The same article that the mining texts link to for verifying an identity. If it is replaced,
  // the number has to change in both tables.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Deposit money',
  // Returns only the address, so the caller has to make the link and give it words.
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Buy USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Buy NFTs',
  // The article number is all that ties this address to the series on buying NFTs; a wrong one
  // would still produce an address, only for a different article.
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between the steps on the amount and on the transfer: the account chosen here is the
  // one the money is then sent from.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Step 3:</VText> Choose the bank account you're sending the money from.
    </VText>
  ),
  // Start of the quicker way to USDT, a swap of money that is already in the wallet. Someone with
  // an empty wallet needs the deposit series first.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> Open the swap page and choose the money in your wallet.
    </VText>
  ),
  // The other way to get USDT, from a person instead of by swap. It has a count of its own
  // starting at 1, so its two steps must not be mixed with those of the swap.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> Open the USDT market and choose a seller.
    </VText>
  ),
  // Paying isn't the end of it: the USDT arrives only once the seller has confirmed the payment,
  // so the reader should expect a wait that the swap doesn't have.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Pay the seller the way the trade tells you. Once they've confirmed your payment, the
      USDT is in your wallet.
    </VText>
  ),
  artuvo_faq_1_question: 'What do I own when I own an NFT of a project?',
  artuvo_faq_1_answer:
    "A share of what the project earns. You don't own the film itself: what is made of it is up to the people who make it.",
  artuvo_faq_2_question: 'Can I lose money?',
  artuvo_faq_2_answer:
    'Yes. Many creative projects earn less than they cost, and then your NFTs bring in less than you paid. Only put in what you can do without.',
  artuvo_faq_3_question: 'How do I sell my NFTs?',
  artuvo_faq_15_question: 'What is QELTA good for?',
  artuvo_faq_18_question: 'Is it like saving at a bank?',
  artuvo_faq_20_question: 'Where can I read more?',
};
