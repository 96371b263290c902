import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { IconButton } from '../icons/IconButton';
import { PopoverMenu, SectionItem } from '../PopoverMenu/PopoverMenu';
import { ShareNewsfeed } from '../ShareNewsfeed/ShareNewsfeed';
import { type MenuOptions, useMenuEntries } from './useMenuEntries';
import { usePageShare } from './usePageShare';

export interface ThreeDotsProps extends MenuOptions {
  /** A product page's own way to an Instagram story. */
  handleIgShare?: () => void;
  isSmallAndroidPhone?: boolean;
  fill?: string;
}

const ANCHOR = { right: 128, top: 66 };

export function ThreeDotsHeaderIcon({
  handleIgShare,
  isSmallAndroidPhone,
  fill = Colors.FLAMINGO,
  ...options
}: ThreeDotsProps) {
  const [isOpen, setOpen] = useState(false);
  const { sheet, share, shareTo } = usePageShare(handleIgShare);
  const entries = useMenuEntries(options, share);

  return (
    <>
      <IconButton
        accessibilityLabel={t('More options')}
        aria-expanded={isOpen}
        iconSource={svgIcons.THREE_DOTS_ICON_HEADER}
        width={CustomSpacing(24)}
        height={CustomSpacing(15)}
        fill={fill}
        spacerSize={0}
        // It stands at the screen's edge, close to the icon before it.
        hitSlop={{ top: 14, bottom: 14, left: 2, right: 16 }}
        containerStyle={isSmallAndroidPhone && styles.shifted}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <PopoverMenu anchor={ANCHOR} onRequestClose={() => setOpen(false)}>
          {entries.map(({ label, icon, run }) => (
            <SectionItem
              key={label}
              icon={icon}
              label={t(label)}
              onPress={() => {
                setOpen(false);
                run();
              }}
            />
          ))}
        </PopoverMenu>
      )}
      <ShareNewsfeed innerRef={sheet.ref} close={sheet.close} handleIconPressed={shareTo} />
    </>
  );
}

const styles = StyleSheet.create({
  shifted: { left: CustomSpacing(2) },
});
