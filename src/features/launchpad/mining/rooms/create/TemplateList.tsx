/*
 * Shows the templates as one group of radio buttons, each with its name, member limit and reward.
 * It keeps no choice of its own: a click reports the id, and the parent passes the new choice
 * back.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { VText } from '@/ui/kit/VText';
import type { TemplateChoice } from '../actions';

interface Props {
  templates: TemplateChoice[];
  /**
   * Passed apart from the templates, since the first one counts as chosen even when none is marked
   * selected.
   */
  chosen: TemplateChoice['id'];
  onChoose(id: TemplateChoice['id']): void;
}

/** The kinds of rooms that one can open. */
export const TemplateList = ({ templates, chosen, onChoose }: Props) => (
  <View role="radiogroup" aria-label={translate('create_room')}>
    {templates.map(({ id, name, number_miner_max: members, reward }) => (
      <Radio
        key={id}
        testID={`room-template-${id}`}
        value={id}
        selected={id === chosen}
        onClick={onChoose}
        label={
          <VText>
            <VText bold>{name}</VText>
            {'\n'}
            {translate('room_template_facts', { members, reward })}
          </VText>
        }
      />
    ))}
  </View>
);
