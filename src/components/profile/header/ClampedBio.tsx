import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { watchLines } from '@/platform/textLines';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { InlineLink } from '../../InlineLink/InlineLink';
import { Text } from '../../Text/Text';
import { shortenBio } from './shortenBio';

function Bio({ bio }: { bio: string }) {
  const [short, setShort] = useState<string>();
  const [isExpanded, setExpanded] = useState(false);
  const measuring = watchLines((lines) => setShort((last) => last ?? shortenBio(bio, lines)));

  return (
    <Text {...measuring} style={styles.bio}>
      {short && !isExpanded ? short : bio}
      {short ? (
        <>
          {' '}
          <InlineLink style={styles.link} onPress={() => setExpanded(!isExpanded)}>
            {t(isExpanded ? 'See less' : 'See More').toUpperCase()}
          </InlineLink>
        </>
      ) : null}
    </Text>
  );
}

/** Collapses again for another bio and on each return to the screen. */
export function ClampedBio({ bio }: { bio: string }) {
  const navigation = useNavigation();
  const [visit, setVisit] = useState(0);
  useEffect(() => navigation.addListener('focus', () => setVisit((count) => count + 1)), [navigation]);

  return <Bio key={`${visit} ${bio}`} bio={bio} />;
}

const styles = StyleSheet.create({
  bio: { lineHeight: CustomSpacing(20) },
  link: { color: Colors.BUTTON_RED, fontFamily: FONT_FAMILY.LATO_BOLD, fontSize: FONT_SIZE.small },
});
