import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Bạn đầu tư vào ${coinName}`,
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Bạn cần ${formattedAmount} để bắt đầu. Hãy nạp trước.`,
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Nếu lỗ đến <VText bold>{liquidatedLossPercentage}%</VText>, khoản đầu tư sẽ tự đóng.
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
        Bạn đang giữ <VText bold>{coinAmount}</VText> {coinName}, mua với giá <VText bold>{originalUsdtAmount}</VText>{' '}
        USDT
      </P>
    </VText>
  ),
  investment_contest_banner_program_describe: () => (
    <VText>
      Đầu tư <VText bold>không cần vốn</VText>, nhận thưởng <VText bold>đến 100.000.000 đồng</VText>.
    </VText>
  ),
  investment_contest_banner_program_get_more: () => (
    <VText>
      Mời bạn bè để <VText bold>nhận thêm thưởng</VText>.
    </VText>
  ),
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đang mở, dạng {downloadType}</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đã đóng, dạng {downloadType}</VText>
  ),
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Chúng tôi bán ${coinName} (${coinCurrency}) của bạn theo giá thị trường và trả tiền cho bạn.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Bạn giao dịch phái sinh trên{' '}
      <VText color="primary" onClick={onClick}>
        Kine.io
      </VText>
      , một sàn bên ngoài.
    </VText>
  ),
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Bạn giao dịch phái sinh trên{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
      , một sàn bên ngoài.
    </VText>
  ),
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Tài khoản của bạn ở đó thuộc{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>{' '}
      và theo quy định, mức phí của sàn này.
    </VText>
  ),
};
