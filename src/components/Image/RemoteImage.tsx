import { CDN_URL, type RemotePicture } from '@/assets';
import { Image, type ImageProps } from './Image';

/** A picture of the image host, with its packaged copy in place until it arrives. */
export const RemoteImage = ({ picture, ...props }: { picture: RemotePicture } & ImageProps) => (
  <Image
    source={{ uri: CDN_URL + picture.HIGH }}
    placeholder={picture.LOW}
    placeholderContentFit="cover"
    defaultSource={picture.LOW}
    useLoader={false}
    resizeMode="cover"
    {...props}
  />
);
