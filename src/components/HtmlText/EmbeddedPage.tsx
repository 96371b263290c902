import { type CustomBlockRenderer, useContentWidth } from '@native-html/render';
import { View } from 'react-native';
import { WebView } from '@/platform/WebView';
import { isWebAddress } from '@/utils/address';

/** An iframe, as wide as the content and in its own proportions (16:9 when it names none). */
export const EmbeddedPage: CustomBlockRenderer = ({ tnode }) => {
  const maxWidth = useContentWidth();
  const { src = '', title, width, height } = tnode.attributes;
  const uri = src.replace(/^\/\//, 'https://');
  if (!isWebAddress(uri)) return null;

  return (
    <View style={{ maxWidth, aspectRatio: Number(width) / Number(height) || 16 / 9 }}>
      <WebView source={{ uri }} accessibilityLabel={title} />
    </View>
  );
};
