/*
 * Lays out minimums and fees in a table that serves deposits and withdrawals alike. The rows come
 * from the tables of minimums and fees together, so a coin and network named in either one gets a
 * line, and its key then looks up both values. The kind of table decides who fills the fee cell:
 * WithdrawalFee weighs a percentage against a fixed fee, while depositFee treats a missing fee as
 * none.
 */
import { type Amount, displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card, CoinIconWithText, PlainText, VerticalLayout, VTable } from '@/ui/classic';
import { VText } from '@/ui/kit/VText';
import { useGetChainAndLayerName } from '../../../dashboard/networks';
import { FeeNote } from '../FeeNote';
import { exactCoins } from './exactCoins';
import { type FeeRow, feeRows } from './feeRows';
import { WithdrawalFee } from './WithdrawalFee';

type ByCoin = Record<string, Amount>;

interface Props {
  testID: string;
  title: string;
  /** The least that can be moved. */
  details: ByCoin;
  /**
   * Without this table the rows rest on the minimums alone, and deposits read as costing nothing.
   */
  fees?: ByCoin;
  /**
   * Keyed by the coin alone, such as "usdt", because one percentage holds for all its networks;
   * the other tables use keys such as "usdt_tron". If it is missing, the fee cells of withdrawals
   * stay empty.
   */
  percentageFees?: ByCoin;
  note?: string;
  isWithdrawal?: boolean;
}

/** One line for each coin and network. */
export const P2PFeeCoinDetails = ({ testID, title, details, fees, percentageFees, note, isWithdrawal }: Props) => (
  <VerticalLayout testID={testID} itemSpacing="md">
    <VText heading={3} type="h6">
      {title}
    </VText>
    <Card noBodyPadding>
      <VTable>
        <VTable.Row>
          <VTable.Head flex={COLUMNS.coin}>{translate('coin_name')}</VTable.Head>
          <VTable.Head flex={COLUMNS.minimum}>{translate('fees_minimum')}</VTable.Head>
          <VTable.Head flex={COLUMNS.fee}>{translate('fee')}</VTable.Head>
        </VTable.Row>
        {feeRows(details, fees).map(row => (
          <VTable.Row key={row.coinAndLayer} testID={row.coinAndLayer}>
            <VTable.Data flex={COLUMNS.coin}>
              <CoinAndNetwork {...row} />
            </VTable.Data>
            <VTable.Data flex={COLUMNS.minimum}>{exactCoins(details[row.coinAndLayer], row.coinCurrency)}</VTable.Data>
            <VTable.Data flex={COLUMNS.fee}>
              {isWithdrawal ? (
                <WithdrawalFee {...row} fees={fees} percentageFees={percentageFees} />
              ) : (
                depositFee(fees?.[row.coinAndLayer], row.coinCurrency)
              )}
            </VTable.Data>
          </VTable.Row>
        ))}
      </VTable>
    </Card>
    {note && <FeeNote note={note} />}
  </VerticalLayout>
);

/**
 * Each row is laid out by itself, so head and data cells must share these weights to form columns.
 */
const COLUMNS = { coin: 5, minimum: 4, fee: 4 };

/** Only deposits that cost something are in the table. */
const depositFee = (fee: Amount = 0, coin: string) =>
  Number(fee) === 0 ? translate('fees_none') : exactCoins(fee, coin);

/**
 * The hook runs even for a coin without a layer, since hooks cannot be conditional; its result is
 * then unused. A layer without a known name is shown by its own code.
 */
function CoinAndNetwork({ coinCurrency, layer }: FeeRow) {
  const network = useGetChainAndLayerName(layer);
  return (
    <CoinIconWithText icon={coinCurrency} size={24}>
      <PlainText bold>{displayCurrency(coinCurrency)}</PlainText>
      {layer && (
        <PlainText size={12} color="text500">
          {network || displayCurrency(layer)}
        </PlainText>
      )}
    </CoinIconWithText>
  );
}
