import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Bạn đang đầu tư vào ${coinName}`,
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Bạn cần thêm ${formattedAmount} để bắt đầu khoản đầu tư này.`,
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Nếu giá coin giảm khoảng <VText bold>{liquidatedLossPercentage}%</VText>, chúng tôi sẽ đóng khoản đầu tư để trả
        nợ và lãi, rồi hoàn phần còn lại vào ví của bạn.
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
        Bạn đang cài đặt tự động đóng cho <VText bold>{coinAmount}</VText> {coinName}, khoản đầu tư{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Chinh phục các thử thách của cuộc thi giao dịch coin <VText bold>không cần vốn</VText>. Thi một mình hay theo
        đội, bạn đều có cơ hội nhận <VText bold>giải thưởng thật đến 100.000.000 đồng!</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Đầu tư <VText bold>0 đồng</VText>, nhận đến <VText bold>100.000.000 đồng</VText>
      </VText>
    </VText>
  ),
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đang mở, dạng {downloadType}</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đã đóng, dạng {downloadType}</VText>
  ),
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Chúng tôi sẽ bán ${coinName} (${coinCurrency}) của bạn theo giá thị trường và trả tiền vào ví của bạn.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Giao dịch hợp đồng tương lai vĩnh cửu với đòn bẩy đến 100x, thanh khoản không giới hạn và trượt giá rất thấp. Truy
      cập{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Giao dịch phái sinh với đòn bẩy đến 100x. Truy cập{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Bạn có thể giao dịch với đòn bẩy đến 100x trên{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
};
