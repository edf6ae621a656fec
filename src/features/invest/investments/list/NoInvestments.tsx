import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';

const choice = { type: 'root.landing', payload: { mode: 'invest' } };

/** Stands where there is none yet, with the way to the first one. */
export function NoInvestments() {
  const stateGo = useStateGo();
  return (
    <EmptyBox
      title={translate('investments_list_empty')}
      btnTitle={isBuilt(choice.type, choice.payload) && translate('start_investment')}
      onPress={() => stateGo(choice)}
    />
  );
}
