import { envConfig } from '@/config/envConfig';
import { WebView } from '@/platform/WebView';
import { Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { NewsfeedPost } from '@/types/newsfeed';
import { path } from '@/utils/address';
import { guestIdentity } from '@/utils/ssoCookies';
import { PostPage } from './PostPage';

const pageOf = ({ article }: NewsfeedPost) =>
  path`${envConfig.DW_WEB_URL}/article/${article?.slug ?? ''}?embed=true&no-header=true`;

export function ArticleDetails({ route }: ScreenProps<'ArticleDetails'>) {
  return (
    <PostPage id={route.params.id}>
      {(post) => (
        <WebView
          javaScriptEnabled
          accessibilityLabel={post.article?.post_title}
          source={{ uri: pageOf(post) }}
          style={Layout.flex}
          {...guestIdentity()}
        />
      )}
    </PostPage>
  );
}
