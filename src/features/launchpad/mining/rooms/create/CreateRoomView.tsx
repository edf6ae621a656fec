/*
 * Draws the form for a new room: template, picture, privacy and a link to the rules. The chosen
 * template lives with the parent and changes through a callback, while the picture and the privacy
 * are kept here until the button hands all three over as one room. The state of the upload steers
 * that button, so that a room isn't sent off while its picture is still on the way.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { FileUpload, type Standing } from '@/ui/shared/FileUpload';
import type { TemplateChoice } from '../actions';
import { calculateRuleUrl } from '../articles';
import type { MiningRoomTemplate, NewMiningRoom } from '../records';
import { styles } from '../styles';
import { PrivateSwitch } from './PrivateSwitch';
import { TemplateList } from './TemplateList';

interface Props extends LoadedList {
  templates: TemplateChoice[];
  handleMiningRoomTemplateSelect(id: MiningRoomTemplate['id']): void;
  handleCreateMiningRoom(room: NewMiningRoom): void;
  uploadSizeLimitInMB: number;
}

export const CreateRoomView = withLoading({ displayWhileLoading: false })(
  ({ templates, uploadSizeLimitInMB, ...on }: Props) => {
    // The address of the uploaded picture. It is empty before an upload succeeds and again after
    // the picture is removed, and is handed over as it stands.
    const [avatar_url, setPicture] = useState('');
    // Starts as done, so the button works for those who add no picture; it shows loading while one
    // is sent and is disabled once one is refused.
    const [picture, setPictureStanding] = useState<Standing>('done');
    const [is_private, setPrivate] = useState(false);
    const locale = useServerEnv('locale');
    // Most people want what stands first.
    const chosen = templates.find(({ selected }) => selected) ?? templates[0];
    // Without templates there is no id to send. The hooks stand above this line because React
    // needs them in the same order on every render.
    if (!chosen) return null;
    return (
      <View style={styles.wide}>
        <TemplateList templates={templates} chosen={chosen.id} onChoose={on.handleMiningRoomTemplateSelect} />
        <View>
          <FieldLabel label={translate('room_picture')} size="lg" />
          <FileUpload
            testID="room-picture"
            megabytes={uploadSizeLimitInMB}
            onStanding={setPictureStanding}
            onRemove={() => setPicture('')}
            onUploadSuccess={({ attachment_full_url = '' }) => setPicture(attachment_full_url)}
          />
        </View>
        <PrivateSwitch value={is_private} onChange={setPrivate} />
        <ExternalLink href={calculateRuleUrl(locale)}>
          <VText underline color="primaryA">
            {translate('room_challenge_game_rules')}
          </VText>
        </ExternalLink>
        <Button
          fullWidth
          testID="submit-mining-room"
          title={translate('create_room')}
          loading={picture === 'sending'}
          disabled={picture === 'refused'}
          onPress={() => on.handleCreateMiningRoom({ avatar_url, is_private, mining_room_template_id: chosen.id })}
        />
      </View>
    );
  },
);
