import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';

interface FullTextHintProps {
  text: string;
  width: number;
  /** The hint closes when this turns false. */
  isActive?: boolean;
}

const MARGIN = CustomSpacing(16);

/** A tap on the children hangs the whole of a shortened text under them. */
export function FullTextHint({
  text,
  width,
  isActive = true,
  children,
}: PropsWithChildren<FullTextHintProps>) {
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<{ top: number; left: number } | null>(null);
  useEffect(() => {
    if (!isActive) setPlace(null);
  }, [isActive]);

  const close = () => setPlace(null);
  const open = () =>
    anchor.current?.measureInWindow((x, y, _, height) => {
      const left = Math.max(MARGIN, Math.min(x, dimensions.screenWidth - width - MARGIN));
      setPlace({ top: y + height, left });
    });

  return (
    <>
      <Pressable ref={anchor} role="button" onPress={open}>
        {children}
      </Pressable>
      {place && (
        <Modal transparent onRequestClose={close}>
          <Pressable role="button" aria-label={t('Close')} style={StyleSheet.absoluteFill} onPress={close} />
          <View style={[styles.hint, place, { width }]}>
            <Text type="textBaseSmall" style={styles.text}>
              {text}
            </Text>
          </View>
        </Modal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.DARK_PINK,
  },
  text: { color: Colors.WHITE },
});
