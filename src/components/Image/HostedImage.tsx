import { CDN_URL, type RemotePicture } from '@/assets';
import { Image, type ImageProps } from './Image';
import { CONTENT_FIT } from './imageSource';

/** A hosted picture of the registry; its packaged copy stands in until it arrives, or if it never does. */
export const HostedImage = ({
  picture: { HIGH, LOW },
  resizeMode = 'cover',
  ...image
}: { picture: RemotePicture } & Omit<ImageProps, 'source'>) => (
  <Image
    {...image}
    source={{ uri: CDN_URL + HIGH }}
    placeholder={LOW}
    placeholderContentFit={CONTENT_FIT[resizeMode]}
    defaultSource={LOW}
    resizeMode={resizeMode}
    useLoader={false}
  />
);
