import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { VStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

interface BlockUserProps {
  innerRef: Ref<SheetHandle>;
  /** True from the button, false from the close icon. */
  toggleBlock: (confirm: boolean) => void;
  /** False asks to unblock. */
  isBlock?: boolean;
  blockLoading?: boolean;
}

const BLOCK = {
  title: 'Block User',
  question:
    'Apakah kamu yakin ingin memblokir? Dengan memblokir maka user tersebut tidak bisa memfollow dan berinteraksi dengan kamu.',
  button: 'Block',
} as const;

const UNBLOCK = {
  title: 'Unblock',
  question:
    'Apakah kamu yakin ingin membuka memblokir? Dengan membuka blokir, maka user tersebut bisa memfollow dan berinteraksi dengan kamu.',
  button: 'Unblock',
} as const;

export function BlockUser({ innerRef, toggleBlock, isBlock = true, blockLoading = false }: BlockUserProps) {
  const { title, question, button } = isBlock ? BLOCK : UNBLOCK;
  return (
    <BaseModal
      innerRef={innerRef}
      enableDynamicSizing
      bottomSafeAreaHeight
      isLoading={blockLoading}
      headerParams={{ title: t(title), titleStyle: styles.title }}
      onClose={() => toggleBlock(false)}
    >
      <VStack gap={CustomSpacing(16)} horizontal={CustomSpacing(16)}>
        <Text>{t(question)}</Text>
        <GlobalButton size="xlarge" label={t(button)} onPress={() => toggleBlock(true)} />
      </VStack>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  title: { textTransform: 'uppercase', letterSpacing: 1.5 },
});
