import type { Nodes, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';

export const invest = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `You invest in ${coinName}`,
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `You need ${formattedAmount} to start. Deposit it first.`,
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        If the loss reaches <VText bold>{liquidatedLossPercentage}%</VText>, your investment is closed.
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
        You hold <VText bold>{coinAmount}</VText> {coinName}, bought for <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  investment_contest_banner_program_describe: () => (
    <VText>
      Invest with <VText bold>no money of your own</VText> and win <VText bold>up to 100,000,000 VND</VText>.
    </VText>
  ),
  investment_contest_banner_program_get_more: () => (
    <VText>
      Invite friends and <VText bold>win more</VText>.
    </VText>
  ),
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Open investments as {downloadType}</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Closed investments as {downloadType}</VText>
  ),
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `We sell your ${coinName} (${coinCurrency}) at the market price and pay you out.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      You trade derivatives on{' '}
      <VText color="primary" onClick={onClick}>
        Kine.io
      </VText>
      , an outside exchange.
    </VText>
  ),
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      You trade derivatives on{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
      , an outside exchange.
    </VText>
  ),
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Your account there belongs to{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
      . Its own rules and fees hold.
    </VText>
  ),
};
