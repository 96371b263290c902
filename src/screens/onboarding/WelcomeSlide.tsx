import { Fragment } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { Image, Text } from '@/components';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import type { Caption } from './slideCaptions';

interface WelcomeSlideProps {
  uri: string;
  placeholder: ImageRequireSource;
  captions: Caption[];
}

export const WelcomeSlide = ({ uri, placeholder, captions }: WelcomeSlideProps) => (
  <View style={styles.page}>
    <View style={styles.stage}>
      <Image
        source={{ uri }}
        placeholder={placeholder}
        placeholderContentFit="fill"
        defaultSource={placeholder}
        resizeMode="stretch"
        useLoader={false}
        style={StyleSheet.absoluteFill}
      />
      {captions.map(({ pieces, type, fontSize, top }) => (
        <Text key={top} type={type} style={[styles.caption, { fontSize, top }]}>
          {pieces.map(({ text, bold }, position) => (
            <Fragment key={String(position)}>
              {bold ? (
                <Text type="textDecorativeBold" style={[styles.white, { fontSize }]}>
                  {text}
                </Text>
              ) : (
                text
              )}
            </Fragment>
          ))}
        </Text>
      ))}
    </View>
  </View>
);

const { screenWidth, screenHeight } = dimensions;

const styles = StyleSheet.create({
  page: { width: screenWidth, height: '100%', overflow: 'hidden' },
  stage: { position: 'absolute', top: screenHeight * 0.15, width: screenWidth, height: screenHeight },
  caption: {
    position: 'absolute',
    left: CustomSpacing(8),
    right: CustomSpacing(8),
    textAlign: 'center',
    color: Colors.WHITE,
  },
  white: { color: Colors.WHITE },
});
