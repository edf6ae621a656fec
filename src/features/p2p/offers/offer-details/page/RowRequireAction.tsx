/*
 * Draws a table row that tells in the danger colour what is still to be done and, given a route, a
 * button that leads there.
 */
import { View } from 'react-native';
import { useStateGo } from '@/core/location';
import type { RouteAction } from '@/navigation';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import VTable from '@/ui/classic/VTable';

interface RowRequireActionProps {
  /**
   * Finished words, not a key: they are drawn as they come.
   */
  translateTitle: string;
  /** Where there is somewhere to go. */
  translateBtnName?: string;
  /**
   * Decides alone whether there is a button; a `translateBtnName` without it is not shown.
   */
  toLink?: RouteAction;
}

/** Something that has to be done elsewhere first. */
export function RowRequireAction({ translateTitle, translateBtnName, toLink }: RowRequireActionProps) {
  const stateGo = useStateGo();
  return (
    <VTable.Row>
      <VTable.Data>
        <View style={{ gap: 8, alignItems: 'flex-start' }}>
          <PlainText bold color="danger">
            {translateTitle}
          </PlainText>
          {toLink && (
            <VButton variant="danger" size="md" onClick={() => stateGo(toLink)}>
              {translateBtnName}
            </VButton>
          )}
        </View>
      </VTable.Data>
    </VTable.Row>
  );
}
