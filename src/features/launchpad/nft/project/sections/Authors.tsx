import { View } from 'react-native';
import { beforeValue } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../../pieces/Panel';
import { Titled } from '../../pieces/Titled';
import type { ProjectAuthor } from '../../records';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

export const About = () => <Portrait author={useOpenProject().authors?.[0]} />;
export const Author = () => <Portrait author={useOpenProject().authors?.[1]} />;

function Portrait({ author }: { author?: ProjectAuthor }) {
  const t = useArtuvoTranslate();
  if (!author) return null;
  const { type, name, avatar, description } = author.about;
  return (
    <Titled title={`${beforeValue(t(type))}${t(name)}`}>
      <Panel>
        <View style={{ width: '100%', maxWidth: 535 }}>
          <VImage src={avatar.src} height={200} borderRadius={4} />
        </View>
        {description.map(key => (
          <VText key={key} type="l2">
            {t(key)}
          </VText>
        ))}
      </Panel>
    </Titled>
  );
}
