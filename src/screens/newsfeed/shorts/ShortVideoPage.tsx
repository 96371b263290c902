import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { ActionIcon, IconLike, LoadingOverlay, ReportPostButton } from '@/components';
import { shortVideoLink } from '@/components/newsfeed/footer/postRules';
import { t } from '@/i18n';
import { type YouTubeHandle, YouTubePlayer } from '@/platform/YouTubePlayer';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, dimensions, Layout, SIXTEEN_NINE_SCREEN_HEIGHT } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { openNativeShare } from '@/utils/share';
import { ShortCaption } from './ShortCaption';

const WEB_VIEW_SETTINGS = { androidLayerType: 'hardware', minimumFontSize: 1 } as const;
const PLAYER_PARAMS = { controls: false, iv_load_policy: 3, preventFullScreen: true, loop: true, rel: false };

// The player's page holds the video in a landscape box, which would crop an upright one.
const UPRIGHT = `(function () {
  var box = document.getElementsByClassName('container')[0];
  if (box) { box.style.position = 'unset'; box.style.paddingBottom = 'unset'; }
})();`;

interface ShortVideoPageProps {
  data: NewsfeedPost;
  height: number;
  playing: boolean;
}

export const ShortVideoPage = observer(function ShortVideoPage({
  data,
  height,
  playing,
}: ShortVideoPageProps) {
  const { authStore, newsfeedStore } = useStores();
  const player = useRef<YouTubeHandle>(null);
  const [isReady, setReady] = useState(false);
  const { _id, video } = data;

  return (
    <View role="article" aria-label={video?.post_title} style={[styles.page, { height }]}>
      <YouTubePlayer
        ref={player}
        forceAndroidAutoplay
        videoId={video?.youtube_id}
        play={playing}
        width={dimensions.screenWidth}
        height={SIXTEEN_NINE_SCREEN_HEIGHT}
        initialPlayerParams={PLAYER_PARAMS}
        pageScript={UPRIGHT}
        webViewSettings={WEB_VIEW_SETTINGS}
        onReady={() => setReady(true)}
        onChangeState={(state) => state === 'ended' && playing && player.current?.seekTo(0)}
      />
      {!isReady && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingOverlay show full backgroundColor={Colors.BLACK_800} />
        </View>
      )}
      <ShortCaption post={data} />
      <Pressable accessible={false} tabIndex={-1} style={styles.shield} />
      <View style={styles.actions}>
        <IconLike
          isShortVideo
          showTotalLikes
          id={_id}
          iconSize={24}
          isLiked={data.has_liked}
          totalLikes={data.total_likes}
          containerStyle={styles.like}
          likesText={styles.count}
          onPress={(isWanted) => newsfeedStore.likes.likeNewsfeed(_id, isWanted)}
        />
        <ActionIcon
          icon={svgIcons.SHARE_ICON}
          label={t('Share')}
          size={24}
          fill={Colors.WHITE}
          onPress={() => openNativeShare('Share via', shortVideoLink(_id))}
        />
        {authStore.user && <ReportPostButton post={data} size={24} fill={Colors.WHITE} />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { ...Layout.flexCenterMid, overflow: 'hidden' },
  // Keeps taps from the player's own title bar, which leaves the app.
  shield: { position: 'absolute', top: 0, right: 0, left: 0, height: CustomSpacing(200) },
  actions: {
    position: 'absolute',
    right: CustomSpacing(8),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.BLACK_20,
    bottom: CustomSpacing(155),
    zIndex: 100,
    alignItems: 'center',
    gap: CustomSpacing(16),
  },
  like: { flexDirection: 'column', gap: CustomSpacing(8) },
  count: { fontSize: CustomSpacing(13), lineHeight: CustomSpacing(16) },
});
