import { CustomSpacing } from '@/theme';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { VStack } from '../Stack/Stack';
import type { SheetButtonParams } from './types';

export function SheetButton({ labelButton, typeButton, ...button }: SheetButtonParams) {
  return (
    <VStack top={CustomSpacing(12)} bottom={CustomSpacing(24)}>
      <GlobalButton {...button} size="large36" type={typeButton} label={labelButton} />
    </VStack>
  );
}
