import type { Nodes, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';

export const invest = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `You're investing in ${coinName}`,
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `You need ${formattedAmount} more to start this investment.`,
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        If the coin's price drops by about <VText bold>{liquidatedLossPercentage}%</VText>, we'll close your investment
        to pay off the debt and interest, and return the rest to your wallet.
      </VText>
    </VText>
  ),
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        You're setting up auto-close for <VText bold>{coinAmount}</VText> {coinName}, an investment of{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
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
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Open investments as {downloadType}</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Closed investments as {downloadType}</VText>
  ),
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `We'll sell your ${coinName} (${coinCurrency}) at the market price and pay the money into your wallet.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Trade perpetual futures with up to 100x leverage, unlimited liquidity and very low slippage. Visit{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Trade derivatives with up to 100x leverage. Visit{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      You can trade with up to 100x leverage on{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
};
