import { type Feature, untilLogout } from '@/core/store';
import { watchFiatWithdrawalDetailCreate } from './accounts/dialog/routine';
import { fiatWithdrawalCreateAccountDialog } from './accounts/dialog/slice';
import { watchWithdrawalWizardAccountList } from './accounts/routine';
import { withdrawalWizardAccountList } from './accounts/slice';
import { watchWithdrawalFiatWizardConfirm } from './confirm/routine';
import { withdrawalFiatWizardConfirm } from './confirm/slice';
import { watchFiatWithdrawalDetail } from './details/routine';
import { fiatWithdrawalDetail } from './details/slice';
import { watchWithdrawalWizard } from './wizard/routine';
import { fiatWithdrawalWizard } from './wizard/slice';

/** Taking a country's money out, from the form to the bank. */
export const fiatWithdrawalFeature: Feature = {
  slices: [
    fiatWithdrawalWizard,
    withdrawalFiatWizardConfirm,
    withdrawalWizardAccountList,
    fiatWithdrawalCreateAccountDialog,
    fiatWithdrawalDetail,
  ],
  routines: {
    watchWithdrawalWizard: untilLogout(watchWithdrawalWizard),
    watchWithdrawalFiatWizardConfirm: untilLogout(watchWithdrawalFiatWizardConfirm),
    watchWithdrawalWizardAccountList: untilLogout(watchWithdrawalWizardAccountList),
    watchFiatWithdrawalDetailCreate: untilLogout(watchFiatWithdrawalDetailCreate),
    watchFiatWithdrawalDetail: untilLogout(watchFiatWithdrawalDetail),
  },
};
