import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { RailHeading, Text } from '@/components';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { FoundArticle, FoundVideo } from '@/types/search';
import { capitalizeFirstLetter } from '@/utils/text';
import { Band } from '../Page';
import { ArticleRow, VideoTile } from './contentItems';

const HEADING_LEADS = { default: 'Suggested ', result: '', notfound: 'Popular ' };

/** What one search answers; more are on a page of their own. */
const FIRST_PAGE = 10;

interface Context {
  type?: keyof typeof HEADING_LEADS;
  searchValue?: string;
}

interface ShowContentProps extends Context {
  videoData?: readonly FoundVideo[];
  articleData?: readonly FoundArticle[];
  videoCount?: number;
  articleCount?: number;
}

export const ShowContent = ({
  videoData,
  articleData,
  videoCount,
  articleCount,
  ...context
}: ShowContentProps) => (
  <>
    {videoData?.length ? (
      <Section {...context} kind="video" count={videoCount}>
        <FlatList
          horizontal
          keyboardShouldPersistTaps="handled"
          data={videoData}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item }) => <VideoTile post={item} />}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        />
      </Section>
    ) : null}
    {articleData?.length ? (
      <Section {...context} kind="article" count={articleCount}>
        {articleData.map((post) => (
          <ArticleRow key={post._id} post={post} />
        ))}
      </Section>
    ) : null}
  </>
);

interface SectionProps extends Context, PropsWithChildren {
  kind: 'video' | 'article';
  count?: number;
}

function Section({ kind, count = 0, type = 'default', searchValue = '', children }: SectionProps) {
  const navigation = useNavigation();
  const handleShowAllContentModal = () => navigation.navigate('ShowAllContent', { type: kind, searchValue });

  return (
    <>
      <View style={styles.section}>
        <RailHeading
          title={`${HEADING_LEADS[type]}${capitalizeFirstLetter(kind)}s`}
          linkLabel={`See all ${kind}s`}
          onSeeAll={count > FIRST_PAGE ? handleShowAllContentModal : undefined}
        />
        {count > 0 && <Text type="timeLabel" style={styles.count}>{`${count} ${kind}s found`}</Text>}
        <View style={styles.items}>{children}</View>
      </View>
      <Band />
    </>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: CustomSpacing(16) },
  count: { paddingHorizontal: PAGE_MARGIN },
  items: { marginTop: CustomSpacing(12) },
  strip: { gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
});
