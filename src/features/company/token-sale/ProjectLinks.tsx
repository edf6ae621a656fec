/*
 * Shows a wrapping row of buttons to the project's own pages, with labels from here and addresses
 * from `useProjectLinks`.
 */
import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { useProjectLinks } from './project';

/**
 * The order of the keys is the order on screen. Each key also looks up its address, so it has to
 * be one of the pages that `useProjectLinks` builds.
 */
const names = {
  website: 'Trang của dự án',
  whitepaper: 'Sách trắng',
  video: 'Video',
  facebook: 'Facebook',
  instagram: 'Instagram',
  twitter: 'Twitter',
};

export function ProjectLinks() {
  const links = useProjectLinks();
  return (
    <View style={styles.links}>
      {(Object.keys(names) as (keyof typeof names)[]).map(name => (
        <ExternalLink key={name} href={links[name]} variant="none">
          <View style={styles.socialBtn}>
            <VText color="white">{names[name]}</VText>
          </View>
        </ExternalLink>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  socialBtn: { paddingHorizontal: 10, paddingVertical: 7, backgroundColor: '#3E2C4F', borderRadius: 5 },
});
