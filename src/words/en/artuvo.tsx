/*
 * Supplies the English wording for the Artuvo pages as an object of functions that each return a
 * VText element. None of them takes an argument, so a caller looks up a key, calls it and renders
 * the result. The entries share no state and don't call one another, so their order in the object
 * carries no meaning.
 */
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs } from '@/ui/markup/addresses';
export const artuvo = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Own a part of films, music and art. Pay with <VText bold>QELTA</VText> or USDT.
    </VText>
  ),
  // The step number is typed into both the key and the words, and nothing counts it. Putting a
  // step in between means renaming and rewording the ones after it.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> open Vantorix and press Log in or sign up.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> enter your email and open the link that we send you.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Step 3:</VText> choose a username.
    </VText>
  ),
  // Settings and Verify your identity are plain text here, not looked up from another entry, so
  // renaming those labels on screen means changing this sentence too.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> open Settings and press Verify your identity.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> verify your phone number.
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Step 3:</VText> take a photo of your ID and of your face.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Step 4:</VText> wait for our answer, usually a few minutes.
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> open Wallets and choose your country's money.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> press Deposit and enter the amount.
    </VText>
  ),
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Step 4:</VText> send the money with the transfer message shown.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Step 5:</VText> wait until the money is in your wallet.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> choose USDT, enter the amount and confirm.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Step 1:</VText> open the <ExternalLink href="/artuvo">Launchpad</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> choose a project and read what it offers.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Step 3:</VText> enter how many NFTs you want.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Step 4:</VText> check the price and confirm.
    </VText>
  ),
  // Sums up the separate guides for signing up, verifying, buying USDT and using the Launchpad,
  // with its own numbering. JSX folds line breaks in the source, so each {'\n'} is what puts a
  // step on its own line.
  artuvo_faq_3_answer: () => (
    <VText>
      You need a verified account and some USDT:{'\n'}Step 1: sign up on Vantorix.{'\n'}Step 2: verify your identity.
      {'\n'}Step 3: buy USDT.{'\n'}Step 4: choose a project on the Launchpad.
    </VText>
  ),
  artuvo_faq_15_answer: () => (
    <VText>
      You can{'\n'}- keep your NFT and receive its share of the income{'\n'}- sell it to somebody else at any time{'\n'}
      - give it away
    </VText>
  ),
  artuvo_faq_18_answer: () => (
    <VText>
      QELTA is the token of Artuvo. With it you{'\n'}- pay for NFTs{'\n'}- vote on projects{'\n'}- pay lower fees
    </VText>
  ),
  // One function gives both the link's target and its visible text, so the two can't drift apart.
  artuvo_faq_20_answer: () => (
    <VText>
      Find out more at <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),
};
