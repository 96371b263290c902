import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import { Text } from '../../Text/Text';
import { BannerButton } from '../BannerButton';
import { BannerPicture } from '../BannerPicture';
import type { BannerShape } from '../metrics';
import { PopUpBanner, popupOf } from './PopUpBanner';

interface BannerItemProps {
  banner: SectionBanner;
  shape: BannerShape;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A labelled banner that opens its pop-up, or follows its link if it has none. */
export function BannerItem({ banner, shape, radius, style }: BannerItemProps) {
  const [isOpen, setOpen] = useState(false);
  const popup = popupOf(banner);
  const label = banner.more_info?.label;

  return (
    <>
      <BannerButton banner={banner} link="column" style={style} onPress={popup && (() => setOpen(true))}>
        <BannerPicture banner={banner} shape={shape} radius={radius} />
        {label ? (
          <Text type="textBaseBold" style={styles.label}>
            {label}
          </Text>
        ) : null}
      </BannerButton>
      {isOpen && popup && <PopUpBanner {...popup} title={banner.title} onClose={() => setOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: CustomSpacing(8), fontSize: CustomSpacing(15), textAlign: 'center' },
});
