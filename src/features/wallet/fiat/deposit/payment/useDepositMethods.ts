import { useMemo, useState } from 'react';
import type { FiatDeposit } from '../records';
import type { DepositMethodSwitcher } from '../rows/stuffDepositData';

/** In Venezuela, money can also go from phone to phone. Most people do that: it comes first. */
export function useDepositMethods({ currency, fiat_deposit_details }: FiatDeposit): DepositMethodSwitcher {
  const hasPhone = currency === 'VES' && Boolean(fiat_deposit_details?.phone_number);
  const depositMethods = useMemo(() => [...(hasPhone ? ['pago_movil'] : []), 'bank_transfer'], [hasPhone]);
  const [chosen, setDepositMethod] = useState<string>();
  const depositMethod = depositMethods.find(method => method === chosen) ?? depositMethods[0] ?? '';
  return { depositMethod, setDepositMethod, depositMethods };
}
